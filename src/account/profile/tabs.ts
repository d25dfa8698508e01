import type { TextKey } from "@/i18n";
import type { PersonRecord } from "@/services/session";
import type { Contact } from "./changes";

export type Mode = "profile" | "password" | "interests" | "agreements";

export interface Tab {
  mode: Mode;
  /** The key of the tab's name, among the texts of the card. */
  name: TextKey<"cards">;
}

/** What the editor hands to each of its pages. */
export interface TabProps {
  person: PersonRecord;
  editEnabled: boolean;
  /** Called when the city has the changes, with those that the person's record shows. */
  onSaved: (changes?: Contact) => void;
}

/** The pages for a person. Only those with an account of their own have a password. */
export const tabsFor = (person: PersonRecord): readonly [Tab, ...Tab[]] => [
  { mode: "profile", name: "personal_edit" },
  ...(person.has_account ? ([{ mode: "password", name: "change_pass" }] as const) : []),
  { mode: "interests", name: "interests" },
  { mode: "agreements", name: "agreements1" },
];
