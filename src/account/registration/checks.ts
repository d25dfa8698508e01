import type { TextKey } from "@/i18n";
import { parsePesel, validateEmail, validatePhoneNumber } from "@/services/text";
import type { Address, AdultDraft, ChildDraft, PersonDraft } from "./drafts";

export type ErrorName = TextKey<"auth", "reg.errors">;

/** The text for the name of an error. */
export type Words = (error: ErrorName) => string;

type Errors<Name extends string> = { [name in Name]?: string | false };

type Identity = Pick<PersonDraft, "name" | "lastname" | "pesel" | "is_foreigner">;
type Login = Pick<PersonDraft, "email" | "emailRepeat" | "password" | "passwordRepeat">;

const identityErrors = ({ name, lastname, pesel, is_foreigner }: Identity, words: Words) => ({
  name: !name && words("no_name"),
  lastname: !lastname && words("no_lastname"),
  pesel: !pesel && words(is_foreigner ? "no_docnum" : "no_pesel"),
});

export const emailErrors = ({ email, emailRepeat }: Pick<Login, "email" | "emailRepeat">, words: Words) => ({
  email: !validateEmail(email) && words("no_email"),
  emailRepeat: validateEmail(emailRepeat)
    ? emailRepeat !== email && words("bad_email_repeat")
    : words("no_email_repeat"),
});

const passwordErrors = ({ password, passwordRepeat }: Login, words: Words) => ({
  password: !password && words("no_password"),
  passwordRepeat: passwordRepeat
    ? Boolean(password) && password !== passwordRepeat && words("bad_password_repeat")
    : words("no_password_repeat"),
});

/** `earlier` are the adults entered before this one. The first of them is the one who registers. */
export function personalErrors(person: Identity, earlier: readonly AdultDraft[], words: Words) {
  const errors: Errors<"name" | "lastname" | "pesel"> = identityErrors(person, words);
  const twin = earlier.findIndex(({ pesel }) => pesel === person.pesel);
  if (person.pesel && !person.is_foreigner && twin >= 0) errors.pesel = `${words("pesel_used")} ${twin + 1}`;
  return errors;
}

/** Only the first adult chooses a password. */
export function accountErrors(login: Login, earlier: readonly AdultDraft[], words: Words) {
  const errors: Errors<keyof Login> = {
    ...emailErrors(login, words),
    ...(earlier.length === 0 && passwordErrors(login, words)),
  };
  if (login.email && earlier.some(({ email }) => email === login.email)) errors.email = words("email_used");
  return errors;
}

export function addressErrors(
  { house, street, zip, city, phone }: Address & { phone: string },
  earlier: readonly AdultDraft[],
  words: Words,
) {
  const isUsed = earlier.some((adult) => adult.phone === phone);
  return {
    house: !house && words("no_house"),
    street: !street && words("no_street"),
    zip: zip.trim().replace("-", "").length !== 5 && words("no_zip"),
    city: !city && words("no_city"),
    phone: validatePhoneNumber(phone.trim()) ? isUsed && words("phone_used") : words("no_phone"),
  };
}

/** News about interests can only be sent with consent. */
export const lacksConsent = ({
  interests,
  interestsAgreement,
}: Pick<PersonDraft, "interests" | "interestsAgreement">) => interests.length > 0 && !interestsAgreement;

/** Whether a child is old enough for a telephone number. */
export function mayHavePhone({ pesel, is_foreigner }: Pick<Identity, "pesel" | "is_foreigner">) {
  const bearer = parsePesel(pesel);
  return !is_foreigner && bearer !== false && bearer.age >= 16;
}

/** `earlier` are the children entered before this one. */
export function childErrors(
  child: ChildDraft,
  adults: readonly AdultDraft[],
  earlier: readonly ChildDraft[],
  words: Words,
) {
  const { pesel, phone, email } = child;
  const errors: Errors<"name" | "lastname" | "pesel" | "phone" | keyof Login> = identityErrors(child, words);
  if (pesel && !child.is_foreigner) {
    const isTwin = (other: PersonDraft) => !other.is_foreigner && other.pesel === pesel;
    const [adult, sibling] = [adults.findIndex(isTwin), earlier.findIndex(isTwin)];
    if (adult >= 0) errors.pesel = `${words("pesel_used")} ${adult + 1}.`;
    else if (sibling >= 0) errors.pesel = `${words("pesel_used_child")} ${sibling + 1}.`;
  }
  if (child.childPhoneAllowed && phone) {
    const others = [...adults, ...earlier.filter(({ childPhoneAllowed }) => childPhoneAllowed)];
    if (others.some((other) => other.phone === phone)) errors.phone = words("phone_used");
    else errors.phone = !validatePhoneNumber(phone.trim()) && words("bad_phone");
  }
  if (child.need_account) {
    Object.assign(errors, emailErrors(child, words), passwordErrors(child, words));
    const others = [...adults, ...earlier.filter(({ need_account }) => need_account)];
    if (email && others.some((other) => other.email === email)) errors.email = words("email_used");
  }
  return errors;
}
