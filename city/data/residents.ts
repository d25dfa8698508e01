import { randomUUID } from "node:crypto";
import { DateTime } from "luxon";
import type { UsedDiscount } from "@/card/holders/family/member";
import type { PersonRecord } from "@/services/session";
import type { Sent } from "../sent";
import { portraits } from "./portraits";
import { cardStates } from "./texts";

export interface Resident {
  /** Empty for a person without a login. */
  email: string;
  password: string;
  /** The account has only an e-mail address and a password so far. */
  isUnfinished?: boolean;
  /** The fields of the profile request. `card_status` is -1 while the account has no resident record. */
  person: Sent<PersonRecord> & { person_id: number; pin: string };
  /** The card also holds a ticket for public transport. */
  hasTickets?: boolean;
  /** The state of the request to check the taxes, if there was one. */
  taxes?: { status: string; type?: string; online_type?: string; verification_result?: string };
  /** The time at which each agreement was accepted, by folder and position: `application 0`. */
  accepted?: Record<string, string>;
  /** The ids of the person's interests, separated by commas. */
  interests?: string;
  /** Earlier cards. */
  requests?: object[];
  /** Used discounts. */
  benefits?: Sent<UsedDiscount>[];
}

export const CARD_POINTS = [
  { id: 1, name: "Urząd Miasta, ul. Ratuszowa 1" },
  { id: 2, name: "Biblioteka na Wyspie Solnej" },
  { id: 3, name: "Punkt Mieszkańca w Porcie" },
];

const ISSUED = 4;
const now = DateTime.now();

const accepted = (...agreements: string[]) =>
  Object.fromEntries(
    agreements.map((agreement) => [agreement, now.minus({ months: 7 }).toFormat("dd.MM.yyyy HH:mm")]),
  );

/** The data of an invitation to a household. */
export const invitation = (sent = DateTime.now()) => ({
  unconfirmed: 1,
  hash: randomUUID(),
  date_of_creation: sent.toISODate(),
  email_date: sent.toFormat("yyyy-MM-dd HH:mm"),
  declined: "",
  can_resend_email: 1,
});

type Name = [firstname: string, lastname: string];

const record = (id: number, [firstname, lastname]: Name, pesel: string, email = "") => ({
  person_id: id,
  id,
  firstname,
  lastname,
  pesel,
  email,
  has_account: email ? 1 : 0,
  is_child: 0,
  is_student: 0,
  is_student_librus: 0,
  external_account: 0,
  kindergarten_group_name: "",
  card_status: 0,
  last_card_state: 0,
  pin: "",
});

/** The fields about a card, or about the request for one. A card can be renewed in its last month. */
const card = (
  id: number,
  [firstname, lastname]: Name,
  state: keyof typeof cardStates.pl,
  photo: keyof typeof portraits,
  endsIn = 700,
) => ({
  card_status: state,
  last_card_state: state,
  last_any_state_card_state: state,
  last_request_id: id,
  has_any_active_cards: state === ISSUED ? 1 : 0,
  can_renew: endsIn < 30 ? 1 : 0,
  renew_in_progress: 0,
  card_info: {
    id,
    card_id: state === ISSUED ? `0001 2345 ${6288 + id}` : "",
    card_state: state,
    card_state_name: cardStates.pl[state],
    card_photo: portraits[photo],
    card_owner_name: `${firstname} ${lastname}`,
    first_name: firstname,
    last_name: lastname,
    date_of_submission: now.plus({ days: endsIn, years: -3 }).toISODate(),
    date_of_validity: now.plus({ days: endsIn }).toISODate(),
    card_point_name: CARD_POINTS[0]?.name,
  },
});

const town = { address_postcode: "81-034", address_city: "Morvik" };
const home = { address_street: "Bursztynowa", address_nr: "12", address_apartment_nr: "4", ...town };
/** Anna has registered the family, so the others belong to Anna's account. */
const ofAnna = { ...home, parent_person_id: 1001, parent_person_full_name: "Anna Wilk" };

const password = "Latarnia7";
const anna: Name = ["Anna", "Wilk"];
const marek: Name = ["Marek", "Wilk"];
const maja: Name = ["Maja", "Wilk"];
const antoni: Name = ["Antoni", "Wilk"];
const zofia: Name = ["Zofia", "Wilk"];

const lostCard = card(504, maja, 6, "schoolgirl", -9);

/** Two parents, two pupils, a child in kindergarten, and a grandmother who hasn't answered the invitation yet. */
const family = (): Resident[] => [
  {
    email: "anna@morvik.example",
    password,
    hasTickets: true,
    taxes: { status: "verified" },
    accepted: accepted("application 0", "application 1", "assistant 0", "assistant 1"),
    person: {
      ...record(1001, anna, "84051232849", "anna@morvik.example"),
      ...home,
      ...card(501, anna, ISSUED, "mother"),
      phone: "600100200",
      is_primary: 1,
      is_student_librus: 1,
    },
    benefits: [
      {
        date: now.minus({ days: 12 }).toISODate(),
        benefit: { type: 2, discount: "15%", name: "Kawiarnia Pod Latarnią" },
        benefit_localized: { discount: "15%", name: "Кав'ярня «Під ліхтарем»" },
      },
    ],
  },
  {
    email: "marek@morvik.example",
    password,
    hasTickets: true,
    taxes: { status: "verified" },
    accepted: accepted("application 0", "assistant 0"),
    person: {
      ...record(1003, marek, "82020741376", "marek@morvik.example"),
      ...ofAnna,
      ...card(503, marek, ISSUED, "father", 20),
      phone: "600100201",
      is_student_librus: 1,
    },
  },
  {
    email: "maja@morvik.example",
    password,
    accepted: accepted("application 0"),
    // The card has expired, and there is no other.
    person: {
      ...record(1004, maja, "10312077425", "maja@morvik.example"),
      ...ofAnna,
      ...lostCard,
      card_info: undefined,
      is_child: 1,
      is_student: 1,
      is_student_librus: 1,
    },
    requests: [{ ...lostCard.card_info, reject_reason_type: 1 }],
  },
  {
    email: "",
    password: "",
    person: {
      ...record(1005, antoni, "14290261531"),
      ...ofAnna,
      ...card(505, antoni, ISSUED, "schoolboy", 400),
      is_child: 1,
      is_student: 1,
      is_student_librus: 1,
    },
  },
  {
    email: "",
    password: "",
    person: {
      ...record(1006, zofia, "21231408269"),
      ...ofAnna,
      ...card(506, zofia, 2, "kindergartener", 1085),
      is_child: 1,
      kindergarten_group_name: "Biedronki",
    },
  },
  {
    email: "",
    password: "",
    person: {
      ...record(1007, ["Halina", "Wilk"], "55063019487"),
      ...ofAnna,
      ...invitation(now.minus({ days: 3 })),
    },
  },
];

export const residents = (): Resident[] => [
  ...family(),
  {
    email: "piotr@morvik.example",
    password,
    accepted: accepted("application 1", "assistant 1"),
    person: {
      ...record(1002, ["Piotr", "Maj"], "79110345718", "piotr@morvik.example"),
      address_street: "Rybacka",
      address_nr: "3",
      ...town,
      phone: "600300400",
      is_primary: 1,
      pin: "2468",
    },
  },
  {
    email: "olena@morvik.example",
    password,
    person: { person_id: 0, firstname: "", email: "olena@morvik.example", card_status: -1, pin: "" },
  },
  {
    email: "ivan@morvik.example",
    password,
    isUnfinished: true,
    person: { person_id: 0, firstname: "", email: "ivan@morvik.example", card_status: -1, pin: "" },
  },
];
