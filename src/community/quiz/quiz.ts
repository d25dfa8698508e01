import { flag, list, number, type Read, record, text } from "@/services/replies";
import { translateTexts } from "@/services/translation";

const answer = record({ id: number, name: text }, { is_correct: flag });

const question = record(
  { id: number, question: text },
  {
    answers: list(answer),
    /** Missing or 0 without an answer, -1 for a skipped question. */
    given_answer_id: number,
    completed: flag,
  },
);
export interface QuizQuestion extends Read<typeof question> {}

/** A quiz with one player's answers. Texts may have a translation beside them, such as `name_ua`. */
export const quiz = record(
  { id: number, name: text },
  {
    /** The short description on the dashboard. */
    descr_widget: text,
    descr_title: text,
    descr: text,
    completed: flag,
    questions: list(question),
  },
);
export interface QuizRecord extends Read<typeof quiz> {}

/** Whether any question is answered, so that the quiz is continued rather than started. */
export const isBegun = ({ questions }: QuizRecord) =>
  questions.some(({ given_answer_id = 0 }) => given_answer_id > 0);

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
