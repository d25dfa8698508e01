import type { Page } from "@playwright/test";
import sharp from "sharp";
import { expect } from "./city";

/** Adds a photo to a form by the button named `from`, and waits until it is there as the photo with this number. */
export async function addPhoto(
  page: Page,
  from: string,
  number: number,
  [width, height]: readonly [number, number] = [64, 64],
) {
  const picture = sharp({ create: { width, height, channels: 3, background: `#3355${10 + 9 * number}` } });
  const chooser = page.waitForEvent("filechooser");
  await page.getByRole("button", { name: from }).first().click();
  const file = { name: "photo.png", mimeType: "image/png", buffer: await picture.png().toBuffer() };
  await (await chooser).setFiles(file);
  await expect(page.getByRole("button", { name: `Usuń ${number}` })).toBeVisible();
}
