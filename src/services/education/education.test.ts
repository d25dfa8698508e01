import { afterEach, beforeAll, expect, test } from "vitest";
import { Common } from "@/common";
import { EducationTools, loadSubjects, looks } from ".";
import { subjects } from "./subjects";

const tools = new EducationTools();

beforeAll(loadSubjects);
afterEach(() => {
  Common.educationLectionNameFilter = undefined;
});

test.each([
  [" Matematyka - zastępstwo", "Mat", "#FF7171"],
  ["matematyka", "Mat", "#FF7171"],
  ["MATEMATYKA - zakres rozszerzony", "Mat", "#FF7171"],
  ["Język_szwedzki", "J.inne", "#EB7F00"],
  ["Sudoku", "Unkn", "#ff0000"],
  ["Rysunek techniczny", "Tech.", "#62FF8E"],
  ["rysunek techniczny", "Rys.", "#BA41D7"],
  ["Histotia i społęczeństwo", "His.", "#FF7448"],
  ["Historia sztuki użytkowej", "Sztk.", "#BA41D7"],
  [undefined, "Unkn", "#ff0000"],
  ["constructor", "Unkn", "#ff0000"],
])("the subject %j is %s", (name, label, color) =>
  expect(tools.decodeEducationLectionName(name).slice(0, 2)).toEqual([label, color]),
);

test("the city's look of a subject replaces the built-in one", () => {
  const filter = looks({ Matematyka: ["M", "#000000", "rgba(0, 0, 0, .2)"], Fizyka: "F" }, []);
  Common.educationLectionNameFilter = { filter, keys: Object.keys(filter) };
  expect(tools.decodeEducationLectionName("Matematyka")[0]).toBe("M");
  expect(tools.decodeEducationLectionName("Fizyka")[0]).toBe("Fiz.");
});

test("each subject's name has only one look", () => {
  const names = subjects.flatMap(([, , ...all]) => all);
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});

test.each([
  [5, "5", "5", 0],
  [" nzal ", "nzal", "nzal", -1],
  ["dobry", "db", "db", -1],
  ["Dobry", "Dob.", "Dob.", 2],
  ["1/2", "1/2", "1/2", 0],
  ["/5", "5", "5", 3],
  ["3+/4", "3+/4", "3+\n4", 3],
  ["12,5", "12,5", "12,5", 1],
  ["1/2/3", "1/2/3", "1\n2/3", 1],
  ["10\\10", "10\\10", "10\n10", 1],
  ["25 / 30 pkt", "25.", "25.", 2],
  ["", "", "", 0],
])("the grade %j reads %j, or %j", (grade, oneLine, twoLines, mode) =>
  expect(tools.filterEducationScoreSymbol(grade)).toEqual({ oneLine, twoLines, mode }),
);
