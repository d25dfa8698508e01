import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { Refreshed } from "@/transport/section";
import { Text } from "@/ui/text";
import { AmenitySigns, LineBadge } from "../signs";
import { minutesNow } from "../timetable";
import { useTrip } from "../use-trip";
import type { ViewOf } from "../views";
import { nextTrips } from "./departures";

/** For so long, a vehicle's place is a fresh one. */
const FRESH = 10_000;

/** Above the map: which line it is, when it leaves next, and the vehicle. */
export function TripHeader({ view }: { view: ViewOf<"trip"> }) {
  const { t } = useLang("transport");
  const { shapes } = useCurrentTheme().themeStyles;
  const { trip, current, updatedAt, vehicles } = useTrip(view);
  const [vehicle] = vehicles;
  const [next] = nextTrips(view.route, trip, current?.id);
  const left = next && next.min - minutesNow();
  const inTime =
    left !== undefined &&
    (left < 60 ? `${left} ${t.text("min")}` : `${Math.floor(left / 60)} ${t.text("h")}`);
  return (
    <View style={[styles.header, { backgroundColor: shapes.backgroundColorSemitransparent }]}>
      <View style={styles.bar}>
        <LineBadge name={view.route.route.short_name} isLive={Boolean(vehicle)} />
        <AmenitySigns of={{ ...vehicle, wheelchair: trip.wheelchair }} />
        {inTime && <Text kind="entry" style={styles.next}>{`${t.text("dep")}: ${inTime}`}</Text>}
      </View>
      {vehicle && (
        <View style={styles.vehicle}>
          <Refreshed since={updatedAt} every={FRESH} />
          {vehicle.num !== undefined && <Text kind="small">{`${t.text("side_num")}: ${vehicle.num}`}</Text>}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { position: "absolute", top: 0, left: 0, right: 0, paddingHorizontal: 14 },
  bar: { height: 56, flexDirection: "row", alignItems: "center", gap: 12 },
  next: { flex: 1, textAlign: "right" },
  vehicle: { height: 30, flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
});
