import type { Translator } from "@/i18n";
import { api } from "@/services/api";
import { ask } from "@/services/ask";
import { anything, from, id, readReply } from "@/services/replies";
import { isSameText } from "@/services/text";
import type { Id } from "@/services/values";
import type { Form } from "@/ui/form";
import { left, lookUp, renewReports } from "../queries";
import type { Entered, Received, StepProps } from "./entered";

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

/** The reply to a photo, and to the description: whatever `info` is, the city has taken it. */
const taken = from({ info: anything }, ({ info }) => left(info, []) ?? { left_to_submit: undefined });

/** For `deliver()`: whether the report has the description that completes it. */
export const findReport = (form: Form<Entered>) => async () => {
  const { id, description } = form.values;
  const report = await lookUp(id);
  const isComplete = report?.text && isSameText(description, report.text);
  return report && (isComplete ? { left_to_submit: undefined } : null);
};

/**
 * Sends the photos one after the other, and then the description. After a failure everything is sent again under the same
 * number, so that it stays one report.
 */
export function complete({ form, deliver }: StepProps, onSent: (count: number) => void) {
  const { addPicture, completeAdd } = api.fillings;
  const { id, pictures, description: text } = form.values;
  return deliver({
    async send() {
      for (const [index, picture] of pictures.entries()) {
        const came = await addPicture({ id, number: index + 1, picture });
        if (!readReply(came, taken)) return came;
        onSent(index + 1);
      }
      return completeAdd({ id, text });
    },
    alerts: ["FILLING_ADD_NETWORK_FAILED_ERROR", "FILLING_ADD_NETWORK_UKNOWN_ERROR"],
    read: taken,
  });
}

/** What the user reads when the city has the report. */
export async function thanksFor(t: Translator, received: Received) {
  renewReports();
  const reply =
    received.left_to_submit === undefined &&
    (await api.fillings.getLeftToSubmit({ once: true }).catch(() => undefined));
  const { left_to_submit = 1 } = (reply && readReply(reply, left)) || received;
  return t.text(left_to_submit > 0 ? "FILLING_ADD_SUCCESS" : "FILLING_ADD_SUCCESS_EXTENDED", "alerts");
}
