import { expect, press, test } from "./city";

test("a notice with its documents, the next one by a swipe, and its link by e-mail", async ({
  page,
  city,
  open,
}) => {
  await page.clock.install();
  await open({ at: "/?open=VUV" });
  await page.getByRole("button", { name: /Przetargi na nieruchomości/ }).dblclick({ delay: 40 });
  const places = page.getByRole("button", { name: /^20\d\d$/ });
  await expect(places.first()).toHaveText(String(new Date().getFullYear()));
  await places.first().click();
  const card = page.getByRole("button", { name: /^Ogłoszenie nr 751214/ });
  await card.click();
  await expect(page.getByRole("link", { name: /mapa.pdf/ })).toBeVisible();

  // The newest has nothing after it; the older one lies to the right.
  const older = page.getByRole("heading", { name: "Sprzedaż działki nr 213, ul. Wrzosowa" });
  await expect(async () => {
    // Until the mouse moves, the wheel goes on turning what it met first: what catches double taps, if that was still up.
    await page.mouse.move(100, 400);
    await page.mouse.move(195, 400);
    await page.mouse.wheel(390, 0);
    await expect(older).toBeVisible({ timeout: 3000 });
  }).toPass();
  await page.getByRole("link", { name: /mapa.pdf/ }).click();
  await expect(page.frameLocator("iframe").getByRole("heading", { name: "mapa.pdf" })).toBeVisible();
  await page.keyboard.press("Escape");

  await page.getByRole("button", { name: "E-mail" }).click();
  await press(page, "PRZEŚLIJ");
  await expect(page.getByText("Nie wprowadzileś adresu email.")).toBeVisible();
  await page.getByRole("textbox", { name: "E-mail *" }).fill("jan@morvik.example");
  let arrive = () => {};
  const until = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  city.faults.push({ path: "/api/contents/send_eto_link", until, times: 1 });
  await press(page, "PRZEŚLIJ", 2);
  // Who doesn't wait for the answer stays where she has gone, also when she has read it.
  await page.keyboard.press("Escape");
  arrive();
  await expect(page.getByText("Wiadomość została wysłana pomyślnie")).toBeVisible();
  expect(city.received("/api/contents/send_eto_link").map(({ body }) => body?.content_id)).toEqual([
    "751213",
  ]);
  await press(page, "OK");
  await expect(page.getByRole("link", { name: /mapa.pdf/ })).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(card).toBeVisible();
});
