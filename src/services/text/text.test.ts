import { DateTime } from "luxon";
import { describe, expect, test } from "vitest";
import * as text from ".";

const space = "\u00a0";

// biome-ignore lint/suspicious/noExplicitAny: a table of calls of many kinds
const cases: [call: (...all: any[]) => unknown, given: any[], gives: unknown][] = [
  [text.filter_html, ["Ryby &amp; &quot;frytki&quot; &gt; &#380;&oacute;&#x142;w"], `Ryby & "frytki" > żółw`],
  [text.strip_tags, ["<p class='a'>Pla&zdot;a<br/>Morvik</p>"], "PlażaMorvik"],
  [text.strip_tags, ["<!-- a > b --><a href='/x'\nclass=b>Plaża</a>, <i>5 < 6</i>"], "Plaża, 5 < 6"],
  [text.strip_tags, [`<3 m od "Zebry" & szkoły, > 1 m`], `<3 m od "Zebry" & szkoły, > 1 m`],
  [text.strip_tags, ["&lt;3 m od przejścia, &gt; 1 m"], "<3 m od przejścia, > 1 m"],
  [text.strip_tags, [undefined], ""],
  [
    text.filterUrlFromNbsp,
    [`https://admin.morvik.example/plik${space}1.pdf?z=admin.morvik.example`],
    "https://www.morvik.example/plik 1.pdf?z=admin.morvik.example",
  ],
  [
    text.isSameText,
    [
      '<p>"Raz"</p>\n& <b>dwa</b>',
      "&lt;p&gt;&amp;quot;Raz&amp;quot;&lt;/p&gt;<br />&amp; &lt;b&gt;dwa&lt;/b&gt;",
    ],
    true,
  ],
  [text.isSameText, ["Cień 🌳 i ławka", "Cień ???? i ławka"], true],
  [text.isSameText, ["Cień 🌳 i ławka", "Cień "], true],
  [text.isSameText, ["Cień 🌳 i ławka", "Cień i"], false],
  [text.isSameText, ["Cień", undefined], false],
  [text.addNbspToStr, ["W domu i w ogrodzie, z psem o "], `W domu i${space}w ogrodzie, z${space}psem o `],
  [text.capitalize, ["żuraw Jan"], "Żuraw Jan"],
  [text.capitalize, [undefined], undefined],
  [text.safeSplit, ["a,b,c", ",", 2], ["a", "b"]],
  [text.safeSplit, [5, ","], []],
  [text.truncate, ["abc def", 4], "abc..."],
  [text.truncate, ["abc", 3], "abc"],
  [text.truncate, [null, 3], null],
  [text.wrapToLength, ["  abc  ", 3], "abc"],
  [text.wrapToLength, ["", 3], false],
  [text.prepareUrl, ["morvik.example"], "http://morvik.example"],
  [text.prepareUrl, ["https://morvik.example"], "https://morvik.example"],
  [
    text.collectMessageErrors,
    [{ type: "error", content: { email: " Zajęty", pin: ["Za krótki.", "Za prosty"], code: 5 } }],
    "Zajęty. Za krótki. Za prosty. ",
  ],
  [text.collectMessageErrors, [{ type: "error", content: "Przerwa techniczna" }], "Przerwa techniczna. "],
  [text.collectMessageErrors, [{ type: "info", content: ["Gotowe"] }], false],

  [text.validateEmail, ["jan.o'neil+a@poczta.morvik.example"], true],
  [text.validateEmail, ["pisz na jan@morvik.example"], false],
  [text.validateEmail, ["jan@morvik.example."], false],
  [text.validateEmail, ["jan@-morvik.example"], false],
  [text.validateEmail, ["jan@morvik"], false],
  [text.validatePhoneNumber, ["+48 (58) 123-45.67"], true],
  [text.validatePhoneNumber, ["12345678"], false],
  [text.validatePhoneNumber, ["600_100_200"], false],
  [text.preparePhoneNumber, ["+48 (58) 123-45-67"], "+48581234567"],
  [text.preparePhoneNumber, [581234567], "581234567"],
  [text.filterZip, ["81034"], "81-034"],
  [text.filterZip, ["81-034"], "81-034"],
  [text.filterZip, ["8103-4"], "81-034"],
  [text.filterZip, ["81"], "81"],
  [text.microtimeToDate, [DateTime.local(2027, 3, 5).toMillis()], "05.03.2027"],
  [text.addZero, ["5"], "05"],
  [text.addZero, [12], 12],
];

for (const [call, given, gives] of cases)
  test(`${call.name}(${JSON.stringify(given)})`, () => expect(call(...given)).toEqual(gives));

describe("the national identity number", () => {
  /** With the digit that makes it valid. */
  const numbered = (digits: string) =>
    Array.from("0123456789", (last) => digits + last).find((number) => text.parsePesel(number)) ?? "none";
  const bornOn = (date: DateTime) => {
    const month = date.month + (date.year >= 2000 ? 20 : 0);
    return numbered(`${date.toFormat("yy")}${String(month).padStart(2, "0")}${date.toFormat("dd")}0001`);
  };

  test("gives the date of birth and the sex", () => {
    expect(text.parsePesel("44051401359")).toMatchObject({ year: 1944, month: 5, day: 14, sex: "M" });
    expect(text.parsePesel(numbered("0432150002"))).toMatchObject({
      year: 2004,
      month: 12,
      day: 15,
      sex: "K",
    });
  });

  test("is also read from a number, which has lost its leading zeros", () => {
    const born2004 = numbered("0432150002");
    expect(text.parsePesel(Number(born2004))).toEqual(text.parsePesel(born2004));
  });

  test("gives the age, exact to the day", () => {
    const today = DateTime.now().startOf("day");
    expect(text.parsePesel(bornOn(today.minus({ years: 16, days: 1 })))).toMatchObject({ age: 16 });
    expect(text.parsePesel(bornOn(today.minus({ years: 16 }).plus({ days: 1 })))).toMatchObject({ age: 15 });
  });

  test.each(["44051401358", "4405140135", "440514013590", "4405140135a", "", undefined])(
    "isn't %j",
    (number) => expect(text.parsePesel(number)).toBe(false),
  );
  test.each(["0413150002", "0402300002"])("has no date as in %s", (digits) =>
    expect(numbered(digits)).toBe("none"),
  );
});
