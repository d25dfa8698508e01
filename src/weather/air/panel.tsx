import { pictures as signs } from "@assets/pictures";
import { pictures } from "@assets/pictures/weather";
import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { Icon } from "@/ui/icon";
import { Text } from "@/ui/text";
import { Block } from "../facts";
import { activities, type Reading, shortened } from "./reading";

/** The quality of the air, and the activities that it allows. Without values, nothing is advised for or against. */
export function AirQualityPanel({ reading, children }: { reading: Reading; children?: ReactNode }) {
  const { t } = useLang("weather");
  const { theme } = useCurrentTheme();
  const { state, percent, PM10, PM25 } = reading;
  const color = theme === "day" ? reading.color_day : reading.color;
  const values = Object.entries({ PM10, PM25 }).flatMap(([name, value]) =>
    value === undefined ? [] : { name, value },
  );
  const shownPercent = values.length > 0 ? percent : undefined;
  return (
    <Block title={`${t.text("air")}:`}>
      <View style={styles.columns}>
        <View style={styles.words}>
          <Icon picture={pictures["air/quality"] ?? {}} style={styles.icon} />
          <View style={styles.lines}>
            <Text kind="strong" weight="bold" style={color ? { color } : undefined}>
              {t.word("air_qs", state)}
            </Text>
            {values.map(({ name, value }) => (
              <Text key={name} kind="small">{`${shortened(value)} ${name} ${t.text("ugm3")}`}</Text>
            ))}
            {shownPercent !== undefined && (
              <Text kind="small" colour="gray">{`${percent}% ${t.text("of_normal")}`}</Text>
            )}
            {children}
          </View>
        </View>
        <Gauge percent={shownPercent} />
        <View style={styles.activities}>{values.length > 0 && <Activities reading={reading} />}</View>
      </View>
    </Block>
  );
}

const HEIGHT = 150;

/** How near the air's values are to the norm, which is at the top. */
function Gauge({ percent }: { percent: number | undefined }) {
  const top = HEIGHT * (1 - Math.min(percent ?? 0, 100) / 100);
  return (
    <View style={styles.gauge} aria-hidden>
      <LinearGradient colors={["#8e2f57", "#c2473f", "#f0973a", "#f3c74b", "#4f9d7c"]} style={styles.scale} />
      {percent !== undefined && (
        <>
          <View style={[styles.mark, { top }]} />
          <Text kind="small" style={[styles.percent, { top: top - 10 }]}>{`${percent} %`}</Text>
        </>
      )}
    </View>
  );
}

function Activities({ reading }: { reading: Reading }) {
  const { t } = useLang("weather");
  const { icons } = useCurrentTheme().themeStyles.buttonColors;
  return activities.map((activity) => {
    const advised = reading[activity];
    const label = `${t.text(activity)}: ${t.text(advised ? "advised" : "unadvised")}`;
    return (
      <View key={activity} style={styles.activity} accessible role="img" aria-label={label}>
        <Icon picture={pictures[`air/${activity}`] ?? {}} style={styles.what} />
        <Icon
          picture={(advised ? signs["common/done"] : pictures["air/unadvised"]) ?? {}}
          style={styles.sign}
          tintColor={advised ? icons : "#d0454c"}
        />
      </View>
    );
  });
}

const styles = StyleSheet.create({
  columns: { flexDirection: "row", paddingHorizontal: 20 },
  words: { flex: 2, flexDirection: "row", gap: 10 },
  lines: { flex: 1, gap: 6 },
  icon: { width: 25, height: 25 },
  gauge: { flex: 1, height: HEIGHT, alignItems: "flex-end" },
  scale: { width: 30, height: HEIGHT, borderRadius: 6 },
  mark: { position: "absolute", right: 0, width: 30, height: 2, backgroundColor: "#ffffff" },
  percent: { position: "absolute", right: 36, width: 50, textAlign: "right" },
  activities: { flex: 1, alignItems: "flex-end", justifyContent: "space-between", height: HEIGHT },
  activity: { flexDirection: "row", alignItems: "center", gap: 6, minHeight: 30 },
  what: { width: 30, height: 30 },
  sign: { width: 20, height: 20 },
});
