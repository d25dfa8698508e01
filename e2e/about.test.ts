import type { Page } from "@playwright/test";
import { dashboard, expect, press, test } from "./city";

const heading = (page: Page, name: string) => page.getByRole("heading", { name, exact: true });
const tap = (page: Page, name: string) => page.getByRole("button", { name, exact: true }).last().click();

test("the language changes at once, and is the same after a restart", async ({ page, open }) => {
  await open({ at: "/?open=Languages" });
  await expect(page.getByRole("radio", { name: "Polski" })).toBeChecked();
  await page.getByRole("radio", { name: "Українська" }).click();
  await expect(heading(page, "Мова інтерфейсу (Interface language)")).toBeVisible();
  await page.reload();
  await expect(page.getByRole("radio", { name: "Українська" })).toBeChecked();
});

test("if the texts of a language don't load, the app stays in Polish and offers to try again", async ({
  page,
  open,
}) => {
  let isCut = true;
  await page.route(/\/_expo\/static\/js\/web\/.*/, async (route) => {
    const text = isCut ? await (await route.fetch()).text() : "";
    return text.includes("Мова інтерфейсу") ? route.abort() : route.fallback();
  });
  await open({ at: "/?open=Languages", stored: { "SETTINGS.lang": "ua" } });
  await expect(page.getByRole("radio", { name: "Polski" })).toBeChecked();
  await page.getByRole("radio", { name: "Українська" }).click();
  await expect(page.getByText("Czy spróbować ponownie?")).toBeVisible();
  isCut = false;
  await page.getByRole("button", { name: "Potwierdzać" }).click();
  await expect(heading(page, "Мова інтерфейсу (Interface language)")).toBeVisible();
});

test("a screen whose code didn't load opens when it is tried again", async ({ page, open }) => {
  await open();
  await expect(dashboard(page)).toBeVisible();
  await page.route(/\/_expo\/static\/js\/web\/screens/, (route) => route.abort(), { times: 1 });
  await page.evaluate(() => window.phone?.open?.("UpdateCheck"));
  await tap(page, "SPRÓBUJ PONOWNIE");
  await expect(heading(page, "Aplikacja jest aktualna")).toBeVisible();
});

/** Goes back, and waits until the screen that closes no longer takes the back key. */
async function goBack(page: Page) {
  await page.keyboard.press("Escape");
  await page.clock.runFor(1000);
}

test("regulations that the start hasn't brought are asked for where they are missing", async ({
  page,
  city,
  open,
}) => {
  await page.clock.install();
  await page.route("**/api/contents/startup_ex*", async (route) => {
    const response = await route.fetch();
    const { agreements, agreements_ua, ...startup } = (await response.json()).startup;
    await route.fulfill({ response, json: { startup } });
  });
  const path = "/api/contents/agreements";
  // The first screen doesn't wait for them.
  city.faults.push({ path, silent: true, times: 1 }, { path, status: 500 });
  await open({ at: "/?open=Contact" });
  const consent = page.getByRole("checkbox", { name: "Zgadzam się na kontakt" });
  const missing = page.getByText("Nie można wczytać danych aplikacji");
  await expect(missing).toBeVisible();
  await press(page, "SPRÓBUJ PONOWNIE");
  await expect(missing).toBeVisible();
  await expect(consent).toHaveCount(0);
  city.faults = [];
  await page.evaluate(() => window.phone?.open?.("Agreements"));
  await expect(page.getByRole("button", { name: "Karta Mieszkańca" })).toBeVisible();
  await goBack(page);
  await expect(consent).toBeVisible();
});

test("regulations follow a change of language", async ({ page, open }) => {
  await page.clock.install();
  await open({ at: "/?open=About" });
  await tap(page, "Regulaminy");
  // The second tap must not press what the first one has opened.
  await page.getByRole("button", { name: "Karta Mieszkańca", exact: true }).dblclick();
  await page.clock.runFor(400);
  await tap(page, "REGULAMIN KARTY MIESZKAŃCA");
  await expect(heading(page, "Regulamin Karty Mieszkańca")).toBeVisible();
  await page.evaluate(() => window.phone?.open?.("Languages"));
  await page.getByRole("radio", { name: "Українська" }).click();
  await goBack(page);
  await expect(heading(page, "Правила Картки мешканця")).toBeVisible();
  // Back through the folder and the list of folders to where it began.
  await goBack(page);
  await expect(heading(page, "Правила Картки мешканця")).toHaveCount(0);
  await goBack(page);
  await expect(page.getByRole("button", { name: "Картка мешканця" })).toBeVisible();
  await expect(page.getByRole("button", { name: "Посади дерево" })).toHaveCount(0);
  await goBack(page);
  await expect(heading(page, "Про додаток")).toBeVisible();
});

const withStore = (page: Page, store: object | undefined) =>
  page.addInitScript((given) => {
    window.phone = { store: given as never };
  }, store);

test("the store is asked whether the app is up to date", async ({ page, open }) => {
  await open({ at: "/?open=About" });
  await tap(page, "Sprawdź aktualizację");
  await expect(heading(page, "Aplikacja jest aktualna")).toBeVisible();
  await tap(page, "WRÓĆ");
  await expect(heading(page, "O aplikacji")).toBeVisible();
});

test("a store that doesn't answer doesn't mean that the app is up to date", async ({ page, open }) => {
  await withStore(page, undefined);
  await open({ at: "/?open=UpdateCheck" });
  await expect(page.getByText("Nie udało się pobrać danych.")).toBeVisible();
  await page.evaluate(() => Object.assign(window.phone ?? {}, { store: { updateNeeded: false, url: "" } }));
  await tap(page, "SPRÓBUJ PONOWNIE");
  await expect(heading(page, "Aplikacja jest aktualna")).toBeVisible();
  await tap(page, "Wróć");
  await expect(dashboard(page)).toBeVisible();
});

test("an update that won't begin ends at the app's page in the store", async ({ page, context, open }) => {
  await page.clock.install();
  await page.addInitScript(() => {
    let tries = 0;
    const update = async () => {
      document.title = `${++tries} tries`;
      throw new Error("Not now");
    };
    window.phone = { store: { updateNeeded: true, url: `${location.origin}/store`, update } };
  });
  await open();
  const opened = context.waitForEvent("page");
  await press(page, "POBIERZ AKTUALIZACJĘ");
  await page.clock.runFor(51 * 128);
  expect((await opened).url()).toContain("/store");
  await expect(page).toHaveTitle("51 tries");
  await press(page, "NIE TERAZ");
  await expect(dashboard(page)).toBeVisible();
});
