import { decode, encode, toUint8Array } from "js-base64";
import { Common } from "@/common";
import { plainStorage, secureStorage } from "@/platform/storage";
import { type BegunDraft, begunDrafts, frontScreen, takeUpDraft } from "./drafts";

const DRAFTS = "DRAFTS";
const KEY = "DRAFTS.key";

export interface Place {
  name: string;
  params?: object;
}

/** What somebody was writing when the app went out of sight, and where. */
interface Kept {
  owner?: string | null;
  place: Place;
  drafts: BegunDraft[];
}

let keeping: Promise<void> | undefined;

/**
 * On a phone with little memory, Android often ends an app while the camera is in front. So what is being written is stored
 * until the person is back, and at no other time; encrypted, with a key in the phone's secure storage.
 */
export function keepDrafts(): Promise<void> {
  keeping ??= keep().catch(() => {});
  return keeping;
}

async function keep() {
  const place = frontScreen();
  const drafts = begunDrafts();
  if (!place || !drafts.some(({ screen }) => screen === place.name)) return;
  const kept: Kept = { owner: Common.user_id, place: { name: place.name, params: place.params }, drafts };
  const { AESEncryptionKey, aesEncryptAsync } = await import("expo-crypto");
  const key = await AESEncryptionKey.generate();
  const sealed = await aesEncryptAsync(encode(JSON.stringify(kept, unlessSecret)), key);
  await secureStorage.set(KEY, await key.encoded("base64"));
  await plainStorage.set(DRAFTS, await sealed.combined("base64"));
}

/** Passwords are stored nowhere, and nothing that would come back as something else, such as a moment as its text. */
function unlessSecret(this: Record<string, unknown>, name: string, value: unknown) {
  return /password|^pin$/i.test(name) || this[name] !== value ? undefined : value;
}

/** The person is back. */
export async function dropKeptDrafts() {
  if (!keeping) return;
  await keeping;
  keeping = undefined;
  await Promise.all([secureStorage.remove(KEY), plainStorage.remove(DRAFTS)]);
}

/** After a start: what its author was writing when Android ended the app waits in its form. Gives that form's place. */
export async function takeUpKeptDrafts(): Promise<Place | undefined> {
  const [sealed, secret] = await Promise.all([plainStorage.get(DRAFTS), secureStorage.get(KEY)]);
  if (!sealed && !secret) return;
  await Promise.all([secureStorage.remove(KEY), plainStorage.remove(DRAFTS)]);
  if (!sealed || !secret) return;
  const { AESEncryptionKey, AESSealedData, aesDecryptAsync } = await import("expo-crypto");
  const key = await AESEncryptionKey.import(secret, "base64");
  const text = await aesDecryptAsync(AESSealedData.fromCombined(toUint8Array(sealed)), key, {
    output: "base64",
  });
  const { owner, place, drafts }: Kept = JSON.parse(decode(text));
  if (owner !== Common.user_id) return;
  drafts.forEach(takeUpDraft);
  return place;
}
