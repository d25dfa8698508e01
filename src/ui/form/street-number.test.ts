import { expect, test } from "vitest";
import { splitAddress } from "./street-number";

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
