import type { Translator } from "@/i18n";
import { api } from "@/services/api";
import { ask, deliver } from "@/services/ask";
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
  const { data, problem } = await deliver(t, {
    what: "FillingsAdd",
    sent: { id, text, sizes: pictures.map(({ length }) => length) },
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
    async find(_, { sent }) {
      const report = await lookUp(sent.id);
      return report && (plain(report.text) === plain(sent.text) ? { left_to_submit: undefined } : null);
    },
  });
  if (problem) return { isDone: false, message: problem.alert };
  renewReports();
  const reply =
    data.left_to_submit === undefined && (await getLeftToSubmit({ once: true }).catch(() => undefined));
  const { left_to_submit = 1 } = (reply && readReply(reply, left)) || data;
  const message = t.text(
    left_to_submit > 0 ? "FILLING_ADD_SUCCESS" : "FILLING_ADD_SUCCESS_EXTENDED",
    "alerts",
  );
  return { isDone: true, message };
}

const plain = (words = "") => strip_tags(words).replaceAll(/\s/g, "");
