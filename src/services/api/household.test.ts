import { expect, test } from "vitest";
import { errorsIn } from "../text";
import { errorsByForm } from "./auth";

test.each([
  [
    {
      AdultForm_1: { pesel: [["Zły PESEL", 7]], phone: [["Zły telefon"], ["Zajęty telefon"]] },
      ChildrenForm_2: { email: ["Zły adres"] },
    },
    [
      ["AdultForm_1.pesel", "Zły PESEL"],
      ["AdultForm_1.phone", "Zły telefon"],
      ["AdultForm_1.phone", "Zajęty telefon"],
      ["ChildrenForm_2.email", "Zły adres"],
    ],
  ],
  [{ AdultForm_1: { pesel: "Zły PESEL" } }, [["AdultForm_1.pesel", "Zły PESEL"]]],
  ["Przerwa techniczna", [[undefined, "Przerwa techniczna"]]],
  [{ AdultForm_1: {} }, []],
  [undefined, []],
])("what the city objects to in %o", (content, texts) => {
  expect(errorsIn(errorsByForm(content)).map(({ field, text }) => [field, text])).toEqual(texts);
});
