import type { Page } from "@playwright/test";
import type { City } from "../city/city";
import { dashboard, enterPin, expect, press, test } from "./city";

const NUMBER = "0a1b2c3d 4e5f6a7b 8c9d0e1f 2a3b4c5d";

async function openProof(page: Page, city: City, open: (options: object) => Promise<void>) {
  const anna = city.people.find("anna@morvik.example");
  Object.assign(anna?.person ?? {}, { pin: "2468" });
  Object.assign(anna ?? {}, { taxes: undefined });
  await page.clock.install();
  await open({ as: anna?.email, stored: { PIN: "2468" } });
  await enterPin(page, "2468");
  await page.clock.runFor(1000);
  await expect(dashboard(page)).toBeVisible();
  await page.evaluate(() => window.phone?.open?.("PITSubmit", { person_id: 1001 }));
  return anna;
}

test("a receipt's number is verified while the page waits, even if some answers are lost", async ({
  page,
  city,
  open,
}) => {
  const anna = await openProof(page, city, open);
  await page.getByRole("radio", { name: "Przez internet" }).click();
  await press(page, "DALEJ");
  await page.getByRole("textbox").fill(NUMBER);
  await expect(page.getByRole("textbox")).toHaveValue(NUMBER.replaceAll(" ", ""));
  city.faults.push({ path: "/api/pit/verification-requests", times: 1, answerLost: true });
  await press(page, "DALEJ", 2);
  await expect.poll(() => anna?.taxes?.status).toBe("pending");
  await page.clock.runFor(31_000);
  await expect(page.getByText("Weryfikujemy numer")).toBeVisible();
  city.faults.push({ path: "/api/pit/verification-requests/status", status: 500 });
  const leave = page.getByRole("button", { name: "ZAMKNIJ" });
  await expect
    .poll(async () => {
      await page.clock.runFor(3000);
      return leave.isVisible();
    })
    .toBe(true);
  city.faults = [];
  for (let wait = 0; wait < 5 && anna?.taxes?.status !== "verified"; wait++) await page.clock.runFor(2000);
  await expect
    .poll(async () => {
      await page.clock.runFor(500);
      return page.getByText("Zweryfikowano!").isVisible();
    })
    .toBe(true);
  await page.clock.runFor(3500);
  await expect(dashboard(page)).toBeVisible();
  expect(city.received("/api/pit/verification-requests")).toHaveLength(1);
});

test("a number that was refused while the answer was lost shows as refused", async ({ page, city, open }) => {
  const anna = await openProof(page, city, open);
  await page.getByRole("radio", { name: "Przez internet" }).click();
  await press(page, "DALEJ");
  await page.getByRole("textbox").fill(NUMBER);
  city.faults.push({ path: "/api/pit/verification-requests", times: 1, answerLost: true });
  await press(page, "DALEJ");
  await expect.poll(() => anna?.taxes?.status).toBe("pending");
  Object.assign(anna?.taxes ?? {}, { status: "rejected", verification_result: "Niezgodność PESEL" });
  await page.clock.runFor(31_000);
  await expect(page.getByText("Wniosek został odrzucony")).toBeVisible();
  await expect(page.getByText("Niezgodność PESEL")).toBeVisible();
});

test("a proof that was withdrawn isn't taken for the refusal of the next one", async ({
  page,
  city,
  open,
}) => {
  // The city keeps what was withdrawn.
  const earlier = { status: "pending", type: "online", online_type: "upo" };
  await page.route("**/verification-requests/status*", (route) => route.fulfill({ json: earlier }));
  await page.route("**/verification-requests/cancel", (route) => {
    earlier.status = "rejected";
    return route.fulfill({ json: { status: "rejected" } });
  });
  await openProof(page, city, open);
  await press(page, "Wycofaj wniosek");
  await page.getByRole("radio", { name: "Przez internet" }).click();
  await press(page, "DALEJ");
  await page.getByRole("textbox").fill(NUMBER);
  city.faults.push({ path: "/api/pit/verification-requests", times: 1, status: 500 });
  await press(page, "DALEJ");
  await expect(page.getByRole("alertdialog")).toContainText("Nie można");
  await expect(page.getByText("Wniosek został odrzucony")).toHaveCount(0);
});

test("documents are sent and withdrawn, and a visit to an office is chosen instead", async ({
  page,
  city,
  open,
}) => {
  const anna = await openProof(page, city, open);
  await page.getByRole("radio", { name: "Przez internet" }).click();
  await press(page, "DALEJ");
  await page.getByRole("tab", { name: "Dokumenty" }).click();
  const chooser = page.waitForEvent("filechooser");
  await press(page, "Wybierz plik");
  await (await chooser).setFiles({
    name: "pit.pdf",
    mimeType: "application/pdf",
    buffer: Buffer.alloc(2_000_000),
  });
  await expect(page.getByText("1.9 MB")).toBeVisible();
  // On a bad connection they take long, and the app keeps waiting for them.
  const arrive = city.hold("/api/pit/verification-requests");
  await press(page, "DALEJ");
  await expect.poll(() => city.received("/api/pit/verification-requests")).toHaveLength(1);
  await page.clock.runFor(60_000);
  expect(city.received("/api/pit/verification-requests/status")).toHaveLength(1);
  arrive();
  await expect(page.getByText("Dokumenty zostały przesłane")).toBeVisible();
  expect(city.received("/api/pit/verification-requests")[0]?.body).toMatchObject({
    "files[0]": { name: "pit.pdf", size: 2_000_000 },
  });
  await press(page, "Wycofaj wniosek");
  await page.getByRole("radio", { name: "Osobiście" }).click();
  await press(page, "DALEJ");
  await page.getByRole("combobox").click();
  await page.getByRole("option", { name: "Urząd Miasta - Ratuszowa" }).click();
  await expect(page.getByText("8:00 - 16:00").first()).toBeVisible();
  await press(page, "DALEJ");
  await expect(page.getByText("Zapraszamy do punktu obsługi")).toBeVisible();
  await expect(page.getByText("Ratuszowa, 1")).toBeVisible();
  expect(anna?.taxes).toMatchObject({ status: "pending", type: "stationary" });

  // The office has verified it meanwhile, so it can't be withdrawn.
  Object.assign(anna?.taxes ?? {}, { status: "verified" });
  await press(page, "Wycofaj wniosek");
  await expect(page.getByRole("alertdialog")).toContainText("Nie można anulować wniosku");
});
