import { expect, press, settled, test } from "./city";

test("after losing a job, a resident finds the benefit, the office and the way there, also on a bad connection", async ({
  page,
  city,
  open,
}) => {
  await page.clock.install();
  city.faults.push({ path: "/api/morvik_support/institution", status: 500, times: 1 });
  await open({ at: "/?open=MorvikWspiera" });
  await page.getByRole("button", { name: "Praca" }).click();
  await page.getByRole("button", { name: "Straciłem lub straciłam pracę" }).click();
  await expect(page.getByRole("button", { name: /Doradca zawodowy/ })).toBeVisible();
  // The first institution has failed to load: its offer is missing, and the list says so.
  await expect(page.getByRole("button", { name: /Zasiłek dla bezrobotnych/ })).toHaveCount(0);
  // What is there stays if everything fails the next time.
  city.faults.push({ path: "/api/morvik_support/institution", status: 500 });
  await press(page, "SPRÓBUJ PONOWNIE");
  await settled(page);
  await expect(page.getByRole("button", { name: /Doradca zawodowy/ })).toBeVisible();
  city.faults = [];
  await press(page, "SPRÓBUJ PONOWNIE");
  await page.getByRole("button", { name: /Zasiłek dla bezrobotnych/ }).click();
  await expect(page.getByText("Rejestracja w urzędzie pracy")).toBeVisible();
  await press(page, "DANE ADRESOWE");
  await expect(page.getByText("ul. Targowa 7 81-300 Morvik").last()).toBeVisible();
  await expect(
    page
      .getByRole("region", { name: "Urząd Pracy w Morviku" })
      .or(page.getByLabel("Urząd Pracy w Morviku"))
      .first(),
  ).toBeVisible();
  for (const [role, back] of [
    ["heading", /Zasiłek dla bezrobotnych/],
    ["button", /Doradca zawodowy/],
    ["button", /Kursy i szkolenia/],
    ["button", /Zdrowie/],
  ] as const) {
    await page.keyboard.press("Escape");
    await expect(page.getByRole(role, { name: back })).toBeVisible();
  }
});
