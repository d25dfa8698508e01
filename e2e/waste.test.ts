import type { Page } from "@playwright/test";
import { endApp, expect, leaveFor, press, settled, test } from "./city";

const cell = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
const said = (page: Page, text: string | RegExp) => page.getByRole("alertdialog").getByText(text);
const mayHaveArrived = /Wysłane dane mogły mimo to dotrzeć/;
const section = { at: "/?open=Wastes&page=-1" };

test("the grid leads to the news and back, and to the schedule on the web", async ({
  page,
  context,
  city,
  open,
}) => {
  city.faults.push({ path: "/api/contents/category_by_slug_alt", status: 404, times: 1 });
  await open(section);
  await cell(page, "Aktualności").click();
  await cell(page, "SPRÓBUJ PONOWNIE").click();
  await expect(page.getByText("Gdzie oddać żarówki i baterie")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(cell(page, "Aktualności")).toHaveAttribute("aria-current", "true");
  const opened = page.waitForEvent("popup");
  await cell(page, "Harmonogram odbioru").dblclick();
  await expect((await opened).getByText("Harmonogram odbioru odpadów")).toBeVisible();
  expect(context.pages()).toHaveLength(2);
  await expect(cell(page, "Aktualności")).toHaveAttribute("aria-current", "true");
});

test("a double tap opens a page and nothing in it, and goes back from there to the grid", async ({
  page,
  open,
}) => {
  await open(section);
  await cell(page, "Zamów odbiór").dblclick();
  await expect(page.getByText("Typ odpadu")).toBeVisible();
  await expect(page.getByRole("option")).toHaveCount(0);
  await page.getByRole("button", { name: "Wróć" }).dblclick();
  await expect(cell(page, "Zamów odbiór")).toBeVisible();
});

test("in a form that was opened again, the back button leads one step back", async ({ page, open }) => {
  await page.clock.install();
  await open(section);
  await cell(page, "Zamów odbiór").click();
  await page.getByRole("checkbox", { name: "fotel" }).click();
  await page.getByRole("textbox", { name: "fotel: liczba" }).fill("1");
  await press(page, "DALEJ");
  await expect(page.getByText("Dane zgłaszającego")).toBeVisible();
  await page.keyboard.press("Escape");
  await page.keyboard.press("Escape");
  await cell(page, "Zamów odbiór").click();
  await press(page, "DALEJ");
  await expect(page.getByText("Dane zgłaszającego")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(page.getByText("Typ odpadu")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(cell(page, "Zamów odbiór")).toBeVisible();
});

test("a letter stays in the form until the city has it, and is sent once", async ({ page, city, open }) => {
  await page.clock.install();
  await open(section);
  await cell(page, "Kontakt").click();
  const text = page.getByRole("textbox", { name: "Treść *" });
  await page.getByRole("textbox", { name: "Imię nazwisko *" }).fill(" Jan Wilk ");
  await page.getByRole("textbox", { name: "Adres e-mail *" }).fill("jan@morvik.example");
  await text.fill("Za mało");
  await press(page, "WYŚLIJ WIADOMOŚĆ");
  await expect(page.getByText("Wiadomość powinna zawierać minimum 10 znaków")).toBeVisible();
  await text.fill("Pojemnik na szkło jest pełny.");
  await endApp(page, city.url, "");

  city.faults.push({ path: "/api/wastes/contact", status: 500, times: 1 });
  await press(page, "WYŚLIJ WIADOMOŚĆ");
  await expect(said(page, mayHaveArrived)).toBeVisible();
  await press(page, "OK");

  // After coming back meanwhile, the letter is still being sent; then the form is empty.
  const release = city.hold("/api/wastes/contact");
  await press(page, "WYŚLIJ WIADOMOŚĆ");
  await page.keyboard.press("Escape");
  await cell(page, "Status zgłoszenia").click();
  await page.keyboard.press("Escape");
  await cell(page, "Kontakt").click();
  await expect(text).toHaveValue("Pojemnik na szkło jest pełny.");
  await expect(cell(page, "WYŚLIJ WIADOMOŚĆ")).toHaveAttribute("aria-busy", "true");
  release();
  await expect(said(page, "Twoja wiadomość została wysłana.")).toBeVisible();
  await press(page, "OK");
  await expect(text).toHaveValue("");
  const letters = city.received("/api/wastes/contact").filter(({ status }) => status === 200);
  expect(letters.map(({ body }) => body)).toEqual([
    {
      besrv: "0",
      name: "Jan Wilk",
      email: "jan@morvik.example",
      card: "",
      text: "Pojemnik na szkło jest pełny.",
    },
  ]);
});

test("a letter that may have arrived keeps its warning through restarts, until it is changed", async ({
  page,
  city,
  open,
}) => {
  await page.clock.install();
  await open(section);
  await cell(page, "Kontakt").click();
  const text = page.getByRole("textbox", { name: "Treść *" });
  await page.getByRole("textbox", { name: "Imię nazwisko *" }).fill("Jan Wilk");
  await page.getByRole("textbox", { name: "Adres e-mail *" }).fill("jan@morvik.example");
  await text.fill("Pojemnik na szkło jest pełny.");
  city.hold("/api/wastes/contact");
  await press(page, "WYŚLIJ WIADOMOŚĆ");
  for (let restart = 0; restart < 2; restart++) {
    await endApp(page, city.url, "");
    await expect(said(page, mayHaveArrived)).toBeVisible();
    await press(page, "OK");
    await expect(text).toHaveValue("Pojemnik na szkło jest pełny.");
    await expect(page.getByRole("alertdialog")).toHaveCount(0);
  }
  await text.fill("Pojemnik na papier jest pełny.");
  await endApp(page, city.url, "");
  await expect(text).toHaveValue("Pojemnik na papier jest pełny.");
  await settled(page);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
});

test("a request is looked up by its number", async ({ page, city, open }) => {
  await page.clock.install();
  await open(section);
  await cell(page, "Status zgłoszenia").click();
  const number = page.getByRole("textbox", { name: "Numer zgłoszenia *" });
  await number.fill("WG100");
  await press(page, "SPRAWDŹ STATUS");
  await expect(page.getByText("Nie wprowadzileś numer zgłoszenia")).toBeVisible();
  await number.fill("WG9999");
  await press(page, "SPRAWDŹ STATUS");
  await expect(said(page, "Nie znaleziono zgłoszenia pod podanym numerem.")).toBeVisible();
  await press(page, "OK");
  await number.fill("WG1002");
  await press(page, "SPRAWDŹ STATUS");
  await expect(page.getByText("W realizacji")).toBeVisible();
  // The service sends the day of the order, not that of the pickup.
  await expect(page.getByText("Data zgłoszenia:")).toBeVisible();
  await expect(page.getByRole("heading", { name: "Status zgłoszenia", level: 1 })).toBeFocused();
  const checks = () => city.received("/environment/api/public/issues/check");
  expect(checks()).toHaveLength(2);
  // Android keeps the app: on return, the page shows the state by then.
  await leaveFor(page, 24 * 3_600_000, async () => {
    for (const request of city.pickups.requests) request.status = "done";
  });
  await expect(page.getByText("Zrealizowane")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(number).toHaveValue("WG1002");
  expect(checks()).toHaveLength(3);
});

test("a search says where something is thrown away, also after a search that failed", async ({
  page,
  city,
  open,
}) => {
  await page.clock.install();
  await open(section);
  await cell(page, "Jak segregować?").click();
  const search = page.getByRole("textbox");
  const searchFor = async (word: string) => {
    await search.fill(word);
    await search.press("Enter");
  };
  await cell(page, "PAPIER").click();
  await expect(page.getByText("Niebieski worek lub pojemnik")).toBeVisible();
  city.faults.push({ path: "/api/wastes/search", status: 404, times: 1 });
  await searchFor(" żarówka");
  await press(page, "SPRÓBUJ PONOWNIE");
  await expect(page.getByText("Żarówka zwykła")).toBeVisible();
  await expect(page.getByText("Odpady zmieszane")).toBeVisible();
  await searchFor("żyrafa");
  await expect(page.getByText("Nic nie znaleziono")).toBeVisible();

  await searchFor("ko");
  await page.getByText("Biurko", { exact: true }).hover();
  const last = page.getByText("Żwirek dla kota");
  while (!(await last.isVisible())) await page.mouse.wheel(0, 500);
  const asked = city.received("/api/wastes/search").map(({ query }) => new URLSearchParams(query));
  expect(asked.filter((one) => one.get("query") === "ko").map((one) => one.get("page"))).toEqual([
    "1",
    "2",
    "3",
  ]);

  await cell(page, "Usuń").click();
  await expect(search).toHaveValue("");
  await expect(page.getByText("Niebieski worek lub pojemnik")).toBeVisible();
});

test("a reminder is ordered for a street of the list, and ended again", async ({ page, city, open }) => {
  await page.clock.install();
  const houses = [
    { id: 9, name: null },
    { id: 1, name: "jednorodzinna" },
  ];
  city.faults.push({ path: "/api/wastes/subscribers/building-types", status: 200, body: houses });
  await open(section);
  await cell(page, "Powiadomienia").click();
  const oneFamily = page.getByRole("radio", { name: "Jednorodzinna" });
  await press(page, "ZAPISZ SIĘ");
  await expect(said(page, "Należy wybrać typ zabudowy")).toBeVisible();
  await press(page, "OK");
  await expect(oneFamily).toBeInViewport();
  await oneFamily.click();
  await page.getByRole("checkbox", { name: "Papier" }).click();
  await page.getByRole("checkbox", { name: "Szkło" }).click();
  const street = page.getByRole("textbox", { name: "Ulica *" });
  const house = page.getByRole("textbox", { name: "Nr budynku *" });
  const phone = page.getByRole("textbox", { name: "Nr telefonu" });
  await phone.fill("600 100 20");
  await house.fill("9999");

  // What is typed isn't a street yet. Streets that are found late don't replace what was typed meanwhile.
  const release = city.hold("/api/wastes/subscribers/streets");
  await street.fill("kwi");
  await street.blur();
  await street.fill("brzoskwi");
  release();
  await expect(cell(page, "Brzoskwiniowa")).toBeVisible();
  await expect(street).toHaveValue("brzoskwi");
  for (const agreement of [/^Wyrażam zgodę/, /klauzulę/])
    await page.getByRole("checkbox", { name: agreement }).click();
  await press(page, "ZAPISZ SIĘ");
  await expect(page.getByText("Ulica nie wybrana")).toBeInViewport();
  await expect(page.getByText("Niewłaściwy numer telefonu")).toBeVisible();
  // The same errors a second time: the page leads to them again.
  await page.getByRole("button", { name: "ZAPISZ SIĘ" }).scrollIntoViewIfNeeded();
  await expect(page.getByText("Ulica nie wybrana")).not.toBeInViewport();
  await press(page, "ZAPISZ SIĘ");
  await expect(page.getByText("Ulica nie wybrana")).toBeInViewport();
  await phone.fill("+48 600 100 200");
  await cell(page, "Brzoskwiniowa").click();
  await street.focus();
  await street.blur();
  await expect(street).toHaveValue("Brzoskwiniowa");

  await press(page, "ZAPISZ SIĘ");
  await expect(said(page, "Podany adres nie jest obsługiwany w systemie")).toBeVisible();
  await press(page, "OK");
  await house.fill("1");
  city.faults.push({ path: "/api/wastes/subscribers/subscribe", status: 404, times: 1 });
  await press(page, "ZAPISZ SIĘ");
  await expect(said(page, /^Nie można wysłać formularza/)).toBeVisible();
  await press(page, "OK");
  await press(page, "ZAPISZ SIĘ");
  await expect(page.getByText(/^Dziękujemy za zapisanie się!/)).toBeVisible();
  expect(city.waste.subscribers).toMatchObject([
    { phone: "600100200", schedule_type_id: 2 },
    { phone: "600100200", schedule_type_id: 4 },
  ]);

  await page.getByRole("tab", { name: "REZYGNACJA" }).click();
  await phone.fill("600100200");
  city.faults.push({ path: "/api/wastes/subscribers/unsubscribe", status: 200, body: {}, times: 1 });
  await press(page, "ZREZYGNUJ");
  await expect(said(page, mayHaveArrived)).toBeVisible();
  await press(page, "OK");
  await press(page, "ZREZYGNUJ");
  await expect(page.getByText(/^Powiadomienia zostały wyłączone/)).toBeVisible();
  expect(city.waste.subscribers).toEqual([]);
  await press(page, "POWRÓT");
  await cell(page, "Powiadomienia").click();
  await expect(street).toHaveValue("");
});

test("a collection point is found on the map and in the list", async ({ page, city, open }) => {
  await open(section);
  await cell(page, "PSZOK").click();
  await cell(page, "PSZOK Zdrój").press("Enter");
  await expect(page.getByText("ul. Zielona 40")).toBeVisible();
  await cell(page, "Zamknij").click();
  await expect(page.getByText("ul. Zielona 40")).toBeHidden();
  await page.getByRole("tab", { name: "Lista" }).click();
  await expect(cell(page, "Mobilny PSZOK")).toBeVisible();
  await cell(page, "PSZOK Port").click();
  await expect(page.getByText("poniedziałek-piątek 10:00-18:00, sobota 9:00-13:00")).toBeVisible();
  await cell(page, "WRÓĆ").click();
  await cell(page, "PSZOK").click();
  await expect(cell(page, "PSZOK Zdrój")).toBeVisible();
  expect(city.received("/api/wastes/pszok")).toHaveLength(1);
});
