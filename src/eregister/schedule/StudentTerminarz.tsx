import { View } from "react-native";
import { useLang } from "@/services/context";
import { NothingCame } from "@/ui/answer/nothing-came";
import { firstDay } from "@/ui/calendar";
import { screen } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import { CardBones, EmptyList, hoursOf, StudentMenu, useSchoolList } from "../pupil";
import { type DayChoice, useDayChoice } from "./choices";
import { EventCard } from "./events/event-card";
import { daysWithEvents, eventsOn } from "./events/events";
import { useEventTexts } from "./events/texts";
import { FoldingCalendar } from "./folding-calendar";
import { NO_EVENTS, useEvents } from "./queries";

/** The school's calendar: tests, free days, changed lessons, parents' evenings. */
export default screen("StudentTerminarz", () => (
  <StudentMenu current="tasks">
    <View style={sharedStyles.page}>
      <Calendar />
    </View>
  </StudentMenu>
));

function Calendar() {
  const { t } = useLang("edziennik");
  const choice = useDayChoice();
  const { data: month } = useEvents(choice.day);
  return (
    <>
      <FoldingCalendar
        choice={choice}
        onMonth={choice.choose}
        marked={month ? daysWithEvents(month, firstDay(choice.day)) : []}
        meaning={t.text("menu.schedule")}
      />
      <Events choice={choice} />
    </>
  );
}

function Events({ choice: { day } }: { choice: DayChoice }) {
  const { t } = useLang("edziennik");
  const { data: units } = useSchoolList("units");
  const { data: month, isLoading, alert, refetch } = useEvents(day);
  const translated = useEventTexts(month);
  if (isLoading) return <CardBones />;
  if (month === undefined) return alert && <NothingCame text={alert} onRetry={refetch} />;
  const events = month ? eventsOn(month, day, (lesson) => hoursOf({ units }, lesson)?.From) : [];
  return (
    <>
      {events.map((entry) => (
        <EventCard key={`${entry.kind} ${entry.event.Id}`} entry={entry} translated={translated} />
      ))}
      {month?.isPartial ? (
        <NothingCame text={t.text(NO_EVENTS, "alerts")} onRetry={refetch} />
      ) : (
        events.length === 0 && <EmptyList text={t.text("no_events_on_a_day")} />
      )}
    </>
  );
}
