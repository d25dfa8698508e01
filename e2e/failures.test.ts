import type { Fault } from "../city/requests";
import { expect, leaveFor, press, settled, test } from "./city";

const path = "/api/contents/startup_ex";
const refusal = { message: { type: "error", content: "Przerwa techniczna" } };
const RETRY = "Czy spróbować ponownie?";
const FAILED = "Nie można wczytać danych aplikacji, sprawdź połączenie z internetem";

const cases: [what: string, fault: Omit<Fault, "path">, asked: number, seen: string][] = [
  ["an error", { status: 500 }, 3, RETRY],
  ["silence", { silent: true }, 3, RETRY],
  ["a page that speaks of repairs", { status: 200, body: "<html>Przerwa techniczna</html>" }, 3, RETRY],
  ["a refusal", { status: 500, body: refusal }, 1, RETRY],
  ["no such address", { status: 404 }, 1, RETRY],
  [
    "start-up data without announcements",
    { status: 200, body: { startup: { contents_categories: [] } } },
    4,
    "Strona główna",
  ],
];

for (const [what, fault, asked, seen] of cases)
  test(`the start meets ${what}`, async ({ page, city, open }) => {
    await page.clock.install();
    city.faults.push({ path, ...fault });
    await open();
    const step = fault.silent ? 31_000 : 1000;
    const shows = async () => {
      await page.clock.fastForward(step);
      return page.getByText(seen).isVisible();
    };
    await expect.poll(shows).toBe(true);
    expect(city.received(path)).toHaveLength(asked);
  });

test("a start that has failed is repeated when the app comes back to the front", async ({
  page,
  city,
  open,
}) => {
  await page.clock.install();
  city.faults.push({ path, status: 404 });
  await open();
  await press(page, "Anulować");
  await expect(page.getByRole("alertdialog").getByText(FAILED)).toBeVisible();
  await page.keyboard.press("Escape");
  city.faults = [];
  await page.clock.runFor(1000);
  await leaveFor(page, 1000);
  await expect.poll(() => city.received(path).at(-1)?.status).toBe(200);
});

test("a request in the background that fails shows no question", async ({ page, city, open }) => {
  const background = ["/api/contents/notifications/register", "/api/cards/agreements"];
  city.faults = background.map((path) => ({ path, status: 500 }));
  await open({ as: "piotr@morvik.example", stored: { PIN: "" }, at: "/?open=Contact" });
  for (const path of background) await expect.poll(() => city.received(path).length).toBe(3);
  await settled(page);
  await expect(page.getByRole("textbox", { name: "Treść *" })).toBeVisible();
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
});

test("records without their lists take no screen away", async ({ page, city, open }) => {
  city.faults.push({ path: "/", loose: "with gaps" });
  await open({ as: "anna@morvik.example", stored: { PIN: "" } });
  await page.waitForFunction(() => window.phone?.open && document.querySelector("[role=heading]"));
  const screens: [route: string, parameters: object, seen: string | RegExp][] = [
    ["Article", { id: 7_101_001, category_id: 7101 }, "Odsłuchaj artykuł"],
    ["Event", { id: 88_000 }, "Muzeum Miasta, Rynek 3"],
    ["AnimalsFAQPrivacyStandalone", {}, "Kto przetwarza dane"],
    ["AnimalsFAQStandalone", {}, /^Co miesiąc wpłacasz/],
    ["CardsPartner", { partner: { id: 1 } }, "Opis partnera"],
    ["Cards", { mode: "discounts" }, "Restauracja Bursztyn"],
  ];
  for (const [route, parameters, seen] of screens) {
    await page.evaluate(([name, given]) => window.phone?.open?.(name, given), [route, parameters] as const);
    await expect(page.getByText(seen).last(), route).toBeVisible();
  }
});
