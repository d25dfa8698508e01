import { useSyncExternalStore } from "react";
import { Common } from "@/common";
import { type Draft, openDraft } from "@/services/drafts";
import { onSession } from "@/services/session";
import { Changes } from "./changes";
import { FormFields } from "./form-fields";

/** What can be typed; a choice among a few words can't. */
type TextsOf<Values> = {
  [Name in keyof Values & string]: Values[Name] extends string
    ? string extends Values[Name]
      ? Name
      : never
    : never;
}[keyof Values & string];

const changes = new Changes();
const open = new Map<string, Pick<Form<object>, "isCurrent">>();
let changed = 0;
let forms = 0;

function announce() {
  changed += 1;
  changes.announce();
}

/**
 * A form that is sent to the city. It outlives the page that shows it: whoever leaves that and comes back finds the form
 * half written, on its way, or refused, as it is by then, and can't send it twice.
 */
export class Form<Values extends object> {
  /** The `key` of what shows the form, so that the next one begins anew. */
  readonly number = forms++;
  readonly fields: FormFields<TextsOf<Values>>;
  isSending = false;
  private readonly draft: Draft<Values>;

  constructor(
    private readonly purpose: string,
    first: Values,
  ) {
    this.draft = openDraft(purpose, first);
    this.fields = new FormFields(this.draft.values as Record<TextsOf<Values>, string>, announce);
  }

  /** What is typed stands in the fields until they are read. */
  get values(): Readonly<Values> {
    return this.draft.values;
  }

  set(values: Partial<Values>) {
    this.draft.keep(values);
    announce();
  }

  /** Typed text, which rests while it is being sent. */
  field(name: TextsOf<Values>) {
    return { ...this.fields.field(name), readonly: this.isSending };
  }

  /** What was typed, without the blanks around it. */
  read() {
    const values = Object.entries<unknown>(this.fields.read());
    const texts = values.flatMap(([name, text]) => (typeof text === "string" ? [[name, text.trim()]] : []));
    return Object.fromEntries(texts) as Record<TextsOf<Values>, string>;
  }

  /** Fills a field that is empty so far. */
  suggest(name: TextsOf<Values>, text: string | undefined) {
    this.fields.suggest(name, text);
    announce();
  }

  async send(act: () => Promise<unknown>) {
    if (this.isSending) return;
    this.isSending = true;
    announce();
    try {
      await act();
    } finally {
      this.isSending = false;
      announce();
    }
  }

  /** The city has it: the next one is empty. */
  end() {
    this.draft.end();
    if (open.get(this.purpose) === this) open.delete(this.purpose);
    announce();
  }

  /** Nobody finds what somebody else has typed, but what she had typed herself before she signed in. */
  get isCurrent() {
    return this.draft.owner === Common.user_id && !this.draft.hasForerunner;
  }
}

// As with the drafts, nothing stays of what somebody else has typed.
onSession("begins", () => {
  for (const [purpose, form] of open) if (!form.isCurrent) open.delete(purpose);
});

/**
 * The form of this purpose, which begins with what is given.
 *
 *     const form = useForm("WastesContact", { email: "", text: "" });
 *     <TextField {...form.field("email")} placeholder="E-mail" />
 *     <AppButton text="WYŚLIJ" loading={form.isSending} onPress={() => form.send(async () => { … form.end(); })} />
 */
export function useForm<Values extends object>(purpose: string, first: Values): Form<Values> {
  useSyncExternalStore(changes.subscribe, () => changed);
  const earlier = open.get(purpose) as Form<Values> | undefined;
  if (earlier?.isCurrent) return earlier;
  const form = new Form(purpose, first);
  open.set(purpose, form);
  return form;
}
