import type { Page } from "@playwright/test";

test.use({ permissions: ["geolocation"], geolocation: { latitude: 54.612, longitude: 17.018 } });

import { enterPin, expect, press, test } from "./city";

const receive = "/api/discounts/receivecoupon";
const available = "/api/discounts/iscouponavailable";
const discount = (page: Page, name: RegExp) => page.getByRole("button", { name });
const code = (page: Page) => page.getByText(/^MV-\d+-\d{4}$/);

const marek = { as: "marek@morvik.example", stored: { PIN: "2468" } };

test.beforeEach(async ({ page, city }) => {
  await page.clock.install();
  Object.assign(city.people.find(marek.as)?.person ?? {}, { pin: "2468" });
});

/** Opens a discount with a coupon. */
async function openDessert(page: Page) {
  await enterPin(page, "2468");
  await page.clock.runFor(1000);
  await showDessert(page);
}

async function showDessert(page: Page) {
  await page.evaluate(() => window.phone?.open?.("Cards", { mode: "discounts" }));
  await discount(page, /^ZA DARMO.*Restauracja Bursztyn/i)
    .first()
    .click();
  // By now the buttons have stopped moving.
  await expect(page.getByText(/^Do każdego obiadu/)).toBeVisible();
}

test("a coupon is used up once, also when its code gets lost on the way", async ({ page, city, open }) => {
  await open(marek);
  await openDessert(page);
  expect(city.received(available)).toHaveLength(0);

  city.faults.push({ path: receive, answerLost: true });
  await press(page, "ODBIERZ ZNIŻKĘ", 2);
  await expect.poll(() => city.received(receive)).toHaveLength(1);
  await page.clock.runFor(31_000);
  await expect(code(page)).toBeVisible();
  await expect(page.getByRole("button", { name: "ODBIERZ ZNIŻKĘ" })).toHaveCount(0);
  const received = await code(page).textContent();
  expect(city.received(receive)).toHaveLength(1);

  await press(page, "PRZEJDŹ DO PARTNERA");
  await expect(page.getByText("Opis partnera")).toBeVisible();
  await discount(page, /^ZA DARMO/i)
    .last()
    .click();
  await expect(code(page).last()).toHaveText(String(received));
});

test("no second coupon is used up before the city has said what became of the first one", async ({
  page,
  city,
  open,
}) => {
  await open(marek);
  await openDessert(page);
  city.faults.push({ path: receive, answerLost: true }, { path: available, status: 500 });
  await press(page, "ODBIERZ ZNIŻKĘ");
  await expect.poll(() => city.received(receive)).toHaveLength(1);
  await page.clock.runFor(31_000);
  await page.getByRole("button", { name: "OK", exact: true }).click();
  await press(page, "ODBIERZ ZNIŻKĘ");
  await expect(page.getByText(/mogły mimo to dotrzeć/)).toBeVisible();
  await page.getByRole("button", { name: "OK", exact: true }).click();
  city.faults = [];
  await press(page, "ODBIERZ ZNIŻKĘ");
  await expect(code(page)).toBeVisible();
  expect(city.received(receive)).toHaveLength(1);
});

test("a coupon that has arrived by itself isn't handed out as the next one", async ({ page, city, open }) => {
  await open(marek);
  await openDessert(page);
  city.faults.push({ path: receive, answerLost: true }, { path: available, status: 500 });
  await press(page, "ODBIERZ ZNIŻKĘ");
  await expect.poll(() => city.received(receive)).toHaveLength(1);
  await page.clock.runFor(31_000);
  await page.getByRole("button", { name: "OK", exact: true }).click();
  city.faults = [];
  // The next day
  for (const one of city.partners.codes.get("1003 11") ?? []) one.day = "2026-03-09";
  await page.evaluate(() => window.phone?.open?.("Main"));
  await showDessert(page);
  const first = await code(page).textContent();
  await press(page, "ODBIERZ ZNIŻKĘ");
  await expect(code(page)).not.toHaveText(String(first));
  expect(city.received(receive)).toHaveLength(2);
});

for (const status of [200, 500])
  test(`a coupon with the same code as the last one is received, answered with ${status}`, async ({
    page,
    city,
    open,
  }) => {
    const [coupon_code, mine] = ["MV-11-0001", "1003 11"];
    city.partners.codes.set(mine, [{ code: coupon_code, day: "2026-03-09" }]);
    await page.route(`**${receive}*`, (route) => {
      city.partners.codes.set(mine, [{ code: coupon_code, day: "2026-03-10" }]);
      return route.fulfill({ status, json: status === 200 ? { status: true, coupon_code } : {} });
    });
    await open(marek);
    await openDessert(page);
    await press(page, "ODBIERZ ZNIŻKĘ");
    await expect(page.getByRole("button", { name: "ODBIERZ ZNIŻKĘ" })).toHaveCount(0);
    await expect(code(page)).toHaveText(coupon_code);
    await expect(page.getByRole("alertdialog")).toHaveCount(0);
  });

test("a coupon that was received on another phone shows when the city refuses a second one", async ({
  page,
  city,
  open,
}) => {
  await open(marek);
  await openDessert(page);
  city.partners.codes.set("1003 11", [{ code: "MV-11-0001", day: "2026-03-10" }]);
  const refusal = { message: { type: "error", content: "Kupon został już odebrany" } };
  city.faults.push({ path: receive, status: 400, body: refusal });
  await press(page, "ODBIERZ ZNIŻKĘ");
  await expect(page.getByText("Kupon został już odebrany")).toBeVisible();
  await press(page, "OK");
  await expect(code(page)).toHaveText("MV-11-0001");
  await expect(page.getByRole("button", { name: "ODBIERZ ZNIŻKĘ" })).toHaveCount(0);
});

test("a coupon that failed doesn't lead away from the tab that was opened meanwhile", async ({
  page,
  city,
  open,
}) => {
  // Yesterday's code must not be taken for the one that failed.
  city.partners.codes.set("1003 11", [{ code: "MV-11-0001", day: "2026-03-09" }]);
  await open(marek);
  await openDessert(page);
  let answer = () => {};
  const until = new Promise<void>((done) => {
    answer = done;
  });
  city.faults.push({ path: receive, until, status: 200, body: { status: "0" } });
  await press(page, "ODBIERZ ZNIŻKĘ");
  await page.getByRole("tab", { name: "Bilet" }).click();
  answer();
  await page.getByRole("button", { name: "OK", exact: true }).click();
  await page.clock.runFor(1000);
  await expect(page.getByText("WAŻNY", { exact: true })).toBeVisible();
});

test("discounts are sorted by favourite partners, and their list loads after a failure", async ({
  page,
  city,
  open,
}) => {
  const list = "/api/discounts/listex";
  city.faults.push({ path: list, status: 400, body: { message: { content: "Przerwa" } } });
  await open({ at: "/?open=Cards&mode=discounts", stored: { FAVORITES_PARTNERS: "2" } });
  await expect(page.getByText(/^Nie można wczytać listy zniżek/)).toBeVisible();
  city.faults = [];
  await press(page, "SPRÓBUJ PONOWNIE");
  await expect(discount(page, /Restauracja Bursztyn/).first()).toBeVisible();
  await page.getByRole("button", { name: "Filtry" }).last().press("Enter");
  await page.getByRole("combobox", { name: "Sortuj" }).click();
  await page.getByRole("option", { name: "Ulubione" }).click();
  await press(page, "FILTRUJ");
  await expect(discount(page, /Restauracja Bursztyn/)).toHaveCount(0);
  await expect(discount(page, /WAŻNY/).first()).toBeVisible();
  const asked = city.received(list).map(({ query }) => new URLSearchParams(query).get("likedToSortWith"));
  expect(asked).toContain("2");
});
