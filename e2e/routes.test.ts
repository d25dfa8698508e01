import { records } from "../phone/records";
import { dashboard, expect, filled, test } from "./city";
import { faintTexts } from "./contrast";
import { linked, openChild } from "./school";

// Otherwise a message about it would cover the screens.
test.use({ permissions: ["geolocation"], geolocation: { latitude: 54.612, longitude: 17.018 } });

/** For each of the two themes. */
const PARTS = 4;
const APOLOGY = "Tej strony nie można teraz pokazać.";

/** What the keyboard reaches, but has no name or role. It runs in the page. */
const unclearControls = () =>
  [...document.querySelectorAll("[tabindex='0'], input:enabled, textarea:enabled")]
    .filter((control) => {
      const picture = control.querySelector("[role='img'][aria-label]");
      const isNamed = control.ariaLabel || control.textContent?.trim() || picture?.ariaLabel;
      return !isNamed || !(control.role || control.matches("button, input, textarea"));
    })
    .map((control) => control.outerHTML);

/** Every screen opens: with its usual parameters, and without them, since an old notification may lack them. */
for (let part = 0; part < 2 * PARTS; part++) {
  const theme = part < PARTS ? "night" : "day";
  test(`every route opens by ${theme} (${(part % PARTS) + 1} of ${PARTS})`, async ({ page, city, open }) => {
    await open({
      as: "anna@morvik.example",
      stored: { ...linked(city, "Antoni"), "SETTINGS.theme": theme },
    });
    await openChild(page, "Antoni");
    const routes = await page.evaluate(() => window.phone?.routes ?? []);
    expect(routes).toContain("Main");
    const unclear = new Set<string>();
    for (const route of routes.filter((_, index) => index % PARTS === part % PARTS))
      for (const record of [records[route as keyof typeof records]?.(city) ?? [], undefined].flat()) {
        // Functions stay here.
        const given = record && JSON.parse(JSON.stringify(record));
        await page.evaluate(([name, to]) => window.phone?.open?.(name, to), [route, given] as const);
        await filled(page);
        await expect(page.getByText(APOLOGY), route).toHaveCount(0);
        for (const one of await page.evaluate(unclearControls)) unclear.add(one);
        // White texts stand on pictures that may still be loading.
        await expect.poll(() => page.evaluate(faintTexts), `${route}: hard to read`).toEqual([]);
      }
    expect.soft([...unclear], "what the keyboard reaches has a name and a role").toEqual([]);
  });
}

test("a screen that can't be drawn doesn't affect the rest of the app", async ({ page, open }) => {
  await open();
  await expect(dashboard(page)).toBeVisible();
  await page.evaluate(() => {
    let isBroken = true;
    const getTranslatedContent = () => {
      if (isBroken) throw new Error("An editor's text that nobody foresaw");
      return { title: "Regulamin", text: "Tekst" };
    };
    window.phone?.open?.("TextReader", { getTranslatedContent });
    window.addEventListener("mended", () => {
      isBroken = false;
    });
  });
  await expect(page.getByText(APOLOGY)).toBeVisible();
  await page.evaluate(() => window.dispatchEvent(new Event("mended")));
  await page.getByRole("button", { name: "SPRÓBUJ PONOWNIE" }).click();
  await expect(page.getByText("Tekst")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(dashboard(page)).toBeVisible();
});

test("keyboard and screen reader begin at a screen's title, and come back to where they were", async ({
  page,
  open,
}) => {
  await open();
  const heading = (name: string) => page.getByRole("heading", { name, exact: true });
  await expect(heading("Morvik")).toBeFocused();
  await page.evaluate(() => window.phone?.open?.("Login"));
  await expect(heading("Zaloguj się")).toBeFocused();
  await page.keyboard.press("Escape");
  await page.evaluate(() => window.phone?.open?.("Wastes"));
  await page.getByRole("button", { name: "Aktualności", exact: true }).press("Enter");
  await expect(heading("Aktualności")).toBeFocused();
  const article = page.getByRole("button", { name: /^Gdzie oddać żarówki/ });
  await article.press("Enter");
  await expect(heading("Gdzie oddać żarówki i baterie")).toBeFocused();
  await page.keyboard.press("Escape");
  await expect(article).toBeFocused();
});
