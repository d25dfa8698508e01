import type { Page } from "@playwright/test";
import { dashboard, expect, press, settled, test } from "./city";
import { addPhoto } from "./photos";

const pupil = { as: "maja@morvik.example", stored: { PIN: "" } };
const said = (page: Page, text: string | RegExp) => page.getByRole("alertdialog").getByText(text);

test.beforeEach(({ city }) => {
  const [maja] = city.people.residents.filter(({ email }) => email === pupil.as);
  if (maja) maja.person.pin = "2468";
});

test("a pupil proposes a tree with three photos, and it stays one proposal when a photo fails", async ({
  page,
  city,
  open,
}) => {
  await page.clock.install();
  await open({ ...pupil, at: "/?open=PlantTree&mode=add" });
  await press(page, "DALEJ");
  await expect(said(page, "Proszę wskazać miejsce nasadzenia.")).toBeVisible();
  await press(page, "OK");
  await page.getByRole("region", { name: "Mapa propozycji" }).click({ position: { x: 195, y: 380 } });
  await expect(page.getByText(/województwo nadmorskie/)).toBeVisible();
  // Going back a step shows the map as it was left.
  const tree = page.getByRole("button", { name: "Posadź drzewo" });
  const before = await tree.boundingBox();
  await press(page, "Przybliżyć");
  await expect.poll(() => tree.boundingBox()).not.toEqual(before);
  const place = await tree.boundingBox();
  await press(page, "DALEJ");
  await press(page, "WSTECZ");
  await expect.poll(() => tree.boundingBox()).toEqual(place);
  await press(page, "DALEJ");
  for (const number of [1, 2, 3]) await addPhoto(page, "Dodaj zdjęcie", number);
  await press(page, "DALEJ");
  await page.getByLabel("Opis miejsca").fill("Na przystanku nie ma cienia.");
  await page.getByRole("checkbox").click();

  // Opening another tab changes nothing in the form.
  await page.getByRole("tab", { name: "Q&A" }).click();
  await page.getByRole("tab", { name: "Posadź drzewo" }).click();
  await expect(page.getByLabel("Opis miejsca")).toHaveValue("Na przystanku nie ma cienia.");

  const count = city.trees.all.length;
  city.faults.push({ path: "/api/plants/add_picture", status: 500, times: 1 });
  await press(page, "DALEJ");
  await expect(said(page, /^Wystąpił błąd/)).toBeVisible();
  await press(page, "OK");
  city.faults.push({ path: "/api/plants/add_picture", answerLost: true, times: 1 });
  await press(page, "DALEJ");
  await expect.poll(() => city.trees.all.at(-1)?.thumbs).toHaveLength(2);
  await page.clock.runFor(31_000);
  await expect(page.getByText("Zgłoszenie propozycji nasadzenia zostało przesłane!")).toBeVisible();
  expect(city.trees.all).toHaveLength(count + 1);
  expect(city.trees.all.at(-1)).toMatchObject({ text: "Na przystanku nie ma cienia." });
  const photos = city.trees.all.at(-1)?.thumbs.map((path) => city.uploads.get(path)?.toString("base64"));
  expect(photos).toHaveLength(3);
  expect(new Set(photos).size, "different photos").toBe(3);

  // The list ends, even if the city sends the same page again and again.
  await press(page, "POWRÓT");
  await settled(page);
  const { id, lat, lng, address } = city.trees.all.at(-1) ?? {};
  city.faults.push({ path: "/api/plants/list", status: 200, body: { plants: [{ id, lat, lng, address }] } });
  await page.getByRole("tab", { name: "Moje propozycje" }).click();
  await expect(page.getByRole("button", { name: /Ilość głosów: 0$/ })).toBeVisible();
  await settled(page);
  const pages = city.received("/api/plants/list").filter(({ query }) => query.includes("my=1"));
  expect(pages).toHaveLength(2);
});

test("a proposal that got lost isn't taken for another pupil's at the same address", async ({
  page,
  city,
  open,
}) => {
  await page.clock.install();
  const address = "Wały Miejskie 135";
  const found = await page.request.get(`${city.url}/nominatim/search.php?q=${address}`);
  const [house] = Object.values<{ lat: string; lon: string }>(await found.json());
  const [other] = city.trees.all;
  if (other && house)
    city.trees.all.push({ ...other, id: city.trees.all.length + 1, lat: house.lat, lng: house.lon });
  await open({ ...pupil, at: "/?open=PlantTree&mode=add" });
  const field = page.getByRole("textbox", { name: "Wpisz adres" });
  await field.fill(address);
  await field.press("Enter");
  await expect(page.getByText(/Wały Miejskie.*województwo nadmorskie/)).toBeVisible();
  await press(page, "DALEJ");
  await press(page, "DALEJ");
  await page.getByLabel("Opis miejsca").fill("Na przystanku nie ma cienia.");
  await page.getByRole("checkbox").click();
  city.faults.push({ path: "/api/plants/make", status: 500, times: 1 });
  await press(page, "DALEJ");
  await expect(said(page, /^Wystąpił błąd/)).toBeVisible();
  await press(page, "OK");
  await press(page, "DALEJ");
  await expect(page.getByText("Zgłoszenie propozycji nasadzenia zostało przesłane!")).toBeVisible();
  expect(city.trees.all.at(-1)).toMatchObject({ text: "Na przystanku nie ma cienia." });
});

test("a vote counts once, also when its answer is lost", async ({ page, city, open }) => {
  await page.clock.install();
  const [tree] = city.trees.all.filter(({ author }) => author === 0);
  if (!tree) throw new Error("Nobody else has proposed a tree");
  const votes = tree.votes;
  await open({ ...pupil, at: `/?open=PlantTreeItemView&id=${tree.id}` });
  city.faults.push({ path: "/api/plants/vote", answerLost: true, times: 1 });
  await press(page, "Oddaj głos!");
  await expect.poll(() => tree.votes).toBe(votes + 1);
  await page.clock.runFor(31_000);
  await expect(page.getByRole("button", { name: "Głos został oddany!" })).toBeVisible();
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
  expect(tree.votes).toBe(votes + 1);
});

test("other residents read that they can't take part", async ({ page, open }) => {
  await page.clock.install();
  await open({ as: "piotr@morvik.example", stored: { PIN: "" }, at: "/?open=PlantTree&mode=list" });
  await expect(page.getByRole("alert")).toHaveText(/skierowany jest wyłącznie do uczniów/);
});

test("if the screen is left before a place's address comes, its failure shows no message", async ({
  page,
  city,
  open,
}) => {
  const geocoder = "/nominatim/reverse.php";
  let answer = () => {};
  const left = new Promise<void>((done) => (answer = done));
  city.faults = [{ path: geocoder, status: 500, until: left }];
  await open({ ...pupil, at: "/?open=PlantTree&mode=add" });
  await page.getByRole("region", { name: "Mapa propozycji" }).click({ position: { x: 195, y: 380 } });
  await expect.poll(() => city.received(geocoder).length).toBe(1);
  await page.keyboard.press("Escape");
  await expect(dashboard(page)).toBeVisible();
  answer();
  await expect.poll(() => city.received(geocoder).length).toBe(3);
  await settled(page);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
});

test("without touching the map, proposals are found in a list and a place is given as an address", async ({
  page,
  context,
  open,
}) => {
  await context.grantPermissions(["geolocation"]);
  await context.setGeolocation({ latitude: 54.612, longitude: 17.018 });
  await open({ ...pupil, at: "/?open=PlantTree&mode=map" });
  await page.getByRole("tab", { name: "Lista" }).click();
  await page
    .getByRole("button", { name: /^Drzewo \d+.*Odległość/ })
    .first()
    .click();
  await expect(page.getByText("Ilość głosów:")).toBeVisible();
  await page.keyboard.press("Escape");

  await page.getByRole("tab", { name: "Posadź drzewo" }).click();
  const field = page.getByRole("textbox", { name: "Wpisz adres" });
  await field.fill("Wały Miejskie 135");
  await field.press("Enter");
  await expect(page.getByText(/Wały Miejskie.*województwo nadmorskie/)).toBeVisible();
  await press(page, "DALEJ");
  await expect(page.getByRole("button", { name: "Dodaj zdjęcie" })).toBeVisible();
});
