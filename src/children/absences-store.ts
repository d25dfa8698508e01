import type { Translator } from "@/i18n";
import { answers, Refusal } from "@/services/answers";
import { api } from "@/services/api";
import { ask, type Problem } from "@/services/ask";
import { sleep } from "@/services/http";
import type { Id } from "@/services/values";
import { useAnswer } from "@/ui/answer/use-answer";
import { absencesIn, daysToChange, type Wishes } from "./absence-days";

/** So many milliseconds after a report, the kindergarten's list is up to date. */
const SETTLES_AFTER = 1000;

/** The reports that are being sent, by child. Until they have arrived, the child's absences are unknown. */
const underWay = new Map<string, Promise<unknown>>();

const keyOf = (childId: Id) => ["kindergarten", "absences", String(childId)];

export const useAbsences = (childId: Id) =>
  useAnswer({
    queryKey: keyOf(childId),
    isPersonal: true,
    ask: async (options) => {
      await underWay.get(String(childId));
      return api.children.getDays(childId, options);
    },
    read: ({ days }) => {
      if (days?.error) throw new Refusal(days.error);
      return days && absencesIn(days);
    },
    alerts: ["KINDERGARDEN_ABSENCE_NETWORK_FAILED_ERROR", "KINDERGARDEN_ABSENCE_NETWORK_UKNNOWN_ERROR"],
    tellsWhy: true,
  });

type DayProblem = Problem<{ day?: { status?: Id } }>;

/**
 * Reports the child absent or present, and gives the problem, if there is one. The absences are unknown until they have
 * been loaded again.
 */
export function report(t: Translator, childId: Id, wishes: Wishes): Promise<DayProblem | undefined> {
  const sent = send(t, childId, wishes);
  underWay.set(String(childId), Promise.all([sent, sleep(SETTLES_AFTER)]));
  answers.resetQueries({ queryKey: keyOf(childId) });
  return sent;
}

/**
 * The kindergarten's server can only toggle a day. So the current state is loaded first: the other parent may have
 * reported the same days meanwhile.
 */
async function send(t: Translator, childId: Id, wishes: Wishes): Promise<DayProblem | undefined> {
  const askForAbsences = () =>
    ask(t, api.children.getDays(childId), ["KINDERGARDEN_ABSENCE_TOGGLE_FAILED"], ({ days }) =>
      days && !days.error ? absencesIn(days) : undefined,
    );
  const { data: absences, problem } = await askForAbsences();
  if (!absences) return { ...problem, reply: undefined };
  const outcomes = await Promise.all(
    daysToChange(absences, wishes).map((date) =>
      ask(
        t,
        api.children.getDay({ personId: childId, date }),
        ["KINDERGARDEN_ABSENCE_TOGGLE_FAILED", "KINDERGARDEN_ABSENCE_NO_PERMISSIONS"],
        (reply) => (Number(reply.day?.status) === -1 ? null : reply),
      ),
    ),
  );
  const problems = outcomes.flatMap((outcome) => outcome.problem ?? []);
  if (problems.some(({ why }) => why === "in doubt")) {
    await sleep(SETTLES_AFTER);
    const { data: now } = await askForAbsences();
    if (now && daysToChange(now, wishes).length === 0) return;
  }
  return problems[0];
}
