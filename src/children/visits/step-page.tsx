import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { AppButton } from "@/ui/app-button";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import type { Choice } from "./choice";
import type { Step } from "./wizard";

/** What each step gets from the wizard. */
export interface StepProps {
  choice: Choice;
  choose: (more: Choice) => void;
  onBack: () => void;
  onNext: (step: Step) => void;
}

interface Props {
  title?: string;
  /** Stays in sight while the rest scrolls. */
  above?: ReactNode;
  children: ReactNode;
  /** Without it there is no way back but the header's. */
  onBack?: () => void;
  next?: string;
  onNext: () => unknown;
}

/** The page of a step. Its buttons stay at the foot, in the same place from step to step. */
export function StepPage({ title, above, children, onBack, next, onNext }: Props) {
  const { t } = useLang("common");
  return (
    <View style={styles.page}>
      {above}
      <ScrollView contentContainerStyle={[styles.content, LayoutStyles.get().fieldsContainer]}>
        {title && (
          <Text kind="heading" colour="light">
            {title}
          </Text>
        )}
        {children}
      </ScrollView>
      <View style={[styles.buttons, LayoutStyles.get().fieldsContainer]}>
        {onBack && <AppButton mode="framed" style={styles.button} text={t.text("return")} onPress={onBack} />}
        <AppButton style={styles.button} text={(next ?? t.text("next")).toUpperCase()} onPress={onNext} />
      </View>
    </View>
  );
}

export function Lines({ texts }: { texts: readonly string[] }) {
  return texts.map((text) => (
    <View key={text} style={styles.line}>
      <Text kind="body">●</Text>
      <Text kind="body" style={styles.text}>
        {text}
      </Text>
    </View>
  ));
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 15, paddingTop: 20, paddingBottom: 20 },
  buttons: { flexDirection: "row", gap: 10 },
  button: { flex: 1, width: undefined },
  line: { flexDirection: "row", gap: 10 },
  text: { flex: 1 },
});
