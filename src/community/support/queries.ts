import { useQuery } from "@tanstack/react-query";
import { api } from "@/services/api";
import { RequestFailure } from "@/services/http";
import { filledList, from, number, readReply, record, text } from "@/services/replies";
import { useAnswer, useMayAsk } from "@/ui/answer/use-answer";
import { branches, type Institution, institution, offer } from "./catalogue";

const GOOD_FOR = 10 * 60_000;

export const useCatalogue = () =>
  useAnswer({
    queryKey: ["support"],
    staleTime: GOOD_FOR,
    ask: (options) => api.wspiera.getCategories(options),
    read: from(branches, (tree) => (tree.length > 0 ? tree : undefined)),
    alerts: ["WSPIERA_CATEGORIES_NETWORK_FAILED_ERROR", "WSPIERA_CATEGORIES_NETWORK_UKNNOWN_ERROR"],
  });

/** The offers of an entry. Their institutions load afterwards, one by one. */
export function useOffers(branchId: number) {
  const mayAsk = useMayAsk();
  const offers = useAnswer({
    queryKey: ["support", "offers", branchId],
    staleTime: GOOD_FOR,
    ask: (options) => api.wspiera.getTasksForCategory(branchId, options),
    read: from({ items: filledList(offer) }, ({ items }) => items),
    alerts: [
      "WSPIERA_CATEGORIES_TASKS_LIST_NETWORK_FAILED_ERROR",
      "WSPIERA_CATEGORIES_TASKS_LIST_NETWORK_UKNNOWN_ERROR",
    ],
  });
  const institutions = useQuery<Found[]>({
    queryKey: ["support", "institutions", offers.data?.map(({ institutionId }) => institutionId)],
    // Missing institutions are asked for again when the network is back or the user returns.
    staleTime: ({ state }) => (state.data?.includes(undefined) ? 0 : GOOD_FOR),
    enabled: () => mayAsk() && Boolean(offers.data),
    queryFn: async ({ client, queryKey, signal }) => {
      const asked = offers.data ?? [];
      const found = client.getQueryData<Found[]>(queryKey) ?? asked.map(() => undefined);
      // One after the other, as the server requires.
      for (const [place, { institutionId }] of asked.entries()) {
        const institution = await findInstitution(institutionId, signal);
        if (institution !== undefined) found[place] = institution;
        client.setQueryData(queryKey, [...found]);
      }
      return [...found];
    },
  });
  const { data: found = [], isFetching: isFinding } = institutions;
  return {
    alert: offers.alert,
    refetch: offers.refetch,
    /** Offers whose institution is unknown or couldn't be loaded are left out. */
    data: offers.data?.flatMap((offer, place) => {
      const institution = found[place];
      return institution || (institution === undefined && isFinding) ? { ...offer, institution } : [];
    }),
    /** Some institutions couldn't be loaded, so their offers are missing. */
    isIncomplete: !isFinding && found.includes(undefined),
    complete: institutions.refetch,
  };
}

/** False: the institution doesn't exist. `undefined`: no answer. */
type Found = Institution | false | undefined;

async function findInstitution(id: number, signal: AbortSignal): Promise<Found> {
  try {
    return readReply(await api.wspiera.getInstitution(id, { once: true, signal }), institution) ?? false;
  } catch (failure) {
    const isUnknown = failure instanceof RequestFailure && failure.response?.status === 404;
    return isUnknown ? false : undefined;
  }
}

const page = record({ id: number, content: text }, { title: text });

export const useInformation = (id: number) =>
  useAnswer({
    queryKey: ["support", "information", id],
    staleTime: GOOD_FOR,
    ask: (options) => api.wspiera.getInformation(id, options),
    read: from(page, (found) => (found.id > 0 ? found : undefined)),
    alerts: ["WSPIERA_INFORMATION_NETWORK_FAILED_ERROR", "WSPIERA_INFORMATION_NETWORK_UKNNOWN_ERROR"],
  });
