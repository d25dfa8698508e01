import { DateTime } from "luxon";
import { useLang } from "@/services/context";
import { ScreenLayout, screen, useOpeningNumber } from "@/ui/screen";
import { EventCalendar } from "./events/event-calendar";

/** The time of an event is that of the city's clocks, written as if it were UTC. */
const dayOf = (date: number | string) => `${DateTime.fromMillis(Number(date), { zone: "utc" }).toISODate()}`;

/** The events in the city, day by day. */
export default screen("Events", ({ date }) => (
  <ScreenLayout title={useLang("events").t.text("title")}>
    <EventCalendar key={useOpeningNumber()} start={date ? dayOf(date) : undefined} />
  </ScreenLayout>
));
