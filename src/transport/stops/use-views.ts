import type { QueryKey } from "@tanstack/react-query";
import { useCallback, useSyncExternalStore } from "react";
import { alertTextOf, type Question } from "@/services/answers";
import { useLang } from "@/services/context";
import { useOpened } from "@/ui/pages";
import { useScreen } from "@/ui/screen/use-screen";
import type { View } from "./views";

/** The open views of the page, and functions to change them. */
export function useViews() {
  const opened = useOpened<View>();
  const all = useSyncExternalStore(opened.subscribe, () => opened.all);
  return { all, set: opened.set };
}

/** Loads an answer, then opens a view with it. If it can't be loaded, a message says so. */
export function useOpening() {
  const { openOnceThere } = useOpened<View>();
  const { setAlert } = useScreen();
  const { t } = useLang("alerts");
  return useCallback(
    async <Reply, Answer>(
      asked: Question<Reply, Answer> & { queryKey: QueryKey; staleTime?: number },
      open: (answer: Answer, views: readonly View[]) => readonly View[],
    ) => {
      try {
        await openOnceThere(asked, open);
      } catch (error) {
        setAlert({ alert: alertTextOf(t, error as Error) });
      }
    },
    [openOnceThere, setAlert, t],
  );
}
