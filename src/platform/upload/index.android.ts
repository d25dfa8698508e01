import type { AppendFile } from "./types";

export type { PickedFile } from "./types";

/** The phone reads the file itself while it sends the form. */
export const appendFile: AppendFile = async (form, field, file) =>
  form.append(field, file as unknown as Blob);
