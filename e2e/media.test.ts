import type { Page } from "@playwright/test";
import { dashboard, enterPin, expect, leaveFor, test } from "./city";

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name }).last();
const counter = (page: Page, text: string) => page.getByText(text, { exact: true });

const boats = "/www/storage/pictures/sailboat";

/** A list of pictures, as an article opens it. */
async function openList(page: Page, titles: (string | null)[]) {
  await page.waitForFunction(() => window.phone?.open && document.querySelector("[role=main]"));
  await page.evaluate(
    ([captions, folder]) => {
      const gallery = captions.map((title, i) => ({ title, name: `${location.origin}${folder}/${i}.png` }));
      window.phone?.open?.("GalleryList", { gallery });
    },
    [titles, boats] as const,
  );
}

test("a report's photos fill the screen, and the page waits where it was", async ({ page, city, open }) => {
  const report = city.reports.all.findLast(({ thumbs }) => thumbs.length === 4);
  await open({ at: `/?open=FillingsView&id=${report?.id}` });
  const second = page.getByRole("button", { name: "2 / 4" }).first();
  await second.scrollIntoViewIfNeeded();
  const place = await second.boundingBox();
  await second.click();
  await expect(counter(page, "2 / 4")).toBeInViewport();
  // For as long as a double tap may take, what has just opened can't be touched.
  await page.waitForTimeout(600);
  await page.mouse.move(195, 400);
  await page.mouse.wheel(390, 0);
  await expect(counter(page, "3 / 4")).toBeInViewport();

  await page.setViewportSize({ width: 844, height: 390 });
  await expect(button(page, "3 / 4")).toBeInViewport({ ratio: 1 });
  await button(page, "3 / 4").click();
  await expect(counter(page, "3 / 4")).not.toBeInViewport();
  await page.setViewportSize({ width: 390, height: 844 });
  await page.keyboard.press("Escape");
  await expect(button(page, "Zamknij")).toHaveCount(0);
  expect(await second.boundingBox()).toEqual(place);
});

test("captions are translated, and the picture on show loads before its neighbours", async ({
  page,
  open,
}) => {
  const asked: string[] = [];
  let answer = () => {};
  const answered = new Promise<void>((done) => {
    answer = done;
  });
  await page.route(`**${boats}/*`, async (route) => {
    asked.push(route.request().url().slice(-5));
    await answered;
    await route.continue();
  });
  await open({ stored: { "SETTINGS.lang": "ua" } });
  await openList(page, ["Port", "<b>Most</b>", "Plaża", null]);
  await expect(page.getByRole("button", { name: "Мост" })).toBeVisible();
  await expect(page.getByText("нулл")).toHaveCount(0);
  await page.getByRole("button", { name: "Мост" }).click();
  await expect(counter(page, "2 / 4")).toBeInViewport();
  await expect(button(page, "Закрити")).toBeInViewport();
  expect(asked).toEqual(["1.png"]);
  answer();
  await expect.poll(() => asked).toEqual(["1.png", "0.png", "2.png"]);
});

test("a caption that can't be translated stays Polish", async ({ page, city, open }) => {
  city.faults.push({ path: "/api/translate", status: 200, body: { result: "" } });
  await open({ stored: { "SETTINGS.lang": "ua" } });
  await openList(page, ["Latarnia morska"]);
  await expect(page.getByText("Latarnia morska")).toBeVisible();
});

test("a message shows over the pictures, and the back button closes it first", async ({
  page,
  city,
  open,
}) => {
  const own = city.reports.all.findLast(({ author, thumbs }) => author === 1002 && thumbs.length > 0);
  const refusal = { message: { type: "error", content: "Przerwa techniczna" } };
  let answer = () => {};
  const until = new Promise<void>((done) => {
    answer = done;
  });
  city.faults.push({ path: "/api/fillings/delete", status: 400, body: refusal, until });
  await open({ as: "piotr@morvik.example", stored: { PIN: "" }, at: `/?open=FillingsView&id=${own?.id}` });
  await button(page, "Usuń").click();
  await button(page, "Potwierdzać").click();
  await button(page, /^1 \/ /).click();
  const shown = page.getByText(/^1 \/ \d$/);
  await expect(shown).toBeInViewport();
  answer();
  const message = page.getByText("Przerwa techniczna");
  await expect(message).toBeInViewport();
  await page.keyboard.press("Escape");
  await expect(message).toHaveCount(0);
  await expect(shown).toBeInViewport();
  await page.keyboard.press("Escape");
  await expect(shown).toHaveCount(0);
});

test("the gallery stays through a gap in the network, and closes for the lock and for another screen", async ({
  page,
  context,
  open,
}) => {
  await page.clock.install();
  await open({ as: "piotr@morvik.example", pin: "2468" });
  await openList(page, ["Port", "Most"]);
  await button(page, "Most").click();
  const shown = counter(page, "2 / 2");
  await expect(shown).toBeInViewport();

  await context.setOffline(true);
  await expect(shown).not.toBeInViewport();
  await context.setOffline(false);
  await expect(shown).toBeInViewport();

  await leaveFor(page, 600_001);
  await enterPin(page, "2468");
  await expect(button(page, "Most")).toBeInViewport();
  await expect(shown).toHaveCount(0);

  await button(page, "Most").click();
  await expect(shown).toBeInViewport();
  await page.evaluate(() => window.phone?.touch?.({ type: "card" }));
  await expect(page.getByRole("heading", { name: "Karta mieszkańca" })).toBeInViewport();
});

const film = (page: Page) =>
  page.evaluate(() => {
    const { currentTime, paused, muted, src } = document.querySelector("video") ?? {};
    return { time: Math.round(currentTime ?? -1), paused, muted, file: src?.split("/").at(-1) };
  });

const openFilm = (page: Page, name: string) =>
  page.evaluate((file) => {
    const html = `<video><source src="${location.origin}/www/storage/films/${file}"></video>`;
    window.phone?.open?.("TextReader", { html });
  }, name);

test("a film plays, is muted, is moved on, ends and begins again", async ({ page, open }) => {
  await open();
  await expect(dashboard(page)).toBeVisible();
  await openFilm(page, "dwa%20mosty i łódź.webm");
  await button(page, "Odtwórz film").click();
  const place = async () => (await film(page)).time;
  await expect.poll(place).toBeGreaterThan(0);
  const file = "dwa%20mosty%20i%20%C5%82%C3%B3d%C5%BA.webm";
  expect(await film(page)).toMatchObject({ paused: false, muted: false, file });
  await button(page, "Wycisz").click();
  await page.getByRole("slider", { name: "Miejsce w filmie" }).fill("950");
  await expect.poll(() => film(page)).toMatchObject({ time: 21, paused: true, muted: true });
  await button(page, "Odtwórz film").click();
  await expect.poll(() => film(page)).toMatchObject({ paused: false });
  await expect.poll(place).toBeLessThan(20);
  await page.keyboard.press("Escape");
  await expect(page.locator("video")).toHaveCount(0);
  await expect(button(page, "Odtwórz film")).toBeInViewport();
});

test("a film that can't be played says so, and can be closed", async ({ page, open }) => {
  await page.route("**/films/brak.webm", (route) => route.fulfill({ status: 404 }));
  await open();
  await expect(dashboard(page)).toBeVisible();
  await openFilm(page, "brak.webm");
  await button(page, "Odtwórz film").click();
  await expect(page.getByText("Wideo niedostępne")).toBeInViewport();
  await button(page, "Zamknij").click();
  await expect(button(page, "Odtwórz film")).toBeInViewport();
});
