import { Common } from "@/common";
import type { AlertKey } from "@/i18n";
import { onSession } from "./session";

/** The city may have what was sent, without having said so. */
export interface Doubt {
  /** In milliseconds since 1970. */
  since: number;
  /** What `find` needs to know of it. */
  clue?: unknown;
  /** Replaces the usual message. What it is about can't be looked up once its page has closed. */
  alert?: AlertKey;
}

/**
 * What is typed into a form is kept until the city has it, also when the user leaves the form. It is written to the
 * phone's storage only while another app is in front (`stored-drafts.ts`). `Form` in `ui/form/` uses it.
 */
export function openDraft<Values extends object>(purpose: string, first: Values): Draft<Values> {
  const own = drafts.filter((one) => one.purpose === purpose && one.owner === Common.user_id);
  const open = own.filter(({ doubt }) => !doubt);
  // What is in doubt stays as it was sent, so nothing joins it. It comes back when nothing else is begun.
  const earlier = open.some(({ isBegun }) => isBegun) ? open : own.filter(({ doubt }) => doubt).slice(0, 1);
  const draft = new Draft(purpose, first, Object.assign({ ...first }, ...earlier.map(({ typed }) => typed)));
  draft.doubt = earlier[0]?.doubt;
  draft.isUnconfirmed = earlier.some(({ isUnconfirmed }) => isUnconfirmed);
  drafts = [...drafts.filter((one) => !open.includes(one) && !earlier.includes(one)), draft as Draft];
  return draft;
}

export class Draft<Values extends object = object> {
  /** The user who typed it. A guest's draft goes to the next user who signs in. */
  owner = Common.user_id;
  isBeingSent = false;
  /** Until this is settled, the values are those that were sent, and can't be changed. */
  doubt?: Doubt;
  /** What the city may have, although it can't be asked about it (`ask()`), as JSON. */
  private unconfirmed?: string;
  /** The values of an untouched form as JSON: a form may write into the records that it begins with. */
  private readonly untouched: Record<string, string | undefined>;

  constructor(
    readonly purpose: string,
    first: Values,
    readonly values: Values,
    public screen: string | undefined = frontScreen()?.name,
  ) {
    this.untouched = Object.fromEntries(
      Object.entries(first).map(([name, value]) => [name, JSON.stringify(value)]),
    );
  }

  /** The record behind the form has changed: takes over what the user hasn't touched, and gives that. */
  follow(first: Values): Partial<Values> {
    const { typed, untouched } = this;
    const changed = Object.entries(first).filter(
      ([name, value]) => JSON.stringify(value) !== untouched[name],
    );
    for (const [name, value] of changed) untouched[name] = JSON.stringify(value);
    const followed = Object.fromEntries(changed.filter(([name]) => !(name in typed))) as Partial<Values>;
    Object.assign(this.values, followed);
    return followed;
  }

  /** The user began this draft as a guest, and has another one for the same purpose. */
  get hasEarlierDraft() {
    const { purpose, owner } = this;
    return drafts.some(
      (one) => one !== (this as Draft) && one.purpose === purpose && one.owner === owner && !one.doubt,
    );
  }

  /** The values that differ from an untouched form. */
  get typed(): Partial<Values> {
    const values = Object.entries(this.values);
    const changed = values.filter(
      ([name, value]) => !isSecret(name) && JSON.stringify(value) !== this.untouched[name],
    );
    return Object.fromEntries(changed) as Partial<Values>;
  }

  /** The city may have what the form holds, but can't be asked. This ends when the user sends or changes it. */
  get isUnconfirmed() {
    return this.unconfirmed !== undefined && this.unconfirmed === this.entered;
  }

  set isUnconfirmed(isUnconfirmed: boolean) {
    this.unconfirmed = isUnconfirmed ? this.entered : undefined;
  }

  private get entered() {
    return JSON.stringify({ ...this.typed, way: undefined });
  }

  get isBegun() {
    return Object.keys(this.typed).length > 0;
  }

  /** Takes over the form's current values. */
  keep(held: Partial<Values>) {
    for (const name of Object.keys(this.untouched))
      if (name in held) Object.assign(this.values, { [name]: held[name as keyof Values] });
    if (!drafts.includes(this as Draft)) drafts.push(this as Draft);
  }

  get hasEnded() {
    return !drafts.includes(this as Draft);
  }

  end() {
    drafts = drafts.filter((one) => one !== (this as Draft));
  }
}

let drafts: Draft[] = [];

export interface BegunDraft {
  purpose: string;
  /** The route of the form's screen. */
  screen?: string;
  typed: object;
  isBeingSent: boolean;
  isUnconfirmed: boolean;
  doubt?: Doubt;
}

/** Passwords and PINs are neither stored nor kept for the next page. */
export const isSecret = (name: string) => /password|^pin$/i.test(name);

export const frontScreen = () => {
  const { routes, index = 0 } = Common.navigation?.getState() ?? {};
  return routes?.[index];
};

export const begunDrafts = (): BegunDraft[] =>
  drafts
    .filter(({ owner }) => owner === Common.user_id)
    .map(({ purpose, screen, typed, isBeingSent, isUnconfirmed, doubt }) => ({
      purpose,
      screen,
      typed,
      isBeingSent,
      isUnconfirmed,
      doubt,
    }))
    .filter(({ typed, isBeingSent, doubt }) => isBeingSent || doubt || Object.keys(typed).length > 0);

/** Restores a draft from before the app's start. */
export function restoreDraft({ purpose, screen, typed, isBeingSent, isUnconfirmed, doubt }: BegunDraft) {
  const untouched = Object.fromEntries(Object.keys(typed).map((name) => [name, undefined]));
  const draft = new Draft(purpose, untouched, typed, screen);
  draft.doubt = doubt?.alert ? undefined : doubt;
  draft.isUnconfirmed = isUnconfirmed || (isBeingSent && !doubt);
  drafts.push(draft);
}

onSession("begins", () => {
  drafts = drafts.filter(({ owner }) => !owner || owner === Common.user_id);
  for (const draft of drafts) draft.owner = Common.user_id;
});
