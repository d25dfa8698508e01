import { useReducer, useState } from "react";
import { Common } from "@/common";
import type { Problem } from "@/services/ask";
import type { TextFieldHandle } from "../text-field";

/** The keyboard needs this long to settle after the error line has gone. */
const FOCUS_RETURNS_AFTER = 256;

/**
 * The text fields of a form, each with room for an error. `read` gives what was typed when the form is sent; an error stays
 * until the user goes back to its field.
 *
 *     const fields = useFormFields({ email: "", password: "" });
 *     const send = () => {
 *       const { email, password } = fields.read();
 *       if (fields.showErrors({ email: !email && "Podaj adres e-mail." })) return;
 *       …
 *     };
 *     <TextField {...fields.field("email")} placeholder="E-mail" />
 */
export class FormFields<Name extends string> {
  private readonly errors: { [name in Name]?: string } = {};
  private readonly handles: { [name in Name]?: TextFieldHandle } = {};
  private readonly callbacks: { [name in Name]?: ReturnType<typeof this.callbacksOf> } = {};
  private focused?: Name;
  private readonly typed = new Set<Name>();

  /** `texts` is changed in place, and always holds what was read last. */
  constructor(
    private readonly texts: Record<Name, string>,
    private readonly redraw: () => void,
  ) {}

  /** The properties of a text field. Recordings of the session leave its text out. */
  field(name: Name) {
    this.callbacks[name] ??= this.callbacksOf(name);
    return { value: this.texts[name], error: this.errors[name], ...this.callbacks[name] };
  }

  /** Fills a field that is empty so far; shown when the form is drawn next. */
  suggest(name: Name, text: string | undefined) {
    this.keep(name);
    if (text && !this.texts[name]) this.texts[name] = text;
  }

  /** The texts as typed, also those of fields that are no longer on the screen. */
  read(): Record<Name, string> {
    for (const name of Object.keys(this.handles) as Name[]) this.keep(name);
    return { ...this.texts };
  }

  /**
   * Shows errors under their fields, beside those that are there already. Returns whether any of them has a field here: the
   * city may also refuse something else.
   */
  showErrors(errors: { [name in Name]?: string | false }): boolean {
    const found = Object.entries(errors).filter(([name, error]) => error && name in this.texts);
    if (found.length === 0) return false;
    Object.assign(this.errors, Object.fromEntries(found));
    this.redraw();
    return true;
  }

  /** Whether the field's text was typed letter by letter. One that comes at once was filled in by the phone. */
  isTyped(name: Name) {
    return this.typed.has(name);
  }

  /** Replaces what was typed, and removes the errors there. */
  write(texts: { [name in Name]?: string }) {
    for (const [name, text] of Object.entries(texts) as [Name, string][]) {
      this.texts[name] = text;
      this.handles[name]?.setValue(text);
    }
    this.clearErrors(...(Object.keys(texts) as Name[]));
  }

  /** Removes errors before the user has gone back to their fields. */
  clearErrors(...names: Name[]) {
    for (const name of names) delete this.errors[name];
    this.redraw();
  }

  private keep(name: Name) {
    this.texts[name] = this.handles[name]?.value() ?? this.texts[name];
  }

  private callbacksOf(name: Name) {
    return {
      onRef: (handle: TextFieldHandle | null) => {
        if (handle) {
          this.handles[name] = handle;
          Common.occludeView(handle.view());
          return;
        }
        this.keep(name);
        delete this.handles[name];
      },
      onTyped: (text: string) => {
        const isLetter = Math.abs(text.length - this.texts[name].length) <= 1;
        this.typed[isLetter ? "add" : "delete"](name);
        this.texts[name] = text;
      },
      onFocus: () => {
        this.focused = name;
        if (!this.errors[name]) return;
        delete this.errors[name];
        this.redraw();
        setTimeout(() => {
          if (this.focused === name) this.handles[name]?.focus();
        }, FOCUS_RETURNS_AFTER);
      },
    };
  }
}

/** `FormFields` for a function component. `texts` are the first values, and hold what is typed. */
export function useFormFields<Name extends string>(texts: Record<Name, string>) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const [fields] = useState(() => new FormFields(texts, redraw));
  return fields;
}

export type ErrorFields = Pick<FormFields<string>, "showErrors">;

/**
 * Shows the city's errors under their fields. Returns what a message has to say: the errors that are too long to be read
 * there or, if none of them has a field here, the problem itself.
 */
export function showProblem({ alert, errors }: Problem, fields: ErrorFields[], longest = 30) {
  const isShown = fields.map((one) => one.showErrors(errors)).includes(true);
  const long = Object.values(errors).filter((error) => error.length > longest);
  return isShown ? long.join("\n") : alert;
}
