import type { Locator, Page } from "@playwright/test";
import { sites } from "../city/bathing";
import { forecast } from "../city/weather";
import { dashboard, expect, filled, leaveFor, press, settled, test } from "./city";

test.use({
  hasTouch: true,
  permissions: ["geolocation"],
  geolocation: { latitude: 54.65, longitude: 17.1 },
});

const FAILED = "Nie można wczytać danych pogodowych, sprawdź połączenie z internetem";

const tab = (page: Page, name: string) => page.getByRole("tab", { name, exact: true });
const panel = (page: Page) => page.getByRole("button", { name: "PROGNOZA GODZINOWA" });
/** On the page that is on show, not on one beside or beneath it. */
const text = (page: Page, words: RegExp) =>
  page.locator('div:not([aria-hidden="true"] *)').filter({ hasText: words }).first();
const isOnShow = (page: Page, name: string) =>
  expect(tab(page, name)).toHaveAttribute("aria-selected", "true");

/** An element's place once it has stopped moving: a page that is still gliding takes the touch for itself. */
async function placeAtRest(page: Page, touched: Locator) {
  let box = await touched.boundingBox();
  for (let before: typeof box = null; box && (box.x !== before?.x || box.y !== before.y); ) {
    before = box;
    await page.waitForTimeout(100);
    box = await touched.boundingBox();
  }
  if (!box) throw new Error("Nothing is there to be touched");
  return box;
}

/** Moves a finger by so many pixels, from the right end of what it touches. */
async function swipe(page: Page, touched: Locator, by: { x?: number; y?: number }) {
  const box = await placeAtRest(page, touched);
  const session = await page.context().newCDPSession(page);
  const start = { x: box.x + box.width - 10, y: box.y + Math.min(box.height / 2, 12) };
  for (let step = 0; step <= 10; step++) {
    const point = { x: start.x + ((by.x ?? 0) * step) / 10, y: start.y + ((by.y ?? 0) * step) / 10 };
    const type = step ? "touchMove" : "touchStart";
    await session.send("Input.dispatchTouchEvent", { type, touchPoints: [point] });
    await page.waitForTimeout(16);
  }
  await session.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
}

test("the tile opens today's weather, a swipe or a press the other pages, and the back button the dashboard", async ({
  page,
  open,
}) => {
  await open();
  await page.getByRole("button", { name: /^Pogoda: .+, -?\d+°C/ }).click();
  await expect(text(page, /^Dzień: .+ Noc: .+↑$/)).toBeInViewport();
  await isOnShow(page, "Dzisiaj");
  await swipe(page, text(page, /^Odczuwalna: .+°C$/), { x: -260 });
  await isOnShow(page, "Jutro");
  await expect(text(page, /^JUTRO$/)).toBeInViewport();

  // Swiping a strip doesn't move its page.
  const hour = text(page, /^05:00$/);
  await expect(hour).toBeInViewport();
  await swipe(page, hour, { x: -250 });
  await expect.poll(async () => (await hour.boundingBox())?.x).toBeLessThan(180);
  await isOnShow(page, "Jutro");

  await tab(page, "5 dni").click();
  await page
    .getByRole("button", { name: /, \d+ \S+ / })
    .first()
    .click();
  await expect(text(page, /^Ciśnienie:$/)).toBeInViewport();
  await tab(page, "Wiedza").click();
  await expect(page.getByRole("button", { name: "Skąd wiemy, czym oddychamy?" })).toBeInViewport();
  await page.keyboard.press("Escape");
  await expect(dashboard(page)).toBeVisible();

  // Opened from the menu of another screen, it leads back there.
  for (const name of ["Contact", "Weather"] as const) {
    await page.evaluate((route) => window.phone?.open?.(route), name);
    await filled(page);
  }
  await page.keyboard.press("Escape");
  await expect(page.getByRole("heading", { name: "Skontaktuj się z nami" })).toBeInViewport();
});

test("the open panel keeps its page from being swiped, until another screen has been open", async ({
  page,
  open,
}) => {
  await open({ at: "/?open=Weather" });
  await expect(panel(page)).toBeInViewport();
  await swipe(page, panel(page), { y: -300 });
  const air = page.getByRole("heading", { name: "JAKOŚĆ POWIETRZA:" });
  await expect(air).toBeInViewport();
  await swipe(page, air, { x: -260 });
  await isOnShow(page, "Dzisiaj");

  await page.getByRole("combobox").first().click();
  await page.getByRole("option", { name: "Rybaczówka" }).click();
  // Missing values mean neither clean air nor bad air.
  await expect(text(page, /^Brak danych$/)).toBeInViewport();
  await expect(page.getByRole("img", { name: /: niewskazane$/ })).toHaveCount(0);

  await page.evaluate(() => window.phone?.open?.("Contact"));
  const contact = page.getByRole("heading", { name: "Skontaktuj się z nami" });
  await expect(contact).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(contact).toHaveCount(0);
  // For a moment, a screen that has just opened takes no touch.
  await expect(async () => {
    await swipe(page, text(page, /^Odczuwalna: .+°C$/), { x: -260 });
    await expect(tab(page, "Jutro")).toHaveAttribute("aria-selected", "true", { timeout: 1000 });
  }).toPass();

  // The back button doesn't act on a panel that is out of sight.
  await tab(page, "Dzisiaj").click();
  await panel(page).press("Enter");
  await expect(panel(page)).toHaveAttribute("aria-expanded", "true");
  await tab(page, "5 dni").click();
  await page.keyboard.press("Escape");
  await expect(dashboard(page)).toBeVisible();
});

test("a forecast that fails can be tried again, and an old one stays until then", async ({
  page,
  city,
  open,
}) => {
  await page.clock.install();
  city.faults.push({ path: "/api/weather/list", status: 404 });
  await open({ at: "/?open=Weather" });
  await expect(page.getByRole("alert").first()).toHaveText(FAILED);
  city.faults = [];
  await press(page, "SPRÓBUJ PONOWNIE");
  await expect(text(page, /^Odczuwalna: .+°C$/)).toBeInViewport();

  await settled(page);
  const asked = city.received("/api/weather/list").length;
  city.faults.push({ path: "/api/weather/list", status: 404 });
  await leaveFor(page, 600_001);
  await press(page, "OK");
  await expect(text(page, /^Odczuwalna: .+°C$/)).toBeInViewport();
  await expect(page.getByRole("progressbar")).toHaveCount(0);
  expect(city.received("/api/weather/list")).toHaveLength(asked + 1);
});

test("values that are missing in the forecast aren't shown", async ({ page, city, open }) => {
  const whole = forecast();
  const missing = { temperature_max: null, temperature: null, humidity: undefined, uv: null, sunrise: null };
  for (const day of [whole.today.weather, whole.tomorrow.weather, ...(whole["5days"] ?? [])])
    Object.assign(day, missing, { wind: undefined, date: undefined });
  for (const slot of whole.tomorrow.weather.by_hours_first_day)
    Object.assign(slot, { weather: [{}], main: {}, wind: {} });
  city.faults.push({ path: "/api/weather/list", status: 200, body: whole });
  await open({ at: "/?open=Weather" });
  await expect(text(page, /^Noc: .+↑$/)).toBeInViewport();
  for (const name of ["Jutro", "5 dni"]) await tab(page, name).click();
  await expect(text(page, /^Pogodnie|niebo|chmur|Deszcz|opady/)).toBeInViewport();
  await expect(page.getByText(/undefined|null|NaN/)).toHaveCount(0);

  city.faults = [{ path: "/api/weather/list", status: 200, body: { ...forecast(), "5days": null } }];
  await page.reload();
  await tab(page, "5 dni").click();
  await expect(page.getByRole("alert")).toHaveText(FAILED);
});

test("a notification shows the air at its time, and the next one replaces it", async ({ page, open }) => {
  await open();
  await expect(dashboard(page)).toBeVisible();
  const air = { type: "air", state: "Zła", percent: "130", run: "0", carriage: 2, timestamp: 1_709_629_620 };
  await page.evaluate((data) => window.phone?.touch?.(data), { ...air, station: "Mewin", PM10: "123.46" });
  await expect(page.getByRole("heading", { name: "Mewin" })).toBeVisible();
  await expect(page.getByText("123.4 PM10 ug/m3")).toBeVisible();
  await expect(page.getByText("PM25")).toHaveCount(0);
  await expect(page.getByRole("img", { name: "Bieganie: niewskazane" })).toBeVisible();
  await expect(page.getByRole("img", { name: "Spacer z wózkiem: wskazane" })).toBeVisible();
  await page.evaluate((data) => window.phone?.touch?.(data), { ...air, station: "Zdrój" });
  await expect(page.getByRole("heading", { name: "Zdrój" })).toBeVisible();
  await expect(page.getByText("PM10")).toHaveCount(0);
});

const site = (page: Page, name: string | RegExp) => page.getByRole("button", { name });

test("bathing sites show whether they are open and how far away they are, also on the season's last day", async ({
  page,
  open,
}) => {
  await open({ at: "/?open=Weather" });
  await expect(text(page, /^Odczuwalna: .+°C$/)).toBeInViewport();
  await tab(page, "Kąpieliska").click();
  await expect(site(page, "Kąpielisko Latarnia, Kąpielisko zamknięte, 0.62km")).toBeInViewport();
  await expect(site(page, /^Kąpielisko Bursztynowo, .+: .+, 10\.85km$/)).toBeInViewport();
  await site(page, /^Kąpielisko Zdrój przy Molo, .*7\.66km$/).click();
  await expect(text(page, /^Czas dojazdu: 7min$/)).toBeInViewport();
  await expect(page.getByText("Prędkość wiatru: 0", { exact: true })).toBeVisible();
  await page.getByRole("button", { name: "Pokaż na mapie" }).click();
  await expect(page.getByText("Odległość: 8 km Czas dojazdu: 7 min")).toBeInViewport();
  await page.keyboard.press("Escape");
  await expect(page.getByText("Prędkość wiatru: 0", { exact: true })).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(site(page, /^Kąpielisko Zdrój przy Molo/)).toBeInViewport();
});

test("the page of a bathing site shows the new flag after a night", async ({ page, city, open }) => {
  await page.clock.install();
  await open({ at: "/?open=Weather" });
  await tab(page, "Kąpieliska").click();
  await site(page, /^Kąpielisko Zdrój przy Molo/).click();
  await expect(page.getByText("Flaga: Biała")).toBeVisible();
  const pools = Object.entries(sites()).map(([id, sent]) => [id, { ...sent, flag: "Czerwona" }]);
  city.faults.push({ path: "/api/weather/pools", status: 200, body: { pools: Object.fromEntries(pools) } });
  await leaveFor(page, 12 * 3_600_000);
  await expect(page.getByText("Flaga: Czerwona")).toBeVisible();
});

test("without the location service, bathing sites show no distance, and only one message says why", async ({
  page,
  open,
}) => {
  await page.addInitScript(() => Object.assign(window, { phone: { locationService: "off" } }));
  await open({ at: "/?open=Weather" });
  await expect(text(page, /^Odczuwalna: .+°C$/)).toBeInViewport();
  await settled(page);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
  await tab(page, "Kąpieliska").click();
  await page.getByRole("button", { name: "OK", exact: true }).click();
  await site(page, "Kąpielisko Bursztynowo").click();
  await expect(page.getByText("Woda przydatna do kąpieli")).toBeVisible();
  await settled(page);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
  await expect(page.getByText(/^Odległość: /)).toHaveCount(0);
  await page.getByRole("button", { name: "Wróć" }).last().click();
  await expect(site(page, "Kąpielisko Bursztynowo")).toBeInViewport();
});

test("bathing sites and articles that don't load don't affect the forecast", async ({ page, city, open }) => {
  city.faults.push({ path: "/api/weather/pools", status: 500 }, { path: "/api/contents/posts", status: 500 });
  await open({ at: "/?open=Weather" });
  await expect(text(page, /^Odczuwalna: .+°C$/)).toBeInViewport();
  await settled(page);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
  city.faults = [{ path: "/api/weather/pools", status: 404 }];
  await tab(page, "Kąpieliska").click();
  await expect(page.getByRole("alert")).toHaveText(/^Wystąpił błąd podczas pobierania listy kąpielisk/);
  city.faults = [];
  await page.getByRole("button", { name: "SPRÓBUJ PONOWNIE" }).click();
  await expect(site(page, "Kąpielisko Bursztynowo")).toBeInViewport();
});
