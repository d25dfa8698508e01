import { createContext, useContext } from "react";
import type { TextKey } from "@/i18n";
import type { Problem } from "@/services/ask";
import { useLang } from "@/services/context";
import type { Form } from "@/ui/form";
import { FormFields } from "@/ui/form/form-fields";
import { useScreen } from "@/ui/screen/use-screen";
import type { AdultDraft, ChildDraft, Registration } from "./drafts";
import type { UnfinishedAccount } from "./forms";
import { pageOf, stepAfter } from "./steps";

/** What the pages of a registration share. */
interface Flow {
  form: Form<Registration>;
  /** The user has an account already, and only completes it. */
  account?: UnfinishedAccount;
  /** Sends the registration after the last step. */
  send: (act: () => Promise<Problem | undefined>) => Promise<void>;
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

type TextsOf<Person> = { [Name in keyof Person]: Person[Name] extends string ? Name : never }[keyof Person];

/** Keyboards put a blank behind a word that they complete. Only a password is read exactly as typed. */
class PersonFields<Name extends string> extends FormFields<Name> {
  override read() {
    const typed = Object.entries<unknown>(super.read());
    const padded = typed.flatMap(([name, text]) =>
      typeof text === "string" && text !== text.trim() && !name.startsWith("password")
        ? [[name, text.trim()]]
        : [],
    );
    if (padded.length > 0) this.write(Object.fromEntries(padded));
    return super.read();
  }
}

type FieldsOf<Person> = PersonFields<TextsOf<Person> & string>;

const fields = new WeakMap<object, { form: Form<Registration>; of: unknown }>();

/** A person's fields, the same on all pages. What is typed is kept in the person's record, and errors stay too. */
export function fieldsOf<Person extends AdultDraft | ChildDraft>(person: Person, form: Form<Registration>) {
  const known = fields.get(person);
  if (known?.form === form) return known.of as FieldsOf<Person>;
  const texts = person as Record<TextsOf<Person>, string>;
  const made = new PersonFields<TextsOf<Person> & string>(texts, () => form.set({}));
  fields.set(person, { form, of: made });
  return made;
}

/** The adult that the current page is about. */
export function useAdult() {
  const { form } = useFlow();
  const { adult: index } = pageOf(form.step);
  const { adultsInfo } = form.values;
  const person = adultsInfo[index] as AdultDraft;
  return {
    index,
    /** The one who registers, and manages the accounts of the others. */
    isFirst: index === 0,
    person,
    fields: fieldsOf(person, form),
    earlier: adultsInfo.slice(0, index),
    change(changes: Partial<AdultDraft>) {
      Object.assign(person, changes);
      form.set({});
    },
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
    sayError: (key: "REGISTRATION_AGREEMENTS_ERROR" | "REGISTRATION_FORM_ERROR") =>
      setAlert({ alertTitle: t.text(`${key}_TITLE`, "alerts"), alert: t.text(key, "alerts") }),
  };
}
