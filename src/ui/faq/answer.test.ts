import { expect, test } from "vitest";
import { processLists } from "./answer";

test.each([
  ["paragraphs and a list", ["A", "B", ["x", "y"], "C"], "A<br/>B<br/><ul><li>x</li><li>y</li></ul>C"],
  ["two lists in a row", [["x"], ["y"]], "<ul><li>x</li></ul><ul><li>y</li></ul>"],
  ["nothing but an empty list", [[]], ""],
  ["what is no text between two texts", ["A", 5, null, "B"], "A<br/>B"],
  ["one text in place of a list", "Tak.", "Tak."],
])("%s", (_, answer, html) => {
  expect(processLists(answer)).toBe(`<html>${html}</html>`);
});
