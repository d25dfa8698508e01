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
    // The screens are still there, one under the other.
    const unclear = await page.evaluate(() =>
      [...document.querySelectorAll("[tabindex='0'], input:enabled, textarea:enabled")]
        .filter((control) => {
          const isNamed = control.ariaLabel || control.textContent?.trim();
          return !isNamed || !(control.role || control.matches("button, input, textarea"));
        })
        .map((control) => control.outerHTML),
    );
    expect(unclear, "what the keyboard reaches has a name and a role").toEqual([]);
  });
