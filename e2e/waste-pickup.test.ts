import type { Page } from "@playwright/test";
import { DateTime } from "luxon";
import sharp from "sharp";
import { expect, press, test } from "./city";

const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
const field = (page: Page, name: string) => page.getByRole("textbox", { name, exact: true });
const said = (page: Page, text: string | RegExp) => page.getByRole("alertdialog").getByText(text);
const marek = "marek@morvik.example";
const section = "/?open=Wastes&page=10";

async function addPhoto(page: Page, number: number) {
  const chooser = page.waitForEvent("filechooser");
  await button(page, "DODAJ").click();
  const photo = sharp({ create: { width: 1200, height: 800, channels: 3, background: "#335577" } }).png();
  const file = { name: "sofa.png", mimeType: "image/png", buffer: await photo.toBuffer() };
  await (await chooser).setFiles(file);
  await expect(button(page, `Usuń ${number}`)).toBeVisible();
}

/** Picks a day in the calendar's dialog. */
async function pickDay(page: Page, day: DateTime) {
  const dialog = page.getByRole("dialog");
  await dialog.locator("input").fill(day.toFormat("yyyy-MM-dd"));
  await dialog.getByRole("button", { name: "OK" }).click();
}

test("a pickup for an old sofa is ordered once, whatever goes wrong on the way", async ({
  page,
  context,
  city,
  open,
}) => {
  await page.clock.install();
  Object.assign(city.people.find(marek)?.person ?? {}, { pin: "2468" });
  city.faults.push({ path: "/environment/api/dict/big-waste-types", status: 404, times: 2 });
  await open({ at: section, as: marek, stored: { PIN: "" } });
  await button(page, "Zamów odbiór").click();
  await press(page, "SPRÓBUJ PONOWNIE");
  // Nothing can be chosen yet, so going on asks for the list as well.
  await expect.poll(() => city.received("/environment/api/dict/big-waste-types").length).toBe(2);
  await press(page, "DALEJ");
  await expect(page.getByRole("checkbox", { name: "fotel" })).toBeVisible();
  await press(page, "DALEJ");
  await expect(said(page, "Musisz wybrać co najmniej jeden rodzaj odpadu.")).toBeVisible();
  await press(page, "OK");
  // The page scrolls to what is missing.
  const other = page.getByRole("checkbox", { name: "inne odpady" });
  await other.click();
  await press(page, "DALEJ");
  await expect(page.getByText("Wprowadź opis odpadów")).toBeInViewport();
  await other.click();
  await page.getByRole("checkbox", { name: "kanapa lub wersalka" }).click();
  await press(page, "DALEJ");
  await expect(page.getByText("Nieprawidłowa wartość")).toBeInViewport();
  await field(page, "kanapa lub wersalka: liczba").fill("2");
  await press(page, "DALEJ");

  await field(page, "Imię").fill("Marek");
  await field(page, "Nazwisko").fill("Wilk");
  await field(page, "Nr telefonu").fill("600100201");
  await press(page, "DALEJ");

  await field(page, "Nr domu").fill("5");
  await field(page, "Ulica").fill("brzozkwi");
  await press(page, "DALEJ");
  await expect(page.getByText("Nic nie znaleziono")).toBeVisible();
  await press(page, "POWRÓT");
  await expect(field(page, "Ulica")).toHaveValue("brzozkwi");
  // A phone fills in the number as well.
  await field(page, "Ulica").fill("brzoskwi 12/3");
  // A message takes the keyboard away; that doesn't count as leaving the field.
  await context.setOffline(true);
  await expect(page.getByText("Brak połączenia z internetem")).toBeVisible();
  await context.setOffline(false);
  await expect(field(page, "Ulica")).toHaveValue("brzoskwi 12/3");
  await press(page, "DALEJ");
  await button(page, "Brzoskwiniowa").click();
  await expect(field(page, "Nr domu")).toHaveValue("12");
  await expect(field(page, "Nr lokalu")).toHaveValue("3");
  await field(page, "Nr domu").fill("brak");
  await press(page, "DALEJ");

  const saturday = DateTime.now().plus({ weeks: 1 }).set({ weekday: 6 });
  await press(page, "WYBIERZ DATĘ");
  await pickDay(page, saturday.minus({ days: 1 }));
  await expect(said(page, "Możesz wybrać tylko soboty.")).toBeVisible();
  await press(page, "OK");
  await page.clock.runFor(2000);
  await pickDay(page, saturday);
  await expect(button(page, `Odbiór: ${saturday.toFormat("dd-MM-yyyy")}`)).toBeVisible();
  await press(page, "DALEJ");
  await addPhoto(page, 1);
  await addPhoto(page, 2);
  await press(page, "DALEJ");

  // What was typed is still there after another page was open.
  const place = page.getByRole("textbox").first();
  await place.fill("Przed bramą, obok śmietnika");
  await page.getByRole("textbox").last().fill("Proszę wcześniej zadzwonić");
  await page.evaluate(() => window.phone?.open?.("Wastes", { page: 11, page_set_time: Date.now() }));
  await button(page, "Kontakt").click();
  await page.keyboard.press("Escape");
  await button(page, "Zamów odbiór").click();
  await expect(place).toHaveValue("Przed bramą, obok śmietnika");
  const send = "WYŚLIJ ZGŁOSZENIE";
  await press(page, send);
  await expect(said(page, /^Aby kontynuować musisz zaakceptować/)).toBeVisible();
  await press(page, "OK");
  await page.getByRole("checkbox").click();

  city.faults.push({ path: "/environment/api/files", status: 404, times: 1 });
  await press(page, send);
  await expect(said(page, /^Wystąpił błąd podczas wysyłania zgłoszenia/)).toBeVisible();
  await press(page, "OK");
  expect(city.received("/environment/api/public/issues")).toEqual([]);

  // An error of the service leads back to its field.
  await press(page, send);
  await expect(said(page, "Podany adres jest nieprawidłowy.")).toBeVisible();
  await press(page, "OK");
  await expect(page.getByText("Nieprawidłowa wartość")).toBeVisible();
  await field(page, "Nr domu").fill("3");
  for (let step = 2; step < 5; step++) await press(page, "DALEJ");

  // An error's own text says nothing to residents.
  city.faults = [
    { path: "/environment/api/public/issues", status: 500, body: { message: "Server Error" }, times: 1 },
  ];
  await press(page, send);
  await expect(said(page, /mogły mimo to dotrzeć/)).toBeVisible();
  await press(page, "OK");

  const release = city.hold("/environment/api/public/issues");
  await press(page, send, 2);
  await page.clock.runFor(3000);
  // On another page, a message shows the number. This page shows it too, later.
  await page.keyboard.press("Escape");
  await expect(button(page, "Status zgłoszenia")).toBeVisible();
  release();
  const told = await said(page, /Nr zgłoszenia: /).textContent();
  const number = String(told).replace(/.*: /s, "");
  await press(page, "OK");
  expect(city.pickups.requests.filter(({ order }) => order)).toMatchObject([
    {
      public_id: number,
      order: {
        issuer: {
          firstname: "Marek",
          phone: "600100201",
          address: { street: "Brzoskwiniowa", building_number: "3" },
        },
        big_waste: { wastes: [{ waste_id: 1, amount: 2 }], disposal_date: saturday.toFormat("yyyy-MM-dd") },
      },
    },
  ]);
  expect(city.pickups.requests.at(-1)?.order?.pictures).toHaveLength(2);
  expect(city.received("/api/cards/agreement").some(({ body }) => body?.id === "12")).toBe(true);

  await button(page, "Status zgłoszenia").click();
  await field(page, "Numer zgłoszenia *").fill(number);
  await press(page, "SPRAWDŹ STATUS");
  await expect(page.getByText("Przyjęte")).toBeVisible();
  await page.keyboard.press("Escape");
  await page.keyboard.press("Escape");
  await button(page, "Zamów odbiór").click();
  await expect(page.getByText(`Nr zgłoszenia: ${number}`)).toBeVisible();
  await page.keyboard.press("Escape");
  await button(page, "Zamów odbiór").click();
  await expect(page.getByRole("checkbox", { name: "kanapa lub wersalka" })).not.toBeChecked();
});

test("an order for ash asks for no day", async ({ page, city, open }) => {
  await page.clock.install();
  await open({ at: section });
  await button(page, "Zamów odbiór").click();
  await page.getByRole("combobox").click();
  await page.getByText("2. Popiołu").click();
  await press(page, "DALEJ");
  await field(page, "Imię").fill("Marek");
  await field(page, "Nazwisko").fill("Wilk");
  await field(page, "Nr telefonu").fill("600100201");
  await press(page, "DALEJ");
  await field(page, "Nr domu").fill("3");
  await field(page, "Ulica").fill("brzoskwi");
  await press(page, "DALEJ");
  await button(page, "Brzoskwiniowa").click();
  await press(page, "DALEJ");
  await expect(page.getByText("Dodaj zdjęcia (opcjonalnie)")).toBeVisible();
  await press(page, "DALEJ");
  await expect(page.getByRole("progressbar", { name: "5 / 5" })).toBeVisible();
  await page.getByRole("textbox").first().fill("Przed bramą, obok śmietnika");
  await page.getByRole("textbox").last().fill("Proszę wcześniej zadzwonić");
  await page.getByRole("checkbox").click();
  await press(page, "WYŚLIJ ZGŁOSZENIE");
  await expect(page.getByText(/^Nr zgłoszenia: PO/)).toBeVisible();
  expect(city.pickups.requests.at(-1)?.order).toMatchObject({ type_id: 2 });
});

test("the kinds of waste show before they are translated", async ({ page, city, open }) => {
  await page.clock.install();
  const release = city.hold("/api/translate");
  await open({ at: section, stored: { "SETTINGS.lang": "ua" } });
  await button(page, "Замовити вивіз").click();
  await page.getByRole("checkbox", { name: "dywan lub wykładzina" }).click();
  release();
  await expect(page.getByRole("checkbox", { name: "диван луб викладзіна" })).toBeChecked();
});
