import type { Page } from "@playwright/test";
import type { City } from "../city/city";
import { dashboard, enterPin, expect, leaveFor, press, settled, test } from "./city";

const stored = (page: Page, name: string) =>
  page.evaluate((key) => localStorage.getItem(`secure:SETTINGS.${key}`), name);
const toggle = (page: Page, name: string) => page.getByRole("switch", { name, exact: true }).click();
const wishes = (city: City) => city.notifications.phones.get("PagePushToken");
const sent = (city: City) =>
  city.journal.flatMap(({ path }) => /notifications\/(register|unregister)$/.exec(path)?.[1] ?? []);

/** Opens the settings from a running app, when the city knows the phone. */
async function openSettings(page: Page, city: City) {
  await expect(dashboard(page)).toBeVisible();
  await expect.poll(() => wishes(city)).toBeDefined();
  await page.evaluate(() => window.phone?.open?.("Settings"));
  await expect(page.getByRole("heading", { name: "Ustawienia", exact: true })).toBeVisible();
}

test("the choices about notifications reach the city and survive a restart", async ({ page, city, open }) => {
  await open();
  await openSettings(page, city);
  await toggle(page, "Wydarzenia");
  await expect.poll(() => wishes(city)).toMatchObject({ events: "0", news: "1" });
  await toggle(page, "Wiadomości: Weekendy");
  await page.getByRole("button", { name: "Wiadomości: od 09:00" }).click();
  await page.getByRole("dialog").locator("input").fill("19:30");
  await page.getByRole("button", { name: "OK" }).click();
  await expect(page.getByRole("button", { name: "Wiadomości: do 19:30" })).toBeVisible();
  await toggle(page, "Jakość powietrza");
  await page.getByRole("slider", { name: "Próg ostrzeżenia" }).fill("300");
  await page.getByRole("combobox", { name: "Dzielnica" }).click();
  await page.getByRole("option", { name: "Mewin" }).click();
  const chosen = {
    news_at_weekends: "1",
    news_hours_from: "19:30",
    news_hours_to: "19:30",
    air: "1",
    air_level: "300",
    air_district: "Mewin",
  };
  await expect.poll(() => wishes(city)).toMatchObject(chosen);

  await page.goto(city.url);
  await openSettings(page, city);
  await expect(page.getByRole("switch", { name: "Wydarzenia" })).not.toBeChecked();
  await expect(page.getByRole("button", { name: "Wiadomości: od 19:30" })).toBeVisible();
  await expect(page.getByText("300%")).toBeVisible();
  await page.getByRole("combobox", { name: "Dzielnica" }).click();
  await page.getByRole("option", { name: "Wybierz dzielnicę" }).click();
  await expect.poll(() => wishes(city)).toMatchObject({ ...chosen, air_district: "" });
});

test("a slow city doesn't delay the settings, and undoes no choice", async ({ page, city, open }) => {
  await page.clock.install();
  await open();
  city.faults.push({ path: "/api/contents/notifications/get_push_settings", silent: true, times: 1 });
  await openSettings(page, city);
  await toggle(page, "Wydarzenia");
  await page.clock.runFor(31_000);
  await expect.poll(() => wishes(city)).toMatchObject({ events: "0" });
  await expect(page.getByRole("switch", { name: "Wydarzenia", exact: true })).not.toBeChecked();
});

test("a choice that hasn't reached the city is sent when the app comes back to the front", async ({
  page,
  city,
  open,
}) => {
  await page.clock.install();
  await open();
  await openSettings(page, city);
  await settled(page);
  city.faults = [{ path: "/api/contents/notifications/register", status: 500 }];
  await toggle(page, "Wydarzenia");
  await expect.poll(() => sent(city).length).toBeGreaterThan(1);
  await settled(page);
  expect(wishes(city)).toMatchObject({ events: "1" });
  city.faults = [];
  await leaveFor(page, 1000);
  await expect.poll(() => wishes(city)).toMatchObject({ events: "0" });
});

test("switching off the last channel removes the phone from the city's list", async ({
  page,
  city,
  open,
}) => {
  await open();
  await openSettings(page, city);
  const before = sent(city).length;
  for (const [index, channel] of ["Alerty", "Wiadomości", "Wydarzenia", "Zgłoszenia"].entries()) {
    await toggle(page, channel);
    await expect.poll(() => sent(city).length).toBeGreaterThan(before + index);
  }
  await expect
    .poll(() => sent(city).slice(before))
    .toEqual([..."rrrr"].map(() => "register").concat("unregister"));
  await toggle(page, "Alerty");
  await expect.poll(() => wishes(city)).toMatchObject({ alerts: "1", news: "0" });
});

test("a picker that is cancelled changes nothing", async ({ page, city, open }) => {
  await open();
  await openSettings(page, city);
  await page.getByRole("button", { name: "Zgłoszenia: od 09:00" }).click();
  await page.keyboard.press("Escape");
  await expect(page.getByRole("dialog")).toHaveCount(0);
  await expect(page.getByRole("button", { name: "Zgłoszenia: od 09:00" })).toBeVisible();
});

test("the settings say that the phone shows no notifications, until the user has allowed them there", async ({
  page,
  city,
  open,
}) => {
  await page.addInitScript(() => {
    window.phone = { notifications: { allowed: false, token: "PagePushToken" } };
  });
  await page.clock.install();
  await open();
  await expect(dashboard(page)).toBeVisible();
  // A message about it comes first.
  await page.clock.runFor(3000);
  await press(page, "OK");
  await page.evaluate(() => window.phone?.open?.("Settings"));
  const warning = page.getByRole("link", { name: /^Telefon nie pokazuje powiadomień/ });
  await warning.click();
  await leaveFor(page, 1000);
  await expect(warning).toHaveCount(0);
  await expect.poll(() => wishes(city)).toMatchObject({ alerts: "1" });
});

test("restored defaults hold for the city and for the lock too, and turn no warnings off", async ({
  page,
  city,
  open,
}) => {
  await page.clock.install();
  await page.addInitScript(() => {
    const finger = async () => true;
    window.phone = { biometrics: { hardware: true, enrolled: true, kinds: [1], finger } };
  });
  await open({ as: "piotr@morvik.example", stored: { PIN: "2468", "SETTINGS.theme": "day" } });
  await enterPin(page, "2468");
  await openSettings(page, city);
  await expect(page.getByRole("button", { name: "Zmień kod PIN" })).toBeVisible();
  await expect(page.getByRole("switch", { name: "Zabezpieczenia biometryczne" })).not.toBeChecked();
  await page.getByRole("slider", { name: "Rozmiar czcionki" }).fill("25");
  await expect(page.getByText("25pt")).toBeVisible();
  expect(await stored(page, "fontSize")).toBe("25");
  for (const name of ["Jakość powietrza", "Alerty: Weekendy", "Wydarzenia"]) await toggle(page, name);
  await expect.poll(() => wishes(city)).toMatchObject({ air: "1", alerts_at_weekends: "1", events: "0" });

  await press(page, "PRZYWRÓĆ USTAWIENIA DOMYŚLNE");
  await expect(page.getByText("18pt")).toBeVisible();
  await expect
    .poll(() => wishes(city))
    .toMatchObject({
      ...{ alerts: "1", alerts_at_weekends: "1", air: "1", air_level: "150" },
      ...{ news: "1", events: "1", events_hours_from: "09:00" },
    });
  expect(await stored(page, "theme")).toBe("night");
  await page.getByRole("button", { name: "Zamknij" }).click();
  await openSettings(page, city);
  await expect(page.getByRole("switch", { name: "Wydarzenia", exact: true })).toBeChecked();
});

test("the theme follows the sun when the app comes back to the front, on any screen", async ({
  page,
  open,
}) => {
  await page.clock.install();
  await open({ stored: { "SETTINGS.daylightAuto": "true" } });
  await expect.poll(() => stored(page, "theme")).toBe("day");
  await page.evaluate(() => window.phone?.open?.("Contact"));
  await settled(page);
  await page.clock.fastForward(11 * 3_600_000);
  await leaveFor(page, 1000);
  await expect.poll(() => stored(page, "theme")).toBe("night");
});
