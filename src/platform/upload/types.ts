/** A file from a picker. */
export interface PickedFile {
  uri: string;
  type: string;
  name: string;
}

/** Adds the file's content to a multipart form. */
export type AppendFile = (form: FormData, field: string, file: PickedFile) => Promise<void>;
