import type { Page } from "@playwright/test";
import { expect, leaveFor, press, settled, test } from "./city";

const cell = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true }).last();
const said = (page: Page, text: string | RegExp) => page.getByRole("alertdialog").getByText(text);
const section = { at: "/?open=Animals" };

test("the back button leads through the pages that were open before", async ({ page, open }) => {
  await open(section);
  await cell(page, "Q&A").click();
  await expect(page.getByText("Adopcja", { exact: true })).toBeVisible();
  await page.keyboard.press("Escape");
  await cell(page, "Kontakt").click();
  await expect(page.getByText("Leśna 12, Morvik")).toBeVisible();
  await page.keyboard.press("Escape");
  await page.keyboard.press("Escape");
  await expect(page.getByText("Adopcja", { exact: true })).toBeVisible();
});

test("a cat is found by a filter and swiped on from, and its virtual adoption is requested once", async ({
  page,
  city,
  open,
}) => {
  await page.clock.install();
  await open(section);
  await cell(page, "Szukają domu").click();
  await expect(cell(page, "Bursztyn")).toBeVisible();

  // A filter counts at once, even while a page is loading: the older answer is dropped.
  const release = city.hold("/api/pets");
  const panel = page.getByRole("button", { name: "Filtry" });
  await panel.press("Enter");
  await page.getByRole("checkbox", { name: "Pies", exact: true }).click();
  await page.keyboard.press("Escape");
  await expect(panel).toHaveAttribute("aria-expanded", "false");
  await panel.press("Enter");
  await page.getByRole("checkbox", { name: "Kot", exact: true }).click();
  await press(page, "FILTRUJ");
  release();
  await expect(cell(page, "Śledzik")).toBeVisible();
  await expect(cell(page, "Bursztyn")).toBeHidden();
  expect(city.received("/api/pets").at(-1)?.query).toMatch(/type(\[\]|%5B%5D)=kot$/);

  // Another cat of this name is further down.
  await page
    .getByRole("button", { name: /^Pianka/ })
    .first()
    .click();
  await expect(page.getByText("Biała jak pianka", { exact: false })).toBeVisible();
  await press(page, "Wirtualna adopcja");
  await page.getByRole("textbox", { name: "Imię i nazwisko / nazwa firmy *" }).fill("Jan Wilk");
  await page.getByRole("textbox", { name: "Adres E-mail *" }).fill("jan@morvik.example");
  await page.getByRole("textbox", { name: /600-100-200/ }).fill("601 202 303");
  await page.getByRole("textbox", { name: "Dane do wyświetlenia na stronie" }).fill("Dla Pianki od klasy 3b");
  await press(page, "WYŚLIJ ZGŁOSZENIE");
  await expect(said(page, "Aby kontynuować, zaakceptuj regulamin i politykę prywatności")).toBeVisible();
  await press(page, "OK");
  await page.getByRole("checkbox", { name: /^Akceptuję/ }).click();

  city.faults.push({ path: "/api/pets/", status: 500, times: 1 });
  await press(page, "WYŚLIJ ZGŁOSZENIE");
  await press(page, "OK");
  // What was typed is still there after the form was left.
  await page.keyboard.press("Escape");
  await press(page, "Wirtualna adopcja");
  await press(page, "WYŚLIJ ZGŁOSZENIE");
  await expect(said(page, "Zgłoszenie zostało wysłane")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(page.getByText("Biała jak pianka", { exact: false })).toBeVisible();
  expect(city.shelter.adoptions).toEqual([
    {
      id: "4005",
      person_type: "Osoba prywatna",
      guardian_name: "Jan Wilk",
      email: "jan@morvik.example",
      phone: "601 202 303",
      info_on_website: "Dla Pianki od klasy 3b",
      allow_publish_name: "0",
      besrv: "0",
    },
  ]);
});

test("an animal about which the shelter says little has a page too", async ({ page, city, open }) => {
  const stranger = { id: 1, name: "Znajda", categories: null, meta: null, gallery: null };
  const meta = { adoption: "Tylko do domu z ogrodem", age: "1,5" };
  const other = { id: 2, name: "Łatka", gallery: "", meta };
  city.faults.push({ path: "/api/pets", status: 200, body: { data: [stranger, other] } });
  await open(section);
  await cell(page, "Szukają domu").click();
  await cell(page, "Znajda").click();
  await expect(page.getByText("O wyborze nowego domu").first()).toBeVisible();
  await page.keyboard.press("Escape");
  await cell(page, "Łatka").click();
  await expect(page.getByText("TYLKO DO DOMU Z OGRODEM")).toBeVisible();
  await expect(page.getByText("WIEK: 1,5 lat")).toBeVisible();
});

test("a page that fails removes nothing", async ({ page, city, open }) => {
  await open(section);
  await cell(page, "Aktualności").click();
  await expect(page.getByText("Zimowa zbiórka koców").first()).toBeVisible();
  city.faults.push({ path: "/api/pets/pages", status: 404, times: 1 });
  await page.mouse.move(200, 500);
  const again = page.getByRole("button", { name: "SPRÓBUJ PONOWNIE" });
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(again).toBeVisible({ timeout: 500 });
  }).toPass();
  await again.click();
  await expect(again).toBeHidden();
});

test("if the animal on show finds a home meanwhile, the one in its place can be used", async ({
  page,
  open,
}) => {
  await page.clock.install();
  await open(section);
  await cell(page, "Szukają domu").click();
  await cell(page, "Bursztyn").click();
  const name = (animal: string) => page.getByRole("heading", { name: animal });
  // Not on the photos, which are swiped apart from the page.
  await name("Bursztyn").hover();
  await page.mouse.wheel(390, 0);
  await expect(async () => {
    await page.clock.runFor(100);
    await expect(name("Fala")).toBeInViewport({ timeout: 100 });
  }).toPass();
  await page.route("**/api/pets?*", async (route) => {
    const response = await route.fetch();
    const { data } = await response.json();
    const others = Object.values<{ name: string }>(data).filter(({ name }) => name !== "Fala");
    return route.fulfill({ response, json: { data: others } });
  });
  await leaveFor(page, 10 * 60_000);
  await settled(page);
  await expect(name("Śledzik")).toBeInViewport();
  await press(page, "Wróć");
  await expect(cell(page, "Śledzik")).toBeVisible();
});
