import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { TextKey } from "@/i18n";
import { useLang } from "@/services/context";
import { AppButton } from "@/ui/button/app-button";
import { StepPage } from "@/ui/form/step-page";
import { StepProgress } from "@/ui/form/step-progress";
import { ASH, type PickupForm } from "./pickup";

interface Props {
  form: PickupForm;
  children: ReactNode;
  next?: TextKey<"wastes", "submit">;
  onNext: () => unknown;
}

/** The page of a step, with buttons to the steps before and after it. */
export function StepFrame({ form, children, next = "next", onNext }: Props) {
  const { t } = useLang("wastes");
  const { kind, way } = form.values;
  const current = way.length;
  const steps = kind === ASH ? 5 : 6;
  const buttons = (
    <>
      {current > 1 && <BackButton form={form} />}
      <AppButton
        style={next === "submit" ? styles.wide : styles.button}
        text={t.text(`submit.${next}`).toUpperCase()}
        loading={form.isSending}
        onPress={onNext}
      />
    </>
  );
  const progress = <StepProgress current={current} max={steps} marksDone style={styles.progress} />;
  return (
    <StepPage above={progress} buttons={buttons} isBusy={form.isSending}>
      <View style={styles.form}>{children}</View>
    </StepPage>
  );
}

export function BackButton({ form }: { form: PickupForm }) {
  const { t } = useLang("wastes");
  return (
    <AppButton
      mode="framed"
      style={styles.button}
      text={t.text("submit.back").toUpperCase()}
      onPress={form.back}
      disabled={form.isSending}
    />
  );
}

/** Errors stay until the user goes back to their fields. Until then the form can't go on, and shows them again. */
export const hasErrors = (form: PickupForm, ...names: Parameters<PickupForm["field"]>[0][]) =>
  form.showErrors(Object.fromEntries(names.map((name) => [name, form.field(name).error])));

const styles = StyleSheet.create({
  form: { gap: 10 },
  progress: { paddingTop: 12, paddingBottom: 6 },
  button: { flex: 1, width: undefined },
  wide: { flex: 1.6, width: undefined },
});
