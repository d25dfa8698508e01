import { hasConsented } from "@/services/consents";
import { useIsSignedIn } from "@/services/session";
import { AppButton } from "./app-button";
import { ConsentRow } from "./consent-row";
import { NothingCame } from "./nothing-came";
import { useScreen } from "./screen/use-screen";
import { useConsents } from "./use-consents";

interface Props {
  /** Which consent of the section for letters and reports it takes. */
  position: number;
  ticked: boolean;
  onTick: (ticked: boolean) => void;
  label: string;
  isSending: boolean;
  /** Gets whether the person has agreed, here or before. */
  onSend: (isAgreed: boolean) => unknown;
}

/** The end of a form that the city may only take with a consent. */
export function SendWithConsent({ position, ticked, onTick, label, isSending, onSend }: Props) {
  const { navigation } = useScreen();
  const isSignedIn = useIsSignedIn();
  const { data, alert, refetch } = useConsents();
  const consents = isSignedIn ? data : {};
  const isAgreed = ticked || hasConsented(consents, "assistant", position);
  return (
    <>
      {consents && (
        <ConsentRow folder="assistant" {...{ position, consents, ticked, navigation }} onChange={onTick} />
      )}
      {!consents && alert && <NothingCame text={alert} onRetry={refetch} />}
      <AppButton text={label.toUpperCase()} onPress={() => onSend(isAgreed)} loading={isSending} />
    </>
  );
}
