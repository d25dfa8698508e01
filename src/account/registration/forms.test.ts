import { expect, test } from "vitest";
import { type Agrees, emptyAdult, emptyChild } from "./drafts";
import { householdForm, individualForm } from "./forms";

const agrees: Agrees = { all: false, rules: true, personalData: true, entitled: true, informed: true };
const ewa = {
  ...emptyAdult,
  name: "Ewa",
  lastname: "Lis",
  pesel: "91072300462",
  street: "Rybacka",
  house: "3",
  zip: "81-034",
  city: "Morvik",
  phone: "601 602 603",
  email: "ewa@morvik.example",
  emailRepeat: "ewa@morvik.example",
  password: "Latarnia7!",
  passwordRepeat: "Latarnia7!",
  interests: ["12", "6", "10"],
  interestsAgreement: true,
};
const person = {
  firstname: "Ewa",
  lastname: "Lis",
  pesel: "91072300462",
  is_foreigner: 0,
  document: "",
  phone: "601 602 603",
  address_nr: "3",
  address_apartment_nr: "",
  address_street: "Rybacka",
  address_postcode: "81-034",
  address_city: "Morvik",
  email: "ewa@morvik.example",
  interests: "6,10,12",
  all_acceptances: 0,
  acceptance1: 1,
  acceptance2: 1,
  acceptance_interests: 1,
};
const passwords = { password: "Latarnia7!", repeat_password: "Latarnia7!" };

test("one person, and the person of an account that has none", () => {
  const form = { ...person, ...passwords, family_member: 0, is_child: 0 };
  expect(individualForm(ewa, agrees)).toEqual(form);
  const foreigner = { ...ewa, pesel: "AB12345", is_foreigner: true };
  expect(individualForm(foreigner, agrees, { email: "ivan@morvik.example", password: "Latarnia7" })).toEqual({
    ...form,
    pesel: "",
    document: "AB12345",
    is_foreigner: 1,
    need_add_person: 1,
    need_add_person_email: "ivan@morvik.example",
    need_add_person_password: "Latarnia7",
    auth: true,
  });
});

test("a household contains only the members that are counted", () => {
  const jan = { ...emptyChild, name: "Jan", lastname: "Lis", pesel: "14230801355" };
  const household = householdForm({
    adults: 2,
    children: 2,
    adultsInfo: [
      ewa,
      // Her address was corrected after his box was ticked.
      { ...ewa, name: "Adam", is_same_address: true, house: "7", password: "", passwordRepeat: "" },
      emptyAdult,
    ],
    childrenInfo: [
      // What was typed into fields that are hidden now isn't sent.
      { ...jan, phone: "600700800", email: "jan@morvik.example", password: "x", passwordRepeat: "x" },
      { ...jan, ...ewa, name: "Lena", childPhoneAllowed: true, need_account: true, interests: [] },
      jan,
    ],
    agrees,
  });
  const child = {
    firstname: "Jan",
    lastname: "Lis",
    pesel: "14230801355",
    document: "",
    is_foreigner: 0,
    all_acceptances: 0,
    acceptance1: 1,
    acceptance2: 1,
    interests: "",
    acceptance_interests: 0,
    phone: "",
    email: "",
    password: "",
    repeat_password: "",
    need_account: 0,
  };
  expect(household).toEqual({
    AdultForm_1: { ...person, ...passwords },
    AdultForm_2: { ...person, firstname: "Adam" },
    ChildrenForm_1: child,
    ChildrenForm_2: {
      ...child,
      ...passwords,
      firstname: "Lena",
      pesel: "91072300462",
      phone: "601 602 603",
      email: "ewa@morvik.example",
      need_account: 1,
      acceptance_interests: 1,
    },
  });
});
