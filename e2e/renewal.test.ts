import sharp from "sharp";
import { expect, press, test } from "./city";

test("the renewal form, which is still in preparation, works to its end, and says that nothing was sent", async ({
  page,
  city,
  open,
}) => {
  await page.clock.install();
  const pin = city.people.find("marek@morvik.example")?.person;
  if (pin) pin.pin = "2468";
  await open({ as: "marek@morvik.example", stored: { PIN: "" }, at: "/?open=CardSubmitV2" });
  await page.getByRole("checkbox").click();
  await press(page, "DALEJ");
  await page.getByRole("textbox", { name: "Ulica" }).fill("");
  await press(page, "POTWIERDZAM DANE");
  await expect(page.getByText("Wprowadź nazwę ulicy.")).toBeVisible();
  await page.getByRole("textbox", { name: "Ulica" }).fill("Morska");
  await press(page, "POTWIERDZAM DANE");
  await page.getByRole("checkbox", { name: "Mam zameldowanie w Morvik" }).click();
  await press(page, "DALEJ");
  await page.getByRole("checkbox", { name: "Bilet JTR" }).click();
  await press(page, "DALEJ");
  const chooser = page.waitForEvent("filechooser");
  await press(page, "Wgraj zdjęcie");
  const picture = sharp({ create: { width: 300, height: 400, channels: 3, background: "#335577" } });
  const file = { name: "photo.png", mimeType: "image/png", buffer: await picture.png().toBuffer() };
  await (await chooser).setFiles(file);
  await expect(page.getByRole("img", { name: "Podgląd zdjęcia" })).toBeVisible();
  await press(page, "DALEJ");
  await page.getByRole("radio", { name: "Karta limitowana" }).click();
  await press(page, "DALEJ");
  await page.getByRole("combobox").click();
  await page.getByRole("option").first().click();
  await press(page, "ZŁÓŻ WNIOSEK");
  await expect(page.getByText(/wniosek nie został wysłany/)).toBeVisible();
  expect(city.received("/api/cards/submit")).toHaveLength(0);
});
