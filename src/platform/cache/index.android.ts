import { applicationId } from "expo-application";
// The newer functions would hold up the app until all is deleted.
import { cacheDirectory, deleteAsync, documentDirectory, readDirectoryAsync } from "expo-file-system/legacy";

/** Where the camera leaves its originals. */
const pictures = `file:///sdcard/Android/data/${applicationId}/files/Pictures`;

/** The toolkit unpacks the app's fonts and pictures into the cache while the app starts. */
const isInUse = (name: string) => name.startsWith("ExponentAsset-");

let clearing: Promise<unknown> | undefined;

/**
 * Deletes the files that earlier runs left, at any depth; the folders stay. Those of this run may be in a form that waits
 * to be sent, also when Android has made the app's window anew.
 */
export async function clearCachedFiles() {
  clearing ??= Promise.all([`${cacheDirectory}`, `${documentDirectory}http-cache`, pictures].map(clear));
  await clearing;
}

async function clear(entry: string): Promise<void> {
  const names = await readDirectoryAsync(entry).catch(() => undefined);
  // What isn't a folder is a file, and one that is in use goes next time.
  if (!names) return deleteAsync(entry).catch(() => {});
  const old = names.filter((name) => !isInUse(name));
  await Promise.all(old.map((name) => clear(`${entry}/${encodeURIComponent(name)}`)));
}
