import { expect, test } from "vitest";
import { atFirst, conditionsOf, orderOf, withDay } from "./filter";

test.each([
  ["", "date", "ASC"],
  ["Wybierz sortowanie", "date", "ASC"],
  ["Wg. typu, Rosnąco", "type", "ASC"],
  ["Wg. daty, Malejąco", "date", "DESC"],
  ["Wg. status, Malejąco", "status", "DESC"],
])("the order %j asks for %s, %s", (filterSort, filterType, filterOrder) => {
  expect(orderOf({ ...atFirst, filterSort })).toEqual({ filterType, filterOrder });
});

test("the server gets days in its own form, and words without the spaces around them", () => {
  const all = {
    filterCategoryId: "5",
    filterDateFrom: "2030.01.02",
    filterKeywords: " lampa ",
    filterDistrict: 4,
  };
  expect(conditionsOf({ ...atFirst, ...all })).toEqual({
    category: "5",
    dateFrom: "2030-01-02",
    dateTo: "",
    query: "lampa",
    district: 4,
  });
});

test.each([
  [["2030.01.10", ""], "filterDateTo", "2030.01.05", ["2030.01.05", "2030.01.05"]],
  [["", "2030.01.05"], "filterDateFrom", "2030.01.20", ["2030.01.20", "2030.01.20"]],
  [["2030.01.05", ""], "filterDateTo", "2030.01.05", ["2030.01.05", "2030.01.05"]],
  [["2030.01.05", "2030.01.07"], "filterDateFrom", "2030.01.06", ["2030.01.06", "2030.01.07"]],
  [["2030.01.05", "2030.01.07"], "filterDateTo", "", ["2030.01.05", ""]],
] as const)("the range %j with %s on %j is %j", ([filterDateFrom, filterDateTo], end, day, range) => {
  const changed = withDay({ ...atFirst, filterDateFrom, filterDateTo }, end, day);
  expect([changed.filterDateFrom, changed.filterDateTo]).toEqual(range);
});
