import { createContext, useContext } from "react";
import type { AlertKey, TextKey } from "@/i18n";
import { useLang } from "@/services/context";
import type { Form } from "@/ui/form";
import type { FormFields } from "@/ui/form/form-fields";
import { useScreen } from "@/ui/screen/use-screen";
import type { AdultDraft, Registration } from "./drafts";
import type { UnfinishedAccount } from "./forms";
import type { registrationOf, registrationOfHousehold } from "./sending";
import { pageOf, stepAfter } from "./steps";

/** What the pages of a registration share. */
export interface Flow {
  form: Form<Registration>;
  /** The user has an account already, and only completes it. */
  account?: UnfinishedAccount;
  /** Sends the registration after the last step. */
  send: (registration: ReturnType<typeof registrationOf | typeof registrationOfHousehold>) => Promise<void>;
}

export const FlowContext = createContext<Flow | undefined>(undefined);

export function useFlow() {
  const flow = useContext(FlowContext);
  if (!flow) throw new Error("A page of the registration was drawn outside of it");
  const { form } = flow;
  const next = () => {
    const { way } = form.values;
    // Here to correct an error, the user goes back to the page on which it was found.
    if (way.indexOf(form.step) < way.length - 1) form.back();
    else form.go(stepAfter(form.step, form.values));
  };
  return { ...flow, next };
}

/** All that was entered, with the people's texts as they are sent. */
export function enteredIn(form: Form<Registration>): Registration {
  const { adultsInfo, childrenInfo } = form.values;
  return {
    ...form.values,
    adultsInfo: adultsInfo.map((adult) => form.fieldsOf(adult).values),
    childrenInfo: childrenInfo.map((child) => form.fieldsOf(child).values),
  };
}

/** The adult that the current page is about. */
export function useAdult() {
  const { form } = useFlow();
  const { adult: index } = pageOf(form.step);
  const adults = form.values.adultsInfo.map((adult) => form.fieldsOf(adult));
  return {
    index,
    /** The one who registers, and manages the accounts of the others. */
    isFirst: index === 0,
    first: adults[0] as FormFields<AdultDraft>,
    person: adults[index] as FormFields<AdultDraft>,
    earlier: adults.slice(0, index).map(({ values }) => values),
  };
}

/** The registration's texts, and its errors by name. */
export function useTexts() {
  const { t } = useLang("auth");
  const { setAlert } = useScreen();
  return {
    t,
    text: (key: TextKey<"auth", "reg">) => t.text(`reg.${key}`),
    error: (name: TextKey<"auth", "reg.errors">) => t.text(`reg.errors.${name}`),
    sayError: (key: AlertKey) =>
      setAlert({
        alertTitle: t.text("REGISTRATION_FORM_ERROR_TITLE", "alerts"),
        alert: t.text(key, "alerts"),
      }),
  };
}
