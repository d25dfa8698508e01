import { encodePhoto, type Photo } from "@/services/photos";
import { printed, windowIn } from "./photo-window";

/** The size to which the resident crops a photo. Photos from the library keep more detail than new ones. */
export const boxes = { library: { width: 776, height: 888 }, camera: printed };

/** The photo as the city takes it: declared as a JPEG, whatever its format is. */
export async function forCard(photo: Photo): Promise<string> {
  if (!photo.width || !photo.height) throw new Error("The photo has no size");
  const png = await encodePhoto(photo, { crop: windowIn(photo), resize: printed, format: "png" });
  return `data:image/jpeg;base64,${png}`;
}
