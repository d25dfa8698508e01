import { DateTime } from "luxon";
import { expect, test } from "./city";
import { linked, openChild, openSection } from "./school";

const ANNA = "anna@morvik.example";

test("homework with its file, and what its lesson is about", async ({ page, city, open }) => {
  await open({ as: ANNA, stored: linked(city, "Maja") });
  await openChild(page, "Maja");
  await openSection(page, "StudentHomework");
  // What is due next, then the past.
  await expect(page.getByRole("button", { name: "TERMIN WYKONANIA" })).toContainText([
    "Zadania 4 i 5",
    "Rozprawka",
    "Unit 5",
  ]);
  await page.getByRole("button", { name: /Zadania 4 i 5/ }).click();
  const file = page.waitForEvent("popup");
  await page.getByRole("button", { name: "karta pracy - trójką... .pdf" }).click();
  await (await file).close();
  await page.getByRole("button", { name: "Rozprawka" }).click();
  await expect(page.getByRole("link", { name: "https://www.morvik.example/rozprawka" })).toBeVisible();

  await openSection(page, "StudentPlannedLibrus");
  await expect(page.getByText("Równania z dwiema niewiadomymi")).toBeVisible();
  await page.getByRole("tab", { name: "Zrealizowane lekcje" }).click();
  await expect(page.getByText("Układy równań")).toBeVisible();
});

test("the calendar has the parents' evening at 18:00 and holidays over two months, and says what is missing", async ({
  page,
  city,
  open,
}) => {
  await open({ as: ANNA, stored: linked(city, "Maja") });
  await openChild(page, "Maja");
  city.faults = [{ path: "/register/2.0/Calendars", status: 503 }];
  await openSection(page, "StudentTerminarz");
  const missed = page.getByText("Nieznany błąd sieci podczas ładowania terminarza.");
  await expect(missed).toBeVisible();
  // An event that fails to load doesn't remove the others.
  city.faults = [{ path: "/register/2.0/HomeWorks/1", status: 500 }];
  await page.getByRole("button", { name: "SPRÓBUJ PONOWNIE" }).click();
  await expect(page.getByText("Zebranie z wychowawcą")).toBeVisible();
  await expect(missed).toBeVisible();
  city.faults = [];
  await page.getByRole("button", { name: "SPRÓBUJ PONOWNIE" }).click();
  await expect(page.getByText("kartkówka")).toBeVisible();
  await expect(missed).toHaveCount(0);
  await expect(page.getByText("18:00", { exact: true }).last()).toBeVisible();

  // The holidays begin twelve days from now, or at the end of that month.
  await page.getByRole("button", { name: /^\d\d \p{L}+ \d{4}$/u }).click();
  const turns = 1 + Number(DateTime.now().plus({ days: 12 }).month !== DateTime.now().month);
  for (let turn = 0; turn < turns; turn++)
    await page
      .getByRole("button", { name: /^\p{L}+ \d{4}$/u })
      .last()
      .click();
  await expect(page.getByText(/^Ferie zimowe: /)).toBeVisible();
  await expect(page.getByText("Cały dzień")).toBeVisible();
});
