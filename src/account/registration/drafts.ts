import type { Step, WhoRegisters } from "./steps";

/** The ids of the chosen interests. */
export type Interests = readonly string[];

export interface PersonDraft {
  name: string;
  lastname: string;
  /** For a foreigner, the number of an identity document. */
  pesel: string;
  is_foreigner: boolean;
  phone: string;
  email: string;
  emailRepeat: string;
  password: string;
  passwordRepeat: string;
  interests: Interests;
  /** Whether the city may send news about the interests by e-mail. */
  interestsAgreement: boolean;
}

export interface Address {
  street: string;
  house: string;
  locale: string;
  zip: string;
  city: string;
}

/** An adult as entered so far. Only the first one, who manages the account, chooses a password here. */
export interface AdultDraft extends PersonDraft, Address {
  /** The address is that of the first adult. */
  is_same_address: boolean;
}

export interface ChildDraft extends PersonDraft {
  /** Old enough for a telephone number. */
  childPhoneAllowed: boolean;
  /** The child gets an account of its own. */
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

/** The adult as the city gets it: the first adult's address may have been corrected since the box was ticked. */
export const livingWith = (first: Address, adult: AdultDraft): AdultDraft =>
  adult.is_same_address ? { ...adult, ...addressOf(first) } : adult;

/** What the user has ticked on the page of agreements, and on the page of adults about the others. */
export interface Agrees {
  /** The row that ticks the next two; it has a state of its own. */
  all: boolean;
  rules: boolean;
  personalData: boolean;
  /** The user may enter the data of the others. */
  entitled: boolean;
  /** The user has told the others what happens with their data. */
  informed: boolean;
}

/** All that was entered, and the steps taken so far. */
export interface Registration extends WhoRegisters {
  way: readonly Step[];
  children: number;
  /** The most that there can be: a person removed by mistake comes back as entered. */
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

/** Passwords aren't kept after the user has left: the registration goes on from the page where they are entered. */
export function withoutPasswords({ way, adultsInfo, childrenInfo }: Registration): Partial<Registration> {
  for (const person of [...adultsInfo, ...childrenInfo])
    Object.assign(person, { password: "", passwordRepeat: "" });
  const place = way.indexOf("account 0");
  return { way: place < 0 ? way : way.slice(0, place + 1) };
}
