import { useState } from "react";
import { api } from "@/services/api";
import { ask } from "@/services/ask";
import { useLang } from "@/services/context";
import { type ErrorFields, showProblem } from "@/ui/form/form-fields";
import { useScreen, useSignal } from "@/ui/screen/use-screen";

type Checked =
  | `REGISTRATION_${"PESEL" | "EMAIL_PASSWORD" | "PHONE"}`
  | `CARDS_SUBMIT_PERSON_${"PESEL" | "EMAIL" | "PHONE" | "EMAIL_PHONE_PASSWORD"}`;

/** Asks the city whether it can register what was typed. If it can't, errors in `fields` and a message say why. */
export function useCheck(fields: ErrorFields) {
  const { t } = useLang();
  const { setAlert } = useScreen();
  const newSignal = useSignal();
  const [isChecking, setChecking] = useState(false);
  /** `alerts` begins the names of the messages for a check that failed. */
  const isFree = async (typed: Parameters<typeof api.auth.check>[0], alerts: Checked) => {
    const signal = newSignal();
    setChecking(true);
    const { problem } = await ask(t, api.auth.check(typed, { signal }), [
      `${alerts}_NETWORK_FAILED_ERROR`,
      `${alerts}_NETWORK_UKNOWN_ERROR`,
    ]);
    // The user has gone back meanwhile, and will be asked again.
    if (signal.aborted) return false;
    setChecking(false);
    if (!problem) return true;
    const { repeat_password: passwordRepeat = "", ...errors } = problem.errors;
    setAlert({ alert: showProblem({ ...problem, errors: { ...errors, passwordRepeat } }, fields) });
    return false;
  };
  return { isFree, isChecking };
}
