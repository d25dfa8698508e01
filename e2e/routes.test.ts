import { expect, test } from "./city";

const PARTS = 4;

/** Every screen opens, also without the parameters that it usually gets: an old notification may lack them. */
for (let part = 0; part < PARTS; part++)
  test(`every route opens (${part + 1} of ${PARTS})`, async ({ page, open }) => {
    await open({ as: "piotr@morvik.example", stored: { PIN: "" } });
    await page.waitForFunction(() => window.phone?.open && document.querySelector("[role=heading]"));
    const routes = await page.evaluate(() => window.phone?.routes ?? []);
    expect(routes).toHaveLength(81);
    expect(new Set(routes).size).toBe(81);
    for (const route of routes.filter((_, index) => index % PARTS === part)) {
      await page.evaluate((name) => window.phone?.open?.(name), route);
      await page.waitForTimeout(50);
    }
  });
