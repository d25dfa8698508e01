import { manipulateAsync, SaveFormat } from "expo-image-manipulator";
import { Common } from "@/common";
import type { Translator } from "@/i18n";
import { sinceBoot } from "@/platform/clock";
import { type Photo, photos } from "@/platform/photos";
import { prepareImagePickerRequest } from "./display";
import { say } from "./say";
import { doNotLockNow } from "./stay-unlocked";
import { removeStoredDrafts, storeDrafts } from "./stored-drafts";

export type { Photo };

interface Size {
  width: number;
  height: number;
}

/** Asks for permission to use the camera, and explains a refusal. `screen` is the calling screen's name. */
export async function askForCamera(screen: string, t: Translator): Promise<boolean> {
  const granted = await photos.mayUseCamera();
  if (!granted)
    Common.setAlert({
      whenFocused: screen,
      alertTitle: t.text("PERMISSIONS_CAMERA_ERROR_TITLE", "alerts"),
      alert: t.text("PERMISSIONS_CAMERA_ERROR", "alerts"),
    });
  return granted;
}

/**
 * Lets the user take or choose a photo, and crop it: to the given size, or freely. Gives what `read` makes of it. Gives
 * nothing when that is cancelled, or when the photo can't be read, which a message says.
 */
export async function getPhoto<Picture>(
  from: "camera" | "library",
  read: (photo: Photo) => Promise<Picture>,
  size?: Size,
): Promise<Picture | undefined> {
  // The app is in the background meanwhile. The return from the camera or the picker must not lock it.
  doNotLockNow();
  Common.skipProtectionByImagePick = sinceBoot();
  try {
    if (!(await photos.mayUsePhotos())) {
      say("PERMISSIONS_PHOTOS_ERROR");
      return;
    }
    await storeDrafts();
    const photo = await photos[from](prepareImagePickerRequest({ ...size }));
    return photo && (await read(photo));
  } catch {
    say("UNREADABLE_PHOTO_ERROR");
  } finally {
    removeStoredDrafts();
  }
}

/** The resize for `encodePhoto` that limits the width, or else the height, to so many pixels. */
export function atMost(longest: number, { width, height }: Size): Partial<Size> | undefined {
  if (width > longest) return { width: longest };
  if (height > longest) return { height: longest };
}

interface Encoding {
  /** Cut out before the photo is resized. */
  crop?: Size & { originX: number; originY: number };
  /** A missing side follows in proportion. */
  resize?: Partial<Size>;
  format?: "jpeg" | "png";
  /** From 0 to 1. */
  quality?: number;
}

/** The photo as Base64 text, without a prefix. */
export async function encodePhoto(
  { uri }: { uri: string },
  { crop, resize, format = "jpeg", quality = 1 }: Encoding,
): Promise<string> {
  const changes = [...(crop ? [{ crop }] : []), ...(resize ? [{ resize }] : [])];
  const { base64 } = await manipulateAsync(uri, changes, {
    base64: true,
    compress: quality,
    format: format === "png" ? SaveFormat.PNG : SaveFormat.JPEG,
  });
  if (!base64) throw new Error("The photo can't be read");
  return base64;
}

const LONGEST_SIDE = 1280;

/** The same for a photo as a small JPEG in Base64, ready for the city. */
export async function takePicture(from: "camera" | "library", screen: string, t: Translator) {
  if (from === "camera" && !(await askForCamera(screen, t))) return;
  return getPhoto(
    from,
    (photo) => encodePhoto(photo, { resize: atMost(LONGEST_SIDE, photo), quality: 0.4 }),
    from === "camera" ? { width: LONGEST_SIDE, height: LONGEST_SIDE } : undefined,
  );
}
