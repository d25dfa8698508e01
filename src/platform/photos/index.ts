/*
 * Gets photos through the browser's file dialog, and takes the camera permission from the
 * simulated phone.
 */
import { phone } from "../phone";
import type { Photo, Photos } from "./types";

export type { Photo };

/** Both ways use a file field in a browser, and photos aren't cropped. */
async function fromFile(capture?: string): Promise<Photo | undefined> {
  const field = Object.assign(document.createElement("input"), { type: "file", accept: "image/*" });
  if (capture) field.setAttribute("capture", capture);
  // Settles on a choice or a cancel; the handlers are set before the dialog opens.
  const file = await new Promise<File | undefined>((done) => {
    field.onchange = () => done(field.files?.[0]);
    field.oncancel = () => done(undefined);
    field.click();
  });
  if (!file) return;
  // Decoding gives the size, and throws if the file isn't a readable image.
  const { width, height } = await createImageBitmap(file);
  // This address is valid only while the page lives.
  return { uri: URL.createObjectURL(file), width, height };
}

export const photos: Photos = {
  mayUseCamera: async () => phone.camera,
  mayUsePhotos: async () => true,
  camera: () => fromFile("environment"),
  library: () => fromFile(),
};
