import { test } from "./city";

for (const [mode, stored] of Object.entries({
  day: { "SETTINGS.theme": "day" },
  night: { "SETTINGS.theme": "night", "SETTINGS.lang": "ua" },
} as Record<string, Record<string, string>>))
  test(`shots ${mode}`, async ({ page, open, city }) => {
  city.people.find("maja@morvik.example")!.person.pin = "2468";
    await open({ as: "maja@morvik.example", at: "/?open=PlantTree", stored: { PIN: "", ...stored } });
    const shot = async (n: string) => {
      await page.waitForTimeout(3500);
      await page.screenshot({ path: `/tmp/tr-${mode}-${n}.png` });
    };
    await shot("map");
    await page.getByRole("tab").nth(1).click();
    await shot("place");
    await page
      .getByRole("region")
      .last()
      .click({ position: { x: 195, y: 380 } });
    await shot("place2");
    await page.getByRole("button", { name: /^(DALEJ|ДАЛІ)$/ }).click();
    await shot("pics");
    await page.getByRole("button", { name: /^(DALEJ|ДАЛІ)$/ }).click();
    await shot("descr");
    await page.getByRole("tab").nth(2).click();
    await shot("list");
    await page
      .getByRole("button", { name: /:\s\d+$/ })
      .first()
      .click();
    await shot("open");
    await page.getByRole("tab").nth(3).click();
    await shot("faq");
  });
