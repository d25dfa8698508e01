import { addressOf, adultForm, childForm, emptyAdult, emptyChild } from "@/account";
import type { PersonRecord } from "@/services/session";
import type { Id } from "@/services/values";
import type { Form } from "@/ui/form";
import type { Deliver } from "@/ui/form/use-delivery";

export type Kind = "man" | "woman" | "daughter" | "son";

/** How the member joins: as a new adult, as a child, or invited with an existing account. */
export type Road = "adult" | "child" | "invitation";

export type Step = "kind" | "invitation" | "declarations" | "identity" | "email" | "address" | "interests";

/** The new member, as entered so far. */
export const emptyMember = {
  ...emptyAdult,
  ...emptyChild,
  way: ["kind"] as readonly Step[],
  kind: undefined as Kind | undefined,
  hasAccount: false,
  /** The resident may enter this data, and has informed the new member. */
  mayEnter: false,
  hasTold: false,
};

export type Member = typeof emptyMember;

/** What the wizard gives to each step. */
export interface StepProps {
  /** The signed-in person, who fills this in. */
  person: PersonRecord;
  form: Form<Member>;
  deliver: Deliver<true, readonly Id[] | undefined>;
}

export const isChild = ({ kind }: Pick<Member, "kind">) => kind === "daughter" || kind === "son";

export const roadOf = (member: Pick<Member, "kind" | "hasAccount">): Road =>
  isChild(member) ? "child" : member.hasAccount ? "invitation" : "adult";

/** The signed-in person's address, as the fields hold it. */
export const homeOf = (person: PersonRecord) =>
  addressOf({
    street: person.address_street ?? "",
    house: String(person.address_nr ?? ""),
    locale: String(person.address_apartment_nr ?? ""),
    zip: person.address_postcode ?? "",
    city: person.address_city ?? "",
  });

/** The new member as the city takes it. A child lives where the signed-in person lives. */
export function formFor(member: Member, person: PersonRecord) {
  const declared = { all: false, rules: member.mayEnter, personalData: member.hasTold };
  if (!isChild(member)) return { AdultForm_1: adultForm(member, declared) };
  const { address_nr, address_apartment_nr, address_street, address_postcode, address_city } = person;
  return {
    ChildrenForm_1: {
      ...childForm(member, declared),
      address_nr,
      address_apartment_nr,
      address_street,
      address_postcode,
      address_city,
    },
  };
}
