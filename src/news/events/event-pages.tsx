import { Common } from "@/common";
import type { RouteParameters } from "@/services/routes";
import { PagesOfList, type Place, PostPage, PostPages } from "../articles/post-pages";
import type { Event } from "./event";
import { EventView } from "./event-view";
import { type Choice, useEvent, useEventsOn } from "./queries";

const draw = (place: Place) => <EventPage place={place} />;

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

function EventPage({ place }: { place: Place }) {
  const answer = useEvent({ id: place.id, isAhead: !place.isOnShow });
  return (
    <PostPage place={place} answer={answer} onSeen={noteOpening}>
      {(event) => <EventView event={event} isOnShow={place.isOnShow} />}
    </PostPage>
  );
}
