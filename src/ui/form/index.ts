import { useEffect, useSyncExternalStore } from "react";
import { Common } from "@/common";
import type { Translator } from "@/i18n";
import type { Problem } from "@/services/ask";
import { type Doubt, type Draft, enteredIn, frontScreen, isSecret, openDraft } from "@/services/drafts";
import { type Purpose, sending, titleFor } from "@/services/session";
import { followDrafts, remind } from "@/services/stored-drafts";
import { Changes } from "../changes";
import { useBack, useIsInSight } from "../screen/use-screen";
import { FormFields, showProblem, type TextsOf } from "./form-fields";

/** The type of the steps in `way`. */
type StepOf<Values> = Values extends { way: readonly (infer Step)[] } ? Step : never;

const changes = new Changes();
const open = new Map<string, Pick<Form<object>, "isCurrent">>();
let changed = 0;

function announce() {
  changed += 1;
  changes.announce();
  followDrafts();
}

/**
 * A form that is sent to the city. It outlives the page that shows it: after leaving and coming back, the user finds it
 * half written, being sent or refused, as it is by then, and can't send it twice.
 */
export class Form<Values extends object> extends FormFields<Values> {
  /** Finds out what became of the form while that is in doubt. `useDelivery` sets it. */
  settle?: (isAsked: boolean) => unknown;
  private isSettling = false;
  /** Whether it has just been sent. What arrived long ago ends silently. */
  isNews = true;
  /** The city has it. The form's page thanks for it until the user has seen that and left. */
  hasEnded = false;
  private isEndSeen = false;
  /** How many pages hold the form, and how many of them are in sight: a screen that closes may overlap with one that opens. */
  private pages = 0;
  private pagesShown = 0;
  /** The fields of the records among the values. */
  private readonly parts = new WeakMap<object, unknown>();

  constructor(
    readonly purpose: Purpose,
    first: Values,
    private readonly draft: Draft<Values> = openDraft(purpose, first),
  ) {
    super(draft.values, announce);
  }

  get isSending() {
    return this.draft.isBeingSent;
  }

  /** `useDelivery` sets this until it is known whether the city has the form. */
  get doubt() {
    return this.draft.doubt;
  }

  set doubt(doubt: Doubt | undefined) {
    this.draft.doubt = doubt;
    announce();
  }

  /** The city may have the form, and can be asked: until it has said so, what it may have is what the form holds. */
  get isInDoubt() {
    return this.doubt?.doneBy !== undefined && (!this.isSending || this.isSettling);
  }

  /** It can be read, but not changed. */
  get isResting() {
    return this.isSending || this.isInDoubt;
  }

  override set(values: Partial<Values>) {
    // What comes after the form has ended isn't for the next one. In doubt, the user may go to other steps and read.
    const isOver = this.hasEnded || open.get(this.purpose) !== this;
    if (isOver || (this.isInDoubt && !("way" in values))) return;
    this.draft.keep(values);
    this.clearErrors(...Object.keys(values));
  }

  /** The properties of a text field. */
  override field(name: TextsOf<Values>) {
    return { ...super.field(name), readonly: this.isResting };
  }

  /** The fields of a record among the values, such as one of several people. */
  fieldsOf<Part extends object>(part: Part): FormFields<Part> {
    const fields = this.parts.get(part) ?? new FormFields(part, announce);
    this.parts.set(part, fields);
    return fields as FormFields<Part>;
  }

  /** The record behind the form may have changed meanwhile: it takes over what the user hasn't touched. */
  follow(first: Values) {
    if (!this.isResting && !this.hasEnded) this.draft.follow(first);
    return this;
  }

  /** Whether something was entered that the city doesn't have yet. */
  get isBegun() {
    return this.draft.isBegun;
  }

  /**
   * Sends the form. One in doubt isn't sent: the city is asked what became of it. Without `act` only that is done, and nobody
   * waits for it. If `act` used `ask()`, it gives the problem: what may have arrived is told again after a restart.
   */
  send = async (act?: () => unknown) => {
    const settle = this.isInDoubt && this.settle;
    const run = settle ? () => settle(Boolean(act)) : act;
    if (this.isSending || !run) return;
    this.isSettling = Boolean(settle);
    this.draft.isBeingSent = true;
    // Android may end the app before there is an answer. `useDelivery` keeps a doubt of its own, and ends it.
    if (!this.settle) this.draft.doubt = { clue: enteredIn(this.draft.typed) };
    announce();
    try {
      const end = await sending(Promise.resolve(run()), this.purpose, () => this.draft.hasEnded);
      const isUnknown = (end as Problem | undefined)?.why === "in doubt";
      if (!isUnknown && this.doubt?.doneBy === undefined) this.draft.doubt = undefined;
    } finally {
      this.isSettling = false;
      this.draft.isBeingSent = false;
      announce();
    }
  };

  private get way() {
    return (this.values as { way?: readonly StepOf<Values>[] }).way ?? [];
  }

  get step() {
    return this.way.at(-1) as StepOf<Values>;
  }

  /** Goes on to a step, or back to one that was taken before. */
  go(step: StepOf<Values>) {
    const place = this.way.indexOf(step);
    this.take(place < 0 ? [...this.way, step] : this.way.slice(0, place + 1));
  }

  /** On the first step, and while the form is being sent, the back button leaves the form. */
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
   * The city has the form, and the next one is empty. With `thanks` it stays as ended until the user has seen its page and
   * left it; on any other screen, `thanks` shows as a message. Gives whether that is news for the user.
   */
  end(thanks?: string) {
    this.draft.end();
    this.draft.doubt = undefined;
    this.hasEnded = Boolean(thanks) && this.isNews;
    this.isEndSeen = this.pagesShown > 0;
    if (!this.hasEnded && open.get(this.purpose) === this) open.delete(this.purpose);
    if (this.hasEnded && !this.isEndSeen) Common.setAlert({ alert: thanks });
    announce();
    return this.isNews;
  }

  /** Says what is wrong. Who has left the form doesn't see the errors under its fields, and reads them in the message. */
  tell(t: Translator, problem: Problem, longest?: number) {
    const alert = showProblem(problem, this, longest);
    const isRead = this.pagesShown > 0;
    Common.setAlert(isRead ? { alert } : { alertTitle: titleFor(t, this.purpose), alert: problem.alert });
  }

  /** A page shows the form. Returns the function that ends this. */
  startShowing(isForgotten?: boolean) {
    this.pagesShown += 1;
    this.draft.screen = frontScreen()?.name;
    this.isEndSeen = true;
    remind(this.purpose, this.doubt);
    return () => {
      this.pagesShown -= 1;
      // Another page with this form is about another matter, such as a code in place of a password.
      if (isForgotten) this.clearErrors(...Object.keys(this.draft.values));
      // The user has read what to do.
      if (this.isInDoubt && this.doubt?.alert) this.doubt = undefined;
    };
  }

  /** A page with the form has opened. Returns the function that closes it. */
  openPage(isForgotten?: boolean) {
    this.pages += 1;
    return () => {
      this.pages -= 1;
      if (this.pages > 0) return;
      const secrets = Object.keys(this.draft.values).filter(isSecret);
      if (secrets.length > 0) super.set(Object.fromEntries(secrets.map((name) => [name, ""])) as object);
      const isEmpty = !this.isBegun && !this.isResting && !this.hasEnded;
      if (isForgotten || isEmpty || (this.hasEnded && this.isEndSeen)) this.end();
    };
  }

  /** Whether it belongs to the user who is signed in. One begun as a guest doesn't, if that person has an earlier one. */
  get isCurrent() {
    return this.draft.owner === Common.user_id && !this.draft.hasEarlierDraft;
  }
}

/** Each value is there from the beginning: what isn't can't be set later. */
export type Complete<Values> = { [Name in keyof Required<Values>]: Values[Name] };

export function formOf<Values extends object>(purpose: Purpose, first: Values): Form<Values> {
  const earlier = open.get(purpose) as Form<Values> | undefined;
  if (earlier?.isCurrent) return earlier.follow(first);
  const form = new Form(purpose, first);
  open.set(purpose, form);
  return form;
}

/**
 * The form of this purpose: what is typed into it stays until the city has it, however the user leaves it, even if Android
 * ends the app meanwhile. Only passwords and PINs are forgotten when the page closes, or all of it with `isForgotten`. `first`
 * are the values with which it begins; if they change, what the user hasn't touched follows them.
 *
 * `ARCHITECTURE.md` shows how a form is added. Signing out waits for one that is being sent, and names it by the first word of
 * its purpose. A form that changes nothing at the city, such as a search, begins with "Query" and has no name.
 *
 * A form of several steps has a `way` among its values: the steps taken so far. The phone's back button leads back through
 * them. `src/trees/add/` is an example.
 *
 *     const nothing = { way: ["place"] as readonly ("place" | "pictures")[], address: "", pictures: [] };
 *     const steps = { place: PlaceStep, pictures: PicturesStep }; // <StepPage onNext={() => form.go("pictures")}>
 *
 *     const form = useForm("PlantTree", nothing);
 *     if (form.hasEnded) return <Thanks />; // after form.end("Dziękujemy!")
 *     const Step = steps[form.step];
 *     return <Step form={form} />;
 */
export function useForm<Values extends object>(
  purpose: Purpose,
  first: Values & Complete<Values>,
  { isForgotten }: { isForgotten?: boolean } = {},
): Form<Values> {
  useSyncExternalStore(changes.subscribe, () => changed);
  const form = formOf(purpose, first);
  const isInSight = useIsInSight();
  useEffect(() => (isInSight ? form.startShowing(isForgotten) : undefined), [form, isInSight, isForgotten]);
  useEffect(() => form.openPage(isForgotten), [form, isForgotten]);
  useBack(form.back, () => form.canGoBack);
  return form;
}
