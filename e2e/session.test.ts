import type { Page } from "@playwright/test";
import { dashboard, enterPin, expect, leaveFor, press, settled, test } from "./city";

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

test("the end of a session closes its screens, and a letter is kept for its author", async ({
  page,
  city,
  open,
}) => {
  // Without a PIN, the app would open the screen to set one.
  Object.assign(city.people.find("anna@morvik.example")?.person ?? {}, { pin: "1357" });
  await open({ as: "piotr@morvik.example", pin: "2468" });
  await openRoute(page, "Contact");
  await letter(page).fill("Proszę o nową kartę.");
  await openRoute(page, "Fillings", { mode: "my" });
  await expect(page.getByRole("tab", { name: "Moje" })).toBeVisible();
  await settled(page);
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
  // Back on the screen that was open before.
  await expect(letter(page)).toBeVisible();
  await page.keyboard.press("Escape");
  await openRoute(page, "Contact");
  await expect(letter(page)).toHaveValue("Proszę o nową kartę.");

  await page.keyboard.press("Escape");
  await press(page, "Menu");
  await press(page, "Wyloguj");
  await expect.poll(() => page.evaluate(() => localStorage.getItem("secure:KEY"))).toBeNull();
  // The notifications end too: the city learns at once that the phone belongs to no account.
  const owned = () =>
    city.received("/api/contents/notifications/register").map(({ authorization }) => Boolean(authorization));
  await expect.poll(owned).toEqual([true, false, false]);
  await openRoute(page, "Login");
  await signIn(page, "anna@morvik.example");
  await openRoute(page, "Contact");
  await expect(letter(page)).toHaveValue("");
});

test("a signed-in resident whose record doesn't load can try again", async ({ page, city, open }) => {
  Object.assign(city.people.find("anna@morvik.example")?.person ?? {}, { pin: "1357" });
  city.faults.push({ path: "/api/cards/person", status: 500 });
  await open({ as: "anna@morvik.example" });
  await expect(dashboard(page)).toBeVisible();
  // At the end of its start, the app tries again by itself.
  await expect.poll(() => page.evaluate(() => localStorage.getItem("plain:StartupData"))).toBeTruthy();
  await openRoute(page, "CardsPersonEdit");
  await settled(page);
  await expect(page.getByText("Nie można wczytać profilu")).toBeVisible();
  city.faults = [];
  await press(page, "SPRÓBUJ PONOWNIE");
  await expect(field(page, "Imię")).toHaveValue("Anna");
});

test("setting the clock back doesn't open the lock", async ({ page, open }) => {
  await open({ as: "piotr@morvik.example", pin: "2468" });
  const lock = page.getByRole("heading", { name: "Ochrona PIN włączona" });
  const time = () => page.evaluate(() => Date.now());
  const left = await time();
  await leaveFor(page, 60_000);
  await expect(lock).toHaveCount(0);
  await leaveFor(page, 601_000, () => page.clock.setSystemTime(left + 120_000));
  await expect(lock).toBeVisible();
});

test("a question that was left open waits behind the lock", async ({ page, city, open }) => {
  await open({ as: "piotr@morvik.example", pin: "2468" });
  const { id } = city.reports.all.find(({ author }) => author === 1002) ?? {};
  await openRoute(page, "FillingsView", { id });
  await page.getByRole("button", { name: "Usuń" }).click();
  const question = page.getByText("Czy na pewno chcesz usunąć to zgłoszenie?");
  await expect(question).toBeVisible();
  await leaveFor(page, 601_000);
  await expect(page.getByRole("heading", { name: "Ochrona PIN włączona" })).toBeVisible();
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
  // Meanwhile, the lock can ask questions of its own.
  await press(page, "WYLOGUJ");
  await expect(page.getByRole("alertdialog")).toContainText("Czy chcesz się wylogować");
  await page.getByRole("button", { name: "Anulować" }).click();
  await enterPin(page, "2468");
  await expect(question).toBeVisible();
  expect(city.received("/api/fillings/delete")).toHaveLength(0);
});

test("a slow sign-in doesn't lead away from what was opened meanwhile", async ({ page, city, open }) => {
  await open();
  await expect(dashboard(page)).toBeVisible();
  await page.getByRole("button", { name: "Menu", exact: true }).click();
  await page.getByRole("link", { name: "Zaloguj się" }).click();
  const answer = city.hold("/api/login");
  await signIn(page, "piotr@morvik.example");
  await expect.poll(() => city.received("/api/login").length).toBe(1);
  await page.keyboard.press("Escape");
  await openRoute(page, "Contact");
  await letter(page).fill("Proszę o nową kartę.");
  answer();
  await expect(field(page, "Adres e-mail")).toHaveValue("piotr@morvik.example");
  await expect(letter(page)).toHaveValue("Proszę o nową kartę.");
  await page.getByRole("button", { name: "Wróć", exact: true }).click();
  // The menu, which led to the sign-in, has closed.
  await expect(dashboard(page)).toBeVisible();
  await expect(page.getByRole("button", { name: "Menu", exact: true })).toHaveAttribute(
    "aria-expanded",
    "false",
  );
});

test("a sign-in that is overtaken by another one has no effect", async ({ page, city, open }) => {
  const user = () => page.evaluate(() => localStorage.getItem("secure:USER_ID"));
  Object.assign(city.people.find("anna@morvik.example")?.person ?? {}, { pin: "1357" });
  await open({ at: "/?open=Login" });
  city.faults.push({ path: "/api/login", delay: 3000, times: 1 });
  await signIn(page, "piotr@morvik.example");
  await expect.poll(() => city.received("/api/login").length).toBe(1);
  await page.keyboard.press("Escape");
  await openRoute(page, "Login");
  await signIn(page, "anna@morvik.example");
  await expect.poll(user).toBe("1001");
  await expect.poll(() => city.received("/api/login").every(({ status }) => status === 200)).toBe(true);
  await settled(page);
  expect(await user()).toBe("1001");
});

test("a letter needs only its own consent, even if the earlier ones can't be loaded", async ({
  page,
  city,
  open,
}) => {
  await open({ as: "piotr@morvik.example", pin: "2468" });
  city.faults.push({ path: "/api/cards/agreements", status: 400, body: { message: { content: "Nie" } } });
  await openRoute(page, "Contact");
  await page.getByRole("textbox", { name: "Temat *" }).fill("Karta");
  await letter(page).fill("Proszę o nową kartę.");
  await page.getByRole("checkbox", { name: "Zgadzam się na kontakt" }).click();
  await page.getByRole("button", { name: "WYŚLIJ" }).click();
  await expect.poll(() => city.received("/api/guest/contact").length).toBe(1);
});

test("after ten minutes the last screen is covered until the lock is there", async ({ page, open }) => {
  await open({ as: "piotr@morvik.example", pin: "2468" });
  const cover = page.locator("#cover");
  await leaveFor(page, 599_000, () => expect(cover).toHaveCount(0));
  await expect(dashboard(page)).toBeVisible();
  await leaveFor(page, 601_000, () => expect(cover).toBeVisible());
  await expect(page.getByRole("heading", { name: "Ochrona PIN włączona" })).toBeVisible();
  await expect(cover).toHaveCount(0);
});

test("an article that somebody starred is a favourite of that person only", async ({ page, city, open }) => {
  Object.assign(city.people.find("anna@morvik.example")?.person ?? {}, { pin: "1357" });
  const [article] = city.contents.news.stories(7102, city.url);
  const isFavourite = async (expected: boolean) => {
    await openRoute(page, "Favorites");
    const shown = expected ? String(article?.title) : "Nie znaleziono ulubionych artykułów";
    await expect(page.getByText(shown).last()).toBeVisible();
    await page.keyboard.press("Escape");
  };
  const signOut = async () => {
    await openRoute(page, "Main");
    await press(page, "Menu");
    await press(page, "Wyloguj");
    await expect.poll(() => page.evaluate(() => localStorage.getItem("secure:KEY"))).toBeNull();
  };
  // As a phone holds it since before the stars had owners.
  await open({ as: "piotr@morvik.example", pin: "2468", stored: { FAVORITES: String(article?.id) } });
  await isFavourite(true);
  await signOut();
  await isFavourite(false);
  await openRoute(page, "Login");
  await signIn(page, "anna@morvik.example");
  await isFavourite(false);
  await signOut();
  await openRoute(page, "Login");
  await signIn(page, "piotr@morvik.example");
  await isFavourite(true);
});
