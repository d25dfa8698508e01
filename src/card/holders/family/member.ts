import type { PageName } from "@/children";
import { consents } from "@/services/consents";
import { flag, from, id, list, maybe, number, type Read, record, text } from "@/services/replies";
import { personFields } from "@/services/session";

/** A request for a card, present or past. */
const cardRequest = record(
  {},
  {
    card_state: number,
    card_state_name: text,
    date_of_submission: text,
    card_point_name: text,
    /** 1: the card has expired. */
    reject_reason_type: number,
  },
);
export interface CardRequest extends Read<typeof cardRequest> {}

const usedDiscount = record(
  {},
  {
    date: text,
    benefit: record({}, { type: number, discount: text, name: text }),
    /** In the language of the request. */
    benefit_localized: record({}, { discount: text, name: text }),
  },
);
export interface UsedDiscount extends Read<typeof usedDiscount> {}

const fields = {
  ...personFields,
  /** An invitation that hasn't been accepted. */
  unconfirmed: flag,
  hash: text,
  date_of_creation: text,
  email_date: text,
  can_resend_email: flag,
  /** When the invitation was declined or cancelled. */
  declined: text,
  /** The record is managed elsewhere, so the app can't change it. */
  external_account: flag,
  kindergarten_group_name: text,
  last_request_id: id,
  // Only the member's own record has these.
  requests_history: maybe(list(cardRequest)),
  benefits_history: maybe(list(usedDiscount)),
  agreements: maybe(consents),
};

const named = <Person extends { firstname?: string; lastname?: string }>(person: Person) => ({
  ...person,
  firstname: person.firstname ?? "",
  lastname: person.lastname ?? "",
});

/** A member as the list of the family has them; with more fields once their own record has been loaded. */
export const member = from(record({ id }, fields), named);
export interface FamilyMember extends Read<typeof member> {}

/** A member's own record. */
export const ownRecord = from(record({ person_id: id }, fields), (person): FamilyMember => {
  return named({ ...person, id: person.person_id });
});

/** The pages that open from a member's own page. */
export type MemberPart = PageName | "account";
