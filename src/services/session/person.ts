import type { Flag, Id } from "../values";
/** The signed-in person, or a member of the household, as the city sends them. */
export interface PersonRecord {
  person_id?: Id;
  id?: Id;
  firstname: string;
  lastname?: string;
  email?: string;
  phone?: string;
  address_street?: string;
  address_nr?: string;
  address_apartment_nr?: string;
  address_postcode?: string;
  address_city?: string;
  /** For a foreigner, the number of an identity document. */
  pesel?: string;
  is_foreigner?: Flag;
  /** The person has a login of their own. */
  has_account?: Flag;
  /** -1 while the person has no resident record yet. */
  card_status?: number | string;
  card_info?: CardInfo;
  last_card_state?: number;
  last_any_state_card_state?: number;
  renew_in_progress?: Flag;
  can_renew?: Flag;
  has_any_active_cards?: Flag;
  is_primary?: Flag;
  is_child?: Flag;
  parent_person_id?: number;
  parent_person_full_name?: string;

  is_student?: Flag;
  /** Above 0 for a pupil with an account at the school register. */
  is_student_librus?: Flag;
  /** The app PIN as the city holds it; empty when there is none. */
  pin?: string;
}

export interface CardInfo {
  id?: number;
  card_id?: Id;
  card_state?: number;
  card_state_name?: string;
  /** A PNG in Base64. */
  card_photo?: string;
  card_owner_name?: string;
  first_name?: string;
  last_name?: string;
  date_of_validity?: string;
  date_of_submission?: string;
  card_point_name?: string;
  is_child?: Flag;
}

/** The account has no resident record yet, and has to be completed first. */
export const isUnfinished = ({ card_status, firstname }: PersonRecord) =>
  Number(card_status) === -1 || firstname === "";
