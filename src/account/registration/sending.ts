import type { Translator } from "@/i18n";
import { api } from "@/services/api";
import { ask, deliver, type Problem, unclear } from "@/services/ask";
import type { Reply, RequestOptions } from "@/services/http";
import type { Form } from "@/ui/form";
import type { Registration } from "./drafts";
import type { householdForm, individualForm } from "./forms";

/**
 * For `deliver()`. The telephone number was free before: if it is taken now, the registration has worked and only the
 * answer was lost.
 */
export const findRegistration = (t: Translator) => async (options: RequestOptions, phone: string) => {
  const check = api.auth.check({ phone }, options);
  const { problem } = await ask(t, check, ["REGISTRATION_NETWORK_FAILED_ERROR"]);
  if (!problem) return null;
  if (problem.errors.phone) return {};
  return problem.why === "refused" ? unclear : undefined;
};

/** Sends a registration. Returns undefined when the city has it, and otherwise the problem. */
async function register(
  t: Translator,
  form: Form<Registration>,
  key: "REGISTRATION" | "REGISTRATION_FAMILY",
  phone: string,
  send: () => Promise<Reply>,
): Promise<Problem | undefined> {
  const { problem } = await deliver(t, {
    what: form,
    find: findRegistration(t),
    before: phone,
    send,
    alerts: [`${key}_NETWORK_FAILED_ERROR`, `${key}_NETWORK_UKNOWN_ERROR`],
  });
  return problem;
}

type Household = ReturnType<typeof householdForm>;

export async function registerPerson(
  t: Translator,
  form: Form<Registration>,
  person: ReturnType<typeof individualForm>,
) {
  const problem = await register(t, form, "REGISTRATION", person.phone, () =>
    api.auth.register({ ...person }, { session: true }),
  );
  if (!problem) return;
  const errors = Object.entries(problem.errors).map(([field, text]) => [`AdultForm_1.${field}`, text]);
  return { ...problem, errors: Object.fromEntries(errors) };
}

/** The first adult's number is enough: the city registers a household as a whole, or not at all. */
export const registerHousehold = (t: Translator, form: Form<Registration>, household: Household) =>
  register(t, form, "REGISTRATION_FAMILY", household.AdultForm_1?.phone ?? "", () =>
    api.auth.registerFamily(household),
  );
