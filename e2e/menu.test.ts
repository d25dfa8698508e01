import type { Page } from "@playwright/test";
import { dashboard, enterPin, expect, test } from "./city";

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

test("a double tap on a row opens its screen, and nothing of what lay beneath", async ({ page, open }) => {
  await open();
  await expect(dashboard(page)).toBeVisible();
  await button(page, "Menu").click();
  await button(page, /^Komunikaty, /).dblclick();
  await expect(dashboard(page)).toBeHidden();
  await button(page, "Wróć").last().click();
  await expect(dashboard(page)).toBeVisible();
});

test("signed in, the menu knows the person, survives a visit to the settings, and signs out", async ({
  page,
  city,
  open,
}) => {
  await open({ as: "piotr@morvik.example", stored: { PIN: "2468" } });
  await enterPin(page, "2468");
  await expect(dashboard(page)).toBeVisible();
  await button(page, "Menu").click();
  await expect(page.getByText("Piotr Maj")).toBeVisible();

  await button(page, "Ustawienia").last().click();
  await expect(heading(page, "Ustawienia")).toBeVisible();
  await button(page, "Zamknij").click();
  await expect(page.getByText("Piotr Maj")).toBeVisible();

  await button(page, "Wyloguj").click();
  await expect(page.getByRole("link", { name: "Zaloguj się" })).toBeVisible();
  expect(city.received("/api/logout")).toHaveLength(1);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
});

test("the menu's button rests while the menu moves, and answers again afterwards", async ({ page, open }) => {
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
