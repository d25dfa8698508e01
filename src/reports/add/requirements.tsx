import { useEffect, useEffectEvent } from "react";
import { useLang } from "@/services/context";
import { useConsents } from "@/ui/form/use-consents";
import { useScreen } from "@/ui/screen/use-screen";
import { useReportsLeft, useSubcategories } from "../queries";

interface Props {
  step: string;
  isBegun: boolean;
}

/**
 * Asks for what every report needs. If that can't be had, a message says so and closing it leaves the form, unless
 * something was entered already: then the steps that need it say so, and the city decides when the report is sent. Each
 * step asks again for what is missing.
 */
export function Requirements({ step, isBegun }: Props) {
  const { t } = useLang("alerts");
  const { setAlert, leave } = useScreen();
  const left = useReportsLeft();
  const missing = [left, useSubcategories(), useConsents()].filter(({ data }) => !data);
  // An earlier answer doesn't count: since then another day may have begun, or the user may have deleted a report.
  const isOver = left.isFetchedAfterMount && (left.data?.left_to_submit ?? 1) <= 0;
  const problem = isOver ? t.text("FILLING_ADD_LEFT_NOTHING") : missing.find(({ alert }) => alert)?.alert;

  const tell = useEffectEvent(() => {
    if (problem && !isBegun) setAlert({ alert: problem, onAlertClose: leave });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each problem
  useEffect(() => tell(), [problem]);

  const askAgain = useEffectEvent(() => {
    for (const { alert, refetch } of missing) if (alert) refetch();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: at each step
  useEffect(() => askAgain(), [step]);
  return null;
}
