import { useReducer, useState } from "react";
import { Common } from "@/common";
import type { TextFieldHandle } from "../text-field";

/** The keyboard needs this long to settle after the error line has gone. */
const FOCUS_RETURNS_AFTER = 256;

/**
 * The text fields of a form, each with room for an error. What was typed is read when it is sent; an error stays until
 * the person goes back to its field.
 *
 *     const fields = useFormFields({ email: "", password: "" });
 *     const send = () => {
 *       const { email, password } = fields.read();
 *       if (fields.refuse({ email: !email && "Podaj adres e-mail." })) return;
 *       …
 *     };
 *     <TextField {...fields.field("email")} placeholder="E-mail" />
 */
export class FormFields<Name extends string> {
  private readonly errors: { [name in Name]?: string } = {};
  private readonly handles: { [name in Name]?: TextFieldHandle } = {};
  private readonly callbacks: { [name in Name]?: ReturnType<typeof this.callbacksOf> } = {};
  private focused?: Name;

  /** The texts are kept in the record that is given. */
  constructor(
    private readonly texts: Record<Name, string>,
    private readonly redraw: () => void,
  ) {}

  /** What a text field gets from its form. Nobody sees its text in a recording of the session. */
  field(name: Name) {
    this.callbacks[name] ??= this.callbacksOf(name);
    return { value: this.texts[name], error: this.errors[name], ...this.callbacks[name] };
  }

  /** Fills a field that is empty so far; shown when the form is drawn next. */
  suggest(name: Name, text: string | undefined) {
    this.keep(name);
    if (text && !this.texts[name]) this.texts[name] = text;
  }

  /** The texts as typed. A field that has left the screen keeps the text that it had. */
  read(): Record<Name, string> {
    for (const name of Object.keys(this.handles) as Name[]) this.keep(name);
    return { ...this.texts };
  }

  /**
   * Shows errors under their fields, beside those that stand there already; true when there was one. The city may object
   * to something that has no field here.
   */
  refuse(errors: { [name in Name]?: string | false }): boolean {
    const found = Object.entries(errors).filter(([name, error]) => error && name in this.texts);
    if (found.length === 0) return false;
    Object.assign(this.errors, Object.fromEntries(found));
    this.redraw();
    return true;
  }

  /** Puts texts in place of what was typed; what was wrong there is over. */
  write(texts: { [name in Name]?: string }) {
    for (const [name, text] of Object.entries(texts) as [Name, string][]) {
      this.texts[name] = text;
      this.handles[name]?.setValue(text);
    }
    this.forgive(...(Object.keys(texts) as Name[]));
  }

  /** Takes errors away before the person has gone back to their fields. */
  forgive(...names: Name[]) {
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
      onChange: (text: string) => {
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

/** The fields of a form that is a function; `texts` are what they begin with. */
export function useFormFields<Name extends string>(texts: Record<Name, string>) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const [fields] = useState(() => new FormFields({ ...texts }, redraw));
  return fields;
}
