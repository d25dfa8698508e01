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

const files = readdirSync("src", { recursive: true, encoding: "utf8" }).filter((name) =>
  /\.tsx?$/.test(name),
);
const textOf = (file: string) => readFileSync(`src/${file}`, "utf8");

test("a floor imports only from those below it, and features from each other only through their index", () => {
  const wrong = files.flatMap((file) =>
    [...textOf(file).matchAll(/(?:from|import|import\() ?"((?:@\/|\.)[^"]*)"/g)]
      .map(([, name = ""]) => (name.startsWith("@/") ? name.slice(2) : join(dirname(file), name)))
      .filter((path) => !mayImport(file, path))
      .map((path) => `${file} must not import ${path}`),
  );
  expect(wrong).toEqual([]);
});

/** The components whose files have all of `given`, but not `part`. */
const lacking = (part: RegExp, ...given: RegExp[]) =>
  files
    .filter((file) => file.endsWith(".tsx"))
    .filter((file) => !part.test(textOf(file)) && given.every((one) => one.test(textOf(file))));

test("a form asks what became of its request, says if that is in doubt, and ends when the city has it", () => {
  expect(lacking(/\b(ask|deliver|fetchAnswer)\(/, / = useForm\b/, /\bapi\.\w+\.\w+\(/)).toEqual([]);
  // The coupon has only a button.
  expect(lacking(/<RestingForm\b/, / = useDelivery\b/)).toEqual(["card/benefits/discounts/coupon.tsx"]);
  expect(lacking(/\bform\.end\(/, / = useDelivery\b/)).toEqual([]);
});
