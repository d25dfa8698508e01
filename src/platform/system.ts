import { requireOptionalNativeModule } from "expo";

/** The app's own Kotlin module (`modules/system`), on Android only. */
export const system = requireOptionalNativeModule<{
  sinceBoot(): number;
  setLanguage(code: string): Promise<void>;
  coverAfter(milliseconds: number, colour: string): void;
  uncover(): Promise<void>;
  openToKeyboard(tag: number, isOpen: boolean): Promise<boolean>;
}>("CitySystem");
