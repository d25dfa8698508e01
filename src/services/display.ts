import * as ScreenOrientation from "expo-screen-orientation";
import { encode } from "js-base64";
import { getCardStateNames, settings, useCommon } from "@/common";
import { type StoredName, secureStorage } from "@/platform/storage";

export const orientation = {
  orientationLockToPortrait: () => ScreenOrientation.lockAsync(ScreenOrientation.OrientationLock.PORTRAIT_UP),
  orientationLockToLandscape: () => ScreenOrientation.lockAsync(ScreenOrientation.OrientationLock.LANDSCAPE),
  orientationUnlock: () => ScreenOrientation.unlockAsync(),
  getOrientation: () => ScreenOrientation.getOrientationAsync(),
  getOrientationLock: () => ScreenOrientation.getOrientationLockAsync(),
  // Offered through `Common.tools`, but not used by the app itself.
  orientationAddListener: (listener: ScreenOrientation.OrientationChangeListener) =>
    ScreenOrientation.addOrientationChangeListener(listener),
  orientationRemoveListener: (subscription?: { remove(): void }) => subscription?.remove(),
};

const UNSET_FONT_SIZE = 18;

/** The stored whole number, or the default when it is missing, too small or no number. */
async function storedNumber(key: StoredName, least: number, otherwise: number): Promise<number> {
  const value = Number.parseInt((await secureStorage.get(key)) ?? "", 10);
  return value >= least ? value : otherwise;
}

export const getImageQuality = () => storedNumber("SETTINGS.imageQuality", 1, 2);
export const getFontSize = () => storedNumber("SETTINGS.fontSize", 12, UNSET_FONT_SIZE);

export const getFontSizeDecoded = (value: unknown) => Number.parseInt(String(value), 10) || UNSET_FONT_SIZE;
/** The text size that the user has chosen. */
export const useFontSize = () => useCommon(({ fontSize }) => getFontSizeDecoded(fontSize));

export const getFontSizeStyle = (value: unknown) => ({ fontSize: getFontSizeDecoded(value) });

/** A picture's address at the city, or a source that is used as it is. */
export type PictureAddress = string | { uri: string };

/** Gives a function that turns an address into a picture source of the chosen quality. */
export function usePictureSource() {
  const quality = useCommon(({ imageQuality }) => imageQuality);
  return (address: PictureAddress) => {
    if (typeof address !== "string") return address;
    // A picture that stands in the text itself is here already, and may be private.
    return address.startsWith("data:") ? { uri: address } : adjustImageQualitySource(address, quality);
  };
}

/** The address at which the city's server scales the picture down. */
export const adjustImageQualitySource = (address: string, quality: number) => ({
  uri: `${settings.api}/contents/image/${quality}/${encode(encodeURI(address))}`,
});

export const getElevationShadowStyle = (elevation: number, opacity = 0.3) => ({
  elevation,
  shadowColor: "black",
  shadowOffset: { width: 0, height: 0.5 * elevation },
  shadowOpacity: opacity,
  shadowRadius: 0.8 * elevation,
});

export const getCardStateById = (id: number | undefined) =>
  getCardStateNames().find((state) => state.id === id) ?? {
    id: 0,
    name: "Nieznany",
    color: "",
    cancel: "ERROR",
    unknown: true,
  };

export const prepareImagePickerRequest = <Options extends object>(options: Options) =>
  Object.assign(options, {
    loadingLabelText: "Przetwarzam...",
    cropperChooseText: "Wybierz",
    cropperCancelText: "Anuluj",
  });
