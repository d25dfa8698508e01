import type { AlertKey } from "@/i18n";
import { api } from "@/services/api";
import { filledList, flag, from, id, type Read, record, text } from "@/services/replies";
import { capitalize } from "@/services/text";
import type { Id } from "@/services/values";
import { together } from "@/ui/answer/together";
import { useAnswer } from "@/ui/answer/use-answer";
import { useTranslations } from "@/ui/answer/use-translations";
import { itemType } from "./pickup";

/** A kind of waste that can be collected. */
const pickupKind = record({ id, name: text }, { is_public: flag });
export interface PickupKind extends Read<typeof pickupKind> {}

interface Answer<Entry> {
  data?: Entry[];
  alert?: string;
  refetch: () => unknown;
}

/** The environment service sends its texts in Polish only. */
function useTranslated<Entry extends { id: Id; name: string }>(
  answer: Answer<Entry>,
  isMeant: (entry: Entry) => boolean = () => true,
) {
  const { data, alert, refetch } = answer;
  const texts = (data ?? []).filter(isMeant).map(({ name }) => name);
  const translated = useTranslations(texts, "uk");
  return {
    data: data?.map((entry) => ({ ...entry, name: capitalize(translated(entry.name)) })),
    alert,
    refetch,
  };
}

const alerts: [AlertKey, AlertKey] = [
  "WASTES_TYPES_NETWORK_FAILED_ERROR",
  "WASTES_TYPES_NETWORK_UNKNOWN_ERROR",
];

/** The kinds of pickups, and the kinds of bulky waste. */
export function usePickupLists() {
  const kinds = useAnswer({
    queryKey: ["kinds of pickups"],
    staleTime: Number.POSITIVE_INFINITY,
    ask: (options) => api.wastes.getSrodowiskoTypes(options),
    read: from({ data: filledList(pickupKind) }, ({ data }) => data),
    alerts,
  });
  const things = useAnswer({
    queryKey: ["bulky things"],
    staleTime: Number.POSITIVE_INFINITY,
    ask: (options) => api.wastes.getSrodowiskoBigWasteTypes(options),
    // Without a name, nobody knows what it is.
    read: from({ data: filledList(itemType) }, ({ data }) => data.filter(({ name }) => name)),
    alerts,
  });
  return together(
    useTranslated(kinds, ({ is_public = false }) => is_public),
    useTranslated(things),
  );
}
