import type { Page } from "@playwright/test";
import { dashboard, expect, leaveFor, test } from "./city";

test.use({ hasTouch: true });

const show = (section: string) => ({ at: `/?open=Test&lang=pl&section=${section}` });
const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });

test("a button acts a second after the tap, and takes no other tap until then", async ({ page, open }) => {
  await page.clock.install();
  await open(show("Buttons"));
  const confirm = button(page, "Zatwierdź · blue");
  await expect(confirm).toBeVisible();
  await page.clock.pauseAt(Date.now() + 60_000);
  await confirm.dispatchEvent("click");
  await page.clock.runFor(300);
  await confirm.dispatchEvent("click");
  for (const [wait, taps] of [
    [690, 0],
    [20, 1],
    [1000, 1],
  ] as const) {
    await page.clock.runFor(wait);
    await expect(page.getByText(`${taps} taps`)).toBeVisible();
  }
  await confirm.dispatchEvent("click");
  await page.clock.runFor(1000);
  await expect(page.getByText("2 taps")).toBeVisible();
});

test("a button does nothing once its screen has closed", async ({ page, open }) => {
  await page.clock.install();
  await open({ at: "/?open=Login" });
  const register = button(page, "REJESTRACJA");
  await expect(register).toBeVisible();
  await page.clock.pauseAt(Date.now() + 60_000);
  await register.dispatchEvent("click");
  await page.keyboard.press("Escape");
  await page.clock.runFor(2000);
  await expect(dashboard(page)).toBeVisible();
  await expect(page.getByRole("heading", { name: "Rejestracja" })).toHaveCount(0);
});

test("what a button sends isn't lost when its sender leaves at once", async ({ page, city, open }) => {
  const sent = () => city.received("/api/guest/contact").map(({ body }) => body?.subject);
  const ways = {
    back: () => page.keyboard.press("Escape"),
    arrow: () => button(page, "Wróć").dispatchEvent("click"),
    "another app": () => leaveFor(page, 500),
  };
  await page.clock.install();
  for (const [way, leave] of Object.entries(ways)) {
    await open({ at: "/?open=Contact" });
    await page.getByRole("textbox", { name: "Adres e-mail *" }).fill("jan@morvik.example");
    await page.getByRole("textbox", { name: "Temat *" }).fill(way);
    await page.getByRole("textbox", { name: "Treść *" }).fill("Proszę o nową kartę.");
    await page.getByRole("checkbox", { name: "Zgadzam się na kontakt" }).click();
    await page.clock.pauseAt(Date.now() + 60_000);
    const answer = city.hold("/api/guest/contact");
    await button(page, "WYŚLIJ").dispatchEvent("click");
    await leave();
    await expect.poll(sent).toContain(way);
    answer();
    await page.clock.resume();
    await expect(page.getByRole("alertdialog")).toContainText("Twoja wiadomość została wysłana");
  }
  expect(sent()).toHaveLength(3);
});

test("a field takes over a value that arrives late, unless something was typed", async ({ page, open }) => {
  await open(show("Fields"));
  const field = page.getByLabel("late");
  await button(page, "arrive").click();
  await expect(field).toHaveValue("anna@morvik.example");
  await field.fill("ja@dom.example");
  await button(page, "arrive").click();
  await expect(field).toHaveValue("ja@dom.example");
});

test("a field formats, hides, explains and limits", async ({ page, open }) => {
  await open(show("Fields"));
  const postcode = page.getByLabel("00-000");
  await postcode.pressSequentially("81034999");
  await expect(postcode).toHaveValue("81-034");

  const password = page.getByLabel("Hasło", { exact: true }).first();
  await expect(password).toHaveAttribute("type", "password");
  await button(page, "Pokaż: Hasło").first().click();
  await expect(password).not.toHaveAttribute("type", "password");

  await expect(page.getByLabel("Hasło", { exact: true }).nth(1)).toHaveAccessibleDescription(
    /sprawdź połączenie/,
  );
});

test("an option flips by a tap on its row and by the space key", async ({ page, open }) => {
  await open(show("Forms"));
  const option = page.getByRole("switch", { name: "Gastronomia" });
  await expect(option).toBeChecked();
  await option.getByText("Gastronomia").click();
  await expect(option).not.toBeChecked();
  await option.press("Space");
  await expect(option).toBeChecked();
});

test("the bar at the bottom hides while a list is scrolled down, and comes back", async ({ page, open }) => {
  await open(show("Lists"));
  const shortcut = button(page, "Komunikaty");
  await expect(shortcut).toBeInViewport({ ratio: 0.9 });
  const { y = 0 } = (await shortcut.boundingBox()) ?? {};
  const movedBy = async () => Math.round(((await shortcut.boundingBox())?.y ?? 0) - y);
  await page.mouse.move(200, 350);
  await page.mouse.wheel(0, 300);
  await expect.poll(movedBy).toBe(60);
  await page.mouse.wheel(0, -100);
  await expect.poll(movedBy).toBe(0);
  await page.mouse.wheel(0, 100);
  await expect.poll(movedBy).toBe(60);
  await shortcut.focus();
  await expect.poll(movedBy).toBe(0);
  await shortcut.click();
  await expect(page.getByRole("heading", { name: "Komunikaty" })).toBeVisible();
});

test("a pager holds the pages beside the one on show, which stays when the phone is turned", async ({
  page,
  open,
}) => {
  await open(show("Pagers"));
  const state = page.getByText(/holds/);
  await expect(state).toHaveText("page 4; holds 3, 4, 5");
  await button(page, "To the next page").click();
  await expect(state).toHaveText("page 5; holds 4, 5, 6");
  await button(page, "At once to the last page").click();
  await expect(state).toHaveText("page 11; holds 10, 11");
  await page.setViewportSize({ width: 844, height: 390 });
  await expect(page.getByText("11", { exact: true }).first()).toBeInViewport({ ratio: 1 });
  await page.setViewportSize({ width: 390, height: 844 });
  await expect(page.getByText("11", { exact: true }).first()).toBeInViewport({ ratio: 1 });
  await expect(state).toHaveText("page 11; holds 10, 11");
});

test("a picture that fails to load is loaded again", async ({ page, open }) => {
  await page.clock.install();
  let asked = 0;
  await page.route("**/missing.jpg?blurWidth=750&blurHeight=300", (route) => {
    asked += 1;
    return route.abort();
  });
  await open(show("Pictures"));
  await expect.poll(() => asked).toBe(1);
  await page.clock.runFor(2000);
  expect(asked).toBe(1);
  await page.clock.runFor(1100);
  await expect.poll(() => asked).toBe(2);

  // While it is out of sight, it isn't loaded.
  await page.evaluate(() => window.phone?.open?.("About"));
  await expect(page.getByRole("heading", { name: "O aplikacji" })).toBeVisible();
  const before = asked;
  await page.clock.runFor(20_000);
  expect(asked).toBe(before);
  await page.keyboard.press("Escape");
  await page.clock.runFor(3100);
  await expect.poll(() => asked).toBeGreaterThan(before);
});

test("the chosen tab is in sight, also when it was chosen elsewhere", async ({ page, open }) => {
  await open(show("Tabs"));
  const tab = (name: string) => page.getByRole("tab", { name });
  await expect(tab("Czerwiec")).toBeInViewport({ ratio: 1 });
  await expect(tab("Czerwiec")).toHaveAttribute("aria-selected", "true");
  await expect(tab("Styczeń")).not.toBeInViewport();
  await button(page, "First").click();
  await expect(tab("Styczeń")).toBeInViewport({ ratio: 1 });
});

test("a code that was drawn larger than its plate fits on it", async ({ page, open }) => {
  await open(show("Pictures"));
  const plate = page.getByRole("img", { name: "QR" }).nth(1);
  const drawing = await plate.locator("path").boundingBox();
  const share = (drawing?.width ?? 0) / ((await plate.boundingBox())?.width ?? 1);
  expect(share).toBeGreaterThan(0.8);
  expect(share).toBeLessThan(0.9);
});

test("a calendar turns its months, and some days can't be chosen", async ({ page, open }) => {
  await open(show("Calendars"));
  const chosen = page.getByRole("button", { pressed: true }).last();
  await expect(chosen).toHaveAccessibleName("12 Lutego");
  await button(page, "4 Lutego, Nieusprawiedliwiona").click();
  await expect(chosen).toHaveAccessibleName("4 Lutego, Nieusprawiedliwiona");
  await expect(button(page, "6 Lutego")).toBeDisabled();
  // Two quick taps turn two months, though the first one gives the arrow another name.
  const arrow = button(page, "Styczeń 2026");
  // The click on the day may have scrolled it out of sight.
  await arrow.scrollIntoViewIfNeeded();
  const { x = 0, y = 0 } = (await arrow.boundingBox()) ?? {};
  await page.touchscreen.tap(x + 22, y + 22);
  await page.touchscreen.tap(x + 22, y + 22);
  await button(page, "31 Grudnia").click();
  await expect(chosen).toHaveAccessibleName("31 Grudnia");
});
