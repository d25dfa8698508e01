import { expect, settled, test } from "./city";
import { linked, openChild, openSection } from "./school";

const ANNA = "anna@morvik.example";

test("what a day and a week of lessons come to, with those that are cancelled", async ({
  page,
  city,
  open,
}) => {
  await open({ as: ANNA, stored: linked(city, "Maja") });
  await openChild(page, "Maja");
  await openSection(page, "StudentLectionPlan");
  await expect(page.getByText("(Odwołane)")).toHaveCount(1);

  await page.getByRole("tab", { name: "Tydzień" }).click();
  await page.getByRole("button", { name: /^Pon, 1, Matematyka/ }).click();
  // The home page beneath names her too while she teaches.
  const teacher = page.getByText("Joanna Kruk").last();
  await expect(teacher).toBeVisible();
  await page
    .getByRole("button", { name: /^\d\d\.\d\d\.\d{4} - / })
    .last()
    .click();
  await expect(teacher).toBeHidden();
  await expect(page.getByRole("button", { name: /^Pon, 1, Matematyka/ })).toBeVisible();
});

test("whoever waits for word on cancelled lessons sees the plan, and the word once it comes", async ({
  page,
  city,
  open,
}) => {
  await open({ as: ANNA, stored: linked(city, "Maja") });
  await openChild(page, "Maja");
  const release = city.hold("/register/2.0/Timetables");
  await openSection(page, "StudentLectionPlan");
  await expect(page.getByText("NAUCZYCIEL").first()).toBeVisible();
  await expect(page.getByText("(Odwołane)")).toHaveCount(0);
  release();
  await expect(page.getByText("(Odwołane)")).toBeVisible();
});

test("without word on cancelled lessons the plan shows as it is", async ({ page, city, open }) => {
  await open({ as: ANNA, stored: linked(city, "Maja") });
  await openChild(page, "Maja");
  city.faults = [{ path: "/register/2.0/Timetables", status: 503 }];
  await openSection(page, "StudentLectionPlan");
  await expect(page.getByText("NAUCZYCIEL").first()).toBeVisible();
  await settled(page);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
});
