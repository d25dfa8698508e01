import { encodePhoto, type Photo } from "@/services/photos";

/** What is printed on the card. */
export const printed = { width: 194, height: 222 };

/** What the person cuts: a photo from the phone in more detail than one that is taken now. */
export const boxes = { library: { width: 776, height: 888 }, camera: printed };

/** The largest window with the proportions of the card's photo, in the middle of a picture. */
export function windowIn({ width, height }: Pick<Photo, "width" | "height">) {
  const ratio = printed.width / printed.height;
  const window =
    width / height > ratio ? { width: height * ratio, height } : { width, height: width / ratio };
  return { ...window, originX: (width - window.width) / 2, originY: (height - window.height) / 2 };
}

/** The photo as the city takes it, which calls it a JPEG whatever it is. */
export async function forCard(photo: Photo): Promise<string> {
  if (!photo.width || !photo.height) throw new Error("The photo has no size");
  const png = await encodePhoto(photo, { crop: windowIn(photo), resize: printed, format: "png" });
  return `data:image/jpeg;base64,${png}`;
}
