import { useEffect, useSyncExternalStore } from "react";
import { Common } from "@/common";
import { type Draft, openDraft } from "@/services/drafts";
import { onSession } from "@/services/session";
import { Changes } from "../changes";
import { useBack, useIsInSight } from "../screen/use-screen";
import { FormFields } from "./form-fields";

/** What can be typed; a choice among a few words can't. */
type TextsOf<Values> = {
  [Name in keyof Values & string]: Values[Name] extends string
    ? string extends Values[Name]
      ? Name
      : never
    : never;
}[keyof Values & string];

/** What the `way` is made of: the steps that the person has taken, up to the one where she is. */
type StepOf<Values> = Values extends { way: readonly (infer Step)[] } ? Step : never;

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
  /** The city has it: the page thanks for it, until the person has seen that and left. */
  hasEnded = false;
  private isEndSeen = false;
  /** On how many pages she looks at it: a screen that closes may overlap with one that opens. */
  private looks = 0;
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
    // What comes late, after its end, isn't for the next one.
    if (open.get(this.purpose) !== this) return;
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
    this.draft.isBeingSent = true;
    announce();
    try {
      await act();
    } finally {
      this.isSending = false;
      this.draft.isBeingSent = false;
      announce();
    }
  }

  private get way() {
    return (this.values as { way?: readonly StepOf<Values>[] }).way ?? [];
  }

  get step() {
    return this.way.at(-1) as StepOf<Values>;
  }

  /** On to a step, or back to one that the person has taken before. */
  go(step: StepOf<Values>) {
    const place = this.way.indexOf(step);
    this.take(place < 0 ? [...this.way, step] : this.way.slice(0, place + 1));
  }

  /** From the first step, and while it is being sent, the way back leads out of the form. */
  get canGoBack() {
    return this.way.length > 1 && !this.isSending && !this.hasEnded;
  }

  back = () => {
    if (this.canGoBack) this.take(this.way.slice(0, -1));
  };

  private take(way: readonly StepOf<Values>[]) {
    this.hasEnded = false;
    this.set({ way } as object as Partial<Values>);
  }

  /**
   * The city has it: the next one is empty. If the page itself thanks for it, the form waits for that until the person has
   * seen it and left; whoever is elsewhere reads `thanks` there.
   */
  end(thanks?: string) {
    this.draft.end();
    this.hasEnded = Boolean(thanks);
    this.isEndSeen = this.looks > 0;
    if (!thanks && open.get(this.purpose) === this) open.delete(this.purpose);
    if (thanks && !this.isEndSeen) Common.setAlert({ alert: thanks });
    announce();
  }

  /** The person looks at it. Gives the end of that. */
  look() {
    this.looks += 1;
    this.isEndSeen = true;
    return () => {
      this.looks -= 1;
    };
  }

  /** Its page has gone. */
  leave() {
    if (this.hasEnded && this.isEndSeen) this.end();
  }

  /** Nobody finds what somebody else has typed, but what she had typed herself before she signed in. */
  get isCurrent() {
    return this.draft.owner === Common.user_id && !this.draft.hasEarlierDraft;
  }
}

// As with the drafts, nothing stays of what somebody else has typed.
onSession("begins", () => {
  for (const [purpose, form] of open) if (!form.isCurrent) open.delete(purpose);
});

function formOf<Values extends object>(purpose: string, first: Values): Form<Values> {
  const earlier = open.get(purpose) as Form<Values> | undefined;
  if (earlier?.isCurrent) return earlier;
  const form = new Form(purpose, first);
  open.set(purpose, form);
  return form;
}

/**
 * The form of this purpose, which begins with what is given. A `way` among that makes it a form of several steps, through
 * which the phone's back button leads too.
 *
 *     const form = useForm("WastesContact", { email: "", text: "" });
 *     <TextField {...form.field("email")} placeholder="E-mail" />
 *     <AppButton text="WYŚLIJ" loading={form.isSending} onPress={() => form.send(async () => { … form.end(); })} />
 */
export function useForm<Values extends object>(purpose: string, first: Values): Form<Values> {
  useSyncExternalStore(changes.subscribe, () => changed);
  const form = formOf(purpose, first);
  const isInSight = useIsInSight();
  useEffect(() => (isInSight ? form.look() : undefined), [form, isInSight]);
  useEffect(() => () => form.leave(), [form]);
  useBack(form.back, form.canGoBack);
  return form;
}
