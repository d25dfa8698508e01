import type { ReactNode } from "react";
import { hasConsented } from "@/services/consents";
import { useIsSignedIn } from "@/services/session";
import { AppButton } from "../button/app-button";
import { useScreen } from "../screen/use-screen";
import { ConsentRow } from "./consent-row";
import { useConsents } from "./use-consents";

interface ConsentProps {
  /** The position of the consent among those for letters and reports. */
  position: number;
  ticked: boolean;
  onTick: (ticked: boolean) => void;
}

interface Props extends ConsentProps {
  label: string;
  isSending: boolean;
  /** Called with whether the user has agreed, here or before. */
  onSend: (isAgreed: boolean) => unknown;
}

/**
 * The consent that a form needs, as a row to draw, and whether the user has given it, here or before. It can be ticked
 * even while earlier consents aren't known.
 */
export function useConsentRow({
  position,
  ticked,
  onTick,
}: ConsentProps): [row: ReactNode, isAgreed: boolean] {
  const { navigation } = useScreen();
  const isSignedIn = useIsSignedIn();
  const { data } = useConsents(undefined, { isQuiet: true });
  const consents = isSignedIn ? data : undefined;
  return [
    <ConsentRow
      key="consent"
      folder="assistant"
      {...{ position, consents, ticked, navigation }}
      onChange={onTick}
    />,
    ticked || hasConsented(consents, "assistant", position),
  ];
}

/** The end of such a form: its consent, and the button that sends it. */
export function SendWithConsent({ label, isSending, onSend, ...consent }: Props) {
  const [row, isAgreed] = useConsentRow(consent);
  return (
    <>
      {row}
      <AppButton text={label.toUpperCase()} onPress={() => onSend(isAgreed)} loading={isSending} />
    </>
  );
}
