import type { PictureName } from "@assets/pictures";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { Icon } from "@/ui/icon";
import { Text } from "@/ui/text";
import type { Amenities, Line, StopTypes } from "./records";

const kinds: Record<StopTypes, { icon: PictureName; rim: string }> = {
  "0": { icon: "transport/bus", rim: "#3782F2" },
  "1": { icon: "transport/tram", rim: "#EB4335" },
  "0,1": { icon: "transport/bus-and-tram", rim: "#94EFFD" },
};

/** Whether buses, trams or both stop there. */
export function StopSign({ types }: { types: StopTypes }) {
  const { icon, rim } = kinds[types || "0"] ?? { icon: "transport/bus" as const, rim: "#3782F2" };
  return (
    <View style={[styles.stop, { borderColor: rim }]}>
      <Icon picture={icon} style={styles.stopIcon} tintColor="#000000" />
    </View>
  );
}

/** The name of a stop behind its sign, as the heading of a row. */
export const StopHeading = ({ stop: { types, name } }: { stop: { types: StopTypes; name: string } }) => (
  <>
    <StopSign types={types} />
    <Text kind="entry" role="heading" style={styles.name}>
      {name}
    </Text>
  </>
);

interface LineProps {
  name?: string;
  /** Shown before the name. */
  icon?: ReactNode;
}

export function LineName({ name = "", icon }: LineProps) {
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <View style={[styles.badge, { borderColor: shapes.blueBorderColorSemitransparent }]}>
      {icon}
      <Text kind="strong">{name}</Text>
    </View>
  );
}

/** The name of a line, with a mark if its vehicle sends its position. */
export function LineBadge({ name, isLive }: { name?: string; isLive?: boolean }) {
  const { t } = useLang("transport");
  const { buttonColors, fontColors } = useCurrentTheme().themeStyles;
  return (
    <LineName
      name={name}
      icon={
        <Icon
          picture={isLive ? "transport/live" : "transport/not-live"}
          label={t.text(isLive ? "acc_live" : "acc_planned")}
          style={styles.live}
          tintColor={isLive ? buttonColors.icons : fontColors.gray}
        />
      }
    />
  );
}

const vehicles: Record<string, PictureName> = { TB: "transport/trolleybus", TRAM: "transport/tram" };

export function VehicleIcon({ type = "" }: Pick<Line, "type">) {
  return <Icon picture={vehicles[type] ?? "transport/bus"} style={styles.live} />;
}

const offered = ["wheelchair", "conditioning", "bicycles", "tickets"] as const;

/** What a vehicle has on board. */
export function AmenitySigns({ of }: { of: Amenities }) {
  const { t } = useLang("transport");
  const there = offered.filter((name) => of[name]);
  return (
    there.length > 0 && (
      <View style={styles.amenities}>
        {there.map((name) => (
          <Icon
            key={name}
            picture={`transport/${name}`}
            label={t.text(`acc_amenities.${name}`)}
            style={styles.amenity}
          />
        ))}
      </View>
    )
  );
}

/** The vehicle stops only on request. */
export function OnRequest() {
  const { t } = useLang("transport");
  return (
    <View style={styles.request}>
      <Icon picture="transport/request" style={styles.live} />
      <Text kind="small">{t.text("nz")}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  stop: {
    width: 34,
    height: 34,
    borderRadius: 17,
    borderWidth: 3,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#ffffff",
  },
  name: { flex: 1 },
  request: { flexDirection: "row", alignItems: "center", gap: 4 },
  stopIcon: { width: 20, height: 20 },
  badge: {
    // Room for three digits: what stands beside the names begins at the same place in each row.
    minWidth: 70,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderWidth: 1,
    borderRadius: 6,
  },
  live: { width: 18, height: 18 },
  amenities: { flexDirection: "row", gap: 6 },
  amenity: { width: 18, height: 18 },
});
