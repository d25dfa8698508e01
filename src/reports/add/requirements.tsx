import { useEffect, useEffectEvent } from "react";
import { useLang } from "@/services/context";
import { useScreen } from "@/ui/screen/use-screen";
import { useConsents } from "@/ui/use-consents";
import { useReportsLeft, useSubcategories } from "../queries";

/**
 * What no report can do without. When it can't be had, the message about that leads out. Whoever closes it and goes on to
 * the next step has it asked for again.
 */
export function Requirements({ step }: { step: string }) {
  const { t } = useLang("alerts");
  const { setAlert, leave } = useScreen();
  const left = useReportsLeft();
  const missing = [left, useSubcategories(), useConsents()].filter(({ data }) => !data);
  const isOver = left.data && left.data.left_to_submit <= 0;
  const problem = isOver ? t.text("FILLING_ADD_LEFT_NOTHING") : missing.find(({ alert }) => alert)?.alert;

  const tell = useEffectEvent(() => problem && setAlert({ alert: problem, onAlertClose: leave }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a day that is over is so at each step
  useEffect(() => void tell(), [problem, isOver && step]);

  const askAgain = useEffectEvent(() => {
    for (const { alert, refetch } of missing) if (alert) refetch();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: at each step
  useEffect(() => askAgain(), [step]);
  return null;
}
