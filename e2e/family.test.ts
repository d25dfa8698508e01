import type { Page } from "@playwright/test";
import type { City } from "../city/city";
import { dashboard, expect, press, settled, stumble, test } from "./city";

type Open = (options: object) => Promise<void>;

async function openFamily(page: Page, open: Open, name: string, parameters: object) {
  const as = `${name}@morvik.example`;
  await page.clock.install();
  await open({ as, pin: "2468" });
  await page.evaluate((given) => window.phone?.open?.("Cards", given), parameters);
}

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name });
const message = (page: Page) => page.getByRole("alertdialog");
const agree = async (page: Page) => {
  await message(page).getByRole("button").last().click();
  await page.clock.runFor(1000);
};
/** Closes a message without its button. */
const back = async (page: Page) => {
  await page.keyboard.press("Escape");
  await page.clock.runFor(1000);
};
/** Opens the page on which Anna manages a member of her family. */
async function manage(page: Page, open: Open, member: RegExp) {
  await openFamily(page, open, "anna", { mode: "family" });
  await button(page, member).click();
  await press(page, "Zarządzaj");
}
const personOf = (city: City, id: number) =>
  city.people.residents.find(({ person }) => person.person_id === id)?.person;

test("changes to the family show at once, however the message about them is closed", async ({
  page,
  city,
  open,
}) => {
  await openFamily(page, open, "anna", { mode: "family" });
  // The city does each of these, but answers with an error.
  for (const path of ["users/resendinvitation", "users/cancelinvitation", "cards/detach"])
    await stumble(page, `/api/${path}`);
  await button(page, /^Halina Wilk/).click();
  await press(page, "Wyślij e-mail ponownie");
  await expect(message(page)).toContainText("wysłane ponownie");
  await back(page);
  await expect(button(page, "Wyślij e-mail ponownie")).toHaveCount(0);
  await press(page, "Anuluj zaproszenie");
  await agree(page);
  await expect(message(page)).toContainText("zostało anulowane");
  await back(page);
  await expect(button(page, /^Halina Wilk Odrzucono/)).toBeVisible();

  await button(page, /^Antoni Wilk Wydana/).click({ clickCount: 2 });
  await expect(page.getByRole("img", { name: "QR" })).toBeVisible();
  await press(page, "Zarządzaj");
  await button(page, "Unieważnij kartę").click();
  // The city cancels the card, but its answer is lost. Asked again, it refuses.
  city.faults.push({ path: "/api/cards/cancel", answerLost: true, times: 1 });
  await agree(page);
  await expect.poll(() => personOf(city, 1005)?.last_card_state).toBe(6);
  await page.clock.runFor(31_000);
  await expect(message(page)).toContainText("Karta została unieważniona");
  await back(page);
  await expect(button(page, "Złóż wniosek")).toBeVisible();
  await button(page, "Wróć").last().click();
  await expect(button(page, /^Antoni Wilk Karta unieważniona/)).toBeVisible();

  await button(page, "DOROSŁY").first().click();
  await button(page, "Odłącz osobę").click();
  await agree(page);
  await expect(message(page)).toContainText("odłączona");
  await press(page, "OK");
  await expect(button(page, /^Antoni Wilk/)).toBeVisible();
  await expect(page.getByText("Marek")).toHaveCount(0);
  expect(personOf(city, 1003)?.parent_person_id).toBe(0);
});

test("a child gets an account of their own, even if the city's answer is lost", async ({
  page,
  city,
  open,
}) => {
  await manage(page, open, /^Antoni Wilk/);
  await button(page, "Ustaw e-mail i hasło").click();
  const field = (name: string) => page.getByRole("textbox", { name: `${name} *`, exact: true });
  await field("Adres e-mail").fill("marek@morvik.example ");
  await field("Powtórz adres e-mail").fill("antoni@morvik.example");
  await field("Nowe hasło").fill("Latarnia7!");
  await press(page, "USTAW E-MAIL I HASŁO");
  await expect(page.getByText("Błędne powtórzenie E-mail.")).toBeVisible();
  await expect(page.getByText("Błędne powtórzenie hasła.")).toBeVisible();
  await field("Powtórz adres e-mail").fill("marek@morvik.example");
  await field("Powtórz nowe hasło").fill("Latarnia7!");
  await press(page, "USTAW E-MAIL I HASŁO");
  await expect(message(page)).toContainText("kilku osób");
  await press(page, "OK");
  for (const name of ["Adres e-mail", "Powtórz adres e-mail"])
    await field(name).fill("antoni@morvik.example");
  city.faults.push(
    { path: "/api/cards/makechildacc", answerLost: true, times: 1 },
    { path: "/api/cards/person", status: 500 },
  );
  await press(page, "USTAW E-MAIL I HASŁO", 2);
  await expect.poll(() => city.people.find("antoni@morvik.example")?.password).toBe("Latarnia7!");
  await page.clock.runFor(31_000);
  await expect(message(page)).toContainText("mogły mimo to dotrzeć");
  await press(page, "OK");
  city.faults = [];
  await press(page, "USTAW E-MAIL I HASŁO");
  await expect(message(page)).toContainText("Konto dziecka zostało utworzone");
  await press(page, "OK");
  await expect(button(page, "Edytuj dane")).toBeVisible();
  await expect(button(page, "Ustaw e-mail i hasło")).toHaveCount(0);
  expect(city.received("/api/cards/makechildacc")).toHaveLength(2);
});

test("no question covers a card's code, and a member who doesn't load doesn't close the list", async ({
  page,
  city,
  open,
}) => {
  await openFamily(page, open, "anna", { mode: "family" });
  await expect(button(page, /^Antoni Wilk/)).toBeVisible();
  city.faults.push({ path: "/api/cards/person", status: 500 });
  await button(page, /^Antoni Wilk/).click();
  await expect.poll(() => city.received("/api/cards/person").length).toBeGreaterThan(1);
  await settled(page);
  await expect(page.getByRole("img", { name: "QR" })).toBeVisible();
  await expect(message(page)).toHaveCount(0);
  await press(page, "Zarządzaj");
  await expect(message(page)).toContainText("Czy spróbować ponownie?");
  await message(page).getByRole("button").first().click();
  await page.clock.runFor(1000);
  await expect(page.getByText(/^Nie można wczytać danych/)).toBeVisible();
  await back(page);
  await expect(page.getByRole("img", { name: "QR" })).toBeVisible();
});

test("the menu leads to the family, not to the card that a notification has opened", async ({
  page,
  open,
}) => {
  await openFamily(page, open, "anna", { showOwnCard: true, showOwnCardSetTime: 1 });
  await expect(button(page, "Edytuj dane")).toBeVisible();
  await press(page, "Menu");
  for (const row of ["Karta mieszkańca", "Rodzina"]) await button(page, row).last().click();
  await expect(button(page, /^Antoni Wilk/)).toBeVisible();
  await expect(button(page, "Edytuj dane")).toHaveCount(0);
});

test("a child sees only their own card, and the back button leaves it", async ({ page, city, open }) => {
  city.faults.push({ path: "/api/cards/familymembers", status: 500 });
  await openFamily(page, open, "maja", { showOwnCard: true, showOwnCardSetTime: 1 });
  await expect(page.getByText("MAJA", { exact: true })).toBeVisible();
  await settled(page);
  await expect(message(page)).toHaveCount(0);
  await expect(button(page, "Edytuj dane")).toBeVisible();
  await expect(button(page, "Złóż wniosek")).toHaveCount(0);
  await button(page, "ZGODY").click();
  await expect(page.getByText("Oczekiwanie", { exact: true }).first()).toBeVisible();
  await button(page, "Wróć").last().click();
  await expect(dashboard(page)).toBeVisible();
});

test("a member's page leaves out what came without any text", async ({ page, city, open }) => {
  const maja = city.people.residents.find(({ person }) => person.firstname === "Maja");
  Object.assign(maja ?? {}, {
    requests: [{ id: 1, card_state: "", date_of_submission: "" }],
    benefits: [{}],
  });
  await page.route("**/api/cards/person?*", async (route) => {
    const response = await route.fetch();
    const { person } = await response.json();
    await route.fulfill({ response, json: { person: { ...person, agreements: { old: [{ state: 1 }] } } } });
  });
  await openFamily(page, open, "maja", { showOwnCard: true, showOwnCardSetTime: 1 });
  for (const name of ["MOJE WNIOSKI", "WYKORZYSTANE ZNIŻKI", "ZGODY"]) await button(page, name).click();
  for (const none of ["Brak wniosków", "Brak wykorzystanych zniżek"])
    await expect(page.getByText(none)).toBeVisible();
  await expect(page.getByText("Zaakceptowano")).toHaveCount(0);
});

test("a notification about one's own card opens that one, whoever's card is open", async ({ page, open }) => {
  await manage(page, open, /^Antoni Wilk/);
  await expect(page.getByText("ANTONI", { exact: true })).toBeVisible();
  await page.evaluate(() => window.phone?.touch?.({ type: "card" }));
  await page.clock.runFor(2000);
  await expect(page.getByText("ANNA", { exact: true })).toBeVisible();
  await expect(page.getByText("ANTONI", { exact: true })).toHaveCount(0);
});

test("a card isn't reported as cancelled if the session ended before the city could do it", async ({
  page,
  city,
  open,
}) => {
  await manage(page, open, /^Antoni Wilk Wydana/);
  await button(page, "Unieważnij kartę").click();
  city.people.endSessions();
  await agree(page);
  await expect(message(page)).toContainText("Wylogowano");
  await press(page, "OK");
  await expect(message(page)).toHaveCount(0);
});

test("the kindergarten's pages open from the child's, and close one by one", async ({ page, open }) => {
  await manage(page, open, /^Zofia Wilk/);
  await button(page, "Upoważnienia").click();
  await button(page, "Upoważnij osobę").click();
  await expect(page.getByRole("textbox", { name: "PESEL *" })).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(button(page, "Upoważnij osobę")).toBeVisible();
  await button(page, "Wróć").click({ clickCount: 2 });
  await page.clock.runFor(1000);
  await expect(button(page, "Nieobecności")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(button(page, /^Anna Wilk/)).toBeVisible();
});

test("an adult leaves another person's family", async ({ page, city, open }) => {
  city.faults.push({
    path: "/api/cards/familymembers",
    status: 400,
    body: { message: { content: "Przerwa" } },
  });
  await openFamily(page, open, "marek", { mode: "family" });
  await expect(page.getByText(/^Nie można wczytywać kart/)).toBeVisible();
  city.faults = [];
  await press(page, "SPRÓBUJ PONOWNIE");
  await expect(page.getByText("zarządza Anna Wilk")).toBeVisible();
  city.faults = [{ path: "/api/cards/person", status: 500 }];
  await press(page, "Przejdź na konto indywidualne");
  await agree(page);
  await expect(message(page)).toContainText("Masz teraz konto indywidualne");
  await press(page, "OK");
  await expect(button(page, /^Marek Wilk/)).toBeVisible();
  await expect(page.getByText("zarządza Anna Wilk")).toHaveCount(0);
  // The missing part of the record comes as soon as the city sends it.
  city.faults = [];
  await page.getByRole("tab", { name: "Q&A" }).click();
  await page.getByRole("tab", { name: "Rodzina" }).click();
  await expect(button(page, "Dodaj osobę")).toBeVisible();
  await expect(page.getByText("Anna")).toHaveCount(0);
});

test("a saved address is in the form for the next change, however slow the city is", async ({
  page,
  city,
  open,
}) => {
  await manage(page, open, /^Antoni Wilk Wydana/);
  await button(page, "Edytuj dane").click();
  const street = page.getByRole("textbox", { name: "Ulica" });
  await street.fill("Rybacka");
  await settled(page);
  const answer = ["/api/cards/person", "/api/cards/family"].map((path) => city.hold(path));
  await press(page, "ZAPISZ ZMIANY");
  await press(page, "OK");
  await button(page, "Edytuj dane").click();
  await expect(street).toHaveValue("Rybacka");
  for (const release of answer) release();
});

test("a refusal is shown as a refusal, whatever else has changed meanwhile", async ({ page, city, open }) => {
  await manage(page, open, /^Antoni Wilk Wydana/);
  const refusal = (content: string) => ({ status: 400, body: { message: { content } }, times: 1 });
  city.faults.push({ path: "/api/cards/cancel", ...refusal("Karta jest już w produkcji") });
  await button(page, "Unieważnij kartę").click();
  Object.assign(personOf(city, 1005) ?? {}, { last_card_state: 2, has_account: 1 });
  await agree(page);
  await expect(message(page)).toContainText("Karta jest już w produkcji");
});

test("a login that the city has refused isn't reported as set", async ({ page, city, open }) => {
  await manage(page, open, /^Antoni Wilk/);
  await button(page, "Ustaw e-mail i hasło").click();
  for (const name of ["Adres e-mail", "Powtórz adres e-mail"])
    await page.getByLabel(`${name} *`, { exact: true }).fill("antoni@morvik.example");
  for (const name of ["Nowe hasło", "Powtórz nowe hasło"])
    await page.getByLabel(`${name} *`, { exact: true }).fill("Latarnia7!");
  Object.assign(personOf(city, 1005) ?? {}, { has_account: 1 });
  await press(page, "USTAW E-MAIL I HASŁO");
  await expect(message(page)).toContainText("Ta osoba ma już konto");
});

test("a cancelled card shows no code any more, even if the city doesn't send the record again", async ({
  page,
  city,
  open,
}) => {
  await openFamily(page, open, "anna", { mode: "family" });
  await button(page, /^MOJA KARTA/).click();
  await button(page, "Unieważnij kartę").click();
  city.faults.push({ path: "/api/cards/person", status: 500 });
  await agree(page);
  await expect(message(page)).toContainText("Karta została unieważniona");
  await press(page, "OK");
  await page.getByRole("tab", { name: "Moja karta" }).click();
  await expect(page.getByText("Karta unieważniona")).toBeVisible();
  await expect(page.getByRole("img", { name: "QR" })).toHaveCount(0);
});

test("a card in use isn't called void when the next one is cancelled", async ({ page, city, open }) => {
  const renewal = { last_card_state: 2, last_request_id: 7777 };
  Object.assign(personOf(city, 1001) ?? {}, renewal);
  await openFamily(page, open, "anna", { mode: "family" });
  await button(page, /^MOJA KARTA/).click();
  await button(page, "Anuluj wniosek").click();
  await agree(page);
  await expect(message(page)).toContainText("Wniosek został anulowany");
});

test("a card that the office has cancelled meanwhile shows its code on no tab", async ({
  page,
  city,
  open,
}) => {
  await openFamily(page, open, "anna", { mode: "card" });
  await expect(page.getByRole("img", { name: "QR" })).toBeVisible();
  const anna = personOf(city, 1001);
  Object.assign(anna ?? {}, { card_info: { ...anna?.card_info, card_state: 6 }, last_card_state: 6 });
  await page.getByRole("tab", { name: "Rodzina" }).click();
  await expect(button(page, /^Anna Wilk Karta unieważniona/)).toBeVisible();
  await page.getByRole("tab", { name: "Moja karta" }).click();
  await expect(page.getByText("Karta unieważniona")).toBeVisible();
  await expect(page.getByRole("img", { name: "QR" })).toHaveCount(0);
});
