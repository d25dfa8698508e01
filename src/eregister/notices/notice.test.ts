import { expect, test } from "vitest";
import { markupOf, previewOf } from "./notice";

test.each([
  ["Plan dnia:\n8:00 zbiórka", "Plan dnia:<br/>8:00 zbiórka"],
  ["<p>Plan dnia:</p>\n<p>8:00 zbiórka</p>", "<p>Plan dnia:</p>\n<p>8:00 zbiórka</p>"],
])("lines of %j end once", (text, markup) => expect(markupOf(text)).toBe(markup));

test("a note may have no text", () => expect(previewOf(null)).toBe(""));
