import { useQuery } from "@tanstack/react-query";
import { api } from "@/services/api";
import { RequestFailure, replyData } from "@/services/http";
import { useAnswer } from "@/ui/use-answer";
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
  const institutions = useQuery({
    queryKey: ["support", "institutions", offers.data?.map(({ institutionId }) => institutionId)],
    staleTime: GOOD_FOR,
    enabled: Boolean(offers.data),
    queryFn: ({ signal }) => loadInstitutions(offers.data ?? [], signal),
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

/** One after the other, as the server wants it. False stands for one that isn't there, undefined for no answer. */
async function loadInstitutions(offers: readonly { institutionId: number }[], signal: AbortSignal) {
  const found: (Institution | false | undefined)[] = [];
  for (const { institutionId } of offers) {
    try {
      const result = await api.wspiera.getInstitution(institutionId, { once: true, signal });
      const data = replyData<Institution | null>(result);
      found.push(data === undefined ? undefined : data?.id ? data : false);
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
