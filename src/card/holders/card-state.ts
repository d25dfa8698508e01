import { Common } from "@/common";

type StateTexts = Record<number | string, string | undefined> | undefined;

/**
 * The city's name for a state of the resident card, in this language or else in Polish; `undefined` for an unknown
 * state.
 */
export function cardStateText(state: number | string, language = "pl"): string | undefined {
  const { card_states: polish, [`card_states_${language}`]: translated } = Common.startup_data;
  return (translated as StateTexts)?.[state] || (polish as StateTexts)?.[state] || undefined;
}
