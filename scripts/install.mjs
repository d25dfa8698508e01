// Uses no packages: it runs on a fresh clone.
import { spawnSync } from "node:child_process";
import { existsSync, statSync } from "node:fs";

const LOCK = "package-lock.json";
const INSTALLED = "node_modules/.package-lock.json";

/** Installs the packages of the lock file, unless they are there. */
export function installPackages() {
  const [major, minor] = process.versions.node.split(".").map(Number);
  if (major < 20 || (major === 20 && minor < 19))
    fail(`This needs Node 20.19 or newer, not ${process.version}.`);
  if (existsSync(INSTALLED) && statSync(INSTALLED).mtimeMs >= statSync(LOCK).mtimeMs) return;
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
