import { dashboard, expect, press, settled, test } from "./city";

test("a quiz is played, left and taken up again, and an answer whose reply was lost counts", async ({
  page,
  city,
  open,
}) => {
  const [quiz] = city.quizzes.quizes;
  const questions = quiz?.questions ?? [];
  const answerTo = (place: number, isRight: boolean) =>
    page.getByRole("radio", {
      name: questions[place]?.answers.find(({ is_correct }) => Boolean(is_correct) === isRight)?.name,
      exact: true,
    });
  const votes = () =>
    city.received("/api/quiz/vote").map(({ query }) => /answer_id=(-?\d+)/.exec(query)?.[1]);
  await page.clock.install();
  await open();
  await expect(dashboard(page)).toBeVisible();
  await page.evaluate((id) => window.phone?.open?.("Quiz", { quiz_id: id }), quiz?.id);
  await press(page, "ROZPOCZNIJ QUIZ");
  await answerTo(0, true).click();
  await press(page, "PRZEŚLIJ ODPOWIEDŹ", 2);
  await expect(page.getByRole("button", { name: "NASTĘPNE PYTANIE" })).toBeVisible();
  expect(votes()).toHaveLength(1);
  await page.keyboard.press("Escape");
  await press(page, "KONTYNUUJ QUIZ");

  await expect(page.getByText(`2/${questions.length}`)).toBeVisible();
  city.faults.push({ path: "/api/quiz/vote", answerLost: true, times: 1 });
  await answerTo(1, false).click();
  await press(page, "PRZEŚLIJ ODPOWIEDŹ");
  await expect.poll(() => votes().length).toBe(1 + 1);
  await page.clock.runFor(31_000);
  await expect(page.getByRole("button", { name: "NASTĘPNE PYTANIE" })).toBeVisible();
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
  await expect(page.getByRole("radio", { name: /, zła odpowiedź$/ })).toBeChecked();
  await expect(page.getByRole("radio", { name: /, dobra odpowiedź$/ })).not.toBeChecked();

  await page.keyboard.press("Escape");
  await press(page, "KONTYNUUJ QUIZ");
  // If the page is left before the answer comes, the answer doesn't open the next question.
  const release = city.hold("/api/quiz/vote");
  await press(page, "PRZEŚLIJ ODPOWIEDŹ");
  await expect(page.getByRole("radio").first()).toBeDisabled();
  await page.keyboard.press("Escape");
  release();
  await settled(page);
  await press(page, "KONTYNUUJ QUIZ");
  for (let place = 3; place < questions.length; place++) {
    await expect(page.getByText(`${place + 1}/${questions.length}`)).toBeVisible();
    await press(page, "PRZEŚLIJ ODPOWIEDŹ");
  }
  await expect(page.getByText(`Twój wynik to 1/${questions.length}`)).toBeVisible();
  expect(votes().slice(3)).toEqual(questions.slice(2).map(() => "-1"));
});
