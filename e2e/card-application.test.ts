import type { Page } from "@playwright/test";
import sharp from "sharp";
import { dashboard, endApp, expect, press, stumble, test } from "./city";

const piotr = { as: "piotr@morvik.example", stored: { PIN: "" } };
const applying = { ...piotr, at: "/?open=CardSubmitRequest" };
const SENT = "/api/cards/submit";

const thanks = (page: Page) => page.getByRole("heading", { name: "Dziękujemy!" });
const said = (page: Page, text: string | RegExp) => page.getByRole("alertdialog").getByText(text);

async function chooseReasonAndPoint(page: Page) {
  await page.getByRole("checkbox", { name: /^Rozliczam podatek/ }).click();
  await page.getByRole("combobox").click();
  await page.getByText("Biblioteka na Wyspie Solnej").click();
  await press(page, "DALEJ");
}

async function addPhoto(page: Page, from = "WGRAJ ZDJĘCIE") {
  const picture = sharp({ create: { width: 1000, height: 1000, channels: 3, background: "#335577" } });
  const chooser = page.waitForEvent("filechooser");
  await press(page, from);
  const file = { name: "photo.png", mimeType: "image/png", buffer: await picture.png().toBuffer() };
  await (await chooser).setFiles(file);
  await expect(page.getByRole("img", { name: "Podgląd zdjęcia" })).toHaveAttribute("src", /^data:/);
}

const agree = (page: Page) => page.getByRole("checkbox", { name: /^Oświadczam/ }).click();

async function fill(page: Page) {
  await press(page, "DALEJ");
  await chooseReasonAndPoint(page);
  await addPhoto(page);
  await agree(page);
}

test.beforeEach(({ page }) => page.clock.install());

test("a resident applies for his card from the dashboard", async ({ page, city, open }) => {
  // If the earlier consents can't be loaded, that doesn't disturb the application.
  city.faults.push({ path: "/api/cards/agreements", status: 500 });
  await open(piotr);
  await press(page, "Złóż wniosek o kartę");
  await page.getByRole("checkbox", { name: "Chcę by Karta mogła być eBiletem JTR" }).click();
  await press(page, "DALEJ", 2);
  await press(page, "DALEJ");
  await expect(said(page, "Proszę wskazać miejsce odbioru karty mieszkańca.")).toBeVisible();
  await press(page, "OK");
  await chooseReasonAndPoint(page);
  await agree(page);
  await press(page, "ZŁÓŻ WNIOSEK");
  await expect(said(page, "Zdjęcie jest konieczne do wyrobienia karty mieszkańca.")).toBeVisible();
  await press(page, "OK");
  await addPhoto(page, "ZRÓB ZDJĘCIE");

  const refusal = { message: { type: "error", content: "Przerwa techniczna" } };
  city.faults.push({ path: SENT, status: 400, body: refusal, times: 1 });
  await press(page, "ZŁÓŻ WNIOSEK", 2);
  await expect(said(page, "Przerwa techniczna")).toBeVisible();
  await page.keyboard.press("Escape");
  const answer = city.hold("/api/cards/person");
  await press(page, "ZŁÓŻ WNIOSEK");
  await expect(thanks(page)).toBeVisible();

  expect(city.received("/api/cards/agreement")).toHaveLength(1);
  const sent = city.received(SENT);
  expect(sent).toHaveLength(2);
  expect(sent[1]?.body).toMatchObject({ person_id: "1002", jtr_ticket: "1", point_id: "2", reason1: "true" });
  await press(page, "OK");
  await expect(dashboard(page).getByText("Wniosek złożony")).toBeVisible();
  answer();

  // The city has the first application, and that doesn't make the second one accepted.
  await page.evaluate(() => window.phone?.open?.("CardSubmitRequest"));
  await fill(page);
  await press(page, "ZŁÓŻ WNIOSEK");
  await expect(said(page, "Wniosek o kartę został już złożony")).toBeVisible();
});

test("who is refused because of an application at the office sees that one afterwards", async ({
  page,
  city,
  open,
}) => {
  await open(piotr);
  await press(page, "Złóż wniosek o kartę");
  await fill(page);
  const atOffice = { card_info: { id: 77, card_state: 1 }, last_card_state: 1, last_any_state_card_state: 1 };
  Object.assign(city.people.find(piotr.as)?.person ?? {}, atOffice);
  await press(page, "ZŁÓŻ WNIOSEK");
  await expect(said(page, "Wniosek o kartę został już złożony")).toBeVisible();
  await press(page, "OK");
  await page.evaluate(() => window.phone?.open?.("Main"));
  await expect(dashboard(page).getByText("Wniosek złożony")).toBeVisible();
});

test("an application whose answer was lost isn't sent twice", async ({ page, city, open }) => {
  await open(applying);
  await fill(page);
  // The office has just rejected an earlier application, which must not count as this one.
  city.faults.push({ path: SENT, status: 500, times: 1 });
  Object.assign(city.people.find(applying.as)?.person ?? {}, { last_card_state: 5 });
  await press(page, "ZŁÓŻ WNIOSEK");
  await expect(said(page, /^Nie można złożyć wniosku/)).toBeVisible();
  await press(page, "OK");
  city.faults = [{ path: SENT, answerLost: true, times: 1 }];
  await press(page, "ZŁÓŻ WNIOSEK");
  await expect.poll(() => city.received(SENT).length).toBe(2);
  city.faults.push({ path: "/api/cards/person", status: 500, times: 1 });
  await page.clock.runFor(31_000);
  await expect(said(page, /mogły mimo to dotrzeć/)).toBeVisible();
  await press(page, "OK");
  await press(page, "ZŁÓŻ WNIOSEK");
  await expect(thanks(page)).toBeVisible();
  expect(city.received(SENT)).toHaveLength(2);
});

test("an application in doubt can be read, but not changed, until the city says what it has", async ({
  page,
  city,
  context,
  open,
}) => {
  await open(applying);
  await fill(page);
  city.faults = [SENT, "/api/cards/person"].map((path) => ({ path, status: 500 }));
  await press(page, "ZŁÓŻ WNIOSEK");
  await expect(said(page, /mogły mimo to dotrzeć/)).toBeVisible();
  await press(page, "OK");
  await page.keyboard.press("Escape");
  await expect(page.getByRole("status").getByText(/^Nie wiadomo jeszcze/)).toBeVisible();
  const registered = page.getByRole("checkbox", { name: /^Jestem zameldowany/ });
  await expect(registered).toBeDisabled();
  await press(page, "DALEJ");
  await expect(said(page, /mogły mimo to dotrzeć/)).toBeVisible();
  await press(page, "OK");

  // As soon as the network is back, the city says that it has nothing.
  await context.setOffline(true);
  city.faults = [];
  await context.setOffline(false);
  await expect(said(page, /nie dotarły/)).toBeVisible();
  await press(page, "OK");
  await registered.click();
  await press(page, "DALEJ");
  await press(page, "ZŁÓŻ WNIOSEK");
  await expect(thanks(page)).toBeVisible();
  expect(city.received(SENT).map(({ body }) => body?.reason4)).toEqual(["false", "true"]);
});

test('an application answered with the text "0" isn\'t called accepted', async ({ page, city, open }) => {
  await open(applying);
  await fill(page);
  city.faults = [{ path: SENT, status: 200, body: { status: "0" }, times: 1 }];
  await press(page, "ZŁÓŻ WNIOSEK");
  await expect(said(page, /^Wystąpił błąd podczas składania wniosku/)).toBeVisible();
  await expect(thanks(page)).toHaveCount(0);
});

test("if the session ends on the way, nothing is sent", async ({ page, city, open }) => {
  await open(applying);
  await fill(page);
  city.people.endSessions();
  await press(page, "ZŁÓŻ WNIOSEK");
  await expect(page.getByRole("alertdialog")).toContainText("Wylogowano");
  expect(city.received("/api/cards/agreement")).toHaveLength(1);
  expect(city.received(SENT)).toHaveLength(0);
});

test("each member of the household has an application of their own", async ({ page, city, open }) => {
  await open({ as: "anna@morvik.example", pin: "2468" });
  const applyFor = (member?: object) =>
    page.evaluate((parameters) => window.phone?.open?.("CardSubmitRequest", parameters), member);
  await applyFor();
  await fill(page);

  const maja = { third_person: 1, person_id: 1004 };
  await applyFor(maja);
  await page.getByRole("checkbox", { name: /dla dzieci i młodzieży/ }).click();
  await fill(page);
  await stumble(page, SENT);
  await press(page, "ZŁÓŻ WNIOSEK");
  await expect(thanks(page)).toBeVisible();
  expect(city.received(SENT)[0]?.body).toMatchObject({ person_id: "1004", program5: "1" });
  expect(city.received("/api/cards/agreement")).toHaveLength(0);

  // The form that was sent is empty again, the other one isn't.
  await applyFor(maja);
  await expect(page.getByRole("checkbox", { name: /dla dzieci i młodzieży/ })).not.toBeChecked();
  await applyFor();
  await expect(page.getByRole("img", { name: "Podgląd zdjęcia" })).toBeVisible();
});

test("a begun application outlives the app, while its rules are read and after it was left", async ({
  page,
  city,
  open,
}) => {
  await open(applying);
  const family = page.getByRole("checkbox", { name: "Karty Morvik Rodzinna" });
  await family.click();
  await page.getByRole("button", { name: "Czytaj: Karty Morvik Rodzinna" }).click();
  await expect(family).toHaveCount(0);
  await endApp(page, city.url);
  await expect(family).toBeChecked();
  await page.evaluate(() => window.phone?.open?.("Main"));
  await expect(dashboard(page)).toBeVisible();
  await endApp(page, city.url);
  await expect(dashboard(page)).toBeVisible();
  await page.evaluate(() => window.phone?.open?.("CardSubmitRequest"));
  await expect(family).toBeChecked();
});

test("an application that was being sent when Android ended the app isn't sent twice", async ({
  page,
  city,
  open,
}) => {
  await open(applying);
  await fill(page);
  city.faults = [{ path: SENT, answerLost: true, times: 1 }];
  await press(page, "ZŁÓŻ WNIOSEK");
  await expect.poll(() => city.received(SENT).length).toBe(1);
  await endApp(page, city.url);
  await expect(page.getByRole("alertdialog")).toContainText(/Wniosek o kartę.*mogły mimo to dotrzeć/s);
  await press(page, "OK");
  await expect(thanks(page)).toBeVisible();
  expect(city.received(SENT)).toHaveLength(1);
});

test("a guest signs in and applies", async ({ page, open }) => {
  await open({ at: "/?open=CardSubmitRequest" });
  await press(page, "PROSZĘ SIĘ ZALOGOWAĆ");
  await page.getByLabel("Adres e-mail *").fill("piotr@morvik.example");
  await page.getByLabel("Hasło *", { exact: true }).fill("Latarnia7");
  await press(page, "LOGOWANIE");
  await expect(page.getByText("Złóż wniosek o kartę mieszkańca")).toBeVisible();
});
