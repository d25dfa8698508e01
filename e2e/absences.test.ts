import type { Page, Route } from "@playwright/test";
import type { City } from "../city/city";
import { expect, settled, stumble, test } from "./city";
import { goTo, linked, openAccount, openChild, openSection, pupilOnShow } from "./school";

const ANNA = "anna@morvik.example";
const JUSTIFICATIONS = "/register/2.0/Justifications";
const REASON = "Gorączka i wizyta u lekarza.";

async function openAbsences(page: Page, city: City, open: (options: object) => Promise<void>) {
  await open({ as: ANNA, stored: linked(city, "Maja", "Antoni") });
  await openChild(page, "Maja");
  await openSection(page, "StudentAbsences");
}

const openDay = (page: Page) => page.getByRole("button", { name: "E-usprawiedliwienia" }).first().click();
const send = (page: Page) => page.getByRole("button", { name: "WYŚLIJ" }).click();
const reason = (page: Page) => page.getByRole("textbox", { name: "Treść usprawiedliwienia *" });
const message = (page: Page) => page.getByRole("alertdialog");
const sentBy = (city: City) => city.received(JUSTIFICATIONS).filter(({ method }) => method === "POST");

async function writeExcuse(page: Page, city: City, open: (options: object) => Promise<void>) {
  await openAbsences(page, city, open);
  await openDay(page);
  await page.getByRole("checkbox", { name: "Wszystkie zajęcia" }).click();
  await reason(page).fill(REASON);
}

test("yesterday's absence is excused once, and shown as such", async ({ page, city, open }) => {
  await openAbsences(page, city, open);
  await expect(page.getByRole("button", { name: "Nieobecności" }).last()).toBeFocused();
  await openDay(page);
  await expect(page.getByRole("heading", { name: /^Poniedziałek, / })).toBeFocused();
  await send(page);
  await expect(message(page)).toContainText("Musisz zaznaczyć przynajmniej jedną nieobecność");
  await message(page).getByRole("button", { name: "OK" }).click();
  await page.getByRole("checkbox", { name: "Wszystkie zajęcia" }).click();
  await expect(page.getByRole("checkbox", { name: /Spóźnienie/ })).toBeDisabled();
  await expect(page.getByRole("checkbox", { checked: true })).toHaveCount(3);
  await reason(page).fill(`   ${REASON.slice(0, 19)}   `);
  await send(page);
  await expect(page.getByText("minimum 20 symboli")).toBeVisible();
  await reason(page).fill(` ${REASON} `);
  // What the register has accepted shows, even if the register itself doesn't report it.
  city.faults = [{ path: "/register/2.0/Attendances", status: 503 }];
  await page.getByRole("button", { name: "WYŚLIJ" }).dblclick();
  await expect(page.getByText("został przesłany!")).toBeVisible();
  expect(sentBy(city).map(({ body }) => body)).toMatchObject([
    { lessons: [1, 2], messageFromParent: REASON },
  ]);

  await page.getByRole("button", { name: "POWRÓT" }).click();
  await page
    .getByRole("button", { name: /^Lekcja 1, .* Nieobecność, Wysłane$/ })
    .first()
    .click();
  await expect(page.getByText("Wysłane")).toBeVisible();
  // For the same lesson the register refuses a second one, and the text stays in the form.
  await page.getByRole("button", { name: "Przejdź do e-usprawiedliwienia" }).click();
  await reason(page).fill("Jeszcze raz: gorączka i lekarz.");
  await send(page);
  await expect(message(page)).toContainText("czeka już na wychowawcę");
  await page.keyboard.press("Escape");
  await expect(reason(page)).toHaveValue("Jeszcze raz: gorączka i lekarz.");
});

test("an excuse whose answer was lost is looked up, and not sent twice", async ({ page, city, open }) => {
  await writeExcuse(page, city, open);
  await stumble(page, JUSTIFICATIONS);
  city.faults = [{ path: "/register/2.0/Attendances", status: 500 }];
  await send(page);
  await expect(message(page)).toContainText("Wysłane dane mogły mimo to dotrzeć");
  await page.keyboard.press("Escape");
  await expect(reason(page)).toHaveValue(REASON);
  await expect(reason(page)).not.toBeEditable();
  city.faults = [];
  await send(page);
  await expect(page.getByText("został przesłany!")).toBeVisible();
  expect(sentBy(city)).toHaveLength(1);
  await page.keyboard.press("Escape");
  await page
    .getByRole("button", { name: /^Lekcja 1, .* Nieobecność, Wysłane$/ })
    .first()
    .click();
  await expect(page.getByText("Wysłane")).toBeVisible();
});

test("a second excuse for the same lessons isn't called sent when it got lost", async ({
  page,
  city,
  open,
}) => {
  await writeExcuse(page, city, open);
  await send(page);
  await expect(page.getByText("został przesłany!")).toBeVisible();
  await page.keyboard.press("Escape");
  await page
    .getByRole("button", { name: /^Lekcja 1, .* Nieobecność, Wysłane$/ })
    .first()
    .click();
  await page.getByRole("button", { name: "Przejdź do e-usprawiedliwienia" }).click();
  await reason(page).fill("Poprawka: to był pogrzeb, nie choroba.");
  await page.route(`**${JUSTIFICATIONS}`, (route) => route.abort(), { times: 1 });
  await send(page);
  await expect(message(page)).toContainText("Wysłane dane mogły mimo to dotrzeć");
  expect(sentBy(city)).toHaveLength(1);
});

test("an excuse that got lost isn't called sent because another parent has sent one", async ({
  page,
  city,
  open,
}) => {
  await writeExcuse(page, city, open);
  const sendAnother = async (route: Route) => {
    const postData = { ...route.request().postDataJSON(), messageFromParent: "Zatrucie, leży w domu." };
    await route.fetch({ postData });
    await route.abort();
  };
  await page.route(`**${JUSTIFICATIONS}`, sendAnother, { times: 1 });
  await send(page);
  await expect(message(page)).toContainText("Wysłane dane mogły mimo to dotrzeć");
});

test("an excuse on which the register says nothing at all isn't called unsent", async ({
  page,
  city,
  open,
}) => {
  await writeExcuse(page, city, open);
  await stumble(page, JUSTIFICATIONS);
  city.faults = [{ path: "/register/2.0/Attendances", silent: true }];
  await send(page);
  await expect(message(page)).toContainText("Wysłane dane mogły mimo to dotrzeć");
});

test("an answer that comes while another child is open doesn't change the child on show", async ({
  page,
  city,
  open,
}) => {
  await writeExcuse(page, city, open);
  const release = city.hold(JUSTIFICATIONS);
  await send(page);
  await expect.poll(() => sentBy(city).length).toBe(1);
  city.faults = [];
  await goTo(page, "Antoni");
  await openAccount(page, "Antoni");
  await expect(pupilOnShow(page, "Antoni")).toBeVisible();
  release();
  // The message shows on the page of the other child.
  await expect(message(page)).toContainText("został przesłany!");
  await message(page).getByRole("button", { name: "OK" }).click();
  await settled(page);
  await expect(pupilOnShow(page, "Antoni")).toBeVisible();

  await goTo(page, "Maja");
  await openAccount(page, "Maja");
  await expect(pupilOnShow(page, "Maja")).toBeVisible();
  await openSection(page, "StudentAbsences");
  await page
    .getByRole("button", { name: /^Lekcja 1, .* Nieobecność, Wysłane$/ })
    .first()
    .click();
  await expect(page.getByText("Wysłane")).toBeVisible();
});

test("the calendar unfolds at the month whose absences show", async ({ page, city, open }) => {
  await openAbsences(page, city, open);
  await page.getByRole("tab", { name: "Miesiąc" }).click();
  const bar = page.getByRole("button", { expanded: false }).last();
  await bar.click();
  const month = page.getByRole("heading", { name: /^\S+ 20\d\d$/ });
  const thisMonth = await month.innerText();
  await page
    .getByRole("button", { name: /^\S+ 20\d\d$/ })
    .first()
    .click();
  await expect(month).not.toHaveText(thisMonth);
  const before = await month.innerText();
  await page.getByRole("button", { name: "Ukryj kalendarz" }).click();
  await expect(bar).toHaveText(before);
  await bar.click();
  await expect(month).toHaveText(before);
});
