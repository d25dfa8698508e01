import type { Page } from "@playwright/test";
import { expect, filled, settled, test } from "./city";
import { linked, openChild } from "./school";

const TYPED = "Tylko dla urzędu";

/** The screens that show what the city knows about a resident, or ask for it. */
const places: [route: string, parameters?: object][] = [
  ["StudentHomeLibrus"],
  ["StudentLibrusListFamily"],
  ["StudentLibrusListFamilyTokens"],
  ...["profile", "interests", "agreements"].map((mode): [string, object] => ["CardsPersonEdit", { mode }]),
  ...["card", "family", "ticket", "sunday", "discounts"].map((mode): [string, object] => ["Cards", { mode }]),
  ["CardSubmitRequest"],
  ["CardSubmitPerson"],
  ["PITSubmit"],
  ["Children"],
  ["Reservation"],
  ["FillingsAdd"],
  ["Fillings", { mode: "my" }],
  ["PlantTree", { mode: "list" }],
  ["AnimalForm", { animal: { id: 1, name: "Bursztyn" } }],
  ...[0, 10, 11, 12].map((page): [string, object] => ["Wastes", { page }]),
  ["Contact"],
  ["SubmitBugReport"],
  ["RegisterWithPersons"],
  ["ForgotPassword"],
];

async function visitAll(page: Page, look: () => Promise<unknown>) {
  for (const [route, parameters] of places) {
    await page.evaluate(
      ([name, given]) =>
        window.phone?.open?.(name, { ...given, mode_set_time: Date.now(), page_set_time: Date.now() }),
      [route, parameters] as const,
    );
    await look();
  }
}

const typeEverywhere = (page: Page) =>
  page.evaluate((text) => {
    for (const field of document.querySelectorAll<HTMLInputElement>("input:enabled, textarea:enabled")) {
      if (!["text", "email", "textarea"].includes(field.type) || field.value) continue;
      field.focus();
      document.execCommand("insertText", false, text);
    }
  }, TYPED);

/** All texts on the page, also those in fields and beneath the screen in front. */
const textOf = (page: Page) =>
  page.evaluate(() => {
    const fields = [...document.querySelectorAll<HTMLInputElement>("input, textarea")];
    return [document.body.innerHTML, ...fields.map(({ value }) => value)].join("\n");
  });

const storageOf = (page: Page) => page.evaluate(() => ({ ...localStorage }) as Record<string, string>);

test("after another resident has signed in, nothing of the first one shows", async ({ page, city, open }) => {
  await open({ as: "anna@morvik.example", stored: linked(city, "Antoni") });
  await openChild(page, "Antoni");
  const { "secure:KEY": key = "", "secure:TOKEN": token = "" } = await storageOf(page);
  const shown = [TYPED, "Wilk", "anna@morvik.example", "84051232849", "600100200", "Bursztynowa", "GD 7214K"];
  const hers = (text: string) => [...shown, key, token].filter((one) => text.includes(one));
  const met = new Set<string>();
  await visitAll(page, async () => {
    await filled(page);
    await typeEverywhere(page);
    for (const one of hers(await textOf(page))) met.add(one);
  });
  expect([...met].sort()).toEqual(shown.sort());

  const nothing = async () => {
    // What shows at once would be left from the first resident; an answer takes longer.
    await page.waitForTimeout(50);
    expect(hers(await textOf(page))).toEqual([]);
  };
  await page.evaluate(() => window.phone?.open?.("Main"));
  await page.getByRole("button", { name: "Menu", exact: true }).last().click();
  await page.getByRole("button", { name: "Wyloguj" }).last().click();
  await expect(page.getByRole("link", { name: "Zaloguj się" })).toBeVisible();
  const earlier = city.journal.length;
  await visitAll(page, nothing);

  await page.evaluate(() => window.phone?.open?.("Login"));
  await page.getByRole("textbox", { name: "Adres e-mail" }).last().fill("piotr@morvik.example");
  await page.getByRole("textbox", { name: "Hasło" }).last().fill("Latarnia7");
  await page.getByRole("button", { name: "LOGOWANIE" }).last().click();
  await expect.poll(async () => (await storageOf(page))["secure:USER_ID"]).toBe("1002");
  await visitAll(page, nothing);
  await settled(page);
  await nothing();

  // The school accounts that a parent has linked are kept under that parent's number.
  const kept = Object.entries(await storageOf(page)).filter(([name]) => !name.includes("EDUCATION.1001."));
  expect(hers(JSON.stringify(kept))).toEqual([]);
  const requests = city.journal
    .slice(earlier)
    .map(({ query, ...rest }) => JSON.stringify({ ...rest, query: [...new URLSearchParams(query)] }));
  expect(requests.filter((one) => hers(one).length > 0 || one.includes('"1001"'))).toEqual([]);
});
