import { expect, test } from "./city";

test("a press on the map's button shows where the person is, another one doesn't", async ({
  page,
  context,
  open,
}) => {
  await context.grantPermissions(["geolocation"]);
  await context.setGeolocation({ latitude: 54.6, longitude: 17.02 });
  await open({ at: "/?open=Test&section=Maps" });
  const button = page.getByRole("button", { name: "Swoją lokalizację" }).first();
  await button.click();
  await expect(page.getByText("own position on")).toBeVisible();
  await button.click();
  await expect(page.getByText("own position off")).toBeVisible();
});

test("without a permission a message says so, and the button waits for the next press", async ({
  page,
  open,
}) => {
  await open({ at: "/?open=Test&section=Maps" });
  const button = page.getByRole("button", { name: "Swoją lokalizację" }).first();
  await button.click();
  await expect(page.getByText("Nie wyraziłeś/aś zgody na udostępnienie lokalizacji")).toBeVisible();
  await expect(page.getByText("own position off")).toBeVisible();
});
