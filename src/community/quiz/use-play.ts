import { useEffect, useEffectEvent, useRef, useState } from "react";
import { Common } from "@/common";
import { api } from "@/services/api";
import { ask, isDone } from "@/services/ask";
import { useLang } from "@/services/context";
import { from, number, type Read, record, text } from "@/services/replies";
import { isSameId } from "@/services/values";
import { useBack, useScreen } from "@/ui/screen/use-screen";
import { type Given, givenIn, nextOpen, PASSED_OVER } from "./progress";
import { useQuizzes } from "./queries";
import { isBegun, type QuizRecord } from "./quiz";

const alerts = ["POLLS_NETWORK_FAILED_ERROR"] as const;

const done = from({ status: number }, ({ status }) => isDone(status, 1));

const quizResults = record(
  {
    /** The score from 0 to 100, and as a text of the city. */
    yours: record({}, { percent: number, text }),
  },
  {
    /** The share of players with a lower score. */
    better_than: number,
  },
);
export type QuizResults = Read<typeof quizResults>;

/** The state of a game: the first page, a question, or the results. */
export function usePlay(quiz: QuizRecord, onLeave: () => void) {
  const { t } = useLang("main");
  const { setAlert } = useScreen();
  const { refetch } = useQuizzes();
  const [place, setPlace] = useState<number>();
  const [chosen, choose] = useState<number>();
  const [accepted, setAccepted] = useState<Given>({});
  const [results, setResults] = useState<QuizResults>();
  const [isAsking, setAsking] = useState(false);
  /** Increases when the player goes back. An answer that arrives later then doesn't move on to the next question. */
  const retreats = useRef(0);
  const given = givenIn(quiz, accepted);
  const question = place === undefined ? undefined : quiz.questions[place];
  const isMarked = Boolean(question && given[question.id]);

  const goTo = (next: number | undefined) => {
    choose(undefined);
    setPlace(next);
  };

  const showResults = async () => {
    const before = retreats.current;
    setAsking(true);
    const { data, problem } = await ask(
      t,
      api.quiz.results(quiz.id),
      alerts,
      from(
        record({ status: number }, { results: quizResults }),
        (reply) => isDone(reply.status, 1) && reply.results,
      ),
    );
    setAsking(false);
    if (problem) return setAlert({ alert: problem.alert });
    if (retreats.current !== before) return;
    goTo(undefined);
    setResults(data);
  };

  const goToOpen = (from: number, answers: Given) => {
    const next = quiz.completed ? undefined : nextOpen(quiz, answers, from);
    return next === undefined ? showResults() : goTo(next);
  };

  /** An earlier try may have arrived without an answer from the city. Then the city has this answer. */
  const answerHeld = async (questionId: number) => {
    const { data } = await refetch();
    const questions = data?.find(({ id }) => id === quiz.id)?.questions;
    return questions?.find(({ id }) => id === questionId)?.given_answer_id;
  };

  const answer = async (at: number, questionId: number) => {
    const answerId = chosen ?? PASSED_OVER;
    const before = retreats.current;
    setAsking(true);
    const request = api.quiz.vote({ quizId: quiz.id, questionId, answerId });
    const { problem } = await ask(t, request, alerts, done);
    const mayBeHeld = problem?.why === "refused" || problem?.why === "in doubt";
    const isHeld = mayBeHeld && isSameId(await answerHeld(questionId), answerId);
    setAsking(false);
    if (problem && !isHeld) return Common.setAlert({ alert: problem.alert });
    const answers = { ...accepted, [questionId]: answerId };
    setAccepted(answers);
    if (answerId !== PASSED_OVER || retreats.current !== before) return;
    if (at + 1 < quiz.questions.length) goTo(at + 1);
    else await showResults();
  };

  const goBack = () => {
    if (place === undefined && !results) return onLeave();
    retreats.current += 1;
    setResults(undefined);
    goTo(undefined);
  };
  useBack(goBack);

  const showIfOver = useEffectEvent(() => {
    if (quiz.questions[0]?.completed) showResults();
  });
  useEffect(() => showIfOver(), []);

  const hasBegun = isBegun(quiz) || Object.values(accepted).some((id) => id !== PASSED_OVER);
  const isLast = place === quiz.questions.length - 1;
  return {
    place,
    chosen,
    choose,
    given,
    results,
    isAsking,
    /** The answers show which one was right. */
    isMarked,
    goOn: () => {
      if (place === undefined || !question) return goToOpen(0, given);
      return isMarked ? goToOpen(place + 1, given) : answer(place, question.id);
    },
    button: question
      ? (`quizes.${isMarked ? (isLast ? "finish_quiz" : "next_question") : "submit_answer"}` as const)
      : (`quizes.${quiz.completed ? "finish_quiz" : hasBegun ? "continue" : "start"}` as const),
  };
}
