import type { Page } from "@playwright/test";
import { expect, press, settled, test } from "./city";
import { addPhoto } from "./photos";

const openRoute = (page: Page, route: string, parameters?: object) =>
  page.evaluate(([name, given]) => window.phone?.open?.(name as string, given as object), [
    route,
    parameters,
  ] as const);
const field = (page: Page, name: string) => page.getByRole("textbox", { name });
const said = (page: Page, text: string | RegExp) => page.getByRole("alertdialog").getByText(text);
const key = (page: Page) => page.evaluate(() => localStorage.getItem("secure:KEY"));

async function signOut(page: Page) {
  await press(page, "Menu");
  await press(page, "Wyloguj");
}

/** Leaves only the last step of a report: its button. */
async function writeReport(page: Page) {
  await openRoute(page, "FillingsAdd");
  await page.getByRole("button", { name: "Latarnie" }).click();
  await page.getByRole("radio", { name: /^Uszkodzone latarnie/ }).click();
  await press(page, "DALEJ");
  const map = page.getByRole("region", { name: "Wybierz lokalizację" });
  await map.click({ position: { x: 195, y: 450 } });
  await expect(page.getByText(/województwo nadmorskie/)).toBeVisible();
  await press(page, "DALEJ");
  for (const number of [1, 2]) await addPhoto(page, "Dodaj zdjęcie", number);
  await press(page, "DALEJ");
  await field(page, "Opis zgłoszenia").fill("Latarnia nie świeci.");
  await page.getByRole("checkbox").click();
}

async function writeLetter(page: Page) {
  await openRoute(page, "Contact");
  await field(page, "Temat *").fill("Karta");
  await field(page, "Treść *").fill("Proszę o nową kartę.");
  await page.getByRole("checkbox", { name: "Zgadzam się na kontakt" }).click();
}

test.beforeEach(async ({ page, open }) => {
  await page.clock.install();
  await open({ as: "piotr@morvik.example", pin: "2468" });
});

test("a report that is being sent arrives whole before its author is signed out", async ({ page, city }) => {
  await writeReport(page);
  const answer = city.hold("/api/fillings/addpictures");
  await press(page, "WYŚLIJ");
  await page.keyboard.press("Escape");
  await signOut(page);
  await expect(said(page, /^Trwa wysyłanie: zgłoszenie\./)).toBeVisible();
  expect(await key(page)).toBeTruthy();
  answer();
  await expect(said(page, "Zgłoszenie zostało wysłane")).toBeVisible();
  await press(page, "OK");
  await expect(said(page, "Wylogowano")).toBeVisible();
  expect(city.reports.all.at(-1)).toMatchObject({ author: 1002, text: "Latarnia nie świeci." });
  expect(city.reports.all.at(-1)?.thumbs).toHaveLength(2);
  expect(await key(page)).toBeNull();
});

test("who signs out while a report can't be sent may stay, and finds it as it was", async ({
  page,
  city,
}) => {
  await writeReport(page);
  let answer = () => {};
  const until = new Promise<void>((done) => {
    answer = done;
  });
  city.faults.push({ path: "/api/fillings/addpictures", status: 500, until });
  await press(page, "WYŚLIJ");
  await page.keyboard.press("Escape");
  await signOut(page);
  await expect(said(page, /^Trwa wysyłanie/)).toBeVisible();
  answer();
  // The form says itself why.
  await expect(said(page, /sprawdź połączenie/)).toBeVisible();
  await press(page, "OK");
  await expect(said(page, "Miasto nie potwierdziło odbioru: zgłoszenie.")).toBeVisible();
  await press(page, "Anulować");
  expect(await key(page)).toBeTruthy();
  city.faults = [];
  await openRoute(page, "FillingsAdd");
  await expect(field(page, "Opis zgłoszenia")).toHaveValue("Latarnia nie świeci.");
  await press(page, "WYŚLIJ");
  await expect(said(page, "Zgłoszenie zostało wysłane")).toBeVisible();
});

test("who signs out while a report can't be deleted may stay", async ({ page, city }) => {
  await openRoute(page, "Fillings", { mode: "my" });
  await page.getByRole("button", { name: "Otwórz" }).first().click();
  await page.getByRole("button", { name: "Usuń" }).click();
  let answer = () => {};
  const until = new Promise<void>((done) => {
    answer = done;
  });
  city.faults.push({ path: "/api/fillings/delete", status: 404, until });
  await page.getByRole("button", { name: "Potwierdzać" }).click();
  await expect.poll(() => city.faults.length).toBe(1);
  await signOut(page);
  await expect(said(page, /^Trwa wysyłanie: usunięcie zgłoszenia\./)).toBeVisible();
  answer();
  await expect(said(page, /usun/)).toBeVisible();
  await press(page, "OK");
  await expect(said(page, "Miasto nie potwierdziło odbioru: usunięcie zgłoszenia.")).toBeVisible();
  await press(page, "Anulować");
  expect(await key(page)).toBeTruthy();
});

test("when the city ends the session, the author of a letter learns that it wasn't sent", async ({
  page,
  city,
}) => {
  await writeLetter(page);
  city.faults.push({ path: "/api/guest/contact", body: { session_status: "-1" }, status: 200 });
  await press(page, "WYŚLIJ");
  await expect(said(page, /^Wylogowano\s+Miasto nie potwierdziło odbioru: wiadomość/)).toBeVisible();
});

test("a new password that the city confirms late signs nobody in", async ({ page, city }) => {
  let answer = () => {};
  const late = new Promise<void>((done) => {
    answer = done;
  });
  await page.route("**/api/cards/password", async (route) => {
    const response = await route.fetch();
    await late;
    await route.fulfill({ response });
  });
  await openRoute(page, "CardsPersonEdit", { mode: "password" });
  await field(page, "Stare hasło").fill("Latarnia7");
  await field(page, "Nowe hasło").first().fill("Nowe!Haslo7");
  await field(page, "Powtórz nowe hasło").fill("Nowe!Haslo7");
  await press(page, "ZMIEŃ HASŁO");
  await expect.poll(() => city.received("/api/cards/password")[0]?.status).toBe(200);
  city.faults.push({ path: "/api/fillings/list", status: 200, body: { session_status: "-1" } });
  await openRoute(page, "Fillings", { mode: "my" });
  await expect(said(page, "Wylogowano")).toBeVisible();
  const replaced = page.waitForResponse("**/api/cards/password");
  answer();
  await replaced;
  await settled(page);
  await page.clock.runFor(1000);
  expect(await key(page)).toBeNull();
  // Its session has ended at the city too.
  expect(city.received("/api/logout")).toHaveLength(2);
});
