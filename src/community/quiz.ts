import type { WhenFocused } from "@/services/api/client";
import { translateTexts } from "@/services/translation";

export interface QuizAnswer {
  id: number;
  name: string;
  /** 1 on the right one. */
  is_correct: number;
}

export interface QuizQuestion {
  id: number;
  question: string;
  answers: QuizAnswer[];
  /** Nothing or 0 while there is no answer, -1 when the question was passed over. */
  given_answer_id?: number | null;
  completed?: boolean;
}

/** A quiz as one player sees it. Beside the texts stand their translations, as `name_ua`. */
export interface QuizRecord {
  id: number;
  name: string;
  /** For the dashboard. */
  descr_widget?: string;
  descr_title?: string;
  descr?: string;
  completed?: boolean;
  questions: QuizQuestion[];
}

/** Whether the player has chosen an answer: then the quiz is continued, not started. */
export const isBegun = ({ questions }: QuizRecord) =>
  questions.some(({ given_answer_id }) => Number(given_answer_id) > 0);

/** Adds the translations of all texts to the record, by one request. */
export async function translateQuiz(
  quiz: QuizRecord,
  language: string,
  whenFocused: WhenFocused,
): Promise<QuizRecord> {
  const texts = [
    ...["name", "descr_widget", "descr_title", "descr"].map((field) => ({ tag: field, record: quiz, field })),
    ...quiz.questions.flatMap((question) => {
      const tag = `question_${question.id}`;
      return [
        { tag, record: question, field: "question" },
        ...question.answers.map((answer) => ({
          tag: `${tag}_answer_${answer.id}`,
          record: answer,
          field: "name",
        })),
      ];
    }),
  ] as { tag: string; record: object & Record<string, string>; field: string }[];
  const translations = await translateTexts(
    whenFocused,
    language,
    Object.fromEntries(texts.map(({ tag, record, field }) => [tag, record[field]])),
  );
  for (const { tag, record, field } of texts)
    if (translations[tag]) record[`${field}_${language}`] = translations[tag];
  return quiz;
}
