import { expect, test } from "vitest";
import { accountErrors, addressErrors, childErrors, mayHavePhone, personalErrors } from "./checks";
import { type AdultDraft, type ChildDraft, emptyAdult, emptyChild } from "./drafts";

const words = (error: string) => error;
/** The errors alone, as a form would show them. */
const shown = (errors: object) => Object.fromEntries(Object.entries(errors).filter(([, error]) => error));

const anna: AdultDraft = {
  ...emptyAdult,
  name: "Anna",
  lastname: "Wilk",
  pesel: "88041212345",
  email: "anna@morvik.example",
  phone: "600100200",
};
const marek: AdultDraft = { ...anna, pesel: "AB12345", is_foreigner: true, email: "marek@morvik.example" };
const ok = { name: "Ewa", lastname: "Lis", pesel: "91072300462", is_foreigner: false };

test.each<[object, AdultDraft[], object]>([
  [{}, [anna], {}],
  [
    { name: "", lastname: "", pesel: "" },
    [],
    { name: "no_name", lastname: "no_lastname", pesel: "no_pesel" },
  ],
  [{ pesel: "", is_foreigner: true }, [], { pesel: "no_docnum" }],
  [{ pesel: anna.pesel }, [], {}],
  [{ pesel: anna.pesel }, [anna], { pesel: "pesel_used 1" }],
  [{ pesel: marek.pesel }, [anna, marek], { pesel: "pesel_used 2" }],
  [{ pesel: anna.pesel, is_foreigner: true }, [anna], {}],
])("personal data %o after %o", (typed, earlier, errors) => {
  expect(shown(personalErrors({ ...ok, ...typed }, earlier, words))).toEqual(errors);
});

const login = {
  email: "ewa@morvik.example",
  emailRepeat: "ewa@morvik.example",
  password: "a",
  passwordRepeat: "a",
};

test.each<[object, AdultDraft[], object]>([
  [{}, [], {}],
  [
    { email: "ewa", emailRepeat: "", password: "", passwordRepeat: "" },
    [],
    {
      email: "no_email",
      emailRepeat: "no_email_repeat",
      password: "no_password",
      passwordRepeat: "no_password_repeat",
    },
  ],
  [
    { emailRepeat: "Ewa@morvik.example", passwordRepeat: "b" },
    [],
    { emailRepeat: "bad_email_repeat", passwordRepeat: "bad_password_repeat" },
  ],
  [{ password: "", passwordRepeat: "" }, [anna], {}],
  [{ email: anna.email, emailRepeat: anna.email }, [anna], { email: "email_used" }],
])("account %o after %o", (typed, earlier, errors) => {
  expect(shown(accountErrors({ ...login, ...typed }, earlier, words))).toEqual(errors);
});

const home = {
  house: "3",
  locale: "",
  street: "Rybacka",
  zip: "81-034",
  city: "Morvik",
  phone: "601 602 603",
};

test.each<[object, AdultDraft[], object]>([
  [{}, [anna], {}],
  [{ house: "", street: "", city: "" }, [], { house: "no_house", street: "no_street", city: "no_city" }],
  [{ zip: "81-03" }, [], { zip: "no_zip" }],
  [{ phone: "+48 (601) 602-603" }, [], {}],
  [{ phone: "601_602_603" }, [], { phone: "no_phone" }],
  [{ phone: "60160260" }, [], { phone: "no_phone" }],
  [{ phone: anna.phone }, [anna], { phone: "phone_used" }],
])("address %o after %o", (typed, earlier, errors) => {
  expect(shown(addressErrors({ ...home, ...typed }, earlier, words))).toEqual(errors);
});

const jan: ChildDraft = { ...emptyChild, name: "Jan", lastname: "Wilk", pesel: "14230801355" };
const own = { ...login, need_account: true };

test.each<[object, ChildDraft[], object]>([
  [{}, [], {}],
  [{ pesel: "" }, [{ ...jan, pesel: "" }], { pesel: "no_pesel" }],
  [{ pesel: anna.pesel }, [{ ...jan, pesel: anna.pesel }], { pesel: "pesel_used 1." }],
  [{ pesel: marek.pesel }, [], {}],
  [{}, [emptyChild, jan], { pesel: "pesel_used_child 2." }],
  [{ childPhoneAllowed: true, phone: "12" }, [], { phone: "bad_phone" }],
  [{ childPhoneAllowed: true, phone: anna.phone }, [], { phone: "phone_used" }],
  // The field is hidden, and what was typed there doesn't count.
  [{ phone: anna.phone, email: anna.email }, [], {}],
  [own, [], {}],
  [{ ...own, email: anna.email, emailRepeat: anna.email }, [], { email: "email_used" }],
  [
    { ...own, email: "", emailRepeat: "" },
    [{ ...jan, ...own, pesel: "1", email: "" }],
    { email: "no_email", emailRepeat: "no_email_repeat" },
  ],
])("a child %o after %o", (typed, earlier, errors) => {
  expect(shown(childErrors({ ...jan, ...typed }, [anna, marek], earlier, words))).toEqual(errors);
});

test("from 16 on a child may have a telephone", () => {
  const born = (year: number, month: number) => {
    const digits = `${String(year % 100).padStart(2, "0")}${String(month + 20).padStart(2, "0")}01013`;
    const sum = [1, 3, 7, 9, 1, 3, 7, 9, 1].reduce(
      (total, weight, i) => total + weight * Number(digits[i]),
      0,
    );
    // The tenth digit has the weight 3, the last one 1.
    return `${digits}0${(10 - (sum % 10)) % 10}`;
  };
  const year = new Date().getFullYear();
  expect(mayHavePhone({ pesel: born(year - 17, 1), is_foreigner: false })).toBe(true);
  expect(mayHavePhone({ pesel: born(year - 15, 1), is_foreigner: false })).toBe(false);
  expect(mayHavePhone({ pesel: born(year - 17, 1), is_foreigner: true })).toBe(false);
  expect(mayHavePhone({ pesel: "12345678901", is_foreigner: false })).toBe(false);
});
