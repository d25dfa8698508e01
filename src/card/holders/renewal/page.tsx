import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { AppButton } from "@/ui/button/app-button";
import { StepPage } from "@/ui/form/step-page";

interface Props {
  /** False while something is missing. */
  mayGoOn?: boolean;
  onNext: () => void;
  /** The button's text, if it isn't "next". */
  label?: string;
  children: ReactNode;
}

/** A page of the form. Its button is disabled until everything is filled in. */
export function RenewalPage({ mayGoOn = true, onNext, label, children }: Props) {
  const { t } = useLang("common");
  return (
    <StepPage
      buttons={
        <AppButton
          text={(label ?? t.text("next")).toUpperCase()}
          mode={mayGoOn ? "blue" : "disabled"}
          disabled={!mayGoOn}
          onPress={onNext}
        />
      }
    >
      <View style={styles.contents}>{children}</View>
    </StepPage>
  );
}

const styles = StyleSheet.create({ contents: { gap: 12 } });
