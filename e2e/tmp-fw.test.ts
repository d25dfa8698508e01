import { expect, settled, test } from "./city";
test.use({ viewport: { width: 360, height: 740 }, actionTimeout: 900, permissions: ["geolocation"],  geolocation: { latitude: 54.65, longitude: 17.1 } });
function random(seed: number) { let s = seed * 7919 + 17; return () => { s = (s * 1103515245 + 12345) % 2147483648; return s / 2147483648; }; }
const bad = /\b(null|undefined|NaN|Invalid DateTime|\[object Object\])\b/;
for (let seed = Number(process.env.FROM ?? 1); seed <= Number(process.env.TO ?? 3); seed++)
for (const start of ["Wastes&page=-1", "Weather", "Animals"])
test(`monkey ${seed} ${start}`, async ({ page, open, city, context }) => {
  test.setTimeout(115_000);
  const next = random(seed * 31 + start.length);
  const log: string[] = []; const found: string[] = [];
  page.on("console", (m) => { if (m.type() === "error" && !/Failed to load|status of/.test(m.text())) found.push("console: " + m.text().slice(0, 500) + " AFTER " + log.slice(-6).join(" > ")); });
  page.on("pageerror", (e) => found.push("error: " + String(e.stack).slice(0, 400) + " AFTER " + log.slice(-6).join(" > ")));
  context.on("page", (p) => { if (p !== page) p.close().catch(() => {}); });
  await page.route(/\/(api|environment)\//, async (route) => { const d = next(); if (d < 0.4) await new Promise((r) => setTimeout(r, d * 5000)); if (d > 0.96) return route.fulfill({ status: 500, body: "" }).catch(() => {}); await route.continue().catch(() => {}); });
  await open({ at: `/?open=${start}` });
  await page.waitForTimeout(1500);
  const end = Date.now() + 70_000;
  while (Date.now() < end) {
    const dice = next();
    if (dice < 0.13) { log.push("BACK"); await page.keyboard.press("Escape"); await page.waitForTimeout(next() < 0.5 ? 60 : 500); continue; }
    if (dice < 0.2) { log.push("wheel"); await page.mouse.move(180, 400); await page.mouse.wheel(0, next() < 0.7 ? 500 : -500); await page.waitForTimeout(100); continue; }
    const targets = page.locator('button:visible, [role=button]:visible, [role=tab]:visible, [role=checkbox]:visible, [role=radio]:visible, [role=combobox]:visible, [role=option]:visible, input:visible, textarea:visible');
    const count = await targets.count().catch(() => 0);
    if (!count) { await page.waitForTimeout(300); log.push("(none)"); continue; }
    const target = targets.nth(Math.floor(next() * count));
    const name = await target.evaluate((e) => `${e.tagName === "INPUT" || e.tagName === "TEXTAREA" ? "✎" : ""}${e.getAttribute("aria-label") ?? e.textContent ?? ""}`.slice(0, 30)).catch(() => "?");
    if (/Menu|Zaloguj|przewodnik|WYŚLIJ WIADOMOŚĆ zz/.test(name)) continue;
    const two = next() < 0.15;
    log.push((two ? "2x" : "") + name);
    if (name.startsWith("✎")) await target.fill(["ko", "600100200", "a@b.pl", "Jan Wilk", "kwi", "3", "Przed bramą obok domu"][Math.floor(next() * 7)]!).catch(() => {});
    else await (two ? target.dblclick() : target.click()).catch(() => {});
    await page.waitForTimeout(next() < 0.4 ? 1200 : 120);
    const text = await page.evaluate(() => document.body.innerText).catch(() => "");
    const m = bad.exec(text);
    if (m) found.push(`text ${text.slice(Math.max(0, m.index - 50), m.index + 30).replace(/\n/g, "|")} AFTER ${log.slice(-6).join(" > ")}`);
    if (text.trim() === "" && log.length > 5) { await page.waitForTimeout(1500); if (!(await page.evaluate(() => document.body.innerText)).trim()) found.push(`BLANK AFTER ${log.slice(-6).join(" > ")}`); }
    if (/Przepraszamy/.test(text)) { found.push("APOLOGY AFTER " + log.slice(-8).join(" > ")); break; }
    if (found.length > 6) break;
  }
  await page.unrouteAll({ behavior: "ignoreErrors" });
  console.log(`${seed} ${start}: ${log.length} steps` + (found.length ? "\n   " + [...new Set(found)].join("\n   ") : ""));
});
