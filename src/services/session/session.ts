import { useSyncExternalStore } from "react";
import { Common, settings } from "@/common";
import { secureStorage } from "@/platform/storage";
import { httpRequest, type RequestFailure } from "../http";
import { say } from "../say";
import { forgetEntries } from "./entries";
import { restoreBio, setPinLocal } from "./pin";
import { ClearJTRQRCache } from "./ticket";

declare module "@/common" {
  interface CommonRecord {
    /** What the side menu shows of the person at once; false after a sign-out. */
    card_avatar?: string | false;
    card_name?: string | false;
    /** The session for which the two were taken. */
    card_last_key?: string | false;
  }
}

/** What the city gives to whoever signs in. */
export interface SessionKeys {
  key: string;
  token: string;
  user_id: number | string;
}

type Moment = "begins" | "ends";

const listeners: Record<Moment, Set<() => void>> = { begins: new Set(), ends: new Set() };

/**
 * For whoever keeps data of the person: what it has from her it forgets when her session ends. What a guest was shown
 * may be another thing for her, so when a session begins it asks again. Gives the end of listening.
 *
 *     onSession("ends", () => album.clear());
 */
export function onSession(moment: Moment, act: () => void): () => void {
  listeners[moment].add(act);
  return () => void listeners[moment].delete(act);
}

let changes = 0;

/** Tells later whether a session has begun or ended since. */
export function watchSession(): () => boolean {
  const before = changes;
  return () => changes !== before;
}

const announce = (moment: Moment) => {
  changes += 1;
  for (const act of [...listeners[moment]]) act();
};

const onAnyChange = (changed: () => void) => {
  const ends = [onSession("begins", changed), onSession("ends", changed)];
  return () => {
    for (const end of ends) end();
  };
};

/** Whether somebody is signed in. Her record may not be there yet. */
export const useIsSignedIn = () => useSyncExternalStore(onAnyChange, () => Boolean(Common.key));

export function beginSession({ key, token, user_id }: SessionKeys) {
  const user = String(user_id);
  if (Common.key && Common.user_id !== user) endSession();
  Common.user_id = user;
  secureStorage.set("USER_ID", user);
  renewSession({ key, token });
  ClearJTRQRCache();
  restoreBio();
  announce("begins");
}

/** The same person goes on under another key. */
export function renewSession({ key, token }: Pick<SessionKeys, "key" | "token">) {
  Object.assign(Common, { key, token });
  secureStorage.set("KEY", key);
  secureStorage.set("TOKEN", token);
}

/** The session that the phone has kept, if there is one. */
export async function restoreSession() {
  const [key, token, user_id] = await Promise.all(["KEY", "TOKEN", "USER_ID"].map(secureStorage.get));
  if (key && user_id) Object.assign(Common, { key, token, user_id });
}

function endSession() {
  if (!Common.key) return;
  Object.assign(Common, { key: undefined, token: undefined, user_id: undefined });
  for (const stored of ["KEY", "USER_ID", "TOKEN", "PIN.Attempts"]) secureStorage.remove(stored);
  ClearJTRQRCache();
  forgetEntries();
  Object.assign(Common, { card_avatar: false, card_name: false, card_last_key: false });
  setPinLocal(false);
  restoreBio();
  announce("ends");
}

let signingOut: Promise<boolean> | undefined;

/** Signs the person out, who wants it: there first, then here. If the city can't be reached, the session stays. */
export function logout(options: { noOkMessage?: boolean } = {}): Promise<boolean> {
  signingOut ??= signOut(options).finally(() => {
    signingOut = undefined;
  });
  return signingOut;
}

async function signOut({ noOkMessage }: { noOkMessage?: boolean }): Promise<boolean> {
  const { key, token } = Common;
  const failure = await askToEnd(token).then(
    () => undefined,
    ({ why }: RequestFailure) => why,
  );
  // The city may have ended it meanwhile, and the next person may be signed in by now.
  if (Common.key === key) {
    if (failure) {
      say(failure === "offline" ? "LOGOUT_NETWORK_UKNNOWN_ERROR" : "LOGOUT_NETWORK_FAILED_ERROR", OVER_ALL);
      return false;
    }
    endSession();
  }
  if (!noOkMessage) say("LOGOUT_SUCCESS", OVER_ALL);
  return true;
}

/** The city says that the session is over. So it is here too, whatever becomes of signing out there. */
export function endByCity() {
  const { key, token } = Common;
  if (!key) return;
  endSession();
  // Whoever is signing out already hears of it there.
  if (signingOut) return;
  say("LOGOUT_SUCCESS", OVER_ALL);
  endAnother(token);
}

/** Also while the app is locked. */
const OVER_ALL = { whenFocused: "forced" };

/** Ends a session that isn't the phone's, or no longer. */
export const endAnother = (token: typeof Common.token) => {
  askToEnd(token, true).catch(() => {});
};

/** The token opens nothing from then on. By now the phone may have forgotten it, or hold the next one. */
const askToEnd = (token: typeof Common.token, isQuiet = false) =>
  httpRequest({ url: `${settings.api}/logout`, session: token ?? undefined, isQuiet });
