import { ImageManipulator, SaveFormat } from "expo-image-manipulator";
import { getThumbnailAsync } from "expo-video-thumbnails";
import type { StillRequest } from "./types";

/** A frame of a video, as a data address. */
export async function videoStill(address: string, { milliseconds, width, quality }: StillRequest) {
  // The video player can do this too, but it would block all requests of the app until the video's server has answered.
  const { uri } = await getThumbnailAsync(address, { time: milliseconds });
  const picture = await ImageManipulator.manipulate(uri).resize({ width }).renderAsync();
  const { base64 } = await picture.saveAsync({ base64: true, compress: quality, format: SaveFormat.JPEG });
  return `data:image/jpeg;base64,${base64}`;
}
