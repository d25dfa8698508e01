import type { PersonRecord } from "@/services/session";
import { parsePesel } from "@/services/text";
import { type Id, isYes, toggled } from "@/services/values";

/** What the card is to carry beside itself. */
export type Programme = "senior" | "family" | "ticket" | "childrensTravel" | "familysTravel";

/** What the person will prove when she collects the card. */
export type Reason = "taxes" | "dormitory" | "registered";

export interface Application {
  way: readonly ("programmes" | "collection" | "photo")[];
  programmes: readonly Programme[];
  reasons: readonly Reason[];
  point: Id | null;
  /** A data address; empty until there is a photo that the city can read. */
  photo: string;
  hasReadRules: boolean;
  /** The city has noted that the person accepts the rules. */
  areRulesAccepted: boolean;
}

export const untouched: Application = {
  way: ["programmes"],
  programmes: [],
  reasons: [],
  point: null,
  photo: "",
  hasReadRules: false,
  areRulesAccepted: false,
};

/** Travelling with a ticket on the card and travelling for free exclude each other: the last choice wins. */
export function withProgramme(chosen: readonly Programme[], programme: Programme) {
  const rival = { ticket: "familysTravel", familysTravel: "ticket" }[programme as string];
  return toggled(
    chosen.filter((one) => one !== rival),
    programme,
  );
}

const ADULT = 30;

/** Nothing for a number that isn't one. A foreigner's says nothing of the age. */
function ageOf({ is_foreigner, pesel }: PersonRecord): number | undefined {
  if (isYes(is_foreigner) || !pesel) return ADULT;
  const bearer = parsePesel(pesel);
  return bearer ? bearer.age : undefined;
}

/** The programmes that somebody of this age may choose, in the order in which they are shown. */
export function programmesFor(person: PersonRecord): Programme[] {
  const age = ageOf(person) || undefined;
  const isChild = isYes(person.is_child);
  const isSenior = age === undefined ? !isChild : age >= 60;
  const isPupil = age === undefined ? isChild : age <= 20;
  return [
    ...(isSenior ? (["senior"] as const) : []),
    "family",
    "ticket",
    ...(isPupil ? (["childrensTravel"] as const) : []),
    "familysTravel",
  ];
}
