import type { Page } from "@playwright/test";
import { dashboard, enterPin, expect, leaveFor, settled, test } from "./city";

const NO_NETWORK = "Brak połączenia z internetem";

test("a gap in the network hides the screen, which is the same afterwards", async ({
  page,
  context,
  open,
}) => {
  await open();
  await expect(dashboard(page)).toBeVisible();
  await page.evaluate(() => window.phone?.open?.("Contact"));
  const heading = page.getByRole("heading", { name: "Skontaktuj się z nami" });
  await expect(heading).toBeVisible();
  await context.setOffline(true);
  await expect(page.getByText(NO_NETWORK)).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByText(NO_NETWORK)).toHaveCount(0);
  await expect(heading).toBeVisible();
});

test("after a short gap in the network or a moment in another app, recent answers aren't asked for again", async ({
  page,
  city,
  open,
}) => {
  await page.clock.install();
  await open({ at: "/?open=Fillings&mode=list" });
  const asked = () => city.received("/api/fillings/list").length;
  await expect.poll(asked).toBe(1);
  await setNetwork(page, false);
  await expect(page.getByText(NO_NETWORK)).toBeVisible();
  await setNetwork(page, true);
  await expect(page.getByText(NO_NETWORK)).toHaveCount(0);
  await leaveFor(page, 20_000);
  await settled(page);
  expect(asked()).toBe(1);
  await leaveFor(page, 60_000);
  await expect.poll(asked).toBe(2);
});

test("what is typed at the lock stays through a gap in the network", async ({ page, context, open }) => {
  await open({ as: "piotr@morvik.example", stored: { PIN: "2468" } });
  await page.getByRole("button", { name: "UŻYJ HASŁA" }).click();
  const password = page.getByRole("textbox");
  await password.fill("Latarnia7");
  await context.setOffline(true);
  await expect(page.getByText(NO_NETWORK)).toBeVisible();
  await context.setOffline(false);
  await expect(password).toHaveValue("Latarnia7");
});

test("without a network and a ticket, closing the message leaves the app", async ({
  page,
  context,
  open,
}) => {
  await open({ stored: { "SETTINGS.lang": "ua" } });
  await expect(page.getByRole("main", { name: "Головна" })).toBeVisible();
  await context.setOffline(true);
  await expect(page.getByText("Немає з'єднання з інтернетом")).toBeVisible();
  await page.getByRole("button", { name: "OK" }).click();
  await expect(page.getByText("The app has closed.")).toBeVisible();
});

test("without a network, a stored ticket shows", async ({ page, context, open }) => {
  await open({ as: "anna@morvik.example" });
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem("plain:JTRTicketQRInfos")))
    .toContain("Bilet");
  await settled(page);
  await context.setOffline(true);
  await expect(page.getByText(NO_NETWORK)).toBeVisible();
  await page.getByRole("button", { name: "OK" }).click();
  const ticket = page.getByRole("button", { name: "Bilet" });
  /** The code stays in sight while an inspector reads it, whatever the network does. */
  const check = async (...changes: boolean[]) => {
    await ticket.press("Enter");
    const code = page.getByRole("img", { name: "QR" });
    await expect(code).toBeInViewport({ ratio: 1 });
    // The sheet has stopped moving.
    await page.waitForTimeout(300);
    for (const isOffline of changes) {
      await context.setOffline(isOffline);
      await page.waitForTimeout(500);
      await expect(code).toBeInViewport({ ratio: 1 });
      await expect(page.getByText(NO_NETWORK)).toHaveCount(0);
    }
    await page.keyboard.press("Escape");
  };
  await check(false, true, false);
  await expect(ticket).toHaveCount(0);

  await page.evaluate(() => window.phone?.open?.("Cards", { mode: "ticket" }));
  await check(true, false, true);
  await expect(page.getByText(NO_NETWORK)).toBeVisible();
});

/** Sets whether the phone has a network. `told` says whether the app gets an event about it. */
const setNetwork = (page: Page, online: boolean, told = true) =>
  page.evaluate(
    ([isOnline, isTold]) => {
      Object.defineProperty(navigator, "onLine", { value: isOnline, configurable: true });
      if (isTold) window.dispatchEvent(new Event(isOnline ? "online" : "offline"));
    },
    [online, told],
  );

for (const told of [true, false])
  test(`a start without a network goes on when there is one, ${told ? "told" : "found"}`, async ({
    page,
    open,
  }) => {
    await page.clock.install();
    await page.addInitScript(() => {
      Object.defineProperty(navigator, "onLine", { value: false, configurable: true });
    });
    await open({ as: "piotr@morvik.example", stored: { PIN: "2468" } });
    await expect(page.getByText(NO_NETWORK)).toBeVisible();
    await setNetwork(page, true, told);
    await page.clock.runFor(told ? 100 : 4000);
    await expect(page.getByText(NO_NETWORK)).toHaveCount(0);
    await enterPin(page, "2468");
    await page.clock.runFor(2000);
    await expect(dashboard(page)).toBeVisible();
  });

test("without a network, the ticket is locked whenever the app would be", async ({ page, open }) => {
  await page.clock.install();
  await page.addInitScript(() => {
    Object.defineProperty(navigator, "onLine", { value: false, configurable: true });
    for (const [key, text] of [
      ["JTRTicketQR1", "data:image/svg+xml,"],
      ["JTRTicketQR2", "<svg xmlns='http://www.w3.org/2000/svg' width='9' height='9'/>"],
      ["JTRTicketQRInfos", '[{"valid_from":"2024-01-01 00:00:00","valid_to":"2099-01-01 00:00:00"}]'],
    ])
      localStorage.setItem(`plain:${key}`, text as string);
  });
  await open({ as: "piotr@morvik.example", stored: { PIN: "2468" } });
  await page.getByRole("button", { name: "OK" }).click();
  const ticket = page.getByRole("button", { name: "Bilet" });
  const lock = page.getByRole("heading", { name: "Ochrona PIN włączona" });
  await expect(lock).toBeVisible();
  await expect(ticket).toHaveCount(0);
  await enterPin(page, "2468");
  await expect(ticket).toBeVisible();
  await leaveFor(page, 500_000);
  await expect(ticket).toBeVisible();
  await leaveFor(page, 601_000);
  await expect(lock).toBeVisible();
});

for (const [when, startup, person] of [
  ["after", 0, {}],
  ["before", 4000, {}],
  ["after the answer of", 0, { status: 500, times: 1 }],
] as const)
  test(`after a gap in the network that ends ${when} the start, the account's record is loaded`, async ({
    page,
    city,
    open,
  }) => {
    city.faults.push({ path: "/api/cards/person", delay: 600, ...person });
    city.faults.push({ path: "/api/contents/startup_ex", delay: startup });
    await open({ as: "olena@morvik.example" });
    await expect.poll(() => city.received("/api/cards/person").length).toBe(1);
    await setNetwork(page, false);
    await expect(page.getByText(NO_NETWORK)).toBeVisible();
    await page.waitForTimeout(1500);
    await setNetwork(page, true);
    await expect(page.getByRole("heading", { name: "Rejestracja" })).toBeVisible();
  });
