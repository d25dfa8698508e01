import { memo, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { SkeletonBone } from "@/ui/answer/skeleton";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { Card } from "@/ui/list/card";
import { useOpened } from "@/ui/pages";
import { useTime } from "@/ui/screen/use-time";
import { Separator } from "@/ui/separator";
import { EDGE } from "@/ui/styles";
import { Text } from "@/ui/text";
import { clockTime } from "../clock";
import { ForwardButton } from "../forward-button";
import { idsIn, type ListDeparture, type ListStop, minuteOf } from "../records";
import { LineBadge, StopHeading } from "../signs";
import { FavouriteButton } from "../stop/favourite-button";
import { ShowAll } from "../stop/stop-switch";
import { TICK } from "../use-live-stop";
import { useOpenStop } from "../use-open-stop";
import { useOpenTrip } from "../use-open-trip";
import type { View as Opened } from "../views";

const AT_FIRST = 5;

/** A stop with its next departures. Only a new minute draws it anew, not that something covers the list. */
export const StopCard = ({ stop }: { stop: ListStop }) => (
  <CardAt stop={stop} now={minuteOf(useTime(TICK).toMillis())} />
);

const CardAt = memo(function CardAt({ stop, now }: { stop: ListStop; now: number }) {
  const { t } = useLang("transport");
  const { open } = useOpened<Opened>();
  const { openStop } = useOpenStop();
  const openTrip = useOpenTrip();
  const [isWhole, setWhole] = useState(false);
  const next = stop.departures.filter(({ leavesAt }) => leavesAt >= now);

  const ids = idsIn(stop.ids || String(stop.id));
  const [first] = ids;
  const openSchedule = () => {
    if (ids.length === 1 && first) return openStop(first);
    const names = stop.names?.split(",") ?? [];
    open({ kind: "stop group", stops: ids.map((id, i) => ({ id, name: names[i] ?? stop.name })) });
  };
  return (
    <Card style={styles.card}>
      <View style={styles.row}>
        <StopHeading stop={stop} />
      </View>
      <View style={[styles.row, styles.between]}>
        <FavouriteButton stop={stop} />
        {stop.distance ? (
          <Distance kilometres={stop.distance} />
        ) : (
          <Text kind="small">{`${t.text("departure_in")}:`}</Text>
        )}
      </View>
      {next.slice(0, isWhole ? undefined : AT_FIRST).map((departure) => (
        <View key={`${departure.trip_id} ${departure.time}`}>
          <Separator />
          <NextDeparture
            departure={departure}
            left={departure.leavesAt - now}
            onPress={() => openTrip({ routeId: departure.line.id, tripId: departure.trip_id, stopId: first })}
          />
        </View>
      ))}
      {!isWhole && next.length > AT_FIRST && <ShowAll onPress={() => setWhole(true)} />}
      <ForwardButton text={t.text("schedule_and_departures")} onPress={openSchedule} />
    </Card>
  );
});

function Distance({ kilometres }: { kilometres: number }) {
  const { t } = useLang("transport");
  return (
    <View style={styles.row}>
      <Icon picture="transport/walk" style={styles.icon} />
      <Text kind="small">{`${Math.round(kilometres * 10) / 10} ${t.text("km")}`}</Text>
    </View>
  );
}

interface DepartureProps {
  departure: ListDeparture;
  /** In minutes. */
  left: number;
  onPress: () => void;
}

function NextDeparture({ departure: { line, destination, has_gps, time }, left, onPress }: DepartureProps) {
  const { t } = useLang("transport");
  return (
    <Pressable role="button" onPress={onPress} style={[styles.row, styles.departure]}>
      <LineBadge name={line.short_name} isLive={has_gps} />
      <Text kind="body" style={styles.grow}>
        {destination}
      </Text>
      <Text kind="strong" colour="blueLight">
        {left < 60 ? `${left} ${t.text("min")}` : clockTime(time)}
      </Text>
    </Pressable>
  );
}

export const StopCardSkeleton = () => <SkeletonBone containerStyle={[styles.card, styles.skeleton]} />;

const styles = StyleSheet.create({
  card: { marginHorizontal: EDGE, marginBottom: 14, padding: 12 },
  row: { flexDirection: "row", alignItems: "center", gap: 10 },
  between: { justifyContent: "space-between" },
  grow: { flex: 1 },
  icon: { width: 20, height: 20 },
  departure: { minHeight: 48, paddingVertical: 4 },
  skeleton: { height: 260 },
});
