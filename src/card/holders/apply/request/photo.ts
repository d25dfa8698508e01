import { encodePhoto, type Photo } from "@/services/photos";
import { printed, windowIn } from "./photo-window";

/** What the person cuts: a photo from the phone in more detail than one that is taken now. */
export const boxes = { library: { width: 776, height: 888 }, camera: printed };

/** The photo as the city takes it, which calls it a JPEG whatever it is. */
export async function forCard(photo: Photo): Promise<string> {
  if (!photo.width || !photo.height) throw new Error("The photo has no size");
  const png = await encodePhoto(photo, { crop: windowIn(photo), resize: printed, format: "png" });
  return `data:image/jpeg;base64,${png}`;
}
