// Prints how long a start takes until the dashboard can be used, and how many times what an empty page takes that is.
import { spawnSync } from "node:child_process";
import { type Browser, chromium } from "@playwright/test";
import { City } from "../city/city";
import { findChromium } from "./browser";

const STARTS = 10;
/** So many times slower than this computer is a cheap phone. */
const SLOWER = 4;

function build(folder: string, env: Record<string, string> = {}) {
  const { status } = spawnSync("npx", ["expo", "export", "-p", "web", "--output-dir", folder], {
    env: { ...process.env, CI: "1", EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1", ...env },
    stdio: ["ignore", "ignore", "inherit"],
  });
  if (status !== 0) throw new Error(`There is no page in ${folder} to start.`);
}

/** Notes when the page has drawn its main part and listens again. */
const watch = `
  localStorage.setItem("secure:ONBOARDED", "1");
  window.usable = new Promise((done) => {
    const look = new MutationObserver(() => {
      if (!document.querySelector("[role=main]")?.textContent) return;
      look.disconnect();
      requestAnimationFrame(() => setTimeout(() => done(performance.now())));
    });
    look.observe(document, { childList: true, subtree: true });
  });`;

/** Milliseconds until the page can be used. */
async function start(browser: Browser, address: string): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.addInitScript({ content: watch });
  const devtools = await context.newCDPSession(page);
  await devtools.send("Emulation.setCPUThrottlingRate", { rate: SLOWER });
  await page.goto(address, { waitUntil: "commit" });
  const time = await page.evaluate<number>("usable");
  await context.close();
  return time;
}

const median = (times: number[]) => times.sort((a, b) => a - b)[Math.floor(times.length / 2)] ?? 0;

build("dist");
build("dist-empty", { APP_ROOT: "scripts/empty-page.tsx" });
City.prepare();
const [app, empty] = [await City.open(), await City.open({ pages: "dist-empty" })];
const browser = await chromium.launch({ executablePath: findChromium() });
const times: { app: number[]; empty: number[] } = { app: [], empty: [] };
for (let turn = 0; turn <= STARTS; turn++) {
  const [dashboard, page] = [await start(browser, app.url), await start(browser, empty.url)];
  // The first of each also warms up the city and the browser.
  if (turn > 0) {
    times.app.push(dashboard);
    times.empty.push(page);
  }
}
await browser.close();
app.close();
empty.close();
const [dashboard, page] = [median(times.app), median(times.empty)];
console.log(
  `The dashboard can be used after ${dashboard.toFixed()} ms, an empty page after ${page.toFixed()} ms:`,
);
console.log(`${(dashboard / page).toFixed(1)} times as long.`);
