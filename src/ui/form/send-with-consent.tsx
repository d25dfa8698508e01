import type { ReactNode } from "react";
import { hasConsented } from "@/services/consents";
import { useIsSignedIn } from "@/services/session";
import { AppButton } from "../button/app-button";
import { useScreen } from "../screen/use-screen";
import { ConsentRow } from "./consent-row";
import { useConsents } from "./use-consents";

interface ConsentProps {
  /** Which consent of the section for letters and reports it takes. */
  position: number;
  ticked: boolean;
  onTick: (ticked: boolean) => void;
}

interface Props extends ConsentProps {
  label: string;
  isSending: boolean;
  /** Gets whether the person has agreed, here or before. */
  onSend: (isAgreed: boolean) => unknown;
}

/**
 * The consent without which the city may not take a form, and whether the person has agreed, here or before. It can be
 * given before the app knows of earlier ones, or without its ever knowing.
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

/** The end of such a form, when its button scrolls with it. */
export function SendWithConsent({ label, isSending, onSend, ...consent }: Props) {
  const [row, isAgreed] = useConsentRow(consent);
  return (
    <>
      {row}
      <AppButton text={label.toUpperCase()} onPress={() => onSend(isAgreed)} loading={isSending} />
    </>
  );
}
