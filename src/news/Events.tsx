import { DateTime } from "luxon";
import { useLang } from "@/services/context";
import { ScreenLayout, screen, useOpeningNumber } from "@/ui/screen";
import { EventCalendar } from "./events/event-calendar";

/** An event's time is that on the city's clocks, as if it were UTC. */
const dayOf = (date?: number | string) =>
  `${(date ? DateTime.fromMillis(Number(date), { zone: "utc" }) : DateTime.now()).toISODate()}`;

/** What there is to do in the city, day by day. */
export default screen("Events", ({ date }) => (
  <ScreenLayout title={useLang("events").t.text("title")}>
    <EventCalendar key={useOpeningNumber()} start={dayOf(date)} />
  </ScreenLayout>
));
