import type { Translator } from "@/i18n";
import { api } from "@/services/api";
import { ask } from "@/services/ask";
import { from, id, readReply } from "@/services/replies";
import { strip_tags } from "@/services/text";
import type { Id } from "@/services/values";
import { left, lookUp, renewReports } from "../queries";

/**
 * A report reaches the city in three stages: first the place, for which the city gives it a number, then each photo, and
 * last the description, which completes it. A report that was never completed doesn't count.
 */
export const register = (
  t: Translator,
  report: { categoryId: Id; typeId: Id; lat: number; lng: number; address: string },
) =>
  ask(
    t,
    api.fillings.preAdd(report),
    ["FILLING_PREADD_NETWORK_FAILED_ERROR", "FILLING_PREADD_NETWORK_UKNOWN_ERROR"],
    from({ info: { id } }, ({ info }) => info.id),
  );

/** The reply to a photo, and to the description. */
const taken = from({ info: left }, ({ info }) => info);

/**
 * Sends the photos one after the other, and then the description. After a failure everything is sent again under the same
 * number, so that it stays one report.
 */
export async function complete(
  t: Translator,
  id: Id,
  pictures: readonly string[],
  text: string,
  onSent: (count: number) => void,
): Promise<{ isDone: boolean; message?: string }> {
  const { addPicture, completeAdd, getLeftToSubmit } = api.fillings;
  const alerts = ["FILLING_ADD_NETWORK_FAILED_ERROR", "FILLING_ADD_NETWORK_UKNOWN_ERROR"] as const;
  for (const [index, picture] of pictures.entries()) {
    const { problem } = await ask(t, addPicture({ id, number: index + 1, picture }), alerts, taken);
    if (problem) return { isDone: false, message: problem.alert };
    onSent(index + 1);
  }
  const { data, problem } = await ask(t, completeAdd({ id, text }), alerts, taken);
  const isInDoubt = problem?.why === "in doubt";
  if (problem && !(isInDoubt && (await hasArrived(id, text))))
    // It can be sent again without harm.
    return { isDone: false, message: isInDoubt ? t.text(alerts[0], "alerts") : problem.alert };
  renewReports();
  const reply = data ? undefined : await getLeftToSubmit({ once: true }).catch(() => undefined);
  const { left_to_submit = 1 } = data ?? (reply && readReply(reply, left)) ?? {};
  const message = t.text(
    left_to_submit > 0 ? "FILLING_ADD_SUCCESS" : "FILLING_ADD_SUCCESS_EXTENDED",
    "alerts",
  );
  return { isDone: true, message };
}

/** Whether the city has the report with this description. */
async function hasArrived(id: Id, text: string) {
  const plain = (words: string) => strip_tags(words).replaceAll(/\s/g, "");
  return plain((await lookUp(id))?.text ?? "") === plain(text);
}
