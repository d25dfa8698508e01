import type { ComponentProps } from "react";
import type { ConsentEntry } from "@/account";
import type { PersonRecord } from "@/services/session";
import type { Flag, Id } from "@/services/values";

/** A request for a card, present or past. */
export interface CardRequest {
  card_state: Id;
  card_state_name?: string;
  date_of_submission?: string;
  card_point_name?: string;
  /** 1: the card has expired. */
  reject_reason_type?: Id;
}

interface Benefit {
  type?: Id;
  discount?: string;
  name?: string;
}

export interface UsedDiscount {
  date?: string;
  benefit?: Benefit;
  /** In the language of the request. */
  benefit_localized?: Partial<Benefit>;
}

type MemberConsent = ComponentProps<typeof ConsentEntry>;

/** An invitation that hasn't been accepted. */
interface Invitation {
  unconfirmed?: Flag;
  hash?: string;
  date_of_creation?: string;
  email_date?: string;
  can_resend_email?: Flag;
  /** When it was declined or cancelled. */
  declined?: string;
  is_foreigner?: Flag;
}

/** A member as the list has them; with more fields once their own record has been loaded. */
export interface FamilyMember extends Omit<PersonRecord, "id">, Invitation {
  id: Id;
  lastname: string;
  /** The record is managed elsewhere, so the app can't change it. */
  external_account?: Flag;
  kindergarten_group_name?: string;
  last_request_id?: Id;
  requests_history?: readonly CardRequest[];
  benefits_history?: readonly UsedDiscount[];
  consents?: readonly MemberConsent[];
}

type SentConsent = MemberConsent["consent"];

/** A person's own record, as the city sends it. The folders and their contents may come as lists or as objects. */
export interface SentMember extends PersonRecord {
  agreements?: Record<string, Record<string, SentConsent> | readonly SentConsent[]>;
}

export const memberOf = ({ agreements, ...person }: SentMember): FamilyMember => ({
  ...person,
  id: Number(person.person_id),
  firstname: person.firstname ?? "",
  lastname: person.lastname ?? "",
  consents: Object.entries(agreements ?? {}).flatMap(([folder, entries]) =>
    Object.entries(entries ?? {}).map(([position, consent]) => ({ folder, position, consent })),
  ),
});
