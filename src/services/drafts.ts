import { Common } from "@/common";
import { onSession } from "./session";

/**
 * What somebody types into a form waits for her until the city has it, however she left the form. It is stored only while
 * another app is in front (`kept-drafts.ts`), and is no place for passwords and PINs.
 *
 *     const [draft] = useState(() => openDraft("Contact", { subject: "", text: "" })); // what it is for, and how it begins
 *     const fields = useFormFields(draft.values); // keeps what is typed by itself
 *     draft.end(); // the city has it
 */
export function openDraft<Values extends object>(purpose: string, first: Values): Draft<Values> {
  const earlier = drafts.filter((one) => one.purpose === purpose && one.owner === Common.user_id);
  const values = Object.assign({ ...first }, ...earlier.map(({ typed }) => typed));
  const draft = new Draft(purpose, first, values);
  drafts = [...drafts.filter((one) => !earlier.includes(one)), draft as Draft];
  return draft;
}

export class Draft<Values extends object = object> {
  /** What a guest has typed belongs to whoever signs in next. */
  owner = Common.user_id;
  /** On its way to the city, which may have it any moment. */
  isBeingSent = false;

  constructor(
    readonly purpose: string,
    private readonly first: Values,
    readonly values: Values,
    readonly screen: string | undefined = frontScreen()?.name,
  ) {}

  /** Its owner has typed something for the same purpose before, and began this one as a guest. */
  get hasForerunner() {
    return drafts.some(
      (one) => one !== (this as Draft) && one.purpose === this.purpose && one.owner === this.owner,
    );
  }

  /** What differs from an untouched form. */
  get typed(): Partial<Values> {
    const names = Object.keys(this.first) as (keyof Values)[];
    const changed = names.filter((name) => this.values[name] !== this.first[name]);
    return Object.fromEntries(changed.map((name) => [name, this.values[name]])) as Partial<Values>;
  }

  get isBegun() {
    return Object.keys(this.typed).length > 0;
  }

  /** Takes over what the form holds now of what it began with. */
  keep(held: Partial<Values>) {
    for (const name of Object.keys(this.first))
      if (name in held) Object.assign(this.values, { [name]: held[name as keyof Values] });
    if (!drafts.includes(this as Draft)) drafts.push(this as Draft);
  }

  end() {
    drafts = drafts.filter((one) => one !== (this as Draft));
  }
}

let drafts: Draft[] = [];

export interface BegunDraft {
  purpose: string;
  /** Where its form is. */
  screen?: string;
  typed: object;
}

export const frontScreen = () => {
  const { routes, index = 0 } = Common.navigation?.getState() ?? {};
  return routes?.[index];
};

export const begunDrafts = (): BegunDraft[] =>
  drafts
    .filter(({ isBegun, isBeingSent, owner }) => isBegun && !isBeingSent && owner === Common.user_id)
    .map(({ purpose, screen, typed }) => ({ purpose, screen, typed }));

/** One that was begun before the app's start. */
export function takeUpDraft({ purpose, screen, typed }: BegunDraft) {
  const untouched = Object.fromEntries(Object.keys(typed).map((name) => [name, undefined]));
  drafts.push(new Draft(purpose, untouched, typed, screen));
}

onSession("begins", () => {
  drafts = drafts.filter(({ owner }) => !owner || owner === Common.user_id);
  for (const draft of drafts) draft.owner = Common.user_id;
});
