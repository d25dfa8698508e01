import { expect, pullDown, settled, test } from "./city";
import { goTo, linked, openAccount, openChild, openSection, pupilOnShow, ready } from "./school";

const ANNA = "anna@morvik.example";

test("the home page shows the current lesson, the latest grades, and announcements until they are read", async ({
  page,
  city,
  open,
}) => {
  await open({ as: ANNA, stored: linked(city, "Antoni") });
  await openChild(page, "Antoni");
  await expect(page.getByText("Trwające zajęcie")).toBeVisible();
  // It began 20 minutes before the app asked, and a minute may have ended since.
  await expect(page.getByText(/^Zostało 2[45] minut$/)).toBeVisible();
  // The next one is cancelled.
  await expect(page.getByText("Później")).toBeVisible();
  await expect(page.getByText("Następne zajęcie")).toHaveCount(0);
  await expect(page.getByRole("img", { name: "Nieprzeczytane" })).toHaveCount(3);

  const notice = page.getByRole("button", { name: "Zebranie z rodzicami" });
  // Just after the page has opened, a touch is ignored, and the click would scroll on to try again.
  await notice.hover();
  const place = await notice.boundingBox();
  await notice.click();
  await expect(page.getByText("Autor: Renata Iks")).toBeVisible();
  // Like the phone's back button, the arrow first closes what is open.
  await page.getByRole("button", { name: "Wróć" }).click();
  await expect(page.getByText("Trwające zajęcie")).toBeVisible();
  await expect(page.getByRole("img", { name: "Nieprzeczytane" })).toHaveCount(2);
  expect(await notice.boundingBox()).toEqual(place);

  await page.getByRole("button", { name: "Home" }).click();
  await page.getByRole("link", { name: "Ogłoszenia" }).click();
  await expect(page.getByRole("img", { name: "Nieprzeczytane" }).last()).toBeVisible();
  expect(await page.evaluate(() => localStorage.getItem("secure:EDUCATION.readAnnouncements"))).toBe(
    '["n6a1"]',
  );
});

test("grades are shown by subject, and stay open beneath the grid of sections", async ({
  page,
  city,
  open,
}) => {
  // Only the averages of points are missing then.
  city.faults = [{ path: "/register/2.0/PointGrades/Averages", status: 503 }];
  await open({ as: ANNA, stored: linked(city, "Maja") });
  await openChild(page, "Maja");
  await page.getByRole("link", { name: "Wszystkie oceny" }).click();
  await page.getByRole("button", { name: /^Matematyka/ }).click();
  const grade = page.getByRole("button", { name: "4-", exact: true });
  await grade.click();
  await expect(page.getByText("Kartkówka")).toBeVisible();
  await expect(page.getByText("ocena śródroczna:")).toBeVisible();
  // The averages of the second semester and the year, then of the first semester and the year.
  await expect(page.getByText(/^\d\.\d\d$/)).toHaveText(["4.50", "3.83", "3.50", "3.83"]);
  const menu = page.getByRole("button", { name: "Oceny" });
  await menu.click();
  await expect(grade).toBeHidden();
  await page.keyboard.press("Escape");
  await expect(page.getByText("Kartkówka")).toBeVisible();
});

test("an account opens even if some lists get no answer, and after ten seconds these show as missing", async ({
  page,
  city,
  open,
}) => {
  await open({ as: ANNA, stored: linked(city, "Maja") });
  await ready(page);
  await page.clock.install();
  city.faults = [
    { path: "/register/2.0/Me", silent: true },
    { path: "/register/2.0/TimetableEntries", silent: true },
  ];
  await goTo(page, "Maja");
  await openAccount(page, "Maja");
  await expect.poll(() => city.received("/register/2.0/Me").length).toBe(1);
  await page.clock.fastForward(10_000);
  await expect(pupilOnShow(page, "Maja")).toBeVisible();
  await expect(page.getByText("Zebranie z rodzicami")).toBeVisible();
  const missed = page.getByText("Wystąpił błąd podczas ładowania planu zajęć");
  await expect.poll(() => city.received("/register/2.0/TimetableEntries").length).toBe(1);
  await expect(missed).toHaveCount(0);
  await page.clock.fastForward(10_000);
  await expect(missed).toBeVisible();
  city.faults = [];
  await page.getByRole("button", { name: "SPRÓBUJ PONOWNIE" }).click();
  await expect(page.getByText("Trwające zajęcie")).toBeVisible();
});

test("a list that failed to load says so, and loads when the user tries again", async ({
  page,
  city,
  open,
}) => {
  await open({ as: ANNA, stored: linked(city, "Maja") });
  city.faults = ["/Notes", "/Grades"].map((path) => ({ path: `/register/2.0${path}`, status: 503 }));
  await openChild(page, "Maja");
  // Part of the grades is missing, maybe the latest ones.
  await expect(page.getByText(/Wystąpił błąd podczas ładowania listy ocen/)).toBeVisible();
  // The account opens all the same, also the second time.
  await goTo(page, "Maja");
  await openAccount(page, "Maja");
  await expect(pupilOnShow(page, "Maja")).toBeVisible();
  await openSection(page, "StudentWarnsLibrus");
  await expect(page.getByText("Wystąpił błąd podczas ładowania listy uwag")).toBeVisible();
  city.faults = [];
  await page.getByRole("button", { name: "SPRÓBUJ PONOWNIE" }).click();
  await expect(page.getByText("Pozytywna")).toBeVisible();
});

test("a reload that fails removes nothing, and the next one works with expired tokens", async ({
  page,
  city,
  open,
}) => {
  await open({ as: ANNA, stored: linked(city, "Maja") });
  await openChild(page, "Maja");
  await openSection(page, "StudentWarnsLibrus");
  const note = page.getByText("Pozytywna");
  await expect(note).toBeVisible();
  city.faults = [{ path: "/register", status: 500 }];
  await page.clock.install();
  await page.clock.fastForward(61_000);
  await pullDown(page, note);
  const message = page.getByRole("alertdialog");
  await expect(message).toContainText("Nie można połączyć się z bazą danych");
  await message.getByRole("button", { name: "OK" }).click();
  await expect(note).toBeVisible();

  city.faults = [];
  city.register.expireTokens();
  const asked = city.received("/register/2.0/Notes").length;
  await pullDown(page, note);
  await expect.poll(() => city.received("/register/2.0/Notes").length).toBeGreaterThan(asked);
  await settled(page);
  await expect(message).toHaveCount(0);
  await expect(pupilOnShow(page, "Maja").last()).toBeVisible();
  expect(city.received("/api/education/librus_oauth_refresh")).toHaveLength(1);
});
