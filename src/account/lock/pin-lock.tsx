import { useEffect, useState } from "react";
import { Common, useCommon } from "@/common";
import { leaveApp } from "@/platform/back";
import { useLang } from "@/services/context";
import { getPinAttempts, setPinAttempts } from "@/services/session";
import { ScreenBase } from "@/ui/screen";
import { useCaption } from "@/ui/screen/captions";
import { useBack, useScreen } from "@/ui/screen/use-screen";
import { LockPage } from "./lock-page";
import { PinPad, useCode } from "./PinPad";
import { PasswordStep } from "./password";
import { AttemptsLeft } from "./pin-views";
import { askToSignOut } from "./sign-out";

/** Called by the lock, which doesn't close by itself. */
interface Props {
  unlock: () => void;
  onToBio: () => void;
}

/** The lock that the PIN opens. */
export const PinLock = (props: Props) => (
  <ScreenBase name="PinLock" lock>
    <Lock {...props} />
  </ScreenBase>
);

function Lock({ unlock, onToBio }: Props) {
  const { t } = useLang("auth");
  const { name } = useScreen();
  // The city may report meanwhile that there is no PIN any more.
  const pin = useCommon((common) => common.pin);
  const [prefersPassword, preferPassword] = useState(false);
  const usesPassword = prefersPassword || !pin;
  /** Undefined until it has been read. */
  const [attempts, setAttempts] = useState<number>();
  useEffect(() => void getPinAttempts().then(setAttempts), []);
  useCaption({ name: usesPassword ? undefined : "Pin" });

  const code = useCode((typed) => {
    if (typed === pin) unlock();
    if (typed === pin || !attempts) return true;
    // A wrong code costs a try at once: closing the app while the cells shake doesn't save it.
    setPinAttempts(attempts - 1);
    setAttempts(attempts - 1);
    return false;
  }, Boolean(attempts));

  const back = () => {
    if (usesPassword && pin) preferPassword(false);
    else if (Common.bio && Number(Common.bioMode) === 1) onToBio();
    else leaveApp();
  };
  useBack(back);

  if (usesPassword)
    return (
      <PasswordStep
        name="Pin"
        title={t.text("pin.enabled")}
        hint={t.text("pin.unlock_with_pass")}
        backLabel={t.text("return", "common")}
        confirmLabel={t.text("login", "common")}
        onBack={back}
        onConfirmed={unlock}
      />
    );
  return (
    <LockPage
      title={t.text("pin.enabled")}
      hint={attempts === 0 ? undefined : t.text("pin.unlock")}
      buttons={[
        { text: t.text("logout", "common"), onPress: () => askToSignOut(t, "PIN_LOGOUT_QUESTION", name) },
        { text: t.text("use_password"), onPress: () => preferPassword(true) },
      ]}
    >
      <AttemptsLeft attempts={attempts} />
      <PinPad {...code} faded={attempts === 0} />
    </LockPage>
  );
}
