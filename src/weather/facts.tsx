import { pictures } from "@assets/pictures/weather";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { Icon } from "@/ui/icon";
import { Text } from "@/ui/text";
import { uvLevel, windBand } from "./day/measures";
import type { DaySummary } from "./forecast";

/** A part of a page, under its name. */
export const Block = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.block}>
    <Text kind="heading" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const listed = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(", ");

/** A value with its unit, or nothing if the forecast doesn't have it. */
export const withUnit = (value: number | undefined, unit: string) =>
  value === undefined ? "" : `${value}${unit}`;

/** The position of a direction's name in `wind_deg`, or -1 without a direction. */
export const eighthOf = (degrees: number | undefined, rounded: (eighth: number) => number) =>
  degrees === undefined ? -1 : rounded(degrees / 45);

/** Returns functions that put measured values into words. */
export function useWording() {
  const { t } = useLang("weather");
  return {
    wind: (speed: number | undefined, towards: number) => {
      const band = windBand(speed);
      return listed(band && t.text(band), withUnit(speed, ` ${t.text("kmh")}`), t("wind_deg")[towards]);
    },
    uv: (uv: DaySummary["uv"]) =>
      uv?.value === undefined ? "" : listed(t("uv_levels")[uvLevel(uv.value)], String(uv.value)),
  };
}

/** Names with their values, one below the other. */
export const Facts = ({ rows }: { rows: [name: string, value: string][] }) => (
  <View style={styles.facts}>
    {rows.map(([name, value]) => (
      <View key={name} style={styles.fact}>
        <Text kind="small" style={styles.name}>{`${name}:`}</Text>
        <Text kind="small" weight="semibold" style={styles.value}>
          {value}
        </Text>
      </View>
    ))}
  </View>
);

/** When the sun rises and sets. */
export function Sun({ of }: { of: Pick<DaySummary, "sunrise" | "sunset"> }) {
  const { t } = useLang("weather");
  return (
    <View style={styles.sun}>
      {(["sunrise", "sunset"] as const).map((turn) => (
        <View key={turn} style={styles.turn}>
          <Icon picture={pictures[`weather/${turn}`] ?? {}} style={styles.icon} />
          <Text kind="small">{`${t.text(turn)}: ${of[turn] ?? ""}`}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  title: { paddingHorizontal: 20, fontSize: 14, lineHeight: 19 },
  facts: { gap: 10, paddingHorizontal: 20 },
  fact: { flexDirection: "row", gap: 12 },
  name: { width: 110 },
  value: { flex: 1 },
  sun: { flexDirection: "row", paddingHorizontal: 20 },
  turn: { flex: 1, flexDirection: "row", alignItems: "center", gap: 10 },
  icon: { width: 28, height: 28 },
});
