import type { Page } from "@playwright/test";
import { dashboard, endApp, enterPin, expect, press, settled, stumble, test } from "./city";

const NEW_PASSWORD = "Nowa!Latarnia8";
const stored = (page: Page, key: string) =>
  page.evaluate((name) => localStorage.getItem(`secure:${name}`), key);
const heading = (page: Page, name: string) => page.getByRole("heading", { name, exact: true });
const field = (page: Page, name: string) => page.getByRole("textbox", { name, exact: true });
const close = (page: Page) => press(page, "OK");

test.beforeEach(({ page }) => page.clock.install());

async function signIn(page: Page, email: string, password: string) {
  await field(page, "Adres e-mail *").fill(email);
  await field(page, "Hasło *").fill(password);
  await press(page, "LOGOWANIE");
}

test("a resident signs in, sets a PIN, and comes back with it", async ({ page, city, open }) => {
  await open({ at: "/?open=Login" });
  await press(page, "LOGOWANIE");
  await expect(page.getByText("Nie wprowadzileś adresu email.")).toBeVisible();
  await expect(page.getByText("Nie wprowadziłeś hasła")).toHaveCount(0);
  await signIn(page, "anna@morvik.example", "wrong");
  await expect(page.getByText("sprawdź czy wprowadzone hasło jest poprawne")).toBeVisible();
  await close(page);

  await field(page, "Hasło *").fill("Latarnia7");
  await page.getByRole("button", { name: "LOGOWANIE" }).dblclick();
  await page.clock.runFor(2000);
  await expect(heading(page, "Ustawienia blokady PIN")).toBeVisible();
  expect(city.received("/api/login").slice(1)).toEqual([
    expect.objectContaining({
      body: { besrv: "0", email: "anna@morvik.example", password: "Latarnia7", ttl: "31536000" },
      authorization: undefined,
    }),
  ]);

  await press(page, "DALEJ");
  await enterPin(page, "0123");
  await expect(page.getByText("Powtórz kod")).toBeVisible();
  await enterPin(page, "0124");
  await page.clock.runFor(1000);
  expect(city.received("/api/users/setpin")).toHaveLength(0);
  await enterPin(page, "0123");
  await page.clock.runFor(1000);
  await expect(page.getByText("Skonfigurowałeś/aś ustawienia logowania!")).toBeVisible();
  expect(city.people.find("anna@morvik.example")?.person.pin).toBe("0123");
  await press(page, "ZAKOŃCZ");
  await expect(dashboard(page)).toBeVisible();

  await page.goto(city.url);
  await expect(heading(page, "Ochrona PIN włączona")).toBeVisible();
  await enterPin(page, "0123");
  await expect(dashboard(page)).toBeVisible();
});

test("an account without a person behind it is completed, or left", async ({ page, city, open }) => {
  await open({ at: "/?open=Login" });
  await signIn(page, "ivan@morvik.example", "Latarnia7");
  await expect(heading(page, "Rejestracja")).toBeVisible();
  expect(await stored(page, "KEY")).toBeNull();
  await page.getByRole("button", { name: "Wróć", exact: true }).last().click();
  await page.getByRole("button", { name: "Potwierdzać" }).click();
  await expect(page.getByRole("button", { name: "LOGOWANIE" })).toBeVisible();
  expect(city.received("/api/logout")).toEqual([]);
});

test("a PIN that the city refuses isn't set", async ({ page, city, open }) => {
  city.faults.push({
    path: "/api/users/setpin",
    status: 400,
    body: { message: { type: "error", content: "Nie" } },
  });
  await open({ as: "piotr@morvik.example", pin: "2468" });
  await page.evaluate(() => window.phone?.open?.("Pin"));
  await expect(page.getByText("Najpierw wprowadź aktualny kod PIN")).toBeVisible();
  await enterPin(page, "2468");
  await press(page, "DALEJ");
  await enterPin(page, "11111111");
  await expect.poll(() => city.received("/api/users/setpin").length).toBe(1);
  await settled(page);
  await page.clock.runFor(1000);
  await expect(page.getByText(/^Nie można zapisać nowego kodu PIN/)).toBeVisible();
  await expect(page.getByText("Nie", { exact: true })).toBeVisible();
  await press(page, "OK");
  await expect(page.getByText("Powtórz kod")).toBeVisible();
  expect(await stored(page, "PIN")).toBe("2468");
  // The cells are empty again: repeating the code sends it again.
  await enterPin(page, "1111");
  await expect.poll(() => city.received("/api/users/setpin").length).toBe(2);
});

test("a PIN is set if the city has taken it, even if its answer was lost", async ({ page, city, open }) => {
  city.faults.push({ path: "/api/users/setpin", answerLost: true });
  await open({ as: "piotr@morvik.example", pin: "2468" });
  await page.evaluate(() => window.phone?.open?.("Pin"));
  await expect(page.getByText("Najpierw wprowadź aktualny kod PIN")).toBeVisible();
  await enterPin(page, "2468");
  await press(page, "DALEJ");
  await enterPin(page, "11111111");
  await expect.poll(() => city.people.find("piotr@morvik.example")?.person.pin).toBe("1111");
  await page.clock.runFor(31_000);
  await expect(page.getByText("Skonfigurowałeś/aś ustawienia logowania!")).toBeVisible();
  expect(city.received("/api/users/setpin")).toHaveLength(1);
});

test("after a PIN in doubt, another one can be set", async ({ page, city, open }) => {
  await open({ as: "piotr@morvik.example", pin: "2468" });
  await page.evaluate(() => window.phone?.open?.("Pin"));
  await expect(page.getByText("Najpierw wprowadź aktualny kod PIN")).toBeVisible();
  await enterPin(page, "2468");
  await press(page, "DALEJ");
  await stumble(page, "/api/users/setpin*");
  city.faults = [{ path: "/api/cards/person", status: 500 }];
  await enterPin(page, "11111111");
  await expect(page.getByText(/mogły mimo to dotrzeć/)).toBeVisible();
  await press(page, "OK");
  city.faults = [];
  await page.keyboard.press("Escape");
  await enterPin(page, "22222222");
  await expect(page.getByText("Skonfigurowałeś/aś ustawienia logowania!")).toBeVisible();
  expect(city.people.find("piotr@morvik.example")?.person.pin).toBe("2222");
});

test("if the session ends while a PIN is being saved, only one message says so", async ({
  page,
  city,
  open,
}) => {
  await open({ as: "anna@morvik.example" });
  await press(page, "DALEJ");
  await settled(page);
  city.people.endSessions();
  await enterPin(page, "13571357");
  await expect(page.getByRole("alertdialog")).toContainText("Wylogowano");
  await press(page, "OK");
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
});

test("wrong PINs count across a restart, and the password opens the lock", async ({ page, city, open }) => {
  await open({ as: "piotr@morvik.example", stored: { PIN: "2468" } });
  await expect(page.getByText("Pozostało 5 prób")).toBeVisible();
  await enterPin(page, "1111");
  // Closing the app while the cells shake doesn't give back the attempt.
  await page.reload();
  await expect(page.getByText("Pozostały 4 próby")).toBeVisible();
  for (const left of [
    "Pozostały 3 próby",
    "Pozostały 2 próby",
    "Pozostały 1 próba",
    "Limit prób wprowadzenia",
  ]) {
    await enterPin(page, "1111");
    await page.clock.runFor(1000);
    await expect(page.getByText(left)).toBeVisible();
  }
  await enterPin(page, "2468");
  await expect(heading(page, "Ochrona PIN włączona")).toBeVisible();

  await press(page, "UŻYJ HASŁA");
  await press(page, "ZALOGUJ SIĘ");
  await expect(page.getByText("Nie wprowadziłeś hasła")).toBeVisible();
  await field(page, "Lub wprowadź hasło").fill("wrong");
  await press(page, "ZALOGUJ SIĘ");
  await expect(page.getByRole("alertdialog")).toContainText("sprawdź czy wprowadzone hasło jest poprawne");
  await close(page);
  await field(page, "Lub wprowadź hasło").fill("Latarnia7");
  await page.keyboard.press("Enter");
  await page.clock.runFor(1000);
  await expect(dashboard(page)).toBeVisible();
  expect(city.received("/api/check_password")).toHaveLength(2);
  expect(await stored(page, "PIN.Attempts")).toBe("");
});

test("after unlocking with the PIN, the answer about a typed password shows no message", async ({
  page,
  city,
  open,
}) => {
  await open({ as: "piotr@morvik.example", stored: { PIN: "2468" } });
  await press(page, "UŻYJ HASŁA");
  await field(page, "Lub wprowadź hasło").fill("wrong");
  const answer = city.hold("/api/check_password");
  await press(page, "ZALOGUJ SIĘ");
  await press(page, "POWRÓT");
  await enterPin(page, "2468");
  await expect(dashboard(page)).toBeVisible();
  answer();
  await settled(page);
  await page.clock.runFor(1000);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
});

test("a finger that slides off a key types nothing, and the next key counts", async ({ page, open }) => {
  await open({ as: "piotr@morvik.example", stored: { PIN: "2468" } });
  const key = page.getByRole("button", { name: "2", exact: true });
  const cells = (count: number) => page.getByLabel(`PIN: ${count} / 4`);
  const touch = (type: string, pageX: number) =>
    key.dispatchEvent(type, { changedTouches: [{ identifier: 0, pageX, pageY: 500 }] });
  await touch("touchstart", 100);
  await touch("touchend", 300);
  await expect(cells(0)).toBeVisible();
  await touch("touchstart", 100);
  await touch("touchend", 110);
  await expect(cells(1)).toBeVisible();
  await page.clock.runFor(1000);
  await page.getByRole("button", { name: "4", exact: true }).press("Enter");
  await expect(cells(2)).toBeVisible();
});

async function setNewPassword(page: Page, code: string | undefined) {
  await field(page, "Adres e-mail *").fill("piotr@morvik.example");
  await field(page, "Nowe hasło *").fill(NEW_PASSWORD);
  await field(page, "Powtórz nowe hasło *").fill(NEW_PASSWORD);
  await field(page, "Kod PIN z wiadomości e-mail *").fill(code ?? "");
  await press(page, "USTAW NOWE HASŁO");
}

test("a forgotten password is replaced from the sign-in screen", async ({ page, city, open }) => {
  await open({ at: "/?open=Login" });
  await page.getByRole("link", { name: "przypomnij hasło" }).click();
  await expect(heading(page, "Przypomnij hasło")).toBeVisible();
  await field(page, "Adres e-mail *").fill("piotr@morvik.example");
  await press(page, "PRZYPOMNIJ HASŁO");
  await close(page);
  await expect(heading(page, "Zresetuj hasło")).toBeVisible();
  // The code is in a letter. While the resident looks for it, Android ends the app.
  await endApp(page, city.url, "");
  await expect(field(page, "Adres e-mail *")).toHaveValue("piotr@morvik.example");
  await press(page, "USTAW NOWE HASŁO");
  for (const error of ["Wprowadź hasło.", "Powtórz hasło.", "Kod PIN jest nieprawidłowy."])
    await expect(page.getByText(error)).toBeVisible();
  // The city sets the password, but answers with an error.
  await stumble(page, "/api/users/resetcomplete");
  await setNewPassword(page, city.people.letters[0]?.code);
  await expect(heading(page, "Hasło zostało zmienione!")).toBeVisible();
  // The session in which the password was tried has ended.
  await expect.poll(() => city.received("/api/logout")[0]?.authorization).toMatch(/^Bearer \w{32}$/);
  await signIn(page, "piotr@morvik.example", NEW_PASSWORD);
  await expect(dashboard(page)).toBeVisible();
});

test("a password forgotten at the lock is replaced, and ends the session", async ({ page, city, open }) => {
  await open({ as: "piotr@morvik.example", stored: { PIN: "2468" } });
  await press(page, "UŻYJ HASŁA");
  await page.getByRole("link", { name: "przypomnij hasło" }).click();
  await field(page, "Adres e-mail *").fill("piotr@morvik.example");
  await press(page, "PRZYPOMNIJ HASŁO");
  await close(page);
  await setNewPassword(page, "00000000");
  await expect(page.getByText("Kod PIN jest nieprawidłowy").first()).toBeVisible();
  await close(page);
  await setNewPassword(page, city.people.letters[0]?.code);
  await expect(page.getByText("Teraz zostaniesz wylogowany.")).toBeVisible();
  await close(page);
  await expect(dashboard(page)).toBeVisible();
  expect(await stored(page, "KEY")).toBeNull();
  expect(city.people.find("piotr@morvik.example")?.password).toBe(NEW_PASSWORD);
});

test("the way to a new password keeps neither its errors for the next page nor the address for the next person", async ({
  page,
  open,
}) => {
  await open({ at: "/?open=ForgotPassword" });
  await press(page, "PRZYPOMNIJ HASŁO");
  const error = page.getByText("Nie wprowadzileś adresu email.");
  await expect(error).toBeVisible();
  await page.getByRole("link", { name: "Otrzymałem kod PIN" }).click();
  await expect(heading(page, "Zresetuj hasło")).toBeVisible();
  await expect(error).toHaveCount(0);
  await field(page, "Adres e-mail *").fill("piotr@morvik.example");
  const leave = () => page.getByRole("button", { name: "Zamknij", exact: true }).click();
  await leave();
  await expect(heading(page, "Przypomnij hasło")).toBeVisible();
  await expect(field(page, "Adres e-mail *")).toHaveValue("piotr@morvik.example");
  await leave();
  await expect(dashboard(page)).toBeVisible();
  await page.evaluate(() => window.phone?.open?.("ForgotPassword"));
  await expect(field(page, "Adres e-mail *")).toHaveValue("");
});

test("if the answer about the letter takes too long, one message says so", async ({ page, city, open }) => {
  const answer = city.hold("/api/users/reset");
  await open({ at: "/?open=ForgotPassword" });
  await field(page, "Adres e-mail *").fill("piotr@morvik.example");
  await press(page, "PRZYPOMNIJ HASŁO");
  await page.clock.runFor(10_000);
  await expect(page.getByText("Wysłane dane mogły mimo to dotrzeć")).toBeVisible();
  await close(page);
  // The answer that comes later changes nothing.
  answer();
  await expect.poll(() => city.received("/api/users/reset")[0]?.status).toBe(200);
  await page.clock.runFor(1000);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
});

test("if the page is left before the new password is set, a message says that it is, and nothing else opens", async ({
  page,
  city,
  open,
}) => {
  const leave = () => page.getByRole("button", { name: "Zamknij", exact: true }).click();
  await open({ at: "/?open=ForgotPassword" });
  await field(page, "Adres e-mail *").fill("piotr@morvik.example");
  const sendLetter = city.hold("/api/users/reset");
  await press(page, "PRZYPOMNIJ HASŁO");
  await leave();
  await expect(dashboard(page)).toBeVisible();
  sendLetter();
  await expect(page.getByText("Na Twój adres e-mail wysłaliśmy wiadomość")).toBeVisible();
  await close(page);
  await expect(dashboard(page)).toBeVisible();

  await page.evaluate(() => window.phone?.open?.("PasswordReset"));
  const change = city.hold("/api/users/resetcomplete");
  await setNewPassword(page, city.people.letters[0]?.code);
  await leave();
  change();
  await expect(page.getByText("Twoje hasło zostało pomyślnie zresetowane.")).toBeVisible();
  await close(page);
  await expect(dashboard(page)).toBeVisible();
});
