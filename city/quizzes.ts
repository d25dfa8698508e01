/*
 * Runs quizzes: it lists them with a player's answers, takes an answer and counts the result. Ids
 * and the order of answers are fixed once, when `Quizzes` is built, and the handlers look things
 * up by those ids. Each handler first calls `given`, which finds or creates the player's map;
 * voting writes to it, the list and the results read from it.
 */
import { type Context, Hono } from "hono";
import { type Quiz, quizzes } from "./data/quizzes";
import { translate } from "./translator";

/** A player's answers by the question's id; -1 for a skipped question. */
type Given = Map<number, number>;

/** Adds translations beside the texts of a record. */
const inBoth = <Texts extends object>(record: Texts) => ({
  ...record,
  ...Object.fromEntries(
    Object.entries(record).flatMap(([field, text]) =>
      typeof text === "string" ? [[`${field}_ua`, translate(text, "ua")]] : [],
    ),
  ),
});

/** Shuffles the answers, in the same way for all players. */
function withIds({ questions, ...quiz }: Quiz) {
  return {
    ...inBoth(quiz),
    questions: questions.map(({ question, answers }, index) => {
      // Index 2 in quiz 3 gets id 302, and its answers 3020, 3021 and so on. The ids stay unique
      // while a quiz has at most 100 questions and a question at most ten answers.
      const id = quiz.id * 100 + index;
      // The right answer stands first in the data, so `is_correct` has to be set before the order
      // changes.
      const listed = answers.map((name, place) =>
        inBoth({ id: id * 10 + place, name, is_correct: place ? 0 : 1 }),
      );
      // With four answers the first question starts at place 1 and the second at place 3, so the
      // right answer comes last, then second.
      const first = (index * 2 + 1) % answers.length;
      return { ...inBoth({ id, question }), answers: [...listed.slice(first), ...listed.slice(0, first)] };
    }),
  };
}

/** The quiz server refuses with a status of success. */
const refusal = (c: Context, answer_id: string) =>
  c.json({ original: { message: { type: "error", content: { answer_id } } } });

/** The city's quizzes, and the players' progress. */
export class Quizzes {
  readonly quizes = quizzes.map(withIds);
  private readonly players = new Map<string, Given>();

  /** A signed-in player is identified by the session, a guest by the phone. */
  private given(c: Context): Given {
    const player = c.req.header("Authorization") ?? c.req.query("installation_id") ?? "";
    if (!/^(Bearer .+|[0-9a-f]{32})$/.test(player)) throw new Error("A quiz without a player");
    const given = this.players.get(player) ?? new Map();
    this.players.set(player, given);
    return given;
  }

  private find(c: Context) {
    const quiz = this.quizes.find(({ id }) => id === Number(c.req.query("quiz_id")));
    if (!quiz) throw new Error("There is no such quiz");
    return quiz;
  }

  routes() {
    const api = new Hono();

    api.get("/quiz/", (c) => {
      const given = this.given(c);
      return c.json({
        quizes: this.quizes.map((quiz) => ({
          ...quiz,
          completed: quiz.questions.every(({ id }) => given.has(id)),
          questions: quiz.questions.map((question) => ({
            ...question,
            given_answer_id: given.get(question.id) ?? null,
          })),
        })),
      });
    });

    api.get("/quiz/vote", (c) => {
      const given = this.given(c);
      const question = this.find(c).questions.find(({ id }) => id === Number(c.req.query("question_id")));
      const answer = Number(c.req.query("answer_id"));
      if (!question || !(answer === -1 || question.answers.some(({ id }) => id === answer)))
        return refusal(c, "Nie ma takiej odpowiedzi");
      // The first answer is final, and so is a skip, since -1 is stored like an answer.
      if (given.has(question.id)) return refusal(c, "Na to pytanie już odpowiedziano");
      given.set(question.id, answer);
      return c.json({ status: 1 });
    });

    api.get("/quiz/results", (c) => {
      const given = this.given(c);
      const { questions } = this.find(c);
      // A skipped or unanswered question gives -1 or undefined, which matches no answer's id.
      const right = questions.filter(({ id, answers }) =>
        answers.some((answer) => answer.is_correct && answer.id === given.get(id)),
      ).length;
      // Three right out of seven: 42.86 is rounded to 43, and `better_than` becomes 34.
      const percent = Math.round((100 * right) / questions.length);
      const yours = { percent, text: `${right}/${questions.length}` };
      return c.json({ status: 1, results: { yours, better_than: Math.round(percent * 0.8) } });
    });

    return api;
  }
}
