import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { isSameId } from "@/services/values";
import { Refreshed } from "@/transport/section";
import { EDGE } from "@/ui/styles";
import { Text } from "@/ui/text";
import { getTimeFromMinutesFiltered, minutesNow } from "../clock";
import { AmenitySigns, LineBadge } from "../signs";
import { isLater } from "../trip";
import { useTrip } from "../use-trip";
import type { ViewOf } from "../views";

/** A vehicle's position counts as fresh for so many milliseconds. */
const FRESH = 10_000;

/** The line, its departure from the current stop, and the vehicle. Stands above the map. */
export function TripHeader({ view }: { view: ViewOf<"trip"> }) {
  const { t } = useLang("transport");
  const { shapes } = useCurrentTheme().themeStyles;
  const { trip, calls, current, updatedAt, vehicles } = useTrip(view);
  const [vehicle] = vehicles;
  const now = minutesNow();
  const halts = calls.filter(({ stop }) => isSameId(stop.id, current?.id));
  const next = halts.find(({ min }) => min > now) ?? halts[0];
  // Trips of another day, and departures that have passed, show no minutes.
  const left = next && !isLater(trip) ? next.min - now : 0;
  const inTime = left < 60 ? `${left} ${t.text("min")}` : `${Math.floor(left / 60)} ${t.text("h")}`;
  const leaving = next && (left > 0 ? inTime : getTimeFromMinutesFiltered(next.min));
  return (
    <View style={[styles.header, { backgroundColor: shapes.backgroundColorSemitransparent }]}>
      <View style={styles.bar}>
        <LineBadge name={view.route.route.short_name} isLive={Boolean(vehicle)} />
        <AmenitySigns of={{ ...vehicle, wheelchair: trip.wheelchair }} />
        {leaving && <Text kind="entry" style={styles.next}>{`${t.text("dep")}: ${leaving}`}</Text>}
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
  header: { position: "absolute", top: 0, left: 0, right: 0, paddingHorizontal: EDGE },
  // On a narrow phone, the departure gets a line of its own.
  bar: {
    minHeight: 56,
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    alignContent: "center",
    columnGap: 12,
  },
  next: { flexGrow: 1, textAlign: "right" },
  vehicle: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    columnGap: 12,
    paddingVertical: 5,
  },
});
