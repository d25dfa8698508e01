import { createContext, useContext, useEffectEvent, useLayoutEffect } from "react";
import type { TextKey } from "@/i18n";
import type { FormattedAgreementsParams } from "@/services/agreements";
import { useLang } from "@/services/context";
import type { AlertRequest } from "@/ui/balloon";
import type { FormFields } from "@/ui/form-fields";
import { useSignal } from "@/ui/screen/use-screen";
import { type Check, objectionToOne } from "./city-answers";
import { type AdultDraft, type ChildDraft, emptyAdult, type RegistrationState } from "./drafts";
import type { UnfinishedAccount } from "./forms";
import { pageOf } from "./steps";

export type FormError = "REGISTRATION_AGREEMENTS_ERROR" | "REGISTRATION_FORM_ERROR";

/** How a page sees the registration that it is a step of. */
export interface Flow {
  state: RegistrationState;
  /** The person has an account already and only completes it. */
  account?: UnfinishedAccount;
  /** The city is being asked. */
  isAsking: boolean;
  change: (changes: Partial<RegistrationState>) => void;
  changeAdult: (index: number, changes: Partial<AdultDraft>) => void;
  changeChild: (index: number, changes: Partial<ChildDraft>) => void;
  ask: <Answer>(request: Promise<Answer>) => Promise<Answer>;
  /** Shows a message, and waits until it is read. */
  say: (message: AlertRequest) => Promise<void>;
  /** The same for an error of the form. */
  sayError: (key: FormError) => Promise<void>;
  next: (changes?: Partial<RegistrationState>) => void;
  /** Leaves for signing in. */
  finish: () => void;
  /** Opens one of the city's texts. */
  read: (text: FormattedAgreementsParams) => void;
}

export const FlowContext = createContext<Flow | undefined>(undefined);

export function useFlow(): Flow {
  const flow = useContext(FlowContext);
  if (!flow) throw new Error("A page of the registration was drawn outside of it");
  return flow;
}

/** The adult whose page shows. */
export function useAdult() {
  const flow = useFlow();
  const { adult: index } = pageOf(flow.state);
  const { adultsInfo } = flow.state;
  return {
    index,
    /** The one who registers, and manages the accounts of the others. */
    isFirst: index === 0,
    person: adultsInfo[index] ?? emptyAdult,
    earlier: adultsInfo.slice(0, index),
    change: (changes: Partial<AdultDraft>) => flow.changeAdult(index, changes),
  };
}

/** Whichever way the person leaves the page, what she has typed there is kept. */
export function useOnLeave(keep: () => void) {
  const onLeave = useEffectEvent(keep);
  useLayoutEffect(() => () => onLeave(), []);
}

/** The registration's texts, and its errors by name. */
export function useTexts() {
  const { t } = useLang("auth");
  return {
    t,
    text: (key: TextKey<"auth", "reg">) => t.text(`reg.${key}`),
    error: (name: TextKey<"auth", "reg.errors">) => t.text(`reg.errors.${name}`),
  };
}

/** Asks the city whether it can register what was typed. If it can't, the person is told why. */
export function useCheck() {
  const { ask, say } = useFlow();
  const { t } = useLang("auth");
  const newSignal = useSignal();
  return async <Name extends string>(check: Check, value: string, fields: FormFields<Name>) => {
    const signal = newSignal();
    const objection = await ask(objectionToOne(check, value, t, signal));
    // Whoever has gone back meanwhile will be asked again.
    if (signal.aborted) return false;
    if (!objection) return true;
    fields.refuse((objection.errors ?? {}) as { [name in Name]?: string });
    if (objection.alert) await say(objection.alert);
    return false;
  };
}
