import { expect, test } from "vitest";
import { type ContentPost, contentPost, holdsOn, withNeighbours } from "./post";
import { spoken } from "./spoken";

const postOf = (sent: object) => contentPost({ id: 5, ...sent }, []) as ContentPost;

test.each([
  ["from its first day", "2026-05-10 14:30", "2026-05-20", true],
  ["until its last day", "2026-05-01 08:00", "2026-05-10 23:59", true],
  ["not any more", "2026-05-01", "2026-05-09", false],
  ["not yet", "2026-05-11 00:00", null, false],
  ["without an end", "2024-01-01", "", true],
])("an announcement holds %s", (_, publication_date, publication_date_to, holds) => {
  expect(holdsOn(postOf({ publication_date, publication_date_to }), "2026-05-10")).toBe(holds);
});

test("posts are swiped in the category's order, each of them once", () => {
  const post = postOf({ next_array: { 7101: "6", 9: 1 }, prev_array: { 7101: 4 } });
  expect(withNeighbours(["5"], post, 7101)).toEqual(["6", "5", "4"]);
  expect(withNeighbours(["5", "4"], post, "7101")).toEqual(["6", "5", "4"]);
  expect(withNeighbours(["6", "5", "4"], post, 7101)).toEqual(["6", "5", "4"]);
  expect(withNeighbours(["5"], postOf({ next_array: { 7101: 0 } }), 7101)).toEqual(["5"]);
  expect(withNeighbours(["5"], post)).toEqual(["5"]);
});

test("a post is read in the language that it is shown in, without its markup", () => {
  const post = postOf({ content: "<p>Most&nbsp;Solny</p><p>i&nbsp;port</p>" });
  expect(spoken(post, "ua")).toEqual({ text: "Most Solny i port", language: "pl" });
  expect(spoken({ ...post, content_ua: "<p>Міст</p>" }, "ua")).toEqual({ text: "Міст", language: "uk" });
});
