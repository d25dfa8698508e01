import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { AppButton } from "@/ui/button/app-button";
import { StepPage } from "@/ui/form/step-page";

interface Props {
  /** Something is missing yet. */
  mayGoOn?: boolean;
  onNext: () => void;
  /** In place of "next". */
  label?: string;
  children: ReactNode;
}

/** A page of the form: its button rests until all is there. */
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
