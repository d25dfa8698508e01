import { File } from "expo-file-system";
import { toUint8Array } from "js-base64";
import type { AppendFile } from "./types";

/** `fetch` accepts any object with `bytes()` as a file. Some pickers give the content as a data address. */
export const appendFile: AppendFile = async (form, field, { uri, type, name }) => {
  const [, content] = /^data:[^,]*;base64,(.*)$/s.exec(uri) ?? [];
  const bytes = async () => (content === undefined ? new File(uri).bytes() : toUint8Array(content));
  form.append(field, { type, name, bytes } as unknown as Blob);
};
