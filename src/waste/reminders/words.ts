import type { TextKey, Translator } from "@/i18n";
import type { Round } from "./queries";

type Word = TextKey<"wastes", "notif.subscribe_page">;

const words: readonly Word[] = ["pickup_type1", "pickup_type2", "type1", "type2", "type3", "type4", "type5"];

/** Translates a name that the city sends in Polish. An unknown one stays as it is. */
export function nameOf(t: Translator, { name }: { name: string }) {
  const polish = (word: Word) => t.text(`notif.subscribe_page.${word}`, "wastes", "pl").toLowerCase();
  const word = words.find((one) => polish(one) === name.toLowerCase());
  return word ? t.text(`notif.subscribe_page.${word}`, "wastes") : name;
}

/** Words in the names of the pictures, and the kinds of waste that they stand for. */
const signs = { glass: 2, plastic: 3, paper: 4, green: 6, ash: 7 };

export const kindOf = ({ img }: Round) =>
  Object.entries(signs).find(([sign]) => img?.toLowerCase().includes(sign))?.[1];
