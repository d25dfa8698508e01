import { enterPin, expect, press, test } from "./city";

for (const [theme, lang] of [
  ["day", "ua"],
  ["night", "pl"],
] as const)
  test(`shots ${theme}`, async ({ page, open }) => {
    await page.clock.install({ time: new Date("2026-12-07T10:00") });
    await open({
      as: "piotr@morvik.example",
      stored: { PIN: "2468", "SETTINGS.theme": theme, "SETTINGS.lang": lang },
    });
    await enterPin(page, "2468");
    await page.clock.runFor(1000);
    await page.evaluate(() => window.phone?.open?.("Reservation"));
    let n = 0;
    const shot = async () => {
      await page.clock.runFor(600);
      await page.waitForTimeout(400);
      await page.screenshot({ path: `/tmp/shot-${theme}-${n++}.png` });
    };
    const next = () => press(page, lang === "pl" ? "DALEJ" : "ДАЛІ");
    await page.waitForTimeout(500);
    await next();
    await shot();
    await next();
    await page.waitForTimeout(300);
    await page.getByRole("radio").first().click();
    await shot();
    await next();
    await page.waitForTimeout(300);
    await page.getByRole("radio").nth(1).click();
    await shot();
    await next();
    await page.waitForTimeout(300);
    await page.getByRole("radio").first().click();
    await next();
    await page.waitForTimeout(500);
    await page
      .getByRole("radio", { name: /^\d\d:\d\d$/, disabled: false })
      .first()
      .click();
    await shot();
    await next();
    await shot();
    await next();
    await page.waitForTimeout(400);
    await shot();
  });
