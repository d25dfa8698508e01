import { Common } from "@/common";
import { replyData } from "@/services/http";
import type { PersonRecord } from "@/services/session";

export interface Consent {
  /** 1 given, 0 waiting, anything else declined. */
  state: number | string;
  date?: string;
}

/** What a person has agreed to. The n-th consent of a group belongs to the n-th text of that group. */
export type Consents = Partial<Record<"application" | "assistant", Consent[]>>;

/** The consents of a person, or the key of the message that says why there are none. */
export async function loadConsents(whenFocused: string, person: PersonRecord): Promise<Consents | string> {
  try {
    const agreements = replyData(
      await Common.API.cards.getPersonAgreements(whenFocused, person.person_id),
    )?.agreements;
    const hasSome = agreements?.status >= 0 && Object.keys(agreements.agreements ?? {}).length > 0;
    return hasSome ? agreements.agreements : "AGREEMENTS_NETWORK_UKNNOWN_ERROR";
  } catch {
    return "AGREEMENTS_NETWORK_FAILED_ERROR";
  }
}
