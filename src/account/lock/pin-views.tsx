import { pictures } from "@assets/pictures";
import { Image, StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { Text } from "@/ui/text";

/** Says why a PIN is useful, and what makes a good one. */
export function PinAdvice() {
  const { t } = useLang("auth");
  const hints: readonly string[] = t("pin.new_hints");
  return (
    <>
      <Shield />
      <Text colour="blueLight" style={styles.lead}>
        {t.text("pin.new_hint1")}
      </Text>
      <Text kind="body" style={styles.text}>
        {t.text("pin.new_hint2")}
      </Text>
      {hints.map((hint) => (
        <View key={hint} style={styles.hint}>
          <Text colour="blueLight" style={styles.bullet} aria-hidden>
            ●
          </Text>
          <Text kind="body" style={styles.hintText}>
            {hint}
          </Text>
        </View>
      ))}
    </>
  );
}

export function PinCompletion() {
  const { t } = useLang("auth");
  return (
    <>
      <Shield />
      <Text colour="blueLight" style={styles.lead}>
        {t.text("pin.configured")}
      </Text>
    </>
  );
}

const Shield = () => (
  <Image source={pictures["scene/protection"]} style={styles.scene} resizeMode="contain" aria-hidden />
);

/** How many more wrong codes the lock accepts. */
export function AttemptsLeft({ attempts }: { attempts: number | undefined }) {
  const { t } = useLang("auth");
  const [text, color] = attemptsLine(attempts);
  return (
    <Text weight="bold" colour={color} style={styles.attempts} aria-live="polite">
      {text}
    </Text>
  );

  function attemptsLine(left: number | undefined): [string, "light" | "yellow" | "red"] {
    if (left === undefined) return ["...", "light"];
    if (left === 0) return [t.text("pin.no_attempts"), "red"];
    if (left === 1) return [t.text("pin.attempts_left_1"), "yellow"];
    if (left === 5) return [t.text("pin.attempts_left_5"), "light"];
    return [`${t.text("pin.attempts")} ${left} ${t.text("pin.left")}`, "yellow"];
  }
}

const styles = StyleSheet.create({
  scene: { alignSelf: "center", width: "100%", height: 180, marginBottom: 16 },
  lead: { fontSize: 19, lineHeight: 26, textAlign: "center" },
  text: {
    marginTop: 8,
    marginBottom: 12,
    textAlign: "center",
  },
  hint: { flexDirection: "row", gap: 10, marginVertical: 5 },
  bullet: { fontSize: 10, lineHeight: 22 },
  hintText: { flex: 1 },
  attempts: {
    marginBottom: 14,
    fontSize: 16,
    lineHeight: 22,
    textAlign: "center",
  },
});
