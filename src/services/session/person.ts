import { flag, from, id, maybe, number, type Read, record, text } from "../replies";
import { parsePesel } from "../text";
import { PIN_LENGTH } from "./pin";

const cardInfo = record(
  {},
  {
    id,
    /** The number on the card. */
    card_id: text,
    card_state: number,
    card_state_name: text,
    /** A PNG in Base64. */
    card_photo: text,
    card_owner_name: text,
    first_name: text,
    last_name: text,
    date_of_validity: text,
    date_of_submission: text,
    card_point_name: text,
  },
);
export interface CardInfo extends Read<typeof cardInfo> {}

/** A text of digits that may have lost its leading zeros. One that doesn't become valid with them stays as it is. */
const digits =
  (length: number, isValid: (whole: string) => unknown = () => true) =>
  (sent: unknown, faults: string[]) => {
    const given = text(sent, faults);
    if (!given) return "";
    const whole = given.padStart(length, "0");
    return isValid(whole) ? whole : given;
  };

/** What the city sends about a person. Members of the household have more, see `FamilyMember`. */
export const personFields = {
  person_id: id,
  id,
  firstname: text,
  lastname: text,
  email: text,
  phone: text,
  address_street: text,
  address_nr: text,
  address_apartment_nr: text,
  address_postcode: text,
  address_city: text,
  /** For a foreigner, the number of an identity document. */
  pesel: maybe(digits(11, parsePesel)),
  is_foreigner: flag,
  /** The person has a login of their own. */
  has_account: flag,
  /** -1 while the person has no resident record yet. */
  card_status: number,
  card_info: cardInfo,
  last_card_state: number,
  last_any_state_card_state: number,
  renew_in_progress: flag,
  can_renew: flag,
  has_any_active_cards: flag,
  is_primary: flag,
  is_child: flag,
  /** Above 0 in a family that belongs to another resident's account. */
  parent_person_id: number,
  parent_person_full_name: text,
  is_student: flag,
  /** A pupil with an account at the school register. */
  is_student_librus: flag,
  /** The app PIN as the city holds it; empty when there is none. */
  pin: maybe(digits(PIN_LENGTH)),
};

const fields = record({}, personFields);
/** The signed-in person, or a member of the household. An account without a resident record has hardly any field. */
export interface PersonRecord extends Read<typeof fields> {}

const person = from(fields, (read): PersonRecord | undefined =>
  [read.person_id, read.firstname, read.card_status].some((field) => field !== undefined) ? read : undefined,
);

/** Takes the person out of a reply. */
export const readPerson = from({ person }, (reply) => reply.person);

/** The account has no resident record yet, and has to be completed first. */
export const isUnfinished = ({ card_status, firstname }: PersonRecord) =>
  card_status === -1 || firstname === "";
