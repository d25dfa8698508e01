import { applicationId } from "expo-application";
// The newer functions would hold up the app until all is deleted.
import {
  cacheDirectory,
  deleteAsync,
  documentDirectory,
  makeDirectoryAsync,
  readDirectoryAsync,
} from "expo-file-system/legacy";

/** Where the camera leaves its originals. */
const pictures = `file:///sdcard/Android/data/${applicationId}/files/Pictures`;

/** The toolkit unpacks the app's fonts and pictures into the cache while the app starts. */
const isInUse = (name: string) => name.startsWith("ExponentAsset-");

let clearing: Promise<unknown> | undefined;

/**
 * Deletes the files that earlier runs left, at any depth. Those of this run may be in a form that waits to be sent, also
 * when Android has made the app's window anew.
 */
export async function clearCachedFiles() {
  clearing ??= Promise.all([clearCache(), remove(`${documentDirectory}http-cache`), remove(pictures)]);
  await clearing;
}

async function clearCache() {
  const names = await readDirectoryAsync(`${cacheDirectory}`);
  const old = names.filter((name) => !isInUse(name));
  await Promise.all(old.map((name) => remove(`${cacheDirectory}${encodeURIComponent(name)}`)));
}

/** A folder goes as a whole: thousands of pictures one by one would hold up the start. */
async function remove(entry: string) {
  const isFolder = await readDirectoryAsync(entry).then(
    () => true,
    () => false,
  );
  // What is in use goes next time. Whoever keeps files in a folder wants it back at once.
  await Promise.allSettled([deleteAsync(entry), isFolder && makeDirectoryAsync(entry)]);
}
