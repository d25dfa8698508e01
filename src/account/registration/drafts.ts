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

/** All that has been entered, and where the person is. */
export interface RegistrationState {
  typeSelected?: "single" | "family";
  /** Counted as steps.ts says. */
  step: number;
  /** The city has registered them. */
  isSent: boolean;
  /** With the first one, who isn't asked for in the count that shows. */
  adults: number;
  children: number;
  /** What was entered stays when the counts go down, and is there again when they go up. */
  adultsInfo: readonly AdultDraft[];
  childrenInfo: readonly ChildDraft[];
  agrees: Agrees;
}

const forgotten = { password: "", passwordRepeat: "" };

/** What may wait for the person until she comes back. */
export const withoutPasswords = (state: RegistrationState): RegistrationState => ({
  ...state,
  adultsInfo: state.adultsInfo.map((adult) => ({ ...adult, ...forgotten })),
  childrenInfo: state.childrenInfo.map((child) => ({ ...child, ...forgotten })),
});

const PASSWORD_STEP = 2;

/** Whoever comes back goes on where she was, but not past the passwords, which have to be entered anew. */
export const beforePasswords = (state: RegistrationState): RegistrationState => ({
  ...state,
  step: Math.min(state.step, PASSWORD_STEP),
});
