import { expect, test } from "vitest";
import { wrapURLs } from "./markup";

const link = (address: string) => `<a href="${address}">${address}</a>`;

test.each([
  ["a line\nand another", "a line<br/>and another"],
  ["\nsee https://a.example/?q=1 there", `<br/>see ${link("https://a.example/?q=1")} there`],
  ["<p>http://a.example</p>", `<p>${link("http://a.example")}</p>`],
  ['"http://a.example"', `"${link("http://a.example")}"`],
  [
    '<a\nhref="http://a.example">http://a.example\n</a>',
    '<a\nhref="http://a.example">http://a.example\n</a>',
  ],
  ['<img src="http://a.example/1.png">', '<img src="http://a.example/1.png">'],
  ["<p>Jan <jan@a.example></p>", "<p>Jan &lt;jan@a.example></p>"],
  ['<a href="mailto:jan@a.example">Jan</a>', '<a href="mailto:jan@a.example">Jan</a>'],
  ["1 < 2\nhttp://a.example > 3", `1 < 2<br/>${link("http://a.example")} > 3`],
])("%j becomes markup", (text, html) => {
  expect(wrapURLs(text)).toBe(html);
});
