import type { Translator } from "@/i18n";
import { api } from "@/services/api";
import { ask } from "@/services/ask";
import type { RequestOptions } from "@/services/http";
import type { householdForm, individualForm } from "./forms";

/**
 * For `deliver()`. The telephone number was free before: if it is taken now, the registration has worked and only the
 * answer was lost.
 */
export const findRegistration = (t: Translator) => async (options: RequestOptions, phone: string) => {
  const check = api.auth.check({ phone }, options);
  const { problem } = await ask(t, check, ["REGISTRATION_NETWORK_FAILED_ERROR"]);
  if (!problem) return null;
  return problem.errors.phone ? {} : undefined;
};

/** For `deliver()`. */
export const registrationOf = (person: ReturnType<typeof individualForm>) => ({
  clue: person.phone,
  send: () => api.auth.register({ ...person }, { session: true }),
  alerts: ["REGISTRATION_NETWORK_FAILED_ERROR", "REGISTRATION_NETWORK_UKNOWN_ERROR"] as const,
});

/** For `deliver()`. The first adult's number is enough: the city registers a household as a whole, or not at all. */
export const registrationOfHousehold = (household: ReturnType<typeof householdForm>) => ({
  clue: household.AdultForm_1?.phone ?? "",
  send: () => api.auth.registerFamily(household),
  alerts: ["REGISTRATION_FAMILY_NETWORK_FAILED_ERROR", "REGISTRATION_FAMILY_NETWORK_UKNOWN_ERROR"] as const,
});
