import { useLang } from "@/services/context";
import { type FixedTexts, takeTexts } from "@/services/startup-data";
import { Busy } from "./busy";
import { NothingCame } from "./nothing-came";
import { useAnswer } from "./use-answer";

/** Stands in place of a fixed text that the start hasn't brought. It is asked for here, and said if it can't be had. */
export function MissingText({ of }: { of: FixedTexts }) {
  const { t } = useLang("alerts");
  const { data, alert, isFetching, refetch } = useAnswer({
    queryKey: ["fixed texts", of],
    isQuiet: true,
    ask: (options) => takeTexts(of, options),
    read: (texts) => texts,
    alerts: ["APP_STARTUP_NETWORK_FAILED_ERROR", "APP_STARTUP_NETWORK_FAILED_ERROR"],
  });
  // If something came, the text isn't in it, or it would show by now.
  const isOver = !isFetching && (alert || data);
  return isOver ? (
    <NothingCame text={t.text("APP_STARTUP_NETWORK_FAILED_ERROR")} onRetry={refetch} />
  ) : (
    <Busy />
  );
}
