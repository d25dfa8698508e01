import { useState } from "react";
import { Common } from "@/common";
import { useBiometrics, useLang } from "@/services/context";
import { sleep } from "@/services/http";
import { setPin } from "@/services/pin";
import { setPinAttempts } from "@/services/session";
import { type Form, useForm } from "@/ui/form";
import { screen } from "@/ui/screen";
import { useCaption } from "@/ui/screen/captions";
import { useBack, useScreen } from "@/ui/screen/use-screen";
import { ArrowLink } from "../form-page";
import { confirmWithBiometrics, setBiometricUnlock, useSensors } from "./biometric-prompt";
import { LockPage, WayPanel, waysOf } from "./lock-page";
import { PinPad, useCode } from "./PinPad";
import { PasswordStep } from "./password-step";
import { PinAdvice, PinCompletion } from "./pin-views";
import { askToSignOut } from "./sign-out";

/** So that the last dot shows before the next page comes. */
const AFTER_SAVING = 256;

/** With a PIN, the old one comes first, or the password. The steps aren't kept: the next form begins at the first one. */
type Step =
  | { at: "old code" }
  | { at: "password" }
  | { at: "advice" }
  | { at: "new code" }
  | { at: "repetition"; code: string };

/** From all other steps, the back button leaves the screen. */
const before: { [At in Step["at"]]?: Step } = {
  password: { at: "old code" },
  repetition: { at: "new code" },
};

/** Sets or changes the PIN, and then offers to unlock with the finger too. */
export default screen("Pin", () => {
  const form = useForm("Pin", {});
  const ways = waysOf(useSensors() ?? []);
  return form.hasEnded ? <WhatElse ways={ways} /> : <Setup form={form} />;
});

function Setup({ form }: { form: Form<object> }) {
  const { t } = useLang("auth");
  const { name, leave } = useScreen();
  const [step, setStep] = useState<Step>({ at: Common.pin ? "old code" : "advice" });
  useCaption({ name: step.at === "password" ? undefined : "Pin" });
  const title = t.text("pin.setting");

  const save = (pin: string) =>
    form.send(async () => {
      const problem = await setPin(t, pin);
      if (problem)
        return Common.setAlert({
          alertTitle: problem.why === "refused" && t.text("PIN_REFUSED_TITLE", "alerts"),
          alert: problem.alert,
        });
      setPinAttempts("");
      await sleep(AFTER_SAVING);
      form.end(t.text("pin.added"));
    });
  const code = useCode((typed) => {
    if (step.at === "repetition") return typed === step.code && save(typed);
    if (step.at === "old code" && typed !== Common.pin) return false;
    setStep(step.at === "old code" ? { at: "advice" } : { at: "repetition", code: typed });
    return true;
  });

  const back = () => {
    const earlier = before[step.at];
    code.clear();
    if (earlier && !form.isSending) setStep(earlier);
    else if (form.isSending || Common.pin) leave();
    else return askToSignOut(t, "PIN_LOGOUT_QUESTION", name);
  };
  useBack(back);

  const cancel = { text: t.text("cancel", "common"), onPress: back, mode: "framed" } as const;
  switch (step.at) {
    case "password":
      return (
        <PasswordStep
          name="Pin"
          title={title}
          hint={t.text("pin.update_with_pass")}
          backLabel={cancel.text}
          confirmLabel={t.text("confirm", "common")}
          onBack={back}
          onConfirmed={() => setStep({ at: "new code" })}
        />
      );
    case "advice":
      return (
        <LockPage
          title={title}
          buttons={[cancel, { text: t.text("next", "common"), onPress: () => setStep({ at: "new code" }) }]}
        >
          <PinAdvice />
        </LockPage>
      );
    default: {
      const usePassword = { text: t.text("use_password"), onPress: () => setStep({ at: "password" }) };
      const hints = { "old code": "pin.update", "new code": "pin.new", repetition: "pin.confirm" } as const;
      return (
        <LockPage
          title={title}
          hint={t.text(hints[step.at])}
          buttons={step.at === "old code" ? [cancel, usePassword] : [cancel]}
        >
          <PinPad {...code} mistake={step.at === "repetition" ? t.text("pin.different") : undefined} />
        </LockPage>
      );
    }
  }
}

/** After the PIN was set. */
function WhatElse({ ways }: { ways: ReturnType<typeof waysOf> }) {
  const { t } = useLang("auth");
  const { leave, setAlert } = useScreen();
  const { hasBiometricsSet } = useBiometrics();
  const [isOffering, setOffering] = useState(hasBiometricsSet && ways.length > 0 && !Common.bio);
  useCaption({ name: "Pin" });
  const title = t.text("pin.setting");

  if (!isOffering)
    return (
      <LockPage title={title} buttons={[{ text: t.text("finish", "common"), onPress: leave }]}>
        <PinCompletion />
      </LockPage>
    );
  const askForFinger = async () => {
    if (!(await confirmWithBiometrics(t))) return;
    await setBiometricUnlock(true);
    setOffering(false);
  };
  const skip = () =>
    setAlert({
      question: t.text("PIN_MORE_OPTIONS_SKIP_WARN", "alerts"),
      alertTitle: t.text("PIN_MORE_OPTIONS_SKIP_WARN_TITLE", "alerts"),
      onAlertOK: () => setOffering(false),
    });
  return (
    <LockPage
      title={title}
      hint={t.text("pin.add_bio")}
      buttons={[{ text: t.text("next", "common"), onPress: skip }]}
    >
      <WayPanel title={t.text("with_bio")} ways={ways} onPress={askForFinger} />
      <ArrowLink text={t.text("pin.bio_not_needed")} onPress={skip} />
    </LockPage>
  );
}
