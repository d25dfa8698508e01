import type { Page } from "@playwright/test";
import { dashboard, expect, test } from "./city";

const heading = (page: Page, name: string) => page.getByRole("heading", { name, exact: true });
const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });

test("signed out, the menu opens, closes with the back button, and leads to the services", async ({
  page,
  open,
}) => {
  await open();
  await expect(dashboard(page)).toBeVisible();
  await button(page, "Menu").click();
  await expect(page.getByRole("link", { name: "Zaloguj się" })).toBeVisible();
  await expect(dashboard(page)).toHaveCount(0);
  await expect(button(page, /^Komunikaty, \d+$/)).toBeVisible();
  await expect(button(page, "Posadź drzewo")).toHaveCount(0);

  await page.keyboard.press("Escape");
  await expect(page.getByRole("link", { name: "Zaloguj się" })).toHaveCount(0);
  await expect(dashboard(page)).toBeVisible();

  await button(page, "Menu").click();
  await button(page, "Asystent").click();
  await button(page, "Moje zgłoszenia").click();
  await expect(heading(page, "Zaloguj się")).toBeVisible();
  await expect(button(page, "Asystent")).toHaveCount(0);
});

/** The rows of the menu. `>` leads to an entry of a row; a row that opens a tab names it. */
const rows: [row: string, screen: string, tab?: string][] = [
  ["Wiadomości > Kultura", "Wiadomości", "KULTURA"],
  ["e-Urząd > Rezerwacja wizyt", "Rezerwacja wizyt"],
  ["e-Urząd > VUV", "VUV"],
  ["Edukacja > E-dziennik", "E-dziennik"],
  ["Edukacja > Przedszkole", "Przedszkole"],
  ...[
    "Moja karta",
    "Rodzina",
    "Bilet",
    "Abonament niedzielny",
    "Mapa partnerów",
    "Lista partnerów",
    "Zniżki",
    "Q&A",
  ].map((tab): [string, string, string] => [`Karta mieszkańca > ${tab}`, "Karta mieszkańca", tab]),
  ["Asystent > Mapa zgłoszeń", "Asystent", "Mapa zgłoszeń"],
  ["Asystent > Dodaj zgłoszenie", "Wybierz kategorię"],
  ["Asystent > Moje zgłoszenia", "Asystent", "Moje"],
  ["Asystent > Lista zgłoszeń", "Asystent", "Lista zgłoszeń"],
  ["Merdalin", "Merdalin"],
  ...["Mapa propozycji", "Posadź drzewo", "Moje propozycje", "Q&A"].map((tab): [string, string, string] => [
    `Posadź drzewo > ${tab}`,
    "Posadź drzewo",
    tab,
  ]),
  ["Transport", "Transport"],
  ["Odpady", "Odpady"],
  ["Wydarzenia", "Wydarzenia"],
  ["Komunikaty", "Komunikaty"],
  ["Pogoda", "Pogoda"],
  ["Morvik wspiera", "Morvik wspiera"],
  ["Ulubione", "Ulubione"],
  ["O aplikacji", "O aplikacji"],
];

/** The shortcuts of the bottom bar, from left to right. */
const places: [place: string, screen: string][] = [
  ["Co nowego?", "Wiadomości"],
  ["E-dziennik", "E-dziennik"],
  ["Asystent", "Wybierz kategorię"],
  ["Komunikaty", "Komunikaty"],
];

test("each row of the menu and each place of the bottom bar leads to its screen, and back from there", async ({
  page,
  city,
  open,
}) => {
  Object.assign(city.people.find("anna@morvik.example")?.person ?? {}, { pin: "2468" });
  // Without a position, the weather and the maps would show messages.
  await page.context().grantPermissions(["geolocation"]);
  await page.context().setGeolocation({ latitude: 54.5, longitude: 18.5 });
  await page.clock.install();
  await open({ as: "anna@morvik.example", stored: { PIN: "" } });
  await expect(dashboard(page)).toBeVisible();
  const arriveAndReturn = async (screen: string, tab?: string) => {
    await expect(heading(page, screen).last()).toBeVisible();
    if (tab) await expect(page.getByRole("tab", { name: tab, exact: true, selected: true })).toBeVisible();
    await page.keyboard.press("Escape");
    await page.clock.runFor(1000);
    await expect(dashboard(page)).toBeVisible();
  };
  // A row that the table doesn't have fails here. The news have one for each of the city's categories.
  const [[news = ""] = [], ...others] = rows.map(([row]) => row.split(" > "));
  await button(page, "Menu").click();
  await page.clock.runFor(1000);
  for (const name of new Set(others.flatMap(([name = "", entry]) => (entry ? name : []))))
    await button(page, name).last().click();
  const shown = (await page.getByRole("button").allInnerTexts()).map((text) => text.split("\n")[0]);
  const first = shown.indexOf(news);
  expect(new Set(shown.slice(first, shown.indexOf("Ustawienia", first)))).toEqual(
    new Set([news, ...others.flat()]),
  );
  await page.keyboard.press("Escape");
  await page.clock.runFor(1000);
  for (const [row, screen, tab] of rows) {
    await button(page, "Menu").click();
    await page.clock.runFor(1000);
    for (const name of row.split(" > "))
      await button(page, name === "Komunikaty" ? /^Komunikaty, \d+$/ : name)
        .last()
        .click();
    await arriveAndReturn(screen, tab);
  }
  for (const [place, screen] of places) {
    await button(page, place).last().click();
    await arriveAndReturn(screen);
  }
});

test("a double tap on a row opens its screen, and nothing of what lay beneath", async ({ page, open }) => {
  await open();
  await expect(dashboard(page)).toBeVisible();
  await button(page, "Menu").click();
  await button(page, /^Komunikaty, /).dblclick();
  await expect(dashboard(page)).toBeHidden();
  await button(page, "Wróć").last().click();
  await expect(dashboard(page)).toBeVisible();
});

test("what is asked for over an open menu comes to the front, also where the menu was opened", async ({
  page,
  open,
}) => {
  await open({ at: "/?open=RegisterWithPersons" });
  await expect(heading(page, "Wybierz typ konta")).toBeVisible();
  await button(page, "Menu").click();
  await page.getByRole("link", { name: "Zaloguj się" }).click();
  await button(page, "REJESTRACJA").click();
  await expect(heading(page, "Wybierz typ konta")).toBeVisible();
  await expect(button(page, "Ustawienia")).toHaveCount(0);
});

test("signed in, the menu shows the resident's name, stays open behind the settings, and signs out", async ({
  page,
  city,
  open,
}) => {
  await open({ as: "piotr@morvik.example", pin: "2468" });
  await button(page, "Menu").click();
  await expect(page.getByText("Piotr Maj")).toBeVisible();

  await button(page, "Ustawienia").click();
  await expect(heading(page, "Ustawienia")).toBeVisible();
  await button(page, "Zamknij").click();
  await expect(page.getByText("Piotr Maj")).toBeVisible();

  const token = await page.evaluate(() => localStorage.getItem("secure:TOKEN"));
  const person = async () => {
    const answer = await page.request.get(`${city.url}/api/cards/person`, {
      headers: { Authorization: `Bearer ${token}` },
    });
    return answer.json();
  };
  expect(await person()).toMatchObject({ person: { firstname: "Piotr" } });
  await button(page, "Wyloguj").click();
  await expect(page.getByRole("link", { name: "Zaloguj się" })).toBeVisible();
  expect(city.received("/api/logout")).toHaveLength(1);
  // The token that the phone had is no longer valid.
  expect(await person()).not.toHaveProperty("person");
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
});

test("the menu's button ignores presses while the menu moves", async ({ page, open }) => {
  await page.clock.install();
  await open();
  await expect(dashboard(page)).toBeVisible();
  await page.clock.pauseAt(Date.now() + 60_000);
  const menu = button(page, "Menu");
  const isOpen = () => menu.getAttribute("aria-expanded");
  const press = async (after: number) => {
    await page.clock.runFor(after);
    await menu.dispatchEvent("click");
    return isOpen();
  };
  expect(await press(0)).toBe("true");
  expect(await press(800)).toBe("true");
  expect(await press(100)).toBe("false");
  expect(await press(800)).toBe("false");
  expect(await press(100)).toBe("true");
});
