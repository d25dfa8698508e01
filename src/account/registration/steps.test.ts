import { expect, test } from "vitest";
import { nameOf, type Step, stepAfter } from "./steps";

const first = ["Type Confirm", "Name & Pesel", "Email & Password", "Address", "Interests", "Agreements"];
const further = ["Name & Pesel", "Email", "Address", "Interests"].map((name) => `Add Adults - ${name}`);

test.each([
  ["single", 1, "agreements", first],
  ["family", 1, "children", [...first, "Add Adults", "Add Children"]],
  ["family", 3, "children", [...first, "Add Adults", ...further, ...further, "Add Children"]],
] as const)("the way of a %s account with %i adults", (typeSelected, adults, last, expected) => {
  const way: Step[] = ["type"];
  while (way.at(-1) !== last) way.push(stepAfter(way.at(-1) as Step, { typeSelected, adults }));
  const kind = typeSelected === "single" ? "Single" : "Family";
  expect(way.map((step) => nameOf(step, typeSelected))).toEqual([
    "Select Type",
    ...expected.map((name) => `${kind} - ${name}`),
  ]);
  expect(new Set(way).size).toBe(way.length);
});
