import type { Page } from "@playwright/test";
import type { City } from "../city/city";
import { dashboard, endApp, enterPin, expect, leaveFor, press, test } from "./city";

const next = (page: Page) => press(page, "DALEJ");
const radio = (page: Page, name: string | RegExp) => page.getByRole("radio", { name });

/** Changes the language, and comes back. */
async function choose(page: Page, language: string) {
  await page.evaluate(() => window.phone?.open?.("Languages"));
  await radio(page, language).click();
  await page.keyboard.press("Escape");
}

async function chooseHour(page: Page) {
  const free = page.getByRole("radio", { name: /^\d\d:\d\d$/, disabled: false }).first();
  const hour = (await free.textContent()) ?? "";
  await free.click();
  await next(page);
  return hour;
}

/** Opens the booking, if nothing else is said on a Monday, when the rest of the week can be booked. */
async function openBooking(
  page: Page,
  city: City,
  open: (options: object) => Promise<void>,
  time = "2026-12-07T10:00",
) {
  await page.clock.install({ time: new Date(time) });
  Object.assign(city.people.find("marek@morvik.example")?.person ?? {}, { pin: "2468" });
  await open({ as: "marek@morvik.example", stored: { PIN: "2468" } });
  await enterPin(page, "2468");
  await page.clock.runFor(1000);
  await page.evaluate(() => window.phone?.open?.("Reservation"));
  await next(page);
}

async function chooseMatter(page: Page) {
  await radio(page, /sala obsługi/).click();
  await next(page);
  await radio(page, "Rejestracja pojazdów").click();
  await next(page);
  await radio(page, "Pierwsza rejestracja").click();
  await next(page);
}

/** From the introduction to the page with the visitor's data. */
async function chooseVisit(page: Page) {
  await next(page);
  await chooseMatter(page);
  await chooseHour(page);
  await next(page);
}

/** Sends a booking. The city answers once the function that this gives is called. */
async function bookOnSlowNetwork(page: Page, city: City, open: (options: object) => Promise<void>) {
  await openBooking(page, city, open);
  await chooseVisit(page);
  await page.getByRole("checkbox").click();
  const answer = city.hold("/api/reservations/make");
  await press(page, "REZERWUJ");
  return answer;
}

test("who renews a valid card can book a visit meanwhile", async ({ page, city, open }) => {
  const renewal = { last_card_state: 1, renew_in_progress: 1 };
  Object.assign(city.people.find("marek@morvik.example")?.person ?? {}, renewal);
  await openBooking(page, city, open);
  await expect(page.getByText(/zobowiązuje do stawienia się/)).toBeVisible();
});

test("one visit is booked for one matter, and a second one after it", async ({ page, city, open }) => {
  await openBooking(page, city, open);
  await press(page, "DALEJ", 2);
  await expect(page.getByRole("heading", { name: "Wybierz miejsce wizyty:" })).toBeFocused();
  await next(page);
  await expect(page.getByText("Wybierz miejsce wizyty").last()).toBeVisible();
  await press(page, "OK");
  await chooseMatter(page);
  // Opening another screen meanwhile keeps what was chosen.
  for (const route of ["Main", "Reservation"])
    await page.evaluate((name) => window.phone?.open?.(name), route);
  await chooseHour(page);
  await expect(page.getByText("Rejestracja pojazdów (Pierwsza rejestracja)")).toBeVisible();
  await expect(page.getByText(/^Termin wizyty: \d\d\.12\.2026/)).toBeVisible();
  await choose(page, "Українська");
  await expect(page.getByText("Реєстрація транспортних засобів (Перша реєстрація)")).toBeVisible();
  await choose(page, "Polski");
  await next(page);
  const bookings = () => city.received("/api/reservations/make").map(({ body }) => body?.category_id);
  await press(page, "REZERWUJ");
  await expect(page.getByText("Aby kontynuować musisz wyrazić zgodę")).toBeVisible();
  await press(page, "OK");
  await page.getByRole("checkbox").click();
  await press(page, "REZERWUJ", 2);
  await expect(page.getByText("Numer rezerwacji: M101")).toBeVisible();
  expect(bookings()).toEqual(["31"]);

  // Going back and forth sends nothing again. Another matter is another visit.
  await page.keyboard.press("Escape");
  await press(page, "REZERWUJ");
  await expect(page.getByText("Numer rezerwacji: M101")).toBeVisible();
  for (let back = 0; back < 4; back++) await page.keyboard.press("Escape");
  await radio(page, "Wtórnik dowodu rejestracyjnego").click();
  await next(page);
  const hour = await chooseHour(page);
  await next(page);
  city.faults.push({ path: "/api/reservations/make", answerLost: true, times: 1 });
  await page.getByRole("checkbox").click();
  await press(page, "REZERWUJ");
  await expect.poll(bookings).toEqual(["31", "32"]);
  await page.clock.runFor(31_000);
  await expect(page.getByText("Wysłane dane mogły mimo to dotrzeć")).toBeVisible();
  expect(bookings()).toEqual(["31", "32"]);

  // They had arrived: that hour is no longer free.
  await press(page, "OK");
  await expect(page.getByRole("heading", { name: "Rezerwujesz wizytę w sprawie:" })).toBeFocused();
  await press(page, "POWRÓT");
  await expect(radio(page, hour)).toBeDisabled();
});

test("who waits until new days can be booked gets the day on show", async ({ page, city, open }) => {
  await openBooking(page, city, open, "2026-12-11T06:50");
  await next(page);
  await chooseMatter(page);
  await expect(page.getByRole("radio", { name: /^\d\d:\d\d$/, disabled: false })).toHaveCount(0);
  await page.clock.runFor(11 * 60_000);
  await expect(radio(page, /^\D+14$/)).toBeChecked();
  await chooseHour(page);
  await expect(page.getByText(/^Termin wizyty: 14\.12\.2026/)).toBeVisible();
});

test("an hour whose day is over by now is chosen anew", async ({ page, city, open }) => {
  await openBooking(page, city, open);
  await chooseVisit(page);
  await leaveFor(page, 24 * 3_600_000);
  await enterPin(page, "2468");
  await expect(radio(page, /^\D+9$/)).toBeChecked();
  await chooseHour(page);
  await expect(page.getByText(/^Termin wizyty: 09\.12\.2026/)).toBeVisible();
});

test("if the form is left while a visit is being booked, a message confirms it, and it can't be booked twice", async ({
  page,
  city,
  open,
}) => {
  const answer = await bookOnSlowNetwork(page, city, open);
  await page.keyboard.press("Escape");
  await expect(dashboard(page)).toBeVisible();
  const comeBack = () => page.evaluate(() => window.phone?.open?.("Reservation"));
  await comeBack();
  await expect(page.getByRole("button", { name: "REZERWUJ" })).toHaveAttribute("aria-busy", "true");
  await page.keyboard.press("Escape");
  await expect(dashboard(page)).toBeVisible();
  answer();
  await expect(page.getByRole("alertdialog")).toContainText("Numer rezerwacji: M101");
  await press(page, "OK");
  await comeBack();
  await expect(page.getByText("Numer rezerwacji: M101")).toBeVisible();
  await press(page, "ZAMKNIJ");
  await expect(dashboard(page)).toBeVisible();
  // The next one begins anew.
  await comeBack();
  await next(page);
  await expect(page.getByText("Ważne informacje")).toBeVisible();
  expect(city.received("/api/reservations/make")).toHaveLength(1);
});

test("a visit that is confirmed while another app is in front is told, also after Android has ended the app", async ({
  page,
  city,
  open,
}) => {
  const answer = await bookOnSlowNetwork(page, city, open);
  await endApp(page, city.url, "2468", answer);
  await expect(page.getByRole("alertdialog")).toContainText("Numer rezerwacji: M101");
  await press(page, "OK");
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
  await page.evaluate(() => window.phone?.open?.("Reservation"));
  await next(page);
  await expect(page.getByText("Ważne informacje")).toBeVisible();
  expect(city.received("/api/reservations/make")).toHaveLength(1);
});

test("a visit that may have been booked has its own warning after each restart", async ({
  page,
  city,
  open,
}) => {
  await bookOnSlowNetwork(page, city, open);
  for (let restart = 0; restart < 2; restart++) {
    await endApp(page, city.url);
    await expect(page.getByRole("alertdialog")).toContainText("możesz mieć dwie wizyty");
    await press(page, "OK");
    await expect(page.getByRole("alertdialog")).toHaveCount(0);
  }
});

test("a booking that Android has ended comes back with its day and hour", async ({ page, city, open }) => {
  await openBooking(page, city, open);
  await next(page);
  await chooseMatter(page);
  const thursday = radio(page, /^\D+10$/);
  await thursday.click();
  const hour = await chooseHour(page);
  await endApp(page, city.url);
  await expect(thursday).toBeChecked();
  await expect(radio(page, hour)).toBeChecked();
});

test("a missing telephone number leads to the resident's data, and from there back to the booking", async ({
  page,
  city,
  open,
}) => {
  Object.assign(city.people.find("marek@morvik.example")?.person ?? {}, { phone: "" });
  await openBooking(page, city, open);
  await chooseVisit(page);
  await page.getByRole("checkbox").click();
  await expect(page.getByText("Wprowadź Nr telefonu.")).toBeVisible();
  await press(page, "Edytuj dane");
  await press(page, "EDYTUJ");
  await page.getByRole("textbox", { name: /telefon/i }).fill("601202303");
  await press(page, "ZAPISZ ZMIANY");
  await press(page, "OK");
  await press(page, "REZERWUJ");
  await expect(page.getByText("Numer rezerwacji: M101")).toBeVisible();
  expect(city.received("/api/reservations/make")[0]?.body).toMatchObject({ phone: "601202303" });
});
