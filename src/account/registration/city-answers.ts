import { Common } from "@/common";
import { type Translator, translateBackendError } from "@/i18n";
import { type Result, refusalData, replyData } from "@/services/http";
import type { AlertRequest } from "@/ui/balloon";

/** More than this is hard to read under a field, so it is shown in a message too. */
const SHORT = 30;

/** What the city checks before somebody is registered, and the fields that its objections are about. */
const checks = {
  pesel: {
    ask: (pesel: string) => Common.API.auth.check({ pesel }),
    fields: { pesel: "pesel" },
    alert: "REGISTRATION_PESEL_NETWORK",
  },
  email: {
    ask: (email: string) => Common.API.auth.check({ email }),
    fields: { password: "password", repeat_password: "passwordRepeat", email: "email" },
    alert: "REGISTRATION_EMAIL_PASSWORD_NETWORK",
  },
  phone: {
    ask: (phone: string) => Common.API.auth.check({ phone }),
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
export async function objectionTo(
  check: Check,
  value: string,
  t: Translator,
): Promise<Objection | undefined> {
  const { ask, fields, alert } = checks[check];
  const failed = (end: string) => ({ alert: { alert: t.text(`${alert}_${end}_ERROR`, "alerts") } });
  try {
    return replyData(await ask(value)) ? undefined : failed("UKNOWN");
  } catch (failure) {
    const content = refusalData(failure)?.message?.content ?? {};
    const errors = Object.entries(fields)
      .filter(([sent]) => content[sent])
      .map(([sent, field]) => [field, translateBackendError(t, content[sent])] as const);
    if (errors.length === 0) return failed("FAILED");
    const long = errors.map(([, text]) => text).filter((text) => text.length > SHORT);
    return {
      errors: Object.fromEntries(errors),
      ...(long.length > 0 && { alert: { alert: long.join("\n") } }),
    };
  }
}

/** Sends a registration. Gives nothing when the city has it, else what to tell the person. */
async function refusalOf(
  request: Promise<Result>,
  key: "REGISTRATION" | "REGISTRATION_FAMILY",
  reasonIn: (content: unknown) => string | undefined,
  t: Translator,
): Promise<AlertRequest | undefined> {
  const text = (end: string) => t.text(`${key}_NETWORK_${end}`, "alerts");
  try {
    const reply = await request;
    if (typeof reply === "object" && reply.status === 200 && replyData(reply)) return undefined;
    return { alertTitle: text("UKNOWN_ERROR_TITLE"), alert: text("UKNOWN_ERROR") };
  } catch (failure) {
    const reason = reasonIn(refusalData(failure)?.message?.content);
    return { alertTitle: text("FAILED_ERROR_TITLE"), alert: reason || text("FAILED_ERROR") };
  }
}

export const trySendIndividual = (person: object, t: Translator) =>
  refusalOf(Common.API.auth.register({ ...person }), "REGISTRATION", firstText, t);

export const trySendFamily = (household: object, t: Translator) =>
  refusalOf(Common.API.auth.registerFamily(household), "REGISTRATION_FAMILY", allTexts, t);

/** A text by itself, or the first of those about the first field. */
function firstText(content: unknown): string | undefined {
  if (typeof content === "string") return content;
  return content && typeof content === "object" ? firstText(Object.values(content)[0]) : undefined;
}

/** By form and field there are lists of objections; each is a text, or a list that begins with it. */
export function allTexts(content: unknown): string {
  const values = (value: unknown) => (value && typeof value === "object" ? Object.values(value) : [value]);
  return values(content)
    .flatMap(values)
    .flatMap(values)
    .map((objection) => values(objection)[0])
    .filter((text) => typeof text === "string")
    .join("\n");
}
