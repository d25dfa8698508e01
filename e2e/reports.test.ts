import type { Page } from "@playwright/test";
import { expect, press, pullDown, settled, test } from "./city";

const list = "/api/fillings/list";
const at = (mode: string) => ({
  as: "piotr@morvik.example",
  stored: { PIN: "" },
  at: `/?open=Fillings&mode=${mode}`,
});
const row = (page: Page, id: unknown) => page.getByText(`ID: #${id}`);

async function choose(page: Page, field: string, value: string) {
  await page.getByRole("combobox", { name: field }).click();
  await page.getByRole("option", { name: value, exact: true }).click();
}

const openForm = (page: Page) => page.getByRole("button", { name: "Filtry" }).last().press("Enter");

test("the list loads page after page, and never shows the results of an earlier filter", async ({
  page,
  city,
  open,
}) => {
  await page.clock.install();
  await open(at("list"));
  const newest = city.reports.all.at(-1)?.id;
  await expect(row(page, newest)).toBeVisible();
  await page.mouse.move(195, 500);
  const scrollOn = async () => {
    await page.mouse.wheel(0, 1500);
    return city.received(list).at(-1)?.query;
  };
  await expect.poll(scrollOn).toContain("page=1&");
  await expect.poll(scrollOn).toContain("page=2&");

  // Back to the top of the list, where it can be pulled down.
  await page.mouse.wheel(0, -100_000);
  await expect(row(page, newest)).toBeInViewport();
  const before = city.received(list).length;
  await pullDown(page);
  await expect.poll(() => city.received(list).length).toBeGreaterThan(before);
  await settled(page);
  expect(
    city
      .received(list)
      .slice(before)
      .map(({ query }) => /page=\d/.exec(query)?.[0]),
  ).toEqual(["page=0"]);

  city.faults.push({ path: list, delay: 800, times: 1 });
  await openForm(page);
  await choose(page, "Kategoria", "Plaża");
  await press(page, "FILTRUJ");
  await expect(row(page, newest)).toHaveCount(0);
  await openForm(page);
  await choose(page, "Kategoria", "Latarnie");
  await choose(page, "Dzielnica", "Zdrój");
  await press(page, "FILTRUJ");
  const found = city.reports.all.findLast(
    ({ categoryId, district }) => categoryId === "160" && district === 4,
  );
  await expect(row(page, found?.id)).toBeVisible();
  await expect.poll(() => city.received(list).every(({ status }) => status === 200)).toBe(true);
  await page.clock.runFor(100);
  await expect(row(page, found?.id)).toBeVisible();
  await expect(page.getByText("Plaża Miejska")).toHaveCount(0);

  await page.getByRole("button", { name: "Latarnie" }).click();
  await expect
    .poll(() => city.received(list).at(-1)?.query)
    .toBe("besrv=0&my=0&category=&page=0&filterType=date&filterOrder=DESC&district=4");
  await page.getByRole("button", { name: "WYCZYŚĆ" }).first().click();
  await expect(row(page, newest)).toBeVisible();

  for (const word of ["Nic takiego", ""]) {
    await openForm(page);
    await page.getByRole("textbox").fill(word);
    await press(page, "FILTRUJ");
    await expect(row(page, newest)).toHaveCount(word ? 0 : 1);
  }
});

test("a page that fails removes nothing, and the list keeps its place while another screen is open", async ({
  page,
  city,
  open,
}) => {
  await page.clock.install();
  await open(at("list"));
  const newest = city.reports.all.at(-1);
  await expect(row(page, newest?.id)).toBeVisible();
  city.faults.push({ path: list, status: 500 });
  await page.mouse.move(195, 500);
  const again = page.getByRole("button", { name: "SPRÓBUJ PONOWNIE" });
  const scrollOn = async () => {
    await page.mouse.wheel(0, 1500);
    return again.isVisible();
  };
  await expect.poll(scrollOn).toBe(true);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
  city.faults = [];
  await press(page, "SPRÓBUJ PONOWNIE");
  const ofNextPage = row(page, city.reports.all.at(-22)?.id);
  await ofNextPage.scrollIntoViewIfNeeded();

  await page.evaluate(() => window.phone?.open?.("Contact"));
  await expect(ofNextPage).not.toBeInViewport();
  city.reports.all.push({ ...newest, id: 99_999 } as (typeof city.reports.all)[0]);
  // A browser first lays out the list anew; Android keeps it as it was.
  const answer = city.hold(list);
  await page.keyboard.press("Escape");
  await expect(ofNextPage).toBeInViewport();
  answer();
  await expect
    .poll(() => city.received(list).map(({ query }) => /page=(\d)/.exec(query)?.[1]))
    .toEqual([..."01101"]);
  await page.clock.runFor(1000);
  await expect(ofNextPage).toBeInViewport();
  await expect(async () => {
    await page.mouse.wheel(0, -3000);
    await expect(row(page, 99_999)).toBeInViewport({ timeout: 100 });
  }).toPass();
});

test("an empty list isn't asked for again and again", async ({ page, city, open }) => {
  await page.clock.install();
  await open(at("list"));
  await openForm(page);
  await page.getByLabel("Wyszukaj").fill("jednorożec");
  await press(page, "FILTRUJ");
  await expect(page.getByText("Brak wpisów")).toBeVisible();

  const refusal = { message: { type: "error", content: "Przerwa techniczna" } };
  city.faults.push({ path: list, status: 400, body: refusal });
  await page.getByRole("tab", { name: "Moje" }).click();
  await expect(page.getByRole("alert")).toHaveText(/^Nie można wczytać/);
  await expect(page.getByText("Brak wpisów")).toHaveCount(0);
  const asked = city.received(list).map(({ query }) => new URLSearchParams(query));
  expect(asked.filter((query) => query.get("query")).map((query) => query.get("my"))).toEqual(["0", "1"]);
});

test("a report opens in place, and its author can delete it", async ({ page, city, open }) => {
  await page.clock.install();
  await open(at("my"));
  const own = city.reports.all.filter(({ author }) => author === 1002);
  const newest = own.at(-1);
  await expect(row(page, newest?.id)).toBeVisible();
  await page.getByRole("button", { name: "Otwórz" }).first().click();
  await expect(page.getByText(String(newest?.text))).toBeVisible();
  await page.getByRole("button", { name: "Usuń" }).click();
  await page.keyboard.press("Escape");
  await page.getByRole("button", { name: "Usuń" }).click();
  // The city deletes it, but its answer is lost. Asked again, it refuses.
  city.faults.push({ path: "/api/fillings/delete", answerLost: true, times: 1 });
  await page.getByRole("button", { name: "Potwierdzać" }).click();
  await expect.poll(() => city.reports.all.some(({ id }) => id === newest?.id)).toBe(false);
  await page.clock.runFor(31_000);
  await expect(row(page, own.at(-2)?.id)).toBeVisible();
  await expect(page.getByText(String(newest?.text))).toHaveCount(0);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);

  // The next one has been deleted on another phone meanwhile.
  const next = own.at(-2);
  await page.getByRole("button", { name: "Otwórz" }).first().click();
  await expect(page.getByText(String(next?.text))).toBeVisible();
  city.reports.all.splice(city.reports.all.indexOf(next as (typeof own)[0]), 1);
  await page.getByRole("button", { name: "Usuń" }).click();
  await press(page, "Potwierdzać");
  await expect(row(page, next?.id)).toHaveCount(0);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
});

test("the map groups the reports, opens groups, and drops the one that was deleted", async ({
  page,
  city,
  open,
}) => {
  const own = city.reports.all.findLast(({ author }) => author === 1002);
  await open(at("map"));
  const groups = page.getByRole("button", { name: /^Zgłoszenia: \d+$/ });
  await expect.poll(() => groups.count(), { timeout: 15_000 }).toBeGreaterThan(10);
  const before = await groups.count();
  await groups.first().press("Enter");
  await expect.poll(() => groups.count()).toBeLessThan(before);

  await page.getByRole("button", { name: "Filtry" }).last().click();
  await page.getByLabel("Wyszukaj").fill(String(own?.id));
  await page.getByRole("checkbox", { name: "Pokaż tylko moje zgłoszenia" }).click();
  await page.getByRole("button", { name: "FILTRUJ" }).click();
  await expect.poll(() => city.received(list).at(-1)?.query).toContain("my=1");
  for (let press = 0; press < 4; press++) await page.getByRole("button", { name: "Oddalić" }).click();
  const marker = page.getByRole("button", { name: new RegExp(` ${own?.id}$`) });
  await marker.press("Enter");
  await page.getByRole("button", { name: "Usuń" }).click();
  await page.getByRole("button", { name: "Potwierdzać" }).click();
  await expect(page.getByRole("tab", { name: "Mapa zgłoszeń" })).toBeVisible();
  await expect(marker).toHaveCount(0);
  expect(city.reports.all.some(({ id }) => id === own?.id)).toBe(false);
});
