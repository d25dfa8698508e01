import type { Page } from "@playwright/test";
import { enterPin, expect, leaveFor, test } from "./city";

test("a dropdown shows what is chosen, and the back button shuts its list only", async ({ page, open }) => {
  await open({ at: "/?open=Test&section=Dropdowns" });
  const field = page.getByRole("combobox", { name: "Dzielnica" });
  await field.click();
  await page.getByRole("option", { name: "Latarnia" }).click();
  await expect(field).toHaveAccessibleName("Dzielnica: Latarnia");

  await field.click();
  await expect(page.getByRole("option", { name: "Latarnia" })).toHaveAttribute("aria-selected", "true");
  await page.keyboard.press("Escape");
  await expect(page.getByRole("listbox")).toHaveCount(0);
  await expect(field).toBeVisible();
});

test("the lock, a message and a new screen close an open list, and leave its field as it is", async ({
  page,
  context,
  open,
}) => {
  await page.clock.install();
  await open({ as: "piotr@morvik.example", pin: "2468" });
  await page.evaluate(() => window.phone?.open?.("Test", { section: "Dropdowns" }));
  const field = page.getByRole("combobox", { name: "Dzielnica" });
  const list = page.getByRole("listbox");
  await field.click();
  await leaveFor(page, 601_000);
  await expect(list).toHaveCount(0);
  await enterPin(page, "2468");
  await expect(field).toBeVisible();
  await expect(list).toHaveCount(0);

  await field.click();
  await context.setOffline(true);
  await expect(page.getByRole("alertdialog")).toBeVisible();
  await expect(list).toHaveCount(0);
  await context.setOffline(false);

  await page.evaluate(() => window.phone?.open?.("SubmitBugReport"));
  await page.getByRole("combobox", { name: "Priorytet" }).click();
  await expect(list).toBeVisible();
  await page.evaluate(() => window.phone?.touch?.({ type: "update" }));
  await page.clock.runFor(1000);
  await expect(page.getByRole("heading", { name: "Sprawdź aktualizację" })).toBeVisible();
  await expect(list).toHaveCount(0);
});

async function drag(page: Page, down: number) {
  const handle = page.getByRole("button", { name: "Filtry" });
  await handle.scrollIntoViewIfNeeded();
  const box = await handle.boundingBox();
  const [x, y] = [(box?.x ?? 0) + 150, (box?.y ?? 0) + 10];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x, y + down, { steps: 5 });
  await page.mouse.up();
}

test("the filter panel opens when it is pulled far enough", async ({ page, open }) => {
  await open({ at: "/?open=Test&section=Filters" });
  const handle = page.getByRole("button", { name: "Filtry" });
  const moves: [number, boolean][] = [
    [45, false],
    [50, true],
    [-150, true],
    [-200, false],
  ];
  for (const [down, isOpen] of moves) {
    await drag(page, down);
    await expect(handle, `pulled by ${down}`).toHaveAttribute("aria-expanded", String(isOpen));
  }
  await expect(page.getByRole("log")).toHaveText("up down down up");
  // A tap does the same. The second tap of a double tap is ignored.
  for (const isOpen of [true, false]) {
    await drag(page, 2);
    await drag(page, 2);
    await expect(handle).toHaveAttribute("aria-expanded", String(isOpen));
    await page.waitForTimeout(500);
  }
});

test("the filter panel follows its screen's commands, the keyboard and the back button", async ({
  page,
  open,
}) => {
  await open({ at: "/?open=Test&section=Filters" });
  const handle = page.getByRole("button", { name: "Filtry" });
  await expect(handle).toHaveAttribute("aria-expanded", "false");
  await page.getByRole("button", { name: "Open" }).click();
  await expect(page.getByRole("combobox", { name: "Dzielnica" })).toBeVisible();
  await page.getByRole("button", { name: "Shut" }).click();
  await expect(handle).toHaveAttribute("aria-expanded", "false");
  await handle.press("Enter");
  await expect(handle).toHaveAttribute("aria-expanded", "true");
  await page.keyboard.press("Escape");
  await expect(handle).toHaveAttribute("aria-expanded", "false");
  await expect(page.getByRole("log")).toHaveText("down up down up");
});
