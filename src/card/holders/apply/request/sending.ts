import { Common } from "@/common";
import type { Translator } from "@/i18n";
import { api } from "@/services/api";
import { ask, mayBeDone } from "@/services/ask";
import type { PersonRecord } from "@/services/session";
import type { AlertRequest } from "@/ui/balloon";
import type { Form } from "@/ui/form";
import { acceptRules } from "../../rules";
import type { Application } from "./application";

/** Each request for a card changes this. */
const markOf = ({ last_card_state, renew_in_progress }: PersonRecord) =>
  `${Number(last_card_state ?? 0)} ${Number(renew_in_progress ?? 0)}`;

/**
 * Sends the application; true when the city has it, else the person hears why not. An application that wasn't confirmed
 * may have arrived: then the person's record says so, and nothing is sent a second time.
 */
export async function apply(
  t: Translator,
  person: PersonRecord,
  form: Form<Application>,
  hasAcceptedRules: boolean,
): Promise<boolean> {
  const { recordBefore, areRulesAccepted } = form.values;
  if (recordBefore) {
    const { data, problem } = await loadAgain(t, person);
    if (problem) return refuse({ alert: problem.alert });
    if (markOf(data) !== recordBefore) return true;
  }
  if (!hasAcceptedRules && !areRulesAccepted) {
    if (!(await acceptRules(t, person.person_id))) return false;
    form.set({ areRulesAccepted: true });
  }
  const { problem } = await ask(
    t,
    api.cards.submitRequest(requestFor(person, form.values)),
    ["CARDS_SUBMIT_REQUEST_NETWORK_FAILED_ERROR", "CARDS_SUBMIT_REQUEST_NETWORK_UKNOWN_ERROR"],
    ({ status }) => status === 0 || undefined,
  );
  if (!problem) return true;
  if (mayBeDone(problem)) {
    form.set({ recordBefore: markOf(person) });
    const { data } = await loadAgain(t, person);
    if (data && markOf(data) !== markOf(person)) return true;
  }
  return refuse({
    alertTitle: t.text("CARDS_SUBMIT_REQUEST_NETWORK_FAILED_ERROR_TITLE", "alerts"),
    alert: problem.alert,
  });
}

function refuse(alert: AlertRequest) {
  Common.setAlert(alert);
  return false;
}

const loadAgain = (t: Translator, { person_id }: PersonRecord) =>
  ask(
    t,
    api.cards.getPerson({ personId: person_id }, { once: true }),
    [
      "CARDS_SUBMIT_REQUEST_PROFILE_NETWORK_FAILED_ERROR",
      "CARDS_SUBMIT_REQUEST_PROFILE_NETWORK_UKNNOWN_ERROR",
    ],
    ({ person }: { person?: PersonRecord }) => person,
  );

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
