import { useQuery } from "@tanstack/react-query";
import { api } from "@/services/api";
import { useLang } from "@/services/context";
import { isYes } from "@/services/values";
import { useAnswer } from "@/ui/answer/use-answer";
import { type QuizRecord, translateQuiz } from "./quiz";

/** The city's quizzes, with the answers that the player has given so far. */
export const useQuizzes = () =>
  useAnswer({
    queryKey: ["quizzes"],
    // Another try is offered in their place, not over the dashboard.
    ask: (options) => api.quiz.get({ isQuiet: true, ...options }),
    // A first quiz without questions means that there is none.
    read: ({ quizes }: { quizes?: (Omit<QuizRecord, "questions"> & Partial<QuizRecord>)[] }) =>
      quizes?.[0]?.questions?.length
        ? quizes.map((quiz) => ({
            ...quiz,
            completed: isYes(quiz.completed),
            questions: (quiz.questions ?? []).map((one) => ({
              ...one,
              answers: one.answers ?? [],
              completed: isYes(one.completed),
            })),
          }))
        : [],
    alerts: ["POLLS_NETWORK_FAILED_ERROR", "POLLS_NETWORK_FAILED_ERROR"],
  });

/** The quiz with its texts in the person's language too; until they come, and where none come, in Polish alone. */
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
