import { test as base, type Locator, type Page, type Request } from "@playwright/test";
import { City, ENTRY } from "../city/city";
import type { Entry } from "../city/requests";
import { shift, shiftClock } from "./clock";

interface Fixtures {
  /** The test's own city. A request that no real server would understand fails the test. */
  city: City;
  /**
   * Opens the app, with a resident signed in as if they had used it before. A `pin` locks it, and is typed: the
   * dashboard is there then.
   */
  open: (options?: {
    as?: string;
    pin?: string;
    stored?: Record<string, string>;
    at?: string;
  }) => Promise<void>;
}

interface WorkerFixtures {
  prepared: undefined;
}

const underWay = new WeakMap<Page, Set<Request>>();

export const test = base.extend<Fixtures, WorkerFixtures>({
  prepared: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the pattern
    async ({}, use) => {
      City.prepare();
      await use(undefined);
    },
    { scope: "worker", auto: true },
  ],
  /**
   * A click waits until its target is at the same place in two frames. With a clock that the test controls, frames come late on
   * a busy machine, and the click could hit a screen that is still sliding in. So frames follow the browser's own clock.
   */
  context: async ({ context }, use) => {
    await context.addInitScript(shiftClock, shift);
    await context.addInitScript(() => {
      for (const name of ["requestAnimationFrame", "cancelAnimationFrame"] as const) {
        const own = window[name].bind(window);
        Object.defineProperty(window, name, { get: () => own, set: () => {} });
      }
    });
    await use(context);
  },
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the pattern
  city: async ({}, use) => {
    const city = await City.open();
    await use(city);
    city.close();
    base.expect(city.mistakes).toEqual([]);
  },
  open: async ({ page, city }, use) => {
    const errors: string[] = [];
    const requests = new Set<Request>();
    underWay.set(page, requests);
    page.on("request", (request) => requests.add(request));
    page.on("requestfinished", (request) => requests.delete(request));
    page.on("requestfailed", (request) => requests.delete(request));
    const taken: Entry[] = [];
    page.on("response", (answer) => {
      const { [ENTRY]: place, "content-type": type } = answer.headers();
      const entry = city.journal[Number(place)];
      if (entry?.method === "POST" && answer.ok() && type?.includes("json")) taken.push(entry);
    });
    page.on("pageerror", (error) => errors.push(String(error)));
    page.on("console", (message) => /^[A-Z]+ http/.test(message.text()) && errors.push(message.text()));
    await use(async ({ as, pin, stored = {}, at = "/" } = {}) => {
      const session = as ? city.people.signIn(as) : undefined;
      if (as && pin) Object.assign(city.people.find(as)?.person ?? {}, { pin });
      const secure = {
        ...(session && { KEY: session.key, TOKEN: session.token, USER_ID: session.user_id }),
        ONBOARDED: "1",
        ...(pin && { PIN: pin }),
        ...stored,
      };
      await page.addInitScript((values) => {
        // Pages in a frame of the app have no storage.
        if (window !== window.top || localStorage.getItem("secure:ONBOARDED")) return;
        for (const [key, value] of Object.entries(values)) localStorage.setItem(`secure:${key}`, value);
      }, secure);
      const answer = await page.goto(city.url + at);
      if (answer?.status() === 404) throw new Error("There is no page to test yet: npm run build:web");
      if (!pin) return;
      await enterPin(page, pin);
      await expect(dashboard(page)).toBeVisible();
    });
    base.expect(errors).toEqual([]);
    base.expect(await draftsOfSent(page, taken), "Forms that were sent open empty").toEqual([]);
  },
});

export const { expect } = test;

/** The forms that still hold what the city has taken, and has said so: it could be sent once more. */
async function draftsOfSent(page: Page, taken: readonly Entry[]) {
  if (page.isClosed()) return [];
  const drafts = await page.evaluate(() => {
    const user = localStorage.getItem("secure:USER_ID") ?? undefined;
    // Those of a user who has been signed out wait for that user: the city doesn't take them then.
    return window.phone?.drafts?.().filter(({ owner }) => owner === user) ?? [];
  });
  const sent = new Set(taken.flatMap(({ body = {} }) => Object.values(body)));
  return drafts.filter(({ typed }) => {
    const texts = Object.values(typed).filter((value) => typeof value === "string" && value);
    // One text alone may have been sent to look something up.
    return texts.length > 1 && texts.every((text) => sent.has(text.trim()));
  });
}

/** The dashboard, where every start ends. */
export const dashboard = (page: Page) => page.getByRole("main", { name: "Strona główna" });

/** Waits until the app has no request under way. An answer often leads to the next request. */
export async function settled(page: Page) {
  const requests = underWay.get(page);
  for (let wait = 0, quiet = 0; wait < 100 && quiet < 5; wait++) {
    quiet = requests?.size ? 0 : quiet + 1;
    await page.waitForTimeout(20);
  }
  // Nothing says that a request has ended if it was a map's, and the map has closed.
  requests?.clear();
}

/** Waits for the contents of a screen that has just been opened: it asks for them when it has slid in. */
export async function filled(page: Page) {
  await page.waitForTimeout(400);
  await settled(page);
}

/** Sends the app to the background for so long, and brings it back after `meanwhile` has run. */
export async function leaveFor(page: Page, milliseconds: number, meanwhile = async () => {}) {
  // A request under way while the clock jumps would count as unanswered.
  await settled(page);
  const setVisible = (state: string) =>
    page.evaluate((visibility) => {
      Object.defineProperty(document, "visibilityState", { value: visibility, configurable: true });
      document.dispatchEvent(new Event("visibilitychange"));
    }, state);
  await setVisible("hidden");
  await page.clock.runFor(milliseconds);
  await meanwhile();
  await setVisible("visible");
}

/** The city does what the next request to this path asks for, but answers with an error 500. */
export const stumble = (page: Page, path: string) =>
  page.route(
    `**${path}`,
    async (route) => route.fulfill({ response: await route.fetch(), status: 500, body: "" }),
    {
      times: 1,
    },
  );

/** Types on the app's own keypad. */
export async function enterPin(page: Page, pin: string) {
  for (const digit of pin) await page.getByRole("button", { name: digit, exact: true }).click();
}

/** Android ends the app, which keeps a draft, while another one is in front: after `meanwhile` has changed what is kept. */
export async function endApp(page: Page, url: string, pin = "2468", meanwhile?: () => unknown) {
  const kept = () => page.evaluate(() => localStorage.getItem("file:drafts"));
  await leaveFor(page, 1000, async () => {
    await expect.poll(kept).toBeTruthy();
    const before = await kept();
    meanwhile?.();
    if (meanwhile) await expect.poll(kept).not.toBe(before);
    await settled(page);
    await page.goto(url);
  });
  await enterPin(page, pin);
}

/** Presses a button, and lets the second pass after which it acts. The page's clock has to be the test's. */
export async function press(page: Page, name: string | RegExp, taps = 1) {
  await page.getByRole("button", { name, exact: true }).click({ clickCount: taps });
  await page.clock.runFor(1000);
}

/** Pulls a list down, so that it loads anew: by a part of it, or by the middle of the screen once that stands still. */
export async function pullDown(page: Page, part?: Locator) {
  const standsStill = async () => {
    const place = () =>
      `${Object.values(document.elementFromPoint(200, 400)?.getBoundingClientRect().toJSON())}`;
    const before = place();
    await new Promise((next) => requestAnimationFrame(() => requestAnimationFrame(next)));
    return place() === before;
  };
  if (part) await part.hover();
  else {
    await page.waitForFunction(standsStill);
    await page.mouse.move(200, 400);
  }
  await page.mouse.down();
  await page.mouse.move(200, 600, { steps: 5 });
  await page.mouse.up();
}
