import type { City } from "../city/city";
import { expect, press, settled, test } from "./city";

test.use({ permissions: ["geolocation"], geolocation: { latitude: 54.612, longitude: 17.018 } });

/** A parking place with free spaces. */
function placeWithRoom({ parking }: City) {
  const place = parking.places.find(({ spaces }) => spaces.length > 2 && spaces.some(({ isFree }) => isFree));
  if (!place) throw new Error("There is no room in the city.");
  return place;
}

test.beforeEach(async ({ page, open, city }) => {
  city.parking.isBusy = false;
  await page.clock.install();
  await open({ at: "/?open=Transport&page=-1" });
  await page.getByRole("button", { name: /OzN/ }).click();
});

test("a driver is led to a free place, and to another one when it is taken", async ({ page, city }) => {
  const { street, spaces } = placeWithRoom(city);
  const field = page.getByRole("textbox", { name: "Adres, parking" });
  await field.fill(street.split(" ")[1] ?? "");
  const lookUp = city.hold("/nominatim/search");
  await page.getByRole("button", { name: street }).first().click();
  const bar = page.getByRole("button", { name: new RegExp(`^\\d/${spaces.length} ?${street}`) });
  await expect(bar).toContainText("Odległość");
  // The typed text is still being looked up, but the result no longer opens anything.
  lookUp();
  await settled(page);
  const stored = await page.evaluate(() => Object.keys(localStorage));
  expect(stored.filter((key) => key.includes("ParkingPlacesSearchHistory"))).toEqual([]);

  await bar.click();
  await press(page, "Nawiguj do miejsca");
  const [maps] = await Promise.all([
    page.waitForEvent("popup"),
    page.getByRole("button", { name: "Google Maps" }).click(),
  ]);
  expect(new URL(maps.url()).searchParams.get("destination")).toBe(`${street}, Morvik, Poland`);
  await maps.close();
  const drive = async () => {
    await press(page, "Nawiguj do miejsca");
    await page.getByRole("button", { name: "Pozostań przy nawigacji w aplikacji" }).click();
  };
  const body = { itineraries: [{ legs: null }] };
  city.faults.push({ path: "/api/transport/cars/planner", status: 200, body, times: 1 });
  await drive();
  await expect(page.getByRole("alertdialog")).toContainText("Nie udało się wyznaczyć trasy");
  await page.getByRole("button", { name: "OK" }).click();
  await page.clock.runFor(100);
  // The driver may go on searching until the way is there. Then the map shows it.
  const way = city.hold("/api/transport/cars/planner");
  await drive();
  await page.keyboard.press("Escape");
  await field.click();
  way();
  await expect(page.getByRole("button", { name: /Drogą/ })).toBeVisible();
  city.faults.push({ path: "/api/transport/parkings/update", status: 500, times: 1 });
  await page.clock.runFor(10_000);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);

  city.parking.fillTarget();
  await page.clock.runFor(10_000);
  const question = page.getByRole("alertdialog", { name: "Tryb nawigacji" });
  await expect(question).toContainText("Wskazane miejsce zostało zajęte");
  await question.getByRole("button").last().click();
  await page.clock.runFor(100);
  await expect(bar).toHaveCount(0);
  await expect(page.getByRole("button", { name: /Drogą/ })).toBeVisible();

  await page.keyboard.press("Escape");
  await expect(question).toContainText("Przerwać nawigację");
  await question.getByRole("button").last().click();
  await page.clock.runFor(100);
  await expect(field).toBeVisible();
});

test("the details of a place that has gone don't open for the next one", async ({ page, city }) => {
  const { id, street } = placeWithRoom(city);
  const title = page.getByRole("heading", { name: "Szczegóły parkingu" });
  await page.getByRole("textbox", { name: "Adres, parking" }).click();
  await page.getByRole("button", { name: street }).first().click();
  await page.getByRole("button", { name: new RegExp(`${street}.*Odległość`) }).dblclick({ delay: 40 });
  await expect(title).toBeVisible();
  const body = { key: "next", thingsboard: [{ id, delete: true }] };
  city.faults.push({ path: "/api/transport/parkings/update", status: 200, body, times: 1 });
  await page.clock.runFor(10_000);
  await expect(title).toHaveCount(0);
  await page
    .getByRole("button", { name: /, \d\/\d$/ })
    .first()
    .press("Enter");
  await expect(page.getByRole("button", { name: /Odległość/ })).toBeVisible();
  await expect(title).toHaveCount(0);
});

test("a message that comes while the user types stays until it is closed", async ({ page, city }) => {
  await expect(page.getByRole("button", { name: "Zaktualizować" })).toBeVisible();
  let fail = () => {};
  const failure = new Promise<void>((done) => {
    fail = done;
  });
  city.faults.push({ path: "/api/transport/parkings", status: 404, until: failure });
  await page.getByRole("button", { name: "Zaktualizować" }).click();
  const field = page.getByRole("textbox", { name: "Adres, parking" });
  await field.fill("Lip");
  fail();
  const message = page.getByRole("alertdialog");
  await expect(message).toContainText("Błąd pobierania danych");
  await settled(page);
  expect(city.received("/nominatim/search.php")).toEqual([]);
  await message.getByRole("button").click();
  await page.clock.runFor(100);
  await expect(field).toHaveValue("Lip");
});

test("an address leads the map there and is remembered; only the button applies a filter", async ({
  page,
  city,
}) => {
  const field = page.getByRole("textbox", { name: "Adres, parking" });
  await field.fill("Lipowa 5");
  await field.blur();
  await expect(page.getByRole("button", { name: "Lipowa 5", exact: true })).toBeVisible();
  await page.getByRole("button", { name: "Filtry" }).click();
  await page.getByRole("checkbox").click();
  await page.keyboard.press("Escape");
  const taken = city.parking.places.find(
    ({ spaces }) => spaces.length && spaces.every(({ isFree }) => !isFree),
  );
  await expect(page.getByRole("button", { name: taken?.street })).toBeVisible();
  await page.getByRole("button", { name: "Filtry" }).click();
  await page.getByRole("checkbox").click();
  await press(page, "ZASTOSUJ FILTRY");
  await expect(page.getByRole("button", { name: taken?.street })).toHaveCount(0);

  await page.keyboard.press("Escape");
  await expect(page.getByRole("button", { name: "Lipowa 5", exact: true })).toBeVisible();

  // The grid covers the places, so nothing is updated.
  await page.keyboard.press("Escape");
  await expect(page.getByRole("button", { name: "Live mapa" })).toBeVisible();
  await settled(page);
  const asked = city.received("/api/transport/parkings/update").length;
  await page.clock.runFor(30_000);
  await settled(page);
  expect(city.received("/api/transport/parkings/update")).toHaveLength(asked);
});

test("the nearest places are those around the driver's current position", async ({ page }) => {
  const field = page.getByRole("textbox", { name: "Adres, parking" });
  const nearest = page.getByRole("button", { name: /^\d\/\d.*Odległość/ }).first();
  await field.click();
  const before = String(await nearest.textContent());
  await page.context().setGeolocation({ latitude: 54.58, longitude: 17.05 });
  await page.keyboard.press("Escape");
  await field.blur();
  await field.click();
  await expect(nearest).not.toHaveText(before);

  // The driver goes on with the map open.
  const street = /^\d\/\d(.*)Odległość/.exec(String(await nearest.textContent()))?.[1] ?? "";
  await nearest.click();
  const away = await nearest.textContent();
  await page.context().setGeolocation({ latitude: 54.6, longitude: 17.05 });
  await page.keyboard.press("Escape");
  await page.getByRole("button", { name: `${street}, ` }).press("Enter");
  await expect(nearest).toContainText(street);
  await expect(nearest).not.toHaveText(String(away));
});
