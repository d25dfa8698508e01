import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { Icon } from "@/ui/icon";
import { PagedList } from "@/ui/paged-list";
import { PictureCard, PictureCardSkeleton } from "@/ui/picture-card";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { DateBox } from "../articles/date-box";
import { type Event, firstDayOf, timeOf } from "./event";
import { type Choice, useEventsOn, useStarredEvents } from "./queries";

/** What there is on one day. */
export function EventsList({ choice }: { choice: Choice }) {
  const { t } = useLang("events");
  const { navigation } = useScreen();
  return (
    <PagedList
      pages={useEventsOn(choice)}
      renderItem={({ item }) => (
        <EventCard
          event={item}
          day={choice.day}
          onPress={() => navigation?.navigate("Event", { id: item.id, among: choice })}
        />
      )}
      skeleton={<PictureCardSkeleton />}
      empty={t.text("no_events")}
    />
  );
}

export function StarredEvents() {
  const { t } = useLang("events");
  const { navigation } = useScreen();
  const pages = useStarredEvents();
  return (
    <PagedList
      pages={pages}
      renderItem={({ item }) => (
        <EventCard
          event={item}
          day={firstDayOf(item)}
          onPress={() =>
            navigation?.navigate("Event", { id: item.id, among: pages.data?.map(({ id }) => id) })
          }
        />
      )}
      skeleton={<PictureCardSkeleton />}
      empty={t.text("no_fav_events")}
    />
  );
}

function EventCard({ event, day, onPress }: { event: Event; day?: string; onPress: () => void }) {
  const { t, tf } = useLang("events");
  const title = tf(event, "title") ?? "";
  const time = timeOf(event, t);
  return (
    <PictureCard
      image={event.image}
      onPress={onPress}
      corner={
        <DateBox day={day}>
          {time !== "" && (
            <View style={styles.time}>
              <Icon picture="common/clock" style={styles.clock} tintColor="#ffffff" />
              <Text kind="strong" style={styles.white}>
                {time}
              </Text>
            </View>
          )}
        </DateBox>
      }
    >
      <Text kind="strong" numberOfLines={3} style={[styles.title, styles.white]}>
        {title}
      </Text>
      <Icon picture="common/forward" style={styles.arrow} tintColor="#94effd" />
    </PictureCard>
  );
}

const styles = StyleSheet.create({
  white: { color: "#ffffff" },
  time: { flexDirection: "row", alignItems: "center", gap: 6, paddingHorizontal: 12 },
  clock: { width: 18, height: 18 },
  title: { marginRight: 30 },
  arrow: { position: "absolute", right: 12, bottom: 18, width: 20, height: 20 },
});
