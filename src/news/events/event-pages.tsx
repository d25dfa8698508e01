import { Common } from "@/common";
import type { RouteParameters } from "@/services/routes";
import { type PagerItem, PagesOfList, PostPage, PostPages } from "../articles/post-pages";
import type { Event } from "./event";
import { EventView } from "./event-view";
import { type Choice, useEvent, useEventsOn } from "./queries";

const draw = (item: PagerItem) => <EventPage item={item} />;

/** An event, with the others of the list from which it was opened. */
export function EventPages({ opening }: { opening: RouteParameters<"Event"> }) {
  const { id, among = [id] } = opening;
  const first = String(id);
  if (!("day" in among)) return <PostPages ids={among.map(String)} first={first} draw={draw} />;
  return <EventsOfDay choice={among} first={first} />;
}

const EventsOfDay = ({ choice, first }: { choice: Choice; first: string }) => (
  <PagesOfList list={useEventsOn(choice)} first={first} draw={draw} />
);

const noteOpening = ({ id, title }: Event) => Common.logEvent("Event Open", { id, name: title });

function EventPage({ item }: { item: PagerItem }) {
  const answer = useEvent({ id: item.id, isAhead: !item.isOnShow });
  return (
    <PostPage item={item} answer={answer} onSeen={noteOpening}>
      {(event) => <EventView event={event} isOnShow={item.isOnShow} />}
    </PostPage>
  );
}
