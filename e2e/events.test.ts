import type { Page } from "@playwright/test";
import { announced } from "../city/events";
import { expect, leaveFor, press, settled, test } from "./city";

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name }).last();
const heading = (page: Page, name: string) => page.getByRole("heading", { name });
const stored = (page: Page, key: string) =>
  page.evaluate((name) => localStorage.getItem(`secure:${name}`), key);

/** A Monday, shortly before midnight on the city's clocks. */
const LATE = Date.UTC(2027, 4, 10, 23, 0);

test("the events of a day are found and swiped, and a starred one is found among the favourites", async ({
  page,
  city,
  open,
}) => {
  await open({ at: `/?open=Events&date=${LATE}` });
  await expect(button(page, "MAJ 2027")).toBeVisible();
  await expect(button(page, "Poranna rozgrzewka")).toBeVisible();
  await button(page, "Poranna rozgrzewka").click();
  // Until then the page is sliding in, and the neighbour on the other side would count as seen.
  await expect(heading(page, "Poranna rozgrzewka nad kanałem")).toBeInViewport({ ratio: 1 });
  await expect(page.getByText("10 Maja 2027 - Poniedziałek").first()).toBeVisible();
  await button(page, "Dodaj do ulunionych").click();
  await expect(button(page, "Usun z ulunionych")).toBeVisible();
  await settled(page);
  // Opening an event asks for it and its neighbours, not for the whole list.
  expect(city.received("/api/contents/events_posts")).toHaveLength(2);
  await page.mouse.move(195, 500);
  await page.mouse.wheel(390, 0);
  await expect(heading(page, "Morze na płótnie")).toBeInViewport();
  await expect.poll(async () => (await stored(page, "READ"))?.split(",")).toHaveLength(2);

  await page.keyboard.press("Escape");
  await expect(button(page, "MAJ 2027")).toBeInViewport();
  await page.evaluate(() => window.phone?.open?.("Favorites"));
  await page.getByRole("tab", { name: "WYDARZENIA" }).click();
  await button(page, /^Poranna rozgrzewka/).click();
  await button(page, "Usun z ulunionych").click();
  await expect.poll(() => stored(page, "FAVORITES_EVENTS")).toBe("");
  await expect(heading(page, "Poranna rozgrzewka nad kanałem")).toBeInViewport();
  await page.keyboard.press("Escape");
  await expect(page.getByText("Nie znaleziono ulubionych wydarzeń")).toBeInViewport();
});

test("after swiping past the last loaded event, the user can try again or close the page", async ({
  page,
  city,
  open,
}) => {
  await open({ at: `/?open=Events&date=${LATE}` });
  const last = button(page, /^Kosz dla każdego/);
  await expect(last).toBeAttached();
  // Scrolling to the last event already asks for more.
  city.faults.push({ path: "/api/events/list", status: 404 });
  await last.click();
  await expect(heading(page, "Kosz dla każdego")).toBeInViewport();
  await settled(page);
  await page.mouse.move(195, 500);
  await page.mouse.wheel(390, 0);
  await expect(page.getByRole("alert")).toBeInViewport();
  await expect(button(page, "Zamknij")).toBeInViewport();
  city.faults = [];
  await button(page, "SPRÓBUJ PONOWNIE").click();
  await expect(heading(page, "Otwarta próba chóru")).toBeInViewport();

  await page.evaluate(() => window.phone?.open?.("Languages"));
  await page.getByRole("radio", { name: /Укр/ }).click();
  await page.keyboard.press("Escape");
  await expect(heading(page, "Відкрита репетиція хору")).toBeInViewport();
});

test("the newest choice of day and category holds at once, however slow the city is", async ({
  page,
  city,
  open,
}) => {
  await open({ at: `/?open=Events&date=${LATE}` });
  await expect(button(page, "Poranna rozgrzewka")).toBeVisible();
  const release = city.hold("/api/events/list");
  await page.getByRole("radio", { name: "11 maja" }).dblclick({ delay: 40 });
  await expect(page.getByRole("button", { name: "Poranna rozgrzewka" })).toHaveCount(0);
  await button(page, "Czerwiec 2027").click();
  await page.getByRole("button", { name: "Filtry" }).press("Enter");
  await button(page, "Wydarzenia sportowe").click();
  await expect(page.getByRole("radio", { checked: true })).toHaveAccessibleName("1 Czerwca");
  release();
  await expect(button(page, /^Kosz dla każdego/)).toBeVisible();
  await expect(page.getByRole("button", { name: /^(Bajkowe|Zmierz)/ })).toHaveCount(0);
  expect(city.received("/api/events/list/01.06.2027/8457/0")).toHaveLength(1);
});

test("after a night, the events of the new day show, whatever day was chosen before", async ({
  page,
  open,
}) => {
  await page.clock.install();
  await open({ at: "/?open=Events" });
  const chosen = page.getByRole("radio", { checked: true });
  await expect(chosen).toHaveAccessibleName("10 Marca");
  for (const [choice, next] of [
    ["10 Marca", "11 Marca"],
    ["13 Marca", "12 Marca"],
  ] as const) {
    await page.getByRole("radio", { name: choice }).click();
    await leaveFor(page, 1000);
    await expect(chosen).toHaveAccessibleName(choice);
    await leaveFor(page, 24 * 3_600_000);
    await expect(chosen).toHaveAccessibleName(next);
  }
});

test("the map tells how far an event is, and the back button closes the map alone", async ({
  page,
  city,
  open,
  context,
}) => {
  // The city may send null for what it doesn't know about an event.
  const posts = announced(city.url).map((event) => ({ ...event, gallery: null, categories: null }));
  Object.assign(posts[1] ?? {}, { is_free: "1", tickets: posts[1]?.url });
  city.faults.push({ path: "/api/contents/events_posts", status: 200, body: { posts: posts.slice(1) } });
  await context.grantPermissions(["geolocation"]);
  await context.setGeolocation({ latitude: 54.65, longitude: 17.1 });
  await open({ at: "/?open=Event&id=88001" });
  await button(page, "Pokaż na mapie").click();
  await expect(page.getByText("Odległość: 4 km Czas dojazdu: 4 min")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(page.getByText("Odległość")).toHaveCount(0);
  await expect(heading(page, "Jazz w Spichlerzu")).toBeInViewport();

  const seller = page.waitForEvent("popup");
  await page.getByRole("link", { name: "Kup bilety" }).click();
  expect((await seller).url()).toBe(posts[1]?.url);
});

test("an event that doesn't come says so in its place, and comes when it is asked for again", async ({
  page,
  city,
  open,
}) => {
  await page.clock.install();
  await open({ at: "/?open=Events" });
  await expect(heading(page, "Wydarzenia")).toBeVisible();
  city.faults.push({ path: "/api/contents/events_posts", body: {}, status: 200 });
  await page.evaluate(() => window.phone?.open?.("Event", { id: 88_001 }));
  await expect(page.getByRole("alert")).toHaveText(/^Wystąpił błąd podczas ładowania/);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
  city.faults = [];
  await press(page, "SPRÓBUJ PONOWNIE");
  await expect(heading(page, "Jazz w Spichlerzu")).toBeInViewport();
});
