import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { Refreshed } from "@/transport/section";
import {
  arrivalAt,
  clockTime,
  ForwardButton,
  getDeparturesOfStop,
  getTimeFromMinutesFiltered,
  LineBadge,
  minutesNow,
  type View as Opened,
  STOP_EVERY,
  type Stop,
  type StopDeparture,
  StopSign,
  useLiveStop,
  useOpenTrip,
  useTrip,
  type ViewOf,
} from "@/transport/stops";
import { Pressable } from "@/ui/button/pressable";
import { useOpened } from "@/ui/pages";
import { Text } from "@/ui/text";
import { Balloon } from "./balloon";

const NEXT = 4;

/** The next departures from a stop that was tapped on the map. */
export function StopBalloon({ stop: touched }: { stop: Stop }) {
  const { t } = useLang("transport");
  const { stop, updatedAt } = useLiveStop(touched);
  const openTrip = useOpenTrip();
  const next = getDeparturesOfStop(stop)
    .filter(({ route, left }) => route && left)
    .slice(0, NEXT);
  return (
    <Balloon
      head={<StopHead stop={stop} />}
      parts={[
        <LineNames key="lines" stop={stop} />,
        <Refreshed key="refresh" since={updatedAt} every={STOP_EVERY} />,
        <View key="next" style={styles.rows}>
          {next.length === 0 && (
            <Text kind="body" style={styles.none}>
              {t.text("no_actual_departures")}
            </Text>
          )}
          {next.map((departure) => (
            <NextDeparture
              key={`${departure.trip_id} ${departure.departure_time}`}
              departure={departure}
              onPress={() =>
                openTrip({ routeId: departure.route_id, tripId: departure.trip_id, stopId: stop.id })
              }
            />
          ))}
        </View>,
      ]}
      button={<DeparturesButton text={t.text("all_routes_and_departures")} />}
    />
  );
}

function NextDeparture({ departure, onPress }: { departure: StopDeparture; onPress: () => void }) {
  const { t } = useLang("transport");
  const { route, destination, departure_time, left = 0, has_gps } = departure;
  const [hours, minutes] = [Math.floor(left / 60), left % 60];
  const text =
    left === 1
      ? `< 1 ${t.text("min")}`
      : `${hours ? `${hours} ${t.text("h")} ` : ""}${minutes} ${t.text("min")}`;
  const colour = !has_gps ? "gray" : left === 1 ? "red" : "green";
  return (
    <Pressable role="button" onPress={onPress} style={styles.departure}>
      <LineBadge name={route?.short_name} isLive={has_gps} />
      <Text kind="small" style={styles.destination}>
        {destination}
      </Text>
      <View style={styles.when}>
        <Text kind="strong" colour={colour}>
          {text}
        </Text>
        <Text kind="small" colour={colour}>
          {clockTime(departure_time)}
        </Text>
      </View>
    </Pressable>
  );
}

/** When the trip on the map reaches the stop that was tapped. */
export function TripStopBalloon({ stop, view }: { stop: Stop; view: ViewOf<"trip"> }) {
  const { t } = useLang("transport");
  const { trip } = useTrip(view);
  const arrival = arrivalAt(stop, trip);
  const left = arrival === undefined ? 0 : arrival - minutesNow();
  return (
    <Balloon
      head={<StopHead stop={stop} />}
      parts={[
        <LineNames key="lines" stop={stop} />,
        arrival !== undefined && (
          <View key="arrival" style={styles.departure}>
            <Text kind="body">{`${t.text("arrival")}${left < 60 ? ` ${t.text("in")}` : ""}:`}</Text>
            <Text kind="strong" colour="green">
              {left < 60
                ? `${left} ${t.text("min")} (${getTimeFromMinutesFiltered(arrival)})`
                : getTimeFromMinutesFiltered(arrival)}
            </Text>
          </View>
        ),
      ]}
      button={<DeparturesButton text={t.text("closest_departures")} />}
    />
  );
}

const StopHead = ({ stop }: { stop: Stop }) => (
  <>
    <StopSign types={stop.types} />
    <Text kind="entry" style={styles.name}>
      {stop.name}
    </Text>
  </>
);

const LineNames = ({ stop }: { stop: Stop }) => (
  <Text kind="small">{stop.routes.map(({ short_name }) => short_name).join(", ")}</Text>
);

function DeparturesButton({ text }: { text: string }) {
  const { open } = useOpened<Opened>();
  return <ForwardButton text={text} onPress={() => open({ kind: "departures" })} />;
}

const styles = StyleSheet.create({
  name: { flex: 1 },
  rows: { gap: 10 },
  none: { textAlign: "center" },
  departure: { minHeight: 40, flexDirection: "row", alignItems: "center", gap: 10 },
  destination: { flex: 1 },
  when: { alignItems: "flex-end" },
});
