import type { TextKey } from "@/i18n";
import { secureStorage } from "@/platform/storage";
import { id, list, number, type Read, record, text } from "@/services/replies";
import { type Id, isSameId, listIn } from "@/services/values";
import type { Tokens } from "../client/grant";
import type { Profile } from "../data/school";

/** An account of the register that a resident has linked on this phone. Its names are the pupil's. */
const account = record(
  { id2: id },
  {
    id,
    firstname: text,
    lastname: text,
    GroupId: number,
    /** In seconds since 1970. */
    added: number,
  },
);
export interface LibrusAccountEntry extends Read<typeof account> {}

/** The accounts that the app opens, by their group in the register. */
const kinds: Record<number, TextKey<"edziennik">> = {
  5: "account_types.parent",
  8: "account_types.student",
  9: "account_types.guardian",
};

export const kindOf = ({ GroupId = 0 }: Pick<Profile, "GroupId">) => kinds[GroupId];

const listKey = (personId: Id) => `EDUCATION.${personId}.librusList` as const;
const tokenKey = (personId: Id, account: Id) => `EDUCATION.${personId}.librusToken.${account}` as const;
const refreshKey = (personId: Id, account: Id) =>
  `EDUCATION.${personId}.librusRefreshToken.${account}` as const;

const accountsIn = (stored: string | null) => list(account)(listIn(stored), []);

export const readAccounts = async (personId: Id) => accountsIn(await secureStorage.get(listKey(personId)));

/** Fails if the list can't be read: it would otherwise be overwritten as if it were empty. */
const changeAccounts = (personId: Id, change: (entries: LibrusAccountEntry[]) => LibrusAccountEntry[]) =>
  secureStorage.change(listKey(personId), (stored) => JSON.stringify(change(accountsIn(stored))));

export async function readTokens(personId: Id, account: Id): Promise<Tokens> {
  const [token, refreshToken] = await Promise.all(
    [tokenKey, refreshKey].map((keyOf) => secureStorage.get(keyOf(personId, account))),
  );
  return { token: token ?? "", refreshToken: refreshToken ?? undefined };
}

/** Stores new tokens of an account, if it is still linked. */
export async function storeTokens(personId: Id, account: Id, tokens: Tokens) {
  const entries = await readAccounts(personId);
  if (entries.some(({ id2 }) => isSameId(id2, account))) await writeTokens(personId, account, tokens);
}

async function writeTokens(personId: Id, account: Id, { token, refreshToken }: Tokens) {
  await secureStorage.set(tokenKey(personId, account), token);
  if (refreshToken) await secureStorage.set(refreshKey(personId, account), refreshToken);
}

/** An account that was linked before keeps its place. */
export async function linkAccount(
  personId: Id,
  profile: Profile,
  tokens: Tokens,
): Promise<LibrusAccountEntry> {
  const { Id: id2, UserId: id, FirstName = "", LastName = "", GroupId } = profile;
  const entry = {
    id2,
    id,
    firstname: FirstName,
    lastname: LastName,
    GroupId,
    added: Math.floor(Date.now() / 1000),
  };
  await writeTokens(personId, id2, tokens);
  await changeAccounts(personId, (entries) => {
    const isLinked = entries.some((other) => isSameId(other.id2, id2));
    const linked = entries.map((other) => (isSameId(other.id2, id2) ? entry : other));
    return isLinked ? linked : [...entries, entry];
  });
  return entry;
}

export async function unlinkAccount(personId: Id, account: Id) {
  await changeAccounts(personId, (entries) => entries.filter(({ id2 }) => !isSameId(id2, account)));
  await secureStorage.remove(tokenKey(personId, account));
  await secureStorage.remove(refreshKey(personId, account));
}
