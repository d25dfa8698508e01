import type { Page } from "@playwright/test";
import sharp from "sharp";
import { expect, test } from "./city";

const next = (page: Page) => page.getByRole("button", { name: "DALEJ" });
const title = (page: Page, name: string) => page.getByRole("heading", { name, exact: true });

/** Photos that can be told apart by their sizes. */
const photo = async (width: number, height: number) => ({
  name: `${width}.png`,
  mimeType: "image/png",
  buffer: await sharp({ create: { width, height, channels: 3, background: "#335577" } })
    .png()
    .toBuffer(),
});

async function addPhoto(page: Page, from: string, width: number, height: number) {
  const chooser = page.waitForEvent("filechooser");
  await page.getByRole("button", { name: from }).first().click();
  await (await chooser).setFiles(await photo(width, height));
}

test("a resident reports a broken lamp with three photos", async ({ page, city, open }) => {
  await open({ as: "piotr@morvik.example", stored: { PIN: "" }, at: "/?open=FillingsAdd" });
  await page.getByRole("button", { name: "Latarnie" }).click();
  await page.getByRole("radio", { name: /^Uszkodzone latarnie/ }).click();
  await next(page).click();
  await expect(title(page, "Wybierz lokalizację")).toBeVisible();
  await page.waitForTimeout(1000);
  await page.mouse.click(195, 480);
  await expect(page.getByText(/województwo nadmorskie/)).toBeVisible();
  await next(page).click();
  await expect(title(page, "Dodaj zdjęcie")).toBeVisible();
  await addPhoto(page, "Zrób zdjęcie", 3000, 4000);
  await expect(page.getByRole("button", { name: "Usuń 1" })).toBeVisible();
  await addPhoto(page, "Dodaj zdjęcie", 1000, 2000);
  await expect(page.getByRole("button", { name: "Usuń 2" })).toBeVisible();
  await addPhoto(page, "Dodaj zdjęcie", 640, 360);
  await expect(page.getByRole("button", { name: "Usuń 3" })).toBeVisible();
  await next(page).click();
  await page.getByLabel("Opis zgłoszenia").fill("Latarnia nie świeci od tygodnia.");
  await page.getByRole("checkbox").click();
  await page.getByRole("button", { name: "WYŚLIJ" }).click();
  await expect(page.getByText("Zgłoszenie zostało wysłane")).toBeVisible();
  await page.getByRole("button", { name: "OK" }).click();
  const sent = city.reports.all.at(-1);
  expect(sent).toMatchObject({
    author: 1002,
    categoryId: "160",
    kindId: 16001,
    text: "Latarnia nie świeci od tygodnia.",
  });
});
