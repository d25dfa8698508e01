import { api } from "@/services/api";
import { useAnswer } from "../answer/use-answer";

/** What a person has agreed to, by default the one who is signed in. `isQuiet`: the screen can do without it. */
export const useConsents = (personId?: number | string, { isQuiet }: { isQuiet?: boolean } = {}) =>
  useAnswer({
    queryKey: ["consents", personId],
    isPersonal: true,
    ask: (options) => api.cards.getPersonAgreements(personId, { isQuiet, ...options }),
    read: ({ agreements: reply }) => {
      const { status = -1, agreements = {} } = reply ?? {};
      return status >= 0 && Object.keys(agreements).length > 0 ? agreements : undefined;
    },
    alerts: ["AGREEMENTS_NETWORK_FAILED_ERROR", "AGREEMENTS_NETWORK_UKNNOWN_ERROR"],
  });
