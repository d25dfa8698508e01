import { useSyncExternalStore } from "react";
import { Common, settings } from "@/common";
import { secureStorage } from "@/platform/storage";
import { httpRequest, type RequestFailure } from "../http";
import { say } from "../say";
import { handOver } from "./belongings";
import { restoreBio, setPinLocal } from "./pin";
import { ClearJTRQRCache } from "./ticket";

declare module "@/common" {
  interface CommonRecord {
    /** The name and picture in the side menu, kept so that they show at once; false after a sign-out. */
    card_avatar?: string | false;
    card_name?: string | false;
    /** The session that they belong to. */
    card_last_key?: string | false;
  }
}

/** The city's reply to a sign-in. */
export interface SessionKeys {
  key: string;
  token: string;
  user_id: number | string;
}

type Moment = "begins" | "ends";

const listeners: Record<Moment, Set<() => void>> = { begins: new Set(), ends: new Set() };

/**
 * Runs `act` each time a session begins or ends. Code that keeps a user's data clears it when the session ends, and
 * asks for answers again when one begins. Gives the function that stops it.
 *
 *     onSession("ends", () => album.clear());
 */
export function onSession(moment: Moment, act: () => void): () => void {
  listeners[moment].add(act);
  return () => void listeners[moment].delete(act);
}

let changes = 0;

/** The returned function says whether a session has begun or ended since this call. */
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

/** Whether a user is signed in. The user's record may not be loaded yet. */
export const useIsSignedIn = () => useSyncExternalStore(onAnyChange, () => Boolean(Common.key));

export function beginSession({ key, token, user_id }: SessionKeys) {
  const user = String(user_id);
  if (Common.key && Common.user_id !== user) endSession();
  if (!Common.key) handOver(undefined, user);
  Common.user_id = user;
  secureStorage.set("USER_ID", user);
  renewSession({ key, token });
  ClearJTRQRCache();
  restoreBio();
  announce("begins");
}

/** Replaces the keys of the current session. */
export function renewSession({ key, token }: Pick<SessionKeys, "key" | "token">) {
  Object.assign(Common, { key, token });
  secureStorage.set("KEY", key);
  secureStorage.set("TOKEN", token);
}

/** Restores the session that is stored on the phone, if there is one. */
export async function restoreSession() {
  const [key, token, user_id] = await Promise.all(["KEY", "TOKEN", "USER_ID"].map(secureStorage.get));
  if (key && user_id) Object.assign(Common, { key, token, user_id });
}

function endSession() {
  if (!Common.key) return;
  handOver(Common.user_id ?? undefined, undefined);
  Object.assign(Common, { key: undefined, token: undefined, user_id: undefined });
  for (const stored of ["KEY", "USER_ID", "TOKEN", "PIN.Attempts"]) secureStorage.remove(stored);
  ClearJTRQRCache();
  Object.assign(Common, { card_avatar: false, card_name: false, card_last_key: false });
  setPinLocal(false);
  restoreBio();
  announce("ends");
}

let signingOut: Promise<boolean> | undefined;

/** Signs the user out, first at the city, then here. If the city can't be reached, the session stays. */
export function logout(options: { noOkMessage?: boolean } = {}): Promise<boolean> {
  signingOut ??= signOut(options).finally(() => {
    signingOut = undefined;
  });
  return signingOut;
}

async function signOut({ noOkMessage }: { noOkMessage?: boolean }): Promise<boolean> {
  const { key, token } = Common;
  const failure = await endAtCity(token).then(
    () => undefined,
    ({ why }: RequestFailure) => why,
  );
  // The session may have ended meanwhile, and another user may have signed in.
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

/** The city says that the session is over, so it ends here too. */
export function endByCity() {
  const { key, token } = Common;
  if (!key) return;
  endSession();
  // `signOut` is running, and shows its own message.
  if (signingOut) return;
  say("LOGOUT_SUCCESS", OVER_ALL);
  endAnother(token);
}

/** Shows the message also while the app is locked. */
const OVER_ALL = { whenFocused: "forced" };

/** Ends a session at the city that isn't the app's current one. */
export const endAnother = (token: typeof Common.token) => {
  endAtCity(token, true).catch(() => {});
};

/** Takes the token as a parameter: by now `Common.token` may be empty, or another session's. */
const endAtCity = (token: typeof Common.token, isQuiet = false) =>
  httpRequest({ url: `${settings.api}/logout`, session: token ?? undefined, isQuiet });
