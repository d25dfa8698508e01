import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { expect, test } from "vitest";
import { langDefault } from ".";

/** Looked up as the translator does it, but without its message. */
const found = (path: string) =>
  path
    .split(".")
    .reduce<unknown>((node, part) => (node as Record<string, unknown> | undefined)?.[part], langDefault.text);

test("every text that a screen asks for by name is there", () => {
  const files = readdirSync("src", { recursive: true, encoding: "utf8" }).filter((file) =>
    /\.tsx?$/.test(file),
  );
  const missing = files.flatMap((file) =>
    [...readFileSync(join("src", file), "utf8").matchAll(/\bt(?:\.text)?\(\s*"([\w.]+)",\s*"(\w+)"/g)]
      .filter(([, key, section]) => !found(`${section}.${key}`))
      .map(([call]) => `${file}: ${call}`),
  );
  expect(missing).toEqual([]);
});
