import type { TextInput } from "react-native";
import { Common } from "@/common";
import type { Problem } from "@/services/ask";
import { isSecret } from "@/services/drafts";
import { Changes } from "../changes";

/** The keyboard needs this long to settle after the error line has gone. */
const FOCUS_RETURNS_AFTER = 256;

/** The names of the values that are typed, without choices among a few words. */
export type TextsOf<Values> = {
  [Name in keyof Values & string]: Values[Name] extends string
    ? string extends Values[Name]
      ? Name
      : never
    : never;
}[keyof Values & string];

/** Keyboards put a blank behind a word that they complete. Only passwords and PINs count exactly as typed. */
const withoutBlanks = <Values extends object>(values: Values) =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [
      name,
      typeof value === "string" && !isSecret(name) ? value.trim() : value,
    ]),
  ) as Values;

/**
 * The values of a form (`useForm`), and its text fields, each with room for an error. An error stays until the user goes
 * back to its field, or changes it.
 *
 *     const { email, text } = form.values;
 *     if (form.showErrors({ email: !email && "Podaj adres e-mail." })) return;
 */
export class FormFields<Values extends object> {
  private readonly errors: { [name in string]?: object } = {};
  private readonly inputs: { [name in string]?: TextInput | null } = {};
  private readonly bound: { [name in string]?: ReturnType<typeof this.bind> } = {};
  private readonly typing = new Changes();
  private readonly typed = new Set<string>();
  private focused?: string;

  /** What is typed is written into `record`. */
  constructor(
    private readonly record: Values,
    private readonly redraw: () => void,
  ) {}

  /** What was entered so far. The form isn't drawn anew for each letter, so read it when something is done with it. */
  get values(): Readonly<Values> {
    return withoutBlanks(this.record);
  }

  /** Changes values. An error about what was there before goes. */
  set(values: Partial<Values>) {
    Object.assign(this.record, values);
    this.clearErrors(...Object.keys(values));
  }

  /** The properties of a text field. Recordings of the session leave its text out. */
  field(name: TextsOf<Values>) {
    this.bound[name] ??= this.bind(name);
    return { ...this.bound[name], error: this.errors[name] };
  }

  /**
   * Shows errors under their fields, beside those that are there already. Returns whether any of them has a field here: the
   * city may also refuse something else.
   */
  showErrors(errors: { [name in TextsOf<Values>]?: unknown }): boolean {
    const found = Object.entries(errors).filter(([name, error]) => error && name in this.record);
    // A new object each time: the page scrolls to it again.
    for (const [name, error] of found) this.errors[name] = { toString: () => String(error) };
    if (found.length > 0) this.redraw();
    return found.length > 0;
  }

  /** Removes errors before the user has gone back to their fields. */
  clearErrors(...names: string[]) {
    for (const name of names) delete this.errors[name];
    this.redraw();
  }

  /** Whether the field's text was typed letter by letter. One that comes at once was filled in by the phone. */
  isTyped(name: TextsOf<Values>) {
    return this.typed.has(name);
  }

  private bind(name: string) {
    const texts = this.record as { [name in string]: string };
    return {
      value: {
        get: () => texts[name] ?? "",
        set: (text: string) => {
          const isLetter = Math.abs(text.length - (texts[name] ?? "").length) <= 1;
          this.typed[isLetter ? "add" : "delete"](name);
          texts[name] = text;
          this.typing.announce();
          // The field had the focus already when the error came.
          if (this.errors[name]) this.clearErrors(name);
        },
        subscribe: this.typing.subscribe,
      },
      onRef: (input: TextInput | null) => {
        this.inputs[name] = input;
        Common.occludeView(input);
      },
      onFocus: () => {
        this.focused = name;
        if (!this.errors[name]) return;
        this.clearErrors(name);
        setTimeout(() => {
          if (this.focused === name) this.inputs[name]?.focus();
        }, FOCUS_RETURNS_AFTER);
      },
    };
  }
}

export type ErrorFields = Pick<FormFields<Record<string, string>>, "showErrors">;

/**
 * Shows the city's errors under their fields. Returns what a message has to say: the errors that are too long to be read
 * there or, if none of them has a field here, the problem itself.
 */
export function showProblem({ alert, errors }: Problem, fields: ErrorFields, longest = 30) {
  const isShown = fields.showErrors(errors);
  const long = Object.values(errors).filter((error) => error.length > longest);
  return isShown ? long.join("\n") : alert;
}
