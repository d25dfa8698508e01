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

test("a word typed on a slow network ends at what has that word, on whichever page it is", async ({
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

test("a page that doesn't come ends no list: the rest comes when it is asked for", async ({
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
  // It counts as read, also when the mailbox is opened again.
  await page.keyboard.press("Escape");
  await page.keyboard.press("Escape");
  await openSection(page, "StudentMessages");
  await expect(unread).toHaveCount(1);
  await message(page, "Zebranie z rodzicami").click();
  await expect(
    page.getByRole("link", { name: "https://www.morvik.example/szkola?zebranie=1" }),
  ).toBeVisible();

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
  // What the register says of it gets lost, and is looked for.
  await stumble(page, `${MESSAGES}/${kept?.Id}`);
  await answer(page, "Potwierdzać");
  await expect(page.getByRole("alertdialog")).toContainText("Wiadomość została skasowana");
  // The phone's button ends the message as its own does.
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

const lettersSentBy = (city: City) =>
  city
    .received(MESSAGES)
    .filter(({ method }) => method === "POST")
    .map(({ body }) => body);

test("a letter to a teacher is sent once, and stands among those that were sent", async ({
  page,
  city,
  open,
}) => {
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
  // The phone's button ends the letter as its own does.
  await page.keyboard.press("Escape");
  await expect(message(page, "Wyjazd na narty")).toContainText("Do: Kruk Joanna");
  const teacher = expect.any(Number);
  expect(lettersSentBy(city)).toEqual([
    { subject: "Wyjazd na narty", body: "Maja wróci do szkoły dopiero w środę.", receivers: [teacher] },
  ]);
});

test("an answer that didn't arrive isn't lost, and one that did isn't sent twice", async ({
  page,
  city,
  open,
}) => {
  await openMailbox(page, city, open);
  // Whoever has written without a subject is answered too.
  const [answered] = city.register.mail.of(city.register.find("Maja"));
  Object.assign(answered ?? {}, { Subject: '""' });
  await message(page, "Zebranie z rodzicami").click();
  // It stands in the list under the message still, and on the pupil's home page.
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
  // Under the letter the message is still open.
  await expect(page.getByRole("button", { name: "Odpowiedz" })).toBeVisible();
  const [, sent, ...others] = lettersSentBy(city);
  expect(others).toEqual([]);
  expect(sent).toMatchObject({ subject: "Re: ", originalMessageId: expect.any(Number) });
  expect(sent?.body).toMatch(/^Dziękuję, na pewno przyjdę w czwartek\.\n\n----\n\nSzanowni Państwo/);
});

test("whoever goes on while her answer is being sent hears of it, and stays where she is", async ({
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

test("messages are looked for by label and day; what isn't applied changes nothing", async ({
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

test("a letter is read to its end, and a page in it opens only once the person agrees", async ({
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
