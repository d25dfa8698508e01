import { useQuery } from "@tanstack/react-query";
import { api } from "@/services/api";
import { RequestFailure } from "@/services/http";
import { useAnswer, useMayAsk } from "@/ui/use-answer";
import type { Branch, Institution, Offer } from "./catalogue";

const GOOD_FOR = 10 * 60_000;

export const useCatalogue = () =>
  useAnswer({
    queryKey: ["support"],
    staleTime: GOOD_FOR,
    ask: (options) => api.wspiera.getCategories(options),
    read: (tree: Branch[]) => (Array.isArray(tree) && tree.length > 0 ? tree : undefined),
    alerts: ["WSPIERA_CATEGORIES_NETWORK_FAILED_ERROR", "WSPIERA_CATEGORIES_NETWORK_UKNNOWN_ERROR"],
  });

/** The offers of a place in the catalogue, each with the institution behind it. */
export function useOffers(branchId: number) {
  const mayAsk = useMayAsk();
  const offers = useAnswer({
    queryKey: ["support", "offers", branchId],
    staleTime: GOOD_FOR,
    ask: (options) => api.wspiera.getTasksForCategory(branchId, options),
    read: ({ items }: { items?: Omit<Offer, "institution">[] }) => (items?.length ? items : undefined),
    alerts: [
      "WSPIERA_CATEGORIES_TASKS_LIST_NETWORK_FAILED_ERROR",
      "WSPIERA_CATEGORIES_TASKS_LIST_NETWORK_UKNNOWN_ERROR",
    ],
  });
  const institutions = useQuery<Found[]>({
    queryKey: ["support", "institutions", offers.data?.map(({ institutionId }) => institutionId)],
    // What is missing is asked for again as soon as the network is back or somebody comes back.
    staleTime: ({ state }) => (state.data?.includes(undefined) ? 0 : GOOD_FOR),
    enabled: () => mayAsk() && Boolean(offers.data),
    queryFn: async ({ client, queryKey, signal }) => {
      const known = client.getQueryData<Found[]>(queryKey);
      const found = await loadInstitutions(offers.data ?? [], signal);
      return found.map((institution, place) => institution ?? known?.[place]);
    },
  });
  return {
    alert: offers.alert,
    refetch: offers.refetch,
    /** Offers whose institution the city doesn't know are left out. */
    data:
      institutions.data &&
      offers.data?.flatMap((offer, index) => {
        const institution = institutions.data[index];
        return institution ? [{ ...offer, institution }] : [];
      }),
    /** Some institutions didn't come: their offers are missing. */
    isIncomplete: institutions.data?.includes(undefined) ?? false,
    complete: institutions.refetch,
  };
}

const isUnknown = (failure: unknown) => failure instanceof RequestFailure && failure.response?.status === 404;

/** False stands for one that isn't there, undefined for no answer. */
type Found = Institution | false | undefined;

/** One after the other, as the server wants it. */
async function loadInstitutions(offers: readonly { institutionId: number }[], signal: AbortSignal) {
  const found: Found[] = [];
  for (const { institutionId } of offers) {
    try {
      const { data } = await api.wspiera.getInstitution(institutionId, { once: true, signal });
      found.push(data?.id ? data : false);
    } catch (failure) {
      found.push(isUnknown(failure) ? false : undefined);
    }
  }
  return found;
}

export interface Page {
  id: number;
  title: string;
  content: string;
}

export const useInformation = (id: number) =>
  useAnswer({
    queryKey: ["support", "information", id],
    staleTime: GOOD_FOR,
    ask: (options) => api.wspiera.getInformation(id, options),
    read: (page: Page) => (page.id > 0 ? page : undefined),
    alerts: ["WSPIERA_INFORMATION_NETWORK_FAILED_ERROR", "WSPIERA_INFORMATION_NETWORK_UKNNOWN_ERROR"],
  });
