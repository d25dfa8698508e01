import { Directory, File, Paths } from "expo-file-system";

/** The toolkit unpacks the app's fonts and pictures into the cache while the app starts. */
const isInUse = (name: string) => name.startsWith("ExponentAsset-");

/** Deletes what earlier runs left in the cache folders, at any depth; the folders stay. */
export async function clearCachedFiles() {
  clear(Paths.cache);
  clear(new Directory(Paths.document, "http-cache"));
}

function clear(folder: Directory) {
  if (!folder.exists) return;
  for (const entry of folder.list()) {
    if (entry instanceof File) {
      if (!isInUse(entry.name)) tryTo(() => entry.delete());
    } else clear(entry);
  }
}

function tryTo(work: () => void) {
  try {
    work();
  } catch {
    // A file that is in use goes next time.
  }
}
