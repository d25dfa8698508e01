// Prints how long the app takes in a browser until the dashboard can be used, also as a multiple of an empty page. Then it
// prints how much work each screen is for a phone (phone/work.ts).
import { spawnSync } from "node:child_process";
import { type BrowserContextOptions, chromium } from "@playwright/test";
import { timeZone } from "@/common/districts";
import { City } from "../city/city";
import { findChromium } from "./browser";

const STARTS = 10;
/** How many times slower a cheap phone is than this computer. */
const SLOWER = 4;

function build(folder: string, root = "", platform = "web") {
  const release = platform === "web" ? [] : ["--no-bytecode", "--no-minify"];
  const { status } = spawnSync(
    "npx",
    ["expo", "export", "-p", platform, "--output-dir", folder, ...release],
    {
      env: { ...process.env, CI: "1", EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1", APP_ROOT: root },
      stdio: ["ignore", "ignore", "inherit"],
    },
  );
  if (status !== 0) throw new Error(`There is nothing in ${folder} to start.`);
}

/** Records when the main part of the page is drawn and reacts again. */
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

build("dist");
build("dist-empty", "scripts/empty-page.tsx");
City.prepare();
const [app, empty] = [await City.open(), await City.open({ pages: "dist-empty" })];
const browser = await chromium.launch({ executablePath: findChromium() });

/** The milliseconds until the page can be used, and the browser state for the next start. */
async function start(address: string, storageState?: BrowserContextOptions["storageState"]) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    timezoneId: timeZone,
    storageState,
  });
  const page = await context.newPage();
  await page.addInitScript({ content: watch });
  const devtools = await context.newCDPSession(page);
  await devtools.send("Emulation.setCPUThrottlingRate", { rate: SLOWER });
  await page.goto(address, { waitUntil: "commit" });
  const time = await page.evaluate<number>("usable");
  if (!storageState) await page.waitForLoadState("networkidle");
  const left = await context.storageState();
  await context.close();
  return { time, left };
}

// The first run of each also warms up the city and the browser.
const { left } = await start(app.url);
await start(empty.url);
const times: Record<"again" | "first" | "empty", number[]> = { again: [], first: [], empty: [] };
for (let turn = 0; turn < STARTS; turn++) {
  times.again.push((await start(app.url, left)).time);
  times.first.push((await start(app.url)).time);
  times.empty.push((await start(empty.url)).time);
}
await browser.close();
app.close();
empty.close();

const median = (of: number[]) => of.sort((a, b) => a - b)[Math.floor(of.length / 2)] ?? 0;
const page = median(times.empty);
const inWords = (time: number) => `${time.toFixed()} ms, ${(time / page).toFixed(1)} times as long`;
console.log(
  `An empty page can be used after ${page.toFixed()} ms, the dashboard after ${inWords(median(times.again))};`,
);
console.log(`for a new user after ${inWords(median(times.first))}.`);

build("dist-release", "phone/release.ts", "android");
build("dist-release-empty", "scripts/empty-page.tsx", "android");
const interpreter = "--jitless --single-threaded --no-flush-bytecode --no-warnings --import tsx";
// The checks of the views leave much behind. So much room is enough for a screen without collecting it meanwhile.
const memory = "--expose-gc --min-semi-space-size=64 --max-semi-space-size=64";
spawnSync(process.execPath, `${interpreter} ${memory} phone/work.ts`.split(" "), { stdio: "inherit" });
