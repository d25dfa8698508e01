import { useQuery } from "@tanstack/react-query";
import { api } from "@/services/api";
import { useLang } from "@/services/context";
import { from, list, record } from "@/services/replies";
import { useAnswer } from "@/ui/answer/use-answer";
import { type QuizRecord, quiz, translateQuiz } from "./quiz";

/** The city's quizzes, with the player's answers so far. */
export const useQuizzes = () =>
  useAnswer({
    queryKey: ["quizzes"],
    // Quiet, since the widget itself offers another try. No message may cover the dashboard.
    ask: (options) => api.quiz.get({ isQuiet: true, ...options }),
    // If the first quiz has no questions, there are no quizzes.
    read: from(record({}, { quizes: list(quiz) }), ({ quizes }) =>
      quizes[0]?.questions.length ? quizes : [],
    ),
    alerts: ["POLLS_NETWORK_FAILED_ERROR", "POLLS_NETWORK_FAILED_ERROR"],
  });

/** The quiz with the translations of its texts. Until they load, only Polish texts. */
export function useTranslatedQuiz(quiz: QuizRecord): QuizRecord {
  const { lang } = useLang();
  const { data = quiz } = useQuery({
    queryKey: ["quiz texts", quiz.id, lang.title],
    queryFn: () => translateQuiz(structuredClone(quiz), lang.title),
    enabled: lang.title !== "pl",
    staleTime: Number.POSITIVE_INFINITY,
  });
  return data;
}
