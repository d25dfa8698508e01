import { requireNativeModule } from "expo";

const window = requireNativeModule<{ setLanguage(code: string): Promise<void> }>("CityWindow");

/** A start begins in Polish, until it is known which language the person has chosen. */
const SETTLED = 1000;
let waiting: ReturnType<typeof setTimeout> | undefined;

/** Tells Android in which language the app is, so that screen readers speak it. */
export const setPageLanguage = (code: string) => {
  clearTimeout(waiting);
  waiting = setTimeout(() => window.setLanguage(code), SETTLED);
};
