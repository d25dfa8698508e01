import type { QueryKey } from "@tanstack/react-query";
import { createContext, useCallback, useContext, useSyncExternalStore } from "react";
import { alertTextOf, type Question } from "@/services/answers";
import { useLang } from "@/services/context";
import { awaitedIn } from "@/ui/screen/focus";
import { useScreen } from "@/ui/screen/use-screen";
import type { View } from "./views";
import { Views } from "./views-store";

export const ViewsContext = createContext(new Views());

/** What is open on the page, and the ways to change it. */
export function useViews() {
  const views = useContext(ViewsContext);
  const all = useSyncExternalStore(views.subscribe, () => views.all);
  const isBusy = useSyncExternalStore(views.subscribe, () => views.isBusy);
  return { all, isBusy, set: views.set, open: views.open, back: views.back };
}

/** Opens what the city has to give first. If it doesn't, a message says so. */
export function useOpening() {
  const views = useContext(ViewsContext);
  const { name, setAlert } = useScreen();
  const { t } = useLang("alerts");
  return useCallback(
    async <Reply, Answer>(
      asked: Question<Reply, Answer> & { queryKey: QueryKey; staleTime?: number },
      open: (answer: Answer, views: readonly View[]) => readonly View[],
    ) => {
      const ask: typeof asked.ask = (options) =>
        asked.ask({ ...options, ...awaitedIn(name, options.signal) });
      try {
        await views.openOnceThere({ ...asked, ask }, open);
      } catch (error) {
        setAlert({ alert: alertTextOf(t, error as Error) });
      }
    },
    [views, name, setAlert, t],
  );
}
