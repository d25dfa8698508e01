import type { Page } from "@playwright/test";
import { dashboard, enterPin, expect, press, settled, test } from "./city";

const openRoute = (page: Page, route: string, parameters?: object) =>
  page.evaluate(([name, given]) => window.phone?.open?.(name as string, given as object), [
    route,
    parameters,
  ] as const);
const field = (page: Page, name: string) => page.getByRole("textbox", { name });
const letter = (page: Page) => field(page, "Treść *");

async function signIn(page: Page, email: string) {
  await field(page, "Adres e-mail").fill(email);
  await field(page, "Hasło").fill("Latarnia7");
  await press(page, "LOGOWANIE");
}

test.beforeEach(({ page }) => page.clock.install());

test("a session takes its screens along, and a letter waits for its author", async ({ page, city, open }) => {
  await open({ as: "piotr@morvik.example", stored: { PIN: "2468" } });
  await enterPin(page, "2468");
  await expect(dashboard(page)).toBeVisible();
  await openRoute(page, "Contact");
  await letter(page).fill("Proszę o nową kartę.");
  await openRoute(page, "Fillings", { mode: "my" });
  await expect(page.getByRole("tab", { name: "Moje" })).toBeVisible();
  city.people.endSessions();
  await openRoute(page, "CardsPersonEdit", { mode: "interests" });
  await expect(page.getByText("Wylogowano")).toBeVisible();
  await press(page, "OK");
  // This screen shows the login form in its place; those beneath it are gone.
  await expect(field(page, "Hasło")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(dashboard(page)).toBeVisible();
  await openRoute(page, "Contact");
  await expect(letter(page)).toHaveValue("");

  await openRoute(page, "Login");
  await signIn(page, "piotr@morvik.example");
  // Back on the screen where she was.
  await expect(letter(page)).toBeVisible();
  await page.keyboard.press("Escape");
  await openRoute(page, "Contact");
  await expect(letter(page)).toHaveValue("Proszę o nową kartę.");

  await page.keyboard.press("Escape");
  await press(page, "Menu");
  await press(page, "Wyloguj");
  await openRoute(page, "Login");
  await signIn(page, "anna@morvik.example");
  await openRoute(page, "Contact");
  await expect(letter(page)).toHaveValue("");
});

test("who is signed in but can't be loaded yet finds a way on", async ({ page, city, open }) => {
  Object.assign(city.people.find("anna@morvik.example")?.person ?? {}, { pin: "1357" });
  city.faults.push({ path: "/api/cards/person", status: 500 });
  await open({ as: "anna@morvik.example" });
  await expect(dashboard(page)).toBeVisible();
  await openRoute(page, "CardsPersonEdit");
  await settled(page);
  await expect(page.getByText("Nie można wczytać profilu")).toBeVisible();
  city.faults = [];
  await press(page, "SPRÓBUJ PONOWNIE");
  await expect(field(page, "Imię")).toHaveValue("Anna");
});
