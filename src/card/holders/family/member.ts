import type { ComponentProps } from "react";
import type { ConsentEntry } from "@/account";
import type { PersonRecord } from "@/services/session";
import type { Flag, Id } from "@/services/values";

/** A card that somebody has asked for once. */
export interface CardRequest {
  card_state: Id;
  card_state_name?: string;
  date_of_submission?: string;
  card_point_name?: string;
  /** 1: the card has ended by itself. */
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
  /** In the language that was asked for. */
  benefit_localized?: Partial<Benefit>;
}

/** What somebody has agreed to, or not. */
type MemberConsent = ComponentProps<typeof ConsentEntry>;

/** Somebody who has been asked to join the family, and hasn't yet. */
interface Invitation {
  unconfirmed?: Flag;
  hash?: string;
  date_of_creation?: string;
  email_date?: string;
  can_resend_email?: Flag;
  /** When it was turned down or taken back. */
  declined?: string;
  is_foreigner?: Flag;
}

/** Somebody of the family, as the list has them, and with more once their own record is there. */
export interface FamilyMember extends Omit<PersonRecord, "id">, Invitation {
  id: Id;
  lastname: string;
  /** Somebody else looks after the record: the app changes nothing of it. */
  external_account?: Flag;
  kindergarten_group_name?: string;
  last_request_id?: Id;
  requests_history?: readonly CardRequest[];
  benefits_history?: readonly UsedDiscount[];
  consents?: readonly MemberConsent[];
}

type SentConsent = MemberConsent["consent"];

/** A person's own record. The folders and what is in them may be lists or records. */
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
