import type { Step } from "./steps";

/** The ids of the chosen interests. */
export type Interests = readonly string[];

export interface PersonDraft {
  name: string;
  lastname: string;
  /** A foreigner's identity document in place of the national number. */
  pesel: string;
  is_foreigner: boolean;
  phone: string;
  email: string;
  emailRepeat: string;
  password: string;
  passwordRepeat: string;
  interests: Interests;
  /** News by e-mail about what interests the person. */
  interestsAgreement: boolean;
}

export interface Address {
  street: string;
  house: string;
  locale: string;
  zip: string;
  city: string;
}

/** An adult as entered so far. Only the first, who manages the account, chooses a password here. */
export interface AdultDraft extends PersonDraft, Address {
  /** Lives where the first adult lives. */
  is_same_address: boolean;
}

export interface ChildDraft extends PersonDraft {
  /** Old enough for a telephone of their own. */
  childPhoneAllowed: boolean;
  /** Signs in without the parents. */
  need_account: boolean;
}

const emptyPerson: PersonDraft = {
  name: "",
  lastname: "",
  pesel: "",
  is_foreigner: false,
  phone: "",
  email: "",
  emailRepeat: "",
  password: "",
  passwordRepeat: "",
  interests: [],
  interestsAgreement: false,
};

export const emptyAdult: AdultDraft = {
  ...emptyPerson,
  street: "",
  house: "",
  locale: "",
  zip: "",
  city: "",
  is_same_address: false,
};

export const emptyChild: ChildDraft = { ...emptyPerson, childPhoneAllowed: false, need_account: false };

export const addressOf = ({ street, house, locale, zip, city }: Address): Address => ({
  street,
  house,
  locale,
  zip,
  city,
});

/** What the person has ticked on the agreements page, and about the others on the page of adults. */
export interface Agrees {
  /** The row that ticks the next two; it has a state of its own. */
  all: boolean;
  rules: boolean;
  personalData: boolean;
  /** May enter the data of others. */
  entitled: boolean;
  /** Has told them what happens with their data. */
  informed: boolean;
}

/** All that has been entered, and the way that the person has taken. */
export interface Registration {
  way: readonly Step[];
  typeSelected: "single" | "family";
  /** With the first one, who isn't asked for in the count that shows. */
  adults: number;
  children: number;
  /** As many as there can be, so that who is left out by mistake comes back as entered. Their pages write into them. */
  adultsInfo: readonly AdultDraft[];
  childrenInfo: readonly ChildDraft[];
  agrees: Agrees;
}

export const MOST_ADULTS = 10;
export const MOST_CHILDREN = 9;

export const nothing = (first: Step): Registration => ({
  way: [first],
  typeSelected: "single",
  adults: 1,
  children: 0,
  adultsInfo: Array.from({ length: MOST_ADULTS }, () => ({ ...emptyAdult })),
  childrenInfo: Array.from({ length: MOST_CHILDREN }, () => ({ ...emptyChild })),
  agrees: { all: false, rules: false, personalData: false, entitled: false, informed: false },
});

/** Passwords wait for nobody: whoever has left enters them anew, and goes on from there. */
export function withoutPasswords({ way, adultsInfo, childrenInfo }: Registration): Partial<Registration> {
  for (const person of [...adultsInfo, ...childrenInfo])
    Object.assign(person, { password: "", passwordRepeat: "" });
  const place = way.indexOf("account 0");
  return { way: place < 0 ? way : way.slice(0, place + 1) };
}
