import { ScrollView, StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { isSameId } from "@/services/values";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { Card } from "@/ui/list/card";
import { useOpened } from "@/ui/pages";
import { useTime } from "@/ui/screen/use-time";
import { Separator } from "@/ui/separator";
import { EDGE, sharedStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { routesOnStop } from "../queries";
import type { Line, RouteStop } from "../records";
import { LineName, OnRequest, StopHeading, VehicleIcon } from "../signs";
import { DayChips, Schedule, useDay } from "../stop/schedule";
import { filterStopName, isOnRequest } from "../timetable";
import { callsOf } from "../trip";
import { TICK } from "../use-live-stop";
import { useOpenTrip } from "../use-open-trip";
import { useOpening, useViews } from "../use-views";
import { last, type View as Opened, type ViewOf } from "../views";
import { type Direction, directionsOf } from "./directions";

const LineHead = ({ line: { short_name, type } }: { line: Line }) => (
  <LineName name={short_name} icon={<VehicleIcon type={type} />} />
);

/** Chooses the direction of a line. */
export function Directions({ view: { route } }: { view: ViewOf<"line"> }) {
  const { t } = useLang("transport");
  const { open } = useOpened<Opened>();
  const choose = ({ tripId, tripIds }: Direction) => {
    const trip = route.trips.find(({ id }) => isSameId(id, tripId));
    if (trip) open({ kind: "direction", route, trip, tripIds });
  };
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.row}>
        <Text kind="body">{`${t.text("route")}:`}</Text>
        <LineHead line={route.route} />
      </View>
      {directionsOf(route).map((direction) => (
        <Card key={direction.id} role="button" onPress={() => choose(direction)} style={styles.card}>
          <Text kind="body">{`${t.text("from")}: ${direction.from}`}</Text>
          <Text kind="entry">{`${t.text("to")}: ${direction.to}`}</Text>
        </Card>
      ))}
    </ScrollView>
  );
}

/** The stops of a line in one direction. */
export function DirectionStops({ view: { route, trip } }: { view: ViewOf<"direction"> }) {
  const { t } = useLang("transport");
  const opening = useOpening();
  const calls = callsOf(route, trip);
  const openSchedule = (stop: RouteStop) =>
    opening(routesOnStop(stop.id), (_, views) => [...views, { kind: "timetable", stop }]);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.row}>
        <LineHead line={route.route} />
        <View style={styles.grow}>
          <Text kind="body">{`${t.text("from1")}: ${calls[0]?.stop.name ?? ""}`}</Text>
          <Text kind="body">{`${t.text("in_dir")}: ${calls.at(-1)?.stop.name ?? ""}`}</Text>
        </View>
      </View>
      <View>
        {calls.map(({ stop, number }) => (
          <View key={number}>
            <Separator />
            <Pressable role="button" onPress={() => openSchedule(stop)} style={[styles.row, styles.stop]}>
              <Text kind="body" style={styles.grow}>{`${number}. ${filterStopName(stop.name)}`}</Text>
              {isOnRequest(stop.name) && <OnRequest />}
            </Pressable>
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

/** The timetable of a line at one of its stops, in the chosen direction. */
export function LineSchedule({ view: { stop } }: { view: ViewOf<"timetable"> }) {
  useTime(TICK);
  const { all } = useViews();
  const openTrip = useOpenTrip();
  const days = useDay();
  const direction = last(all, "direction");
  if (!direction) return null;
  const { route, trip } = direction;
  const tripIds = new Set(direction.tripIds);
  return (
    <View style={sharedStyles.container}>
      <View style={styles.head}>
        <View style={styles.row}>
          <StopHeading stop={stop} />
        </View>
        <View style={styles.row}>
          <LineHead line={route.route} />
          <Icon picture="common/forward" style={styles.arrow} />
          <Text kind="body" style={styles.grow}>
            {callsOf(route, trip).at(-1)?.stop.name}
          </Text>
        </View>
      </View>
      <DayChips {...days} />
      <Schedule
        stopId={stop.id}
        lineId={route.route.id}
        day={days.day}
        // A trip that isn't among those of the line may go this way too.
        except={route.trips.map(({ id }) => id).filter((id) => !tripIds.has(id))}
        Scroll={ScrollView}
        onTrip={(tripId, isLaterDay) =>
          openTrip({ routeId: route.route.id, tripId, stopId: stop.id, isLaterDay })
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 14, padding: EDGE, paddingBottom: 40 },
  head: { gap: 10, paddingHorizontal: EDGE, paddingTop: 10, paddingBottom: 6 },
  row: { flexDirection: "row", alignItems: "center", gap: 10 },
  grow: { flex: 1 },
  card: { gap: 4, padding: 14, borderRadius: 12 },
  stop: { minHeight: 48 },
  arrow: { width: 20, height: 20 },
});
