import { StyleSheet, View } from "react-native";
import { Common, dateToWord } from "@/common";
import { type Navigation, useLang } from "@/services/context";
import type { Event } from "@/services/startup-data";
import { Icon } from "@/ui/icon";
import { PictureTile } from "@/ui/picture/picture-tile";
import { Text } from "@/ui/text";
import { beginning, upcoming } from "./posts";
import { SectionHeader } from "./section-header";
import { GAP, MARGIN, TileRow } from "./tile-row";

const momentOf = ({ event_start_date: seconds }: Event) => seconds && 1000 * seconds;

export function Events({ events, navigation }: { events: Event[]; navigation?: Navigation }) {
  const { t } = useLang("main");
  const width = (Common.scaleWidth - 2 * MARGIN - GAP) / 2;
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
            onPress={() => navigation?.navigate("Events", { date: momentOf(event) })}
          />
        )}
      />
    </View>
  );
}

function EventTile({ event, width, onPress }: { event: Event; width: number; onPress: () => void }) {
  const { t, tf } = useLang("main");
  const title = tf(event, "title");
  const time = beginning(event);
  const word = dateToWord(event.date_label.slice(0, 10));
  const day = t.word("days", word);
  return (
    <PictureTile
      image={event.image}
      width={width}
      height={230}
      label={[title, `${day} ${time}`.trim()].filter(Boolean).join(", ")}
      onPress={onPress}
    >
      <Text weight="semibold" numberOfLines={3} style={styles.title}>
        {title}
      </Text>
      <Text weight="bold" style={styles.time}>
        {time}
      </Text>
      <Text kind="small" style={styles.day}>
        {day}
      </Text>
      <Icon picture="common/forward" style={styles.arrow} tintColor="#94effd" />
    </PictureTile>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 15, lineHeight: 19, color: "#ffffff", marginBottom: 4 },
  time: { fontSize: 18, lineHeight: 24, color: "#ffffff" },
  day: { color: "#ffffff" },
  arrow: { position: "absolute", right: 12, bottom: 10, width: 18, height: 18 },
});
