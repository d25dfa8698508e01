import {
  type AdultDraft,
  type Agrees,
  type ChildDraft,
  emptyAdult,
  type Interests,
  livingWith,
  type PersonDraft,
  type Registration,
} from "./drafts";

/** The agreements that the person who registers has ticked. */
type Declared = Pick<Agrees, "all" | "rules" | "personalData">;

const flag = (value: boolean) => (value ? 1 : 0);

const listed = (interests: Interests) => [...interests].sort((a, b) => Number(a) - Number(b)).join(",");

/** What the city asks of adults and children. */
const personForm = (person: Omit<PersonDraft, keyof Passwords>, agrees: Declared) => ({
  firstname: person.name,
  lastname: person.lastname,
  pesel: person.is_foreigner ? "" : person.pesel,
  is_foreigner: flag(person.is_foreigner),
  document: person.is_foreigner ? person.pesel : "",
  interests: listed(person.interests),
  all_acceptances: flag(agrees.all),
  acceptance1: flag(agrees.rules),
  acceptance2: flag(agrees.personalData),
  acceptance_interests: flag(person.interestsAgreement),
});

export const adultForm = (person: Omit<AdultDraft, keyof Passwords>, agrees: Declared) => ({
  ...personForm(person, agrees),
  phone: person.phone,
  address_nr: person.house,
  address_apartment_nr: person.locale,
  address_street: person.street,
  address_postcode: person.zip,
  address_city: person.city,
  email: person.email,
});

/** The login is sent only if the child gets an account. */
export const childForm = (child: ChildDraft, agrees: Declared) => ({
  ...personForm(child, agrees),
  phone: child.childPhoneAllowed ? child.phone : "",
  need_account: flag(child.need_account),
  email: child.need_account ? child.email : "",
  ...passwords(child.need_account ? child : { password: "", passwordRepeat: "" }),
});

type Passwords = Pick<PersonDraft, "password" | "passwordRepeat">;

const passwords = ({ password, passwordRepeat }: Passwords) => ({
  password,
  repeat_password: passwordRepeat,
});

/** An account that has an address and a password, but no person yet. */
export interface UnfinishedAccount {
  email?: string;
  password?: string;
}

export const individualForm = (person: AdultDraft, agrees: Agrees, account?: UnfinishedAccount) => ({
  ...adultForm(person, agrees),
  ...passwords(person),
  family_member: 0,
  is_child: 0,
  ...(account && {
    need_add_person: 1,
    need_add_person_password: account.password,
    need_add_person_email: account.email,
    auth: true,
  }),
});

/** Only the first adult has a password here: the others choose theirs when they agree to join. */
export function householdForm(state: Omit<Registration, "way" | "typeSelected">) {
  const { agrees } = state;
  const [first = emptyAdult] = state.adultsInfo;
  const adults = state.adultsInfo.slice(0, state.adults).map((adult, index) => ({
    ...adultForm(livingWith(first, adult), agrees),
    ...(index === 0 && passwords(adult)),
  }));
  const children = state.childrenInfo.slice(0, state.children).map((child) => childForm(child, agrees));
  return { ...numbered("AdultForm", adults), ...numbered("ChildrenForm", children) } as {
    [form in `${"AdultForm" | "ChildrenForm"}_${number}`]: { phone: string };
  };
}

const numbered = (name: string, forms: object[]) =>
  Object.fromEntries(forms.map((form, index) => [`${name}_${index + 1}`, form]));
