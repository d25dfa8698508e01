import { expect, test } from "vitest";
import { objectionsByForm } from "./auth";

test.each([
  [
    {
      AdultForm_1: { pesel: [["Zły PESEL", 7]], phone: [["Zły telefon"], ["Zajęty telefon"]] },
      ChildrenForm_2: { email: ["Zły adres"] },
    },
    "Zły PESEL\nZły telefon\nZajęty telefon\nZły adres",
  ],
  [{ AdultForm_1: { pesel: "Zły PESEL" } }, "Zły PESEL"],
  ["Przerwa techniczna", "Przerwa techniczna"],
  [{ AdultForm_1: {} }, ""],
  [undefined, ""],
])("what the city objects to in %o", (content, texts) => {
  expect(objectionsByForm(content).filter(Boolean).join("\n")).toBe(texts);
});
