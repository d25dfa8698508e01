import { applicationId } from "expo-application";
// The newer functions would block the app until everything is deleted.
import {
  cacheDirectory,
  deleteAsync,
  documentDirectory,
  makeDirectoryAsync,
  readDirectoryAsync,
} from "expo-file-system/legacy";

/** The camera's original files. */
const pictures = `file:///sdcard/Android/data/${applicationId}/files/Pictures`;

/** The app's fonts and pictures are unpacked into the cache while it starts. */
const isInUse = (name: string) => name.startsWith("ExponentAsset-");

let clearing: Promise<unknown> | undefined;

/**
 * Deletes the files of earlier runs. Runs once: files of this run may belong to a form that isn't sent yet, also after
 * Android has recreated the window.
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

/** Deletes a folder as a whole: one by one, thousands of pictures would slow the start. */
async function remove(entry: string) {
  const isFolder = await readDirectoryAsync(entry).then(
    () => true,
    () => false,
  );
  // Files in use are deleted next time. A deleted folder is made again, since libraries expect theirs to exist.
  await Promise.allSettled([deleteAsync(entry), isFolder && makeDirectoryAsync(entry)]);
}
