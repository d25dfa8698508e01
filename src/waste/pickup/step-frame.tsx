import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { TextKey } from "@/i18n";
import { useLang } from "@/services/context";
import { AppButton } from "@/ui/app-button";
import { Resting } from "@/ui/resting";
import { useBack } from "@/ui/screen/use-screen";
import { StepPage } from "@/ui/step-page";
import { StepProgress } from "@/ui/step-progress";
import type { PickupForm } from "./pickup";

const STEPS = 6;

interface Props {
  form: PickupForm;
  children: ReactNode;
  next?: TextKey<"wastes", "submit">;
  /** Gives true when the step is complete. */
  onNext: () => unknown;
}

/** A step of the form, with the ways to its neighbours. */
export function StepFrame({ form, children, next = "next", onNext }: Props) {
  const { t } = useLang("wastes");
  const { step } = form.values;
  const goTo = (other: number) => form.set({ step: other });
  const goOn = async () => {
    if ((await onNext()) === true) goTo(step + 1);
  };
  const buttons = (
    <>
      {step > 0 && <BackButton onPress={() => goTo(step - 1)} />}
      <AppButton
        style={next === "submit" ? styles.wide : styles.button}
        text={t.text(`submit.${next}`).toUpperCase()}
        loading={form.isSending}
        onPress={goOn}
      />
    </>
  );
  return (
    <View style={styles.page}>
      <StepProgress current={step + 1} max={STEPS} style={styles.progress} />
      <StepPage buttons={buttons}>
        <Resting when={form.isSending} style={styles.form}>
          {children}
        </Resting>
      </StepPage>
    </View>
  );
}

/** The phone's back button does the same. */
export function BackButton({ onPress }: { onPress: () => void }) {
  const { t } = useLang("wastes");
  useBack(onPress);
  return (
    <AppButton
      mode="framed"
      style={styles.button}
      text={t.text("submit.back").toUpperCase()}
      onPress={onPress}
    />
  );
}

/** Errors stay until the person goes back to their fields; until then there is no way on. */
export const isObjectedTo = (form: PickupForm, ...names: Parameters<PickupForm["field"]>[0][]) =>
  names.some((name) => form.field(name).error);

const styles = StyleSheet.create({
  form: { gap: 10 },
  page: { flex: 1 },
  progress: { paddingTop: 12, paddingBottom: 6 },
  button: { flex: 1, width: undefined },
  wide: { flex: 1.6, width: undefined },
});
