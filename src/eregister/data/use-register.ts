import { useQuery } from "@tanstack/react-query";
import { useSyncExternalStore } from "react";
import type { AlertKey } from "@/i18n";
import { answers } from "@/services/answers";
import { onSession } from "@/services/session";
import { useAlertText, useMayAsk } from "@/ui/answer/use-answer";
import { Changes } from "@/ui/changes";
import { type LibrusClient, NoAnswer } from "../client/client";
import {
  GOOD_FOR,
  getSchool,
  type Pupil,
  registerKey,
  type School,
  type SchoolList,
  schoolList,
} from "./school";
import { useTranslatedRows } from "./translated-rows";

const changes = new Changes();
let onShow: Pupil | undefined;

/** Makes this the pupil of all school screens. */
export function showPupil(pupil: Pupil | undefined) {
  onShow = pupil;
  changes.announce();
}

onSession("ends", () => showPupil(undefined));

export const usePupilOnShow = () => useSyncExternalStore(changes.subscribe, () => onShow);

/** The pupil on show. Use it inside a `<StudentMenu>`, which makes sure that there is one. */
export const usePupil = () => usePupilOnShow() as Pupil;

/** A list of the register about a pupil. */
export interface RegisterList<Answer, Named extends SchoolList = never> {
  /** Without the account, which is added. */
  queryKey: readonly unknown[];
  /** Lists of the school without which rows would be missing. */
  needs?: readonly Named[];
  /** Lists of the school that only add details, such as a teacher's name. */
  names?: readonly Named[];
  /** `before` is the last answer. Parts that fail to load can be taken from it. */
  ask: (client: LibrusClient, school: School<NoInfer<Named>>, before?: NoInfer<Answer>) => Promise<Answer>;
  /** Fields that are written in Polish only. `tf(row, field)` gives them in the user's language. */
  texts?: readonly string[];
  /** The message for a failure. */
  alert: AlertKey;
}

/** Loads a list, and first the school's lists that it refers to. */
export async function askRegister<Answer, Named extends SchoolList>(
  pupil: Pupil,
  list: RegisterList<Answer, Named>,
  before?: Answer,
): Promise<Answer> {
  const { needs = [], names = [], ask, alert } = list;
  try {
    // If names arrive late, the list is loaded once more.
    const school = await getSchool(pupil, needs, names, () => renewList(pupil.client, list));
    if (needs.some((name) => school[name] === undefined)) throw new NoAnswer();
    return await ask(pupil.client, school, before);
  } catch (cause) {
    throw new Error(alert, { cause });
  }
}

/**
 * A list about the pupil on show, as an answer like any other:
 *
 *     <Awaited answer={useRegister(notes)}>{(rows) => …}</Awaited>
 */
export function useRegister<Answer, Named extends SchoolList = never>(list: RegisterList<Answer, Named>) {
  const pupil = usePupil();
  const query = useQuery({
    queryKey: registerKey(pupil.client, ...list.queryKey),
    staleTime: GOOD_FOR,
    queryFn: ({ client, queryKey }) => askRegister(pupil, list, client.getQueryData<Answer>(queryKey)),
    enabled: useMayAsk(true),
  });
  const refetch = async () => {
    await pupil.client.logInIfNeeded();
    return query.refetch();
  };
  const data = useTranslatedRows(query.data as Answer | undefined, list.texts);
  return { ...query, data, refetch, alert: useAlertText(query.error) };
}

/** A list of the school that is itself shown. */
export const useSchoolList = <Name extends SchoolList>(name: Name) =>
  useQuery({ ...schoolList(usePupil().client, name), enabled: useMayAsk(true) });

/** Loads a list again after something was sent. `change` shows the effect at once. */
export async function renewList<Answer>(
  client: LibrusClient,
  { queryKey: name }: { queryKey: readonly unknown[]; ask: (...asked: never[]) => Promise<Answer> },
  change?: (known: Answer) => Answer,
) {
  const queryKey = registerKey(client, ...name);
  await answers.cancelQueries({ queryKey });
  if (change) answers.setQueryData<Answer>(queryKey, (known) => known && change(known));
  await answers.invalidateQueries({ queryKey });
}
