import { expect, test } from "vitest";
import type { AgreementEntry } from "@/services/agreements";
import { applyAgreementsPaths, isFolder } from "./agreement-folders";

const entry = (title: string, override?: AgreementEntry["override"]) => ({ title, override });

/** Titles, with a folder's contents in brackets after its name and a dot for an empty slot. */
const outline = (texts: Record<string, AgreementEntry[]>) =>
  applyAgreementsPaths((folder) => texts[folder] ?? [])
    .map((item) =>
      isFolder(item)
        ? `${item.folder}[${item.contents.map((one) => one?.title ?? ".").join("")}]`
        : item.title,
    )
    .join(" ");

test.each([
  [{}, "application[] assistant[] plant_tree[]"],
  [
    { application: [entry("A"), entry("B", ["root", 3])], plant_tree: [entry("C")] },
    "application[AB] assistant[] plant_tree[C] B",
  ],
  [
    { application: [entry("A")], assistant: [entry("B", ["application", 0]), entry("C")] },
    "application[BA] assistant[.C] plant_tree[]",
  ],
  [
    { application: [entry("A", ["root", 0])], assistant: [entry("B", ["root", 0])] },
    "B A application[A] assistant[B] plant_tree[]",
  ],
  [{ application: [entry("A", ["elsewhere", 0])] }, "application[A] assistant[] plant_tree[]"],
  [
    { application: [entry("A", ["application", 9]), entry("B")] },
    "application[.BA] assistant[] plant_tree[]",
  ],
])("%j is listed as %s", (texts, expected) => {
  expect(outline(texts)).toBe(expected);
});

test("a moved entry still names its place", () => {
  const assistant = [entry("A"), entry("B", ["application", 0])];
  const [application] = applyAgreementsPaths((folder) => (folder === "assistant" ? assistant : []));
  expect(application).toMatchObject({ contents: [{ originalFolder: "assistant", originalIndex: 1 }] });
});
