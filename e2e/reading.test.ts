import type { Locator } from "@playwright/test";
import { expect, test } from "./city";

test("a link in a text opens after the user has agreed", async ({ page, city, open }) => {
  const opened: string[] = [];
  await page.exposeFunction("open", (address: string) => opened.push(address));
  await open({ at: "/?open=Test&section=Texts" });
  await page.getByRole("button", { name: "HTML", exact: true }).click();
  const link = page.getByRole("link", { name: "Portową" });
  const question = page.getByRole("alertdialog", { name: "Otworzyć link?" });

  await link.click();
  await expect(question).toContainText(`${city.url}/objazdy`);
  await question.getByRole("button", { name: "Anulować" }).click();
  await expect(question).toBeHidden();
  expect(opened).toEqual([]);

  await link.click();
  await question.getByRole("button", { name: "Potwierdzać" }).click();
  await expect.poll(() => opened).toEqual([`${city.url}/objazdy`]);
  await page.getByRole("img", { name: "Weź udział" }).click();
  await expect(question).toContainText(`${city.url}/konsultacje`);
  await question.getByRole("button", { name: "Anulować" }).click();
  await page.getByRole("link", { name: "objazdy na mapie" }).click();
  await expect(question).toContainText(`${city.url}/mapa?style=dark`);
});

test("an open text follows a change of language", async ({ page, open }) => {
  await open({ at: "/?open=Test&section=Texts" });
  await page.getByRole("button", { name: "Text in two languages" }).click();
  await expect(page.getByText("Miasto nad morzem.")).toBeVisible();
  await page.getByRole("button", { name: "Українська" }).last().click();
  await expect(page.getByText("Місто біля моря.")).toBeVisible();
  await expect(page.getByRole("button", { name: "НАЗАД", exact: true })).toBeVisible();
});

test("a text shows its pictures, its film's still and all of its frames", async ({ page, open }) => {
  await open({ at: "/?open=Test&section=Html" });
  const film = page.getByRole("button", { name: "Odtwórz film", exact: true });
  await expect(film.locator("img").first()).toHaveAttribute("src", /^data:image\/jpeg/);
  await expect(page.getByRole("button", { name: "Odtworzyć film w aplikacji YouTube?" })).toHaveCount(2);
  await expect(page.getByText("Wersja do druku")).toHaveCount(0);
  await expect(page.getByText("Most jest ZAMKNIĘTY do maja.")).toBeVisible();
  // The editor has written its address without the site's name.
  const map = page.getByRole("button", { name: "Objazdy", exact: true }).locator("img").last();
  await map.scrollIntoViewIfNeeded();
  await expect.poll(() => map.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBe(750);
  await expect(page.getByRole("button", { name: "Most Żeglarski" })).toBeVisible();
  // It is part of the text, and the link around it leads nowhere.
  const plan = page.getByRole("button", { name: "Plan", exact: true }).locator("img").last();
  await expect.poll(() => plan.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBe(300);
});

test("a table's head that asks for more rows than it has leaves the others in their columns", async ({
  page,
  open,
}) => {
  await open({ at: "/?open=Test&section=Html" });
  const left = async (text: string) =>
    (await page.getByRole("cell", { name: text, exact: true }).boundingBox())?.x;
  expect(await left("Poniedziałek")).toBe(await left("Dzień"));
});

test("questions open one by one and stay open", async ({ page, open }) => {
  await page.clock.install();
  await open({ at: "/?open=Test&section=Questions" });
  const group = page.getByRole("button", { name: "Karta mieszkańca" });
  await group.click();
  await page.getByRole("button", { name: "Ile to kosztuje?" }).click();
  await expect(page.getByText("Nic.")).toBeVisible();
  // Nobody has answered it yet.
  await expect(page.getByText("Kiedy będzie gotowa?")).toHaveCount(0);
  // Until then, a tap would count as the second one of a double tap.
  await page.clock.runFor(400);
  await group.click();
  await expect(page.getByText("Nic.")).toBeHidden();
  await page.clock.runFor(400);
  await group.click();
  await expect(page.getByText("Nic.")).toBeVisible();
});

test("a text that is open grows with the chosen size", async ({ page, open }) => {
  await open({ at: "/?open=Agreements" });
  await page.getByRole("button", { name: "Karta Mieszkańca", exact: true }).click();
  await page.getByRole("button", { name: "REGULAMIN KARTY MIESZKAŃCA", exact: true }).click();
  const text = page.getByRole("heading", { name: "Regulamin Karty Mieszkańca", exact: true });
  const sizeOf = (part: Locator) =>
    part.evaluate((element) => Number.parseFloat(getComputedStyle(element).fontSize));
  await expect(text).toBeVisible();
  const before = await sizeOf(text);
  await page.evaluate(() => window.phone?.open?.("Settings"));
  await page.getByRole("slider", { name: "Rozmiar czcionki" }).fill("25");
  await page.getByRole("button", { name: "Zamknij" }).click();
  await expect.poll(() => sizeOf(text)).toBeGreaterThan(before);

  await page.evaluate(() => window.phone?.open?.("Article", { id: 7102001 }));
  const heading = await sizeOf(page.getByText("Co warto wiedzieć"));
  expect(heading).toBeGreaterThan(await sizeOf(page.getByText("Przygotowania trwały")));
});
