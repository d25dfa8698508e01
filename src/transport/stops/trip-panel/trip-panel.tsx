import { useEffect, useEffectEvent, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { isSameId } from "@/services/values";
import { Room } from "@/transport/section";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { useIsInSight } from "@/ui/screen/use-screen";
import { Separator } from "@/ui/separator";
import { Sheet, type SheetHandle } from "@/ui/sheet";
import { EDGE } from "@/ui/styles";
import { Text } from "@/ui/text";
import { Chips } from "../chips";
import { getTimeFromMinutesFiltered, midnightOf, minutesNow } from "../clock";
import { useTrip } from "../use-trip";
import { useViews } from "../use-views";
import { last, type ViewOf } from "../views";
import { LATE, type NextTrip, nextTrips, runsOtherWay, stopsBehind, tripOtherWay } from "./departures";
import { TripStops } from "./trip-stops";

/** A trip's stops and times, the next trips from the same stop, and the way back. */
export function TripPanel({ view }: { view: ViewOf<"trip"> }) {
  const { t } = useLang("transport");
  const label = `${t.text("route")} ${view.route.route.short_name}`;
  const sheet = useRef<SheetHandle>(null);
  const { all, set } = useViews();
  const stop = last(all, "trip stop")?.stop;
  useEffect(() => {
    // Shows the map, which moves to the stop that was tapped.
    if (stop) sheet.current?.fold();
  }, [stop]);
  const { trip, calls } = useTrip(view);
  const isInSight = useIsInSight();
  /** The next morning, the times of last evening's bus would read as those of the coming one. */
  const comeBack = useEffectEvent(() => {
    const isOver = midnightOf(trip) < 0 && calls.every(({ min }) => min < minutesNow());
    if (isOver) set(all.slice(0, all.indexOf(view)));
  });
  useEffect(() => {
    if (isInSight) comeBack();
  }, [isInSight]);
  return (
    <Room>
      {(height) => (
        <Sheet ref={sheet} label={label} isAnswer lowest={140} start={240} open={height}>
          <Panel view={view} />
        </Sheet>
      )}
    </Room>
  );
}

function Panel({ view }: { view: ViewOf<"trip"> }) {
  const { t } = useLang("transport");
  const { all, set } = useViews();
  const { route } = view;
  const { trip, calls, current } = useTrip(view);
  const next = nextTrips(route, trip, current?.id);
  const change = (changed: Partial<typeof view>) =>
    set(all.map((one) => (one === view ? { ...view, ...changed } : one)));
  const turnRound = () => {
    const other = current && tripOtherWay(route, trip, current);
    if (other) change({ trip: other.trip, from: view.from && other.stop });
  };
  return (
    <View style={styles.panel}>
      <View style={styles.ends}>
        <View style={styles.grow}>
          <End label={t.text("from1")} name={calls[0]?.stop.name} />
          <End label={t.text("in_dir")} name={calls.at(-1)?.stop.name} />
        </View>
        {current && runsOtherWay(route, trip) && <TurnRound onPress={turnRound} />}
      </View>
      {next.length > 0 && (
        <>
          <Separator />
          <NextTrips
            key={trip.direction_id}
            next={next}
            shownId={trip.id}
            onChoose={(chosen) => change({ trip: chosen })}
          />
        </>
      )}
      {calls.some(({ stop, delay }) => isSameId(stop.id, current?.id) && delay >= LATE) && (
        <>
          <Separator />
          <Text kind="body" colour="red" style={styles.late}>
            {t.text("slowed_trip")}
          </Text>
        </>
      )}
      <Stops key={trip.id} behind={stopsBehind(calls, current?.id)} calls={calls} currentId={current?.id} />
    </View>
  );
}

const End = ({ label, name = "" }: { label: string; name?: string }) => (
  <Text kind="body">
    <Text kind="small" colour="gray">{`${label}:`}</Text>
    {`  ${name}`}
  </Text>
);

function TurnRound({ onPress }: { onPress: () => void }) {
  const { t } = useLang("transport");
  return (
    <Pressable role="button" onPress={onPress} style={styles.turn}>
      <Icon picture="transport/direction" style={styles.icon} />
      <Text kind="small" style={styles.center}>
        {t.text("change_dir")}
      </Text>
    </Pressable>
  );
}

interface NextProps {
  next: readonly NextTrip[];
  shownId: NextTrip["trip"]["id"];
  onChoose: (trip: NextTrip["trip"]) => void;
}

function NextTrips({ next, shownId, onChoose }: NextProps) {
  const { t } = useLang("transport");
  const now = minutesNow();
  return (
    <View style={styles.next}>
      <Text kind="small" style={styles.label}>{`${t.text("departure_in")}:`}</Text>
      <Chips
        chips={next.map(({ trip, min, late }) => {
          const when = min - now < 60 ? `${min - now} ${t.text("min")}` : getTimeFromMinutesFiltered(min);
          return {
            key: `${trip.id} ${min}`,
            text: late > 0 ? `${when} (+${late})` : when,
            label: late > 0 ? `${when}, ${t.text("slowed_trip")}: ${late} ${t.text("min")}` : undefined,
            isChosen: isSameId(trip.id, shownId),
            isRed: late > 0,
            onPress: () => isSameId(trip.id, shownId) || onChoose(trip),
          };
        })}
      />
    </View>
  );
}

function Stops({ behind, calls, currentId }: { behind: number } & Parameters<typeof TripStops>[0]) {
  const { t } = useLang("transport");
  const [isWhole, setWhole] = useState(false);
  const isCut = behind > 0 && !isWhole;
  return (
    <>
      <Separator />
      {isCut && (
        <Pressable role="button" onPress={() => setWhole(true)} style={styles.earlier}>
          <Text kind="body" colour="blueLight">
            {`${t.text("show_closest_stops")} (${behind})`}
          </Text>
        </Pressable>
      )}
      <TripStops calls={isCut ? calls.slice(behind) : calls} currentId={currentId} />
    </>
  );
}

const styles = StyleSheet.create({
  panel: { paddingBottom: 30 },
  ends: { flexDirection: "row", alignItems: "center", gap: 10, paddingHorizontal: EDGE, paddingBottom: 8 },
  grow: { flex: 1 },
  turn: { width: 84, minHeight: 48, alignItems: "center", justifyContent: "center", gap: 2 },
  icon: { width: 24, height: 24 },
  center: { textAlign: "center" },
  next: { flexDirection: "row", alignItems: "center", gap: 8, paddingVertical: 6 },
  label: { paddingLeft: EDGE },
  late: { paddingHorizontal: EDGE, paddingVertical: 8 },
  earlier: { minHeight: 44, justifyContent: "center", paddingHorizontal: EDGE },
});
