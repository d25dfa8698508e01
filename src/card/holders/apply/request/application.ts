import type { PersonRecord } from "@/services/session";
import { parsePesel } from "@/services/text";
import { type Id, toggled } from "@/services/values";
import type { Form } from "@/ui/form";
import type { Deliver } from "@/ui/form/use-delivery";

/** What can be added to the card. */
export type Programme = "senior" | "family" | "ticket" | "childrensTravel" | "familysTravel";

/** What entitles the applicant to the card; proved when the card is collected. */
export type Reason = "taxes" | "dormitory" | "registered";

export interface Application {
  way: readonly ("programmes" | "collection" | "photo")[];
  programmes: readonly Programme[];
  reasons: readonly Reason[];
  point: Id | null;
  /** A data address; empty until there is a photo in a format that the city can read. */
  photo: string;
  hasReadRules: boolean;
  /** The city has noted that the applicant accepts the rules. */
  areRulesAccepted: boolean;
}

export const emptyApplication: Application = {
  way: ["programmes"],
  programmes: [],
  reasons: [],
  point: null,
  photo: "",
  hasReadRules: false,
  areRulesAccepted: false,
};

/** What the wizard gives to each step. */
export interface StepProps {
  person: PersonRecord;
  form: Form<Application>;
  deliver: Deliver<true, Id | undefined>;
}

/** Travelling with a ticket on the card and travelling for free exclude each other: the later choice wins. */
export function withProgramme(chosen: readonly Programme[], programme: Programme) {
  const rival = { ticket: "familysTravel", familysTravel: "ticket" }[programme as string];
  return toggled(
    chosen.filter((one) => one !== rival),
    programme,
  );
}

const ADULT = 30;

/** `undefined` for an invalid number, and for foreigners, whose number doesn't tell the age. */
function ageOf({ is_foreigner, pesel }: PersonRecord): number | undefined {
  if (is_foreigner || !pesel) return ADULT;
  const bearer = parsePesel(pesel);
  return bearer ? bearer.age : undefined;
}

/** The programmes for the applicant's age, in the order in which they are shown. */
export function programmesFor(person: PersonRecord): Programme[] {
  const age = ageOf(person) || undefined;
  const isChild = person.is_child;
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
