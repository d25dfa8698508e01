import { translateTexts } from "@/services/translation";

interface QuizAnswer {
  id: number;
  name: string;
  /** 1 for the right answer. */
  is_correct: number;
}

export interface QuizQuestion {
  id: number;
  question: string;
  answers: QuizAnswer[];
  /** Missing or 0 without an answer, -1 for a skipped question. */
  given_answer_id?: number | null;
  completed?: boolean;
}

/** A quiz with one player's answers. Texts may have a translation beside them, such as `name_ua`. */
export interface QuizRecord {
  id: number;
  name: string;
  /** The short description on the dashboard. */
  descr_widget?: string;
  descr_title?: string;
  descr?: string;
  completed?: boolean;
  questions: QuizQuestion[];
}

/** Whether any question is answered, so that the quiz is continued rather than started. */
export const isBegun = ({ questions }: QuizRecord) =>
  questions.some(({ given_answer_id }) => Number(given_answer_id) > 0);

/** A text of a record, and the name for it in the request for translations. */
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

/** Adds translations to all texts of the quiz, with one request. It throws if none came. */
export async function translateQuiz(quiz: QuizRecord, language: string) {
  const places = placesOf(quiz);
  const texts = Object.fromEntries(places.map(({ tag, record, field }) => [tag, record[field]]));
  const translations = await translateTexts(language, texts);
  if (Object.keys(translations).length === 0) throw new Error("The translator has nothing to say");
  for (const { tag, record, field } of places)
    if (translations[tag]) record[`${field}_${language}`] = translations[tag];
  return quiz;
}
