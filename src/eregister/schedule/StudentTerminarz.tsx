import { StyleSheet, View } from "react-native";
import { useLang, withCommonContext } from "@/services/context";
import { firstDay } from "@/ui/calendar";
import { NothingCame } from "@/ui/nothing-came";
import { ScreenBase } from "@/ui/screen";
import { EmptyList, hoursOf, MissingList, StudentMenu, usePupil } from "../pupil";
import { CardBones } from "./card-bones";
import { type DayChoice, useDayChoice } from "./choices";
import { namesAllEvents } from "./events/calendar";
import { EventCard } from "./events/event-card";
import { daysWithEvents, eventsOn } from "./events/events";
import { useEventTexts } from "./events/texts";
import { FoldingCalendar } from "./folding-calendar";
import { NO_EVENTS, useEvents } from "./queries";

/** What happens at school: tests, free days, changed lessons, parents' evenings. */
class StudentTerminarz extends ScreenBase {
  static componentName = "StudentTerminarz";
  backPress = this.leave;

  render() {
    return (
      <StudentMenu current="tasks">
        <View style={styles.page}>
          <Calendar />
        </View>
      </StudentMenu>
    );
  }
}

function Calendar() {
  const { t } = useLang("edziennik");
  const choice = useDayChoice();
  const { data: month } = useEvents(choice.day);
  return (
    <>
      <FoldingCalendar
        choice={choice}
        start={choice.day}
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
  const { dataset } = usePupil();
  const { data: month, isLoading, alert, refetch } = useEvents(day);
  const translated = useEventTexts(month);
  if (isLoading) return <CardBones />;
  if (month === undefined) return alert && <NothingCame text={alert} onRetry={refetch} />;
  const events = month ? eventsOn(month, day, (lesson) => hoursOf(dataset.common, lesson)?.From) : [];
  const missing = namesAllEvents(dataset) ? (
    month?.isPartial && <NothingCame text={t.text(NO_EVENTS, "alerts")} onRetry={refetch} />
  ) : (
    <MissingList alert={NO_EVENTS} />
  );
  return (
    <>
      {events.map((entry) => (
        <EventCard key={`${entry.kind} ${entry.event.Id}`} entry={entry} translated={translated} />
      ))}
      {missing || (events.length === 0 && <EmptyList text={t.text("no_events_on_a_day")} />)}
    </>
  );
}

const styles = StyleSheet.create({ page: { paddingTop: 12, paddingHorizontal: 16 } });

export default withCommonContext(StudentTerminarz);
