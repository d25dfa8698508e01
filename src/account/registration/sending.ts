import type { Translator } from "@/i18n";
import { api } from "@/services/api";
import { ask, deliver, type Problem } from "@/services/ask";
import type { Reply } from "@/services/http";
import type { householdForm, individualForm } from "./forms";

/**
 * Sends a registration. Returns undefined when the city has it, and otherwise the problem. The telephone number was free a
 * moment ago: if it is taken when the result is in doubt, the registration has worked and only the answer was lost.
 */
async function register(
  t: Translator,
  key: "REGISTRATION" | "REGISTRATION_FAMILY",
  phone: string,
  send: () => Promise<Reply>,
): Promise<Problem | undefined> {
  const alerts = [`${key}_NETWORK_FAILED_ERROR`, `${key}_NETWORK_UKNOWN_ERROR`] as const;
  const { problem } = await deliver(t, {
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
