import { pictures } from "@assets/pictures";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { CachedSvgImage } from "@/ui/icon";
import { Text } from "@/ui/text";

/** The present moment, anew on each full second. */
export function useSeconds() {
  const [now, setNow] = useState(() => new Date());
  useEffect(() => {
    const timer = setTimeout(() => setNow(new Date()), 1000 - (now.getTime() % 1000));
    return () => clearTimeout(timer);
  }, [now]);
  return now;
}

/** The date and the time by the second: whoever checks a card sees by it that this is no picture of one. */
export function CardClock() {
  const { t } = useLang("common");
  const { icons } = useCurrentTheme().themeStyles.buttonColors;
  const now = useSeconds();
  const day = t("day_names_1")[(now.getDay() + 6) % 7];
  const month = t("month_names_gen")[now.getMonth()]?.toLowerCase();
  return (
    <View style={styles.row}>
      <Text kind="small" style={styles.date}>{`${day}, ${now.getDate()} ${month} ${now.getFullYear()}`}</Text>
      <Text kind="small">{now.toLocaleTimeString()}</Text>
      <CachedSvgImage pngSource={pictures["common/clock"]} style={styles.icon} tintColor={icons} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 6, paddingHorizontal: 20, paddingVertical: 10 },
  date: { flex: 1 },
  icon: { width: 17, height: 17 },
});
