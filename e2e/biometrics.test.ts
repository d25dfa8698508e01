import type { Page } from "@playwright/test";
import { dashboard, enterPin, expect, press, test } from "./city";

const heading = (page: Page, name: string) => page.getByRole("heading", { name, exact: true });
const panel = (page: Page, name: RegExp) => page.getByRole("button", { name });
const stored = (page: Page, key: string) =>
  page.evaluate((name) => localStorage.getItem(`secure:${name}`), key);

/** The phone knows a finger and a face. The test says whose finger is on the sensor. */
test.beforeEach(async ({ page }) => {
  await page.clock.install();
  await page.addInitScript(() => {
    const finger = async () => localStorage.getItem("finger") !== "stranger";
    window.phone = { biometrics: { hardware: true, enrolled: true, kinds: [1, 2], finger } };
  });
});
const finger = (page: Page, whose: "owner" | "stranger") =>
  page.evaluate((name) => localStorage.setItem("finger", name), whose);

const locked = (bioMode: string) => ({
  as: "piotr@morvik.example",
  stored: { PIN: "2468", BIO: "1", "SETTINGS.bioMode": bioMode },
});

test("a finger alone opens the app; a stranger's leads to the password or out", async ({ page, open }) => {
  await open(locked("0"));
  await expect(dashboard(page)).toBeVisible();
  await finger(page, "stranger");
  await page.reload();
  await expect(heading(page, "Uwierzytelnianie biometryczne")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(page.getByText("Czy chcesz się wylogować?")).toBeVisible();
  await page.getByRole("button", { name: "Anulować" }).click();
  await finger(page, "owner");
  await panel(page, /Logowanie za pomocą danych/).click();
  await expect(dashboard(page)).toBeVisible();
});

test("the user chooses between the finger and the PIN, and can go back", async ({ page, open }) => {
  await open(locked("1"));
  await panel(page, /Zaloguj się kodem PIN/).click();
  await expect(heading(page, "Ochrona PIN włączona")).toBeVisible();
  await page.keyboard.press("Escape");
  await panel(page, /Zaloguj się danymi biometrycznymi/).click();
  await expect(dashboard(page)).toBeVisible();
});

test("the finger and then the PIN: wrong PINs still count", async ({ page, open }) => {
  await open(locked("2"));
  await enterPin(page, "1111");
  await expect(page.getByRole("alert")).toHaveText("Kod PIN jest nieprawidłowy.");
  await expect(page.getByText("Pozostały 4 próby")).toBeVisible();
  await page.reload();
  await expect(page.getByText("Pozostały 4 próby")).toBeVisible();
  await enterPin(page, "2468");
  await expect(dashboard(page)).toBeVisible();
  expect(await stored(page, "PIN.Attempts")).toBe("");
});

test("after a PIN is set, the finger is offered; it is switched off with the finger or with the password", async ({
  page,
  city,
  open,
}) => {
  await open({ as: "anna@morvik.example" });
  await press(page, "DALEJ");
  // Cancelling while the code is repeated leads back to a new code.
  await page.getByRole("button", { name: "2", exact: true }).click({ clickCount: 6 });
  await page.getByRole("button", { name: "1", exact: true }).click({ clickCount: 2 });
  await expect(page.getByRole("alert")).toContainText("To nie ten sam kod");
  await press(page, "ANULUJ");
  // Fast typing loses no digit between the code and its repetition.
  await page.getByRole("button", { name: "1", exact: true }).click({ clickCount: 8 });
  await press(page, "DALEJ");
  await expect(page.getByText("Jesteś pewien, że nie chcesz")).toBeVisible();
  await page.getByRole("button", { name: "Anulować" }).click();
  await panel(page, /Logowanie za pomocą danych/).click();
  await expect(page.getByText("Skonfigurowałeś/aś")).toBeVisible();
  expect(await stored(page, "BIO")).toBe("1");
  await press(page, "ZAKOŃCZ");
  await expect(dashboard(page)).toBeVisible();

  const openSetup = () => page.evaluate(() => window.phone?.open?.("BiometricsSetup"));
  for (const after of ["0", "1"]) {
    await openSetup();
    await expect.poll(() => stored(page, "BIO")).toBe(after);
    await expect(heading(page, "Konfiguracja uwierzytelniania biometrycznego")).toHaveCount(0);
  }
  await finger(page, "stranger");
  await openSetup();
  await expect(page.getByRole("switch")).toBeChecked();
  await press(page, "Wyłącz za pomocą hasła");
  await page.getByLabel("Lub wprowadź hasło", { exact: true }).fill("Latarnia7");
  await press(page, "ZATWIERDŹ");
  await expect(dashboard(page)).toBeVisible();
  await expect.poll(() => stored(page, "BIO")).toBe("0");
  expect(city.received("/api/check_password")).toHaveLength(1);
});

test("a phone without an enrolled finger says so when that should unlock the app", async ({ page, open }) => {
  await page.addInitScript(() => Object.assign(window.phone?.biometrics ?? {}, { enrolled: false }));
  await open({ as: "piotr@morvik.example", stored: { PIN: "" }, at: "/?open=Settings" });
  await finger(page, "stranger");
  await page.getByRole("switch", { name: "Zabezpieczenia biometryczne" }).click();
  await expect(page.getByText("Nie znaleziono odcisków palców ani FaceID")).toBeVisible();
});

test("no first PIN can be set at the lock: it asks for the password", async ({ page, open }) => {
  await open({ as: "anna@morvik.example", stored: { BIO: "1", "SETTINGS.bioMode": "1" } });
  await panel(page, /Zaloguj się kodem PIN/).click();
  await expect(page.getByText("Wpisz hasło, aby odblokować aplikację")).toBeVisible();
});

test("the finger of the phone's earlier user doesn't open the app", async ({ page, open }) => {
  const stored = { PIN: "2468", BIO: "1", "BIO.USER_ID": "another", "SETTINGS.bioMode": "1" };
  await open({ as: "piotr@morvik.example", stored });
  await expect(heading(page, "Ochrona PIN włączona")).toBeVisible();
});
