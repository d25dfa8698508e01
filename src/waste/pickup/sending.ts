import { Common } from "@/common";
import type { Translator } from "@/i18n";
import { appendFile } from "@/platform/upload";
import { answers } from "@/services/answers";
import { api } from "@/services/api";
import { ask, isDone } from "@/services/ask";
import { byKey, from, id, list, number, readReply, record, text } from "@/services/replies";
import type { Id } from "@/services/values";
import { type PickupForm, requestFor } from "./pickup";

/** The id of the consent to let the waste service use the data. */
const CLAUSE = 12;
const alerts = ["WASTES_SUBMIT_NETWORK_FAILED_ERROR"] as const;

/** The names that the service uses for wrong values: the form's field, and the step on which it is. */
const fields = {
  "issuer.firstname": { name: "firstname", step: "person" },
  "issuer.lastname": { name: "lastname", step: "person" },
  "issuer.phone": { name: "phone", step: "person" },
  "issuer.email": { name: "email", step: "person" },
  "issuer.address.street": { name: "street", step: "address" },
  "issuer.address.building_number": { name: "house", step: "address" },
  "address.street": { name: undefined, step: "address" },
  "address.building_number": { name: undefined, step: "address" },
} as const;

/** The service's answer to an order: its numbers, or what is wrong with it. */
const receipt = record({}, { id, public_id: text, message: text, errors: byKey(list(text)) });

/** The number with which the user can look up the request. */
export const numberText = (t: Translator<"wastes">, number: string) =>
  `${t.text("status.response.number")}: ${number}`;

/** Orders the pickup, or shows why that failed, and gives the problem. */
export async function order(t: Translator<"wastes">, form: PickupForm, isClauseNew: boolean) {
  const pictures = await upload(t, form.values.pictures);
  if (!pictures) return;
  if (Common.key && isClauseNew) acceptClause(t);
  const request = requestFor(form.values, pictures);
  /** Why the service hasn't accepted it. An error's text, such as "Server Error", is no such word. */
  let reason: string | undefined;
  const { data: number, problem } = await ask(
    t,
    api.wastes.submitSrodowiskoBigWaste(request),
    alerts,
    from(receipt, ({ id, public_id, message, errors }) => {
      reason = message;
      const isRefused = message || Object.keys(errors).length > 0;
      return (id && public_id) || (isRefused ? null : undefined);
    }),
  );
  if (problem) {
    const { errors = {} } = readReply({ data: problem.reply }, receipt) ?? {};
    Common.setAlert({ alert: reason || problem.alert });
    leadToErrors(t, form, Object.keys(errors));
    return problem;
  }
  form.set({ number });
  form.end(`${t.text("submit.success")}\n${numberText(t, number)}`);
}

/** Sends the photos one after the other. Returns undefined if one of them fails. */
async function upload(t: Translator, pictures: readonly string[]): Promise<Id[] | undefined> {
  const ids: Id[] = [];
  for (const picture of pictures) {
    const file = new FormData();
    const uri = `data:image/jpeg;base64,${picture}`;
    await appendFile(file, "file", { uri, type: "image/jpeg", name: "file.jpg" });
    const { data, problem } = await ask(
      t,
      api.wastes.submitSrodowiskoFiles(file, { fileSize: (picture.length * 3) / 4 }),
      alerts,
      from({ id }, (file) => file.id),
    );
    if (problem) return void Common.setAlert({ alert: t.text(alerts[0], "alerts") });
    ids.push(data);
  }
  return ids;
}

/** Saves the consent. The order doesn't wait for that, and is valid without it. */
async function acceptClause(t: Translator) {
  const { problem } = await ask(
    t,
    api.cards.setPersonAgreement({ agreementId: CLAUSE }),
    ["AGREEMENTS_NETWORK_FAILED_ERROR", "AGREEMENTS_NETWORK_UKNNOWN_ERROR"],
    from({ agreement: { status: number } }, ({ agreement }) => isDone(agreement.status, 1)),
  );
  if (problem) Common.setAlert({ alert: problem.alert });
  answers.invalidateQueries({ queryKey: ["consents"] });
}

/** Leads back to the step of a wrong value. */
function leadToErrors(t: Translator<"wastes">, form: PickupForm, wrongFields: string[]) {
  const found = wrongFields.flatMap((key) =>
    Object.hasOwn(fields, key) ? [fields[key as keyof typeof fields]] : [],
  );
  const last = found.at(-1);
  if (!last) return;
  const wrong = t.text("submit.errors.wrong_value");
  form.showErrors(Object.fromEntries(found.flatMap(({ name }) => (name ? [[name, wrong]] : []))));
  form.go(last.step);
}
