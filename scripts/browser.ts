import { spawnSync } from "node:child_process";
import { existsSync } from "node:fs";
import { delimiter, join } from "node:path";

/** The headless shell starts and draws twice as fast as the full browser. */
const NAMES = [
  "chromium-headless-shell",
  "chromium",
  "chromium-browser",
  "google-chrome-stable",
  "google-chrome",
];

function onPath(): string | undefined {
  for (const dir of (process.env.PATH ?? "").split(delimiter))
    for (const name of NAMES) if (dir && existsSync(join(dir, name))) return join(dir, name);
}

/** CHROMIUM_PATH, else a Chromium on PATH, else (as root with apt-get) Debian's package. */
export function findChromium(): string {
  const set = process.env.CHROMIUM_PATH;
  if (set) {
    if (!existsSync(set)) throw new Error(`CHROMIUM_PATH names no file: ${set}`);
    return set;
  }
  const found = onPath();
  if (found) return found;
  if (process.getuid?.() === 0 && spawnSync("apt-get", ["--version"]).status === 0) {
    const env = { ...process.env, DEBIAN_FRONTEND: "noninteractive" };
    for (const args of [["update"], ["install", "-y", "--no-install-recommends", "chromium-headless-shell"]])
      if (spawnSync("apt-get", args, { env, stdio: ["ignore", "ignore", "inherit"] }).status !== 0) break;
    const installed = onPath();
    if (installed) return installed;
  }
  throw new Error("No Chromium found: install one, or name it in CHROMIUM_PATH.");
}

if (process.argv[1]?.endsWith("browser.ts")) findChromium();
