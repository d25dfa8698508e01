import type { Page } from "@playwright/test";
import { expect, leaveFor, press, settled, test } from "./city";

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name }).last();
const stored = (page: Page, key: string) =>
  page.evaluate((name) => localStorage.getItem(`secure:${name}`), key);
const ofCategory = "/api/contents/posts/category/7101";

/** Swipes to the next page, or with -1 to the one before. */
async function swipe(page: Page, by = 1) {
  await page.mouse.move(195, 500);
  await page.mouse.wheel(by * 390, 0);
}

test("older news load without doubles, and closing an article leads back to its place in the list", async ({
  page,
  city,
  open,
}) => {
  await open({ at: "/?open=Articles" });
  await expect(button(page, "Kładka na Wyspę Solną")).toBeVisible();
  // A new article moves all others by one place.
  const [newest] = city.contents.news.stories(7101, city.url);
  city.contents.news.fresh.push({ category: 7101, post: { ...newest, id: 1, title: "Lodowisko otwarte" } });
  const tenth = city.contents.news.stories(7101, city.url)[10];
  const later = city.contents.news.stories(7101, city.url)[14];
  await page.mouse.move(195, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 700);
    await expect(button(page, String(later?.title))).toBeInViewport({ timeout: 200 });
  }).toPass();
  await expect(page.getByRole("button", { name: String(tenth?.title) })).toHaveCount(1);
  const pages = city.received(ofCategory).map(({ query }) => /page=(\d)/.exec(query)?.[1]);
  expect(new Set(pages).size).toBe(pages.length);

  await button(page, String(later?.title)).click();
  await expect(page.getByRole("heading", { name: String(later?.title) })).toBeVisible();
  await expect.poll(() => stored(page, "READ")).toBe(String(later?.id));
  await page.keyboard.press("Escape");
  await expect(button(page, String(later?.title))).toBeInViewport();
});

test("a post gets its star once, is shared, and leads to its neighbours", async ({ page, city, open }) => {
  await page.addInitScript(() => {
    const shared: unknown[] = [];
    Object.assign(navigator, { share: async (what: unknown) => shared.push(what) });
    Object.assign(window, { shared });
  });
  await open({ at: "/?open=Article&id=7102001&category_id=7102", stored: { FAVORITES: "5" } });
  const [newest, second, third] = city.contents.news.stories(7102, city.url);
  const heading = (post = newest) => page.getByRole("heading", { name: String(post?.title) });
  await expect(heading(second)).toBeInViewport();
  await button(page, "Dodaj do ulunionych").evaluate((star: HTMLElement) => {
    star.click();
    star.click();
  });
  await expect(button(page, "Usun z ulunionych")).toBeVisible();
  expect(await stored(page, "FAVORITES")).toBe("5,7102001");
  await button(page, "Udostępnij").click();
  expect(await page.evaluate(() => (window as never as { shared: { url: string }[] }).shared[0]?.url)).toBe(
    second?.url,
  );

  await swipe(page);
  await expect(heading(third)).toBeInViewport();
  await swipe(page, -1);
  await expect(heading(second)).toBeInViewport();
  await settled(page);
  await swipe(page, -1);
  await expect(heading(newest)).toBeInViewport();
  await expect.poll(() => stored(page, "READ")).toBe("7102001,7102002,7102000");
});

test("a notification's announcement replaces an open article, and has a star of its own", async ({
  page,
  city,
  open,
}) => {
  await open({ at: "/?open=Article&id=7102001&category_id=7102" });
  await expect(page.getByRole("heading", { name: /^Biblioteka na Rybakach/ })).toBeVisible();
  const [first, second] = city.contents.news.announcements();
  await page.evaluate((id) => window.phone?.touch?.({ type: "alert", id }), first?.id);
  await expect(page.getByRole("heading", { name: String(first?.title) })).toBeInViewport({ ratio: 1 });
  await button(page, "Dodaj do ulunionych").click();
  await expect.poll(() => stored(page, "FAVORITES_ALERTS")).toBe(String(first?.id));
  expect(await stored(page, "FAVORITES")).toBeNull();
  await settled(page);
  await swipe(page);
  await expect(page.getByRole("heading", { name: String(second?.title) })).toBeInViewport();
  await page.keyboard.press("Escape");
  await expect(page.getByRole("heading", { name: String(second?.title) })).not.toBeInViewport();
});

test("an announcement isn't shown after its last day, however slow the city is", async ({
  page,
  city,
  open,
}) => {
  await page.clock.install();
  await open({ at: "/?open=Alerts" });
  const wind = button(page, /^Nieprzeczytane Silny wiatr/);
  await expect(wind).toBeInViewport();
  await settled(page);
  const release = city.hold("/api/contents/alerts");
  await page.clock.fastForward(48 * 3_600_000);
  await leaveFor(page, 1000);
  await expect(button(page, /^Nieprzeczytane Most Żeglarski/)).toBeInViewport();
  await expect(wind).toHaveCount(0);
  release();
});

test("a neighbour that failed to load says so only when it comes into sight, and closes nothing", async ({
  page,
  city,
  open,
}) => {
  await page.clock.install();
  const posts = "/api/contents/posts";
  // The first request is for the post that was opened.
  const release = city.hold(posts);
  await open({ at: "/?open=Article&id=7102001&category_id=7102" });
  await expect.poll(() => city.received(posts)).toHaveLength(1);
  city.faults.push({ path: posts, status: 500 });
  release();
  await expect(page.getByRole("heading", { name: /^Biblioteka na Rybakach/ })).toBeVisible();
  await expect.poll(() => city.received(posts).filter(({ status }) => status === 500)).toHaveLength(2);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
  await settled(page);
  await swipe(page);
  await expect(page.getByRole("alert").last()).toBeInViewport();
  city.faults = [];
  await press(page, "SPRÓBUJ PONOWNIE");
  await expect(page.getByRole("heading", { name: /^Nowy mural/ })).toBeInViewport();
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
});

test("lists are filled at once, also one that the city left out, and follow the language", async ({
  page,
  city,
  open,
}) => {
  const { 7101: first, 7103: third } = Object.fromEntries(
    [7101, 7103].map((id) => [
      id,
      city.contents.news
        .stories(id, city.url)
        .slice(0, 10)
        .map((post) => ({ ...post, publication_date_ts: String(post.publication_date_ts) })),
    ]),
  );
  city.faults.push({
    path: "/api/contents/newest",
    status: 200,
    body: { newest: { 7101: first, 7102: null, 7103: third } },
    times: 1,
  });
  await open({ at: "/?open=Articles&category_id=7103" });
  await expect(button(page, "Basen na Młyńcach")).toBeInViewport();
  expect(city.received("/api/contents/posts/category/7103")).toHaveLength(0);
  await page.getByRole("tab", { name: "KULTURA" }).click();
  await expect(button(page, "Teatr Latarnia")).toBeInViewport();
  await page.evaluate(() => window.phone?.open?.("Languages"));
  const release = city.hold("/api/contents/newest");
  await page.getByRole("radio", { name: /Укр/ }).click();
  await page.keyboard.press("Escape");
  await expect(page.getByRole("tab", { name: "КУЛЬТУРА" })).toHaveAttribute("aria-selected", "true");
  await expect(page.getByRole("button", { name: "Teatr Latarnia" })).toHaveCount(0);
  release();
  await expect(button(page, "Театр «Ліхтарня»")).toBeInViewport();
});

test("a new favourite is loaded, and a list of favourites that fails closes nothing", async ({
  page,
  city,
  open,
}) => {
  city.faults.push({ path: "/api/partners/listex", status: 404 });
  await open({ at: "/?open=Favorites" });
  const nothing = page.getByText("Nie znaleziono ulubionych artykułów");
  await expect(nothing).toBeVisible();
  await settled(page);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
  await page.evaluate(() => window.phone?.open?.("Article", { id: 7102001 }));
  await button(page, "Dodaj do ulunionych").click();
  await expect(button(page, "Usun z ulunionych")).toBeVisible();
  const release = city.hold("/api/contents/posts");
  await page.keyboard.press("Escape");
  await expect(page.getByRole("tab", { name: "WIADOMOŚCI" })).toBeInViewport();
  await expect(nothing).toHaveCount(0);
  release();
  await expect(button(page, /^Biblioteka na Rybakach/)).toBeInViewport();
});

test("a post is read aloud in its language, until the end or until it is left", async ({ page, open }) => {
  await page.addInitScript(() => {
    const said: { lang: string; text: string; onend: (event: object) => void }[] = [];
    const speechSynthesis = { speak: (one: never) => said.push(one), cancel: () => {} };
    Object.defineProperty(window, "speechSynthesis", { value: speechSynthesis });
    Object.assign(window, { SpeechSynthesisUtterance: class {}, said });
  });
  await open({ at: "/?open=Article&id=7102001&category_id=7102", stored: { "SETTINGS.lang": "ua" } });
  const said = () => page.evaluate(() => (window as never as { said: object[] }).said);
  await button(page, "Прослухати статтю").click();
  await expect.poll(said).toMatchObject([{ lang: "uk", text: expect.stringMatching(/^Нова читальня/) }]);
  await expect(button(page, "Зупинити")).toBeVisible();
  await page.evaluate(() =>
    (window as never as { said: { onend: (event: object) => void }[] }).said[0]?.onend({}),
  );
  await button(page, "Прослухати статтю").click();
  await expect(button(page, "Зупинити")).toBeVisible();
  await page.evaluate(() => window.phone?.open?.("Alerts"));
  await page.keyboard.press("Escape");
  await expect(button(page, "Прослухати статтю")).toBeVisible();
});
