import { expect, test } from "vitest";
import { cleanReference, withDocument } from "./evidence";

test("a reference number copied with spaces keeps its letters and digits", () => {
  expect(cleanReference(" 0a1b2c3d 4e5f6a7b-8c9d0e1f\n2a3b4c5d")).toBe("0a1b2c3d4e5f6a7b8c9d0e1f2a3b4c5d");
});

test("documents are added once each, up to 14 MB together", () => {
  const file = (name: string, size: number) => ({ name, size, uri: name });
  const first = [file("pit.pdf", 14_680_000)];
  expect(withDocument(first, file("upo.pdf", 64))).toHaveLength(2);
  expect(withDocument(first, file("upo.pdf", 65))).toBeUndefined();
  expect(withDocument(first, file("pit.pdf", 14_680_000))).toBe(first);
});
