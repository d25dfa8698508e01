import { useLang } from "@/services/context";
import { type FixedTexts, takeTexts } from "@/services/startup-data";
import { Busy } from "./busy";
import { NothingCame } from "./nothing-came";
import { useAnswer } from "./use-answer";

/** Shown in place of a fixed text that is missing from the start-up data. Loads it, or shows an error with a retry button. */
export function MissingText({ of }: { of: FixedTexts }) {
  const { t } = useLang("alerts");
  const { data, alert, isFetching, refetch } = useAnswer({
    queryKey: ["fixed texts", of],
    isQuiet: true,
    ask: (options) => takeTexts(of, options),
    read: (texts) => texts,
    alerts: ["APP_STARTUP_NETWORK_FAILED_ERROR", "APP_STARTUP_NETWORK_FAILED_ERROR"],
  });
  // After a reply with the text, this component is gone. If it is still here, the reply didn't contain it.
  const isOver = !isFetching && (alert || data);
  return isOver ? (
    <NothingCame text={t.text("APP_STARTUP_NETWORK_FAILED_ERROR")} onRetry={refetch} />
  ) : (
    <Busy />
  );
}
