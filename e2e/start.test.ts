import type { Page } from "@playwright/test";
import { dashboard, enterPin, expect, leaveFor, settled, test } from "./city";

const storedText = (page: Page, key: string) => page.evaluate((name) => localStorage.getItem(name), key);
const openRoute = (page: Page, route: string, parameters?: object) =>
  page.evaluate(([name, given]) => window.phone?.open?.(name as string, given as object), [
    route,
    parameters,
  ] as const);
const heading = (page: Page, name: string) => page.getByRole("heading", { name, exact: true });
const pinLock = (page: Page) => page.getByRole("heading", { name: "Ochrona PIN włączona" });

test("the texts come once, and again only in a newer version", async ({ page, city, open }) => {
  const startAgain = async () => {
    await page.reload();
    await expect(dashboard(page)).toBeVisible();
    // The dashboard doesn't wait for the texts.
    await page.waitForLoadState("networkidle");
  };
  await open();
  await expect(dashboard(page)).toBeVisible();
  expect(city.received("/api/contents/startup_ex").map(({ query }) => query)).toEqual([
    "besrv=0&card_states=1&texts_versions=1&statics=1&agreements=1&langs=pl,ua",
  ]);
  expect(JSON.parse((await storedText(page, "secure:SETTINGS")) ?? "")).toMatchObject({
    events_range: "1",
    font_size: 2,
  });

  await startAgain();
  expect(city.received("/api/contents/startup_ex").at(-1)?.query).toBe(
    "besrv=0&card_states=1&texts_versions=1&langs=pl,ua",
  );
  expect(city.received("/api/contents/statics")).toHaveLength(0);

  city.contents.versions.texts += 1;
  await startAgain();
  await startAgain();
  expect(city.received("/api/contents/statics")).toHaveLength(1);
  expect(city.received("/api/contents/agreements")).toHaveLength(0);

  await page.evaluate(() => localStorage.removeItem("plain:AgreementsData"));
  await startAgain();
  expect(city.received("/api/contents/agreements")).toHaveLength(1);

  // If a wrong answer comes, or an error, the earlier texts stay until there are newer ones.
  city.contents.versions.texts += 1;
  for (const status of [200, 500]) {
    city.faults = [{ path: "/api/contents/statics", status }];
    await startAgain();
    await expect(page.getByRole("alertdialog")).toHaveCount(0);
    expect(JSON.parse((await storedText(page, "plain:TextsData")) ?? "")).toHaveProperty(
      "statics.about_us_app",
    );
  }
  city.faults = [];
  city.journal.length = 0;
  await startAgain();
  expect(city.received("/api/contents/statics")).toHaveLength(1);
});

test("opening a route that is open already returns to it, and the back key goes back", async ({
  page,
  open,
}) => {
  await open();
  await expect(dashboard(page)).toBeVisible();
  await openRoute(page, "Contact");
  await openRoute(page, "Events");
  await openRoute(page, "Contact", { subject: "Zgubiona karta" });
  await expect(heading(page, "Skontaktuj się z nami")).toBeVisible();
  await expect(heading(page, "Wydarzenia")).toHaveCount(0);
  await page.getByRole("button", { name: "Wróć" }).last().click();
  await expect(heading(page, "Skontaktuj się z nami")).toHaveCount(0);
  await expect(dashboard(page)).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(page.getByText("The app has closed.")).toBeVisible();
});

test("a first start that has failed can be tried again", async ({ page, city, open }) => {
  await page.clock.install();
  city.faults.push({ path: "/api/contents/startup_ex", status: 500 });
  await open();
  const question = page.getByText("Czy spróbować ponownie");
  await expect(async () => {
    await page.clock.runFor(1000);
    await expect(question).toBeVisible({ timeout: 100 });
  }).toPass();
  await page.getByRole("button", { name: "Anulować" }).click();
  await page.clock.runFor(1000);
  await page.keyboard.press("Escape");
  city.faults = [];
  await page.getByRole("button", { name: "SPRÓBUJ PONOWNIE" }).click();
  await page.clock.runFor(1000);
  await expect(dashboard(page)).toBeVisible();
});

test("a double tap on the arrow goes back one screen", async ({ page, open }) => {
  await open({ at: "/?open=Contact" });
  await expect(heading(page, "Skontaktuj się z nami")).toBeVisible();
  await openRoute(page, "TextReader", { title: "Regulamin" });
  await expect(heading(page, "Regulamin")).toBeVisible();
  await page.getByRole("button", { name: "Wróć", exact: true }).last().dblclick();
  await expect(heading(page, "Regulamin")).toHaveCount(0);
  await expect(heading(page, "Skontaktuj się z nami")).toBeVisible();
});

test("the first page is light enough for a bad connection", async ({ page, open }) => {
  const scripts: Promise<number>[] = [];
  page.on("requestfinished", (request) => {
    if (request.resourceType() === "script")
      scripts.push(request.sizes().then(({ responseBodySize }) => responseBodySize));
  });
  await open();
  await expect(dashboard(page)).toBeVisible();
  const bytes = (await Promise.all(scripts)).reduce((sum, size) => sum + size);
  expect(bytes, "what only some screens need loads with them: see `partsOf`").toBeLessThan(530_000);
});

test("an open screen follows the window when that shrinks or turns", async ({ page, open }) => {
  await page.setViewportSize({ width: 800, height: 1280 });
  await open({ at: "/?open=Login" });
  const field = page.getByRole("textbox", { name: "Hasło *" });
  await expect(field).toBeVisible();
  for (const [width, height] of [
    [320, 480],
    [844, 390],
  ] as const) {
    await page.setViewportSize({ width, height });
    // It fills most of a small window, and is in the middle of any.
    const middle = async () => {
      const box = await field.boundingBox();
      return box && box.x > 0 && box.width > 200 && Math.abs(box.x + box.width / 2 - width / 2) < 30;
    };
    await expect.poll(middle).toBe(true);
  }
});

test("a browser that brings something into sight doesn't push the app aside", async ({ page, open }) => {
  await page.setViewportSize({ width: 390, height: 568 });
  await open({ at: "/?open=Transport" });
  // The dashboard comes first, and has a menu too.
  await expect(page.getByRole("heading", { name: "Live mapa" })).toBeInViewport();
  const menu = page.getByRole("button", { name: "Menu", exact: true });
  // The menu has stopped moving.
  await menu.hover();
  const before = await menu.boundingBox();
  await menu.evaluate((inside) => {
    for (let around = inside.parentElement; around; around = around.parentElement) around.scrollTo(50, 50);
  });
  expect(await menu.boundingBox()).toEqual(before);
});

test("after ten minutes away the app is still open, a moment later it is locked, and its screen stays", async ({
  page,
  open,
}) => {
  await page.clock.install();
  await open({ as: "piotr@morvik.example", stored: { PIN: "2468" } });
  const lowest = page.getByRole("button", { name: "0", exact: true });
  const asItLooks = await lowest.screenshot();
  await enterPin(page, "2468");
  await expect(dashboard(page)).toBeVisible();
  await openRoute(page, "Contact");
  await expect(heading(page, "Skontaktuj się z nami")).toBeVisible();
  await page.clock.pauseAt(Date.now() + 60_000);

  await leaveFor(page, 600_000);
  await page.clock.runFor(2000);
  await expect(pinLock(page)).toHaveCount(0);

  await page.getByRole("button", { name: "Menu", exact: true }).click();
  await page.clock.runFor(1000);
  await leaveFor(page, 600_001);
  await expect(pinLock(page)).toBeVisible();
  await expect(page.getByRole("button", { name: "Wróć" })).toHaveCount(0);
  expect(await lowest.screenshot(), "nothing of the open menu lies over the lock").toEqual(asItLooks);
  await enterPin(page, "2468");
  await page.clock.runFor(2000);
  await expect(pinLock(page)).toHaveCount(0);
  await page.keyboard.press("Escape");
  await page.clock.runFor(1000);
  await expect(heading(page, "Skontaktuj się z nami")).toBeVisible();
});

test("a signed-in resident without a PIN has to set one", async ({ page, city, open }) => {
  await open({ as: "anna@morvik.example" });
  await expect(heading(page, "Ustawienia blokady PIN")).toBeVisible();
  // The answer that proves the session also contains the person's record.
  expect(city.received("/api/cards/person")).toEqual([
    expect.objectContaining({
      query: "besrv=0&parent_person_full_name=1&need_pin=1",
      authorization: expect.stringMatching(/^Bearer \w{32}$/),
    }),
  ]);
});

test("an account without a person is completed first", async ({ page, open }) => {
  await open({ as: "olena@morvik.example" });
  await expect(heading(page, "Rejestracja")).toBeVisible();
});

test("a session that has ended signs out, and the app goes on", async ({ page, city, open }) => {
  await open({ as: "piotr@morvik.example", stored: { PIN: "2468", TOKEN: "ended" } });
  await expect(page.getByText("Wylogowano")).toBeVisible();
  await page.getByRole("button", { name: "OK" }).click();
  await expect(dashboard(page)).toBeVisible();
  expect(await storedText(page, "secure:KEY")).toBeNull();
  expect(city.received("/api/logout")[0]?.authorization).toBe("Bearer ended");
});

test("after the end of a session, no question asks whether to try again", async ({ page, city, open }) => {
  city.faults.push({ path: "/api/logout", delay: 1500 });
  await open({ as: "piotr@morvik.example", stored: { PIN: "2468", TOKEN: "ended" } });
  await expect(page.getByRole("alertdialog")).toContainText("Wylogowano");
  expect(city.received("/api/logout")).toHaveLength(1);
});

for (const lock of ["locked", "open"])
  test(`the offer of a new version lies over an app that is ${lock}, and ends nothing`, async ({
    page,
    open,
  }) => {
    await page.clock.install();
    // The store answers when the test tells it to.
    await page.addInitScript(() => {
      const store = new Promise((answer) => Object.assign(window, { answer }));
      Object.assign(window, { phone: { store } });
    });
    await open({ as: "piotr@morvik.example", stored: { PIN: "2468" } });
    await expect(pinLock(page)).toBeVisible();
    if (lock === "open") {
      await enterPin(page, "2468");
      await expect(dashboard(page)).toBeVisible();
      await openRoute(page, "Contact");
    }
    await page.evaluate("answer({ updateNeeded: true, url: '' })");
    const refusal = page.getByRole("button", { name: "NIE TERAZ" });
    await expect(refusal).toBeVisible();
    if (lock === "locked") {
      await refusal.click();
      await page.clock.runFor(2000);
      await expect(dashboard(page)).toHaveCount(0);
      await enterPin(page, "2468");
      await expect(dashboard(page)).toBeVisible();
    } else {
      // A notification could open it, for example.
      await openRoute(page, "Events");
      await page.clock.runFor(2000);
      await page.keyboard.press("Escape");
      await expect(heading(page, "Wydarzenia")).toBeVisible();
      await page.clock.runFor(2000);
      await page.keyboard.press("Escape");
      await expect(heading(page, "Skontaktuj się z nami")).toBeVisible();
    }
  });

test("no failure of the city signs a resident out, and the lock stays until they have signed out", async ({
  page,
  city,
  open,
}) => {
  city.faults.push({ path: "/api/cards/person", status: 500 }, { path: "/api/logout", status: 500 });
  await open({ as: "piotr@morvik.example", stored: { PIN: "2468" } });
  await expect(pinLock(page)).toBeVisible();
  await expect.poll(() => city.received("/api/cards/person").length).toBeGreaterThanOrEqual(3);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
  const answer = (name: string) => page.getByRole("button", { name, exact: true }).click();
  await answer("WYLOGUJ");
  await answer("Potwierdzać");
  await expect(page.getByText("Czy spróbować ponownie?")).toBeVisible();
  await answer("Anulować");
  await expect(page.getByText("Wylogowanie nie powiodło się")).toBeVisible();
  await answer("OK");
  await expect(pinLock(page)).toBeVisible();
  city.faults = [];
  await answer("WYLOGUJ");
  await answer("Potwierdzać");
  await expect(page.getByText("Wylogowano")).toBeVisible();
  await answer("OK");
  await expect(dashboard(page)).toBeVisible();
});

test("after an earlier start, the ticket shows even if the city doesn't answer", async ({
  page,
  city,
  open,
}) => {
  await page.clock.install();
  await open({ as: "anna@morvik.example", pin: "2468" });
  const kept = (name: string) => page.evaluate((key) => localStorage.getItem(`plain:${key}`), name);
  await expect.poll(() => kept("JTRTicketQRInfos")).toContain("Bilet");
  await expect.poll(() => kept("StartupData")).toBeTruthy();
  // A browser keeps few requests open at a time, and has to load the screens too.
  const silent = ["/api/contents/startup_ex", "/api/cards/person", "/api/cards/jtr"];
  city.faults = silent.map((path) => ({ path, silent: true }));
  await page.reload();
  await enterPin(page, "2468");
  await expect(dashboard(page)).toBeVisible();
  await openRoute(page, "Cards", { mode: "ticket" });
  await page.getByRole("button", { name: "Bilet" }).press("Enter");
  const code = page.getByRole("img", { name: "QR" });
  await expect(code).toBeInViewport({ ratio: 1 });
  // Nothing covers it after the start has given up for now.
  for (let round = 0; round < 3; round++) {
    await expect.poll(() => city.received("/api/contents/startup_ex").length).toBe(2 + round);
    await page.clock.runFor(30_000);
  }
  await settled(page);
  await expect(code).toBeInViewport({ ratio: 1 });
});

for (const status of [500, 404])
  test(`after an earlier start, the app works though the city fails (${status}), and loads the rest later`, async ({
    page,
    city,
    open,
  }) => {
    await page.clock.install();
    await open({ as: "piotr@morvik.example", stored: { PIN: "2468" } });
    await enterPin(page, "2468");
    await expect(dashboard(page)).toBeVisible();
    await settled(page);
    for (const path of ["/api/contents/startup_ex", "/api/education", "/api/cards/person"])
      city.faults.push({ path, status });
    await page.addInitScript(() => {
      Object.assign(window, { phone: { store: { updateNeeded: true, url: "" } } });
    });
    await page.reload();
    const offer = page.getByRole("button", { name: "NIE TERAZ" });
    await offer.click();
    await enterPin(page, "2468");
    await expect(dashboard(page)).toBeVisible();
    await expect(page.getByRole("alertdialog")).toHaveCount(0);
    const weather = page.getByRole("button", { name: /^Pogoda: .*°C/ });
    await expect(weather).toBeVisible();

    city.faults = [];
    await leaveFor(page, 1500);
    await settled(page);
    await expect(weather).toBeVisible();
    await expect(offer).toHaveCount(0);
    await page.getByRole("button", { name: "Menu", exact: true }).click();
    await expect(page.getByText("Piotr Maj")).toBeVisible();
  });

test("the dashboard shows without stored data that are malformed", async ({ page, city, open }) => {
  await open();
  await expect.poll(() => page.evaluate(() => localStorage.getItem("plain:StartupData"))).toBeTruthy();
  await page.evaluate(() => {
    const wrong = { contents_categories: [{ id: 1, name: {} }], alerts: false, events: "", banners: {} };
    localStorage.setItem("plain:StartupData", JSON.stringify(wrong));
  });
  const answer = city.hold("/api/contents/startup_ex");
  await page.reload();
  await expect(dashboard(page)).toBeVisible();
  answer();
});
