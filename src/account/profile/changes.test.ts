import { expect, test } from "vitest";
import { contactErrors, passwordErrors } from "./changes";

const words = (error: string) => error;

const home = {
  phone: "600 100 200",
  address_street: "Bursztynowa",
  address_nr: "12",
  address_apartment_nr: "",
  address_postcode: "81-034",
  address_city: "Morvik",
};

test.each([
  ["all well", {}, {}],
  ["no telephone", { phone: "" }, {}],
  ["a telephone taken back", { phone: "" }, { phone: "no_phone" }, home.phone],
  ["a telephone too short", { phone: "12345678" }, { phone: "no_phone" }],
  ["a postcode too short", { address_postcode: "81-03" }, { address_postcode: "no_zip" }],
  [
    "nothing typed",
    { address_street: "", address_nr: "", address_postcode: "", address_city: "" },
    {
      address_street: "no_street",
      address_nr: "no_house",
      address_postcode: "no_zip",
      address_city: "no_city",
    },
  ],
])("a contact with %s", (_what, change, errors, known?: string) => {
  const found = Object.entries(contactErrors({ ...home, ...change }, known, words)).filter(
    ([, error]) => error,
  );
  expect(Object.fromEntries(found)).toEqual(errors);
});

test.each([
  [["a", "b", "b"], {}],
  [
    ["", "", ""],
    { oldPassword: "no_old_pass", newPassword: "bad_pass_repeat1", repeatPassword: "no_pass_repeat" },
  ],
  [["a", "a", "a"], { newPassword: "bad_pass_repeat1", repeatPassword: "no_pass_repeat" }],
  [["a", "b", "a"], { repeatPassword: "bad_pass" }],
])("the passwords %s", ([oldPassword = "", newPassword = "", repeatPassword = ""], errors) => {
  expect(passwordErrors({ oldPassword, newPassword, repeatPassword }, words)).toEqual(errors);
});
