import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ThanksPicture } from "../picture/thanks-picture";
import { useBack } from "../screen/use-screen";
import { Text } from "../text";
import { StepPage } from "./step-page";

interface Props {
  title: string;
  text: string;
  /** The `AppButton` that leads on. */
  button: ReactNode;
  /** What the phone's back button does, if it doesn't leave the screen. */
  onBack?: () => void;
  /** Shown below the picture. */
  children?: ReactNode;
}

/** The last page of a form: the city has what was sent. */
export function ThanksPage({ title, text, button, onBack, children }: Props) {
  useBack(() => onBack?.(), Boolean(onBack));
  return (
    <StepPage buttons={button}>
      <View style={styles.page}>
        <Text kind="title" style={styles.centred}>
          {title}
        </Text>
        <Text kind="body" role="status" style={styles.centred}>
          {text}
        </Text>
        <ThanksPicture />
        {children}
      </View>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20, paddingVertical: 20 },
  centred: { textAlign: "center" },
});
