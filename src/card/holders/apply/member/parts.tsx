import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";
import { CheckboxRow } from "@/ui/form/checkbox-row";
import { StepPage } from "@/ui/form/step-page";
import { Private } from "@/ui/private";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";

interface Props extends ComponentProps<typeof StepPage> {
  title: string;
  subtitle?: string;
}

/** A step with fields. */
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

/** The phone knows its owner, and nothing of the new member. */
export const MemberField = (props: ComponentProps<typeof TextField>) => (
  <TextField textContentType="none" {...props} />
);

interface BoxProps {
  text: string;
  isTicked: boolean;
  onPress: () => void;
}

/** Says something of the new member, and so stays out of the recording of the session. */
export function Box({ text, isTicked, onPress }: BoxProps) {
  return (
    <Private style={styles.box}>
      <CheckboxRow text={text} textStyle={styles.boxText} getValue={() => isTicked} onPress={onPress} />
    </Private>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 14, textAlign: "center" },
  subtitle: { marginTop: 8, marginBottom: 12, textAlign: "center" },
  hint: { marginTop: 20, marginBottom: 6 },
  box: { marginTop: 16, marginBottom: 4 },
  boxText: { marginTop: 2, fontSize: 16, lineHeight: 22 },
});
