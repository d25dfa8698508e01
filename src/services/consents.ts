import type { AlertKey } from "@/i18n";
import type { AgreementFolder } from "./agreements";
import { api } from "./api";
import { replyData } from "./http";

export interface Consent {
  /** 1 given, 0 waiting, anything else declined. */
  state: number | string;
  date?: string;
}

/** What a person has agreed to. The n-th consent of a folder belongs to the n-th agreement there. */
export type Consents = Partial<Record<AgreementFolder, readonly Consent[]>>;

export const hasConsented = (consents: Consents | undefined, folder: AgreementFolder, position: number) =>
  Number(consents?.[folder]?.[position]?.state) > 0;

/** The consents of a person, by default of the signed-in one; or the key of the message that says why there are none. */
export async function loadConsents(personId?: number | string): Promise<Consents | AlertKey> {
  try {
    const data = replyData(await api.cards.getPersonAgreements(personId));
    if (!data) return "AGREEMENTS_NETWORK_FAILED_ERROR";
    const { status = -1, agreements } = data.agreements ?? {};
    const hasSome = status >= 0 && agreements && Object.keys(agreements).length > 0;
    return hasSome ? agreements : "AGREEMENTS_NETWORK_UKNNOWN_ERROR";
  } catch {
    return "AGREEMENTS_NETWORK_FAILED_ERROR";
  }
}
