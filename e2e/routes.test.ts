import { dashboard, expect, settled, test } from "./city";
import { faintTexts } from "./contrast";

// Otherwise a message about it would cover the screens.
test.use({ permissions: ["geolocation"], geolocation: { latitude: 54.612, longitude: 17.018 } });

const PARTS = 4;
/** In milliseconds. A screen asks for its contents when it has slid in. */
const SLIDE = 400;
const APOLOGY = "Tej strony nie można teraz pokazać.";

/** Every screen opens, also without its usual parameters, which an old notification may lack. */
for (let part = 0; part < PARTS; part++)
  test(`every route opens (${part + 1} of ${PARTS})`, async ({ page, open }) => {
    await open({ as: "piotr@morvik.example", stored: { PIN: "" } });
    await page.waitForFunction(() => window.phone?.open && document.querySelector("[role=heading]"));
    const routes = await page.evaluate(() => window.phone?.routes ?? []);
    expect(routes).toContain("Main");
    for (const route of routes.filter((_, index) => index % PARTS === part)) {
      await page.evaluate((name) => window.phone?.open?.(name), route);
      await page.waitForTimeout(SLIDE);
      await settled(page);
      await expect(page.getByText(APOLOGY), route).toHaveCount(0);
    }
    // By now all screens have their contents, one under the other.
    await page.waitForLoadState("networkidle");
    const unclear = await page.evaluate(() =>
      [...document.querySelectorAll("[tabindex='0'], input:enabled, textarea:enabled")]
        .filter((control) => {
          const isNamed = control.ariaLabel || control.textContent?.trim();
          return !isNamed || !(control.role || control.matches("button, input, textarea"));
        })
        .map((control) => control.outerHTML),
    );
    expect(unclear, "what the keyboard reaches has a name and a role").toEqual([]);
    for (const theme of ["night", "day"]) {
      await page.evaluate(() => window.phone?.open?.("Settings"));
      await page
        .getByRole("switch", { name: "Ciemny/jasny" })
        .last()
        .setChecked(theme === "day");
      expect.soft(await page.evaluate(faintTexts), `texts that can hardly be read by ${theme}`).toEqual([]);
    }
  });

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
