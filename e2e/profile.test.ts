import type { Page } from "@playwright/test";
import type { Resident } from "../city/people";
import { dashboard, endApp, expect, leaveFor, press, settled, stumble, test } from "./city";

const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
const field = (page: Page, name: string) => page.getByRole("textbox", { name });
const say = (page: Page, text: string) => expect(page.getByRole("alertdialog")).toContainText(text);

let anna: Resident;

test.beforeEach(async ({ page, city, open }) => {
  await page.clock.install();
  anna = city.people.residents[0] as Resident;
  anna.person.pin = "1357";
  await open({ as: anna.email });
  await expect.poll(() => page.evaluate(() => localStorage.getItem("secure:PIN"))).toBe("1357");
  await expect(dashboard(page)).toBeVisible();
});

const edit = async (page: Page, parameters?: object) => {
  await page.evaluate((given) => window.phone?.open?.("CardsPersonEdit", given), parameters);
  await expect(page.getByRole("tab").first()).toBeVisible();
};

test("an address is checked by the app, then by the city, and saved once", async ({ page, city }) => {
  await edit(page);
  await press(page, "EDYTUJ");
  await expect(button(page, "ZAPISZ ZMIANY")).toBeVisible();
  // A second tap at the same place was meant for the earlier button.
  await page.mouse.down();
  await page.mouse.up();
  await page.clock.runFor(1500);
  await field(page, "Kod pocztowy").fill("811");
  // The city would accept this, but keep the old number.
  await field(page, "Nr telefonu").fill("");
  await button(page, "ZAPISZ ZMIANY").click();
  await expect(page.getByText("Wprowadź kod pocztowy.")).toBeVisible();
  await expect(page.getByText("Wprowadź Nr telefonu.")).toBeVisible();
  expect(city.received("/api/cards/address")).toHaveLength(0);

  await field(page, "Kod pocztowy").fill("99999");
  await field(page, "Nr telefonu").fill("600 500 400");
  await field(page, "Ulica").fill("Żeglarska & Synów");
  city.faults.push({
    path: "/api/cards/address",
    times: 1,
    status: 400,
    body: { message: { type: "error", content: { address_postcode: "Nieznany kod pocztowy" } } },
  });
  await button(page, "ZAPISZ ZMIANY").click();
  await expect(page.getByText("Nieznany kod pocztowy")).toBeVisible();

  await button(page, "ZAPISZ ZMIANY").dblclick();
  await say(page, "Dane osobowe zostały zmodyfikowane");
  expect(city.received("/api/cards/address")).toHaveLength(2);
  expect(city.received("/api/cards/address")[1]?.body).toEqual({
    besrv: "0",
    person_id: "1001",
    address_street: "Żeglarska & Synów",
    address_apartment_nr: "4",
    address_city: "Morvik",
    address_nr: "12",
    address_postcode: "99-999",
    phone: "600 500 400",
    need_set_phone: "1",
  });
  await button(page, "OK").click();
  await expect(page.getByRole("tab")).toHaveCount(0);
});

test("a member of the household is edited at once, and tabs that weren't opened can't fail", async ({
  page,
  city,
}) => {
  const lena = { ...anna.person, person_id: 1100, id: 1100, firstname: "Lena", has_account: 0 };
  city.people.residents.push({
    email: "",
    password: "",
    person: { ...lena, parent_person_id: anna.person.person_id },
  });
  city.faults.push({ path: "/api/cards/person/interests", status: 500 });
  // On a short phone, the fields are out of sight when the button shows.
  await page.setViewportSize({ width: 320, height: 568 });
  await edit(page, { person: lena, editEnabled: true, person_set_time: 1 });
  await expect(page.getByRole("tab")).toHaveText(["Edytuj dane", "Zainteresowania", "Zgody"]);
  await field(page, "Nr telefonu").fill("12");
  await button(page, "ZAPISZ ZMIANY").click();
  await expect(page.getByText("Wprowadź Nr telefonu.")).toBeInViewport();
  await field(page, "Nr telefonu").fill("600 500 400");
  // When its error goes, the field gets the focus once more. A real user hasn't finished typing by then.
  await page.clock.runFor(256);
  await button(page, "ZAPISZ ZMIANY").click();
  await say(page, "Dane osobowe zostały zmodyfikowane");
  expect(city.people.residents.at(-1)?.person.phone).toBe("600 500 400");
  expect(anna.person.phone).toBe("600100200");
  expect(city.received("/api/cards/person/interests")).toHaveLength(0);
});

test("a street keeps the number in its name when only the telephone is changed", async ({ page }) => {
  anna.person.address_street = "Dywizjonu 303";
  await edit(page);
  await expect(field(page, "Ulica")).toHaveValue("Dywizjonu 303");
  await press(page, "EDYTUJ");
  await field(page, "Nr telefonu").fill("600 500 400");
  // The keyboard leads on through the address.
  await field(page, "Nr telefonu").press("Enter");
  await field(page, "Ulica").press("Enter");
  await expect(field(page, "Budynek")).toBeFocused();
  await press(page, "ZAPISZ ZMIANY");
  await say(page, "Dane osobowe zostały zmodyfikowane");
  expect(anna.person).toMatchObject({ address_street: "Dywizjonu 303", address_apartment_nr: "4" });
});

test("a tab that fails closes nothing, and an address is saved even if the page was left before the answer", async ({
  page,
  city,
}) => {
  await edit(page);
  await button(page, "EDYTUJ").click();
  await field(page, "Ulica").fill("Rybacka");
  city.faults = ["/api/cards/person/interests", "/api/cards/agreements"].map((path) => ({
    path,
    status: 404,
  }));
  await page.getByRole("tab", { name: "Zainteresowania" }).click();
  await expect(page.getByRole("alert").first()).toBeVisible();
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
  await page.getByRole("tab", { name: "Moje dane" }).click();
  await expect(field(page, "Ulica")).toHaveValue("Rybacka");

  city.faults = [];
  const answer = city.hold("/api/cards/address");
  await button(page, "ZAPISZ ZMIANY").click();
  await expect(field(page, "Ulica")).not.toBeEditable();
  await page.keyboard.press("Escape");
  answer();
  await say(page, "Dane osobowe zostały zmodyfikowane");
  // Right after the last press, a click could count as the second one of a double tap.
  await button(page, "OK").press("Enter");
  await edit(page);
  await expect(field(page, "Ulica")).toHaveValue("Rybacka");
});

test("a new password gives the session a new key, and a wrong old one is refused", async ({ page, city }) => {
  await edit(page);
  await page.getByRole("tab", { name: "Zmień hasło" }).click();
  await field(page, "Stare hasło").fill("wrong");
  await field(page, "Nowe hasło").first().fill("Nowe!Haslo7");
  await field(page, "Powtórz nowe hasło").fill("Nowe!Haslo7");
  await button(page, "ZMIEŃ HASŁO").click();
  await say(page, "Incorrect current password");
  await button(page, "OK").click();
  const key = await page.evaluate(() => localStorage.getItem("secure:KEY"));
  await field(page, "Stare hasło").fill(anna.password);
  // A second tap would come when the old password is wrong already.
  await button(page, "ZMIEŃ HASŁO").dblclick();
  await say(page, "Hasło zostało zaktualizowane");
  await page.clock.runFor(1000);
  expect(city.received("/api/cards/password")).toHaveLength(2);
  expect(anna.password).toBe("Nowe!Haslo7");
  expect(await page.evaluate(() => localStorage.getItem("secure:KEY"))).not.toBe(key);
});

test("a new password works if the city has taken it, even if its answer was an error", async ({
  page,
  city,
}) => {
  await edit(page, { mode: "password" });
  await field(page, "Stare hasło").fill(anna.password);
  await field(page, "Nowe hasło").first().fill("Nowe!Haslo7");
  await field(page, "Powtórz nowe hasło").fill("Nowe!Haslo7");
  const key = await page.evaluate(() => localStorage.getItem("secure:KEY"));
  await stumble(page, "/api/cards/password");
  await press(page, "ZMIEŃ HASŁO");
  await say(page, "Hasło zostało zaktualizowane");
  expect(anna.password).toBe("Nowe!Haslo7");
  expect(await page.evaluate(() => localStorage.getItem("secure:KEY"))).not.toBe(key);
  expect(city.received("/api/cards/password")).toHaveLength(1);
});

test("a new password in doubt is mentioned after Android has ended the app", async ({ page, city }) => {
  await edit(page, { mode: "password" });
  await field(page, "Stare hasło").fill(anna.password);
  await field(page, "Nowe hasło").first().fill("Nowe!Haslo7");
  await field(page, "Powtórz nowe hasło").fill("Nowe!Haslo7");
  city.faults = [{ path: "/api/cards/password", answerLost: true }];
  await press(page, "ZMIEŃ HASŁO");
  await expect.poll(() => anna.password).toBe("Nowe!Haslo7");
  await endApp(page, city.url, "");
  await say(page, "Jeśli dotychczasowe hasło nie działa, użyj nowego.");
});

test("interests need the consent, and are saved in order", async ({ page, city }) => {
  await edit(page, { person: anna.person, mode: "interests", person_set_time: 1 });
  await page.getByRole("switch", { name: "Zdrowie" }).click();
  await button(page, "ZMIEŃ ZAINTERESOWANIA").click();
  await say(page, "Musisz zaakceptować warunki.");
  await page.keyboard.press("Escape");
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
  // Right after a message, taps are ignored for a moment.
  await page.clock.runFor(1000);
  await page.getByRole("checkbox").click();
  const answer = city.hold("/api/cards/person/interests");
  await button(page, "ZMIEŃ ZAINTERESOWANIA").click();
  await page.clock.runFor(1000);
  const sport = page.getByRole("switch", { name: "Sport" });
  await expect(sport).toBeDisabled();
  await sport.press("Space");
  await expect(sport).not.toBeChecked();
  answer();
  await say(page, "Twoje zainteresowania zostały zaktualizowane");
  expect(city.received("/api/cards/person/interests").at(-1)?.body).toMatchObject({
    interests: "6,7,12",
    agreement: "1",
  });
});

test("changes that couldn't be saved are marked when the page is opened again", async ({ page, city }) => {
  const notSaved = page.getByText("Te zmiany nie są jeszcze zapisane.");
  const sport = page.getByRole("switch", { name: "Sport" });
  const openInterests = async () => {
    await edit(page, { mode: "interests", person_set_time: Date.now() });
    // Right after a screen has opened, taps are ignored for a moment.
    await page.clock.runFor(1000);
  };
  await openInterests();
  await sport.click();
  await page.getByRole("checkbox").click();
  city.faults = [{ path: "/api/cards/person/interests", status: 400, body: { error: "Przerwa techniczna" } }];
  await press(page, "ZMIEŃ ZAINTERESOWANIA");
  await say(page, "Przerwa techniczna");
  await press(page, "OK");
  city.faults = [];
  await page.keyboard.press("Escape");
  await openInterests();
  await expect(sport).toBeChecked();
  await expect(notSaved).toBeVisible();
  await page.getByRole("checkbox").click();
  await press(page, "ZMIEŃ ZAINTERESOWANIA");
  await say(page, "Twoje zainteresowania zostały zaktualizowane");
  await expect(notSaved).toHaveCount(0);
});

test("a change that is given up is gone, also after a restart", async ({ page, city }) => {
  await edit(page);
  await press(page, "EDYTUJ");
  await field(page, "Ulica").fill("Żeglarska");
  await endApp(page, city.url, "1357");
  await expect(field(page, "Ulica")).toHaveValue("Żeglarska");
  await press(page, "ANULUJ");
  await expect(field(page, "Ulica")).toHaveValue("Bursztynowa");
  await expect(page.getByText("Te zmiany nie są jeszcze zapisane.")).toHaveCount(0);

  await press(page, "EDYTUJ");
  await field(page, "Ulica").fill("Portowa");
  // The city has stored it, but the answer was lost.
  anna.person.address_street = "Portowa";
  await press(page, "ANULUJ");
  await expect(field(page, "Ulica")).toHaveValue("Portowa");
  await expect(button(page, "EDYTUJ")).toBeVisible();
});

test("after another sign-in, the person that was open before doesn't show", async ({ page, city }) => {
  // The side menu opens the page in this way.
  await edit(page, { person: anna.person, person_set_time: 1 });
  await expect(field(page, "Imię")).toHaveValue("Anna");
  await button(page, "EDYTUJ").click();
  // Otherwise a request in the background would notice the end of the session first, and close the form.
  await settled(page);
  city.people.endSessions();
  await button(page, "ZAPISZ ZMIANY").click();
  await say(page, "Wylogowano");
  await button(page, "OK").click();
  await field(page, "Adres e-mail").fill("piotr@morvik.example");
  await field(page, "Hasło").fill("Latarnia7");
  await button(page, "LOGOWANIE").click();
  await expect(field(page, "Imię")).toHaveValue("Piotr");
});

test("what was typed when the session ended is there after signing in again", async ({ page, city }) => {
  await edit(page);
  await button(page, "EDYTUJ").click();
  await field(page, "Ulica").fill("Rybacka");
  await settled(page);
  city.people.endSessions();
  await page.getByRole("tab", { name: "Zainteresowania" }).click();
  await say(page, "Wylogowano");
  await button(page, "OK").click();
  await field(page, "Adres e-mail").fill(anna.email);
  await field(page, "Hasło").fill(anna.password);
  await button(page, "LOGOWANIE").click();
  await expect(field(page, "Ulica")).toHaveValue("Rybacka");
  await expect(button(page, "ZAPISZ ZMIANY")).toBeVisible();
});

test("what was typed before the session ended waits for its author, also if Android ends the app", async ({
  page,
  city,
}) => {
  await edit(page);
  await press(page, "EDYTUJ");
  await field(page, "Ulica").fill("Rybacka");
  await settled(page);
  city.people.endSessions();
  await page.getByRole("tab", { name: "Zainteresowania" }).click();
  await say(page, "Wylogowano");
  await press(page, "OK");
  await endApp(page, city.url, "");
  await expect(dashboard(page)).toBeVisible();
  await page.evaluate(() => window.phone?.open?.("CardsPersonEdit"));
  await field(page, "Adres e-mail").fill(anna.email);
  await field(page, "Hasło").fill(anna.password);
  await press(page, "LOGOWANIE");
  await expect(field(page, "Ulica")).toHaveValue("Rybacka");
});

test("an address that isn't saved yet outlives the page and the app", async ({ page, city }) => {
  const notSaved = page.getByText("Te zmiany nie są jeszcze zapisane.");
  await edit(page);
  await press(page, "EDYTUJ");
  await field(page, "Ulica").fill("Rybacka");
  await endApp(page, city.url, "1357");
  await expect(field(page, "Ulica")).toHaveValue("Rybacka");
  await expect(notSaved).toBeVisible();
  await page.keyboard.press("Escape");
  await edit(page);
  await press(page, "ZAPISZ ZMIANY");
  await say(page, "Dane osobowe zostały zmodyfikowane");
  expect(anna.person.address_street).toBe("Rybacka");
  await press(page, "OK");
  await edit(page);
  await expect(field(page, "Ulica")).toHaveValue("Rybacka");
  await expect(notSaved).toHaveCount(0);
});

test("what was changed on another phone meanwhile stays", async ({ page, city }) => {
  // The side menu opens the page in this way.
  await edit(page, { person: anna.person, person_set_time: 1 });
  await page.getByRole("tab", { name: "Zainteresowania" }).click();
  await expect(page.getByRole("switch", { name: "Sport" })).not.toBeChecked();
  await page.getByRole("switch", { name: "Zdrowie" }).click();
  await leaveFor(page, 120_000, async () => {
    anna.person.address_street = "Rybacka";
    anna.interests = "10";
  });
  await expect(page.getByRole("switch", { name: "Sport" })).toBeChecked();
  await page.getByRole("checkbox").click();
  await press(page, "ZMIEŃ ZAINTERESOWANIA");
  await say(page, "Twoje zainteresowania zostały zaktualizowane");
  expect(city.received("/api/cards/person/interests").at(-1)?.body).toMatchObject({ interests: "7,10" });
  await press(page, "OK");

  await page.getByRole("tab", { name: "Moje dane" }).click();
  await expect(field(page, "Ulica")).toHaveValue("Rybacka");
  await press(page, "EDYTUJ");
  await field(page, "Nr telefonu").fill("600 500 400");
  await press(page, "ZAPISZ ZMIANY");
  await say(page, "Dane osobowe zostały zmodyfikowane");
  expect(anna.person).toMatchObject({ address_street: "Rybacka", phone: "600 500 400" });
});
