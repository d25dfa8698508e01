import { pictures } from "@assets/pictures/weather";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { Icon } from "@/ui/icon";
import { Text } from "@/ui/text";
import type { DayWeather } from "../forecast";
import { adviceFor, fallsInAll, rainChance } from "./measures";

const signs = { need_raincoat: "weather/jacket", need_parasol: "weather/umbrella" };

/** Advises to take an umbrella or a raincoat, if the weather calls for it. */
export function Advice({ weather, isTomorrow }: { weather: DayWeather; isTomorrow?: boolean }) {
  const { t } = useLang("weather");
  const advice = adviceFor(weather.temperature, rainChance(fallsInAll(weather.by_hours_first_day)));
  if (!advice) return null;
  return (
    <View style={styles.advice}>
      <Icon picture={pictures[signs[advice]] ?? {}} style={styles.icon} tintColor="#ffffff" />
      <View style={styles.words}>
        <Text style={styles.day}>{t.text(isTomorrow ? "tomorrow" : "today", "common").toUpperCase()}</Text>
        <Text kind="strong" style={styles.what}>
          {t.text(advice)}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  advice: {
    flexDirection: "row",
    alignItems: "center",
    gap: 14,
    marginHorizontal: 20,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 8,
    backgroundColor: "#A83766",
  },
  icon: { width: 25, height: 25 },
  words: { flex: 1 },
  day: { fontSize: 12, lineHeight: 16, color: "#ffffff" },
  what: { color: "#ffffff" },
});
