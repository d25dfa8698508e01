import { memo, useCallback } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { Icon } from "@/ui/icon";
import { PagedList } from "@/ui/list/paged-list";
import { PictureCard, PictureCardSkeleton } from "@/ui/list/picture-card";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { DateBox } from "../articles/date-box";
import { type Event, firstDayOf, timeOf } from "./event";
import { type Choice, useEventsOn, useStarredEvents } from "./queries";

/** The events of one day. */
export function EventsList({ choice }: { choice: Choice }) {
  const { t } = useLang("events");
  const { navigation } = useScreen();
  const open = useCallback(
    ({ id }: Event) => navigation?.navigate("Event", { id, among: choice }),
    [navigation, choice],
  );
  return (
    <PagedList
      pages={useEventsOn(choice)}
      renderItem={({ item }) => <EventCard event={item} day={choice.day} onOpen={open} />}
      skeleton={<PictureCardSkeleton />}
      empty={t.text("no_events")}
    />
  );
}

export function StarredEvents() {
  const { t } = useLang("events");
  const { navigation } = useScreen();
  const pages = useStarredEvents();
  const { data } = pages;
  const open = useCallback(
    ({ id }: Event) => navigation?.navigate("Event", { id, among: data?.map((event) => event.id) }),
    [navigation, data],
  );
  return (
    <PagedList
      pages={pages}
      renderItem={({ item }) => <EventCard event={item} day={firstDayOf(item)} onOpen={open} />}
      skeleton={<PictureCardSkeleton />}
      empty={t.text("no_fav_events")}
    />
  );
}

interface CardProps {
  event: Event;
  day?: string;
  onOpen: (event: Event) => void;
}

/** A `memo`, so that a new page doesn't draw all earlier cards anew. */
const EventCard = memo(function EventCard({ event, day, onOpen }: CardProps) {
  const { t, tf } = useLang("events");
  const title = tf(event, "title") ?? "";
  const time = timeOf(event, t);
  return (
    <PictureCard
      image={event.image}
      onPress={() => onOpen(event)}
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
});

const styles = StyleSheet.create({
  white: { color: "#ffffff" },
  time: { flexDirection: "row", alignItems: "center", gap: 6, paddingHorizontal: 12 },
  clock: { width: 18, height: 18 },
  title: { marginRight: 30 },
  arrow: { position: "absolute", right: 12, bottom: 18, width: 20, height: 20 },
});
