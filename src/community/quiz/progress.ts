import type { QuizQuestion, QuizRecord } from "./quiz";

/** The id of the answer by the id of the question; -1 for a skipped question. */
export type Given = Readonly<Record<number, number>>;

export const PASSED_OVER = -1;

/** The answers from the city's record, and those that the city has accepted since. */
export const givenIn = ({ questions }: QuizRecord, accepted: Given): Given => ({
  ...Object.fromEntries(
    questions.flatMap(({ id, given_answer_id }) => (given_answer_id ? [[id, given_answer_id]] : [])),
  ),
  ...accepted,
});

/** The index of the first question without an answer, from `from` on; `undefined` if there is none. */
export function nextOpen({ questions }: QuizRecord, given: Given, from = 0): number | undefined {
  const place = questions.findIndex(({ id }, index) => index >= from && !given[id]);
  return place < 0 ? undefined : place;
}

export type Mark = "radio" | "radio-1" | "radio-v" | "radio-x";

/** The mark on an answer. Once the question is answered, the right answer is marked, and the given one if it was wrong. */
export function markOf(
  { answers }: Pick<QuizQuestion, "answers">,
  id: number,
  { chosen, given }: { chosen?: number; given?: number },
): Mark {
  if (!given) return id === chosen ? "radio-1" : "radio";
  if (answers.some((answer) => answer.id === id && answer.is_correct)) return "radio-v";
  return id === given ? "radio-x" : "radio";
}

const bands = [
  [20, "result_20"],
  [39, "result_39"],
  [49, "result_49"],
  [74, "result_74"],
] as const;

export const messageOf = (percent: number) =>
  bands.find(([highest]) => percent <= highest)?.[1] ?? "result_100";
