import { Common } from "@/common";
import type { AlertKey } from "@/i18n";
import { answers } from "@/services/answers";
import { onSession } from "@/services/session";
import type { Id } from "@/services/values";
import { LibrusClient, LoggedOut } from "../client/client";
import { LoginClosed, logIn } from "../client/grant";
import { type Profile, type Pupil, registerKey, tryGetMe } from "../data/school";
import { showPupil } from "../data/use-register";
import { kindOf, type LibrusAccountEntry, linkAccount, readTokens, storeTokens } from "./accounts";

/** Neither of them if the user has changed their mind. */
export interface Outcome<Data = unknown> {
  data?: Data;
  /** Has the key of its message, as that of an answer. */
  error?: Error;
}

/** By account id. Each client has the tokens of its own account. */
const clients = new Map<string, LibrusClient>();
/** The account that was tapped last. Replies for an earlier one are dropped. */
let wanted: LibrusAccountEntry | undefined;

onSession("ends", () => {
  clients.clear();
  wanted = undefined;
});

class Failure extends Error {
  constructor(readonly alert: AlertKey) {
    super(alert);
  }
}

/** Logs in on the register's page, and adds that account to the list. It doesn't open it. */
export const linkLibrusAccount = (personId: Id): Promise<Outcome<LibrusAccountEntry>> =>
  outcomeOf(async () => {
    const user = Common.user_id;
    const tokens = await logIn();
    const profile = tokens && (await tryGetMe(new LibrusClient(tokens)));
    if (!profile) throw new Failure("EDUCATION_LIST_AUTH_FAILED_ERROR");
    if (!kindOf(profile)) throw new Failure("EDUCATION_LIST_ACCOUNT_TYPE_ERROR");
    if (Common.user_id !== user) return;
    clients.delete(String(profile.Id));
    return linkAccount(personId, profile, tokens);
  });

/**
 * Shows this pupil on all school screens. Without an answer, the stored data of the account is enough; only a
 * refusal keeps it closed.
 */
export const openLibrusAccount = (personId: Id, account: LibrusAccountEntry, photo?: string) =>
  outcomeOf(async () => {
    wanted = account;
    const { id2: Id, id, firstname, lastname } = account;
    const client = clients.get(String(Id)) ?? (await newClient(personId, Id));
    const me = await identify(client);
    if (wanted !== account) return;
    const { UserId = id, GroupId = account.GroupId, FirstName = firstname, LastName = lastname } = me ?? {};
    const profile = { Id, ...me, UserId, GroupId, FirstName, LastName, photo };
    const pupil: Pupil = { client, profile };
    showPupil(pupil);
    return pupil;
  });

async function newClient(personId: Id, account: Id) {
  const tokens = await readTokens(personId, account);
  const client = new LibrusClient(tokens, account, (renewed) => storeTokens(personId, account, renewed));
  clients.set(String(account), client);
  return client;
}

/** The profile behind the client, or `undefined` without an answer. If the login has expired, its page opens. */
async function identify(client: LibrusClient): Promise<Profile | undefined> {
  const ask = () =>
    tryGetMe(client).catch((failure) => (failure instanceof LoggedOut ? (false as const) : undefined));
  let me = await ask();
  if (me === false && (await client.renew())) me = await ask();
  if (me === false) throw new Failure("EDUCATION_LIST_AUTH_FAILED_ERROR");
  return me;
}

/** Loads everything that shows again. What fails stays as it was. */
export const reload = ({ client }: Pupil) =>
  outcomeOf(async () => {
    const queryKey = registerKey(client);
    // Requests that are still running may be stuck.
    await answers.cancelQueries({ queryKey });
    await answers.invalidateQueries({ queryKey });
    if (client.isLoggedOut && (await client.renew())) await answers.invalidateQueries({ queryKey });
    if (client.isLoggedOut) throw new Failure("EDUCATION_LIST_AUTH_FAILED_ERROR");
    const shown = answers.getQueryCache().findAll({ queryKey, type: "active" });
    // An answer that was missing before shows its error in its own place, without a message.
    if (shown.some(({ state }) => state.error && state.data !== undefined))
      throw new Failure("EDUCATION_LIST_DATASET_FAILED_ERROR");
  });

async function outcomeOf<Data>(act: () => Promise<Data | undefined>): Promise<Outcome<Data>> {
  try {
    return { data: await act() };
  } catch (failure) {
    if (failure instanceof LoginClosed) return {};
    return {
      error: failure instanceof Failure ? failure : new Failure("EDUCATION_LIST_DATASET_FAILED_ERROR"),
    };
  }
}
