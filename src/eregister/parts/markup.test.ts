import { expect, test } from "vitest";
import { markupOf, previewOf, wrapURLs } from "./markup";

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
  [
    "nierówności x<y oraz a<b. Sprawdzian <b>w piątek</b>",
    "nierówności x&lt;y oraz a&lt;b. Sprawdzian <b>w piątek</b>",
  ],
  ['<!--[if x>1]-->3<o:p></o:p><p style="margin:0">', '<!--[if x>1]-->3<o:p></o:p><p style="margin:0">'],
  ['<a href="www.a.example">tu</a>', '<a href="https://www.a.example">tu</a>'],
  ["1 < 2\nhttp://a.example > 3", `1 < 2<br/>${link("http://a.example")} > 3`],
  [
    "(http://a.example/b), http://a.example/c_(d). [http://a.example/e[]] „http://a.example/f”.",
    `(${link("http://a.example/b")}), ${link("http://a.example/c_(d)")}. [${link("http://a.example/e[]")}] „${link("http://a.example/f")}”.`,
  ],
  ["http://a.example/b&nbsp;lub", `${link("http://a.example/b")}&nbsp;lub`],
])("%j becomes markup", (text, html) => {
  expect(wrapURLs(text)).toBe(html);
});

test.each([
  ["Plan dnia:\n8:00 zbiórka", "Plan dnia:<br/>8:00 zbiórka"],
  ["<p>Plan dnia:</p>\n<p>x<y</p>", "<p>Plan dnia:</p>\n<p>x&lt;y</p>"],
])("lines of %j end once", (text, markup) => expect(markupOf(text)).toBe(markup));

test.each([
  [undefined, ""],
  ["<p>Nierówności&nbsp;x<y</p><p>oraz <b>ułamki</b></p>", "Nierówności x<y oraz ułamki"],
])("%j begins with %j", (text, words) => expect(previewOf(text)).toBe(words));
