import type { Page } from "@playwright/test";
import { expect, press, settled, stumble, test } from "./city";

const adding = { as: "piotr@morvik.example", stored: { PIN: "" }, at: "/?open=CardSubmitPerson" };
const INVITED = "/api/cards/welcomeadult";
const REGISTERED = "/api/users/register/family/members";

const title = (page: Page, name: string) => page.getByRole("heading", { name, exact: true });
const said = (page: Page, text: string | RegExp) => page.getByRole("alertdialog").getByText(text);
const kind = (page: Page, name: string) => page.getByRole("radio", { name }).click();
const next = (page: Page) => press(page, "DALEJ");

async function fill(page: Page, texts: Record<string, string>) {
  for (const [label, text] of Object.entries(texts)) await page.getByLabel(label, { exact: true }).fill(text);
}

async function declare(page: Page) {
  await next(page);
  for (const declaration of await page.getByRole("checkbox").all()) await declaration.click();
  await next(page);
}

test.beforeEach(({ page }) => page.clock.install());

test("a partner with an account is invited", async ({ page, city, open }) => {
  await open(adding);
  await kind(page, "kobieta");
  await kind(page, "Przyłącz istniejące konto");
  await next(page);
  await press(page, "PRZYŁĄCZ");
  await expect(said(page, "Wprowadź poprawny adres e-mail.")).toBeVisible();
  await press(page, "OK");
  await fill(page, { "Adres e-mail *": "nobody@morvik.example" });
  await press(page, "PRZYŁĄCZ");
  await expect(said(page, "Nie znaleziono konta o podanym adresie")).toBeVisible();
  await page.keyboard.press("Escape");
  await fill(page, { "Adres e-mail *": "anna@morvik.example" });
  city.faults.push({ path: INVITED, answerLost: true, times: 1 });
  await press(page, "PRZYŁĄCZ", 2);
  await expect.poll(() => city.people.letters.length).toBe(1);
  city.faults.push({ path: "/api/cards/familymembers", status: 500 });
  await page.clock.runFor(31_000);
  await expect(said(page, /mogły mimo to dotrzeć/)).toBeVisible();
  await press(page, "OK");
  city.faults = [];
  await press(page, "PRZYŁĄCZ");
  await expect(title(page, "Dziękujemy!")).toBeVisible();
  expect(city.people.letters.map(({ to }) => to)).toEqual(["anna@morvik.example"]);
  await page.keyboard.press("Escape");
  await expect(page.getByLabel("Adres e-mail *")).toHaveValue("anna@morvik.example");
});

test("a grandmother gets an account", async ({ page, city, open }) => {
  Object.assign(city.people.find(adding.as)?.person ?? {}, { address_nr: 3 });
  await open(adding);
  await kind(page, "kobieta");
  await next(page);
  await next(page);
  await expect(said(page, /^Aby kontynuować/)).toBeVisible();
  await press(page, "OK");
  for (const declaration of await page.getByRole("checkbox").all()) await declaration.click();
  await next(page);
  await fill(page, { "Imię *": "Irena", "Nazwisko *": "Maj", "PESEL *": "79110345718" });
  await next(page);
  await expect(page.getByText("Osoba już istnieje")).toBeVisible();
  await fill(page, { "PESEL *": "52031507669" });
  // Going back during a check ends it, and its failure shows no message.
  city.faults = [{ path: "/api/users/checkmulti", status: 500, delay: 300 }];
  await next(page);
  await page.getByRole("button", { name: "Wróć" }).last().click();
  await expect(title(page, "Oświadczenia")).toBeVisible();
  await settled(page);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
  await next(page);
  city.faults = [{ path: "/api/users/checkmulti", status: 404, times: 1 }];
  await next(page);
  await expect(said(page, /^Nie można zweryfikować numeru PESEL/)).toBeVisible();
  await press(page, "OK");
  await next(page);
  await fill(page, {
    "Adres e-mail *": "irena@morvik.example",
    "Powtórz adres e-mail *": "iren@morvik.example",
  });
  await next(page);
  await expect(page.getByText("Nieprawidłowe powtórzenie E-mail.")).toBeVisible();
  // Keyboards that complete words put a blank behind them.
  await fill(page, { "Powtórz adres e-mail *": "irena@morvik.example " });
  await fill(page, { "Adres e-mail *": "irena@morvik.example " });
  await next(page);
  await page.getByRole("checkbox", { name: "Dane adresowe takie same jak moje" }).click();
  await expect(page.getByLabel("Ulica *")).toHaveValue("Rybacka");
  await fill(page, { "Nr telefonu *": "607 602 603" });
  await next(page);
  await page.getByRole("switch", { name: "Edukacja" }).click();
  await next(page);
  await expect(said(page, /zaznacz też zgodę na otrzymywanie informacji/)).toBeVisible();
  await press(page, "OK");
  await page.getByRole("checkbox").click();
  await press(page, "DALEJ", 2);
  await expect(title(page, "Dziękujemy!")).toBeVisible();

  const sent = city.received(REGISTERED);
  expect(sent).toHaveLength(1);
  expect(JSON.parse(String(sent[0]?.body?.packed))).toEqual({
    AdultForm_1: {
      firstname: "Irena",
      lastname: "Maj",
      pesel: "52031507669",
      document: "",
      is_foreigner: 0,
      phone: "607 602 603",
      address_street: "Rybacka",
      address_nr: "3",
      address_apartment_nr: "",
      address_postcode: "81-034",
      address_city: "Morvik",
      email: "irena@morvik.example",
      interests: "12",
      all_acceptances: 0,
      acceptance1: 1,
      acceptance2: 1,
      acceptance_interests: 1,
    },
  });
  // The next form contains nothing about this person.
  await page.keyboard.press("Escape");
  await kind(page, "kobieta");
  await next(page);
  await expect(page.getByRole("checkbox", { checked: true })).toHaveCount(0);
});

test("a child whose registration is in doubt is found when the form opens again", async ({
  page,
  city,
  open,
}) => {
  await open(adding);
  await kind(page, "córka");
  await declare(page);
  await fill(page, { "Imię *": "Lena", "Nazwisko *": "Maj", "PESEL *": "08211516624" });
  await next(page);
  await stumble(page, REGISTERED);
  city.faults = [{ path: "/api/cards/familymembers", status: 500 }];
  await next(page);
  await expect(said(page, /mogły mimo to dotrzeć/)).toBeVisible();
  await press(page, "OK");
  // Nobody else can be entered over her: they would be taken for registered.
  await page.keyboard.press("Escape");
  await expect(page.getByLabel("Imię *")).toHaveValue("Lena");
  await expect(page.getByLabel("Imię *")).not.toBeEditable();
  await page.evaluate(() => window.phone?.open?.("Main"));
  city.faults = [];
  await page.evaluate(() => window.phone?.open?.("CardSubmitPerson"));
  await expect(title(page, "Dziękujemy!")).toBeVisible();
  expect(city.received(REGISTERED)).toHaveLength(1);
});

test("who can't wait until the city tells what it has, decides, and can enter the next child", async ({
  page,
  city,
  open,
}) => {
  await open(adding);
  await kind(page, "córka");
  await declare(page);
  await fill(page, { "Imię *": "Lena", "Nazwisko *": "Maj", "PESEL *": "08211516624" });
  await next(page);
  await stumble(page, REGISTERED);
  city.faults = [{ path: "/api/cards/familymembers", status: 500 }];
  await next(page);
  await expect(said(page, /mogły mimo to dotrzeć/)).toBeVisible();
  await press(page, "OK");
  // She may well have been registered.
  await next(page);
  await expect(said(page, /mogły mimo to dotrzeć/)).toBeVisible();
  await press(page, "ZMIEŃ I WYŚLIJ PONOWNIE");
  await expect(page.getByText(/^Nie wiadomo jeszcze/)).toHaveCount(0);
  await page.keyboard.press("Escape");
  await fill(page, { "Imię *": "Iga", "PESEL *": "10250306625" });
  await next(page);
  await next(page);
  await expect(title(page, "Dziękujemy!")).toBeVisible();
  const names = city.received(REGISTERED).map(({ body }) => JSON.stringify(body).match(/Lena|Iga/)?.[0]);
  expect(names).toEqual(["Lena", "Iga"]);
});

test("a child whose registration got lost isn't sent again without the password", async ({
  page,
  city,
  open,
}) => {
  await open(adding);
  await kind(page, "córka");
  await declare(page);
  await fill(page, { "Imię *": "Lena", "Nazwisko *": "Maj", "PESEL *": "08211516624" });
  await page.getByRole("checkbox", { name: /^Chcę aby moje dziecko/ }).click();
  const login = { "Adres e-mail *": "lena@morvik.example", "Powtórz adres e-mail *": "lena@morvik.example" };
  await fill(page, { ...login, "Hasło *": "Latarnia7!", "Powtórz hasło *": "Latarnia7!" });
  await next(page);
  await expect(title(page, "Zainteresowania")).toBeVisible();
  city.faults = [REGISTERED, "/api/cards/familymembers"].map((path) => ({ path, status: 500 }));
  await next(page);
  await expect(said(page, /mogły mimo to dotrzeć/)).toBeVisible();
  await press(page, "OK");
  await page.evaluate(() => window.phone?.open?.("Main"));
  city.faults = [];
  await page.evaluate(() => window.phone?.open?.("CardSubmitPerson"));
  await expect(said(page, /nie dotarły/)).toBeVisible();
  await press(page, "OK");
  await next(page);
  await expect(page.getByText("Wprowadź hasło.")).toBeVisible();
  expect(city.received(REGISTERED)).toHaveLength(1);
});

test("a child with a login, and one without", async ({ page, city, open }) => {
  await open(adding);
  await kind(page, "córka");
  await declare(page);
  await fill(page, { "Imię *": "Lena", "Nazwisko *": "Maj", "PESEL *": "08211516624" });
  await fill(page, { "Nr telefonu": "607602603" });
  await page.getByRole("checkbox", { name: /^Chcę aby moje dziecko/ }).click();
  const login = { "Adres e-mail *": "lena@morvik.example", "Powtórz adres e-mail *": "lena@morvik.example" };
  await fill(page, { ...login, "Hasło *": "latarnia", "Powtórz hasło *": "latarnia" });
  await next(page);
  await expect(said(page, /^Hasło jest zbyt słabe/)).toBeVisible();
  await press(page, "OK");
  await fill(page, { "Hasło *": "Latarnia7!", "Powtórz hasło *": "Latarnia7!" });
  await next(page);
  await expect(title(page, "Zainteresowania")).toBeVisible();

  // After leaving the form, everything but the password is still there.
  await page.evaluate(() => window.phone?.open?.("Main"));
  await page.evaluate(() => window.phone?.open?.("CardSubmitPerson"));
  await expect(page.getByLabel("Powtórz adres e-mail *")).toHaveValue("lena@morvik.example");
  await fill(page, { "Hasło *": "Latarnia7!", "Powtórz hasło *": "Latarnia7!" });
  await next(page);
  await stumble(page, REGISTERED);
  await next(page);
  await expect(title(page, "Dziękujemy!")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(title(page, "Dziękujemy!")).toHaveCount(0);

  await page.evaluate(() => window.phone?.open?.("CardSubmitPerson"));
  await kind(page, "syn");
  await declare(page);
  await page.getByRole("checkbox", { name: "Jest obcokrajowcem" }).click();
  await fill(page, { "Imię *": "Taras", "Nazwisko *": "Bondar", "Numer dokumentu tożsamości *": "FE123456" });
  await next(page);
  // The city has registered him, but the answer is lost: he must not be registered twice.
  city.faults = [
    { path: REGISTERED, answerLost: true },
    { path: "/api/cards/familymembers", status: 500, times: 1 },
  ];
  await next(page);
  await expect.poll(() => city.received(REGISTERED).length).toBe(2);
  await page.clock.runFor(31_000);
  await expect(said(page, /mogły mimo to dotrzeć/)).toBeVisible();
  await press(page, "OK");
  await next(page);
  await expect(title(page, "Dziękujemy!")).toBeVisible();
  const [lena, taras, ...more] = city
    .received(REGISTERED)
    .map(({ body }) => JSON.parse(String(body?.packed)).ChildrenForm_1);
  expect(more).toEqual([]);
  expect(lena).toMatchObject({
    phone: "607602603",
    need_account: 1,
    email: "lena@morvik.example",
    password: "Latarnia7!",
    repeat_password: "Latarnia7!",
    address_street: "Rybacka",
  });
  expect(taras).toMatchObject({
    pesel: "",
    document: "FE123456",
    is_foreigner: 1,
    need_account: 0,
    email: "",
  });
});
