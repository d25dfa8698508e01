import type { AlertKey } from "@/i18n";
import { api } from "@/services/api";
import { useLang } from "@/services/context";
import type { Reply } from "@/services/http";
import { capitalize } from "@/services/text";
import { translateTexts } from "@/services/translation";
import { type Flag, type Id, isYes } from "@/services/values";
import { useAnswer } from "@/ui/use-answer";
import { both } from "../both";
import { choosable } from "../choosable";
import type { ItemType } from "./pickup";

/** What people may have fetched. */
export interface PickupKind {
  id: Id;
  name: string;
  is_public?: Flag;
}

interface Named {
  id: Id;
  name: string;
}

type List<Entry> = { data?: Entry[] };

/** The environment service speaks Polish only. */
async function inLanguage<Entry extends Named>(
  language: string,
  reply: Reply<List<Entry>>,
  isMeant: (entry: Entry) => boolean = () => true,
): Promise<Reply<List<Entry>>> {
  const list = reply.data?.data;
  if (language === "pl" || !list) return reply;
  const texts = list.filter(isMeant).map(({ id, name }) => [`wst_${id}`, name]);
  const translated: Partial<Record<string, string>> = await translateTexts("uk", Object.fromEntries(texts));
  const data = list.map((entry) => ({
    ...entry,
    name: capitalize(translated[`wst_${entry.id}`]) ?? entry.name,
  }));
  return { ...reply, data: { data } };
}

const read = <Entry extends Named>({ data }: List<Entry>) => data && choosable(data);
const alerts: [AlertKey, AlertKey] = [
  "WASTES_TYPES_NETWORK_FAILED_ERROR",
  "WASTES_TYPES_NETWORK_UNKNOWN_ERROR",
];

/** What can be fetched, and the bulky things to choose from. */
export function usePickupLists() {
  const language = useLang().lang.title;
  return both(
    useAnswer({
      queryKey: ["kinds of pickups"],
      staleTime: Number.POSITIVE_INFINITY,
      ask: async (options) =>
        inLanguage<PickupKind>(language, await api.wastes.getSrodowiskoTypes(options), ({ is_public }) =>
          isYes(is_public),
        ),
      read: read<PickupKind>,
      alerts,
    }),
    useAnswer({
      queryKey: ["bulky things"],
      staleTime: Number.POSITIVE_INFINITY,
      ask: async (options) =>
        inLanguage<ItemType>(language, await api.wastes.getSrodowiskoBigWasteTypes(options)),
      read: read<ItemType>,
      alerts,
    }),
  );
}
