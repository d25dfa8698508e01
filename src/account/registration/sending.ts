import type { AlertKey, Translator } from "@/i18n";
import { api } from "@/services/api";
import { ask, deliver, type Problem } from "@/services/ask";
import type { Reply } from "@/services/http";
import type { AlertRequest } from "@/ui/balloon";
import type { householdForm, individualForm } from "./forms";

/** A longer error is hard to read under a field, so a message shows it too. */
const SHORT = 30;

/** What the city checks before a registration, and the fields that its errors belong to. */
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

/** Asks whether the city can register this value. Returns undefined if it can. */
export function objectionToOne(check: Check, value: string, t: Translator, signal: AbortSignal) {
  const { fields, alert } = checks[check];
  const request = api.auth.check({ [check]: value }, { signal });
  return objectionTo(t, request, fields, [`${alert}_FAILED_ERROR`, `${alert}_UKNOWN_ERROR`]);
}

/** The city's errors after a check. `fields` are the form's fields, by the names that were sent. */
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

/**
 * Sends a registration. Returns undefined when the city has it, and otherwise the problem. The telephone number was free a
 * moment ago: if it is taken when the result is in doubt, the registration has worked and only the answer was lost.
 */
async function register(
  t: Translator,
  key: "REGISTRATION" | "REGISTRATION_FAMILY",
  phone: string,
  send: () => Promise<Reply<object>>,
): Promise<Problem | undefined> {
  const alerts = [`${key}_NETWORK_FAILED_ERROR`, `${key}_NETWORK_UKNOWN_ERROR`] as const;
  const { problem } = await deliver<object>(t, {
    what: `Register ${phone}`,
    send,
    alerts,
    async find(options) {
      const check = await ask(t, api.auth.check({ phone }, options), alerts);
      if (check.data) return null;
      return check.problem?.errors.phone ? {} : undefined;
    },
  });
  return problem;
}

type Household = ReturnType<typeof householdForm>;

export async function registerPerson(t: Translator, person: ReturnType<typeof individualForm>) {
  const problem = await register(t, "REGISTRATION", person.phone, () =>
    api.auth.register({ ...person }, { session: true }),
  );
  if (!problem) return;
  const errors = Object.entries(problem.errors).map(([field, text]) => [`AdultForm_1.${field}`, text]);
  return { ...problem, errors: Object.fromEntries(errors) };
}

/** The first adult's number is enough: the city registers a household as a whole, or not at all. */
export const registerHousehold = (t: Translator, household: Household) =>
  register(t, "REGISTRATION_FAMILY", household.AdultForm_1?.phone ?? "", () =>
    api.auth.registerFamily(household),
  );
