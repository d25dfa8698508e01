import type { Page } from "@playwright/test";
import { dashboard, expect, leaveFor, pullDown, settled, test } from "./city";

const heading = (page: Page, name: string) => page.getByRole("heading", { name, exact: true });
const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name }).last();
const stored = (page: Page, key: string) => page.evaluate((name) => localStorage.getItem(name), key);

/** The app's buttons act a second after the tap. */
async function press(page: Page, name: string) {
  await button(page, name).click();
  await page.clock.runFor(1500);
}

test("a newcomer reads the slides, goes back one, and starts at the dashboard by night", async ({
  page,
  open,
}) => {
  await page.clock.install();
  await open({ stored: { ONBOARDED: "", "SETTINGS.theme": "day" } });
  await expect(page.getByText("Witaj na pokładzie!")).toBeInViewport();
  await page.keyboard.press("Escape");
  await expect(page.getByText("Zamknąć aplikację?")).toBeVisible();
  await page.keyboard.press("Escape");
  await page.clock.runFor(500);
  await expect(page.getByText("Zamknąć aplikację?")).toHaveCount(0);

  await press(page, "DALEJ");
  await expect(heading(page, "Wiadomości")).toBeFocused();
  await button(page, "DALEJ").dblclick();
  await page.clock.runFor(1500);
  await expect(page.getByText("Koncerty, spektakle")).toBeInViewport({ ratio: 1 });
  await page.keyboard.press("Escape");
  await expect(page.getByText("Bądź na bieżąco")).toBeInViewport({ ratio: 1 });
  for (let slide = 2; slide < 11; slide++) await press(page, "DALEJ");
  await expect(page.getByText("To co zaczynamy?")).toBeInViewport({ ratio: 1 });
  await expect(page.getByRole("button", { name: "Pomiń" })).toHaveCount(0);
  await press(page, "START!");

  await expect(dashboard(page)).toBeVisible();
  await expect(button(page, "Strona główna")).toHaveAttribute("aria-current", "true");
  expect(await stored(page, "secure:ONBOARDED")).toBe("1");
  expect(await stored(page, "secure:SETTINGS.theme")).toBe("night");
  await page.reload();
  await expect(dashboard(page)).toBeVisible();
});

test("skipping the slides leads to the dashboard, also without a forecast", async ({ page, city, open }) => {
  await page.clock.install();
  city.faults.push({ path: "/api/weather", silent: true });
  await open({ stored: { ONBOARDED: "", "SETTINGS.theme": "night" } });
  await press(page, "Pomiń");
  await expect(dashboard(page)).toBeVisible();
});

test("a phone that can't store anything still gets past the slides", async ({ page, open }) => {
  await page.clock.install();
  await open({ stored: { ONBOARDED: "" } });
  await expect(page.getByText("Witaj na pokładzie!")).toBeInViewport();
  await page.evaluate(() => {
    Storage.prototype.setItem = () => {
      throw new Error("There is no room");
    };
  });
  await press(page, "Pomiń");
  await expect(dashboard(page)).toBeVisible();
});

test("the introduction can be opened again; it keeps the theme and ends at the dashboard", async ({
  page,
  open,
}) => {
  await page.clock.install();
  await open({ stored: { "SETTINGS.theme": "day" } });
  await expect(dashboard(page)).toBeVisible();
  await page.evaluate(() => window.phone?.open?.("About"));
  await page.evaluate(() => window.phone?.open?.("Onboarding", { forced: true }));
  await press(page, "Pomiń");
  await expect(dashboard(page)).toBeVisible();
  expect(await stored(page, "secure:SETTINGS.theme")).toBe("day");
});

test("each tile of the dashboard leads to its screen, and back from there", async ({ page, open }) => {
  await page.clock.install();
  await open();
  const tiles: [tile: string, screen: string][] = [
    ["Silny wiatr nad morzem", "Silny wiatr nad morzem do jutra rana"],
    ["Kładka na Wyspę Solną", "Kładka na Wyspę Solną już otwarta"],
    ["Kultura", "Wiadomości"],
    ["Rozpocznij quiz", "Ile wiesz o Morviku?"],
    ["Jazz w Spichlerzu, Dziś 19:00", "Wydarzenia"],
  ];
  for (const [tile, screen] of tiles) {
    await press(page, tile);
    await expect(heading(page, screen)).toBeVisible();
    await page.keyboard.press("Escape");
    await page.clock.runFor(1000);
    await expect(dashboard(page)).toBeVisible();
  }
  await expect(page.getByRole("button", { name: "Port dawniej" })).toHaveCount(0);
});

test("pulling the dashboard down loads what is new, without the fixed texts", async ({
  page,
  city,
  open,
}) => {
  await open();
  await expect(dashboard(page)).toBeVisible();
  const [first, ...others] = city.contents.news.announcements();
  city.contents.news.announcements = () => [{ ...first, title: "Lodowisko otwarte" } as never, ...others];
  // While the dashboard slides in, hovering would scroll it.
  await expect(button(page, "Kładka na Wyspę Solną")).toBeInViewport({ ratio: 1 });
  await pullDown(page);
  const announcement = page.getByRole("button", { name: "Lodowisko otwarte..." });
  await expect(announcement).toBeVisible();
  await expect(announcement).toHaveText(/^MAR102026/);
  const requests = city.received("/api/contents/startup_ex");
  expect(requests.map(({ query }) => query.includes("statics=1"))).toEqual([true, false]);
});

test("on the next day, the dashboard shows that day's announcements", async ({ page, city, open }) => {
  await page.clock.install();
  await open();
  await expect(dashboard(page)).toBeVisible();
  const [first, ...others] = city.contents.news.announcements();
  city.contents.news.announcements = () => [{ ...first, title: "Lodowisko otwarte" } as never, ...others];
  await settled(page);
  await page.clock.fastForward(24 * 3_600_000);
  await leaveFor(page, 1000);
  await expect(page.getByRole("button", { name: "Lodowisko otwarte..." })).toBeVisible();
});

test("a failed forecast delays nothing, and is loaded again when the app comes back to the front", async ({
  page,
  city,
  open,
}) => {
  await page.clock.install();
  city.faults.push({ path: "/api/weather", status: 404 }, { path: "/api/quiz", status: 500 });
  await open();
  await expect(page.getByText("Nie można wczytać danych pogodowych")).toBeVisible();
  await expect(button(page, "Kładka na Wyspę Solną")).toBeVisible();
  await expect(button(page, "SPRÓBUJ PONOWNIE")).toBeVisible();
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
  const asked = city.received("/api/weather/list").length;

  city.faults = [];
  await leaveFor(page, 5000);
  await expect(button(page, /^Pogoda: /)).toBeVisible();
  expect(city.received("/api/weather/list")).toHaveLength(asked + 1);

  await leaveFor(page, 5000);
  expect(city.received("/api/weather/list")).toHaveLength(asked + 1);
  await leaveFor(page, 600_001);
  await expect.poll(() => city.received("/api/weather/list").length).toBe(asked + 2);
});

test("only if no newer forecast comes, the dashboard says so, and not each time", async ({
  page,
  city,
  open,
}) => {
  await page.clock.install();
  await open();
  await expect(button(page, /^Pogoda: /)).toBeVisible();
  const asked = () => city.received("/api/weather/list").length;
  const message = page.getByRole("alertdialog");
  city.faults.push({ path: "/api/weather", status: 500, times: 1 });
  await leaveFor(page, 600_001);
  await expect.poll(asked).toBe(3);
  await settled(page);
  await expect(message).toHaveCount(0);

  city.faults.push({ path: "/api/weather", status: 500 });
  await leaveFor(page, 600_001);
  await expect(message).toHaveText(/Nie można wczytać danych pogodowych/);
  await page.keyboard.press("Escape");
  const before = asked();
  await leaveFor(page, 5000);
  await expect.poll(asked).toBeGreaterThan(before);
  await settled(page);
  await expect(message).toHaveCount(0);
});

test("if the city leaves out a part of its data, everything else still shows", async ({
  page,
  city,
  open,
}) => {
  const startup = "/api/contents/startup_ex";
  const pull = async () => {
    const asked = city.received(startup).length;
    await pullDown(page);
    await expect.poll(() => city.received(startup).length).toBe(asked + 1);
    await settled(page);
  };
  const news = button(page, "Kładka na Wyspę Solną");
  city.faults.push({
    path: startup,
    status: 200,
    body: {
      startup: {
        alerts: [{ id: 1, title: null }],
        contents_categories: null,
        banners: [{ url: null, image: "/storage/banners/card.png" }],
      },
    },
  });
  await open();
  await expect(page.getByRole("button", { name: "Menu", exact: true })).toBeVisible();
  await expect(button(page, /^Pogoda: /)).toBeVisible();
  await expect(page.getByText("null")).toHaveCount(0);
  city.faults = [];
  await pull();
  await expect(news).toBeVisible();
  city.faults.push({ path: startup, status: 200, body: { startup: { alerts: [] } } });
  await pull();
  await expect(news).toBeVisible();
});

test("pulling down without an answer leaves the dashboard as it is", async ({ page, city, open }) => {
  await open();
  await expect(button(page, "Kładka na Wyspę Solną")).toBeInViewport({ ratio: 1 });
  city.faults.push({ path: "/api/contents/startup_ex", status: 404 });
  await pullDown(page);
  await page.getByRole("button", { name: "Anulować" }).click();
  await page.getByRole("alertdialog").getByRole("button", { name: "OK" }).click();
  await expect(button(page, "Kładka na Wyspę Solną")).toBeVisible();
});

test("the bottom bar hides while the user reads on, and is back at the top", async ({ page, open }) => {
  await open();
  const bar = page.getByRole("button", { name: "Komunikaty", exact: true });
  await expect(bar).toBeInViewport({ ratio: 1 });
  const goTo = (offset: number) =>
    dashboard(page).evaluate((list, top) => {
      list.scrollTop = top;
    }, offset);
  await goTo(900);
  await expect(bar).not.toBeInViewport({ ratio: 0.1 });
  await goTo(0);
  await expect(bar).toBeInViewport({ ratio: 1 });
});

test("an announcement that the city has withdrawn is gone when the user comes back", async ({
  page,
  open,
}) => {
  await page.clock.install();
  await open();
  const tile = page.getByRole("button", { name: /^Silny wiatr/ }).first();
  await expect(tile).toBeVisible();
  await page.route("**/api/contents/startup_ex*", async (route) => {
    const response = await route.fetch();
    const { startup } = await response.json();
    const alerts = Object.values(startup.alerts).slice(1);
    return route.fulfill({ response, json: { startup: { ...startup, alerts } } });
  });
  await leaveFor(page, 60 * 60_000);
  await expect(tile).toHaveCount(0);
});
