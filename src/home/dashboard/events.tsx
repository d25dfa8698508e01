import { pictures } from "@assets/pictures";
import { Pressable, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { type Navigation, useLang } from "@/services/context";
import { CachedSvgImage } from "@/ui/icon";
import { PlaceholderImage } from "@/ui/remote-image";
import { Text } from "@/ui/text";
import { pictureSource } from "./picture";
import { type Event, upcoming } from "./posts";
import { SectionHeader } from "./section-header";
import { MARGIN, TileRow } from "./tile-row";

export function Events({ events, navigation }: { events: Event[]; navigation?: Navigation }) {
  const { t } = useLang("main");
  const width = (Common.scaleWidth - 2 * MARGIN - 12) / 2;
  return (
    <View>
      <SectionHeader text={t.text("events")} />
      <TileRow
        items={upcoming(events)}
        width={width}
        keyOf={(event) => String(event.id)}
        draw={(event) => (
          <EventTile
            event={event}
            width={width}
            onPress={() => navigation?.navigate("Events", { date: event.event_start_date * 1000 })}
          />
        )}
      />
    </View>
  );
}

function EventTile({ event, width, onPress }: { event: Event; width: number; onPress: () => void }) {
  const { t, tf } = useLang("main");
  const size = { width, height: 230 * Common.scale };
  const time = event.date_label.slice(-5).trim();
  const word = Common.dateToWord(event.date_label.slice(0, 10));
  const day = t("days")[word] || word;
  return (
    <Pressable
      role="button"
      aria-label={`${tf(event, "title")}, ${day} ${time}`}
      onPress={onPress}
      style={({ pressed }) => [styles.tile, size, pressed && styles.pressed]}
    >
      <PlaceholderImage source={pictureSource(event.image)} style={size} />
      <View style={styles.band}>
        <Text numberOfLines={3} style={styles.title}>
          {tf(event, "title")}
        </Text>
        <View style={styles.when}>
          <View>
            <Text style={styles.time}>{time}</Text>
            <Text style={styles.day}>{day}</Text>
          </View>
          <CachedSvgImage pngSource={pictures["common/forward"]} style={styles.arrow} tintColor="#94effd" />
        </View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: { borderRadius: 14, overflow: "hidden" },
  pressed: { opacity: 0.8 },
  band: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    gap: 4,
    padding: 12,
    backgroundColor: "rgba(12, 32, 62, 0.78)",
  },
  title: { fontFamily: "overpasssemibold", fontSize: 15, lineHeight: 19, color: "#ffffff" },
  when: { flexDirection: "row", alignItems: "flex-end", justifyContent: "space-between" },
  time: { fontFamily: "overpassbold", fontSize: 18, lineHeight: 24, color: "#ffffff" },
  day: { fontFamily: "overpassregular", fontSize: 14, lineHeight: 18, color: "#ffffff" },
  arrow: { width: 18, height: 18 },
});
