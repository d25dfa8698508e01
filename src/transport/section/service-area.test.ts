import { expect, test } from "vitest";
import { addressAt } from "../../../city/morvik/addresses";
import { isAddressInAllowedCity } from "./service-area";

test.each([
  ["the market square", addressAt(54.612, 17.018), true],
  ["a village nearby", addressAt(54.5, 17.018), true],
  ["another town", addressAt(54.2, 17.9), false],
  ["a neighbour without accents", "Plac 1, GAC LESNA", true],
  ["half an address", "undefined, Morvik", false],
])("an address is in the city's surroundings or not: %s", (_, address, isIn) => {
  expect(isAddressInAllowedCity(address ?? "")).toBe(isIn);
});
