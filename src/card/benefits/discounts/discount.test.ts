import { expect, test } from "vitest";
import { discountOf, isUnlimited, worthOf } from "./discount";

test.each([
  ["20%", "-20%"],
  ["20", "-20%"],
  [20, "-20%"],
  [" 7.5 ", "-7.5%"],
  ["0%", "0%"],
  ["2 za 1", "2 za 1"],
  ["", ""],
  [null, ""],
])("a discount of %j is shown as %j", (discount, text) => {
  expect(worthOf(discount).text).toBe(text);
});

test("the server marks a discount without an end in several ways", () => {
  const ways = [1, "1 rok", true, 0, "", "0", null, undefined, "nie"];
  expect(ways.map((not_expiring) => isUnlimited({ id: 1, name: "", discount: "", not_expiring }))).toEqual([
    true,
    true,
    true,
    ...Array(6).fill(false),
  ]);
});

test("a listed discount has its partner's data, with a phone number found in the description", () => {
  const { partner } = discountOf({
    id: 31,
    name: "Deser",
    discount: "10%",
    partner_id: 3,
    partner_name: "Mewa",
    partner_phone: "",
    partner_hours: null,
    partner_gallery: null,
    partner_description: "<p>Ryby. Tel. 58 600 10 20<br></p>",
  });
  expect(partner).toMatchObject({ id: 3, name: "Mewa", phone: "58 600 10 20", hours: {}, photos: [] });
});
