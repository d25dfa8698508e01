import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { compareTexts, isSameId } from "@/services/values";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { Separator } from "@/ui/separator";
import { EDGE } from "@/ui/styles";
import { Text } from "@/ui/text";
import { ForwardButton } from "../forward-button";
import type { Stop } from "../records";
import { LineName, StopSign } from "../signs";
import { destinationsOfStop } from "../timetable";
import { useViews } from "../use-views";
import { type ViewOf, withOtherStop } from "../views";

/** Chooses one of several stops with the same name, by where their lines go. */
export function StopSwitch({ view: { stops, current } }: { view: ViewOf<"stop switch"> }) {
  const { t } = useLang("transport");
  const { all, set } = useViews();
  const sorted = [...stops].sort((a, b) => compareTexts(a.name, b.name));
  const chosen = sorted.find(({ id }) => current !== undefined && isSameId(id, current));
  return (
    <ScrollView contentContainerStyle={styles.column}>
      {chosen && (
        <>
          <Text kind="heading">{t.text("currently_selected")}</Text>
          <StopCard stop={chosen} />
          <Text kind="heading">{t.text("late")}</Text>
        </>
      )}
      {sorted
        .filter((stop) => stop !== chosen)
        .map((stop) => (
          <StopCard key={stop.id} stop={stop} onChoose={() => set(withOtherStop(all, stop))} />
        ))}
    </ScrollView>
  );
}

const AT_FIRST = 3;

function StopCard({ stop, onChoose }: { stop: Stop; onChoose?: () => void }) {
  const { t } = useLang("transport");
  const { shapes, buttonColors } = useCurrentTheme().themeStyles;
  const [isWhole, setWhole] = useState(false);
  const destinations = destinationsOfStop(stop).filter(({ route }) => route);
  const look = onChoose
    ? { borderColor: "transparent", backgroundColor: shapes.semitransparentBorder }
    : { borderColor: buttonColors.icons };
  return (
    <View style={[styles.card, look]}>
      <View style={styles.head}>
        <StopSign types={stop.types} />
        <View style={styles.grow}>
          <Text kind="entry">{stop.name}</Text>
          {stop.city && <Text kind="small">{stop.city}</Text>}
        </View>
      </View>
      <Separator />
      {destinations.slice(0, isWhole ? undefined : AT_FIRST).map(({ route, destination }) => (
        <View key={`${route?.id} ${destination}`} style={styles.head}>
          <LineName name={route?.short_name} />
          <Text kind="body" style={styles.grow}>
            {destination}
          </Text>
        </View>
      ))}
      {!isWhole && destinations.length > AT_FIRST && <ShowAll onPress={() => setWhole(true)} />}
      {onChoose && <ForwardButton text={t.text("to_stop")} onPress={onChoose} />}
    </View>
  );
}

/** Unfolds a list that shows only its first entries. */
export function ShowAll({ onPress }: { onPress: () => void }) {
  const { t } = useLang("transport");
  return (
    <Pressable role="button" onPress={onPress} style={styles.all}>
      <Text kind="body" colour="blueLight">
        {t.text("show_all")}
      </Text>
      <Icon picture="common/arrow-down" style={styles.arrow} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12, padding: EDGE, paddingBottom: 40 },
  card: { gap: 10, padding: 12, borderWidth: 1, borderRadius: 12 },
  head: { flexDirection: "row", alignItems: "center", gap: 10 },
  grow: { flex: 1 },
  all: { minHeight: 44, flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  arrow: { width: 20, height: 20 },
});
