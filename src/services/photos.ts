import { manipulateAsync, SaveFormat } from "expo-image-manipulator";
import { Common } from "@/common";
import type { Translator } from "@/i18n";
import { sinceBoot } from "@/platform/clock";
import { type Photo, photos } from "@/platform/photos";
import { prepareImagePickerRequest } from "./display";
import { dropKeptDrafts, keepDrafts } from "./kept-drafts";
import { say } from "./say";
import { doNotLockNow } from "./stay-unlocked";

export type { Photo };

interface Size {
  width: number;
  height: number;
}

/** Asks for the camera; a person who refuses reads what that means. `screen` is the calling screen's name. */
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
 * A photo that the person takes or chooses, and cuts: to the given size, or as they like. Nothing when they changed
 * their mind or it failed.
 */
export async function getPhoto(from: "camera" | "library", size?: Size): Promise<Photo | undefined> {
  // The app goes to the background meanwhile. Coming back with a photo doesn't lock it.
  doNotLockNow();
  Common.skipProtectionByImagePick = sinceBoot();
  try {
    if (!(await photos.mayUsePhotos())) {
      say("PERMISSIONS_PHOTOS_ERROR");
      return;
    }
    await keepDrafts();
    return await photos[from](prepareImagePickerRequest({ ...size }));
  } catch {
    return undefined;
  } finally {
    dropKeptDrafts();
  }
}

/** The size for `encodePhoto` that keeps a width, or else a height, of at most so many pixels. */
export function atMost(longest: number, { width, height }: Size): Partial<Size> | undefined {
  if (width > longest) return { width: longest };
  if (height > longest) return { height: longest };
}

interface Encoding {
  /** Cut out before the photo is resized. */
  crop?: Size & { originX: number; originY: number };
  /** A side that isn't given follows in proportion. */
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

/**
 * A photo for the city, taken or chosen, as a small JPEG in Base64. Nothing when the person changed their mind; throws
 * when the photo can't be read.
 */
export async function takePicture(from: "camera" | "library", screen: string, t: Translator) {
  if (from === "camera" && !(await askForCamera(screen, t))) return;
  const photo = await getPhoto(
    from,
    from === "camera" ? { width: LONGEST_SIDE, height: LONGEST_SIDE } : undefined,
  );
  return photo && encodePhoto(photo, { resize: atMost(LONGEST_SIDE, photo), quality: 0.4 });
}
