import { decode, encode, toUint8Array } from "js-base64";
import { Common } from "@/common";
import { plainStorage, secureStorage } from "@/platform/storage";
import { doubts } from "./ask";
import { type BegunDraft, begunDrafts, isSecret, restoreDraft } from "./drafts";
import { say } from "./say";

const DRAFTS = "DRAFTS";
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
  /** What may have arrived at the city, so that it isn't sent twice. */
  doubts: string[];
}

/** In characters of JSON. A form that was left is read at every start until it is sent, and mustn't hold up the app. */
const LONGEST_LEFT = 100_000;

let keeping: Promise<void> | undefined;

/**
 * Stores the drafts while another app is in front, and only then: with little memory, Android often ends the app while
 * the camera is open. They are encrypted with a key in the phone's secure storage.
 */
export function storeDrafts(): Promise<void> {
  keeping ??= keep().catch(() => {});
  return keeping;
}

async function keep() {
  const begun = begunDrafts();
  const { routes = [] } = Common.navigation?.getState() ?? {};
  // Other screens may lie over the form, such as the rules that the user is reading. Under the dashboard, it was left.
  const open = routes.slice(routes.findLastIndex(({ name }) => name === "Main") + 1);
  const form = open.findLast(({ name }) => begun.some(({ screen }) => screen === name));
  const drafts = begun.filter(
    ({ screen, typed, isBeingSent }) =>
      screen === form?.name || isBeingSent || JSON.stringify(typed).length < LONGEST_LEFT,
  );
  if (drafts.length === 0) return;
  const place = form && { name: form.name, params: form.params };
  // A screen that was opened with a password is reached by signing in.
  const isReachable = !(place?.params && "password" in place.params);
  const kept: Kept = {
    owner: Common.user_id,
    place: isReachable ? place : { name: "Login" },
    drafts,
    doubts: [...doubts],
  };
  const { AESEncryptionKey, aesEncryptAsync } = await import("expo-crypto");
  const key = await AESEncryptionKey.generate();
  const sealed = await aesEncryptAsync(encode(JSON.stringify(kept, withoutSecrets)), key);
  await secureStorage.set(KEY, await key.encoded("base64"));
  await plainStorage.set(DRAFTS, await sealed.combined("base64"));
}

/** Leaves out passwords, and values that JSON can't restore, such as dates. */
function withoutSecrets(this: Record<string, unknown>, name: string, value: unknown) {
  return isSecret(name) || this[name] !== value ? undefined : value;
}

/** Call this when the user is back in the app. */
export async function removeStoredDrafts() {
  if (!keeping) return;
  await keeping;
  keeping = undefined;
  await Promise.all([secureStorage.remove(KEY), plainStorage.remove(DRAFTS)]);
}

/** Restores the drafts after a start, if Android had ended the app. Gives the place of the form, if it was open. */
export async function restoreStoredDrafts(): Promise<Place | undefined> {
  const [sealed, secret] = await Promise.all([plainStorage.get(DRAFTS), secureStorage.get(KEY)]);
  if (!sealed && !secret) return;
  await Promise.all([secureStorage.remove(KEY), plainStorage.remove(DRAFTS)]);
  if (!sealed || !secret) return;
  const { AESEncryptionKey, AESSealedData, aesDecryptAsync } = await import("expo-crypto");
  const key = await AESEncryptionKey.import(secret, "base64");
  const text = await aesDecryptAsync(AESSealedData.fromCombined(toUint8Array(sealed)), key, {
    output: "base64",
  });
  const kept: Kept = JSON.parse(decode(text));
  if (kept.owner !== Common.user_id) return;
  const { place, drafts } = kept;
  drafts.forEach(restoreDraft);
  for (const what of kept.doubts) doubts.add(what);
  if (drafts.some(({ isBeingSent }) => isBeingSent)) say("NETWORK_MAY_HAVE_ARRIVED");
  return place;
}
