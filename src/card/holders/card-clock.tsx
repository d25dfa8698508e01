import { pictures } from "@assets/pictures";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { CachedSvgImage } from "@/ui/icon";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";

/** The time, told at each whole multiple of so many milliseconds, for as long as somebody looks. */
export function useTime(every: number): Date {
  const { isInFront } = useScreen();
  const [now, setNow] = useState(() => new Date());
  useEffect(() => {
    if (!isInFront) return;
    let timer: ReturnType<typeof setTimeout>;
    const tick = () => {
      setNow(new Date());
      timer = setTimeout(tick, every - (Date.now() % every));
    };
    tick();
    return () => clearTimeout(timer);
  }, [every, isInFront]);
  return now;
}

/** The day and the time as far as the seconds: whoever checks a card or a ticket sees that it is no picture. */
export function CardClock() {
  const { t } = useLang("common");
  const { icons } = useCurrentTheme().themeStyles.buttonColors;
  const now = useTime(1000);
  const weekday = t("day_names_1")[(now.getDay() + 6) % 7];
  const month = t("month_names_gen")[now.getMonth()]?.toLowerCase();
  return (
    <View style={styles.row}>
      <Text kind="small" style={styles.date}>
        {`${weekday}, ${now.getDate()} ${month} ${now.getFullYear()}`}
      </Text>
      <CachedSvgImage pngSource={pictures["common/clock"]} style={styles.icon} tintColor={icons} />
      <Text kind="small" style={styles.time}>
        {now.toLocaleTimeString()}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: "stretch", flexDirection: "row", alignItems: "center", gap: 6, paddingHorizontal: 30 },
  date: { flex: 1 },
  icon: { width: 17, height: 17 },
  time: { fontVariant: ["tabular-nums"] },
});
