import type { Page } from "@playwright/test";
import { DateTime } from "luxon";
import { enterPin, expect, leaveFor, press, pullDown, settled, test } from "./city";

const ZOFIA = 1006;

async function openZofia(page: Page, open: (options: object) => Promise<void>, as: string) {
  await page.clock.install();
  await open({ as, pin: "2468" });
  await page.evaluate(() => window.phone?.open?.("Children"));
  await page.getByText("Zofia").click();
}

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name });

test("days are reported once, even on a slow network, or if another parent reports them too", async ({
  page,
  city,
  open,
}) => {
  await openZofia(page, open, "marek@morvik.example");
  const month = DateTime.now().startOf("month").plus({ months: 1 });
  const [first, second, third] = [16, 17, 18, 19, 20, 21, 22]
    .map((day) => month.set({ day }))
    .filter(({ weekday }) => weekday < 6) as [DateTime, DateTime, DateTime];
  const day = (date: DateTime) => button(page, new RegExp(`^${date.day} `));
  const reported = () => [...(city.kindergarten.absences.get(ZOFIA)?.keys() ?? [])].slice(2).sort();
  const showMonth = () =>
    button(page, new RegExp(` ${month.year}$`))
      .last()
      .click();
  const edit = async () => {
    await press(page, "DODAJ/USUŃ NIEOBECNOŚCI");
    await showMonth();
  };
  const save = async () => {
    await press(page, "ZAPISZ");
    await button(page, "TAK").click();
    await page.clock.runFor(100);
  };

  await button(page, "Nieobecności").click();
  await edit();
  for (const date of [first, second, third]) await day(date).click();
  // The marks stay when the parent leaves the page.
  await page.keyboard.press("Escape");
  await expect(button(page, "Nieobecności")).toBeFocused();
  await button(page, "Nieobecności").click();
  await showMonth();
  const notSaved = "Te zmiany nie są jeszcze zapisane.";
  await expect(page.getByText(notSaved)).toBeVisible();
  await expect(day(first)).toHaveAccessibleName(new RegExp(`Nieobecności, ${notSaved}`));
  city.kindergarten.absences.get(ZOFIA)?.set(second.toISODate() ?? "", true);
  const answer = city.hold("/api/kindergarten/day");
  await save();

  // After leaving and coming back meanwhile, the old state can't be changed.
  await page.keyboard.press("Escape");
  await button(page, "Nieobecności").click();
  await page.clock.runFor(2000);
  await expect(button(page, "DODAJ/USUŃ NIEOBECNOŚCI")).toHaveCount(0);
  answer();
  await expect(button(page, "DODAJ/USUŃ NIEOBECNOŚCI")).toBeVisible();
  await expect(page.getByText(notSaved)).toHaveCount(0);
  expect(reported()).toEqual([first, second, third].map((date) => date.toISODate()));
  expect(city.received("/api/kindergarten/day")).toHaveLength(2);

  await edit();
  await expect(day(first)).toHaveAccessibleName(/usprawiedliwione/);
  await day(first).click();
  let fail = () => {};
  const left = new Promise<void>((resolve) => {
    fail = resolve;
  });
  await page.route("**/kindergarten/day", async (route) => {
    await left;
    await route.fulfill({ status: 500 });
  });
  await save();
  await page.keyboard.press("Escape");
  await page.keyboard.press("Escape");
  fail();
  await expect(page.getByText(/mogły mimo to dotrzeć/)).toBeVisible();
  expect(reported()).toHaveLength(3);
});

test("marks that a parent gives up are gone", async ({ page, city, open }) => {
  await openZofia(page, open, "marek@morvik.example");
  await button(page, "Nieobecności").click();
  await press(page, "DODAJ/USUŃ NIEOBECNOŚCI");
  const today = button(page, new RegExp(`^${DateTime.now().day} `));
  await today.click();
  await expect(today).toHaveAccessibleName(/Nieobecności/);
  await press(page, "ANULUJ");
  await press(page, "DODAJ/USUŃ NIEOBECNOŚCI");
  await expect(today).not.toHaveAccessibleName(/Nieobecności/);
  expect(city.received("/api/kindergarten/day")).toEqual([]);
});

test("the menu leads to the children, not to the page of the last one", async ({ page, open }) => {
  await openZofia(page, open, "anna@morvik.example");
  await button(page, "Nieobecności").click();
  await expect(button(page, "DODAJ/USUŃ NIEOBECNOŚCI")).toBeVisible();
  await press(page, "Menu");
  for (const row of ["Edukacja", "Przedszkole"]) await button(page, row).click();
  await expect(button(page, "Zofia Wilk")).toBeVisible();
  await expect(button(page, "DODAJ/USUŃ NIEOBECNOŚCI")).toHaveCount(0);
});

test("a day that the kindergarten has closed since it was marked isn't taken for reported", async ({
  page,
  city,
  open,
}) => {
  await openZofia(page, open, "marek@morvik.example");
  await button(page, "Nieobecności").click();
  await press(page, "DODAJ/USUŃ NIEOBECNOŚCI");
  const today = DateTime.now();
  await button(page, new RegExp(`^${today.day} `)).click();
  const days = { selected: [], disabled: [today.toISODate()] };
  city.faults.push({ path: "/api/kindergarten/days", status: 200, body: { days } });
  await press(page, "ZAPISZ");
  await button(page, "TAK").click();
  await expect(page.getByText("Nie można zmienić nieobecności dziecka")).toBeVisible();
  await press(page, "OK");
  await expect(button(page, "DODAJ/USUŃ NIEOBECNOŚCI")).toBeVisible();
});

test("a parent allows another person to fetch the child, and takes it back", async ({ page, city, open }) => {
  await openZofia(page, open, "anna@morvik.example");
  await button(page, "Upoważnienia").click();
  const add = button(page, "Upoważnij osobę");
  await add.click();
  const field = (name: string) => page.getByRole("textbox", { name: `${name} *` });
  await field("Imię").fill("Halina");
  await field("Nazwisko").fill("Wilk");
  await field("PESEL").fill("55063019488");
  await button(page, "Wróć").click();
  await add.click();
  await expect(field("Imię")).toHaveValue("Halina");
  await press(page, "DODAJ");
  await expect(page.getByText("zaakceptuj oba oświadczenia")).toBeVisible();
  await press(page, "OK");
  for (const box of await page.getByRole("checkbox").all()) await box.click();
  await press(page, "DODAJ");
  await field("Numer karty").fill("00012345");
  await press(page, "DODAJ");
  await expect(page.getByRole("alertdialog").getByText("pesel jest nieprawidłowy")).toBeVisible();
  await press(page, "OK");
  await field("PESEL").fill("55063019487");
  // The kindergarten gets it, but its answer is lost.
  city.faults.push({ path: "/api/kindergarten/permissions", answerLost: true, times: 1 });
  await press(page, "DODAJ", 2);

  // After going back and opening the form again, it is still being sent.
  await field("PESEL").blur();
  await page.keyboard.press("Escape");
  await add.click();
  await expect(button(page, "DODAJ")).toHaveAttribute("aria-busy", "true");
  await page.clock.runFor(31_000);

  // The list is there before the message is closed.
  await expect(page.getByText("Wniosek o upoważnienie")).toBeVisible();
  await press(page, "OK");
  await expect(add).toHaveCount(1);
  expect(
    city.received("/api/kindergarten/permissions").filter(({ method }) => method === "POST"),
  ).toHaveLength(2);
  await page.getByText("Halina").click();
  await expect(page.getByText("Oczekujące")).toBeVisible();
  await press(page, "Usuń");
  // The kindergarten does it, but its answer is lost. Asked again, it knows of no such permission.
  const remove = "/api/kindergarten/deletepermissions";
  city.faults.push({ path: remove, answerLost: true, times: 1 });
  await press(page, "COFNIJ");
  await expect.poll(() => city.received(remove)).toHaveLength(1);
  await page.clock.runFor(31_000);
  await expect(page.getByText("zostało cofnięte")).toBeVisible();
  await expect(page.getByText("Halina")).toHaveCount(0);
  await press(page, "OK");
  await expect(add).toBeFocused();
});

test("a permission that the kindergarten gets late, and grants at once, can't be changed meanwhile", async ({
  page,
  city,
  open,
}) => {
  await openZofia(page, open, "anna@morvik.example");
  await button(page, "Upoważnienia").click();
  await button(page, "Upoważnij osobę").click();
  const halina = { Imię: "Halina", Nazwisko: "Wilk", PESEL: "55063019487", "Numer karty": "00012345" };
  const field = (name: string) => page.getByRole("textbox", { name: `${name} *` });
  for (const [name, text] of Object.entries(halina)) await field(name).fill(text);
  for (const box of await page.getByRole("checkbox").all()) await box.click();
  let arrive = () => {};
  await page.route("**/api/kindergarten/permissions", async (route) => {
    await new Promise<void>((done) => (arrive = done));
    await route.fetch();
  });
  await press(page, "DODAJ");
  await page.clock.runFor(31_000);
  await settled(page);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
  await expect(field("Imię")).not.toBeEditable();
  arrive();
  await expect.poll(() => city.kindergarten.permissions.get(ZOFIA)).toHaveLength(3);
  Object.assign(city.kindergarten.permissions.get(ZOFIA)?.at(-1) ?? {}, { state: 1 });
  await page.clock.runFor(5000);
  await expect(page.getByText("Wniosek o upoważnienie")).toBeVisible();
});

test("the cost of a day can be looked up, also after another month has failed to load", async ({
  page,
  city,
  open,
}) => {
  await openZofia(page, open, "anna@morvik.example");
  await button(page, "Obecności i opłaty").click();
  const today = page.getByRole("radio", { checked: true });
  await expect(today).toHaveAccessibleName(new RegExp(`^${DateTime.now().day} `));
  // Yesterday's times would read as today's.
  await leaveFor(page, 24 * 3_600_000);
  await enterPin(page, "2468");
  await expect(today).toHaveAccessibleName(new RegExp(`^${DateTime.now().day + 1} `));
  const name = (ago: number) =>
    new RegExp(`^${DateTime.now().minus({ months: ago }).setLocale("pl").toFormat("LLLL yyyy")}$`, "i");
  await button(page, name(1)).click();
  const month = DateTime.now().minus({ months: 1 }).startOf("month");
  const workday = [13, 14, 15].map((day) => month.set({ day })).find(({ weekday }) => weekday < 6);
  const chosen = page.getByRole("radio", { name: new RegExp(`^${workday?.day} `) });
  await chosen.click();
  await button(page, /\dzł/).click();
  await expect(page.getByText("Opłata za wyżywienie - 11.50 zł")).toBeVisible();
  const refusal = { message: { type: "error", content: "Przerwa techniczna" } };
  city.faults.push({ path: "/api/kindergarten/events", body: refusal, status: 400 });
  await button(page, name(2)).click();
  await expect(button(page, "SPRÓBUJ PONOWNIE")).toBeVisible();
  await button(page, name(1)).click();
  await chosen.click();
  await expect(button(page, /\dzł/)).toBeVisible();
  // What is there stays, but isn't taken for new. Right after a press, the page takes no other one.
  await page.clock.runFor(1000);
  await pullDown(page);
  await expect(page.getByRole("alertdialog")).toContainText("Nie można wczytać obecności i opłat");
});
