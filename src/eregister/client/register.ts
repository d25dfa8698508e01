import { Common } from "@/common";
import { type AlertKey, getTranslateDirect } from "@/i18n";
import type { CommonContextValue, LibrusDataset } from "@/services/context";
import { onSession } from "@/services/session";
import { isSameId } from "@/services/values";
import { kindOf, type LibrusAccountEntry, linkAccount, readTokens, storeTokens } from "./accounts";
import { LibrusClient, LoggedOut } from "./client";
import { tryGetDataset } from "./dataset";
import type { Id } from "./dataset/records";
import { type Profile, tryGetMe } from "./dataset/school";
import { logIn } from "./grant";
import { translateLibrusDataset } from "./translation";

/** What shares one pupil's data with all screens. Its functions stay the same as long as the app runs. */
export type Root = Pick<
  CommonContextValue,
  "setProfileLibrus" | "setReloadProfileLibrus" | "setProfileLibrusRefreshing"
>;

/** What to tell the person when it hasn't worked. */
export interface Outcome<Data = unknown> {
  data?: Data;
  error?: string;
}

export interface ReloadOptions {
  /** Whose data it is. */
  account: Id;
  /** Something has been sent since: no reply from before counts, and what is on show can be used meanwhile. */
  fresh?: boolean;
  /** What the register has taken shows at once: it may not answer when it is asked for it. */
  change?: (dataset: LibrusDataset) => LibrusDataset;
}

/** By account. Each keeps its account's tokens, and no other account's requests can meet them. */
const clients = new Map<string, LibrusClient>();
/** Accounts that the register has refused: only another login helps. */
const refused = new Set<string>();
/** The latest wish to see a pupil, until it is fulfilled. Whatever was wanted before comes too late. */
let wish: { isReload: boolean } | undefined;
let shown: LibrusDataset | undefined;

onSession("ends", () => {
  clients.clear();
  refused.clear();
  wish = undefined;
  shown = undefined;
});

class Failure extends Error {
  constructor(readonly alert: AlertKey) {
    super(alert);
  }
}

/** The client of an account that has been opened. */
export function clientOf(account: Id): LibrusClient {
  const client = clients.get(String(account));
  if (!client) throw new Error("The account isn't open");
  return client;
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
    refused.delete(String(profile.Id));
    return linkAccount(personId, profile, tokens);
  });

/** Shows this pupil to all screens. Until the data has come, the one on show stays. */
export const openLibrusAccount = (root: Root, personId: Id, account: Id, photo?: string) =>
  told(async () => {
    if (!clients.has(String(account))) {
      const tokens = await readTokens(personId, account);
      const onRenewed = (renewed: typeof tokens) => storeTokens(personId, account, renewed);
      clients.set(String(account), new LibrusClient(tokens, account, onRenewed));
    }
    if (refused.delete(String(account))) await clientOf(account).renew();
    return build(root, account, { isReload: false }, photo);
  });

/** Loads the pupil on show anew. What doesn't come stays as it is. */
const reload = (root: Root, onShow: Id, { account, fresh, change }: ReloadOptions) =>
  told(async () => {
    if (fresh) clientOf(account).forgetReplies();
    if (change && shown && isSameId(account, onShow)) show(root, change(shown));
    // What was sent for one pupil may be answered when another one is on show, or about to be.
    const isWanted = isSameId(account, onShow) && wish?.isReload !== false;
    if (!isWanted) return;
    if (!fresh) {
      root.setProfileLibrusRefreshing(true);
      if (wish) return;
    }
    return build(root, account, { isReload: true });
  });

async function build(root: Root, account: Id, mine: NonNullable<typeof wish>, givenPhoto?: string) {
  wish = mine;
  const client = clientOf(account);
  try {
    const profile = await getMe(client);
    const before = isSameId(shown?.common.profile.Id, account) ? shown : undefined;
    const photo = givenPhoto ?? before?.common.profile.photo;
    const dataset = await tryGetDataset(client, { ...profile, photo }, before?.common);
    if (wish !== mine) return;
    show(root, before ? completed(before, dataset) : dataset);
    if (mine.isReload && before && isOlder(before, dataset))
      throw new Failure("EDUCATION_LIST_DATASET_FAILED_ERROR");
    return shown;
  } catch (failure) {
    // Nobody waits for it any more.
    if (wish === mine) throw failure;
  } finally {
    if (wish === mine) {
      wish = undefined;
      root.setProfileLibrusRefreshing(false);
    }
  }
}

const isThere = (part: unknown) => part !== undefined;

/** Whether something that was there hasn't come now. What was missing already says so where it belongs. */
const isOlder = (before: LibrusDataset, now: LibrusDataset) =>
  Object.entries(now).some(([name, part]) => !isThere(part) && isThere(before[name as keyof LibrusDataset]));

/** A list that hasn't come now stays as it was. */
const completed = (before: LibrusDataset, now: LibrusDataset): LibrusDataset => ({
  ...before,
  translatedTo: undefined,
  ...(Object.fromEntries(Object.entries(now).filter(([, part]) => isThere(part))) as LibrusDataset),
});

async function getMe(client: LibrusClient): Promise<Profile> {
  const profile = await tryGetMe(client);
  if (profile) return profile;
  refused.add(String(client.accountId));
  throw new Failure("EDUCATION_LIST_AUTH_FAILED_ERROR");
}

function show(root: Root, dataset: LibrusDataset) {
  shown = dataset;
  root.setProfileLibrus(dataset);
  root.setReloadProfileLibrus((options) => reload(root, dataset.common.profile.Id, options as ReloadOptions));
}

const translating = new WeakSet<LibrusDataset>();

/** Texts that come in Polish only show at once, and in the person's language as soon as they are translated. */
export async function translateShown(root: Root, dataset: LibrusDataset, lang: string) {
  if (lang === "pl" || dataset.translatedTo?.[lang] || translating.has(dataset)) return;
  translating.add(dataset);
  const translated = await translateLibrusDataset(dataset, lang);
  if (shown === dataset) show(root, translated);
}

async function told<Data>(act: () => Promise<Data | undefined>): Promise<Outcome<Data>> {
  try {
    return { data: await act() };
  } catch (failure) {
    const t = await getTranslateDirect("alerts");
    if (failure instanceof Failure) return { error: t.text(failure.alert) };
    const isLoggedOut = failure instanceof LoggedOut;
    return { error: t.text(`EDUCATION_LIST_${isLoggedOut ? "AUTH" : "DATASET"}_FAILED_ERROR`) };
  }
}
