import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { capitalize } from "@/services/text";
import { isSameId } from "@/services/values";
import { catchDoubleTap } from "@/ui/button/double-tap";
import { IconButton } from "@/ui/button/icon-button";
import { EDGE, sharedStyles } from "@/ui/styles";
import { TabStrip } from "@/ui/tab-strip";
import { Text } from "@/ui/text";
import { Chips } from "../chips";
import { stopsOfGroup } from "../queries";
import { type Id, idsIn, type Line, type Stop } from "../records";
import { StopHeading } from "../signs";
import { useLiveStop } from "../use-live-stop";
import { useOpenTrip } from "../use-open-trip";
import { useOpening } from "../use-views";
import { ClosestDepartures } from "./closest-departures";
import { FavouriteButton } from "./favourite-button";
import { DayChips, Schedule, useDay } from "./schedule";
import type { Scroller } from "./scroller";

interface Props {
  stop: Stop;
  /** The component in which its lists scroll. */
  Scroll?: Scroller;
  /** Called when the timetable is chosen. */
  onSchedule?: () => void;
}

/** The departures from a stop: the next ones, or the timetable of one of the next days. */
export function StopBoard({ stop: opened, Scroll = ScrollView, onSchedule }: Props) {
  const { t } = useLang("transport");
  const { stop } = useLiveStop(opened);
  const openTrip = useOpenTrip();
  const [tab, setTab] = useState<"departures" | "schedule">("departures");
  const [lines, setLines] = useState<readonly Id[]>([]);
  const days = useDay();
  const isSchedule = tab === "schedule";

  const choose = (chosen: typeof tab) => {
    // A timetable needs exactly one line. It stays chosen on the way back to the next departures.
    const line = lines[0] ?? stop.routes[0]?.id;
    if (chosen === "schedule" && line !== undefined) setLines([line]);
    setTab(chosen);
    if (chosen === "schedule") onSchedule?.();
  };
  return (
    <View style={sharedStyles.container}>
      <StopName stop={stop} />
      <TabStrip
        tabs={[
          { key: "departures", title: t.text("closest_departures") },
          { key: "schedule", title: t.text("schedule") },
        ]}
        chosen={tab}
        onChoose={choose}
      />
      <View style={styles.hint}>
        <Text kind="small" style={styles.grow}>
          {isSchedule
            ? `${t.text("select_route")}:`
            : `${capitalize(t.text("filter", "common").toLowerCase())}:`}
        </Text>
        <FavouriteButton stop={stop} />
      </View>
      <LineFilter lines={stop.routes} chosen={lines} onChange={setLines} isSingle={isSchedule} />
      {isSchedule ? (
        <>
          <Text kind="small" style={styles.days}>{`${t.text("select_day")}:`}</Text>
          <DayChips {...days} />
          <Schedule
            stopId={stop.id}
            lineId={lines[0]}
            day={days.day}
            Scroll={Scroll}
            onTrip={(tripId, isLaterDay) =>
              lines[0] !== undefined && openTrip({ routeId: lines[0], tripId, stopId: stop.id, isLaterDay })
            }
          />
        </>
      ) : (
        <ClosestDepartures stop={stop} lines={lines} Scroll={Scroll} />
      )}
    </View>
  );
}

/** The name of the stop, with a button for the other stops of that name, such as the one across the street. */
function StopName({ stop }: { stop: Stop }) {
  const { t } = useLang("transport");
  const opening = useOpening();
  const { id, group_id, group_ids } = stop;
  const showOthers = (groupId: Id) =>
    opening(stopsOfGroup(groupId), (stops, views) => [...views, { kind: "stop switch", stops, current: id }]);
  return (
    <View style={styles.name}>
      <StopHeading stop={stop} />
      {group_id !== undefined && idsIn(group_ids).length > 1 && (
        <IconButton
          icon="transport/other-stop"
          label={t.text("stop_group_title")}
          onPress={() => showOthers(group_id)}
        />
      )}
    </View>
  );
}

interface FilterProps {
  lines: readonly Line[];
  chosen: readonly Id[];
  onChange: (chosen: Id[]) => void;
  isSingle: boolean;
}

/** Filters the next departures by any number of lines, or chooses the one line of the timetable. */
function LineFilter({ lines, chosen, onChange, isSingle }: FilterProps) {
  const { t } = useLang("common");
  const isChosen = (id: Id) => chosen.some((one) => isSameId(one, id));
  const change = (now: Id[]) => {
    onChange(now);
    // The button that clears the choice appears or goes, which moves the lines: a second tap would hit another one.
    if (now.length === 0 || chosen.length === 0) catchDoubleTap();
  };
  const press = (id: Id) => {
    if (isSingle) change([id]);
    else change(isChosen(id) ? chosen.filter((one) => !isSameId(one, id)) : [...chosen, id]);
  };
  return (
    <View style={styles.filter}>
      <Chips
        chips={lines.map(({ id, short_name }) => ({
          key: String(id),
          text: short_name,
          isChosen: isChosen(id),
          onPress: () => press(id),
        }))}
      />
      {!isSingle && chosen.length > 0 && (
        <IconButton icon="common/close" label={t.text("clear")} onPress={() => change([])} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  name: { minHeight: 48, flexDirection: "row", alignItems: "center", gap: 10, paddingHorizontal: EDGE },
  grow: { flex: 1 },
  hint: { flexDirection: "row", alignItems: "center", gap: 10, paddingHorizontal: EDGE },
  filter: { flexDirection: "row", alignItems: "center" },
  days: { paddingHorizontal: EDGE, paddingVertical: 6 },
});
