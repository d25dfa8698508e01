import { expect, press, test } from "./city";

test("a notice shows its documents, the next one comes by a swipe, and its link is sent by e-mail", async ({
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
    // Until the mouse moves, the wheel scrolls what it was over before, such as the cover that catches double taps.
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
  const refused = { path: "/api/contents/send_eto_link", status: 200, body: { result: "failed" }, times: 1 };
  city.faults = [refused];
  await press(page, "PRZEŚLIJ");
  await expect(page.getByText(/^Wystąpił błąd podczas wysyłania/)).toBeVisible();
  await press(page, "OK");
  let arrive = () => {};
  const until = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  city.faults.push({ path: "/api/contents/send_eto_link", until, times: 1 });
  await press(page, "PRZEŚLIJ", 2);
  // If the form is left before the answer comes, the message about it closes nothing else.
  await page.keyboard.press("Escape");
  arrive();
  await expect(page.getByText("Wiadomość została wysłana pomyślnie")).toBeVisible();
  expect(city.received("/api/contents/send_eto_link").map(({ body }) => body?.content_id)).toEqual([
    "751213",
    "751213",
  ]);
  await press(page, "OK");
  await expect(page.getByRole("link", { name: /mapa.pdf/ })).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(card).toBeFocused();
});
