import { expect, settled, test } from "./city";
import { goTo, linked, openAccount, pupilOnShow, ready } from "./school";

const ANNA = "anna@morvik.example";

test("a parent links a child's account on the register's page, opens it, and removes it", async ({
  page,
  city,
  open,
}) => {
  linked(city);
  await open({ as: ANNA });
  await ready(page);
  await goTo(page, "Maja");
  const popup = page.waitForEvent("popup");
  await page.getByRole("button", { name: "Zaloguj się, aby dodać" }).click();
  await (await popup).getByRole("button", { name: "Anna Wilk, rodzic (Maja Wilk)" }).click();
  await openAccount(page, "Maja");
  await expect(pupilOnShow(page, "Maja")).toBeVisible();

  await page.keyboard.press("Escape");
  await page.getByRole("button", { name: "Usuń" }).click();
  await page.getByRole("alertdialog").getByRole("button", { name: "Potwierdzać" }).click();
  await expect(page.getByRole("button", { name: "Maja Wilk, Rodzic" })).toHaveCount(0);
  await expect
    .poll(() => page.evaluate(() => Object.keys(localStorage).filter((key) => key.includes("Token.7001"))))
    .toEqual([]);
});

test("a linked account is found again, also if the city doesn't know the child as a pupil", async ({
  page,
  city,
  open,
}) => {
  Object.assign(city.people.find("maja@morvik.example")?.person ?? {}, { is_student_librus: 0 });
  await open({ as: ANNA, stored: linked(city, "Maja", "Antoni") });
  await ready(page);
  await page.evaluate(() => window.phone?.open?.("StudentLibrusListFamily"));
  await page.getByRole("button", { name: "spoza konta rodzinnego" }).click();
  await openAccount(page, "Maja");
  await expect(pupilOnShow(page, "Maja")).toBeVisible();
});

test("a teacher's account isn't linked", async ({ page, city, open }) => {
  linked(city);
  await open({ as: ANNA });
  await ready(page);
  await goTo(page, "Maja");
  const logIn = async () => {
    const popup = page.waitForEvent("popup");
    await page.getByRole("button", { name: "Zaloguj się, aby dodać" }).click();
    return popup;
  };
  // Closing the page is no failure.
  await (await logIn()).close();
  await page.waitForTimeout(1000);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
  await (await logIn()).getByRole("button", { name: "nauczyciel" }).click();
  await expect(page.getByRole("alertdialog")).toContainText("obsługuje konta uczniów oraz ich rodziców");
  await expect(page.getByRole("button", { name: "Usuń" })).toHaveCount(0);
});

test("the child opened last is on show, however late the other one's data comes", async ({
  page,
  city,
  open,
}) => {
  await open({ as: ANNA, stored: linked(city, "Maja", "Antoni") });
  await ready(page);
  // Held here and not by the city, since a browser lets a second request for the same address wait for the first.
  let release = () => {};
  const held = new Promise<void>((done) => (release = done));
  const asked = page.waitForRequest("**/register/2.0/Me");
  await page.route("**/register/2.0/Me", (route) => held.then(() => route.continue()), { times: 1 });
  await goTo(page, "Maja");
  await openAccount(page, "Maja");
  await asked;

  await goTo(page, "Antoni");
  await openAccount(page, "Antoni");
  await expect(pupilOnShow(page, "Antoni")).toBeVisible();
  release();
  await settled(page);
  await expect(pupilOnShow(page, "Antoni")).toBeVisible();
  await expect(pupilOnShow(page, "Maja")).toHaveCount(0);
});

test("after another sign-in, nothing of the earlier family shows", async ({ page, city, open }) => {
  await open({ as: ANNA, stored: linked(city, "Maja") });
  await ready(page);
  await goTo(page, "Maja");
  await openAccount(page, "Maja");
  await expect(pupilOnShow(page, "Maja")).toBeVisible();
  expect(city.received("/api/cards/familymembers"), "the photos of a family are large").toHaveLength(1);

  for (const { person } of city.people.residents) person.pin = "1357";
  city.people.endSessions();
  await page.evaluate(() => window.phone?.open?.("Children"));
  await page.getByRole("alertdialog").getByRole("button", { name: "OK" }).click();
  await page.getByRole("textbox", { name: "Adres e-mail" }).fill("marek@morvik.example");
  await page.getByRole("textbox", { name: "Hasło" }).fill("Latarnia7");
  await page.getByRole("button", { name: "LOGOWANIE" }).click();
  await expect(page.getByRole("button", { name: "LOGOWANIE" })).toHaveCount(0);
  await goTo(page, "Maja");
  await expect(page.getByRole("button", { name: "Usuń" })).toHaveCount(0);
  await page.evaluate(() => window.phone?.open?.("StudentHomeLibrus"));
  await expect(page.getByRole("heading", { name: "Lista uczniów" })).toBeVisible();
});
