import { expect, test } from "vitest";
import { captionText, shortCaption } from "./caption";
import { formatTime } from "./time";

test.each([
  [null, ""],
  ["Most<br/>w budowie", "Most\nw budowie"],
  ["<p class='a'>Jeden</p>\n <p>Dwa</p>", "\nJeden\n\nDwa"],
  ['Plan: <a href="https://morvik.example">mapa</a>', "Plan: mapa (https://morvik.example) "],
  ["<style>p { color: red }</style>Las&nbsp;i&oacute;w &lt;b&gt;", "Las iów "],
])("the caption %j reads %j", (title, read) => expect(captionText(title)).toBe(read));

test("a caption is cut by what can be read of it", () => {
  expect(shortCaption(`<b style="${"x".repeat(200)}">Latarnia</b>`)).toBe("Latarnia");
  expect(shortCaption("a".repeat(200))).toBe(`${"a".repeat(150)}...`);
});

test.each([
  [4505, 5000, "75:05"],
  [-3, 20, "00:00"],
  [30, 21.9, "00:21"],
  [Number.NaN, 0, "00:00"],
])("%d seconds of %d show as %s", (seconds, duration, shown) => {
  expect(formatTime(seconds, duration)).toBe(shown);
});
