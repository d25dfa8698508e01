import { Common } from "@/common";
import { type AlertKey, getTranslateDirect } from "@/i18n";
import { answers } from "@/services/answers";
import { onSession } from "@/services/session";
import type { Id } from "@/services/values";
import { LibrusClient, LoggedOut } from "../client/client";
import { logIn } from "../client/grant";
import { type Profile, type Pupil, registerKey, tryGetMe } from "../data/school";
import { showPupil } from "../data/use-register";
import { kindOf, type LibrusAccountEntry, linkAccount, readTokens, storeTokens } from "./accounts";

/** What to tell the person when it hasn't worked. */
export interface Outcome<Data = unknown> {
  data?: Data;
  error?: string;
}

/** By account. Each keeps its account's tokens, and no other account's requests can meet them. */
const clients = new Map<string, LibrusClient>();
/** The account that was touched last. What comes for an earlier one comes too late. */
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

/** The person logs in at the register. Then the account is on the list, and not open yet. */
export const linkLibrusAccount = (personId: Id): Promise<Outcome<LibrusAccountEntry>> =>
  told(async () => {
    const user = Common.user_id;
    const tokens = await logIn();
    const profile = tokens && (await tryGetMe(new LibrusClient(tokens)));
    if (!profile) throw new Failure("EDUCATION_LIST_AUTH_FAILED_ERROR");
    if (!kindOf(profile)) throw new Failure("EDUCATION_LIST_ACCOUNT_TYPE_ERROR");
    if (Common.user_id !== user) return;
    clients.delete(String(profile.Id));
    return linkAccount(personId, profile, tokens);
  });

/** Shows this pupil to all screens. Only a refusal keeps an account closed: without an answer the phone knows enough. */
export const openLibrusAccount = (personId: Id, account: LibrusAccountEntry, photo?: string) =>
  told(async () => {
    wanted = account;
    const { id2: Id, id: UserId, firstname: FirstName, lastname: LastName, GroupId } = account;
    const client = clients.get(String(Id)) ?? (await newClient(personId, Id));
    const me = await identify(client);
    if (wanted !== account) return;
    const pupil: Pupil = { client, profile: { Id, UserId, GroupId, FirstName, LastName, ...me, photo } };
    showPupil(pupil);
    return pupil;
  });

async function newClient(personId: Id, account: Id) {
  const tokens = await readTokens(personId, account);
  const client = new LibrusClient(tokens, account, (renewed) => storeTokens(personId, account, renewed));
  clients.set(String(account), client);
  return client;
}

/** Who it is; nothing when no answer came. Whose login isn't taken any more logs in again. */
async function identify(client: LibrusClient): Promise<Profile | undefined> {
  const ask = () =>
    tryGetMe(client).catch((failure) => (failure instanceof LoggedOut ? (false as const) : undefined));
  let me = await ask();
  if (me === false && (await client.renew())) me = await ask();
  if (me === false) throw new Failure("EDUCATION_LIST_AUTH_FAILED_ERROR");
  return me;
}

/** Asks anew for all that shows. What doesn't come stays as it is. */
export const reload = ({ client }: Pupil) =>
  told(async () => {
    const queryKey = registerKey(client);
    // What is still on its way may have got lost.
    await answers.cancelQueries({ queryKey });
    await answers.invalidateQueries({ queryKey });
    if (client.isLoggedOut && (await client.renew())) await answers.invalidateQueries({ queryKey });
    if (client.isLoggedOut) throw new Failure("EDUCATION_LIST_AUTH_FAILED_ERROR");
    const shown = answers.getQueryCache().findAll({ queryKey, type: "active" });
    // What was missing before says so where it belongs.
    if (shown.some(({ state }) => state.error && state.data !== undefined))
      throw new Failure("EDUCATION_LIST_DATASET_FAILED_ERROR");
  });

async function told<Data>(act: () => Promise<Data | undefined>): Promise<Outcome<Data>> {
  try {
    return { data: await act() };
  } catch (failure) {
    const t = await getTranslateDirect("alerts");
    return {
      error: t.text(failure instanceof Failure ? failure.alert : "EDUCATION_LIST_DATASET_FAILED_ERROR"),
    };
  }
}
