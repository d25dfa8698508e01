import { FlatList, StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { Pressable } from "@/ui/button/pressable";
import { Separator } from "@/ui/separator";
import { EDGE } from "@/ui/styles";
import { Text } from "@/ui/text";
import { clockTime } from "../clock";
import type { Id, Stop } from "../records";
import { AmenitySigns, LineBadge } from "../signs";
import { getDeparturesOfStop, type StopDeparture } from "../timetable";
import { useOpenTrip } from "../use-open-trip";
import type { Scroller } from "./scroller";

interface Props {
  stop: Stop;
  lines: readonly Id[];
  Scroll: Scroller;
}

/** The departures of the day: first those to come, then those that have left. */
export function ClosestDepartures({ stop, lines, Scroll }: Props) {
  const { t } = useLang("transport");
  const openTrip = useOpenTrip();
  const departures = getDeparturesOfStop(stop, lines);
  const firstThatLeft = departures.find(({ left }) => !left);
  return (
    <FlatList
      data={departures}
      keyExtractor={({ trip_id, departure_time }) => `${trip_id} ${departure_time}`}
      renderScrollComponent={(props) => <Scroll {...props} />}
      initialNumToRender={20}
      contentContainerStyle={styles.list}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={
        <Text kind="body" style={styles.none}>
          {t.text("no_closest_departures")}
        </Text>
      }
      renderItem={({ item }) => (
        <>
          {item === firstThatLeft && (
            <Text kind="heading" style={styles.earlier}>
              {t.text("earlier_departures")}
            </Text>
          )}
          <DepartureRow
            departure={item}
            onPress={() => openTrip({ routeId: item.route_id, tripId: item.trip_id, stopId: stop.id })}
          />
        </>
      )}
    />
  );
}

/** Up to so many minutes, a departure shows the minutes that are left. */
const COUNTED = 60;

function DepartureRow({ departure, onPress }: { departure: StopDeparture; onPress: () => void }) {
  const { t } = useLang("transport");
  const { route, destination, departure_time, left, has_gps } = departure;
  const isCounted = left !== undefined && left <= COUNTED;
  return (
    <Pressable role="button" onPress={onPress} style={styles.row}>
      <LineBadge name={route?.short_name} isLive={has_gps} />
      <View style={styles.where}>
        <Text kind="body">{destination}</Text>
        <AmenitySigns of={departure} />
      </View>
      <Text kind="strong" colour={left ? "blueLight" : "light"}>
        {isCounted ? `${left} ${t.text("min")}` : clockTime(departure_time)}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: EDGE, paddingBottom: 40 },
  earlier: { paddingTop: 20, paddingBottom: 6 },
  none: { paddingVertical: 30, textAlign: "center" },
  row: { minHeight: 52, flexDirection: "row", alignItems: "center", gap: 10, paddingVertical: 6 },
  where: { flex: 1, gap: 3 },
});
