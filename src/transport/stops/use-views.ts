import type { QueryKey } from "@tanstack/react-query";
import { useCallback } from "react";
import { alertTextOf, type Question } from "@/services/answers";
import { useLang } from "@/services/context";
import { useOpened } from "@/ui/pages";
import { useScreen } from "@/ui/screen/use-screen";
import type { View } from "./views";

/** What is open on the page, and the ways to change it. */
export const useViews = () => useOpened<View>();

/** Opens what the city has to give first. If it doesn't, a message says so. */
export function useOpening() {
  const { openOnceThere } = useViews();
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
