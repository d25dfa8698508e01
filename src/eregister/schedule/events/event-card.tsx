import type { ComponentType } from "react";
import { StyleSheet, View } from "react-native";
import type { TextKey } from "@/i18n";
import { useLang } from "@/services/context";
import { capitalize } from "@/services/text";
import { Text } from "@/ui/text";
import { classTitle, Fact, fullName, hoursOf, useSchoolList } from "../../pupil";
import { TimeBadge } from "../time-badge";
import type { Event, Kind } from "./calendar";
import { between, clock, type DayEvent, type EventProps, lessonsOf } from "./events";
import { TestDetails } from "./test-details";

const red = { backgroundColor: "rgba(97, 66, 71, .5)", borderColor: "#FF3434" };
const blue = { backgroundColor: "rgba(23, 63, 108, .5)", borderColor: "#50A2FF" };
const green = { backgroundColor: "rgba(65, 92, 70, .5)", borderColor: "#B8F5C3" };

const kinds: Record<Kind, { look: typeof red; Details: ComponentType<EventProps> }> = {
  SchoolFreeDays: { look: red, Details: SchoolFreeDay },
  TeacherFreeDays: { look: red, Details: TeacherAway },
  ClassFreeDays: { look: red, Details: ClassAway },
  HomeWorks: { look: blue, Details: TestDetails },
  Substitutions: { look: green, Details: Substitution },
  ParentTeacherConferences: { look: green, Details: Conference },
};

/** An event of the school's calendar. */
export function EventCard({ entry, translated }: { entry: DayEvent } & Omit<EventProps, "event">) {
  const { t } = useLang("edziennik");
  const { look, Details } = kinds[entry.kind];
  return (
    <View style={[styles.card, look]}>
      <Details event={entry.event} translated={translated} />
      {entry.isWholeDay && <TimeBadge text={t.text("whole_day")} />}
    </View>
  );
}

/** From the beginning of one lesson to the end of another. */
function LessonsBadge({ from, to = from }: { from?: number; to?: number }) {
  const { data: units } = useSchoolList("units");
  return <TimeBadge text={between(hoursOf({ units }, from)?.From, hoursOf({ units }, to)?.To)} />;
}

const useSchoolName = () => useSchoolList("units").data?.[0]?.Name ?? "";

function SchoolFreeDay({ event: { Name }, translated }: EventProps) {
  const name = Name && capitalize(translated(Name));
  return <Text kind="strong">{[name, useSchoolName()].filter(Boolean).join(": ")}</Text>;
}

function TeacherAway({ event }: EventProps) {
  const { t } = useLang("edziennik");
  const lessons = lessonsOf(event);
  const name = fullName(event.Teacher);
  return (
    <>
      <Text kind="strong">{`${t.text("student_absence")}:`}</Text>
      {name && <Text kind="strong">{name}</Text>}
      {lessons && <LessonsBadge {...lessons} />}
    </>
  );
}

function ClassAway({ event }: EventProps) {
  const { t } = useLang("edziennik");
  const lessons = lessonsOf(event);
  return (
    <>
      <Text kind="strong">{`${t.text("group_absence")} ${classTitle(event.Class ?? {})} ${useSchoolName()}`}</Text>
      {lessons && <LessonsBadge {...lessons} />}
    </>
  );
}

function substitutionTitle({ IsCancelled, IsShifted }: Event): TextKey<"edziennik"> {
  if (IsCancelled) return "cancelled_lessons";
  return IsShifted ? "changed_lessons" : "replacement_of";
}

function Substitution({ event }: EventProps) {
  const { t } = useLang("edziennik");
  const { LessonNo, Subject, Teacher } = event;
  const isNumbered = LessonNo !== undefined;
  const title = substitutionTitle(event);
  return (
    <>
      <Text kind="strong">{title === "changed_lessons" ? t.text(title) : `${t.text(title)}:`}</Text>
      {Teacher && <Text kind="strong">{fullName(Teacher)}</Text>}
      {Subject?.Name && (
        <Text kind="strong">
          {`${t.text("on_lesson")}: ${isNumbered ? `${LessonNo} (${Subject.Name})` : Subject.Name}`}
        </Text>
      )}
      {isNumbered && <LessonsBadge from={LessonNo} />}
    </>
  );
}

function Conference({ event, translated }: EventProps) {
  const { t } = useLang("edziennik");
  const { Name, Topic, Time, Class, Room } = event;
  const school = useSchoolName();
  return (
    <>
      <Text kind="strong">{t.text("parental_conf")}</Text>
      {Name && <Text kind="body">{capitalize(translated(Name))}</Text>}
      <TimeBadge text={clock(Time)} />
      {Topic && <Fact label={t.text("description")} text={translated(Topic)} />}
      {Class?.Number && Class.Symbol && <Text kind="body">{`${classTitle(Class)} ${school}`}</Text>}
      <Fact label={t.text("room")} text={Room || "-"} />
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, marginBottom: 10, padding: 12, borderWidth: 1, borderRadius: 10 },
});
