import { expect, test } from "vitest";
import { columnsOf, placesOf } from "./columns";

const row = (...texts: (string | [text: string, span: number])[]) =>
  texts.map((cell) => {
    const [text, span] = typeof cell === "string" ? [cell, 1] : cell;
    return { text: text.length, word: Math.max(...text.split(" ").map((word) => word.length)), span };
  });

test.each([
  [
    "leave no word broken",
    [row("Dzień", "Godziny"), row("Poniedziałek", "8-16, w środy do 19")],
    30,
    [12, 18],
  ],
  ["may get wider than the room", [row("Poniedziałek", "Wtorek")], 10, [12, 6]],
  [
    "don't follow a title over all of them",
    [row(["Godziny otwarcia urzędu", 2]), row("a b", "c d")],
    10,
    [5, 5],
  ],
])("columns %s", (_, rows, room, widths) => {
  expect(columnsOf(rows, room)).toEqual(widths);
});

test("a cell over several rows keeps its columns there", () => {
  const cell = (text: string, rows = 1, span = 1) => ({ text, rows, span });
  const table = [
    [cell("Wtorek", 2), cell("8-12"), cell("parter", 3)],
    [cell("14-18")],
    [cell("Środa"), cell("9-13")],
    [cell("W święta zamknięte", 1, 3)],
  ];
  expect(placesOf(table).map((places) => places.map(({ cell }) => cell?.text))).toEqual([
    ["Wtorek", "8-12", "parter"],
    [undefined, "14-18", undefined],
    ["Środa", "9-13", undefined],
    ["W święta zamknięte"],
  ]);
});
