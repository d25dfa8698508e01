import type { Page } from "@playwright/test";
import { expect, settled, test } from "./city";

test.use({ permissions: ["geolocation"], geolocation: { latitude: 54.612, longitude: 17.018 } });

const PLANNER = "/api/transport/cars/planner";
const SEARCH = "/nominatim/search.php";
const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });
const field = (page: Page, name: string) => page.getByRole("textbox", { name });
const ways = (page: Page) => page.getByRole("button", { name: /^\d\d:\d\d – \d\d:\d\d/ });

async function openPlanner(page: Page, from: "buses" | "rentals" = "buses") {
  await button(page, from === "buses" ? "Live mapa" : "Transport współdzielony").click();
  await button(page, from === "buses" ? "Planer podróży" : "Dokąd jedziemy?").click();
  await expect(field(page, "Dokąd jedziemy?")).toBeVisible();
}

const queryOf = (body: Record<string, unknown> | undefined) =>
  Buffer.from(String(body?.params), "base64").toString();

test("with one press, the planner shows the ways home, on the map and step by step", async ({
  page,
  open,
  city,
}) => {
  await page.setViewportSize({ width: 320, height: 560 });
  await open({ at: "/?open=Transport" });
  await openPlanner(page);
  await button(page, /^Dom/).click();
  // A typed address counts more than a position that is found later.
  const position = city.hold("/nominatim/reverse.php");
  await button(page, "Aktualna lokalizacja").click();
  await field(page, "Wybierz lub wpisz adres domu").fill("Szkolna 5");
  await page.keyboard.press("Enter");
  position();
  // The second tap must not press an entry of the list that has changed meanwhile.
  await button(page, /^5, Ulica Szkolna/).dblclick({ delay: 40 });
  await button(page, "ZAPISZ").click();

  // The back button ends the wait for an answer.
  const answer = city.hold(PLANNER);
  await button(page, /^Dom, 5, Ulica Szkolna/).click();
  await expect.poll(() => city.received(PLANNER).length).toBe(1);
  await page.keyboard.press("Escape");
  await button(page, /^Dom, 5, Ulica Szkolna/).click();
  answer();
  await expect(ways(page).first()).toBeVisible();
  expect(queryOf(city.received(PLANNER)[0]?.body)).toMatch(
    /^\?fromPlace=54\.612,17\.018&toPlace=[\d.]+,[\d.]+&locale=pl&numItineraries=10&maxWalkDistance=4000&transitAllowed=true&rentingAllowed=false$/,
  );
  await expect(ways(page).first()).toHaveAccessibleName(/, Pieszo \d+ min, Linia \d+ \d+ min/);
  await ways(page).first().click();
  await button(page, "Planer podróży").press("Enter");
  await button(page, /przystan/).click();
  await expect(page.getByText("Całkowity szacunkowy koszt przejazdu:")).toBeInViewport({ ratio: 0.9 });

  // The back button undoes one step at a time: the details, the map, the ways, the planner.
  await page.keyboard.press("Escape");
  await page.keyboard.press("Escape");
  await expect(ways(page).first()).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(button(page, /^Dom, 5, Ulica Szkolna/)).toBeVisible();
  await expect(page.getByText("Historia wyszukiwania:")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(field(page, "Dokąd jedziemy?")).toHaveCount(0);
});

test("messages say what can't be found or reached, and typed texts stay", async ({ page, open, city }) => {
  await open({ at: "/?open=Transport" });
  await openPlanner(page, "rentals");
  const to = field(page, "Dokąd jedziemy?");
  const said = async (text: string) => {
    await expect(page.getByRole("alertdialog")).toContainText(text);
    await button(page, "OK").click();
  };
  await to.fill("Stara Huta");
  await to.press("Enter");
  await said("wykracza poza obszar");
  await expect(to).toHaveValue("Stara Huta");

  await to.fill("Żeglarska 3");
  city.faults.push({ path: PLANNER, status: 404 });
  await to.press("Enter");
  await said("Błąd pobierania danych");
  await expect(to).toHaveValue(/^3, Ulica Żeglarska/);
  city.faults = [{ path: PLANNER, status: 200, body: { itineraries: [] } }];
  await to.press("Enter");
  await said("Nie udało się wyznaczyć trasy");

  city.faults = [];
  await button(page, "Filtry").last().click();
  await page.getByRole("checkbox", { name: "Komunikacja miejska" }).click();
  await button(page, "ZASTOSUJ FILTRY").click();
  await to.press("Enter");
  await expect(ways(page).first()).toBeVisible();
  expect(queryOf(city.received(PLANNER).at(-1)?.body)).toMatch(
    /&vehicleTypesAllowed=KICKSCOOTER&maxWalkDistance=4000&transitAllowed=false$/,
  );
  await ways(page).last().click();
  await button(page, "Planer podróży").press("Enter");
  await expect(button(page, "Otwórz aplikację operatora")).toBeVisible();

  await page.keyboard.press("Escape");
  await page.keyboard.press("Escape");
  await button(page, "Filtry").last().click();
  for (let types = 5; types > 0; types--) await page.getByRole("checkbox", { checked: true }).first().click();
  await button(page, "WYCZYŚĆ FILTRY").click();
  await expect.poll(() => queryOf(city.received(PLANNER).at(-1)?.body)).toMatch(/=10&maxWalkDistance=4000$/);
  await expect(ways(page).first()).toBeVisible();
});

test("the place on the map is the one that is saved", async ({ page, open, city }) => {
  await open({ at: "/?open=Transport" });
  await openPlanner(page);
  await field(page, "Dokąd jedziemy?").click();
  await button(page, "Wybierz na mapie").click();
  await expect(page.getByText(/^24, Rynek/)).toBeVisible();
  const release = city.hold("/nominatim/reverse.php");
  const map = page.getByRole("region", { name: "Wybierz na mapie" });
  await map.hover();
  await page.mouse.down();
  await page.mouse.move(100, 300, { steps: 5 });
  await page.mouse.up();
  await expect(page.getByText(/^24, Rynek/)).toHaveCount(0);
  await expect(button(page, "ZAPISZ")).toHaveCount(0);
  release();
  await expect(button(page, "ZAPISZ")).toBeVisible();

  // A late answer must not name a place from which the map has moved on.
  let answer = () => {};
  const late = new Promise<void>((done) => {
    answer = done;
  });
  city.faults.push({ path: "/nominatim/reverse.php", until: late, times: 1 });
  const asked = () => city.received("/nominatim/reverse.php").length;
  for (const _ of ["to a place whose name comes late", "on from there"]) {
    const before = asked();
    await map.hover();
    await page.mouse.down();
    await page.mouse.move(100, 300, { steps: 5 });
    await page.mouse.up();
    // On a busy machine, the map rests more than once on its way.
    await expect.poll(asked).toBeGreaterThan(before);
  }
  await expect(button(page, "ZAPISZ")).toBeVisible();
  answer();
  await settled(page);
  await button(page, "ZAPISZ").click();
  await expect(field(page, "Dokąd jedziemy?")).not.toHaveValue(/^24, Rynek/);
  await expect(field(page, "Dokąd jedziemy?")).not.toHaveValue("");
  expect(city.received(SEARCH)).toHaveLength(0);
});
