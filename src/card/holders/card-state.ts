import { inLanguage } from "@/services/agreements";
import { byKey, text } from "@/services/replies";

const names = byKey(text);

/**
 * The city's name for a state of the resident card, in this language or else in Polish; `undefined` for an unknown
 * state.
 */
export const cardStateText = (state: number | string | undefined, language = "pl"): string | undefined =>
  names(inLanguage("card_states", language), [])[`${state}`] || undefined;
