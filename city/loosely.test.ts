import { expect, test } from "vitest";
import { loosely } from "./loosely";

test("a reply as loosely typed servers write it", () => {
  const stops = [
    { id: 1, name: "2", code: "02", lines: [7, "N"], isNew: false },
    { id: 2, name: "Dworzec", city: "Morvik", place: [54.6, 18.2], lines: [7] },
  ];
  expect(
    JSON.parse(JSON.stringify(loosely({ stops, left: [], next: "", more: {}, error: null, to: "" }, true))),
  ).toEqual({
    stops: {
      0: { id: "1", name: 2, code: 2, lines: { 0: "7", 1: "N" }, isNew: "0" },
      1: { id: "2", name: "", city: "Morvik", place: null, lines: "" },
      2: false,
    },
    left: {},
    more: null,
    error: "",
    to: false,
  });
  const page = Array.from({ length: 10 }, (_, id) => ({ id }));
  expect(loosely(page, true)).toEqual({ ...page.map(({ id }) => ({ id: `${id}` })), 9: null });
});
