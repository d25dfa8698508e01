import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { isSameId } from "@/services/values";
import { marked } from "@/ui/button/marked";
import { Pressable } from "@/ui/button/pressable";
import { EDGE } from "@/ui/styles";
import { Text } from "@/ui/text";
import { getTimeFromMinutesFiltered, minutesNow } from "../clock";
import type { Id } from "../records";
import { OnRequest } from "../signs";
import { filterStopName, isOnRequest } from "../timetable";
import type { Call } from "../trip";
import { useOpenStop } from "../use-open-stop";

/** The stops of a trip with their times, one below the other. */
export function TripStops({ calls, currentId }: { calls: readonly Call[]; currentId?: Id }) {
  const { openInTrip } = useOpenStop();
  return calls.map((call, i) => (
    <StopRow
      key={call.number}
      call={call}
      isCurrent={isSameId(call.stop.id, currentId)}
      isFirst={i === 0}
      isLast={i === calls.length - 1}
      onPress={() => openInTrip(call.stop.id)}
    />
  ));
}

interface RowProps {
  call: Call;
  isCurrent: boolean;
  isFirst: boolean;
  isLast: boolean;
  onPress: () => void;
}

function StopRow({ call: { stop, number, min, delay }, isCurrent, isFirst, isLast, onPress }: RowProps) {
  const { t } = useLang("transport");
  const { shapes, fontColors } = useCurrentTheme().themeStyles;
  const hasPassed = min <= minutesNow();
  const late = Math.floor(delay / 60);
  const colour = hasPassed ? "gray" : "light";
  const dot = isCurrent
    ? { borderColor: fontColors.red, backgroundColor: fontColors.red }
    : hasPassed && { borderColor: fontColors.gray, backgroundColor: fontColors.gray };
  return (
    <Pressable
      role="button"
      {...marked("aria-current", isCurrent)}
      onPress={onPress}
      style={[styles.row, isCurrent && { backgroundColor: shapes.semitransparentBorder }]}
    >
      <View style={styles.times}>
        {late > 0 && (
          <Text kind="small" colour="gray" style={styles.planned}>
            {getTimeFromMinutesFiltered(min - late)}
          </Text>
        )}
        <Text kind="small" colour={late > 0 ? "red" : "light"}>
          {getTimeFromMinutesFiltered(min)}
        </Text>
      </View>
      <View style={styles.way}>
        <View style={[styles.line, { backgroundColor: isFirst ? "transparent" : fontColors.gray }]} />
        <View style={[styles.dot, { borderColor: fontColors.light }, dot]} />
        <View style={[styles.line, { backgroundColor: isLast ? "transparent" : fontColors.gray }]} />
      </View>
      <Text kind="body" colour={colour} style={styles.name}>
        {`${number}. ${filterStopName(stop.name)}`}
        {late > 0 && <Text colour="red">{`  +${late} ${t.text("min")}`}</Text>}
      </Text>
      {isOnRequest(stop.name) && <OnRequest />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 46, flexDirection: "row", alignItems: "center", gap: 10, paddingHorizontal: EDGE },
  times: { width: 40, alignItems: "flex-end" },
  planned: { textDecorationLine: "line-through" },
  way: { alignSelf: "stretch", width: 14, alignItems: "center" },
  line: { width: 2, flex: 1 },
  dot: { width: 14, height: 14, borderWidth: 2, borderRadius: 7 },
  name: { flex: 1 },
});
