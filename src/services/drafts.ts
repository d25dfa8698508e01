import { Common } from "@/common";
import type { AlertKey } from "@/i18n";
import { onSession } from "./session";

/** The city may have what was sent, without having said so. */
export interface Doubt {
  /**
   * In milliseconds since 1970. If the city doesn't have it then, it hasn't arrived. Without this, the city can't be asked, and the
   * user decides.
   */
  doneBy?: number;
  /** What `find` needs to know of the time before it was sent. If the city can't be asked: what was sent (`enteredIn`). */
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
  // What is in doubt stays as it was sent, so nothing joins it. What a guest has begun meanwhile comes after it.
  const inDoubt = own.find(({ doubt }) => doubt);
  const earlier = inDoubt ? [inDoubt] : own;
  const draft = new Draft(purpose, first, Object.assign({ ...first }, ...earlier.map(({ typed }) => typed)));
  draft.doubt = inDoubt?.doubt;
  drafts = [...drafts.filter((one) => !earlier.includes(one)), draft as Draft];
  return draft;
}

export class Draft<Values extends object = object> {
  /** The user who typed it. A guest's draft goes to the next user who signs in. */
  owner = Common.user_id;
  isBeingSent = false;
  doubt?: Doubt;
  /** The values of an untouched form as JSON: a form may write into the records that it begins with. */
  private readonly untouched: Record<string, string | undefined>;

  constructor(
    readonly purpose: string,
    first: Values,
    readonly values: Values,
    /** The route of the form's screen. */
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
    const { purpose, owner, doubt } = this;
    return (
      !doubt &&
      drafts.some((one) => one !== (this as Draft) && one.purpose === purpose && one.owner === owner)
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

/** What is stored of a draft. */
export type BegunDraft = Pick<Draft, "owner" | "purpose" | "screen" | "typed" | "isBeingSent" | "doubt">;

/** Tells whether the user has changed a form. */
export const enteredIn = (typed: object) => JSON.stringify({ ...typed, way: undefined });

/** Passwords and PINs are neither stored nor kept for the next page. */
export const isSecret = (name: string) => /password|^pin$/i.test(name);

export const frontScreen = () => {
  const { routes, index = 0 } = Common.navigation?.getState() ?? {};
  return routes?.[index];
};

/** Also those of users who have signed out: they wait for them. */
export const begunDrafts = (): BegunDraft[] =>
  drafts
    .filter(({ isBegun, doubt }) => isBegun || doubt)
    .map(({ owner, purpose, screen, typed, isBeingSent, doubt }) => ({
      owner,
      purpose,
      screen,
      typed,
      isBeingSent,
      doubt,
    }));

export const isAboutPassword = (doubt?: Doubt) => doubt?.alert === "PASSWORD_MAY_HAVE_CHANGED";

/** Restores a draft from before the app's start. */
export function restoreDraft({ owner, purpose, screen, typed, doubt }: BegunDraft) {
  const untouched = Object.fromEntries(Object.keys(typed).map((name) => [name, undefined]));
  const draft = new Draft(purpose, untouched, typed, screen);
  // Passwords aren't stored, and without the new one the city can't be asked about it.
  drafts.push(Object.assign(draft, { owner, doubt: isAboutPassword(doubt) ? undefined : doubt }));
}

onSession("begins", () => {
  for (const draft of drafts) draft.owner ??= Common.user_id;
});
