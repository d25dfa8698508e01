import { DateTime } from "luxon";
import { useRef, useState } from "react";
import { type ScrollView, StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { addZero } from "@/services/text";
import { isSameId } from "@/services/values";
import { Awaited } from "@/ui/answer/awaited";
import { useAnswer } from "@/ui/answer/use-answer";
import { Pressable } from "@/ui/button/pressable";
import { daysLater, today } from "@/ui/calendar";
import { EDGE } from "@/ui/styles";
import { Text } from "@/ui/text";
import { Band } from "../band";
import { Chips } from "../chips";
import { DAY, midnightOf } from "../clock";
import { routesOnStop } from "../queries";
import type { Id, RouteOnStop } from "../records";
import { type Minute, prepareRouteScheduleByHours } from "../timetable";
import type { Scroller } from "./scroller";

const DAYS = 7;

/** The day that is chosen for a timetable. The next morning, what was tomorrow is today. */
export function useDay(): DayProps {
  const [day, setDay] = useState(today);
  return {
    day: Math.max(0, midnightOf({ day }) / DAY),
    onChange: (ahead) => setDay(daysLater(today(), ahead)),
  };
}

interface DayProps {
  /** 0 is today. */
  day: number;
  onChange: (day: number) => void;
}

/** Chooses today or one of the next days. */
export function DayChips({ day, onChange }: DayProps) {
  const { t } = useLang("common");
  const nameOf = (ahead: number) => {
    const date = DateTime.now().plus({ days: ahead });
    const weekday = t("day_names_short")[date.weekday % 7]?.toUpperCase();
    return [t.text("today"), t.text("tomorrow")][ahead] ?? `${weekday} (${date.toFormat("dd.MM")})`;
  };
  const chips = [...Array(DAYS).keys()].map((ahead) => ({
    key: String(ahead),
    text: nameOf(ahead),
    isChosen: ahead === day,
    onPress: () => onChange(ahead),
  }));
  return <Chips chips={chips} />;
}

interface Props {
  stopId: Id;
  lineId?: Id;
  day: number;
  /** The trips that don't show. */
  except?: readonly Id[];
  onTrip: (tripId: Id, isLaterDay: boolean) => void;
  Scroll: Scroller;
}

/** The departures of a line from a stop on one day, hour by hour. */
export function Schedule({ stopId, ...props }: Props) {
  return (
    <Awaited answer={useAnswer(routesOnStop(stopId))}>
      {(lines) => <Hours lines={lines} {...props} />}
    </Awaited>
  );
}

function Hours({
  lines,
  lineId,
  day,
  except = [],
  onTrip,
  Scroll,
}: Omit<Props, "stopId"> & { lines: RouteOnStop[] }) {
  const { t } = useLang("transport");
  const list = useRef<ScrollView>(null);
  const date = DateTime.now().plus({ days: day }).toFormat("yyyyMMdd");
  const trips = lines.find(({ route }) => isSameId(route.id, lineId))?.trips[date];
  if (!trips) return null;
  const others = new Set(except.map(String));
  const isLaterDay = day > 0;
  const hours = prepareRouteScheduleByHours(
    trips.filter(({ id }) => !others.has(String(id))),
    isLaterDay,
  );
  const next = hours.find(({ minutes }) => minutes.some(({ isAhead }) => isAhead));
  return (
    <Scroll ref={list} style={styles.hours} contentContainerStyle={styles.end}>
      {hours.length === 0 && (
        <Text kind="body" style={styles.none}>
          {t.text("no_closest_departures")}
        </Text>
      )}
      {hours.map(({ hour, minutes }) => (
        <View
          key={`${date} ${hour}`}
          onLayout={({ nativeEvent }) =>
            hour === next?.hour && list.current?.scrollTo({ y: nativeEvent.layout.y, animated: false })
          }
        >
          <Band>
            <Text kind="strong" colour={minutes.some(({ isAhead }) => isAhead) ? "light" : "gray"}>
              {addZero(hour % 24)}
            </Text>
          </Band>
          <View style={styles.minutes}>
            {minutes.map((minute) => (
              <MinuteButton
                key={`${minute.tripId} ${minute.text}`}
                hour={hour}
                minute={minute}
                onPress={() => onTrip(minute.tripId, isLaterDay)}
              />
            ))}
          </View>
        </View>
      ))}
    </Scroll>
  );
}

function MinuteButton({ hour, minute, onPress }: { hour: number; minute: Minute; onPress: () => void }) {
  const { shapes } = useCurrentTheme().themeStyles;
  const { text, isAhead } = minute;
  return (
    <View style={styles.sixth}>
      <Pressable
        role="button"
        aria-label={`${addZero(hour % 24)}:${text}`}
        onPress={onPress}
        style={[styles.minute, isAhead && { borderColor: shapes.lighterSemitransparentBorder }]}
      >
        <Text kind="body" colour={isAhead ? "light" : "gray"}>
          {text}
        </Text>
      </Pressable>
    </View>
  );
}

/** Around each time. */
const AIR = 3;

const styles = StyleSheet.create({
  hours: { flex: 1 },
  end: { paddingBottom: 50 },
  none: { paddingVertical: 30, textAlign: "center" },
  minutes: { flexDirection: "row", flexWrap: "wrap", paddingHorizontal: EDGE - AIR, paddingVertical: 6 },
  sixth: { width: `${100 / 6}%`, padding: AIR },
  minute: {
    minHeight: 44,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: "transparent",
    borderRadius: 8,
  },
});
