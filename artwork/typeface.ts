import { mkdtempSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";

/**
 * Pictures with text are drawn in the app's typeface on every developer's machine, installed there or not.
 * The drawing library reads this setting once, when it's first loaded: import this file before it.
 */
const folder = mkdtempSync(join(tmpdir(), "pictures-"));
const file = join(folder, "fonts.conf");
writeFileSync(
  file,
  `<fontconfig><dir>${resolve("node_modules/@expo-google-fonts/overpass")}</dir><cachedir>${folder}</cachedir></fontconfig>`,
);
process.env.FONTCONFIG_FILE = file;
