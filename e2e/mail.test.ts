import type { Page } from "@playwright/test";
import type { City } from "../city/city";
import { expect, settled, stumble, test } from "./city";
import { linked, openChild, openSection } from "./school";

const ANNA = "anna@morvik.example";
const MESSAGES = "/register/2.0/Messages";

async function openMailbox(page: Page, city: City, open: (options: object) => Promise<void>) {
  await open({ as: ANNA, stored: linked(city, "Maja") });
  await openChild(page, "Maja");
  await openSection(page, "StudentMessages");
  await expect(message(page, "Zebranie z rodzicami")).toBeVisible();
}

const message = (page: Page, subject: string) => page.getByRole("button", { name: subject });
const answer = (page: Page, name: string) =>
  page.getByRole("alertdialog").getByRole("button", { name }).click();

test("a word typed on a slow network finds the messages with it, on whichever page they are", async ({
  page,
  city,
  open,
}) => {
  await openMailbox(page, city, open);
  city.faults = [{ path: MESSAGES, delay: 300 }];
  const search = page.getByRole("textbox", { name: "Znajdź wiadomość" });
  await search.pressSequentially("zebranie", { delay: 150 });
  await expect(message(page, "Materiały z angielskiego")).toHaveCount(0);
  await expect(message(page, "Zebranie z rodzicami")).toBeVisible();
  await search.fill("ubezpieczenia");
  await expect(message(page, "Ubezpieczenie uczniów")).toBeVisible();
  await expect(message(page, "Zebranie z rodzicami")).toHaveCount(0);
  await search.fill("hipopotam");
  await expect(page.getByText("Brak wiadomośći")).toBeVisible();
});

test("the way back closes what was opened last: a choice, then the filter", async ({ page, city, open }) => {
  await openMailbox(page, city, open);
  await page.getByRole("button", { name: "Filtr" }).click();
  await page.getByRole("button", { name: "Etykiety" }).click();
  const [label, apply] = [page.getByRole("checkbox", { name: "Ważne" }), page.getByText("ZASTOSUJ")];
  await expect(label).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(label).toHaveCount(0);
  await expect(apply).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(apply).toHaveCount(0);
  await expect(page.getByRole("tab", { name: "Kosz" })).toBeVisible();
});

test("a message that a search has found is deleted at once, and the search isn't done again", async ({
  page,
  city,
  open,
}) => {
  const box = city.register.mail.of(city.register.find("Maja"));
  const old = box.filter(({ Subject }) => Subject.includes("angielskiego"));
  for (let Id = 1; Id <= 50; Id++) box.push(...old.map((letter) => ({ ...letter, Id })));
  await openMailbox(page, city, open);
  await page.getByRole("tab", { name: "Kosz" }).click();
  await settled(page);
  await page.getByRole("tab", { name: "Odebrane" }).click();
  const search = page.getByRole("textbox", { name: "Znajdź wiadomość" });
  await search.fill("hipopotam");
  await expect(page.getByText("Brak wiadomośći")).toBeVisible();
  await search.fill("ubezpieczenia");
  await message(page, "Ubezpieczenie uczniów").click();
  await settled(page);
  const asked = () => city.received(MESSAGES).length;
  const before = asked();
  await page.getByRole("button", { name: "Usuń" }).click();
  await answer(page, "Potwierdzać");
  await answer(page, "OK");
  await expect(message(page, "Ubezpieczenie uczniów")).toHaveCount(0);
  await expect(page.getByText("Brak wiadomośći")).toBeVisible();
  await settled(page);
  expect(asked() - before).toBe(0);

  // The list hasn't grown by the search either: a renewal would load all of it.
  await search.fill("");
  await expect(message(page, "Zebranie z rodzicami")).toBeVisible();
  await settled(page);
  expect(asked() - before).toBeLessThan(5);
  await search.fill("ubezpieczenia");
  await page.getByRole("tab", { name: "Kosz" }).click();
  await expect(message(page, "Ubezpieczenie uczniów")).toBeVisible();
});

test("words are found in Polish while the translations don't come", async ({ page, city, open }) => {
  await openMailbox(page, city, open);
  city.faults = [{ path: "/api/translate", silent: true }];
  await page.evaluate(() => window.phone?.open?.("Languages"));
  await page.getByRole("radio", { name: "Українська" }).click();
  await page.keyboard.press("Escape");
  await page.getByRole("textbox", { name: "Знайти повідомлення" }).fill("ubezpieczenia");
  await expect(message(page, "Zebranie z rodzicami")).toHaveCount(0);
  await expect(message(page, "Ubezpieczenie uczniów")).toBeVisible();
});

test("a page that fails doesn't end the list: the rest loads when the user tries again", async ({
  page,
  city,
  open,
}) => {
  await openMailbox(page, city, open);
  city.faults = [{ path: MESSAGES, status: 503 }];
  await page.getByRole("textbox", { name: "Znajdź wiadomość" }).fill("latarnika");
  await expect(page.getByText("Nieznany błąd sieci podczas ładowania wiadomości.")).toBeVisible();
  await expect(page.getByText("Brak wiadomośći")).toHaveCount(0);
  city.faults = [];
  await page.getByRole("button", { name: "SPRÓBUJ PONOWNIE" }).click();
  await expect(message(page, "Lektura na przyszły miesiąc")).toBeVisible();
});

test("trying again leads to the register's login page if the login has expired", async ({
  page,
  city,
  open,
}) => {
  await open({ as: ANNA, stored: linked(city, "Maja") });
  await openChild(page, "Maja");
  await settled(page);
  city.register.expireTokens({ refreshTokensToo: true });
  await openSection(page, "StudentMessages");
  const login = page.waitForEvent("popup");
  await page.getByRole("button", { name: "SPRÓBUJ PONOWNIE" }).click();
  await (await login).getByRole("button", { name: "Anna Wilk, rodzic (Maja Wilk)" }).click();
  await expect(message(page, "Zebranie z rodzicami")).toContainText("Od: Kruk Joanna");
});

test("a message is read, its file opened and its labels changed; it goes to the trash and comes back", async ({
  page,
  city,
  open,
}) => {
  await openMailbox(page, city, open);
  const unread = page.getByRole("img", { name: "Nieprzeczytane" });
  await expect(unread).toHaveCount(2);
  await message(page, "Zebranie z rodzicami").click();
  await settled(page);
  // It still counts as read when the mailbox is opened again.
  await page.keyboard.press("Escape");
  await page.keyboard.press("Escape");
  await openSection(page, "StudentMessages");
  await expect(unread).toHaveCount(1);
  await message(page, "Zebranie z rodzicami").click();
  await expect(
    page.getByRole("link", { name: "https://www.morvik.example/szkola?zebranie=1" }),
  ).toBeVisible();

  // A file that doesn't come costs no waiting time.
  city.faults = [{ path: "/register/2.0/Messages/Attachments", status: 503 }];
  await page.getByRole("button", { name: "Porządek zebrania.pdf" }).click();
  await expect(page.getByRole("alertdialog")).toContainText("błąd sieci podczas ładowania plików szkoły");
  await answer(page, "OK");
  city.faults = [];
  const file = page.waitForEvent("popup");
  await page.getByRole("button", { name: "Porządek zebrania.pdf" }).click();
  await expect((await file).getByText("To jest plik „Porządek zebrania.pdf”.")).toBeVisible();
  await page.getByRole("button", { name: "Kalendarz roku.xlsx" }).click();
  await expect(page.getByRole("alertdialog")).toContainText(/Musisz poczekać \d+ sekund/);
  await answer(page, "OK");

  await page.getByRole("button", { name: "Dodaj etykietę" }).click();
  await page.getByRole("checkbox", { name: "Ważne" }).click();
  await page.getByRole("checkbox", { name: "Wycieczki" }).click();
  await page.keyboard.press("Escape");
  await expect(page.getByRole("checkbox")).toHaveCount(0);
  const [kept] = city.register.mail.of(city.register.find("Maja"));
  expect(kept?.Labels).toEqual([{ Id: 2 }]);

  await page.getByRole("button", { name: "Usuń" }).click();
  // The register's answer is lost, so the app looks up what has become of the message.
  await stumble(page, `${MESSAGES}/${kept?.Id}`);
  await answer(page, "Potwierdzać");
  await expect(page.getByRole("alertdialog")).toContainText("Wiadomość została skasowana");
  // The back button closes the message just as its own button does.
  await page.keyboard.press("Escape");
  await expect(unread).toHaveCount(1);
  await expect(message(page, "Zebranie z rodzicami")).toHaveCount(0);

  await settled(page);
  await page.getByRole("tab", { name: "Kosz" }).click();
  await message(page, "Zebranie z rodzicami").click();
  await page.getByRole("button", { name: "Przywróć" }).click();
  await answer(page, "Potwierdzać");
  await answer(page, "OK");
  await settled(page);
  await page.getByRole("tab", { name: "Odebrane" }).click();
  await expect(message(page, "Zebranie z rodzicami")).toContainText("Wycieczki");
});

test("chosen labels are also saved if the menu leads away from them", async ({ page, city, open }) => {
  await openMailbox(page, city, open);
  await message(page, "Zebranie z rodzicami").click();
  await page.getByRole("button", { name: "Dodaj etykietę" }).click();
  await page.getByRole("checkbox", { name: "Wycieczki" }).click();
  const [kept] = city.register.mail.of(city.register.find("Maja"));
  const before = kept?.Labels?.length ?? 0;
  await page.evaluate(() => window.phone?.open?.("Main"));
  await expect.poll(() => kept?.Labels?.length).toBe(before + 1);
});

const lettersSentBy = (city: City) =>
  city
    .received(MESSAGES)
    .filter(({ method }) => method === "POST")
    .map(({ body }) => body);

test("a letter to a teacher is sent once, and is in the list of sent ones", async ({ page, city, open }) => {
  await openMailbox(page, city, open);
  await page.getByRole("button", { name: "Napisz wiadomość" }).click();
  const send = page.getByRole("button", { name: "WYŚLIJ" });
  await page.getByRole("textbox", { name: "Temat" }).fill("Wyjazd na narty");
  await page.getByRole("textbox", { name: "Treść wiadomości" }).fill("Maja wróci do szkoły dopiero w środę.");
  await send.click();
  await expect(page.getByRole("alertdialog")).toContainText("Wybierz odbiorcę wiadomości");
  await answer(page, "OK");
  await page.getByRole("button", { name: "---" }).click();
  await page.getByRole("button", { name: "Wychowawca" }).click();
  await page.getByRole("checkbox", { name: "Kruk Joanna" }).click();
  await page.keyboard.press("Escape");
  await send.dblclick();
  await expect(page.getByRole("alertdialog")).toContainText("Wiadomość została wysłana");
  // The back button closes the message just as its own button does.
  await page.keyboard.press("Escape");
  await expect(message(page, "Wyjazd na narty")).toContainText("Do: Kruk Joanna");
  const teacher = expect.any(Number);
  expect(lettersSentBy(city)).toEqual([
    { subject: "Wyjazd na narty", body: "Maja wróci do szkoły dopiero w środę.", receivers: [teacher] },
  ]);
});

async function writeLetter(page: Page) {
  await page.getByRole("button", { name: "Napisz wiadomość" }).click();
  await page.getByRole("textbox", { name: "Temat" }).fill("Choroba");
  await page
    .getByRole("textbox", { name: "Treść wiadomości" })
    .fill("Córka jest dziś chora i zostaje w domu.");
  await page.getByRole("button", { name: "---" }).click();
  await page.getByRole("button", { name: "Wychowawca" }).click();
  await page.getByRole("checkbox", { name: "Kruk Joanna" }).click();
  await page.keyboard.press("Escape");
}

test("a letter that got lost can be sent again, though an earlier one said the same", async ({
  page,
  city,
  open,
}) => {
  await openMailbox(page, city, open);
  const send = page.getByRole("button", { name: "WYŚLIJ" });
  const box = () => city.register.mail.of(city.register.find("Maja"));
  const arrived = () => box().filter(({ Subject }) => Subject === '"Choroba"');
  await writeLetter(page);
  await send.click();
  await expect(page.getByRole("alertdialog")).toContainText("Wiadomość została wysłana");
  await answer(page, "OK");
  await writeLetter(page);
  city.faults = [{ path: MESSAGES, status: 500, times: 1 }];
  await send.click();
  await expect(page.getByRole("alertdialog")).toContainText("Wiadomość nie została wysłana");
  await answer(page, "OK");
  expect(arrived()).toHaveLength(1);
  await send.click();
  await expect(page.getByRole("alertdialog")).toContainText("Wiadomość została wysłana");
  expect(arrived()).toHaveLength(2);
});

test("a letter that can't be translated isn't sent, and stays in the form", async ({ page, city, open }) => {
  await openMailbox(page, city, open);
  await writeLetter(page);
  await page.evaluate(() => window.phone?.open?.("Languages"));
  await page.getByRole("radio", { name: "Українська" }).click();
  await page.keyboard.press("Escape");
  const send = page.getByRole("button", { name: "НАДІСЛАТИ" });
  city.faults = [{ path: "/api/translate", status: 500 }];
  await send.click();
  await expect(page.getByRole("alertdialog")).toContainText("Спробувати ще раз?");
  await answer(page, "Скасувати");
  await expect(page.getByRole("alertdialog")).toContainText("Повідомлення не надіслано");
  await answer(page, "OK");
  expect(lettersSentBy(city)).toEqual([]);
  city.faults = [];
  await send.click();
  await expect(page.getByRole("alertdialog")).toContainText("Повідомлення надіслано");
  expect(lettersSentBy(city)).toHaveLength(1);
});

test("a letter isn't sent once the question whether to discard it has come up", async ({
  page,
  city,
  open,
}) => {
  await page.clock.install();
  await openMailbox(page, city, open);
  await writeLetter(page);
  const send = page.getByRole("button", { name: "WYŚLIJ" });
  await send.click();
  await page.keyboard.press("Escape");
  await expect(page.getByRole("alertdialog")).toContainText("Czy na pewno");
  await page.clock.runFor(2000);
  await settled(page);
  expect(lettersSentBy(city)).toEqual([]);
  await page.keyboard.press("Escape");
  await page.clock.runFor(500);
  await send.click();
  await page.clock.runFor(300);
  await page.keyboard.press("Escape");
  await answer(page, "Potwierdzać");
  await page.clock.runFor(2000);
  await expect(send).toHaveCount(0);
  await settled(page);
  expect(lettersSentBy(city)).toEqual([]);
});

test("an answer that wasn't sent stays in the form, and one that has arrived isn't sent twice", async ({
  page,
  city,
  open,
}) => {
  await openMailbox(page, city, open);
  // A message without a subject can be answered too.
  const [answered] = city.register.mail.of(city.register.find("Maja"));
  Object.assign(answered ?? {}, { Subject: '""' });
  await message(page, "Zebranie z rodzicami").click();
  // It is also in the list beneath the message, and on the pupil's home page.
  await expect(page.getByText("Zebranie z rodzicami")).toHaveCount(2);
  await page.getByRole("button", { name: "Odpowiedz" }).click();
  const text = page.getByRole("textbox", { name: "Treść wiadomości" });
  await text.fill("Dziękuję, na pewno przyjdę w czwartek.");
  city.faults = [{ path: MESSAGES, status: 504, times: 1 }];
  await page.getByRole("button", { name: "WYŚLIJ" }).click();
  await expect(page.getByRole("alertdialog")).toContainText("Wiadomość nie została wysłana");
  await answer(page, "OK");
  await expect(text).toHaveValue("Dziękuję, na pewno przyjdę w czwartek.");
  await stumble(page, MESSAGES);
  await page.getByRole("button", { name: "WYŚLIJ" }).click();
  await expect(page.getByRole("alertdialog")).toContainText("Wiadomość została wysłana");
  await answer(page, "OK");
  // Beneath the form, the message is still open.
  await expect(page.getByRole("button", { name: "Odpowiedz" })).toBeVisible();
  await expect(page.getByRole("button", { name: "Odpowiedz" })).toBeFocused();
  const [, sent, ...others] = lettersSentBy(city);
  expect(others).toEqual([]);
  expect(sent).toMatchObject({ subject: "Re: ", originalMessageId: expect.any(Number) });
  expect(sent?.body).toMatch(/^Dziękuję, na pewno przyjdę w czwartek\.\n\n----\n\nSzanowni Państwo/);
});

test("if the form is left while an answer is being sent, a message says that it was sent, and nothing else opens", async ({
  page,
  city,
  open,
}) => {
  await openMailbox(page, city, open);
  await message(page, "Zebranie z rodzicami").click();
  await page.getByRole("button", { name: "Odpowiedz" }).click();
  await page.getByRole("textbox", { name: "Treść wiadomości" }).fill("Dziękuję, na pewno przyjdę.");
  await settled(page);
  const release = city.hold(MESSAGES);
  await page.getByRole("button", { name: "WYŚLIJ" }).click();
  await expect.poll(() => lettersSentBy(city)).toHaveLength(1);
  await page.keyboard.press("Escape");
  await page.keyboard.press("Escape");
  release();
  await expect(page.getByRole("alertdialog")).toContainText("Wiadomość została wysłana");
  await answer(page, "OK");
  await settled(page);
  await expect(page.getByRole("tab", { name: "Odebrane" })).toHaveAttribute("aria-selected", "true");
});

test("messages are filtered by label and day; a filter that isn't applied changes nothing", async ({
  page,
  city,
  open,
}) => {
  await openMailbox(page, city, open);
  const filter = page.getByRole("button", { name: "Filtruj" });
  await filter.click();
  await page.getByRole("button", { name: "---" }).first().click();
  await page.getByRole("checkbox", { name: "Do podpisu" }).click();
  await page.getByRole("button", { name: "POWRÓT" }).click();
  await page.getByRole("button", { name: "Zamknij filtry" }).click();
  await expect(message(page, "Zebranie z rodzicami")).toBeVisible();

  await filter.click();
  await page.getByRole("button", { name: "---" }).first().click();
  await page.getByRole("checkbox", { name: "Do podpisu" }).click();
  await page.keyboard.press("Escape");
  await page.getByRole("button", { name: "ZASTOSUJ" }).click();
  await expect(message(page, "Zgoda na zdjęcia klasowe")).toBeVisible();
  await expect(message(page, "Zebranie z rodzicami")).toHaveCount(0);
  await expect(page.getByRole("button", { name: "Filtruj (1)" })).toBeVisible();
  await filter.click();
  await page.getByRole("button", { name: "WYCZYŚĆ" }).click();
  await expect(message(page, "Zebranie z rodzicami")).toBeVisible();
});

test("a folder opens while another one is still loading", async ({ page, city, open }) => {
  await openMailbox(page, city, open);
  const release = city.hold(MESSAGES);
  await page.getByRole("tab", { name: "Wysłane" }).click();
  await settled(page);
  const trash = page.getByRole("tab", { name: "Kosz" });
  await trash.click();
  await expect(trash).toHaveAttribute("aria-selected", "true");
  release();
  await expect(message(page, "Zebranie z rodzicami")).toHaveCount(0);
  await expect(page.getByRole("button", { name: /^\d\d\.\d\d\.\d{4}, / }).first()).toBeVisible();
});

test("a letter shows its whole text, and a page in it opens only after the user has agreed", async ({
  page,
  city,
  open,
}) => {
  await openMailbox(page, city, open);
  const [letter] = city.register.mail.of(city.register.find("Maja"));
  const html =
    'Nierówności x<y oraz ułamki. Sprawdzian w piątek. <iframe src="https://bank.example@album.example/3b"></iframe>';
  Object.assign(letter ?? {}, { Body: JSON.stringify(html) });
  await message(page, "Zebranie z rodzicami").click();
  await expect(page.getByText("Nierówności x<y oraz ułamki. Sprawdzian w piątek.")).toBeVisible();
  await expect(page.getByText("album.example", { exact: true })).toBeVisible();
  await expect(page.locator("iframe")).toHaveCount(0);
  await page.getByRole("link", { name: "album.example" }).click();
  await expect(page.getByRole("alertdialog")).toContainText("https://bank.example@album.example/3b");
});

test("nothing in a letter loads before it is tapped", async ({ page, city, open }) => {
  await openMailbox(page, city, open);
  const [letter] = city.register.mail.of(city.register.find("Maja"));
  const album = "https://album.example";
  const html = `Zdjęcia z wycieczki:
    <link rel="stylesheet" href="${album}/style.css"><style>@import "${album}/more.css"; p { background: url(${album}/ground.png) }</style>
    <p style="background-image: url(${album}/inline.png)"><img src="${album}/seen.gif" width="1" height="1">
    <img src="${album}/sign.png" width="20" height="20" alt="Słońce"></p><img src="${album}/class.jpg" alt="Klasa">
    <video controls><source src="${album}/trip.mp4"></video>`;
  Object.assign(letter ?? {}, { Body: JSON.stringify(html) });
  const asked: string[] = [];
  page.on("request", (request) => {
    const address = decodeURIComponent(request.url());
    if (/album\.example|contents\/image/.test(address)) asked.push(address);
  });
  const body = '<svg xmlns="http://www.w3.org/2000/svg"><circle r="20" fill="orange"/></svg>';
  await page.route(`${album}/**`, (route) => route.fulfill({ contentType: "image/svg+xml", body }));
  await message(page, "Zebranie z rodzicami").click();
  await expect(page.getByRole("button", { name: "Odtwórz film" })).toBeVisible();
  await settled(page);
  expect(asked).toEqual([]);

  await page.getByRole("button", { name: "Pokaż zdjęcie: Słońce" }).click();
  await expect.poll(() => asked).toEqual([`${album}/sign.png`]);
  await expect(page.getByRole("button", { name: /^Pokaż zdjęcie/ })).toHaveCount(1);
});
