import { expect, test } from "./city";

test("the grid opens over a page, and the back button and the arrow lead the same way out", async ({
  page,
  open,
}) => {
  await open({ at: "/?open=Transport&page=-1" });
  const cell = (name: string) => page.getByRole("button", { name, exact: true });
  const title = page.getByRole("heading");
  await expect(title).toHaveText("Transport");
  await cell("Lista przystanków").click();
  await expect(title).toHaveText("Lista przystanków");
  await expect(cell("Ulubione")).toHaveCount(0);

  await page.keyboard.press("Escape");
  await expect(cell("Lista przystanków")).toHaveAttribute("aria-current", "true");
  await cell("Live mapa").click();
  await page.getByRole("button", { name: "Wróć" }).click();
  await expect(cell("Live mapa")).toHaveAttribute("aria-current", "true");
  await page.evaluate(() => window.phone?.open?.("Transport", { page: 1, page_set_time: Date.now() }));
  await expect(cell("Lista linii")).toHaveAttribute("aria-current", "true");
  await page.keyboard.press("Escape");
  await expect(cell("Lista linii")).toHaveCount(0);
});
