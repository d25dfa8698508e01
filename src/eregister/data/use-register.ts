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

/** All school screens are about this pupil from now on. */
export function showPupil(pupil: Pupil | undefined) {
  onShow = pupil;
  changes.announce();
}

onSession("ends", () => showPupil(undefined));

export const usePupilOnShow = () => useSyncExternalStore(changes.subscribe, () => onShow);

/** The pupil on show, for what stands inside a `<StudentMenu>`. */
export const usePupil = () => usePupilOnShow() as Pupil;

/** What the register can be asked about a pupil. */
export interface RegisterList<Answer, Named extends SchoolList = never> {
  /** What is asked for; whose it is goes without saying. */
  queryKey: readonly unknown[];
  /** Lists of the school without which this one would come out shorter, or empty. */
  needs?: readonly Named[];
  /** Others that it names: what they don't tell is left out. */
  names?: readonly Named[];
  /** `before` is the answer that is there already: what doesn't come this time can stay. */
  ask: (client: LibrusClient, school: School<NoInfer<Named>>, before?: NoInfer<Answer>) => Promise<Answer>;
  /** Fields of its rows that are written in Polish only: `tf` gives them in the person's language. */
  texts?: readonly string[];
  /** The text of the section `alerts` that says that no answer came. */
  alert: AlertKey;
}

/** Asks for a list, and first for those of the school that it refers to. */
export async function askRegister<Answer, Named extends SchoolList>(
  pupil: Pupil,
  list: RegisterList<Answer, Named>,
  before?: Answer,
): Promise<Answer> {
  const { needs = [], names = [], ask, alert } = list;
  try {
    // A teacher's name that comes late is worth asking once more.
    const school = await getSchool(pupil, needs, names, () => renewList(pupil.client, list));
    if (needs.some((name) => school[name] === undefined)) throw new NoAnswer();
    return await ask(pupil.client, school, before);
  } catch (cause) {
    throw new Error(alert, { cause });
  }
}

/**
 * What the register says about the pupil on show, as an answer like any other:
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
    if (pupil.client.isLoggedOut) await pupil.client.renew();
    return query.refetch();
  };
  const data = useTranslatedRows(query.data as Answer | undefined, list.texts);
  return { ...query, data, refetch, alert: useAlertText(query.error) };
}

/** A list that others refer to, for what shows it itself. */
export const useSchoolList = <Name extends SchoolList>(name: Name) =>
  useQuery({ ...schoolList(usePupil().client, name), enabled: useMayAsk(true) });

/** Something has been sent: no reply from before counts. What the register has taken shows at once. */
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
