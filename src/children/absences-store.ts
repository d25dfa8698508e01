import type { Translator } from "@/i18n";
import { answers, Refusal } from "@/services/answers";
import { api } from "@/services/api";
import { ask } from "@/services/ask";
import { sleep } from "@/services/http";
import { from, number, record } from "@/services/replies";
import type { Id } from "@/services/values";
import { useAnswer } from "@/ui/answer/use-answer";
import { absences, daysToChange, isTooLate, type Wishes } from "./absence-days";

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
    read: from({ days: absences }, ({ days }) => {
      if (days.error) throw new Refusal(days.error);
      return days;
    }),
    alerts: ["KINDERGARDEN_ABSENCE_NETWORK_FAILED_ERROR", "KINDERGARDEN_ABSENCE_NETWORK_UKNNOWN_ERROR"],
    tellsWhy: true,
  });

interface Failure {
  alert?: string;
  /** The parent may not change the absences, or not all of them any more. */
  isForbidden?: boolean;
}

/** The status of a day that the parent may not change. */
const FORBIDDEN = -1;

/**
 * Reports the child absent or present, and gives the problem, if there is one. The absences are unknown until they have
 * been loaded again.
 */
export function report(t: Translator, childId: Id, wishes: Wishes): Promise<Failure | undefined> {
  const sent = send(t, childId, wishes);
  underWay.set(String(childId), Promise.all([sent, sleep(SETTLES_AFTER)]));
  answers.resetQueries({ queryKey: keyOf(childId) });
  return sent;
}

/**
 * The kindergarten's server can only toggle a day. So the current state is loaded first: the other parent may have
 * reported the same days meanwhile.
 */
async function send(t: Translator, childId: Id, wishes: Wishes): Promise<Failure | undefined> {
  const askForAbsences = () =>
    ask(
      t,
      api.children.getDays(childId),
      ["KINDERGARDEN_ABSENCE_TOGGLE_FAILED"],
      from({ days: absences }, ({ days }) => (days.error ? undefined : days)),
    );
  const { data: known, problem } = await askForAbsences();
  if (!known) return problem;
  const outcomes = await Promise.all(
    daysToChange(known, wishes).map((date) =>
      ask(
        t,
        api.children.getDay({ personId: childId, date }),
        ["KINDERGARDEN_ABSENCE_TOGGLE_FAILED"],
        record({}, { day: record({}, { status: number }) }),
      ),
    ),
  );
  const problems = outcomes.flatMap((outcome) => outcome.problem ?? []);
  if (problems.some(({ why }) => why === "in doubt")) {
    await sleep(SETTLES_AFTER);
    const { data: now } = await askForAbsences();
    if (now && daysToChange(now, wishes).length === 0) return;
  }
  if (outcomes.some(({ data }) => data?.day?.status === FORBIDDEN))
    return { alert: t.text("KINDERGARDEN_ABSENCE_NO_PERMISSIONS", "alerts"), isForbidden: true };
  if (problems.length === 0 && isTooLate(known, wishes))
    return { alert: t.text("KINDERGARDEN_ABSENCE_TOGGLE_FAILED", "alerts"), isForbidden: true };
  return problems[0];
}
