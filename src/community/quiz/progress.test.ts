import { expect, test } from "vitest";
import { givenIn, markOf, messageOf, nextOpen, PASSED_OVER } from "./progress";
import type { QuizRecord } from "./quiz";

const question = (id: number, given_answer_id?: number) => ({
  id,
  question: "",
  given_answer_id,
  answers: [
    { id: 10 * id, name: "", is_correct: false },
    { id: 10 * id + 1, name: "", is_correct: true },
  ],
});
const quiz: QuizRecord = {
  id: 5,
  name: "",
  questions: [question(1, 10), question(2, -1), question(3, 0), question(4)],
};

test("a quiz continues at the first question that was neither answered nor skipped", () => {
  expect(nextOpen(quiz, givenIn(quiz, {}))).toBe(2);
  expect(nextOpen(quiz, givenIn(quiz, { 3: 30 }))).toBe(3);
  expect(nextOpen(quiz, givenIn(quiz, { 3: 30, 4: PASSED_OVER }))).toBeUndefined();
});

test.each([
  [{}, ["radio", "radio"]],
  [{ chosen: 10 }, ["radio-1", "radio"]],
  [{ given: 10 }, ["radio-x", "radio-v"]],
  [{ given: 11 }, ["radio", "radio-v"]],
  [{ given: PASSED_OVER }, ["radio", "radio-v"]],
])("answers with %o", (state, marks) => {
  expect([10, 11].map((id) => markOf(question(1), id, state))).toEqual(marks);
});

test.each([
  [0, "result_20"],
  [20, "result_20"],
  [20.5, "result_39"],
  [49, "result_49"],
  [74, "result_74"],
  [74.5, "result_100"],
])("%d percent", (percent, message) => {
  expect(messageOf(percent)).toBe(message);
});
