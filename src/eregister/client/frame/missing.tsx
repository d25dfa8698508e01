import type { AlertKey } from "@/i18n";
import { useLang } from "@/services/context";
import { NothingCame } from "@/ui/nothing-came";
import { usePupil } from "../pupil";

interface Props {
  /** The text of the section `alerts` that says so. */
  alert: AlertKey;
  /** The register's own words, if it has refused the list. */
  refusal?: string;
}

/** Stands for a list to which no answer came: nobody knows whether it is empty. */
export function MissingList({ alert, refusal }: Props) {
  const { t } = useLang("alerts");
  const { reload } = usePupil();
  return <NothingCame text={refusal || t.text(alert)} onRetry={() => reload()} />;
}
