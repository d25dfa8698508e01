import { StyleSheet } from "react-native";
import { StepProgress } from "@/ui/form/step-progress";
import { Icon } from "@/ui/icon";
import { Text } from "@/ui/text";
import { useAdult, useFlow, useTexts } from "./flow";

/** Whose data the page asks for, and how many steps are done. */
export function PersonTitle({ step }: { step: number }) {
  const { text } = useTexts();
  const { form } = useFlow();
  const { index, isFirst } = useAdult();
  if (!isFirst) return <Title text={`${text("adult")} ${index}`} />;
  return (
    <>
      <Title text={text(form.values.typeSelected)} />
      <StepProgress current={step} max={5} style={styles.progress} />
    </>
  );
}

export function Title({ text }: { text: string }) {
  return (
    <Text kind="title" style={styles.centred}>
      {text}
    </Text>
  );
}

export function Section({ text, isFirst }: { text: string; isFirst?: boolean }) {
  return (
    <Text kind="heading" style={[styles.section, isFirst && styles.first]}>
      {text}
    </Text>
  );
}

export function Hint({ text, centred }: { text: string; centred?: boolean }) {
  return (
    <Text kind="body" style={[styles.hint, centred && styles.centred]}>
      {text}
    </Text>
  );
}

/** The style of a checkbox's text on these pages. */
export const consentStyle = { marginTop: 3, fontSize: 15, lineHeight: 21 };

interface ArrowProps {
  picture: "common/arrow-left" | "common/arrow-right";
  colour?: string;
}

export function Arrow({ picture, colour = "#ffffff" }: ArrowProps) {
  return <Icon picture={picture} style={styles.arrow} tintColor={colour} />;
}

const styles = StyleSheet.create({
  progress: { marginTop: 14 },
  section: {
    marginTop: 24,
    marginBottom: 12,
    textAlign: "center",
  },
  first: { marginTop: 0 },
  hint: { marginTop: 16, marginBottom: 6 },
  centred: { textAlign: "center" },
  arrow: { width: 18, height: 18 },
});
