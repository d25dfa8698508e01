import { useEffect, useEffectEvent, useRef, useState } from "react";
import { Common } from "@/common";
import { onHardwareBack } from "@/platform/back";
import { useBiometrics, useLang } from "@/services/context";
import { doNotLockNow } from "@/services/stay-unlocked";
import { Busy } from "@/ui/answer/busy";
import { AppButton } from "@/ui/button/app-button";
import { ScreenBase, screen } from "@/ui/screen";
import { useCaption } from "@/ui/screen/captions";
import { useScreen } from "@/ui/screen/use-screen";
import { askForBiometrics, useSensors } from "./biometric-prompt";
import { LockPage, WayPanel, waysOf } from "./lock-page";
import { PasswordStep } from "./password";
import { askToSignOut } from "./sign-out";

/** Called by the lock, which doesn't close by itself. */
interface Props {
  unlock: () => void;
  onToPin: () => void;
  onFail: () => void;
}

/** The lock that a finger or a face opens. */
export const BiometricsLock = (props: Props) => (
  <ScreenBase name="BiometricsLock" lock>
    <Lock {...props} />
  </ScreenBase>
);

function Lock({ unlock, onToPin, onFail }: Props) {
  const { t } = useLang("auth");
  const { hasBiometricsSet } = useBiometrics();
  const sensors = useSensors();
  const ways = waysOf(sensors ?? []);
  const mayChoose = Number(Common.bioMode) === 1;
  const [step, setStep] = useState<"choice" | "sensor" | "password">(mayChoose ? "choice" : "sensor");
  const isAsking = useRef(false);
  const askForLogout = useLogout();
  useCaption({ name: step === "password" ? undefined : "BiometricsCheck" });

  const askForFinger = async () => {
    if (isAsking.current) return;
    isAsking.current = true;
    const isConfirmed = await askForBiometrics(t);
    isAsking.current = false;
    if (!isConfirmed) return onFail();
    doNotLockNow();
    unlock();
  };
  const begin = useEffectEvent(() => !mayChoose && askForFinger());
  useEffect(() => {
    if (sensors) begin();
  }, [sensors]);

  const back = () => {
    if (step === "password") setStep("sensor");
    else if (step === "sensor" && mayChoose) setStep("choice");
    else askForLogout();
  };
  const onBack = useEffectEvent(back);
  // The question whether to sign out has to be answered by its own buttons, so the back button doesn't close it.
  useEffect(
    () =>
      onHardwareBack(() => {
        if (!Common.isNoNetworkAlert()) onBack();
        return true;
      }),
    [],
  );

  if (!sensors) return <Waiting />;
  if (step === "password")
    return (
      <PasswordStep
        name="BiometricsCheck"
        title={t.text("bio.title1")}
        backLabel={t.text("return", "common")}
        confirmLabel={t.text("confirm", "common")}
        onBack={back}
        onConfirmed={unlock}
      />
    );
  const usePassword = (
    <AppButton text={t.text("use_password")} mode="framed.small" onPress={() => setStep("password")} />
  );
  if (step === "choice") {
    const chooseFinger = () => {
      setStep("sensor");
      askForFinger();
    };
    return (
      <LockPage
        title={t.text("bio.title")}
        buttons={[{ text: t.text("bio.logout"), mode: "framed", onPress: askForLogout }]}
      >
        {hasBiometricsSet && sensors.length > 0 && (
          <WayPanel title={t.text("bio.login_bio")} ways={ways} onPress={chooseFinger} />
        )}
        {hasBiometricsSet && (
          <WayPanel title={t.text("bio.login_pin")} ways={["account/pin"]} onPress={onToPin} />
        )}
        {usePassword}
      </LockPage>
    );
  }
  return (
    <LockPage
      title={t.text("bio.title1")}
      buttons={[{ text: t.text("logout", "common"), mode: "framed", onPress: askForLogout }]}
    >
      {hasBiometricsSet && ways.length > 0 && (
        <WayPanel title={t.text("bio.login_bio1")} ways={ways} onPress={askForFinger} />
      )}
      {hasBiometricsSet && usePassword}
    </LockPage>
  );
}

function Waiting() {
  const { t } = useLang("auth");
  return (
    <LockPage
      title={t.text("bio.title")}
      buttons={[{ text: t.text("bio.logout"), mode: "framed", onPress: useLogout() }]}
    >
      <Busy />
    </LockPage>
  );
}

function useLogout() {
  const { t } = useLang();
  const { name } = useScreen();
  return () => askToSignOut(t, "BIOMETRICS_LOGOUT_QUESTION", name);
}

/** The route has no sensor to wait for, and nothing in the app opens it. */
export const BiometricsCheck = screen("BiometricsCheck", Waiting);
