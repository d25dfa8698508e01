import { expect, test } from "vitest";
import { worthOf } from "./discount";
import { listedDiscount } from "./listed";

test.each([
  ["20%", "-20%"],
  ["20", "-20%"],
  [" 7.5 ", "-7.5%"],
  ["0%", "0%"],
  ["2 za 1", "2 za 1"],
  ["", ""],
  [undefined, ""],
])("a discount of %j is shown as %j", (discount, text) => {
  expect(worthOf(discount).text).toBe(text);
});

test("a listed discount has its partner's data, with a phone number found in the description", () => {
  const sent = {
    id: 31,
    name: "Deser",
    discount: "10%",
    partner_id: 3,
    partner_name: "Mewa",
    partner_phone: "",
    partner_hours: null,
    partner_gallery: null,
    partner_description: "<p>Ryby. Tel. 58 600 10 20<br></p>",
  };
  expect(listedDiscount(sent, [])?.partner).toMatchObject({
    id: 3,
    name: "Mewa",
    phone: "58 600 10 20",
    hours: {},
    photos: [],
  });
});
