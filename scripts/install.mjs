// Uses no packages: it runs on a fresh clone.
import { spawnSync } from "node:child_process";
import { existsSync, readdirSync, statSync } from "node:fs";

const WANTED = ["package-lock.json", ...readdirSync("patches").map((name) => `patches/${name}`)];
const INSTALLED = "node_modules/.package-lock.json";

const changedAt = (file) => statSync(file).mtimeMs;

/** Installs the packages of the lock file with our patches, unless they are there. */
export function installPackages() {
  const [major, minor] = process.versions.node.split(".").map(Number);
  if (major < 20 || (major === 20 && minor < 19))
    fail(`This needs Node 20.19 or newer, not ${process.version}.`);
  if (existsSync(INSTALLED) && WANTED.every((file) => changedAt(INSTALLED) >= changedAt(file))) return;
  console.log("Installing the packages …");
  const { status } = spawnSync("npm", ["ci", "--no-fund", "--no-audit"], {
    stdio: ["ignore", "ignore", "inherit"],
  });
  if (status !== 0) fail("The packages could not be installed.");
}

export function fail(reason) {
  console.error(reason);
  process.exit(1);
}
