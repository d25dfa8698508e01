import { api } from "@/services/api";
import { readConsents } from "@/services/consents";
import { useAnswer } from "../answer/use-answer";

/** What a person has agreed to, by default the one who is signed in. `isQuiet`: the screen can do without it. */
export const useConsents = (personId?: number | string, { isQuiet }: { isQuiet?: boolean } = {}) =>
  useAnswer({
    queryKey: ["consents", personId],
    isPersonal: true,
    ask: (options) => api.cards.getPersonAgreements(personId, { isQuiet, ...options }),
    read: readConsents,
    alerts: ["AGREEMENTS_NETWORK_FAILED_ERROR", "AGREEMENTS_NETWORK_UKNNOWN_ERROR"],
  });
