import { flag, from, id, record, text } from "@/services/replies";
import type { SessionKeys } from "@/services/session";

interface Login {
  /** The account has an address and a password, but no person yet. */
  needsPerson?: boolean;
  session?: SessionKeys;
}

/** The answer to a sign-in, or nothing if it holds neither a session nor the reason for none. */
export const readLogin = from(
  record({}, { need_person: flag, key: text, token: text, user_id: id }),
  ({ need_person: needsPerson, key, token, user_id }): Login | undefined => {
    const session = key && token && user_id ? { key, token, user_id } : undefined;
    return needsPerson || session ? { needsPerson, session } : undefined;
  },
);
