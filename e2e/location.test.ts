import { expect, test } from "./city";

test("pressing the map's button shows the user's position, and pressing it again hides it", async ({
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
  // Sooner, it would be the second tap of a double tap.
  await page.waitForTimeout(500);
  await button.click();
  await expect(page.getByText("own position off")).toBeVisible();
});

test("without a permission a message says so, and the button can be pressed again", async ({
  page,
  open,
}) => {
  await open({ at: "/?open=Test&section=Maps" });
  const button = page.getByRole("button", { name: "Swoją lokalizację" }).first();
  await button.click();
  await expect(page.getByText("Nie wyraziłeś/aś zgody na udostępnienie lokalizacji")).toBeVisible();
  await expect(page.getByText("own position off")).toBeVisible();
});

test("leaving a map ends its search for the position, and the next map finds it", async ({
  page,
  context,
  open,
}) => {
  await context.grantPermissions(["geolocation"]);
  await context.setGeolocation({ latitude: 54.6, longitude: 17.02 });
  await open({ at: "/?open=Transport&page=-1" });
  await page.getByRole("button", { name: "Transport współdzielony" }).click();
  const button = page.getByRole("button", { name: "Swoją lokalizację" });
  await page.evaluate(() => {
    const { geolocation } = navigator;
    const find = geolocation.getCurrentPosition;
    geolocation.getCurrentPosition = () => {
      geolocation.getCurrentPosition = find;
    };
  });
  await button.click();
  await expect(button).toHaveAttribute("aria-busy", "true");
  await page.keyboard.press("Escape");
  await page.getByRole("button", { name: /OzN/ }).click();
  await button.click();
  await expect(button).toHaveAttribute("aria-pressed", "true");
});

test("the phone is located only while its map can be seen", async ({ page, context, open }) => {
  await context.grantPermissions(["geolocation"]);
  await context.setGeolocation({ latitude: 54.6, longitude: 17.02 });
  await open({ at: "/?open=FillingsMap" });
  const watches = await page.evaluateHandle(() => {
    const { geolocation } = navigator;
    const watch = geolocation.watchPosition.bind(geolocation);
    const running = new Set<number>();
    geolocation.watchPosition = (...asked) => {
      const id = watch(...asked);
      running.add(id);
      return id;
    };
    geolocation.clearWatch = (id) => running.delete(id);
    return running;
  });
  const running = () => watches.evaluate(({ size }) => size);
  await page.getByRole("button", { name: "Swoją lokalizację" }).click();
  await expect.poll(running).toBe(1);
  await page.evaluate(() => window.phone?.open?.("Contact"));
  await expect.poll(running).toBe(0);
  await page.keyboard.press("Escape");
  await expect.poll(running).toBe(1);
});

test("who is far from the city can zoom out to it, also where maps of vehicles have a limit", async ({
  page,
  context,
  open,
}) => {
  await context.grantPermissions(["geolocation"]);
  await context.setGeolocation({ latitude: 54.35, longitude: 17.3 });
  await open({ at: "/?open=Transport&page=-1" });
  await page.getByRole("button", { name: "Transport współdzielony" }).click();
  const group = page.getByRole("button", { name: /^Pojazdy: \d/ }).first();
  await expect(group).toBeAttached();
  await page.getByRole("button", { name: "Swoją lokalizację" }).click();
  await expect(group).toHaveCount(0);
  await expect(async () => {
    await page.getByRole("button", { name: "Oddalić" }).click();
    await expect(group).toBeAttached({ timeout: 1000 });
  }).toPass();
});
