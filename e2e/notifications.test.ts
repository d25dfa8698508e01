import type { Page } from "@playwright/test";
import { dashboard, enterPin, expect, leaveFor, press, settled, test } from "./city";

const heading = (page: Page, name: string) => page.getByRole("heading", { name, exact: true });
const touch = (page: Page, data: Record<string, unknown>) =>
  page.evaluate((record) => window.phone?.touch?.(record), data);

/** With it, no screen can open yet when the app reads the notification. */
const slowStart = { path: "/api/contents/startup_ex", delay: 1500 };

/** Starts the app by pressing a notification. */
const startedBy = (page: Page, touchedAtStart: Record<string, unknown>) =>
  page.addInitScript((record) => {
    window.phone = { notifications: { allowed: true, token: "phone", touchedAtStart: record } };
  }, touchedAtStart);

test("the city learns the phone's token and the user's choices", async ({ page, city, open }) => {
  await open();
  await expect(dashboard(page)).toBeVisible();
  await expect
    .poll(() => city.notifications.phones.get("PagePushToken"))
    .toMatchObject({ news: "1", air: "0" });
});

test("each kind of notification opens its screen, whatever is open at that time", async ({
  page,
  city,
  open,
}) => {
  const { news } = city.contents;
  const [story, another] = news.stories(7101, "");
  const [warning] = news.announcements();
  const kinds: [notification: Record<string, unknown>, screen: string | undefined][] = [
    [{ type: "update" }, "Sprawdź aktualizację"],
    [{ type: "card" }, "Karta mieszkańca"],
    [{ type: "unheard-of" }, "Karta mieszkańca"],
    [{ type: "education", id: 1005 }, "Antoni Wilk - konta powiązane"],
    [{ type: "education", id: 1002 }, "Lista uczniów"],
    [{ type: "air", station: "Mewin", percent: 40 }, "Mewin"],
    [{ type: "event", id: 88_000 }, "Port dawniej. Fotografie morviczan"],
    [{ type: "article", id: story?.id, category_id: 7101 }, story?.title],
    [{ type: "article", id: another?.id, category_id: 7101 }, another?.title],
    [{ type: "alert", id: warning?.id }, warning?.title],
    [{ body: { type: "filling", id: 21_000 } }, "Asystent"],
  ];
  Object.assign(city.people.find("anna@morvik.example")?.person ?? {}, { pin: "2468" });
  await page.clock.install();
  await open({ as: "anna@morvik.example", stored: { PIN: "" } });
  await expect(dashboard(page)).toBeVisible();
  // The question whether to try again belongs to the page that didn't load.
  city.faults.push({ path: "/api/contents/posts", status: 500, times: 3 });
  await page.evaluate(() => window.phone?.open?.("Article", { id: 7102002, category_id: 7102 }));
  await expect(page.getByRole("alertdialog")).toBeVisible();
  for (const [notification, screen] of kinds) {
    await touch(page, notification);
    await page.clock.runFor(1000);
    await expect(heading(page, String(screen)), JSON.stringify(notification)).toBeVisible();
  }
});

test("a notification doesn't give up what is being sent", async ({ page, city, open }) => {
  const own = city.reports.all.findLast(({ author }) => author === 1002);
  await page.clock.install();
  await open({ as: "piotr@morvik.example", stored: { PIN: "" } });
  await expect(dashboard(page)).toBeVisible();
  await page.evaluate((id) => window.phone?.open?.("FillingsView", { id }), own?.id);
  city.faults.push({ path: "/api/fillings/delete", status: 500, times: 3 });
  await press(page, "Usuń");
  await press(page, "Potwierdzać");
  await expect(page.getByText("Czy spróbować ponownie?")).toBeVisible();
  await touch(page, { type: "event", id: 88_000 });
  await page.clock.runFor(1000);
  await press(page, "Potwierdzać");
  await expect(heading(page, "Port dawniej. Fotografie morviczan")).toBeVisible();
  await expect.poll(() => city.reports.all.some(({ id }) => id === own?.id)).toBe(false);
});

test("starting the app by a notification opens its screen, and the back button leads to the dashboard", async ({
  page,
  city,
  open,
}) => {
  city.faults.push(slowStart);
  await page.clock.install();
  await startedBy(page, { type: "update" });
  await open();
  await expect(heading(page, "Sprawdź aktualizację")).toBeVisible();
  await page.clock.runFor(2000);
  await expect(heading(page, "Sprawdź aktualizację")).toBeVisible();
  await page.getByRole("button", { name: "Wróć" }).last().click();
  await expect(dashboard(page)).toBeVisible();
});

test("a locked app shows the notification's screen once it is unlocked", async ({ page, open }) => {
  await startedBy(page, { type: "card" });
  await page.clock.install();
  await open({ as: "piotr@morvik.example", stored: { PIN: "2468" } });
  await expect(page.getByLabel("PIN")).toBeVisible();
  await page.clock.runFor(1500);
  await enterPin(page, "2468");
  await expect(heading(page, "Karta mieszkańca")).toBeVisible();
});

for (const type of ["card", "education", "unheard-of"])
  test(`a touch that starts the app and opens nothing (${type}) ends on the dashboard`, async ({
    page,
    city,
    open,
  }) => {
    city.faults.push(slowStart);
    await startedBy(page, { type });
    await open();
    await expect(dashboard(page)).toBeVisible();
  });

test("without a permission a message says so, and can be silenced", async ({ page, city, open }) => {
  await page.addInitScript(() => {
    window.phone = { notifications: { allowed: false, token: "" } };
  });
  await page.clock.install();
  await open();
  await expect(dashboard(page)).toBeVisible();
  await page.clock.runFor(3000);
  await expect(page.getByText("Nie udało się uzyskać identyfikatora")).toBeVisible();
  expect(city.notifications.phones.size).toBe(0);
  await page.getByRole("checkbox").click();
  await page.getByRole("button", { name: "OK", exact: true }).click();
  await page.reload();
  await expect(dashboard(page)).toBeVisible();
  await page.clock.runFor(3500);
  await expect(page.getByText("Nie udało się uzyskać identyfikatora")).toHaveCount(0);
});

test("if the push service doesn't answer at the start, the phone is registered when the app comes back", async ({
  page,
  city,
  open,
}) => {
  await page.addInitScript(() => {
    let asked = 0;
    const token = () => {
      asked += 1;
      if (asked === 1) throw new Error("Out of order");
      return "PagePushToken";
    };
    window.phone = {
      notifications: Object.defineProperty({ allowed: true, token: "" }, "token", { get: token }),
    };
  });
  await page.clock.install();
  await open();
  await expect(dashboard(page)).toBeVisible();
  await page.clock.runFor(1000);
  await settled(page);
  expect(city.notifications.phones.size).toBe(0);
  await leaveFor(page, 1000);
  await expect.poll(() => city.notifications.phones.has("PagePushToken")).toBe(true);
});

test("a notification opens over the form that was open when Android ended the app", async ({
  page,
  city,
  open,
}) => {
  await page.clock.install();
  await open({ as: "piotr@morvik.example", pin: "2468" });
  await page.evaluate(() => window.phone?.open?.("Contact"));
  const letter = page.getByRole("textbox", { name: "Treść *" });
  await letter.fill("Proszę o nową kartę.");
  await leaveFor(page, 1000, async () => {
    await expect.poll(() => page.evaluate(() => localStorage.getItem("file:drafts"))).toBeTruthy();
    await startedBy(page, { type: "card" });
    await page.goto(city.url);
  });
  await enterPin(page, "2468");
  await expect(heading(page, "Karta mieszkańca")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(letter).toHaveValue("Proszę o nową kartę.");
});
