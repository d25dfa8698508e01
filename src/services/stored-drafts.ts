import { DateTime } from "luxon";
import { Common } from "@/common";
import { getTranslateDirect } from "@/i18n";
import { secureStorage, storedFile } from "@/platform/storage";
import { type BegunDraft, begunDrafts, isSecret, restoreDraft } from "./drafts";
import { namesOf } from "./session";
import { capitalize } from "./text";

/** Photos are among the values: for the phone's plain storage they would be too large. */
const file = storedFile("drafts");
const KEY = "DRAFTS.key";

export interface Place {
  name: string;
  params?: object;
}

/** What was being written when the app went to the background, and the screen to go on with, if it was open. */
interface Kept {
  owner?: string | null;
  place?: Place;
  drafts: BegunDraft[];
}

/** Another app is in front, or about to be. */
let isAway = false;
/** Storing and removing take a while, and come in the order in which they were asked for. */
let last: Promise<void> = Promise.resolve();

/**
 * Stores the drafts while another app is in front, and only then: with little memory, Android often ends the app while
 * the camera is open. They are encrypted with a key in the phone's secure storage.
 */
export function storeDrafts(): Promise<void> {
  if (!isAway)
    last = last
      .then(keep)
      .catch(remove)
      .catch(() => {});
  isAway = true;
  return last;
}

async function keep() {
  const begun = begunDrafts();
  if (begun.length === 0) return;
  const { routes = [] } = Common.navigation?.getState() ?? {};
  // Other screens may lie over the form, such as the rules that the user is reading. Under the dashboard, it was left.
  const open = routes.slice(routes.findLastIndex(({ name }) => name === "Main") + 1);
  const form = open.findLast(({ name }) => begun.some(({ screen }) => screen === name));
  const place = form && { name: form.name, params: form.params };
  // A screen that was opened with a password is reached by signing in.
  const isReachable = !(place?.params && "password" in place.params);
  const kept: Kept = {
    owner: Common.user_id,
    place: isReachable ? place : { name: "Login" },
    drafts: begun,
  };
  const { AESEncryptionKey, aesEncryptAsync } = await import("expo-crypto");
  const key = await AESEncryptionKey.generate();
  // The engine's own functions, since there may be many megabytes.
  const text = encodeURIComponent(JSON.stringify(kept, storable));
  const sealed = await aesEncryptAsync(btoa(text), key);
  await secureStorage.set(KEY, await key.encoded("base64"));
  await file.write(await sealed.combined());
}

/** Leaves out passwords, and values that JSON can't restore, other than times. */
function storable(this: Record<string, unknown>, name: string, value: unknown) {
  const own = this[name];
  if (isSecret(name)) return;
  if (DateTime.isDateTime(own)) return { DateTime: own.toISO() };
  return own === value ? value : undefined;
}

const restored = (_: string, value: { DateTime?: string } | null) =>
  value?.DateTime ? DateTime.fromISO(value.DateTime) : value;

async function remove() {
  await Promise.all([secureStorage.remove(KEY), file.remove()]);
}

/** Call this when the user is back in the app. */
export function removeStoredDrafts(): Promise<void> {
  if (isAway) last = last.then(remove).catch(() => {});
  isAway = false;
  return last;
}

/** Restores the drafts after a start, if Android had ended the app. Gives the place of the form, if it was open. */
export async function restoreStoredDrafts(): Promise<Place | undefined> {
  // Where Android has only made the window anew, nobody was told of the return.
  isAway = false;
  const [sealed, secret] = await Promise.all([file.read(), secureStorage.get(KEY)]);
  if (!sealed && !secret) return;
  await remove();
  if (!sealed || !secret) return;
  const { AESEncryptionKey, AESSealedData, aesDecryptAsync } = await import("expo-crypto");
  const key = await AESEncryptionKey.import(secret, "base64");
  const opened = await aesDecryptAsync(AESSealedData.fromCombined(sealed), key, { output: "base64" });
  const text = decodeURIComponent(atob(opened));
  // Android's cipher may leave zeros behind the text.
  const kept: Kept = JSON.parse(text.slice(0, text.lastIndexOf("}") + 1), restored);
  if (kept.owner !== Common.user_id) return;
  const { place, drafts } = kept;
  drafts.forEach(restoreDraft);
  const t = await getTranslateDirect("alerts");
  // What was in doubt before, the user knows.
  for (const { isBeingSent, doubt, purpose: what } of drafts)
    if (isBeingSent)
      Common.setAlert({
        alertTitle: !doubt?.alert && capitalize(namesOf(t, [{ what }])),
        alert: t.text(doubt?.alert ?? "NETWORK_MAY_HAVE_ARRIVED"),
        // Over the lock too: it may be about what unlocks the app.
        whenFocused: doubt?.alert && "forced",
      });
  return place;
}
