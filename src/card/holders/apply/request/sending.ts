import { Common } from "@/common";
import type { Translator } from "@/i18n";
import { api } from "@/services/api";
import { ask, isDone, messageOf } from "@/services/ask";
import type { RequestOptions } from "@/services/http";
import { from } from "@/services/replies";
import { type PersonRecord, readPerson } from "@/services/session";
import { type Id, isSameId } from "@/services/values";
import { isRequestUnderWay } from "../../family/card";
import { acceptRules } from "../../rules";
import type { Application, StepProps } from "./application";

const alerts = [
  "CARDS_SUBMIT_REQUEST_NETWORK_FAILED_ERROR",
  "CARDS_SUBMIT_REQUEST_NETWORK_UKNOWN_ERROR",
] as const;

/** For `deliver()`: whether the city has an application of this person. `before` is the request for the card until then. */
export const findApplication =
  (t: Translator, { person_id: personId }: PersonRecord) =>
  async (options: RequestOptions, before?: Id) => {
    const { data } = await ask(t, api.cards.getPerson({ personId }, options), alerts, readPerson);
    return data && (isRequestUnderWay(data) || !isSameId(data.card_info?.id, before) || null);
  };

/** Sends the application. If the city doesn't have it, a message says why, and the problem is returned. */
export async function apply(t: Translator, { person, form, deliver }: StepProps, hasAcceptedRules: boolean) {
  if (!hasAcceptedRules && !form.values.areRulesAccepted) {
    if (!(await acceptRules(t, person.person_id))) return;
    form.set({ areRulesAccepted: true });
  }
  const request = requestFor(person, form.values);
  const problem = await deliver({
    clue: person.card_info?.id,
    send: () => api.cards.submitRequest(request),
    alerts,
    // Only the number means that it was accepted, not the text "0".
    read: from({ status: (sent: unknown) => sent }, ({ status }) =>
      typeof status === "string" ? null : isDone(status),
    ),
  });
  if (problem)
    Common.setAlert(messageOf(problem, t.text("CARDS_SUBMIT_REQUEST_NETWORK_FAILED_ERROR_TITLE", "alerts")));
  return problem;
}

function requestFor({ person_id = "" }: PersonRecord, { programmes, reasons, photo, point }: Application) {
  return {
    personId: person_id,
    photo,
    program0: true,
    program1: false,
    program2: programmes.includes("family"),
    program3: programmes.includes("senior"),
    jtrTicket: programmes.includes("ticket"),
    program5: programmes.includes("childrensTravel"),
    program6: programmes.includes("familysTravel"),
    pointId: point ?? "",
    reason1: reasons.includes("taxes"),
    reason2: reasons.includes("dormitory"),
    reason3: false,
    reason4: reasons.includes("registered"),
  };
}
