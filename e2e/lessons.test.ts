import type { Page } from "@playwright/test";
import { enterPin, expect, leaveFor, settled, test } from "./city";
import { linked, openChild, openSection } from "./school";

const ANNA = "anna@morvik.example";

async function seePlan(page: Page) {
  const teachers = page.getByText("NAUCZYCIEL");
  // The home page beneath shows a lesson too, until the plan covers it.
  await expect(teachers.first()).toBeHidden();
  await expect(teachers.last()).toBeVisible();
}

test("the lessons of a day and of a week, with the cancelled ones", async ({ page, city, open }) => {
  await open({ as: ANNA, stored: linked(city, "Maja") });
  await openChild(page, "Maja");
  await openSection(page, "StudentLectionPlan");
  await expect(page.getByText("(Odwołane)")).toHaveCount(1);

  await page.getByRole("tab", { name: "Tydzień" }).click();
  await page.getByRole("button", { name: /^Pon, 1, Matematyka/ }).click();
  // During the lesson, the home page beneath shows the teacher's name too.
  const teacher = page.getByText("Joanna Kruk").last();
  await expect(teacher).toBeVisible();
  await page
    .getByRole("button", { name: /^\d\d\.\d\d\.\d{4} - / })
    .last()
    .click();
  await expect(teacher).toBeHidden();
  await expect(page.getByRole("button", { name: /^Pon, 1, Matematyka/ })).toBeVisible();
});

test("the plan shows before the cancelled lessons are known, and marks them once they are", async ({
  page,
  city,
  open,
}) => {
  await open({ as: ANNA, stored: linked(city, "Maja") });
  const release = city.hold("/register/2.0/Timetables");
  await openChild(page, "Maja");
  await openSection(page, "StudentLectionPlan");
  await seePlan(page);
  await expect(page.getByText("(Odwołane)")).toHaveCount(0);
  release();
  await expect(page.getByText("(Odwołane)")).toBeVisible();
});

test("if the cancelled lessons can't be loaded, the plan shows without them", async ({
  page,
  city,
  open,
}) => {
  await open({ as: ANNA, stored: linked(city, "Maja") });
  city.faults = [{ path: "/register/2.0/Timetables", status: 503 }];
  await openChild(page, "Maja");
  await openSection(page, "StudentLectionPlan");
  await seePlan(page);
  await settled(page);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
});

test("after a night in another app, today's lessons show, whatever day was chosen before", async ({
  page,
  city,
  open,
}) => {
  await page.clock.install();
  await open({ as: ANNA, stored: linked(city, "Maja") });
  await openChild(page, "Maja");
  await openSection(page, "StudentLectionPlan");
  const day = page.getByRole("button", { name: /^\d\d \p{L}+ \d{4}$/u }).last();
  await expect(day).toContainText("10 Marzec");
  await day.click();
  await page.getByRole("button", { name: /^13\b/ }).last().click();
  await page.getByRole("button", { name: "Ukryj kalendarz" }).click();
  await expect(day).toContainText("13 Marzec");
  await leaveFor(page, 24 * 60 * 60_000);
  await enterPin(page, "1357");
  await expect(day).toContainText("11 Marzec");
});
