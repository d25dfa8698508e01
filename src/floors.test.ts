import { existsSync, readdirSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { expect, test } from "vitest";

/** From the bottom up. Folders that aren't named here hold features. */
const floors = ["platform", "common", "i18n", "services", "ui", "features", "app"];
const FEATURES = floors.indexOf("features");

function floorOf(path: string) {
  const floor = floors.indexOf(path.split("/")[0] ?? "");
  return floor < 0 ? FEATURES : floor;
}

const hasIndex = (path: string) =>
  ["index.ts", "index.tsx"].some((index) => existsSync(`src/${path}/${index}`));

/** The folder with the index, such as `waste` or `card/holders`. */
const featureOf = (path: string): string =>
  hasIndex(path) || !path.includes("/") ? path : featureOf(dirname(path));

const mayImport = (file: string, path: string) =>
  path.startsWith("../")
    ? path === "../app.json" || file.includes(".test.")
    : floorOf(path) <= floorOf(file) &&
      (floorOf(path) !== FEATURES || hasIndex(path) || featureOf(path) === featureOf(file));

test("a floor imports only from those below it, and features from each other only through their index", () => {
  const files = readdirSync("src", { recursive: true, encoding: "utf8" }).filter((name) =>
    /\.tsx?$/.test(name),
  );
  const wrong = files.flatMap((file) =>
    [...readFileSync(`src/${file}`, "utf8").matchAll(/(?:from|import|import\() ?"((?:@\/|\.)[^"]*)"/g)]
      .map(([, name = ""]) => (name.startsWith("@/") ? name.slice(2) : join(dirname(file), name)))
      .filter((path) => !mayImport(file, path))
      .map((path) => `${file} must not import ${path}`),
  );
  expect(wrong).toEqual([]);
});
