import { useSyncExternalStore } from "react";
import { Common, settings } from "@/common";
import { getTranslateDirect } from "@/i18n";
import { secureStorage } from "@/platform/storage";
import { confirm } from "../confirm";
import { httpRequest, type RequestFailure } from "../http";
import { say } from "../say";
import { handOver } from "./belongings";
import { announce, onSession, watchSession } from "./moments";
import { restoreBio, setPinLocal } from "./pin";
import { namesOf, unconfirmed, untilSent } from "./sending";
import { ClearJTRQRCache } from "./ticket";

export { onSession };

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
  const [key, token, user_id] = await Promise.all(
    (["KEY", "TOKEN", "USER_ID"] as const).map(secureStorage.get),
  );
  if (key && user_id) Object.assign(Common, { key, token, user_id });
}

function endSession() {
  if (!Common.key) return;
  handOver(Common.user_id ?? undefined, undefined);
  Object.assign(Common, { key: undefined, token: undefined, user_id: undefined });
  for (const stored of ["KEY", "USER_ID", "TOKEN", "PIN.Attempts"] as const) secureStorage.remove(stored);
  ClearJTRQRCache();
  Object.assign(Common, { card_avatar: false, card_name: false, card_last_key: false });
  setPinLocal(false);
  restoreBio();
  announce("ends");
}

type Sent = ReturnType<typeof unconfirmed>;

let signingOut: Promise<boolean> | undefined;

/**
 * Signs the user out, first at the city, then here. What the user has sent arrives before that. If the city can't be
 * reached, the session stays.
 */
export function logout(options: { noOkMessage?: boolean } = {}): Promise<boolean> {
  signingOut ??= signOut(options).finally(() => {
    signingOut = undefined;
  });
  return signingOut;
}

async function signOut({ noOkMessage }: { noOkMessage?: boolean }): Promise<boolean> {
  // The city may end the session meanwhile, and another user may sign in.
  const isOver = watchSession();
  const end = untilSent();
  const hasToWait = await sayWhatIsSent();
  const missing = await end;
  // The city may end it while the question is open, too.
  if (missing.length > 0 && !isOver() && !(await isToBeLeft(missing)) && !isOver()) return false;
  if (!isOver()) {
    const failure = await endAtCity(Common.token).then(
      () => undefined,
      ({ why }: RequestFailure) => why,
    );
    if (failure && !isOver()) {
      say(failure === "offline" ? "LOGOUT_NETWORK_UKNNOWN_ERROR" : "LOGOUT_NETWORK_FAILED_ERROR", OVER_ALL);
      return false;
    }
    if (!isOver()) endSession();
  }
  if (!noOkMessage || hasToWait || missing.length > 0) sayGoodbye(missing);
  return true;
}

/** Gives false if the user has to wait for nothing. */
async function sayWhatIsSent(): Promise<boolean> {
  const t = await getTranslateDirect("alerts");
  const names = namesOf(t, unconfirmed());
  const inFront = Object.entries(Common.isComponentFocused ?? {}).find(([, isFocused]) => isFocused);
  if (names)
    Common.setAlert({
      alertTitle: t.text("please_wait", "common"),
      alert: t.text("LOGOUT_WAITS").replace("%SENT%", names),
      // As a message of this screen, it makes room for any other one.
      whenFocused: inFront?.[0],
    });
  return Boolean(names);
}

async function isToBeLeft(missing: Sent) {
  const t = await getTranslateDirect("alerts");
  const question = t.text("LOGOUT_UNCONFIRMED_QUESTION").replace("%SENT%", namesOf(t, missing));
  return confirm(t.text("LOGOUT_QUESTION_TITLE"), question, OVER_ALL.whenFocused);
}

/** The city says that the session is over, so it ends here too. */
export function endByCity() {
  const { key, token } = Common;
  if (!key) return;
  const missing = unconfirmed();
  endSession();
  // `signOut` is running, and shows its own message.
  if (signingOut) return;
  sayGoodbye(missing);
  endAnother(token);
}

async function sayGoodbye(missing: Sent) {
  const t = await getTranslateDirect("alerts");
  const names = namesOf(t, missing);
  const more = names && `\n\n${t.text("LOGOUT_UNCONFIRMED").replace("%SENT%", names)}`;
  Common.setAlert({ ...OVER_ALL, alert: t.text("LOGOUT_SUCCESS") + more });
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
