import { useEffect, useEffectEvent, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useBiometrics, useLang } from "@/services/context";
import { doNotLockNow } from "@/services/stay-unlocked";
import { AppButton } from "@/ui/button/app-button";
import { ThemedSwitch } from "@/ui/form/themed-switch";
import { screen } from "@/ui/screen";
import { useBack, useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { confirmWithBiometrics, setBiometricUnlock, useSensors } from "./biometric-prompt";
import { LockPage, WayPanel, waysOf } from "./lock-page";
import { PasswordStep } from "./password-step";

/** Switches unlocking with a finger or a face on or off. To open the screen and pass the check is the whole change. */
export default screen("BiometricsSetup", () => {
  const { t } = useLang("auth");
  const { navigation, leave } = useScreen();
  const { hasBiometricsSet } = useBiometrics();
  const sensors = useSensors();
  const ways = waysOf(sensors ?? []);
  const [step, setStep] = useState<"sensor" | "settings" | "password">("sensor");
  const isAsking = useRef(false);
  const title = t.text("bio.config_bio");

  const change = async (isOn: boolean) => {
    await setBiometricUnlock(isOn);
    leave();
  };
  const giveUp = () => {
    isAsking.current = false;
    doNotLockNow();
    // A phone without any finger refuses at once: the settings say so.
    if (Common.bio || !hasBiometricsSet) setStep("settings");
    else leave();
  };
  const askForFinger = async () => {
    if (isAsking.current) return;
    isAsking.current = true;
    setStep("sensor");
    const isConfirmed = await confirmWithBiometrics(t);
    // The user may have left it with the screen's own buttons, under the prompt.
    if (!isAsking.current) return;
    if (isConfirmed) change(!Common.bio);
    else giveUp();
  };
  const begin = useEffectEvent(askForFinger);
  useEffect(() => {
    if (sensors) begin();
  }, [sensors]);

  const back = () => {
    if (step === "password") return setStep("settings");
    isAsking.current = false;
    leave();
  };
  useBack(back);

  if (step === "password")
    return (
      <PasswordStep
        name="BiometricsSetup"
        title={title}
        backLabel={t.text("cancel", "common")}
        confirmLabel={t.text("confirm", "common")}
        onBack={back}
        onForgot={() => navigation?.navigate("ForgotPassword")}
        onConfirmed={() => change(false)}
      />
    );
  if (step === "sensor")
    return (
      <LockPage
        title={title}
        hint={hasBiometricsSet ? `${t.text("bio.perform")}:` : undefined}
        buttons={[{ text: t.text("cancel", "common"), mode: "framed", onPress: giveUp }]}
      >
        {hasBiometricsSet && ways.length > 0 && <WayPanel title={t.text("with_bio")} ways={ways} />}
      </LockPage>
    );
  return (
    <LockPage title={title} buttons={[{ text: t.text("back", "common"), mode: "framed", onPress: back }]}>
      {hasBiometricsSet ? (
        <View style={styles.row}>
          <Text colour="light" style={styles.label}>
            {t.text("bio.enable_bio")}
          </Text>
          <ThemedSwitch
            value={Boolean(Common.bio)}
            onValueChange={askForFinger}
            label={t.text("bio.enable_bio")}
          />
        </View>
      ) : (
        <Text colour="red" style={styles.label}>
          {t.text("bio.no_bio")}
        </Text>
      )}
      {hasBiometricsSet && Common.bio && (
        <AppButton
          text={t.text("bio.disable_with_pass")}
          mode="framed.small"
          onPress={() => setStep("password")}
        />
      )}
    </LockPage>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 16, marginBottom: 16 },
  label: { flex: 1, fontSize: 17, lineHeight: 23 },
});
