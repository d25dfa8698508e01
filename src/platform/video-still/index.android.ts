import { ImageManipulator, SaveFormat } from "expo-image-manipulator";
import { createVideoPlayer } from "expo-video";
import type { StillRequest } from "./types";

/** A picture out of a video, as a data address. */
export async function videoStill(address: string, { milliseconds, width, quality }: StillRequest) {
  const player = createVideoPlayer(address);
  try {
    const [frame] = await player.generateThumbnailsAsync(milliseconds / 1000);
    if (!frame) throw new Error("The video has no picture there");
    const picture = await ImageManipulator.manipulate(frame).resize({ width }).renderAsync();
    const { base64 } = await picture.saveAsync({ base64: true, compress: quality, format: SaveFormat.JPEG });
    return `data:image/jpeg;base64,${base64}`;
  } finally {
    player.release();
  }
}
