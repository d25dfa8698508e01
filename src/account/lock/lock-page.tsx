import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { AppButton, type ButtonMode } from "@/ui/button/app-button";
import { Pressable } from "@/ui/button/pressable";
import { KeyboardWay } from "@/ui/form/keyboard-way";
import { Icon } from "@/ui/icon";
import { PageTitle } from "@/ui/screen/page-title";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";

interface Button {
  text: string;
  onPress: () => void;
  loading?: boolean;
  mode?: ButtonMode;
}

interface Props {
  title: string;
  hint?: string;
  children?: ReactNode;
  /** At the lower edge. The last one leads on, those before it lead back. */
  buttons: readonly Button[];
}

/** The page of the locks and of their settings. */
export function LockPage({ title, hint, children, buttons }: Props) {
  const { bgGradientColors, shapes } = useCurrentTheme().themeStyles;
  const { landscapeWidth66 } = LayoutStyles.get();
  return (
    <LinearGradient
      colors={bgGradientColors}
      style={[styles.full, { backgroundColor: shapes.backgroundColor }]}
    >
      <KeyboardWay>
        <ScrollView
          contentContainerStyle={[styles.page, landscapeWidth66]}
          keyboardShouldPersistTaps="handled"
        >
          <PageTitle style={styles.title}>{title}</PageTitle>
          {hint && (
            <Text aria-live="polite" colour="light" style={styles.hint}>
              {hint}
            </Text>
          )}
          <View style={styles.body}>{children}</View>
        </ScrollView>
        <View style={[styles.buttons, landscapeWidth66]}>
          {buttons.map(({ text, mode, ...button }, index) => (
            <AppButton
              {...button}
              // On the next step, a button with the same text is another one.
              key={`${hint} ${text}`}
              text={text.toUpperCase()}
              mode={mode ?? (index < buttons.length - 1 ? "framed" : "blue")}
              style={styles.button}
            />
          ))}
        </View>
      </KeyboardWay>
    </LinearGradient>
  );
}

type UnlockPicture = "account/fingerprint" | "account/face" | "account/pin";

/** The pictures for the kinds of sensors: 1 for a finger, 2 for a face. */
export const waysOf = (kinds: readonly number[]): UnlockPicture[] => [
  ...(kinds.includes(1) ? (["account/fingerprint"] as const) : []),
  ...(kinds.includes(2) ? (["account/face"] as const) : []),
];

/** A way to unlock the app. Without `onPress` it only informs. */
export function WayPanel(props: { title: string; ways: readonly UnlockPicture[]; onPress?: () => void }) {
  const { shapes, buttonColors } = useCurrentTheme().themeStyles;
  return (
    <Pressable
      role={props.onPress && "button"}
      disabled={!props.onPress}
      onPress={props.onPress}
      style={[
        styles.panel,
        {
          backgroundColor: shapes.backgroundColorSemitransparentLighten,
          borderColor: shapes.blueBorderColorSemitransparent,
        },
      ]}
    >
      <Text colour="light" style={styles.panelTitle}>
        {props.title}
      </Text>
      <View style={styles.ways}>
        {props.ways.map((way) => (
          <View key={way} style={[styles.way, { borderColor: shapes.blueBorderColor }]}>
            <Icon picture={way} style={styles.wayPicture} tintColor={buttonColors.iconsSafeWhite} />
          </View>
        ))}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  full: { flex: 1 },
  page: { flexGrow: 1, paddingHorizontal: 20, paddingTop: 24 },
  title: { fontSize: 24, lineHeight: 30, textAlign: "center" },
  hint: { marginTop: 8, fontSize: 17, lineHeight: 23, textAlign: "center" },
  body: { flexGrow: 1, justifyContent: "center", paddingVertical: 12 },
  buttons: { flexDirection: "row", gap: 12, paddingHorizontal: 20, paddingBottom: 4 },
  button: { flex: 1 },
  panel: { alignItems: "center", gap: 14, marginVertical: 8, padding: 18, borderWidth: 1, borderRadius: 20 },
  panelTitle: { fontSize: 17, lineHeight: 23, textAlign: "center" },
  ways: { flexDirection: "row", gap: 20 },
  way: { padding: 12, borderWidth: 1, borderRadius: 16 },
  wayPicture: { width: 52, height: 52 },
});
