import { translateTexts } from "@/services/translation";

interface QuizAnswer {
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

/** A text of a record, and the name under which the translator gets it. */
const place = (tag: string, record: object, field: string) => ({
  tag,
  record: record as Record<string, string | undefined>,
  field,
});

const placesOf = (quiz: QuizRecord) => [
  ...["name", "descr_widget", "descr_title", "descr"].map((field) => place(field, quiz, field)),
  ...quiz.questions.flatMap((question) => {
    const tag = `question_${question.id}`;
    const answers = question.answers.map((answer) => place(`${tag}_answer_${answer.id}`, answer, "name"));
    return [place(tag, question, "question"), ...answers];
  }),
];

/** Adds the translations of all its texts to the quiz, by one request; it fails when none came. */
export async function translateQuiz(quiz: QuizRecord, language: string) {
  const places = placesOf(quiz);
  const texts = Object.fromEntries(places.map(({ tag, record, field }) => [tag, record[field]]));
  const translations = await translateTexts(language, texts);
  if (Object.keys(translations).length === 0) throw new Error("The translator has nothing to say");
  for (const { tag, record, field } of places)
    if (translations[tag]) record[`${field}_${language}`] = translations[tag];
  return quiz;
}
