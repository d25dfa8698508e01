import type { Page } from "@playwright/test";
import { expect, leaveFor, press, settled, test } from "./city";

test.use({ permissions: ["geolocation"], geolocation: { latitude: 54.612, longitude: 17.018 } });

const list = "/api/partners/listex";
const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });
const openForm = (page: Page) => button(page, "Filtry").last().press("Enter");

async function choose(page: Page, field: string, value: string) {
  await page.getByRole("combobox", { name: field }).click();
  await page.getByRole("option", { name: value, exact: true }).click();
}

test("a partner is found by a filter, gets a star, and is found again by that", async ({
  page,
  city,
  open,
}) => {
  const asked = () => new URLSearchParams(city.received(list).at(-1)?.query);
  await page.clock.install({ time: new Date("2026-06-05T23:30:00") });
  await open({ at: "/?open=Cards&mode=list" });
  await expect(button(page, /^Muzeum Bursztyn/)).toBeAttached();
  await openForm(page);
  await page.getByLabel("Nazwa...").fill(" ryb ");
  await choose(page, "Kategoria", "Gastonomia");
  await press(page, "FILTRUJ");
  await expect(button(page, /^Muzeum Bursztyn/)).toHaveCount(0);
  expect([asked().get("query"), asked().get("category")]).toEqual(["ryb", "6"]);

  await button(page, /^Restauracja Mewa/).click();
  await expect(page.getByText("OTWARTE TERAZ")).toBeVisible();
  await expect(page.getByText(/^Odległość: \d+ km/)).toBeVisible();
  await button(page, "MAPA").click();
  await expect(page.getByText("OTWARTE TERAZ")).toHaveCount(0);
  await page.keyboard.press("Escape");
  await expect(page.getByText("OTWARTE TERAZ")).toBeVisible();
  await button(page, "Dodaj do ulunionych").click();
  await expect(button(page, "Usun z ulunionych")).toBeVisible();
  const before = city.received(list).length;
  await button(page, "Wróć").last().click();
  await settled(page);
  expect(city.received(list)).toHaveLength(before);

  await button(page, "ryb").click();
  await openForm(page);
  await expect(page.getByLabel("Nazwa...")).toHaveValue("");
  await choose(page, "Sortuj", "Ulubione");
  await press(page, "FILTRUJ");
  await expect(button(page, /^Restauracja Bursztyn/)).toHaveCount(0);
  await expect(button(page, /^Restauracja Mewa/)).toBeVisible();
});

test("a map that was opened from a partner's page leads back there, also for who came by the map", async ({
  page,
  open,
}) => {
  await open({ at: "/?open=Cards&mode=discounts" });
  await button(page, /Restauracja Bursztyn/i)
    .first()
    .click();
  await button(page, "Pokaż na mapie").click();
  await button(page, "Zamknij").click();
  await button(page, "MAPA").click();
  await expect(page.getByText("Opis partnera")).toHaveCount(0);
  await page.keyboard.press("Escape");
  await expect(page.getByText("Opis partnera")).toBeVisible();
});

test("who doesn't share the own location is told so once for each partner", async ({
  page,
  context,
  open,
}) => {
  await context.clearPermissions();
  await page.clock.install();
  await open({ at: "/?open=Cards&mode=list" });
  await button(page, /^Restauracja Bursztyn/).click();
  await expect(page.getByRole("alertdialog")).toContainText("lokalizacji");
  await press(page, "OK");
  await button(page, "MAPA").click();
  await button(page, "Zamknij").click();
  await expect(page.getByText("Opis partnera")).toBeVisible();
  await page.clock.runFor(1000);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
});

test("a word that is changed or removed in the filter's field no longer filters", async ({ page, open }) => {
  await page.clock.install();
  await open({ at: "/?open=Cards&mode=list" });
  for (const [word, found] of [
    ["Muzeum", /^Muzeum/],
    ["Mewa", /^Restauracja Mewa/],
    ["", /^Restauracja Bursztyn/],
  ] as const) {
    await openForm(page);
    await page.getByLabel("Nazwa...").fill(word);
    await press(page, "FILTRUJ");
    await expect(button(page, found).first()).toBeInViewport();
  }
});

test("a partner on the map shows in a sheet, which the back button folds", async ({ page, city, open }) => {
  await page.clock.install();
  await open({ at: "/?open=Cards&mode=map" });
  await button(page, "Filtry").nth(1).click();
  await page.getByLabel("Nazwa...").fill("Galeria");
  await choose(page, "Dzielnica", "Stare Miasto");
  await press(page, "FILTRUJ");
  const marker = page.getByRole("button", { name: /^Galeria / }).first();
  const group = page.getByRole("button", { name: /^Partnerzy: \d$/ }).first();
  await expect(async () => {
    // It may have split already.
    if (await group.count()) await group.press("Enter", { timeout: 1000 });
    await expect(marker).toBeAttached({ timeout: 2000 });
  }).toPass();
  const name = String(await marker.getAttribute("aria-label"));
  city.faults.push({ path: "/api/partners/", status: 400, body: { message: { content: "Przerwa" } } });
  await marker.press("Enter");
  await expect(button(page, "SPRÓBUJ PONOWNIE")).toBeInViewport({ ratio: 1 });
  city.faults = [];
  await press(page, "SPRÓBUJ PONOWNIE");
  const sheet = page.getByRole("button", { name, expanded: false });
  await expect(sheet).toBeVisible();
  await sheet.press("Enter");
  await expect(page.getByText("Opis partnera")).toBeInViewport();
  await page.keyboard.press("Escape");
  await expect(page.getByText("Opis partnera")).not.toBeInViewport();
  await expect(sheet).toBeVisible();
  // On a low screen, the filter's form covers it.
  await openForm(page);
  await expect(sheet).toHaveCount(0);
  await page.keyboard.press("Escape");
  await expect(sheet).toBeVisible();
});

test("the map moves to the partners of a district that isn't in view, but not away from the user", async ({
  page,
  context,
  city,
  open,
}) => {
  await context.setGeolocation({ latitude: 54.55, longitude: 17.1 });
  await page.clock.install();
  const answer = city.hold(list);
  await open({ at: "/?open=Cards&mode=map" });
  const own = button(page, "Swoją lokalizację");
  await own.click();
  await expect(own).toHaveAttribute("aria-pressed", "true");
  answer();
  await settled(page);
  await page.clock.runFor(1000);
  const partners = page.getByRole("button", { name: /^Partnerzy: \d+$|Bursztyn|Mewa/ });
  await expect(partners).toHaveCount(0);
  await openForm(page);
  await choose(page, "Dzielnica", "Bukowinka");
  await press(page, "FILTRUJ");
  await expect(partners.first()).toBeInViewport();
});

test("a filter that fails closes nothing, and can be removed", async ({ page, city, open }) => {
  await page.clock.install();
  await open({ at: "/?open=Cards&mode=list" });
  for (const tab of ["Lista partnerów", "Mapa partnerów"]) {
    await page.getByRole("tab", { name: tab }).click();
    await expect(page.getByRole("progressbar")).toHaveCount(0);
    await openForm(page);
    await page.getByLabel("Nazwa...").fill("Galeria");
    city.faults.push({ path: list, status: 400, body: { message: { content: "Przerwa" } } });
    await press(page, "FILTRUJ");
    await expect(button(page, "SPRÓBUJ PONOWNIE")).toBeVisible();
    await expect(page.getByRole("alertdialog")).toHaveCount(0);
    city.faults = [];
    await button(page, "Galeria").click();
    await expect(button(page, "SPRÓBUJ PONOWNIE")).toHaveCount(0);
  }
});

test("a partner that doesn't load can be tried again or closed", async ({ page, city, open }) => {
  await page.clock.install();
  await open({ at: "/?open=Cards&mode=list" });
  city.faults.push({ path: "/api/partners/1", status: 400, body: { message: { content: "Przerwa" } } });
  await button(page, /^Restauracja Bursztyn/).click();
  await expect(page.getByText(/^Nie można wczytać danych partnera/)).toBeVisible();
  await expect(button(page, "Wróć").last()).toBeVisible();
  city.faults = [];
  await press(page, "SPRÓBUJ PONOWNIE");
  await expect(page.getByText("Opis partnera")).toBeVisible();
});

test("the list says in the evening that a café has closed", async ({ page, open }) => {
  await page.clock.install();
  await open({ at: "/?open=Cards&mode=list" });
  await expect(button(page, /^Kawiarnia Bursztyn OTWARTE/)).toBeVisible();
  await leaveFor(page, 11 * 3_600_000);
  await expect(button(page, /^Kawiarnia Bursztyn ZAMKNIĘTE/)).toBeVisible();
});
