import type { Page } from "@playwright/test";
import { endApp, expect, leaveFor, settled, stumble, test } from "./city";

const field = (page: Page, label: string) => page.getByLabel(label, { exact: true });
const title = (page: Page, name: string) => page.getByRole("heading", { name, exact: true });
const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true }).last();

async function fill(page: Page, texts: Record<string, string>) {
  for (const [label, text] of Object.entries(texts)) await field(page, label).fill(text);
}

/** A button acts a second after the tap. */
async function tap(page: Page, name = "DALEJ") {
  await button(page, name).click();
  await page.clock.runFor(1000);
}

/** Reads a message and closes it. */
async function closeMessage(page: Page, text: string | RegExp) {
  await expect(page.getByRole("alertdialog").getByText(text)).toBeVisible();
  await page.getByRole("alertdialog").getByRole("button", { name: "OK" }).click();
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
}

const ewa = { "Imię *": "Ewa", "Nazwisko *": "Lis", "PESEL *": "91072300462" };
const ewasLogin = {
  "Adres e-mail *": "ewa@morvik.example",
  "Powtórz adres e-mail *": "ewa@morvik.example",
  "Hasło *": "Latarnia7!",
  "Powtórz hasło *": "Latarnia7!",
};
const ewasHome = {
  // A phone fills in the whole address: the numbers are moved to their own fields.
  "Ulica *": "Rybacka 3/12",
  "Kod pocztowy *": "81034",
  "Miasto *": "Morvik",
  "Nr telefonu *": "601 602 603",
};
const ewaAsSent = {
  firstname: "Ewa",
  lastname: "Lis",
  pesel: "91072300462",
  phone: "601 602 603",
  address_street: "Rybacka",
  address_nr: "3",
  address_apartment_nr: "12",
  address_postcode: "81-034",
  address_city: "Morvik",
  email: "ewa@morvik.example",
  password: "Latarnia7!",
  repeat_password: "Latarnia7!",
};

async function begin(page: Page, type: string) {
  await button(page, type).click();
  await tap(page);
}

/** The address, no interests, and all agreements. */
async function enterHomeAndAgree(page: Page) {
  await fill(page, ewasHome);
  await tap(page);
  await expect(title(page, "Zainteresowania")).toBeVisible();
  await tap(page);
  await page.getByRole("checkbox", { name: "Zaznacz wszystkie zgody" }).click();
}

/** Fills in everything from the personal data to the agreements. */
async function enterEwa(page: Page) {
  await fill(page, ewa);
  await tap(page);
  await fill(page, ewasLogin);
  await tap(page);
  await enterHomeAndAgree(page);
}

async function signIn(page: Page, email: string, password: string) {
  await fill(page, { "Adres e-mail *": email, "Hasło *": password });
  await tap(page, "LOGOWANIE");
}

test.beforeEach(({ page }) => page.clock.install());

test("one person registers and signs in", async ({ page, city, open }) => {
  await open({ at: "/?open=RegisterWithPersons" });
  await begin(page, "Konto indywidualne");
  await tap(page);
  await expect(page.getByText("Wprowadź imię.")).toBeVisible();
  expect(city.received("/api/users/checkmulti")).toHaveLength(0);

  // A long error shows in a message too, a short one only under its field.
  await fill(page, { ...ewa, "PESEL *": "91072300463" });
  await tap(page);
  await closeMessage(page, "Podany numer pesel jest nieprawidłowy");
  await fill(page, ewa);
  await tap(page);
  await fill(page, ewasLogin);
  await tap(page);
  await fill(page, { ...ewasHome, "Nr telefonu *": "600100200" });
  await tap(page);
  await expect(page.getByText("Telefon jest już używany")).toBeVisible();
  await fill(page, ewasHome);
  await tap(page);

  await page.getByRole("switch", { name: "Edukacja" }).click();
  await page.getByRole("switch", { name: "Gastronomia" }).click();
  await tap(page);
  await closeMessage(page, /zaznacz też zgodę na otrzymywanie informacji/);
  await page.getByRole("checkbox").click();
  await tap(page);
  await page.getByRole("checkbox", { name: "Akceptacja regulaminu" }).click();
  for (const [row, text] of [
    ["Akceptacja regulaminu", "Regulamin Karty Mieszkańca"],
    ["Wyrażam zgodę na przetwarzanie moich danych osobowych", "Informacja o przetwarzaniu danych osobowych"],
  ] as const) {
    await button(page, `Otwórz: ${row}`).click();
    await expect(title(page, text)).toBeVisible();
    await button(page, "WRÓĆ").click();
    await expect(title(page, text)).toHaveCount(0);
  }
  await page.getByRole("checkbox", { name: /Wyrażam zgodę/ }).click();
  await tap(page);
  await expect(title(page, "Dziękujemy za rejestrację")).toBeVisible();
  const sent = city.received("/api/users/register");
  expect(sent).toHaveLength(1);
  expect(sent[0]?.body).toMatchObject({
    ...ewaAsSent,
    interests: "6,12",
    all_acceptances: "0",
    acceptance1: "1",
  });

  await tap(page, "ZALOGUJ SIĘ");
  await signIn(page, "ewa@morvik.example", "Latarnia7!");
  await expect.poll(() => city.received("/api/cards/person").length).toBeGreaterThan(0);
});

test("a household registers at once, with the latest address", async ({ page, city, open }) => {
  await open({ at: "/?open=RegisterWithPersons" });
  await begin(page, "Konto rodzinne");
  await enterEwa(page);
  await tap(page);
  await button(page, "Dodać").click();
  await button(page, "Dodać").click();
  for (const declaration of await page.getByRole("checkbox").all()) await declaration.click();
  await tap(page);

  await expect(title(page, "Dorosła osoba 1")).toBeVisible();
  await fill(page, { ...ewa, "Imię *": "Adam" });
  await tap(page);
  await expect(page.getByText("Podany numer PESEL został już wprowadzony przy dorosłym nr 1")).toBeVisible();
  await fill(page, { "PESEL *": "89021433532" });
  await tap(page);
  await fill(page, {
    "Adres e-mail *": "adam@morvik.example",
    "Powtórz adres e-mail *": "adam@morvik.example",
  });
  await tap(page);
  await page.getByRole("checkbox", { name: "Dane adresowe takie same jak moje" }).click();
  await expect(field(page, "Ulica *")).toHaveValue("Rybacka");
  await expect(field(page, "Ulica *")).not.toBeEditable();
  await fill(page, { "Nr telefonu *": "605602603" });
  await tap(page);
  await expect(title(page, "Zainteresowania")).toBeVisible();

  // Seven pages back to change the address, and forward again with everything that was entered.
  for (let step = 10; step > 3; step--) await page.getByRole("button", { name: "Wróć" }).last().click();
  await fill(page, { "Ulica *": "Bursztynowa" });
  for (const heading of ["Zainteresowania", "Zgody", "Wybierz liczbę dorosłych", "Dane osobowe"]) {
    await tap(page);
    await expect(title(page, heading)).toBeVisible();
  }
  await expect(field(page, "Imię *")).toHaveValue("Adam");
  await tap(page);
  await expect(field(page, "Adres e-mail *")).toHaveValue("adam@morvik.example");
  await tap(page);
  await expect(field(page, "Ulica *")).toHaveValue("Bursztynowa");
  await tap(page);
  await expect(title(page, "Zainteresowania")).toBeVisible();
  await tap(page);

  await expect(title(page, "Dorosła osoba 2")).toBeVisible();
  await expect(field(page, "Imię *")).toHaveValue("");
  await page.getByRole("checkbox", { name: "Jest obcokrajowcem" }).click();
  await fill(page, { "Imię *": "Iryna", "Nazwisko *": "Bondar", "Numer dokumentu tożsamości *": "FE123456" });
  await tap(page);
  await fill(page, {
    "Adres e-mail *": "iryna@morvik.example",
    "Powtórz adres e-mail *": "iryna@morvik.example",
  });
  await tap(page);
  await fill(page, { ...ewasHome, "Nr domu *": "7", "Nr telefonu *": "+48 (606) 602-603" });
  await tap(page);
  await expect(title(page, "Zainteresowania")).toBeVisible();
  await tap(page);

  await button(page, "Dodać").click();
  await fill(page, { "Imię *": "Lena", "Nazwisko *": "Lis", "PESEL *": "08211516624" });
  await fill(page, { "Nr telefonu": "607602603" });
  await button(page, "Dodać").click();
  const second = (label: string) => field(page, label).nth(1);
  await second("Imię *").fill("Jan");
  await second("Nazwisko *").fill("Lis");
  await second("PESEL *").fill("08211516624");
  // A child removed by mistake comes back as entered.
  await button(page, "Usuń").click();
  await expect(second("Imię *")).toHaveCount(0);
  await button(page, "Dodać").click();
  await expect(second("Imię *")).toHaveValue("Jan");
  await tap(page);
  await closeMessage(page, /Formularz zawiera błędy/);
  await expect(page.getByText("Podany numer PESEL został już wprowadzony przy dziecku nr 1.")).toBeVisible();
  await second("PESEL *").fill("14230801355");
  await tap(page);
  await expect(title(page, "Dziękujemy za rejestrację")).toBeVisible();

  const sent = city.received("/api/users/register/family");
  expect(sent).toHaveLength(1);
  const household = JSON.parse(String(sent[0]?.body?.packed));
  const { password, repeat_password, ...ewaAtHome } = { ...ewaAsSent, address_street: "Bursztynowa" };
  expect(household).toMatchObject({
    AdultForm_1: { ...ewaAtHome, password },
    AdultForm_2: {
      ...ewaAtHome,
      firstname: "Adam",
      pesel: "89021433532",
      phone: "605602603",
      email: "adam@morvik.example",
    },
    AdultForm_3: {
      firstname: "Iryna",
      pesel: "",
      document: "FE123456",
      address_street: "Rybacka",
      address_nr: "7",
    },
    ChildrenForm_1: { firstname: "Lena", phone: "607602603", need_account: 0 },
    ChildrenForm_2: { firstname: "Jan", pesel: "14230801355", phone: "" },
  });
  expect(Object.keys(household)).toHaveLength(5);
  // The back button doesn't lead back to the pages of a household that is registered.
  await page.keyboard.press("Escape");
  await signIn(page, "ewa@morvik.example", "Latarnia7!");
  await expect.poll(() => city.received("/api/cards/person").length).toBeGreaterThan(0);
});

test("an account without a person is completed", async ({ page, city, open }) => {
  await open({ at: "/?open=Login" });
  await signIn(page, "ivan@morvik.example", "Latarnia7");
  await fill(page, ewa);
  await tap(page);
  await expect(page.getByText(/Masz już konto/)).toBeVisible();
  await tap(page);
  await enterHomeAndAgree(page);
  await tap(page);
  await expect(button(page, "LOGOWANIE")).toBeVisible();
  const sent = city.received("/api/users/register");
  expect(sent).toHaveLength(1);
  expect(sent[0]?.body).toMatchObject({
    ...ewaAsSent,
    email: "",
    password: "",
    repeat_password: "",
    need_add_person: "1",
    need_add_person_email: "ivan@morvik.example",
    need_add_person_password: "Latarnia7",
    auth: "true",
  });
  await signIn(page, "ivan@morvik.example", "Latarnia7");
  await expect.poll(() => city.received("/api/cards/person").length).toBeGreaterThan(0);
});

test("a signed-in account without a person is completed, and goes on to the PIN", async ({
  page,
  city,
  open,
}) => {
  await open({ as: "olena@morvik.example" });
  await fill(page, ewa);
  // A moment in another app doesn't close the form.
  await leaveFor(page, 5000);
  await tap(page);
  await tap(page);
  await enterHomeAndAgree(page);
  city.faults = [
    { path: "/api/users/register", status: 500, body: { message: { content: "Przerwa techniczna" } } },
  ];
  await tap(page);
  await closeMessage(page, "Przerwa techniczna");
  const { body, authorization } = city.received("/api/users/register")[0] ?? {};
  expect(authorization).toMatch(/^Bearer ./);
  expect(body).toMatchObject({ firstname: "Ewa", need_add_person: "1" });
  expect(body).not.toHaveProperty("need_add_person_email");
  city.faults = [];
  await tap(page);
  await expect(title(page, "Ustawienia blokady PIN")).toBeVisible();
});

test("a signed-in person who looks at another app meanwhile goes on with this one", async ({
  page,
  city,
  open,
}) => {
  await open({ as: "olena@morvik.example" });
  await fill(page, ewa);
  await tap(page);
  await tap(page);
  await enterHomeAndAgree(page);
  const answer = city.hold("/api/users/register");
  await tap(page);
  await leaveFor(page, 5000, async () => {
    answer();
    await settled(page);
  });
  await closeMessage(page, /Twoje konto zostało utworzone/);
  await expect(title(page, "Ustawienia blokady PIN")).toBeVisible();
  await expect(title(page, "Dziękujemy za rejestrację")).toHaveCount(0);
});

test("a signed-in account without a person can sign out instead", async ({ page, city, open }) => {
  await open({ as: "olena@morvik.example" });
  await fill(page, ewa);
  await button(page, "Wróć").click();
  await button(page, "Potwierdzać").click();
  await expect(button(page, "LOGOWANIE")).toBeVisible();
  expect(city.received("/api/logout")).toHaveLength(1);
  // The next registration on this phone is empty.
  await tap(page, "REJESTRACJA");
  await expect(title(page, "Wybierz typ konta")).toBeVisible();
});

test("who doesn't complete the account gets back to the screen with the sign-in", async ({ page, open }) => {
  await open({ at: "/?open=Cards" });
  await signIn(page, "ivan@morvik.example", "Latarnia7");
  await fill(page, ewa);
  await button(page, "Wróć").click();
  await button(page, "Potwierdzać").click();
  await button(page, "Zamknij").click();
  await expect(page.getByRole("tab", { name: "Moja karta" })).toBeVisible();
});

test("a double tap skips no page, and a registration that the city refuses can be sent again", async ({
  page,
  city,
  open,
}) => {
  await open({ at: "/?open=RegisterWithPersons" });
  await begin(page, "Konto indywidualne");
  await enterEwa(page);
  // Going back during a check ends it, and its result shows no message.
  const back = () => page.getByRole("button", { name: "Wróć" }).last().click();
  await back();
  await back();
  const answer = city.hold("/api/users/checkmulti");
  await tap(page);
  await expect(field(page, "Ulica *")).not.toBeEditable();
  await back();
  await expect(title(page, "Dane do logowania")).toBeVisible();
  answer();
  await settled(page);
  await tap(page);
  await expect(field(page, "Ulica *")).toHaveValue("Rybacka");
  await tap(page);
  // Back at the interests, two taps lead to the next page and no further.
  await expect(title(page, "Zainteresowania")).toBeVisible();
  await button(page, "DALEJ").dblclick();
  await page.clock.runFor(2000);
  await expect(title(page, "Zgody")).toBeVisible();

  city.faults = [
    {
      path: "/api/users/register",
      status: 400,
      body: { message: { content: { password: ["Hasło jest zbyt proste"] } } },
      times: 1,
    },
  ];
  await tap(page);
  await expect(page.getByRole("alertdialog").getByText("Hasło jest zbyt proste")).toBeVisible();
  // The phone's back button closes the message, and the page works on.
  await page.keyboard.press("Escape");
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
  await expect(page.getByText("Hasło jest zbyt proste")).toBeVisible();
  await tap(page);
  await expect(title(page, "Zgody")).toBeVisible();

  city.faults = [{ path: "/api/users/register", delay: 1000 }];
  await button(page, "DALEJ").dblclick();
  await page.clock.runFor(1000);
  // After the form was left, the message shows on the other screen.
  await page.keyboard.press("Escape");
  await closeMessage(page, "Twoje konto zostało utworzone.");
  expect(city.received("/api/users/register")).toHaveLength(2);
});

test("a registration goes on after Android has ended the app, without its passwords", async ({
  page,
  city,
  open,
}) => {
  await open({ at: "/?open=RegisterWithPersons" });
  await begin(page, "Konto indywidualne");
  // Keyboards that complete words put a blank behind them.
  await fill(page, { "Imię *": "Ewa ", "Nazwisko *": "Lis ", "PESEL *": "91072300462 " });
  await tap(page);
  await fill(page, ewasLogin);
  await tap(page);
  await fill(page, ewasHome);
  await leaveFor(page, 1000, async () => {
    await expect.poll(() => page.evaluate(() => localStorage.getItem("file:drafts"))).toBeTruthy();
    await page.goto(city.url);
  });
  await expect(field(page, "Powtórz adres e-mail *")).toHaveValue("ewa@morvik.example");
  await expect(field(page, "Hasło *")).toHaveValue("");
  await fill(page, ewasLogin);
  await tap(page);
  await expect(field(page, "Miasto *")).toHaveValue("Morvik");
  await tap(page);
  await expect(title(page, "Zainteresowania")).toBeVisible();
  await tap(page);
  await page.getByRole("checkbox", { name: "Zaznacz wszystkie zgody" }).click();
  await tap(page);
  await expect(title(page, "Dziękujemy za rejestrację")).toBeVisible();
  expect(city.received("/api/users/register")[0]?.body).toMatchObject(ewaAsSent);
});

test("a field stays in sight when the keyboard leaves little room", async ({ page, open }) => {
  await open({ at: "/?open=RegisterWithPersons" });
  await begin(page, "Konto indywidualne");
  await field(page, "PESEL *").click();
  await page.setViewportSize({ width: 360, height: 370 });
  await expect(field(page, "PESEL *")).toBeInViewport({ ratio: 0.99 });
});

test("a household that is refused leads to the pages with errors, and back", async ({ page, city, open }) => {
  await open({ at: "/?open=RegisterWithPersons" });
  await begin(page, "Konto rodzinne");
  await enterEwa(page);
  await tap(page);
  for (const declaration of await page.getByRole("checkbox").all()) await declaration.click();
  await tap(page);
  await button(page, "Dodać").click();
  await fill(page, { "Imię *": "Lena", "Nazwisko *": "Lis", "PESEL *": "14230801355" });
  const content = {
    AdultForm_1: { pesel: [["Osoba już istnieje"]], address_nr: [["Nie ma takiego domu"]] },
    ChildrenForm_1: { lastname: [["Nieprawidłowe dane."]] },
  };
  city.faults = [
    { path: "/api/users/register/family", status: 400, times: 1, body: { message: { content } } },
  ];
  await tap(page);
  await closeMessage(page, /Osoba już istnieje/);
  await expect(title(page, "Dane osobowe")).toBeVisible();
  await expect(page.getByText("Osoba już istnieje")).toBeVisible();
  await fill(page, { "PESEL *": "89021433532" });
  await tap(page);
  await expect(page.getByText("Nie ma takiego domu")).toBeVisible();
  await fill(page, { "Nr domu *": "5" });
  await tap(page);
  await expect(page.getByText("Nieprawidłowe dane.")).toBeVisible();
  await tap(page);
  await expect(title(page, "Dziękujemy za rejestrację")).toBeVisible();
  const [, sent] = city.received("/api/users/register/family");
  expect(JSON.parse(String(sent?.body?.packed))).toMatchObject({
    AdultForm_1: { pesel: "89021433532", address_nr: "5", password: "Latarnia7!" },
    ChildrenForm_1: { firstname: "Lena" },
  });
});

test("coming back to a registration that is being sent shows when it is done", async ({
  page,
  city,
  open,
}) => {
  await open({ at: "/?open=RegisterWithPersons" });
  await begin(page, "Konto indywidualne");
  await enterEwa(page);
  const answer = city.hold("/api/users/register");
  await tap(page);
  await page.keyboard.press("Escape");
  await page.evaluate(() => window.phone?.open?.("RegisterWithPersons"));
  await expect(title(page, "Zgody")).toBeVisible();
  answer();
  await expect(title(page, "Dziękujemy za rejestrację")).toBeVisible();
  await tap(page, "ZALOGUJ SIĘ");
  await expect(button(page, "LOGOWANIE")).toBeVisible();
  expect(city.received("/api/users/register")).toHaveLength(1);
});

for (const [who, gap] of [
  ["a person", "one answer"],
  ["a person", "two answers"],
  ["a household", "two answers"],
  ["a household", "what an error hid"],
] as const)
  test(`${who} is told of the registration, though ${gap} got lost`, async ({ page, city, open }) => {
    await open({ at: "/?open=RegisterWithPersons" });
    await begin(page, who === "a person" ? "Konto indywidualne" : "Konto rodzinne");
    await enterEwa(page);
    if (who === "a household") {
      await tap(page);
      for (const declaration of await page.getByRole("checkbox").all()) await declaration.click();
      await tap(page);
      await expect(title(page, "Wybierz liczbę dzieci")).toBeVisible();
    }
    const check = "/api/users/checkmulti";
    const checked = city.received(check).length;
    const register = `/api/users/register${who === "a person" ? "" : "/family"}`;
    if (gap === "what an error hid") await stumble(page, register);
    else city.faults = [{ path: register, answerLost: true, times: 1 }];
    if (gap === "two answers") city.faults.push({ path: check, silent: true, times: 1 });
    await tap(page);
    await expect.poll(() => city.received(register).length).toBe(1);
    // After an error the app asks at once, and that answer must not come too late.
    if (gap !== "what an error hid") await page.clock.runFor(30_000);
    await expect.poll(() => city.received(check).length).toBe(checked + 1);
    if (gap === "two answers") {
      await page.clock.runFor(30_000);
      await closeMessage(page, /mogły mimo to dotrzeć/);
      await tap(page);
    }
    await expect(title(page, "Dziękujemy za rejestrację")).toBeVisible();
  });

for (const canLook of [true, false])
  test(`after the end of the app, a registration in doubt ${canLook ? "is found" : "leads to the sign-in"}`, async ({
    page,
    city,
    open,
  }) => {
    await open({ at: "/?open=RegisterWithPersons" });
    await begin(page, "Konto indywidualne");
    await enterEwa(page);
    await stumble(page, "/api/users/register");
    const silent = { path: "/api/users/checkmulti", status: 500 };
    city.faults = [silent];
    await tap(page);
    await closeMessage(page, /mogły mimo to dotrzeć/);
    if (canLook) city.faults = [];
    await endApp(page, city.url, "");
    if (canLook) await expect(title(page, "Dziękujemy za rejestrację")).toBeVisible();
    else {
      const question = page.getByRole("alertdialog");
      await expect(question).toContainText("konto mogło już powstać");
      await question.getByRole("button", { name: "Potwierdzać" }).click();
      await expect(button(page, "LOGOWANIE")).toBeVisible();
    }
    expect(city.received("/api/users/register")).toHaveLength(1);
  });
