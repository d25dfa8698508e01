import type { AlertKey } from "@/i18n";
import { useLang } from "@/services/context";
import { NothingCame } from "@/ui/nothing-came";
import { usePupil } from "../pupil";

/** Stands for a list to which no answer came: nobody knows whether it is empty. The text is one of the section `alerts`. */
export function MissingList({ alert }: { alert: AlertKey }) {
  const { t } = useLang("alerts");
  const { reload } = usePupil();
  return <NothingCame text={t.text(alert)} onRetry={() => reload()} />;
}
