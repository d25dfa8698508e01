import type { Locator, Page } from "@playwright/test";
import { expect, test } from "./city";

test.use({ hasTouch: true });

const gallery = { at: "/?open=Test&lang=pl&section=Sheets" };
const handle = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
const top = async (part: Locator) => Math.round((await part.boundingBox())?.y ?? 0);

/** Moves a finger by so many pixels, from the middle of what it touches. */
async function drag(page: Page, touched: Locator, by: { x?: number; y?: number }) {
  await touched.scrollIntoViewIfNeeded();
  const box = await touched.boundingBox();
  if (!box) throw new Error("Nothing is there to be touched");
  const session = await page.context().newCDPSession(page);
  for (let step = 0; step <= 10; step++) {
    const x = box.x + box.width / 2 + ((by.x ?? 0) * step) / 10;
    const y = box.y + box.height / 2 + ((by.y ?? 0) * step) / 10;
    const type = step ? "touchMove" : "touchStart";
    await session.send("Input.dispatchTouchEvent", { type, touchPoints: [{ x, y }] });
    await page.waitForTimeout(16);
  }
  await session.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
}

test("a sheet is pulled open and higher, and the back button folds it", async ({ page, open }) => {
  await open(gallery);
  const sheet = handle(page, "Partner");
  const row = page.getByText("Row 3", { exact: true }).first();
  await drag(page, sheet, { y: -50 });
  await expect(page.getByText("folded at 69")).toBeVisible();
  await drag(page, sheet, { y: -100 });
  await expect(page.getByText("open at 300")).toBeVisible();
  const opened = await top(sheet);
  await drag(page, row, { x: 80, y: 20 });
  expect(await top(sheet)).toBe(opened);
  await drag(page, row, { y: -80 });
  await expect.poll(() => top(sheet)).toBeLessThan(opened - 60);
  await expect(sheet).toHaveAttribute("aria-expanded", "true");
  await page.keyboard.press("Escape");
  await expect(page.getByText("folded at 69")).toBeVisible();
  await sheet.press("Enter");
  await expect(page.getByText("open at 300")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(page.getByText("folded at 69")).toBeVisible();
  const { x = 0, y = 0 } = (await sheet.boundingBox()) ?? {};
  await page.touchscreen.tap(x + 50, y + 45);
  await expect(page.getByText("open at 300")).toBeVisible();
});

test("a list in a sheet scrolls under the finger, and opens the sheet for the keyboard", async ({
  page,
  open,
}) => {
  await open(gallery);
  const sheet = handle(page, "Stop");
  const row = handle(page, "Row 2");
  await row.scrollIntoViewIfNeeded();
  const [start, place] = [await top(sheet), await top(row)];
  await drag(page, row, { y: -60 });
  await expect.poll(() => top(row)).toBeLessThan(place - 30);
  expect(await top(sheet)).toBe(start);
  await sheet.focus();
  await page.keyboard.press("Tab");
  await expect(sheet).toHaveAttribute("aria-expanded", "true");
});
