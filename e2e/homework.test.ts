import { DateTime } from "luxon";
import { expect, test } from "./city";
import { linked, openChild, openSection } from "./school";

const ANNA = "anna@morvik.example";

test("homework with its file, and what its lesson is about", async ({ page, city, open }) => {
  await open({ as: ANNA, stored: linked(city, "Maja") });
  await openChild(page, "Maja");
  await openSection(page, "StudentHomework");
  await page.getByRole("button", { name: /Zadania 4 i 5/ }).click();
  const file = page.waitForEvent("popup");
  await page.getByRole("button", { name: "karta pracy - trójką... .pdf" }).click();
  await (await file).close();

  await openSection(page, "StudentPlannedLibrus");
  await expect(page.getByText("Równania z dwiema niewiadomymi")).toBeVisible();
  await page.getByRole("tab", { name: "Zrealizowane lekcje" }).click();
  await expect(page.getByText("Układy równań")).toBeVisible();
});

test("the parents' evening is at 18:00, holidays go on in the next month, and what doesn't come is missed", async ({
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
  // One event that the register can't tell takes no other one away.
  city.faults = [{ path: "/register/2.0/HomeWorks/1", status: 500 }];
  await page.getByRole("button", { name: "SPRÓBUJ PONOWNIE" }).click();
  await expect(page.getByText("Zebranie z wychowawcą")).toBeVisible();
  await expect(missed).toBeVisible();
  city.faults = [];
  await page.getByRole("button", { name: "SPRÓBUJ PONOWNIE" }).click();
  await expect(page.getByText("kartkówka")).toBeVisible();
  await expect(missed).toHaveCount(0);
  await expect(page.getByText("18:00", { exact: true }).last()).toBeVisible();

  // The holidays begin at the end of the month in which it is twelve days from now.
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
