import type { TextKey } from "@/i18n";
import type { PersonRecord } from "@/services/session";
import { isYes } from "@/services/values";

export type Mode = "profile" | "password" | "interests" | "agreements";

export interface Tab {
  mode: Mode;
  /** The key of the tab's name, among the texts of the card. */
  name: TextKey<"cards">;
}

const tabs: readonly Tab[] = [
  { mode: "profile", name: "personal_edit" },
  { mode: "password", name: "change_pass" },
  { mode: "interests", name: "interests" },
  { mode: "agreements", name: "agreements1" },
];

/** The pages for a person. Whoever has no account of their own has no password either. */
export const tabsFor = (person: PersonRecord | undefined) =>
  tabs.filter(({ mode }) => mode !== "password" || isYes(person?.has_account));

export const nameOf = (mode: string) => (tabs.find((tab) => tab.mode === mode) ?? (tabs[0] as Tab)).name;
