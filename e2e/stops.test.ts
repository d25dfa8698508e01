import type { Page } from "@playwright/test";
import { DateTime } from "luxon";
import { expect, leaveFor, pullDown, settled, test } from "./city";

test.use({ permissions: ["geolocation"], geolocation: { latitude: 54.612, longitude: 17.018 } });

const NOON = "2026-03-10T12:00:00";

test.beforeEach(async ({ page, city, open }) => {
  city.buses.now = () => DateTime.fromISO(NOON);
  await page.clock.install({ time: new Date(NOON) });
  await open({ at: "/?open=Transport&page=-1" });
});

async function openStopsAround(page: Page) {
  await page.getByRole("button", { name: "Lista przystanków" }).click();
  await page.getByRole("tab", { name: "Najbliższe" }).click();
}

/** Opens the timetable of the nearest stop. */
async function openTimetable(page: Page) {
  await openStopsAround(page);
  await page.getByRole("button", { name: "Rozkład i odjazdy" }).first().click();
  await page.getByRole("tab", { name: "Rozkład jazdy" }).click();
}

test("a few letters lead to a stop, to the one across the street, to a bus and back", async ({
  page,
  city,
}) => {
  await page.getByRole("button", { name: "Lista przystanków" }).click();
  const field = page.getByRole("textbox", { name: "Wyszukać" });
  await field.pressSequentially("Agato", { delay: 30 });
  await page.getByRole("button", { name: /^Agatowa \/ Sokola.*Morvik/ }).click();
  const searched = city.received("/api/transport/buses/stops-search");
  expect(searched.map(({ query }) => new URLSearchParams(query).get("q"))).toEqual(["Agato"]);

  const choose = page.getByRole("button", { name: "Przejdź do przystanku" });
  await choose.first().click();
  await expect(page.getByRole("button", { name: "Swoją lokalizację" })).toBeVisible();
  await page.getByRole("button", { name: "Agatowa / Sokola", expanded: false }).click();
  const others = page.getByRole("button", { name: "Wybierz przystanek" });
  await others.click();
  await expect(page.getByText("Aktualnie wybrany")).toBeVisible();
  // The back button takes one step back, even if a sheet is open.
  await page.keyboard.press("Escape");
  await expect(page.getByText("Aktualnie wybrany")).toHaveCount(0);
  await others.click();
  await choose.last().click();
  await expect(choose).toHaveCount(0);

  // An update that fails closes nothing.
  city.faults.push({ path: "/api/transport/buses/stop/", status: 500 });
  await page.clock.runFor(61_000);
  await page
    .getByRole("button", { name: /\d min$/ })
    .first()
    .click();
  await expect(page.getByText(/^Odj: \d+ min$/)).toBeVisible();
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
  await page.keyboard.press("Escape");
  await expect(field).toHaveValue("Agato");
});

test("the minutes count down without an answer, and coming back to the app loads new ones", async ({
  page,
  city,
}) => {
  await openStopsAround(page);
  const departures = page.getByRole("button", { name: /\d min$/ });
  await expect(departures.first()).toHaveAccessibleName(/ 1 min$/);
  const second = await departures.nth(1).innerText();
  const left = Number(/\d+(?= min)/.exec(second));
  const path = "/api/transport/buses/stops-ungrouped";
  city.faults.push({ path, status: 500 });
  await leaveFor(page, 2 * 60_000);
  await expect(departures.first()).toHaveText(
    second.replace(`${left} min`, `${left - 2} min`).replaceAll("\n", ""),
  );
  await expect(page.getByRole("alertdialog")).toHaveCount(0);

  // Meanwhile the user has gone to where other stops are near.
  city.faults = [];
  await page.context().setGeolocation({ latitude: 54.62, longitude: 17.03 });
  await leaveFor(page, 2 * 60_000);
  await expect
    .poll(() => city.received(path).at(-1))
    .toMatchObject({
      status: 200,
      query: expect.stringMatching(/&lat=54\.62&.*&limit=false$/),
    });
});

test("if the position can't be found, a message soon says so, and the stops come once it is", async ({
  page,
}) => {
  await page.evaluate(() => {
    const { geolocation } = navigator;
    const find = geolocation.getCurrentPosition.bind(geolocation);
    geolocation.getCurrentPosition = (...asked) => void setTimeout(() => find(...asked), 15_000);
  });
  await openStopsAround(page);
  const missing = page.getByText("Nie udało się określić Twojej lokalizacji");
  await expect(missing).toHaveCount(0);
  await page.clock.runFor(10_000);
  await expect(missing).toBeVisible();
  await page.clock.runFor(5000);
  await expect(page.getByRole("button", { name: "Rozkład i odjazdy" }).first()).toBeVisible();
});

test("pulling down the nearest stops looks for the position again", async ({ page, city }) => {
  await openStopsAround(page);
  await expect(page.getByRole("button", { name: "Rozkład i odjazdy" }).first()).toBeVisible();
  await page.clock.runFor(1000);
  await page.evaluate(() => Object.assign(window.phone ?? {}, { locationService: "off" }));
  await pullDown(page);
  await expect(page.getByRole("alertdialog")).toBeVisible();
  expect(city.received("/api/transport/buses/stops-ungrouped")).toHaveLength(2);
});

test("pressing something else before a button has acted cancels the button", async ({ page }) => {
  await openStopsAround(page);
  await page.getByRole("button", { name: "Rozkład i odjazdy" }).first().click();
  await page
    .getByRole("button", { name: /\d min$/ })
    .first()
    .click();
  await expect(page.getByText("W kierunku:")).toBeVisible();
  await page.clock.runFor(1500);
  await expect(page.getByText("Najbliższe odjazdy")).toHaveCount(0);
  await expect(page.getByText("W kierunku:")).toBeVisible();
});

test("a bus shows the same minutes as the entry that opened it, also if that stands for several stops", async ({
  page,
}) => {
  await page.context().setGeolocation({ latitude: 54.60989, longitude: 17.01942 });
  await openStopsAround(page);
  const departure = page.getByRole("button", { name: /\d min$/ }).first();
  const left = /\d+ min$/.exec(await departure.innerText());
  // Only a single stop can be a favourite.
  await expect(page.getByRole("button", { name: "Dodaj do ulubionych" }).first()).toBeDisabled();
  await departure.click();
  await expect(page.getByText(`Odj: ${left}`)).toBeVisible();
});

test("a time in a stop's timetable opens that bus, and the back button only ends the wait for it", async ({
  page,
  city,
}) => {
  await openTimetable(page);
  const time = page.getByRole("button", { name: /^12:\d\d$/ }).first();
  const route = city.hold("/api/transport/buses/route/");
  await time.click();
  await expect.poll(() => city.journal.some(({ path }) => path.includes("/buses/route/"))).toBe(true);
  await page.keyboard.press("Escape");
  route();
  await settled(page);
  await time.click();
  await expect(page.getByRole("button", { name: / \d+\. Narcyzowa/ })).toHaveAttribute(
    "aria-current",
    "true",
  );
  // The next morning its times would read as those of the bus to come, so it has closed.
  await leaveFor(page, 0, () => page.clock.fastForward(20 * 3_600_000));
  await expect(page.getByRole("tab", { name: "Najbliższe" })).toBeVisible();
});

test("a sheet folds for the timetable or the stop that is chosen in it", async ({ page }) => {
  await openTimetable(page);
  await expect(page.getByRole("button", { name: /^13:\d\d$/ }).first()).toBeInViewport({ ratio: 1 });
  await page.getByRole("tab", { name: "Najbliższe odjazdy" }).click();
  await page
    .getByRole("button", { name: /\d min$/ })
    .first()
    .click();
  const handle = page.getByRole("button", { name: /^Linia / });
  await handle.click();
  await expect(handle).toHaveAttribute("aria-expanded", "true");
  await page.getByRole("button", { name: /^Pokaż wcześniejsze/ }).dblclick();
  const stops = page.getByRole("button", { name: / \d+\. / });
  await expect(stops.first()).toHaveAccessibleName(/ 1\. /);
  await settled(page);
  const balloon = page.getByRole("button", { name: "Zamknij" });
  await expect(balloon).toHaveCount(0);
  await stops.first().click();
  await expect(balloon).toBeVisible();
  await expect(handle).toHaveAttribute("aria-expanded", "false");
});

test("after going to another page, a failure to open something shows no message", async ({ page, city }) => {
  await page.getByRole("button", { name: "Lista linii" }).click();
  let fail = () => {};
  const until = new Promise<void>((done) => (fail = done));
  city.faults.push({ path: "/api/transport/buses/route/", status: 404, until });
  await page.getByRole("button", { name: "110", exact: true }).click();
  await expect.poll(() => city.journal.some(({ path }) => path.includes("/buses/route/"))).toBe(true);
  await page.evaluate(() => window.phone?.open?.("Transport", { page: 2, page_set_time: Date.now() }));
  await expect(page.getByRole("button", { name: "Lista przystanków" })).toBeVisible();
  fail();
  await settled(page);
  await page.clock.runFor(1000);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
});

test("on another screen, no question asks whether to try again", async ({ page, city }) => {
  await page.getByRole("button", { name: "Lista linii" }).click();
  let fail = () => {};
  const until = new Promise<void>((done) => (fail = done));
  const path = "/api/transport/buses/route/";
  city.faults.push({ path, status: 500, until });
  await page.getByRole("button", { name: "110", exact: true }).click();
  const failed = () => city.journal.filter((entry) => entry.path.startsWith(path) && entry.status);
  await page.evaluate(() => window.phone?.open?.("Weather"));
  await expect(page.getByRole("heading", { name: "Lista linii" })).toHaveCount(0);
  fail();
  await expect.poll(failed).toHaveLength(3);
  await settled(page);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
});

test("a line shows although the city doesn't name its operator", async ({ page, city }) => {
  const routes = [{ id: 5, short_name: "5", agency_id: 9 }];
  const body = { status: 0, routes, agencies: null };
  city.faults.push({ path: "/api/transport/buses/routes", status: 200, body });
  await page.getByRole("button", { name: "Lista linii" }).click();
  await expect(page.getByRole("button", { name: "5", exact: true })).toBeVisible();
});

test("tomorrow's bus of a line shows its way, and the way back", async ({ page, city }) => {
  await page.getByRole("button", { name: "Lista linii" }).click();
  await page.getByRole("button", { name: "110", exact: true }).click();
  await page.getByRole("button", { name: /^z: / }).first().click();
  await page.getByRole("button", { name: /^3\. / }).click();
  await page.getByRole("button", { name: /^20:/ }).first().click();
  await expect(page.getByRole("button", { name: /^20:/, pressed: true })).toBeInViewport({ ratio: 1 });
  await page.keyboard.press("Escape");
  await page.getByRole("button", { name: "Jutro" }).click();
  await page.getByRole("button", { name: /^07:/ }).first().click();
  await expect(page.getByText("W kierunku:").last()).toBeVisible();
  expect(city.journal.findLast(({ path }) => path.includes("/buses/route/"))?.query).toContain(
    "ignore_calendar=1",
  );
  const end = page.getByText("W kierunku:").last().locator("..");
  const before = await end.innerText();
  await page.getByRole("button", { name: "Zmień kierunek" }).click();
  await expect(end).not.toHaveText(before);
  await page.keyboard.press("Escape");
  await expect(page.getByRole("button", { name: "Jutro" })).toHaveAttribute("aria-pressed", "true");
  // The next morning, the timetable is still that of the chosen day.
  await leaveFor(page, 0, () => page.clock.fastForward(20 * 3_600_000));
  await expect(page.getByRole("button", { name: "Dzisiaj" })).toHaveAttribute("aria-pressed", "true");
});

test("a line's timetable has its buses also if the line names its trips otherwise", async ({ page }) => {
  await page.route("**/buses/route/110?*", async (route) => {
    const response = await route.fetch();
    const line = await response.json();
    const trips = line.trips.map(([id, ...others]: unknown[]) => [`T${id}`, ...others]);
    await route.fulfill({ response, json: { ...line, trips } });
  });
  await page.getByRole("button", { name: "Lista linii" }).click();
  await page.getByRole("button", { name: "110", exact: true }).click();
  await page.getByRole("button", { name: /^z: / }).first().click();
  await page.getByRole("button", { name: /^3\. / }).click();
  await expect(page.getByRole("button", { name: /^20:/ }).first()).toBeVisible();
});

test("a removed favourite keeps its place until the list is left", async ({ page }) => {
  await page.getByRole("button", { name: "Ulubione" }).click();
  await expect(page.getByText("Nic nie znaleziono")).toBeVisible();
  await page.getByRole("tab", { name: "Najbliższe" }).click();
  await page.getByRole("button", { name: "Dodaj do ulubionych" }).first().dblclick({ delay: 40 });
  await page.getByRole("tab", { name: "Ulubione" }).click();
  await page.getByRole("button", { name: "Usuń z ulubionych" }).click();
  await expect(page.getByRole("button", { name: "Dodaj do ulubionych" })).toBeVisible();
  await page.getByRole("tab", { name: "Ulubione" }).click();
  await expect(page.getByText("Nic nie znaleziono")).toBeVisible();
});

test("a favourite that the city has given up leaves room for another", async ({ page }) => {
  const KEY = "plain:BusStopsFavorites";
  const gone = Array.from({ length: 9 }, (_, index) => `gone ${index}`);
  await page.evaluate(([key, ids]) => localStorage.setItem(key, ids), [
    KEY,
    JSON.stringify(["32671", ...gone]),
  ] as const);
  await openStopsAround(page);
  await page.getByRole("button", { name: "Dodaj do ulubionych" }).first().click();
  await expect
    .poll(() => page.evaluate((key) => localStorage.getItem(key), KEY))
    .toBe(JSON.stringify(["32671", ...gone.slice(1), "31473"]));
});

for (const { list, path, entry } of [
  { list: "Lista linii", path: "routes", entry: "110" },
  { list: "Lista przystanków", path: "stops", entry: "Agatowa" },
])
  test(`a list that failed to load is asked for again when it is opened again: ${list}`, async ({
    page,
    city,
  }) => {
    city.faults.push({ path: `/api/transport/buses/${path}`, status: 404 });
    await page.getByRole("button", { name: list }).click();
    await expect(page.getByRole("alert")).toBeVisible();
    city.faults = [];
    await page.keyboard.press("Escape");
    await page.getByRole("button", { name: list }).click();
    await expect(page.getByRole("button", { name: entry, exact: true })).toBeVisible();
  });
