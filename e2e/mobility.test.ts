import type { Page } from "@playwright/test";
import { expect, leaveFor, settled, test } from "./city";

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });
const UPDATE = "/api/transport/cars/update";

async function openRentals(page: Page) {
  await button(page, "Transport współdzielony").click();
  // The map and its groups are there.
  await expect(button(page, /: \d+$/).first()).toBeAttached();
}

/** Presses a button that zooms, and lets the map come to rest each time. */
async function zoom(page: Page, name: "Przybliżyć" | "Oddalić", levels: number) {
  for (let level = 0; level < levels; level++) {
    await button(page, name).click();
    await page.waitForTimeout(500);
  }
}

test("pressing a vehicle or a station shows its details and opens its operator's app", async ({
  page,
  open,
}) => {
  await page.addInitScript(() => {
    const apps = { "org.example.mevo": () => document.body.setAttribute("data-started", "mevo") };
    Object.assign(window, { phone: { apps } });
  });
  await open({ at: "/?open=Transport" });
  await openRentals(page);
  await zoom(page, "Przybliżyć", 1);
  const name = await button(page, /^Stacja Mevo .*: \d+$/)
    .first()
    .getAttribute("aria-label");
  const station = button(page, name ?? "");
  await station.press("Enter");
  await expect(page.getByRole("heading", { name: "Stacja Mevo" })).toBeVisible();
  // The focus moves to the sheet that has opened, and back when it closes.
  await expect(page.getByRole("button", { name: "Stacja Mevo", expanded: false })).toBeFocused();
  await page.keyboard.press("Escape");
  await expect(station).toBeFocused();
  await station.press("Enter");
  await expect(button(page, "Zaktualizować")).toHaveCount(0);
  await button(page, "OTWÓRZ APLIKACJĘ").press("Enter");
  await expect(page.locator("body")).toHaveAttribute("data-started", "mevo");

  await station.press("Enter");
  await expect(button(page, "Zaktualizować")).toBeVisible();

  await button(page, "Hulajnoga blinkee").first().press("Enter");
  await expect(page.getByRole("heading", { name: "Hulajnoga blinkee" })).toBeVisible();
  const [shop] = await Promise.all([
    page.waitForEvent("popup"),
    button(page, "OTWÓRZ APLIKACJĘ").press("Enter"),
  ]);
  expect(shop.url()).toContain("/www/store?id=org.example.blinkee");
});

test("a double tap opens a vehicle, and filters hold however their page is left", async ({ page, open }) => {
  await open({ at: "/?open=Transport" });
  await openRentals(page);
  const single = /^(Traficar|Panek|Dott|Tier|4Mobility)/;
  await zoom(page, "Przybliżyć", 3);
  /** A marker that is neither under the buttons nor at the edges of the map. */
  const inSight = async () => {
    const places = await Promise.all((await button(page, single).all()).map((one) => one.boundingBox()));
    return places.find((at) => at && at.x > 20 && at.x < 280 && at.y > 220 && at.y < 600);
  };
  await expect.poll(inSight).toBeTruthy();
  const place = (await inSight()) ?? { x: 0, y: 0, width: 0, height: 0 };
  await page.mouse.dblclick(place.x + place.width / 2, place.y + place.height / 2);
  const app = button(page, "OTWÓRZ APLIKACJĘ");
  await expect(app).toBeVisible();
  await button(page, "Filtry").click();
  await expect(app).toHaveCount(0);
  await page.keyboard.press("Escape");
  await expect(app).toBeVisible();
  await page.keyboard.press("Escape");
  await zoom(page, "Oddalić", 2);
  await button(page, "Filtry").click();
  await page.getByRole("switch", { name: "Mevo" }).click();
  await page.keyboard.press("Escape");
  await expect(button(page, single).first()).toBeAttached();
  await expect(button(page, /Mevo/)).toHaveCount(0);
  await button(page, "Filtry").click();
  await button(page, "WYCZYŚĆ FILTRY").click();
  await expect(button(page, /^Stacja Mevo/).first()).toBeAttached();
});

test("vehicles are updated while the map is in sight, and a failure doesn't stop that", async ({
  page,
  open,
  city,
}) => {
  const updates = () => city.received(UPDATE).length;
  const pass = async (seconds: number) => {
    await page.clock.runFor(seconds * 1000);
    await settled(page);
  };
  await page.clock.install();
  await open({ at: "/?open=Transport" });
  // After the page was left, its failure shows no question.
  let fail = () => {};
  const until = new Promise<void>((done) => {
    fail = done;
  });
  city.faults.push({ path: "/api/transport/cars/initial", status: 503, times: 3, until });
  await button(page, "Transport współdzielony").click();
  await expect.poll(() => city.received("/api/transport/cars/initial").length).toBe(1);
  await page.keyboard.press("Escape");
  fail();
  await pass(1);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);

  city.faults = [{ path: "/api/transport/cars/initial", status: 404, times: 1 }];
  await button(page, "Transport współdzielony").click();
  await button(page, "SPRÓBUJ PONOWNIE").click();
  await page.clock.runFor(1000);
  await expect(button(page, "Dokąd jedziemy?")).toBeVisible();
  await pass(1);

  city.faults.push({ path: UPDATE, status: 503 });
  await pass(45);
  await pass(45);
  expect(updates()).toBe(2);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
  await button(page, "Zaktualizować").click();
  await expect(page.getByRole("alertdialog")).toContainText("Błąd pobierania danych");
  await button(page, "OK").click();
  await pass(1);
  city.faults = [{ path: UPDATE, status: 500 }];
  await button(page, "Zaktualizować").click();
  await pass(1);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
  city.faults = [];

  // The grid covers the map, so nothing is updated.
  await page.keyboard.press("Escape");
  const before = updates();
  await pass(100);
  expect(updates()).toBe(before);
  await button(page, "Transport współdzielony").click();
  await expect.poll(updates).toBe(before + 1);

  // An open vehicle pauses the updates, but not for hours: by then it may have gone.
  await pass(1);
  await button(page, /^Stacja Mevo .*: \d+$/)
    .first()
    .press("Enter");
  const app = button(page, "OTWÓRZ APLIKACJĘ");
  await leaveFor(page, 60_000);
  await expect(app).toBeVisible();
  expect(updates()).toBe(before + 1);
  await leaveFor(page, 3_600_000);
  await expect(app).toHaveCount(0);
  await expect.poll(updates).toBeGreaterThan(before + 1);
});

test("the map shows the vehicle that was chosen in the list", async ({ page, context, open }) => {
  await context.grantPermissions(["geolocation"]);
  await context.setGeolocation({ latitude: 54.5, longitude: 18.5 });
  await open({ at: "/?open=Transport" });
  await openRentals(page);
  await page.getByRole("tab", { name: "Lista" }).click();
  await button(page, /^Hulajnoga blinkee/)
    .first()
    .click();
  await expect(button(page, "OTWÓRZ APLIKACJĘ")).toBeVisible();
  await page.getByRole("tab", { name: "Mapa" }).click();
  // The sheet's handle has the same name.
  const marker = page.locator("[aria-label='Hulajnoga blinkee']:not([aria-expanded])");
  await expect(marker.first()).toBeInViewport({ timeout: 5000 });
});
