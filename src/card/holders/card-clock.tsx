import { DateTime } from "luxon";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { Icon } from "@/ui/icon";
import { useTime } from "@/ui/screen/use-time";
import { EDGE } from "@/ui/styles";
import { Text } from "@/ui/text";

/** The day and the running time: they tell the app from a screenshot when a card or a ticket is checked. */
export function CardClock() {
  const { t } = useLang("common");
  const now = useTime(1000);
  const [locale] = useState(() => new Intl.DateTimeFormat().resolvedOptions().locale);
  const weekday = t("day_names_1")[now.weekday - 1];
  const month = t("month_names_gen")[now.month - 1]?.toLowerCase();
  return (
    <View style={styles.row}>
      <Text kind="small" style={styles.date}>
        {`${weekday}, ${now.day} ${month} ${now.year}`}
      </Text>
      <Icon picture="common/clock" style={styles.icon} />
      <Text kind="small" style={styles.time}>
        {now.toLocaleString(DateTime.TIME_WITH_SECONDS, { locale })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: "stretch", flexDirection: "row", alignItems: "center", gap: 6, paddingHorizontal: EDGE },
  // A sheet's visible strip has room for two such lines.
  date: { flex: 1, lineHeight: 17 },
  icon: { width: 17, height: 17 },
  time: { fontVariant: ["tabular-nums"] },
});
