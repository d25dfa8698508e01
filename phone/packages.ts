import { existsSync, readdirSync, readFileSync } from "node:fs";

/** The names of the native modules in the installed packages, among other words of their sources. */
export const nativeNames = new Set<string>();
/** The functions of an Expo module, and whether they are asynchronous. */
export const nativeFunctions = new Map<string, boolean>();
export const nativeClasses = new Set<string>();

for (const entry of readdirSync("node_modules"))
  for (const name of entry.startsWith("@") ? readdirSync(`node_modules/${entry}`) : ["."])
    read(`node_modules/${entry}/${name}/android`, /\.(kt|java)$/);
read("modules", /\.kt$/);
read("node_modules/react-native/src/private/specs_DEPRECATED/modules", /\.js$/);

function read(folder: string, files: RegExp) {
  if (!existsSync(folder)) return;
  for (const file of readdirSync(folder, { recursive: true, encoding: "utf8" })) {
    if (!files.test(file)) continue;
    const source = readFileSync(`${folder}/${file}`, "utf8");
    for (const [, name = ""] of source.matchAll(/["'](\w+)["']/g)) nativeNames.add(name);
    for (const [, later, name = ""] of source.matchAll(/\b(Async)?Function\w*(?:<.*?>)?\(\s*"(\w+)"/g))
      nativeFunctions.set(name, Boolean(later));
    for (const [, name = ""] of source.matchAll(/\bClass(?:<.*?>)?\(\s*"?(\w+)/g)) nativeClasses.add(name);
  }
}
