import type { Page } from "@playwright/test";
import sharp from "sharp";
import type { City } from "../city/city";
import { dashboard, enterPin, expect, leaveFor, press, settled, stumble, test } from "./city";
import { addPhoto } from "./photos";

const resident = { as: "piotr@morvik.example", stored: { PIN: "" }, at: "/?open=FillingsAdd" };
const title = (page: Page, name: string) => page.getByRole("heading", { name, exact: true });
const said = (page: Page, text: string | RegExp) => page.getByRole("alertdialog").getByText(text);

async function chooseType(page: Page) {
  await page.getByRole("button", { name: "Latarnie" }).click();
  await page.getByRole("radio", { name: /^Uszkodzone latarnie/ }).click();
  await press(page, "DALEJ");
  await expect(title(page, "Wybierz lokalizację")).toBeVisible();
}

async function choosePlace(page: Page) {
  const map = page.getByRole("region", { name: "Wybierz lokalizację" });
  await map.click({ position: { x: 195, y: 450 } });
  await expect(page.getByText(/województwo nadmorskie/)).toBeVisible();
}

async function describe(page: Page) {
  await press(page, "DALEJ");
  await page.getByLabel("Opis zgłoszenia").fill("Latarnia nie świeci.");
  await page.getByRole("checkbox").click();
}

const sizesOf = (city: City, paths: readonly string[] = []) =>
  Promise.all(
    paths.map(async (path) => {
      const { width, height } = await sharp(city.uploads.get(path)).metadata();
      return [width, height];
    }),
  );

test("a resident reports a broken lamp with three photos", async ({ page, city, open }) => {
  await page.clock.install();
  await open(resident);
  await chooseType(page);
  await choosePlace(page);
  // The second tap must not register the place twice.
  await press(page, "DALEJ", 2);
  await expect(title(page, "Dodaj zdjęcie")).toBeVisible();
  await addPhoto(page, "Zrób zdjęcie", 1, [3000, 4000]);
  await addPhoto(page, "Dodaj zdjęcie", 2, [1000, 2000]);
  await addPhoto(page, "Dodaj zdjęcie", 3, [640, 360]);
  await describe(page);

  const refusal = { message: { type: "error", content: "Przerwa techniczna" } };
  city.faults.push({ path: "/api/fillings/completewithpictures", status: 400, body: refusal, times: 1 });
  await press(page, "WYŚLIJ");
  await expect(said(page, "Przerwa techniczna")).toBeVisible();
  await page.getByRole("button", { name: "OK", exact: true }).click();
  // Some refusals come with a status of success.
  const objection = { info: { error: "Opis jest za krótki" } };
  city.faults.push({ path: "/api/fillings/completewithpictures", status: 200, body: objection, times: 1 });
  await press(page, "WYŚLIJ");
  await expect(said(page, "Opis jest za krótki")).toBeVisible();
  await page.getByRole("button", { name: "OK", exact: true }).click();
  // The city has the report, but answers with an error each time.
  for (let attempt = 0; attempt < 3; attempt++) await stumble(page, "/api/fillings/completewithpictures");
  await press(page, "WYŚLIJ", 2);
  await page.getByRole("button", { name: "Anulować" }).click();
  await expect(said(page, "Zgłoszenie zostało wysłane")).toBeVisible();

  expect(city.received("/api/fillings/dopreadd")).toHaveLength(1);
  const sent = city.reports.all.at(-1);
  expect(sent).toMatchObject({ author: 1002, kindId: 16001, text: "Latarnia nie świeci." });
  expect(await sizesOf(city, sent?.thumbs)).toEqual([
    [1280, 1707],
    [640, 1280],
    [640, 360],
  ]);

  // However the message is closed, the form closes too.
  await page.keyboard.press("Escape");
  await expect(page.getByRole("tab", { name: "Moje" })).toHaveAttribute("aria-selected", "true");
  await expect(page.getByText("Uszkodzone latarnie oświetlenia ulic i placów").first()).toBeVisible();
  expect(city.received("/api/fillings/completewithpictures")).toHaveLength(5);
  // From there, the back button doesn't lead to the next report.
  await page.keyboard.press("Escape");
  await expect(dashboard(page)).toBeVisible();
});

async function writeReport(page: Page) {
  await chooseType(page);
  await choosePlace(page);
  await press(page, "DALEJ");
  await addPhoto(page, "Zrób zdjęcie", 1, [3000, 4000]);
  await describe(page);
}

/** The city gets the report, but neither says so nor can be asked. */
async function sendInDoubt(page: Page, city: City, open: (options: object) => Promise<void>) {
  await page.clock.install();
  await open(resident);
  await writeReport(page);
  for (let attempt = 0; attempt < 3; attempt++) await stumble(page, "/api/fillings/completewithpictures");
  city.faults = [{ path: "/api/fillings/get", status: 500 }];
  await press(page, "WYŚLIJ");
  await page.getByRole("button", { name: "Anulować" }).click();
  await expect(said(page, /mogły mimo to dotrzeć/)).toBeVisible();
  await page.getByRole("button", { name: "OK", exact: true }).click();
  city.faults = [];
}

test("a report in doubt is looked up before its photos are sent again", async ({ page, city, open }) => {
  await sendInDoubt(page, city, open);
  await press(page, "WYŚLIJ");
  await expect(said(page, "Zgłoszenie zostało wysłane")).toBeVisible();
  expect(city.received("/api/fillings/addpictures")).toHaveLength(1);
  expect(city.reports.all.at(-1)).toMatchObject({ text: "Latarnia nie świeci." });
});

async function comeBackAfter(page: Page, hours: number) {
  await page.evaluate(() => window.phone?.open?.("Main"));
  await expect(dashboard(page)).toBeVisible();
  await page.clock.fastForward(hours * 60 * 60_000);
  await page.evaluate(() => window.phone?.open?.("FillingsAdd"));
}

test("who comes back hours later reads that the report has arrived", async ({ page, city, open }) => {
  await sendInDoubt(page, city, open);
  await comeBackAfter(page, 2);
  await expect(said(page, "Zgłoszenie zostało wysłane")).toBeVisible();
});

test("nobody is thanked for a report that arrived three days ago", async ({ page, city, open }) => {
  await sendInDoubt(page, city, open);
  await comeBackAfter(page, 3 * 24);
  await expect(page.getByRole("button", { name: "Latarnie" })).toBeVisible();
  await settled(page);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
});

test("who is told days later to check whether a report has arrived reads that it has", async ({
  page,
  city,
  open,
}) => {
  await page.clock.install();
  await open({ as: resident.as, pin: "2468" });
  await page.evaluate(() => window.phone?.open?.("FillingsAdd"));
  await writeReport(page);
  const answer = city.hold("/api/fillings/completewithpictures");
  await press(page, "WYŚLIJ");
  // Android ends the app.
  await leaveFor(page, 1000, async () => {
    await expect.poll(() => page.evaluate(() => localStorage.getItem("file:drafts"))).toBeTruthy();
    await page.clock.fastForward(3 * 24 * 60 * 60_000);
    await page.goto(city.url);
    answer();
  });
  await enterPin(page, "2468");
  await expect(said(page, /mogły mimo to dotrzeć/)).toBeVisible();
  await page.getByRole("button", { name: "OK", exact: true }).click();
  await expect(said(page, "Zgłoszenie zostało wysłane")).toBeVisible();
});

test("a double tap on the arrow goes back one step, and on a photo's cross removes that photo", async ({
  page,
  open,
}) => {
  await page.clock.install();
  await open(resident);
  await page.getByRole("button", { name: "Latarnie" }).click();
  await expect(title(page, "Wybierz rodzaj")).toBeVisible();
  await page.getByRole("button", { name: "Wróć", exact: true }).last().dblclick();
  await expect(title(page, "Wybierz kategorię")).toBeVisible();
  await chooseType(page);
  await choosePlace(page);
  await press(page, "DALEJ");
  for (const number of [1, 2, 3]) await addPhoto(page, "Dodaj zdjęcie", number, [64, 64]);
  await page.getByRole("button", { name: "Usuń 1" }).dblclick();
  await expect(page.getByRole("button", { name: /^Usuń \d/ })).toHaveCount(2);
});

test("going back to the map shows it as it was left", async ({ page, open }) => {
  await page.clock.install();
  await open(resident);
  await chooseType(page);
  await choosePlace(page);
  const marker = page.getByRole("button", { name: /województwo nadmorskie/ });
  const height = async () => Math.round((await marker.boundingBox())?.y ?? 0);
  const before = await height();
  await page.getByRole("button", { name: "Przybliżyć" }).click();
  await page.clock.runFor(1000);
  const now = await height();
  expect(now).not.toBe(before);
  await press(page, "DALEJ");
  await expect(title(page, "Dodaj zdjęcie")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect.poll(height).toBe(now);
});

test("the address is that of the last point, and a place outside the city isn't taken", async ({
  page,
  city,
  open,
}) => {
  await page.clock.install();
  await open(resident);
  await chooseType(page);
  const map = page.getByRole("region", { name: "Wybierz lokalizację" });
  city.faults.push({ path: "/nominatim", delay: 700, times: 1 });
  await map.click({ position: { x: 100, y: 300 } });
  await map.click({ position: { x: 195, y: 450 } });
  const address = page.getByText(/województwo nadmorskie/);
  const shown = await address.textContent();
  const answers = () => city.received("/nominatim/reverse.php").filter(({ status }) => status === 200);
  await expect.poll(() => answers().length).toBe(2);
  await page.clock.runFor(100);
  await expect(address).toHaveText(String(shown));

  await map.click({ position: { x: 100, y: 100 } });
  await expect(said(page, /^Wygląda na to/)).toBeVisible();
  await page.getByRole("button", { name: "OK", exact: true }).click();
  await press(page, "DALEJ");
  await expect(said(page, /^Proszę wskazać miejsce/)).toBeVisible();
  await page.getByRole("button", { name: "OK", exact: true }).click();

  city.faults.push({ path: "/nominatim", ...refused, times: 1 });
  await map.click({ position: { x: 195, y: 450 } });
  await expect(page.getByRole("alertdialog")).toBeVisible();
  await page.getByRole("button", { name: "OK", exact: true }).click();
  expect(city.received("/api/fillings/dopreadd")).toHaveLength(0);
  // A place was chosen, so its address is asked for once more.
  await press(page, "DALEJ");
  await expect(title(page, "Dodaj zdjęcie")).toBeVisible();
});

const refused = { status: 400, body: { message: { type: "error", content: "Przerwa techniczna" } } };
const missing = [
  ["/api/fillings/subcategories", refused, /rodzajów usterek/],
  ["/api/fillings/left_to_submit", { status: 200, body: { left_to_submit: 0 } }, /do 5 usterek dziennie/],
  ["/api/cards/agreements", { status: 200, body: { agreements: { status: -1 } } }, /zgód/],
] as const;

for (const [path, fault, text] of missing)
  test(`a report that can't be sent doesn't begin: ${path}`, async ({ page, city, open }) => {
    city.faults.push({ path, ...fault });
    await open(resident);
    await expect(said(page, text)).toBeVisible();
    await page.getByRole("button", { name: "OK", exact: true }).click();
    await expect(title(page, "Wybierz kategorię")).toHaveCount(0);
  });

test("a limit that was reached earlier doesn't keep anybody from a report", async ({ page, city, open }) => {
  await page.clock.install();
  const none = { path: "/api/fillings/left_to_submit", status: 200, body: { left_to_submit: 0 } };
  city.faults = [none];
  await open(resident);
  await expect(said(page, /do 5 usterek dziennie/)).toBeVisible();
  await press(page, "OK");
  await expect(dashboard(page)).toBeVisible();
  city.faults = [];
  await page.evaluate(() => window.phone?.open?.("FillingsAdd"));
  await expect(title(page, "Wybierz kategorię")).toBeVisible();
  await settled(page);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
});

test("a check that fails doesn't close a report that has begun", async ({ page, city, open }) => {
  await page.clock.install();
  await open(resident);
  await chooseType(page);
  const left = "/api/fillings/left_to_submit";
  const asked = city.received(left).length;
  city.faults = [
    { path: left, status: 200, body: { left_to_submit: 0 } },
    { path: "/api/cards/agreements", ...refused },
  ];
  await page.evaluate(() => window.phone?.open?.("About"));
  await page.keyboard.press("Escape");
  await expect.poll(() => city.received(left).length).toBeGreaterThan(asked);
  await settled(page);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
  await expect(title(page, "Wybierz lokalizację")).toBeVisible();
});

test("what failed to load is asked for again on the next step", async ({ page, city, open }) => {
  // An answer without a list of kinds.
  city.faults.push({ path: "/api/fillings/subcategories", status: 200, body: {}, times: 1 });
  await open(resident);
  await expect(said(page, /rodzajów usterek/)).toBeVisible();
  await page.keyboard.press("Escape");
  await page.getByRole("button", { name: "Latarnie" }).click();
  await expect(page.getByRole("radio", { name: /^Uszkodzone latarnie/ })).toBeVisible();
});

test("the place can be given as an address, without touching the map", async ({ page, city, open }) => {
  await page.clock.install();
  await open(resident);
  await chooseType(page);
  const field = page.getByRole("textbox", { name: "Wpisz adres" });
  await field.fill("Nibylandia 5");
  await field.press("Enter");
  await expect(said(page, "Nie znaleziono takiego adresu w mieście.")).toBeVisible();
  await page.getByRole("button", { name: "OK", exact: true }).click();
  await expect(field).toHaveValue("Nibylandia 5");

  // What comes before the button acts is said once, not again by the button.
  await field.fill("Nibylandia 6");
  await page.getByRole("button", { name: "DALEJ", exact: true }).click();
  await expect(said(page, "Nie znaleziono takiego adresu w mieście.")).toBeVisible();
  await page.clock.runFor(1000);
  await press(page, "OK");
  await expect(page.getByRole("alertdialog")).toHaveCount(0);

  await field.fill("Bursztynowa 12");
  await field.press("Enter");
  await page.getByRole("button", { name: /^12, .*Bursztynowa/ }).click();
  await expect(page.getByText(/^12, .*Bursztynowa.*województwo nadmorskie/)).toBeVisible();
  await press(page, "DALEJ");
  await expect(title(page, "Dodaj zdjęcie")).toBeVisible();
  expect(city.received("/api/fillings/dopreadd").at(-1)?.body).toMatchObject({
    address: expect.stringMatching(/^12, .*Bursztynowa/),
  });

  // The button may be tapped before an address is found.
  await page.keyboard.press("Escape");
  await field.fill("Wały Miejskie 135");
  const found = city.hold("/nominatim/search.php");
  await press(page, "DALEJ");
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
  found();
  await expect(title(page, "Dodaj zdjęcie")).toBeVisible();
  expect(city.received("/api/fillings/dopreadd").at(-1)?.body).toMatchObject({
    address: expect.stringMatching(/^135, Wały Miejskie/),
  });
});

test("what was done last decides the place, however late an answer comes", async ({
  page,
  context,
  city,
  open,
}) => {
  await context.grantPermissions(["geolocation"]);
  await context.setGeolocation({ latitude: 54.6, longitude: 17.02 });
  await page.clock.install();
  await open(resident);
  await chooseType(page);
  const map = page.getByRole("region", { name: "Wybierz lokalizację" });
  const field = page.getByRole("textbox", { name: "Wpisz adres" });
  const lookingUp = page.getByText("…", { exact: true });
  const typeAddress = async () => {
    await field.fill("Wały Miejskie 135");
    await field.press("Enter");
  };
  const address = page.getByText(/województwo nadmorskie/);

  // An address, typed before that of the touched place has come. The first search for it fails.
  const release = city.hold("/nominatim/reverse.php");
  await map.click({ position: { x: 195, y: 450 } });
  await expect(lookingUp).toBeVisible();
  city.faults.push({ path: "/nominatim/search.php", ...refused, times: 1 });
  await typeAddress();
  await page.getByRole("button", { name: "OK", exact: true }).click();
  await expect(lookingUp).toHaveCount(0);
  release();
  await field.press("Enter");
  await expect(address).toHaveText(/^135, Wały Miejskie/);

  // The map, touched before the typed address and the own position are found.
  const places = city.hold("/nominatim/search.php");
  await typeAddress();
  await choosePlace(page);
  const first = String(await address.textContent());
  places();
  const positions = await page.evaluateHandle(() => {
    const { geolocation } = navigator;
    const find = geolocation.getCurrentPosition.bind(geolocation);
    const found: (() => void)[] = [];
    geolocation.getCurrentPosition = (done, ...more) =>
      find((position) => found.push(() => done(position)), ...more);
    return found;
  });
  await page.getByRole("button", { name: "Swoją lokalizację" }).click();
  await expect.poll(() => positions.evaluate(({ length }) => length)).toBe(1);
  await expect(address).toHaveText(first);
  await map.click({ position: { x: 100, y: 300 } });
  await expect(address).not.toHaveText(first);
  const second = String(await address.textContent());
  await positions.evaluate(([arrive]) => arrive?.());
  await settled(page);
  await expect(address).toHaveText(second);
});
