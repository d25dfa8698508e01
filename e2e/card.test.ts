import type { Page } from "@playwright/test";
import { Settings } from "luxon";
import { endApp, enterPin, expect, leaveFor, press, pullDown, settled, test } from "./city";

const ticketPath = "/api/cards/jtr_ticket_qr_code_detailed_svg";
const code = (page: Page) => page.getByRole("img", { name: "QR" });
const pullUp = (page: Page, name: string) =>
  page.getByRole("button", { name, exact: true, expanded: false }).press("Enter");

/** Unlocks the app and opens a tab of the cards. Marek's card ends soon, and he has a ticket for each month. */
async function openTab(page: Page, mode: string) {
  await enterPin(page, "2468");
  await expect(page.getByRole("main", { name: "Strona główna" })).toBeVisible();
  await page.evaluate((mode) => window.phone?.open?.("Cards", { mode }), mode);
}

const marek = { as: "marek@morvik.example", stored: { PIN: "2468" } };

test.beforeEach(({ city }) => {
  Settings.now = () => Date.now();
  Object.assign(city.people.find(marek.as)?.person ?? {}, { pin: "2468" });
});

test("the valid ticket and its code are there while the city is slow, and stay when it fails", async ({
  page,
  city,
  open,
}) => {
  await open(marek);
  await openTab(page, "ticket");
  await expect(page.getByText("WAŻNY", { exact: true })).toBeVisible();

  city.faults.push({ path: ticketPath, delay: 600_000 });
  await page.reload();
  await openTab(page, "ticket");
  await expect(page.getByText("WAŻNY", { exact: true })).toBeVisible();
  // Meanwhile no spinner covers the ticket.
  await expect(page.getByRole("progressbar")).toHaveCount(0);
  await pullUp(page, "Bilet");
  await expect(code(page)).toBeInViewport({ ratio: 1 });
  await page.keyboard.press("Escape");
  await page.getByRole("combobox", { name: /^Wybierz bilet/ }).click();
  await page.getByRole("option", { name: /\(#3\)$/ }).click();
  await expect(page.getByText("NIEWAŻNY")).toBeVisible();

  city.faults = [{ path: ticketPath, status: 500 }];
  await page.reload();
  await openTab(page, "ticket");
  await expect.poll(() => city.received(ticketPath).length).toBeGreaterThan(3);
  await expect(page.getByText("WAŻNY", { exact: true })).toBeVisible();
  await pullDown(page);
  await expect(page.getByRole("alertdialog")).toContainText("Nie można wczytać biletu");
});

test("on the first day of a month, a failure says that the new ticket may be missing", async ({
  page,
  city,
  open,
}) => {
  await page.clock.install();
  await open(marek);
  await openTab(page, "ticket");
  await expect(page.getByText("WAŻNY", { exact: true })).toBeVisible();
  city.faults.push({ path: ticketPath, status: 500 });
  await leaveFor(page, 60 * 24 * 3600_000);
  await enterPin(page, "2468");
  await expect(page.getByText("NIEWAŻNY")).toBeVisible();
  await expect(page.getByText(/^Nie można wczytać biletu/)).toBeVisible();
});

test("a ticket chosen yesterday doesn't stand in place of the valid one", async ({ page, open }) => {
  await page.clock.install();
  await open(marek);
  await openTab(page, "ticket");
  await page.getByRole("combobox", { name: /^Wybierz bilet/ }).click();
  await page.getByRole("option", { name: /\(#1\)$/ }).click();
  await expect(page.getByText("NIEWAŻNY")).toBeVisible();
  await leaveFor(page, 24 * 3600_000);
  await enterPin(page, "2468");
  await expect(page.getByText("WAŻNY", { exact: true })).toBeVisible();
});

test("a card that was handed out a moment ago shows its code", async ({ page, city, open }) => {
  const { person } = city.people.find(marek.as) ?? {};
  const setState = (state: number) =>
    Object.assign(person ?? {}, {
      last_card_state: state,
      card_info: { ...person?.card_info, card_state: state },
    });
  setState(3);
  await open(marek);
  await openTab(page, "card");
  await expect(page.getByText("Gotowa do odbioru")).toBeVisible();
  setState(4);
  await page.getByRole("tab", { name: "Q&A" }).click();
  await page.getByRole("tab", { name: "Moja karta" }).click();
  await expect(code(page)).toBeVisible();
});

test("only the city says that there is no ticket", async ({ page, city, open }) => {
  await page.clock.install();
  city.faults.push({ path: ticketPath, status: 400, body: { message: { content: "Przerwa" } } });
  Object.assign(city.people.find(marek.as) ?? {}, { hasTickets: false });
  await open(marek);
  await openTab(page, "ticket");
  await expect(page.getByText(/^Nie można wczytać biletu/)).toBeVisible();
  city.faults = [];
  await page.getByRole("button", { name: "SPRÓBUJ PONOWNIE" }).click();
  await page.clock.runFor(1000);
  await expect(page.getByText("Nie znaleziono biletu JTR")).toBeVisible();
});

test("a card that ends soon shows its code, and leads to a new one", async ({ page, city, open }) => {
  await open(marek);
  await openTab(page, "card");
  await expect(code(page)).toBeVisible();
  // The record isn't being asked for any more: pulling would wait for that answer.
  await settled(page);
  city.faults = [{ path: "/api/cards/person", status: 500 }];
  await pullDown(page);
  await expect(page.getByRole("alertdialog")).toContainText("Nie można wczytać profilu");
  await page.getByRole("button", { name: "OK" }).click();
  city.faults = [];
  await expect(page.getByText("KARTA WKRÓTCE UTRACI WAŻNOŚĆ")).toBeVisible();
  await pullUp(page, "Moja karta");
  await expect(page.getByText("0001 2345 6791")).toBeInViewport();
  await page.keyboard.press("Escape");
  await page.getByRole("button", { name: "Złóż wniosek" }).click();
  await expect(page.getByRole("checkbox", { name: "Chcę by Karta mogła być eBiletem JTR" })).toBeVisible();
});

test("a car is registered to park for free on Sundays, and stays registered", async ({
  page,
  city,
  open,
}) => {
  const sent = () => city.received("/api/parking-zones/save-vehicle-plates");
  await page.clock.install();
  city.faults.push({ path: "/api/parking-zones", status: 400, body: { message: "Przerwa techniczna" } });
  await open(marek);
  await openTab(page, "card");
  await page.getByRole("tab", { name: "Abonament niedzielny" }).click();
  await expect(page.getByText("Przerwa techniczna")).toBeVisible();
  city.faults = [];
  await press(page, "SPRÓBUJ PONOWNIE");
  await press(page, "AKTYWUJ ABONAMENT");

  const plate = page.getByRole("textbox", { name: "Numer rejestracyjny" });
  await page.getByRole("combobox").click();
  await page.getByRole("option", { name: "Ukraina (UA)" }).click();
  await plate.fill("bc1234ea99");
  await endApp(page, city.url);
  await page.getByRole("tab", { name: "Informacje" }).click();
  await page.getByRole("tab", { name: "Pojazd" }).click();
  await expect(plate).toHaveValue("BC1234EA");
  await expect(page.getByText("Te zmiany nie są jeszcze zapisane.")).toBeVisible();

  city.faults.push({
    path: "/api/parking-zones/save",
    status: 200,
    body: { message: "Pojazd ma już abonament" },
  });
  await press(page, "Zatwierdź numer");
  await page.getByRole("button", { name: "Potwierdzam" }).click();
  await expect(page.getByText("Pojazd ma już abonament")).toBeVisible();
  await page.getByRole("button", { name: "OK" }).click();
  city.faults = [];
  const answer = city.hold("/api/parking-zones/get");
  await press(page, "Zatwierdź numer", 2);
  await page.getByRole("button", { name: "Potwierdzam" }).click();
  await expect(page.getByText("Gotowe!")).toBeVisible();
  expect(sent()).toHaveLength(2);
  expect(sent()[1]?.body).toMatchObject({ country_code: "UA", plate_number: "BC1234EA" });
  await press(page, "OK");
  await expect(page.getByText("BC1234EA")).toBeVisible();
  await expect(page.getByText("Ważny", { exact: true })).toBeVisible();
  answer();
  await expect(page.getByText("Za 14 dni możesz zmienić numer")).toBeVisible();
});

test("a number that is confirmed after midnight is valid from the new day on", async ({ page, open }) => {
  await page.clock.install();
  await open(marek);
  await openTab(page, "sunday");
  await press(page, "AKTYWUJ ABONAMENT");
  await page.getByRole("textbox", { name: "Numer rejestracyjny" }).fill("GD 123AB");
  await press(page, "Zatwierdź numer");
  const day = 24 * 3600_000;
  await leaveFor(page, day, async () => {
    Settings.now = () => Date.now() + day;
  });
  await enterPin(page, "2468");
  await settled(page);
  await page.getByRole("button", { name: "Potwierdzam" }).click();
  await expect(page.getByText("Gotowe!")).toBeVisible();
});

test("after a resident has proved their taxes, the earlier answer about the car no longer shows", async ({
  page,
  city,
  open,
}) => {
  const resident = city.people.find(marek.as);
  Object.assign(resident ?? {}, { taxes: undefined });
  await open(marek);
  await openTab(page, "sunday");
  await expect(page.getByText(/^Nie potwierdzono, że rozliczasz podatek/)).toBeVisible();
  Object.assign(resident ?? {}, { taxes: { status: "verified" } });
  city.faults.push({ path: "/api/parking-zones", status: 400, body: { message: "Przerwa techniczna" } });
  await page.getByRole("tab", { name: "Q&A" }).click();
  await page.getByRole("tab", { name: "Abonament niedzielny" }).click();
  await expect(page.getByText("Przerwa techniczna")).toBeVisible();
  city.faults = [];
  await page.getByRole("button", { name: "SPRÓBUJ PONOWNIE" }).click();
  await expect(page.getByRole("button", { name: "AKTYWUJ ABONAMENT" })).toBeVisible();
});

/** Marek is about to register his car for free parking. */
async function enterPlate(page: Page, open: (options: object) => Promise<void>) {
  await page.clock.install();
  await open(marek);
  await openTab(page, "sunday");
  await press(page, "AKTYWUJ ABONAMENT");
  await page.getByRole("textbox", { name: "Numer rejestracyjny" }).fill("GD12345");
}

test("a renewal that hasn't arrived isn't taken for the plate's earlier registration", async ({
  page,
  city,
  open,
}) => {
  const earlier = { country_code: "PL", plate_number: "GD12345", is_active: "1", end_date: "2026-12-31" };
  await page.route("**/get-vehicle-plates?*", (route) => route.fulfill({ json: { data: [earlier] } }));
  await page.clock.install();
  await open(marek);
  await openTab(page, "sunday");
  city.faults.push({ path: "/api/parking-zones/save", status: 500 });
  await press(page, "Zatwierdź numer");
  await page.getByRole("button", { name: "Potwierdzam" }).click();
  await expect(page.getByText(/^Nie udało się pobrać danych/)).toBeVisible();
  await expect(page.getByText("Gotowe!")).toHaveCount(0);
});

test("who waits for the card isn't led from the free Sundays to another application", async ({
  page,
  city,
  open,
}) => {
  const { person } = city.people.find(marek.as) ?? {};
  Object.assign(person ?? {}, { last_card_state: 3, card_info: { ...person?.card_info, card_state: 3 } });
  await open(marek);
  await openTab(page, "sunday");
  await page.getByRole("button", { name: /^Nie masz ważnej Karty/ }).click();
  await expect(page.getByText("Gotowa do odbioru")).toBeVisible();
});

test("if the page is left while a plate is being sent, a message says that it is registered", async ({
  page,
  city,
  open,
}) => {
  await enterPlate(page, open);
  await press(page, "Zatwierdź numer");
  let answer = () => {};
  const until = new Promise<void>((done) => {
    answer = done;
  });
  city.faults.push({ path: "/api/parking-zones/save", until });
  await page.getByRole("button", { name: "Potwierdzam" }).click();
  await page.getByRole("tab", { name: "Q&A" }).click();
  answer();
  await expect(page.getByText("Numer rejestracyjny został zapisany")).toBeVisible();
});

test("if the page is left and the answer is lost, the plate shows as registered all the same", async ({
  page,
  city,
  open,
}) => {
  await enterPlate(page, open);
  await press(page, "Zatwierdź numer");
  city.faults.push({ path: "/api/parking-zones/save", answerLost: true });
  await page.getByRole("button", { name: "Potwierdzam" }).click();
  await expect.poll(() => city.received("/api/parking-zones/save-vehicle-plates")).toHaveLength(1);
  await page.keyboard.press("Escape");
  await page.clock.runFor(31_000);
  await expect(page.getByText("Numer rejestracyjny został zapisany")).toBeVisible();
  await page.getByRole("button", { name: "OK" }).click();
  await page.evaluate(() => window.phone?.open?.("Cards", { mode: "sunday" }));
  await expect(page.getByText("GD12345")).toBeVisible();
  await expect(page.getByText("Ważny", { exact: true })).toBeVisible();
});

test("a plate that the city has already isn't refused when it is sent again", async ({
  page,
  city,
  open,
}) => {
  await enterPlate(page, open);
  city.faults.push({ path: "/api/parking-zones/save", answerLost: true });
  city.faults.push({ path: "/api/parking-zones/get", status: 500 });
  await press(page, "Zatwierdź numer");
  await page.getByRole("button", { name: "Potwierdzam" }).click();
  await expect.poll(() => city.received("/api/parking-zones/save-vehicle-plates")).toHaveLength(1);
  await page.clock.runFor(31_000);
  await page.getByRole("button", { name: "OK" }).click();
  city.faults = [];
  await press(page, "Zatwierdź numer");
  await page.getByRole("button", { name: "Potwierdzam" }).click();
  await expect(page.getByText("Gotowe!")).toBeVisible();
});
