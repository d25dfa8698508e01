import type { AlertKey, Translator } from "@/i18n";
import { api } from "@/services/api";
import { ask } from "@/services/ask";
import type { Reply } from "@/services/http";
import type { AlertRequest } from "@/ui/balloon";

/** More than this is hard to read under a field, so it is shown in a message too. */
const SHORT = 30;

/** What the city checks before somebody is registered, and the fields that its objections are about. */
const checks = {
  pesel: {
    fields: { pesel: "pesel" },
    alert: "REGISTRATION_PESEL_NETWORK",
  },
  email: {
    fields: { password: "password", repeat_password: "passwordRepeat", email: "email" },
    alert: "REGISTRATION_EMAIL_PASSWORD_NETWORK",
  },
  phone: {
    fields: { phone: "phone" },
    alert: "REGISTRATION_PHONE_NETWORK",
  },
} as const;

export type Check = keyof typeof checks;

export interface Objection {
  /** By field. */
  errors?: Record<string, string>;
  alert?: AlertRequest;
}

/** Asks whether the city can register this; nothing when it can. */
export function objectionToOne(check: Check, value: string, t: Translator, signal: AbortSignal) {
  const { fields, alert } = checks[check];
  const request = api.auth.check({ [check]: value }, { signal });
  return objectionTo(t, request, fields, [`${alert}_FAILED_ERROR`, `${alert}_UKNOWN_ERROR`]);
}

/** What the city has against what it is asked to check. `fields` are those of the form, by the names that were sent. */
export async function objectionTo(
  t: Translator,
  request: Promise<Reply<object>>,
  fields: Record<string, string>,
  [failed, nothing]: readonly [failed: AlertKey, nothing: AlertKey],
): Promise<Objection | undefined> {
  const { problem } = await ask(t, request, [failed, nothing]);
  if (!problem) return;
  const errors = Object.entries(fields).flatMap(([sent, field]) => {
    const text = problem.errors[sent];
    return text ? [[field, text] as const] : [];
  });
  if (errors.length === 0) return { alert: { alert: problem.alert } };
  const long = errors.map(([, text]) => text).filter((text) => text.length > SHORT);
  return {
    errors: Object.fromEntries(errors),
    ...(long.length > 0 && { alert: { alert: long.join("\n") } }),
  };
}

/** The number in a registration that may have arrived. */
let inDoubt: string | undefined;

/**
 * Sends a registration. Gives nothing when the city has it, else what to tell the person. Her number was free a moment ago:
 * when it is taken after a silence, only the answer was lost, and she could register no second time.
 */
async function refusalOf(
  t: Translator,
  request: Promise<Reply<object>>,
  key: "REGISTRATION" | "REGISTRATION_FAMILY",
  phone = "",
): Promise<AlertRequest | undefined> {
  const alerts = [`${key}_NETWORK_FAILED_ERROR`, `${key}_NETWORK_UKNOWN_ERROR`] as const;
  const { problem } = await ask(t, request, alerts, (reply) => reply || undefined);
  if (!problem) return;
  if (problem.why === "in doubt") inDoubt = phone;
  if (phone === inDoubt) {
    const check = await ask(t, api.auth.check({ phone }, { once: true }), alerts);
    if (check.problem?.errors.phone) return;
  }
  return { alertTitle: t.text(`${key}_NETWORK_FAILED_ERROR_TITLE`, "alerts"), alert: problem.alert };
}

interface WithPhone {
  phone?: string;
}

export const trySendIndividual = (person: WithPhone, t: Translator) =>
  refusalOf(t, api.auth.register({ ...person }, { session: true }), "REGISTRATION", person.phone);

export const trySendFamily = (household: { AdultForm_1?: WithPhone }, t: Translator) =>
  refusalOf(t, api.auth.registerFamily(household), "REGISTRATION_FAMILY", household.AdultForm_1?.phone);
