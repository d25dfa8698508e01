import { expect, test } from "./city";

const NO_NETWORK = "Brak połączenia z internetem";

test("a gap in the network hides the screen and gives it back as it was", async ({ page, context, open }) => {
  await open();
  await expect(page.getByRole("heading", { name: "Main" })).toBeVisible();
  await page.evaluate(() => window.phone?.open?.("Weather"));
  await context.setOffline(true);
  await expect(page.getByText(NO_NETWORK)).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByText(NO_NETWORK)).toHaveCount(0);
  await expect(page.getByRole("heading", { name: "Weather" })).toBeVisible();
});

test("without a network and a ticket the message leads out of the app", async ({ page, context, open }) => {
  await open();
  await expect(page.getByRole("heading", { name: "Main" })).toBeVisible();
  await context.setOffline(true);
  await page.getByRole("button", { name: "OK" }).click();
  await expect(page.getByText("The app has closed.")).toBeVisible();
});

test("with a cached ticket the ticket shows", async ({ page, context, open }) => {
  await open({ as: "anna@morvik.example" });
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem("plain:JTRTicketQRInfos")))
    .toContain("Bilet");
  await context.setOffline(true);
  await expect(page.getByText(NO_NETWORK)).toBeVisible();
  await page.getByRole("button", { name: "OK" }).click();
  await expect(page.getByRole("img", { name: "QR" })).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByRole("img", { name: "QR" })).toHaveCount(0);
});
