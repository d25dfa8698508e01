import { File, Paths } from "expo-file-system";
import type { StoredFile } from "./types";

export function storedFile(name: string): StoredFile {
  const file = () => new File(Paths.document, name);
  return {
    read: async () => (file().exists ? file().bytes() : undefined),
    write: async (content) => file().write(content),
    async remove() {
      if (file().exists) file().delete();
    },
  };
}
