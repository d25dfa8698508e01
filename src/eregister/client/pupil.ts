import { useQuery } from "@tanstack/react-query";
import { useContext } from "react";
import type { AlertKey } from "@/i18n";
import { answers } from "@/services/answers";
import { CommonContext, type CommonContextValue, type LibrusDataset } from "@/services/context";
import { useAlertText, useMayAsk } from "@/ui/use-answer";
import type { LibrusClient } from "./client";
import { tryGetUnreadMessages } from "./dataset/school";
import { clientOf, type Outcome, type ReloadOptions } from "./register";

/**
 * The pupil on show, for what stands inside a `<StudentMenu>`.
 *
 *     const { dataset, client, reload } = usePupil();
 *     const { data, problem } = await ask(t, tryJustifyAbsences(client, …), ["…"]);
 *     if (data) reload({ fresh: true, change }); // shows the change at once; no reply from before counts
 */
export function usePupil() {
  const { profileLibrus, reloadProfileLibrus } = useContext(CommonContext) as CommonContextValue;
  const dataset = profileLibrus as LibrusDataset;
  const account = dataset.common.profile.Id;
  return {
    dataset,
    client: clientOf(account),
    reload: (options?: Omit<ReloadOptions, "account">) =>
      reloadProfileLibrus({ ...options, account }) as Promise<Outcome>,
  };
}

interface Asked<Answer> {
  /** What is asked for; whose it is goes without saying. */
  queryKey: readonly unknown[];
  staleTime?: number;
  /** `before` is the answer that is there already: what doesn't come this time can stay. */
  ask: (client: LibrusClient, dataset: LibrusDataset, before?: Answer) => Promise<Answer>;
  /** The text of the section `alerts` that says that no answer came. */
  alert: AlertKey;
}

/**
 * What a school screen wants to know beyond the dataset: for the pupil on show, and anew after each reload. Where the
 * register has nothing to say the answer is null.
 */
export function useRegister<Answer>({ queryKey, staleTime, ask, alert }: Asked<Answer>) {
  const { dataset, client } = usePupil();
  const query = useQuery({
    queryKey: [...pupilKey(dataset), ...queryKey],
    staleTime,
    queryFn: async (context) => {
      const before = context.client.getQueryData<Answer>(context.queryKey) ?? undefined;
      try {
        return (await ask(client, dataset, before)) ?? null;
      } catch {
        throw new Error(alert);
      }
    },
    enabled: useMayAsk(true),
  });
  return { ...query, alert: useAlertText(query.error) };
}

/** How many messages are unread: at first as many as at the last reload. */
export function useUnreadMessages(): number {
  const { dataset, client } = usePupil();
  const { data } = useQuery({
    queryKey: [...pupilKey(dataset), "unread"],
    initialData: dataset.common.unreadMessages || 0,
    staleTime: Number.POSITIVE_INFINITY,
    queryFn: async () => (await tryGetUnreadMessages(client)) || 0,
  });
  return data;
}

/** A message has been read. */
export const renewUnreadMessages = (dataset: LibrusDataset) =>
  answers.invalidateQueries({ queryKey: [...pupilKey(dataset), "unread"] });

/** Begins the key of every query that belongs to this pupil. */
const pupilKey = ({ common: { profile }, dataAktualizacjiDanych }: LibrusDataset) => [
  "register",
  profile.Id,
  dataAktualizacjiDanych,
];
