import { expect, test } from "vitest";
import { FormFields } from "./form-fields";
import { settleNumber, splitAddress } from "./street-number";

test.each([
  ["Brzoskwiniowa 12", "Brzoskwiniowa", "12", ""],
  ["ul. Jana Pawła II 7a/14, 81-300 Morvik", "ul. Jana Pawła II", "7a", "14"],
  ["3 Maja 5 m. 2", "3 Maja", "5", "2"],
  ["3 Maja", "3 Maja", "", ""],
  ["Obrońców 1939", "Obrońców 1939", "", ""],
  ["", "", "", ""],
])("the address %j", (typed, street, house, apartment) => {
  expect(splitAddress(typed)).toEqual({ street, house, apartment });
});

test.each([
  ["Nowa 7", { street: "Nowa", house: "7", apartment: "" }],
  ["Nowa 12", { street: "Nowa", house: "12", apartment: "4" }],
  ["Nowa, Morvik", { street: "Nowa", house: "12", apartment: "4" }],
])("%j takes the place of an address in house 12", (street, settled) => {
  const fields = new FormFields({ street, house: "12", apartment: "4" }, () => {});
  settleNumber(fields, { street: "street", house: "house", apartment: "apartment" });
  expect(fields.values).toEqual(settled);
});

test("a number that is typed back belongs to the street", () => {
  const fields = new FormFields({ street: "Osiedle 3", house: "" }, () => {});
  const settle = () => settleNumber(fields, { street: "street", house: "house" });
  settle();
  expect(fields.values).toEqual({ street: "Osiedle", house: "3" });
  const { set: type } = fields.field("street").value;
  type("Osiedle ");
  type("Osiedle 3");
  settle();
  expect(fields.values.street).toBe("Osiedle 3");
  // The phone fills in the same address again.
  type("");
  type("Osiedle 3");
  settle();
  expect(fields.values.street).toBe("Osiedle");
});
