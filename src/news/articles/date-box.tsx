import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { Text } from "@/ui/text";

interface Props {
  /** 2026-05-10 */
  day?: string;
  /** More about the time, drawn below the day. */
  children?: ReactNode;
}

/** A day, for the corner of a picture. */
export function DateBox({ day, children }: Props) {
  const { t } = useLang("common");
  if (!day && !children) return null;
  const [year, month, date] = day?.split("-") ?? [];
  return (
    <View style={styles.box}>
      {day && (
        <View style={styles.date}>
          <Text style={styles.small}>{t("month_names_short")[Number(month) - 1]}</Text>
          <Text weight="bold" style={styles.day}>
            {date}
          </Text>
          <Text style={styles.small}>{year}</Text>
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    position: "absolute",
    flexDirection: "row",
    alignItems: "center",
    height: 65,
    borderBottomRightRadius: 14,
    backgroundColor: "rgba(12, 32, 62, 0.78)",
  },
  date: { width: 56, alignItems: "center" },
  small: { fontSize: 12, lineHeight: 15, color: "#ffffff" },
  day: { fontSize: 22, lineHeight: 27, color: "#ffffff" },
});
