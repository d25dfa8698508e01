import { expect, test, vi } from "vitest";
import {
  byKey,
  counted,
  filled,
  flag,
  from,
  id,
  list,
  maybe,
  number,
  type Reader,
  readReply,
  record,
  text,
} from "./replies";

const post = record(
  { id, title: text },
  { size: number, isNew: flag, pictures: list({ name: text }), tags: list(text), next: byKey(id) },
);
const empty = { pictures: [], tags: [], next: {} };
const whole = { id: 1, title: "Most" };

const warn = vi.spyOn(console, "warn").mockReturnValue();

test("a flag is read in all forms that the city sends", () => {
  expect([true, 1, "1", "true", "1 rok"].filter(flag)).toHaveLength(5);
  expect([false, 0, "0", "false", "", "nie", null, undefined, -1].filter(flag)).toEqual([]);
});

test.each<[what: string, read: Reader<unknown>, sent: unknown, found: unknown, told?: string]>([
  ["fields that are missing", post, whole, { ...whole, ...empty }],
  [
    "words for nothing",
    post,
    { ...whole, size: "", isNew: null, pictures: false, tags: "", next: [] },
    { ...whole, ...empty, isNew: false },
  ],
  [
    "numbers and texts as each other",
    post,
    { ...whole, title: 7, size: "1.5", isNew: "1", tags: [2026] },
    { ...whole, ...empty, title: "7", size: 1.5, isNew: true, tags: ["2026"] },
  ],
  ["what isn't declared", post, { ...whole, title_ua: "Міст" }, { ...whole, ...empty, title_ua: "Міст" }],
  [
    "a text in place of a number",
    post,
    { ...whole, size: "duży" },
    { ...whole, ...empty },
    "size: a text, not a number",
  ],
  [
    "a text in place of a list",
    post,
    { ...whole, pictures: "a.png" },
    { ...whole, ...empty },
    "pictures[0]: a text, not a record",
  ],
  [
    "a list of one without its list",
    post,
    { ...whole, pictures: { name: "a.png" }, tags: "most" },
    { ...whole, ...empty, pictures: [{ name: "a.png" }], tags: ["most"] },
  ],
  ["a list with gaps", list(id), { 0: 5, 2: 7 }, [5, 7]],
  [
    "a text that is always there, but comes empty or not at all",
    list(post),
    [{ id: 1, title: "" }, { id: 2, title: null }, { id: 3 }],
    [1, 2, 3].map((its) => ({ id: its, title: "", ...empty })),
  ],
  [
    "an entry without its id",
    list(post),
    [{ title: "Most" }, whole],
    [{ ...whole, ...empty }],
    "[0]: a record, not one with id",
  ],
  [
    "an entry of which nothing is left",
    list({ title: text }),
    [{}, null, [], "", { title: "" }],
    [{ title: "" }],
  ],
  [
    "a file without its address",
    list({ url: filled }),
    [{ url: "" }, { url: "a.pdf" }],
    [{ url: "a.pdf" }],
    "[0]: a record, not one with url",
  ],
  [
    "a page with an entry that can't be read",
    list(counted(post)),
    [null, whole],
    [null, { ...whole, ...empty }],
  ],
  ["the same id as a number and as a text", list(id), [5, "5", "05", "a5"], [5, 5, "05", "a5"]],
  ["a reply without what was asked for", record({ posts: list(post) }), {}, undefined],
  ["a reply with an empty list", from({ posts: list(post) }, ({ posts }) => posts), { posts: null }, []],
  ["a list that may be missing", record({}, { posts: maybe(list(post)) }), {}, {}],
  ["a page in place of a record", post, "Przerwa", undefined, "a text, not a record"],
  [
    "a mistake in what reads",
    from({ posts: list(post) }, ({ posts }) => (posts[0] as typeof whole).id),
    { posts: [] },
    undefined,
    "TypeError: Cannot read properties of undefined (reading 'id')",
  ],
])("%s", (_, read, sent, found, told) => {
  warn.mockClear();
  expect(readReply({ data: sent, asked: "GET /posts" }, read)).toEqual(found);
  expect(warn.mock.calls.map(([line]) => line.split("\n")[0])).toEqual(told ? [`GET /posts: ${told}`] : []);
});
