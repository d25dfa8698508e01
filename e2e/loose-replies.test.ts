import type { RouteName } from "@/services/routes";
import { records } from "../phone/records";
import { expect, settled, test } from "./city";

const PARTS = 2;
/** The building blocks, and a text that comes from a function, which can't be passed to the page. */
const others: RouteName[] = ["Test", "FormattedAgreements"];

test.use({ permissions: ["geolocation"], geolocation: { latitude: 54.612, longitude: 17.018 } });

/** An apology for a screen that can't be drawn, or a value that isn't for people. */
const STRANGE = /^Tej strony nie można teraz pokazać|\b(undefined|NaN|null)\b|\[object/;

/** The servers may send each field in another form. Every screen is drawn all the same, and says nothing strange. */
for (const as of [undefined, "piotr@morvik.example"])
  for (let part = 0; part < PARTS; part++)
    test(`replies of loosely typed servers, for ${as ?? "a guest"} (${part + 1} of ${PARTS})`, async ({
      page,
      city,
      open,
    }) => {
      test.slow();
      city.faults.push({ path: "/", loose: "with gaps" });
      await open({ as, stored: { PIN: "" } });
      await page.waitForFunction(() => window.phone?.open && document.querySelector("[role=heading]"));
      const routes = (await page.evaluate(() => window.phone?.routes ?? [])) as RouteName[];
      for (const route of routes.filter((name, index) => index % PARTS === part && !others.includes(name)))
        for (const given of [records[route]?.(city) ?? {}].flat()) {
          // Functions can't be passed to the page.
          const record: object = JSON.parse(JSON.stringify(given));
          await page.evaluate(([name, parameters]) => window.phone?.open?.(name, parameters), [
            route,
            record,
          ] as const);
          await settled(page);
          // The last answer still has to be drawn.
          await page.waitForTimeout(300);
          const strange = await page.getByText(STRANGE).allTextContents();
          // An answer that couldn't be read. Guests are told that they have to sign in.
          const told = page.locator(as ? "[role=alert], [role=alertdialog]" : "[role=alert]");
          strange.push(...(await told.allTextContents()));
          expect.soft(strange, `${route} ${JSON.stringify(record).slice(0, 60)}`).toEqual([]);
          await page.evaluate(() => window.phone?.open?.("Main"));
        }
    });

/** A page with fewer entries than were asked for is the last one, but not if it only has some that can't be read. */
for (const [at, cell, path] of [
  ["/?open=Animals", "Szukają domu", "/api/pets"],
  ["/?open=Cards&mode=list", undefined, "/api/partners/listex"],
] as const)
  test(`an entry that can't be read doesn't end a list: ${path}`, async ({ page, city, open }) => {
    city.faults.push({ path: "/", loose: "with gaps" });
    await open({ at });
    if (cell) await page.getByRole("button", { name: cell, exact: true }).last().click();
    let moves = 0;
    await expect(async () => {
      // The wheel scrolls what the mouse has last moved over.
      await page.mouse.move(200, 500 + (moves++ % 9));
      await page.mouse.wheel(0, 3000);
      expect(city.received(path).length).toBeGreaterThan(2);
    }).toPass({ timeout: 20_000 });
  });
