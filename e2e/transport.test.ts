import type { Page } from "@playwright/test";
import { DateTime } from "luxon";
import { expect, settled, test } from "./city";

test.use({ permissions: ["geolocation"], geolocation: { latitude: 54.612, longitude: 17.018 } });

test("the grid opens over a page, and the back button and the arrow lead the same way out", async ({
  page,
  open,
}) => {
  await open({ at: "/?open=Transport&page=-1" });
  const cell = (name: string) => page.getByRole("button", { name, exact: true });
  const title = page.getByRole("heading");
  await expect(title).toHaveText("Transport");
  await cell("Lista przystanków").click();
  await expect(title).toHaveText("Lista przystanków");
  await expect(cell("Ulubione")).toHaveCount(0);

  await page.keyboard.press("Escape");
  await expect(cell("Lista przystanków")).toHaveAttribute("aria-current", "true");
  await cell("Live mapa").click();
  await page.getByRole("button", { name: "Wróć" }).click();
  await expect(cell("Live mapa")).toHaveAttribute("aria-current", "true");
  await page.evaluate(() => window.phone?.open?.("Transport", { page: 1, page_set_time: Date.now() }));
  await expect(cell("Lista linii")).toHaveAttribute("aria-current", "true");
  await page.keyboard.press("Escape");
  await expect(cell("Lista linii")).toHaveCount(0);
});

test("a page for developers shows the phone's position, or why there is none", async ({ page, open }) => {
  // As if the page had been switched on in the code.
  await page.route("**/*.js", async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replace("transportGPStest:!1", "transportGPStest:!0");
    await route.fulfill({ response, body });
  });
  await open({ at: "/?open=Transport&page=-1" });
  await page.getByRole("button", { name: "gps test" }).click();
  await page.getByRole("button", { name: "Settings" }).click();
  await page.getByRole("textbox", { name: "maximumAge for Single, ms" }).fill("1500abc");
  await page.getByRole("button", { name: "OK" }).click();
  const locate = page.getByRole("button", { name: "Single Locate" });
  await locate.click();
  await expect(page.getByText("S: 54.612, 17.018, 0, A: 1500")).toBeVisible();
  await page.context().clearPermissions();
  await locate.click();
  await expect(page.getByText("S: Permissions fail #2")).toBeVisible();
});

/** What opens takes the focus. A key that is pressed before that would go to it, and not to the marker that it is for. */
async function openMap(page: Page) {
  await page.getByRole("button", { name: "Live mapa" }).click();
  await expect(page.getByRole("heading", { name: "Live mapa" })).toBeFocused();
}

test.describe("the live map", () => {
  // At night, hardly anything drives.
  test.beforeEach(async ({ page, city }) => {
    const noon = "2026-03-10T12:00:00";
    city.buses.now = () => DateTime.fromISO(noon);
    await page.clock.install({ time: new Date(noon) });
  });

  test("a vehicle leads to its trip, and back undoes one step at a time", async ({ page, open, city }) => {
    await open({ at: "/?open=Transport" });
    await openMap(page);
    await page
      .getByRole("button", { name: /^Linia / })
      .last()
      .press("Enter");
    const showTrip = page.getByRole("button", { name: "Pokaż trasę" });
    const tripStops = page.getByRole("button", { name: /^\d+\. / });

    city.faults.push({ path: "/api/transport/buses/route/", status: 404 });
    await showTrip.click();
    await page.getByRole("button", { name: "OK" }).click();
    await expect(showTrip).toBeVisible();
    city.faults = [];

    await showTrip.click();
    await expect(tripStops.first()).toBeAttached();
    await expect(page.getByRole("button", { name: /^Linia /, expanded: false })).toBeFocused();
    await page.clock.runFor(1000);
    const lastInView = () => tripStops.last().getAttribute("aria-label");
    const before = await lastInView();
    await tripStops.last().press("Enter");
    await expect(page.getByRole("button", { name: "Najbliższe odjazdy" })).toBeVisible();
    await page.clock.runFor(1000);
    const farther = await lastInView();
    expect(farther).not.toBe(before);
    await page.keyboard.press("Escape");
    await expect(page.getByRole("button", { name: "Najbliższe odjazdy" })).toHaveCount(0);
    // The map stays where the user has moved it.
    await page.clock.runFor(1000);
    expect(await lastInView()).toBe(farther);
    await page.keyboard.press("Escape");
    await expect(showTrip).toBeVisible();
    // A vehicle that has ended its trip isn't live any more.
    const live = page.getByText(/^(Zgodnie z rozkładem|Opoźnienie|Przyspieszenie)$/);
    await expect(live).toBeVisible();
    const body = { fields: [], buses: [] };
    city.faults.push({ path: "/api/transport/buses/gps-positions", status: 200, body });
    await page.clock.runFor(20_000);
    await expect(live).toHaveCount(0);
    await page.keyboard.press("Escape");
    await expect(page.getByRole("button", { name: "Planer podróży" })).toBeVisible();
  });

  test("a late answer doesn't open what was closed meanwhile, and lost positions show no message", async ({
    page,
    open,
    city,
  }) => {
    await open({ at: "/?open=Transport" });
    await openMap(page);
    const vehicle = page.getByRole("button", { name: /^Linia / }).first();
    await vehicle.press("Enter");
    const release = city.hold("/api/transport/buses/route/");
    const showTrip = page.getByRole("button", { name: "Pokaż trasę" });
    await showTrip.click();
    await expect.poll(() => city.journal.filter(({ path }) => path.includes("/buses/route/")).length).toBe(1);
    await page.keyboard.press("Escape");
    await expect(page.getByRole("progressbar")).toHaveCount(0);
    release();
    await settled(page);
    await expect(showTrip).toBeVisible();
    await page.keyboard.press("Escape");
    city.faults.push({ path: "/api/transport/buses/gps-positions", status: 500 });
    await expect(page.getByRole("button", { name: "Planer podróży" })).toBeVisible();
    await expect(page.getByRole("button", { name: /^\d+\. / })).toHaveCount(0);
    await expect(page.getByRole("alertdialog")).toHaveCount(0);
  });

  test("favourites that the city doesn't know any more leave all stops on the map", async ({
    page,
    open,
  }) => {
    await page.addInitScript(() => localStorage.setItem("plain:BusStopsFavorites", '["gone"]'));
    await open({ at: "/?open=Transport" });
    await openMap(page);
    const onlyFavourites = page.getByRole("button", { name: "Ulubione", exact: true });
    await onlyFavourites.click();
    await page.getByRole("alertdialog").getByRole("button", { name: "OK" }).click();
    await expect(onlyFavourites).toHaveAttribute("aria-pressed", "false");
    await page.getByRole("button", { name: "Planer podróży" }).click();
  });

  test("while only favourites are on the map, taking one out brings back no others", async ({
    page,
    open,
    city,
  }) => {
    await page.addInitScript(() => localStorage.setItem("plain:BusStopsFavorites", '["31473","32671"]'));
    await open({ at: "/?open=Transport" });
    await openMap(page);
    const onlyFavourites = page.getByRole("button", { name: "Ulubione", exact: true });
    await onlyFavourites.click();
    await page.getByRole("button", { name: "Narcyzowa" }).press("Enter");
    await page.getByRole("button", { name: "Wszystkie linie i odjazdy" }).click();
    const release = city.hold("/api/transport/buses/stops-on-map");
    await page.getByRole("button", { name: "Usuń z ulubionych" }).click();
    const star = page.getByRole("button", { name: "Dodaj do ulubionych" });
    await expect(star).toBeVisible();
    await page.keyboard.press("Escape");
    await expect(star).toHaveCount(0);
    await page.keyboard.press("Escape");
    await expect(onlyFavourites).toHaveAttribute("aria-pressed", "true");
    // Others would be drawn by then.
    await page.waitForTimeout(1000);
    await expect(page.getByRole("button", { name: /^Przystanki: \d+$/ })).toHaveCount(0);
    release();
    await expect(page.getByRole("button", { name: "Narcyzowa" })).toHaveCount(0);
    await expect(page.getByRole("button", { name: "Rynek / Aleja Wschodnia" })).toBeVisible();
  });
});
