import { expect, test } from "vitest";
import { text as polish } from "./pl";
import { text as ukrainian } from "./ua";

function empty(value: unknown, path: string): string[] {
  if (typeof value === "object" && value !== null) {
    const inside = Object.entries(value);
    return inside.length ? inside.flatMap(([key, item]) => empty(item, `${path} › ${key}`)) : [path];
  }
  return value === "" ? [path] : [];
}

test.each([
  ["Ukrainian", ukrainian],
  ["Polish", polish],
])("every %s text and list says something", (language, catalogue) => {
  expect(empty(catalogue, language)).toEqual([]);
});
