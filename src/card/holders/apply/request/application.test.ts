import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { type PersonRecord, readPerson } from "@/services/session";
import { programmesFor, withProgramme } from "./application";

beforeEach(() => void vi.useFakeTimers({ now: new Date("2026-12-23T12:00") }));
afterEach(() => void vi.useRealTimers());

const offered = (person: object) =>
  programmesFor(readPerson({ person: { firstname: "Jan", ...person } }, []) as PersonRecord).filter((one) =>
    ["senior", "childrensTravel"].includes(one),
  );

test.each([
  ["sixty today", { pesel: "66122300000" }, ["senior"]],
  ["sixty tomorrow", { pesel: "66122400007" }, []],
  ["twenty", { pesel: "06322300002" }, ["childrensTravel"]],
  ["twenty-one", { pesel: "05322300005" }, []],
  ["a foreigner", { pesel: "66122300000", is_foreigner: "1" }, []],
  ["an adult without a valid number", { pesel: "1", is_child: "0" }, ["senior"]],
  ["a child without a valid number", { pesel: "1", is_child: 1 }, ["childrensTravel"]],
])("what depends on the age: %s", (_, person, programmes) => {
  expect(offered(person)).toEqual(programmes);
});

test("a ticket on the card and free travel exclude each other", () => {
  expect(withProgramme(["family", "ticket"], "familysTravel")).toEqual(["family", "familysTravel"]);
  expect(withProgramme(["familysTravel"], "ticket")).toEqual(["ticket"]);
  expect(withProgramme(["ticket"], "ticket")).toEqual([]);
});
