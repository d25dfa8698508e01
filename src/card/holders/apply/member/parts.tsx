import type { ComponentProps } from "react";
import { StyleSheet, View } from "react-native";
import { CheckboxRow } from "@/ui/form/checkbox-row";
import { StepPage } from "@/ui/form/step-page";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";

interface Props extends ComponentProps<typeof StepPage> {
  title: string;
  subtitle?: string;
}

/** A step with fields. Its button keeps its place below them. */
export function FormPage({ title, subtitle, children, ...page }: Props) {
  return (
    <StepPage {...page}>
      <Text kind="title" style={styles.title}>
        {title}
      </Text>
      {subtitle && (
        <Text kind="heading" style={styles.subtitle}>
          {subtitle}
        </Text>
      )}
      {children}
    </StepPage>
  );
}

export function Hint({ text, isStrong }: { text: string; isStrong?: boolean }) {
  return (
    <Text kind={isStrong ? "strong" : "body"} style={styles.hint}>
      {text}
    </Text>
  );
}

/** A field that the phone doesn't fill in: it knows its owner's data, not the new member's. */
export const MemberField = (props: ComponentProps<typeof TextField>) => (
  <TextField textContentType="none" {...props} />
);

interface BoxProps {
  text: string;
  isTicked: boolean;
  onPress: () => void;
}

/** A checkbox about the new member. Recordings of the session hide it. */
export function Box({ text, isTicked, onPress }: BoxProps) {
  return (
    <View style={styles.box}>
      <CheckboxRow text={text} textStyle={styles.boxText} getValue={() => isTicked} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 14, textAlign: "center" },
  subtitle: { marginTop: 8, marginBottom: 12, textAlign: "center" },
  hint: { marginTop: 20, marginBottom: 6 },
  box: { marginTop: 16, marginBottom: 4 },
  boxText: { marginTop: 2, fontSize: 16, lineHeight: 22 },
});
