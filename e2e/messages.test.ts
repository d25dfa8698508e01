import type { Page } from "@playwright/test";
import sharp from "sharp";
import { expect, press, test } from "./city";

const consent = (page: Page) => page.getByRole("checkbox", { name: "Zgadzam się na kontakt" });
const sizeOf = async (dataAddress: string) => {
  const { width, height } = await sharp(Buffer.from(dataAddress.split(",")[1] ?? "", "base64")).metadata();
  return [width, height];
};

/** Chooses a picture of this size from the phone's library. */
async function choose(page: Page, width: number, height: number) {
  const chooser = page.waitForEvent("filechooser");
  await press(page, "Wstaw zrzut ekranu/nagranie");
  const buffer = await sharp({ create: { width, height, channels: 3, background: "#2b7a99" } })
    .jpeg()
    .toBuffer();
  await (await chooser).setFiles({ name: "screen.jpg", mimeType: "image/jpeg", buffer });
}

test("a letter reaches the city once, and the form stays filled until then", async ({ page, city, open }) => {
  const letters = () => city.received("/api/guest/contact");
  await page.clock.install();
  await open({ as: "piotr@morvik.example", pin: "2468" });
  await page.evaluate(() => window.phone?.open?.("Contact", { subject: "Zgubiona karta" }));
  const text = page.getByRole("textbox", { name: "Treść *" });
  await expect(page.getByRole("textbox", { name: "Temat *" })).toHaveValue("Zgubiona karta");
  await expect(page.getByRole("textbox", { name: "Adres e-mail *" })).toHaveValue("piotr@morvik.example");

  await text.fill(" ".repeat(10));
  await press(page, "WYŚLIJ");
  await expect(page.getByText("Aby kontynuować musisz wyrazić zgodę")).toBeVisible();
  await press(page, "OK");
  await consent(page).click();
  await press(page, "WYŚLIJ");
  await expect(page.getByText("Wiadomość powinna zawierać minimum 10 znaków")).toBeVisible();
  expect(letters()).toHaveLength(0);

  await text.fill("  Proszę o nową kartę.  ");
  city.faults.push({
    path: "/api/guest/contact",
    status: 400,
    body: { message: { type: "error", content: { email: "Zajęty", text: "Za długa" } } },
    times: 1,
  });
  await press(page, "WYŚLIJ");
  await expect(page.getByText("Zajęty\nZa długa")).toBeVisible();
  await press(page, "OK");

  city.faults.push({ path: "/api/guest/contact", delay: 1500 });
  const send = page.getByRole("button", { name: "WYŚLIJ" });
  await send.dblclick();
  await page.clock.runFor(2000);
  await expect(page.getByText("Twoja wiadomość została wysłana")).toBeVisible();
  expect(letters()).toHaveLength(2);
  expect(letters()[1]).toMatchObject({
    authorization: expect.stringContaining("Bearer"),
    body: {
      email: "piotr@morvik.example",
      name: "Piotr Maj",
      phone: "600300400",
      subject: "Zgubiona karta",
      text: "Proszę o nową kartę.",
      set_agreement_v2: "true",
    },
  });
  // However the message is closed, the form closes too.
  await page.keyboard.press("Escape");
  await expect(text).toHaveCount(0);
});

test("if the form is left while a letter is being sent, a message says that it failed, and the text is still there", async ({
  page,
  city,
  open,
}) => {
  await page.clock.install();
  await open({ at: "/?open=Contact" });
  const text = page.getByRole("textbox", { name: "Treść *" });
  await page.getByRole("textbox", { name: "Adres e-mail *" }).fill("jan@morvik.example");
  await page.getByRole("textbox", { name: "Temat *" }).fill("Pytanie");
  await text.fill("Kiedy otwieracie?");
  await consent(page).click();
  const refusal = { message: { type: "error", content: "Przerwa techniczna" } };
  city.faults.push({ path: "/api/guest/contact", status: 400, body: refusal, delay: 2000 });
  await press(page, "WYŚLIJ");
  await expect(text).not.toBeEditable();
  await page.keyboard.press("Escape");
  await expect(text).toHaveCount(0);
  await expect(page.getByRole("alertdialog").getByText("Przerwa techniczna")).toBeVisible();
  await press(page, "OK");
  await page.evaluate(() => window.phone?.open?.("Contact"));
  await expect(text).toHaveValue("Kiedy otwieracie?");
});

for (const [what, answer] of Object.entries({
  nothing: undefined,
  "an error": { status: 500 },
  "a page about repairs": { headers: { "content-type": "text/html" }, body: "<h1>Prace serwisowe</h1>" },
}))
  test(`a letter that is answered by ${what} may have arrived`, async ({ page, city, open }) => {
    await page.clock.install();
    await open({ at: "/?open=Contact" });
    await page.getByRole("textbox", { name: "Adres e-mail *" }).fill("jan@morvik.example");
    await page.getByRole("textbox", { name: "Temat *" }).fill("Pytanie");
    await page.getByRole("textbox", { name: "Treść *" }).fill("Kiedy otwieracie?");
    await consent(page).click();
    if (answer)
      await page.route("**/api/guest/contact", async (route) =>
        route.fulfill({ response: await route.fetch(), ...answer }),
      );
    else city.faults.push({ path: "/api/guest/contact", silent: true });
    await press(page, "WYŚLIJ");
    await expect.poll(() => city.received("/api/guest/contact").length).toBe(1);
    await page.clock.runFor(31_000);
    await expect(page.getByText("Wysłane dane mogły mimo to dotrzeć")).toBeVisible();
    await expect(page.getByText("Błąd")).toHaveCount(0);
    // The app never sends it again by itself.
    expect(city.received("/api/guest/contact")).toHaveLength(1);
    await press(page, "OK");
    await expect(page.getByRole("textbox", { name: "Treść *" })).toHaveValue("Kiedy otwieracie?");
  });

test("a bug report takes pictures along, small enough to send", async ({ page, city, open }) => {
  await page.clock.install();
  await open({ at: "/?open=SubmitBugReport" });
  await page.getByRole("textbox", { name: "Adres e-mail" }).fill("jan@morvik.example");
  await page.getByRole("textbox", { name: "Opis" }).fill("Mapa jest pusta");
  await page.getByRole("combobox", { name: "Priorytet" }).click();
  await page.getByRole("option", { name: "Drobny" }).click();
  for (const [width, height] of [
    [1600, 1200],
    [600, 600],
    [1200, 1600],
  ] as const) {
    const held = await page.getByRole("img").count();
    await choose(page, width, height);
    await expect(page.getByRole("img")).toHaveCount(held + 1);
  }
  await page.getByRole("button", { name: "Usuń 2" }).click();
  await consent(page).click();
  await press(page, "PRZEŚLIJ ZGŁOSZENIE");
  await expect(page.getByText("Dziękujemy za zgłoszenie problemu.")).toBeVisible();

  const [report, ...others] = city.received("/api/bugreport/submit");
  expect(others).toEqual([]);
  expect(report?.body).toMatchObject({
    report_type: "0",
    section: "Karta Mieszkańca",
    subsection: "Drobny",
    text: "Mapa jest pusta",
  });
  const photos = [1, 2, 3].map((place) => String(report?.body?.[`photo-uri${place}`] ?? ""));
  expect(photos[2]).toBe("");
  expect(photos[0]).toMatch(/^data:image\/gif;base64,/);
  expect(await Promise.all(photos.slice(0, 2).map(sizeOf))).toEqual([
    [1024, 768],
    [768, 1024],
  ]);
});

test("a message takes the keyboard, and gives it back when it closes", async ({ page, open }) => {
  await open({ at: "/?open=Contact" });
  await expect(page.locator("html")).toHaveAttribute("lang", "pl");
  const send = page.getByRole("button", { name: "WYŚLIJ" });
  await send.focus();
  await page.keyboard.press("Enter");
  const message = page.getByRole("alertdialog");
  await expect(message.getByRole("heading")).toBeFocused();
  await expect(send).toHaveCount(0);
  const ok = message.getByRole("button", { name: "OK" });
  await page.keyboard.press("Tab");
  await expect(ok).toBeFocused();
  // From the last control, the focus goes through the browser's own ones back to the first.
  await page.keyboard.press("Tab");
  await page.keyboard.press("Tab");
  await expect(ok).toBeFocused();
  await page.keyboard.press("Enter");
  await expect(send).toBeFocused();
});

test("the keyboard leads through a form, and presses its button", async ({ page, city, open }) => {
  await open({ at: "/?open=Login" });
  const email = page.getByRole("textbox", { name: "Adres e-mail *" });
  const password = page.getByRole("textbox", { name: "Hasło *" });
  await expect(email).toHaveAttribute("enterkeyhint", "next");
  await expect(password).toHaveAttribute("enterkeyhint", "go");
  await email.fill("piotr@morvik.example");
  await email.press("Enter");
  await expect(password).toBeFocused();
  await page.keyboard.type("wrong");
  await page.keyboard.press("Enter");
  await expect.poll(() => city.received("/api/login")).toHaveLength(1);
});

test("a photo that can't be read is told", async ({ page, open }) => {
  await open({ at: "/?open=SubmitBugReport" });
  const chooser = page.waitForEvent("filechooser");
  await page.getByRole("button", { name: "Wstaw zrzut ekranu/nagranie" }).click();
  await (await chooser).setFiles({ name: "broken.jpg", mimeType: "image/jpeg", buffer: Buffer.from("no") });
  await expect(page.getByRole("alertdialog")).toContainText("Nie można odczytać tego zdjęcia");
});
