import { pictures } from "@assets/pictures";
import { Image, StyleSheet, View } from "react-native";
import { cardStateText } from "@/card/holders";
import { Common } from "@/common";
import type { TextKey } from "@/i18n";
import { type Navigation, useCurrentTheme, useLang, useProfile } from "@/services/context";
import { AppButton } from "@/ui/button/app-button";
import { Text } from "@/ui/text";
import { cardHint } from "./card-hint";
import { MARGIN } from "./tile-row";

export function CardHintPanel({ navigation }: { navigation?: Navigation }) {
  const { profile: person } = useProfile();
  const { t, lang } = useLang("main");
  const { theme } = useCurrentTheme();
  const hint = cardHint(person);
  if (!person || !hint) return null;

  const apply = (more?: object) =>
    navigation?.navigate("CardSubmitRequest", { from_main: 1, person_id: person.person_id, ...more });
  const { card_state, card_state_name } = person.card_info ?? {};
  /** The city's name for a state that the app doesn't know. */
  const nameOf = (state: number) => (state === card_state && card_state_name) || "???";
  const showOwnCard = () =>
    navigation?.navigate("Cards", { mode: "family", showOwnCard: true, mode_set_time: Date.now() });
  const { text, label, onPress }: { text: TextKey<"main", "cards">; label: string; onPress: () => void } =
    hint === "new"
      ? { text: "submit_new_hint", label: t.text("cards.submit_new"), onPress: () => apply() }
      : hint === "renewal"
        ? {
            text: "submit_outdated_hint",
            label: t.text("cards.submit_outdated"),
            onPress: () => apply({ renew: 1 }),
          }
        : {
            text: "submit_current_status",
            label: cardStateText(hint.state, lang.title) ?? nameOf(hint.state),
            onPress: showOwnCard,
          };
  return (
    <View
      style={[
        styles.panel,
        { backgroundColor: theme === "day" ? "rgba(0, 0, 0, 0.1)" : "rgba(0, 0, 0, 0.25)" },
      ]}
    >
      <View style={styles.row}>
        <Image source={pictures["card/resident"]} style={styles.card} resizeMode="contain" aria-hidden />
        <Text kind="body" style={styles.text}>
          {t.text(`cards.${text}`)}
        </Text>
      </View>
      <AppButton
        text={label}
        onPress={onPress}
        mode={typeof hint === "object" ? "framed.little" : "blue.little"}
        style={{ width: 0.67 * Common.scaleWidth }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    marginHorizontal: MARGIN,
    marginBottom: 26,
    paddingTop: 16,
    paddingBottom: 8,
    paddingHorizontal: 15,
    alignItems: "center",
    borderRadius: 14,
  },
  row: { flexDirection: "row", alignItems: "center", gap: 14 },
  card: { width: 84, height: 55, transform: [{ rotate: "-6deg" }] },
  text: { flex: 1, textAlign: "center" },
});
