import type { AESEncryptionKey } from "expo-crypto";
import { DateTime } from "luxon";
import { AppState } from "react-native";
import { Common } from "@/common";
import { getTranslateDirect } from "@/i18n";
import { secureStorage, storedFile } from "@/platform/storage";
import {
  type BegunDraft,
  begunDrafts,
  type Doubt,
  enteredIn,
  isAboutPassword,
  isSecret,
  restoreDraft,
} from "./drafts";
import { titleFor } from "./session";

/** Photos are among the values: for the phone's plain storage they would be too large. */
const file = storedFile("drafts");
const KEY = "DRAFTS.key";

interface OpenScreen {
  name: string;
  params?: object;
}

declare module "@/common" {
  interface CommonRecord {
    /** The messages about what the user has sent, such as the number of an order, that haven't been read. */
    unreadResults: () => Result[];
  }
}

type Result = Record<"alertTitle" | "alert", string | false | undefined>;

/** What was being written when the app went to the background, and the screen to go on with, if it was open. */
interface Kept {
  owner?: string | null;
  place?: OpenScreen;
  drafts: BegunDraft[];
  results: Result[];
}

/** Another app is in front, or about to be. */
let isAway = false;
/** The drafts from before the app's start have been taken up. Until then, nothing may replace them in the storage. */
let isRestored = false;
/** Storing and removing take a while, and come in the order in which they were asked for. */
let last: Promise<void> = Promise.resolve();
let isWaiting = false;
/** It stays the same while the app is away: if Android ends it between two files, the first one can still be read. */
let key: AESEncryptionKey | undefined;

/**
 * Stores the drafts while another app is in front, and only then: with little memory, Android often ends the app while
 * the camera is open. They are encrypted with a key in the phone's secure storage.
 */
export function storeDrafts(): Promise<void> {
  if (!isAway) {
    isAway = true;
    followDrafts();
  }
  return last;
}

/** Call this when a form has changed, or the result of one has come: that may happen while another app is in front. */
export function followDrafts() {
  if (!isAway || isWaiting || !isRestored) return;
  isWaiting = true;
  last = last
    .then(keep)
    .catch(remove)
    .catch(() => {});
}

async function keep() {
  isWaiting = false;
  const begun = begunDrafts();
  const results = Common.unreadResults?.() ?? [];
  if (begun.length === 0 && results.length === 0) return remove();
  const { routes = [] } = Common.navigation?.getState() ?? {};
  // Other screens may lie over the form, such as the rules that the user is reading. Under the dashboard, it was left.
  const open = routes.slice(routes.findLastIndex(({ name }) => name === "Main") + 1);
  const own = begun.filter(({ owner }) => owner === Common.user_id);
  const form = open.findLast(({ name }) => own.some(({ screen }) => screen === name));
  const place = form && { name: form.name, params: form.params };
  // A screen that was opened with a password is reached by signing in.
  const isReachable = !(place?.params && "password" in place.params);
  const kept: Kept = {
    owner: Common.user_id,
    place: isReachable ? place : { name: "Login" },
    drafts: begun,
    results,
  };
  const { AESEncryptionKey, aesEncryptAsync } = await import("expo-crypto");
  if (!key) {
    key = await AESEncryptionKey.generate();
    await secureStorage.set(KEY, await key.encoded("base64"));
  }
  // The engine's own functions, since there may be many megabytes.
  const text = encodeURIComponent(JSON.stringify(kept, storable));
  const sealed = await aesEncryptAsync(btoa(text), key);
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
  key = undefined;
  await Promise.all([secureStorage.remove(KEY), file.remove()]);
}

/** Call this when the user is back in the app. */
export function removeStoredDrafts(): Promise<void> {
  if (isAway && isRestored) last = last.then(remove).catch(() => {});
  isAway = false;
  return last;
}

/** Restores the drafts after a start, if Android had ended the app. Gives the place of the form, if it was open. */
export async function restoreStoredDrafts(): Promise<OpenScreen | undefined> {
  // Nobody was told if the user left or came back while there was no window.
  isAway = AppState.currentState === "background";
  await last;
  try {
    return await restore();
  } finally {
    isRestored = true;
    followDrafts();
  }
}

async function restore(): Promise<OpenScreen | undefined> {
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
  const { owner, place, drafts, results } = kept;
  const t = await getTranslateDirect("alerts");
  // If Android has only made the window anew, the drafts are still here.
  for (const draft of isRestored ? [] : drafts) {
    const { isBeingSent, doubt, typed } = draft;
    restoreDraft(draft);
    // If the message about it wasn't read, it is among the results.
    const isTold = results.some(({ alert }) => alert === t.text(warningOf(doubt)));
    if (draft.owner === Common.user_id && isBeingSent) {
      // Who reads now that it may have arrived is told that it has, however long ago it was sent.
      if (doubt?.doneBy) doubt.doneBy = Math.max(doubt.doneBy, Date.now());
      await warn(draft);
    } else if (doubt?.clue === enteredIn(typed) && !isTold) untold.add(doubt);
  }
  if (owner !== Common.user_id) return;
  for (const result of results) Common.setAlert(result);
  return place;
}

/** About what may have arrived before the app's start. */
const untold = new Set<Doubt>();

/** Says once after each start that the city may have what a form holds, when the user comes back to it. */
export function remind(purpose: string, doubt?: Doubt) {
  if (doubt && untold.delete(doubt)) warn({ purpose, doubt });
}

const warningOf = (doubt?: Doubt) => doubt?.alert ?? "NETWORK_MAY_HAVE_ARRIVED";

/** Says that the city may have what was sent. */
async function warn({ purpose, doubt }: Pick<BegunDraft, "purpose" | "doubt">) {
  const t = await getTranslateDirect("alerts");
  Common.setAlert({
    alertTitle: !doubt?.alert && titleFor(t, purpose),
    alert: t.text(warningOf(doubt)),
    // Over the lock too: a new password may be what unlocks the app.
    whenFocused: isAboutPassword(doubt) && "forced",
  });
}
