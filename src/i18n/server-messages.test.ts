import { expect, test } from "vitest";
import { langs, withTexts } from "./languages";
import { translateBackendError } from "./server-messages";
import { makeTranslator } from "./translator";
import { serverMessages, serverPhrases } from "./words/server-messages";

const [inPolish, inUkrainian] = (await Promise.all(langs.map(withTexts))).map(({ text }) =>
  makeTranslator("auth", text),
);
const [[message, translated] = []] = Object.entries(serverMessages);
const [[phrase, itsReading] = []] = Object.entries(serverPhrases);

test.each([
  ["a known message", message, translated],
  ["one that differs by a full stop", `${message}.`, `${message}.`],
  ["a phrase, once", `A ${phrase} B ${phrase}`, `A ${itsReading} B ${phrase}`],
  ["a list", ["jeden", "dwa"], "jeden,dwa"],
  ["a word of the language's own", "constructor", "constructor"],
])("Ukrainians read %s", (_, sent, seen) => {
  expect(inUkrainian && translateBackendError(inUkrainian, sent)).toBe(seen);
  expect(inPolish && translateBackendError(inPolish, sent)).toBe(String(sent));
});
