import { DateTime } from "luxon";
import { type ReactNode, useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { capitalize } from "@/services/text";
import { Awaited } from "@/ui/answer/awaited";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { Card } from "@/ui/list/card";
import { useTime } from "@/ui/screen/use-time";
import { Text } from "@/ui/text";
import type { PlannedLesson } from "../data/lessons";
import { lessonPlan } from "../data/lists";
import { useRegister } from "../data/use-register";
import { CardBones } from "../parts/card-bones";
import { Fact } from "../parts/fact";
import { SectionTitle } from "../parts/section-title";
import { SubjectBadge } from "../parts/subject-badge";
import { useTimetable } from "../schedule/queries";
import { isCancelled, withReplacements } from "../schedule/timetables";
import { dayAfter, type Timeline, type TimelineLesson, timelineOf } from "./timeline";

/** The current lesson, the next one, and the rest of the day. */
export const Lessons = () => (
  <Awaited answer={useRegister(lessonPlan)} waiting={<Waiting />}>
    {(plan) => <Day plan={plan} />}
  </Awaited>
);

const Waiting = () => (
  <View style={styles.waiting}>
    <CardBones count={2} />
  </View>
);

function Day({ plan }: { plan: readonly PlannedLesson[] }) {
  const { t } = useLang("edziennik");
  const now = useTime(30_000);
  const today = now.toFormat("yyyy-MM-dd");
  // The next day with lessons may be in another month.
  const timetables = [useTimetable(today), useTimetable(dayAfter(plan, today) ?? today)];
  if (timetables.some(({ isLoading }) => isLoading)) return <Waiting />;
  const timetable = Object.assign({}, ...timetables.map(({ data }) => data));
  const held = withReplacements(plan, timetable).filter((lesson) => !isCancelled(timetable, lesson));
  const timeline = timelineOf(held, now);
  const { current, next, later, ofNextDay } = timeline;
  return (
    <>
      {current && (
        <>
          <SectionTitle text={t.text("current_lesson")} />
          <LessonCard lesson={current}>
            <Progress share={current.progress} />
            <Text kind="small" style={styles.left}>{`Zostało ${current.minutesLeft} minut`}</Text>
          </LessonCard>
        </>
      )}
      {next && (
        <>
          <SectionTitle text="Następne zajęcie" />
          <LessonCard lesson={next} />
        </>
      )}
      {later.length + ofNextDay.length > 0 && (
        <>
          <SectionTitle text={t.text("later")} />
          <Later timeline={timeline} />
        </>
      )}
    </>
  );
}

function LessonCard({ lesson, children }: { lesson: TimelineLesson; children?: ReactNode }) {
  const { t } = useLang("edziennik");
  return (
    <Card style={styles.card}>
      <View style={styles.line}>
        <SubjectBadge subject={lesson.subject} />
        <View style={styles.facts}>
          <View style={styles.line}>
            <Text kind="entry">{lesson.time}</Text>
            <Text kind="body">{`${t.text("lesson")} ${lesson.lessonNo}`}</Text>
          </View>
          <View style={styles.line}>
            <Fact label={t.text("teacher")} text={lesson.teacher} />
            <Fact label={t.text("room")} text={lesson.room || ""} />
          </View>
        </View>
      </View>
      {children}
    </Card>
  );
}

function Progress({ share }: { share: number }) {
  const { shapes, buttonColors } = useCurrentTheme().themeStyles;
  return (
    <View style={[styles.track, { backgroundColor: shapes.semitransparentBorder }]}>
      <View style={[styles.done, { width: `${100 * share}%`, backgroundColor: buttonColors.icons }]} />
    </View>
  );
}

/** The width of a tile with its margins. */
const STEP = 70;

function Later({ timeline: { later, nextDay, ofNextDay } }: { timeline: Timeline }) {
  const strip = useRef<ScrollView>(null);
  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    >
      {later.map((lesson) => (
        <LaterLesson key={lesson.id} lesson={lesson} />
      ))}
      {nextDay && (
        <NextDay
          day={nextDay}
          onPress={() => strip.current?.scrollTo({ x: STEP * (later.length + 1), animated: true })}
        />
      )}
      {ofNextDay.map((lesson) => (
        <LaterLesson key={lesson.id} lesson={lesson} />
      ))}
    </ScrollView>
  );
}

function LaterLesson({ lesson }: { lesson: TimelineLesson }) {
  const { t } = useLang("edziennik");
  return (
    <View accessible aria-label={`${lesson.subject}, ${lesson.time}`} style={styles.tile}>
      <Text kind="small" style={styles.small}>{`${t.text("lesson")} ${lesson.lessonNo}`}</Text>
      <SubjectBadge subject={lesson.subject}>
        <Text kind="small" style={styles.hours}>
          {lesson.time.replace("-", "-\n")}
        </Text>
      </SubjectBadge>
    </View>
  );
}

function NextDay({ day, onPress }: { day: string; onPress: () => void }) {
  const { t } = useLang("common");
  const name = t("day_names_0")[DateTime.fromISO(day).weekday % 7];
  return (
    <Pressable role="button" onPress={onPress} style={styles.tile}>
      <Text kind="small" style={styles.small}>
        {`${capitalize(name)}\n${day.replaceAll("-", ".")}`}
      </Text>
      <Icon picture="common/forward" style={styles.arrow} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  waiting: { marginTop: 24 },
  card: { gap: 10, padding: 12 },
  line: { flexDirection: "row", justifyContent: "space-between", gap: 12 },
  facts: { flex: 1, gap: 6 },
  track: { height: 8, borderRadius: 4, overflow: "hidden" },
  done: { height: 8, borderRadius: 4 },
  left: { textAlign: "center" },
  strip: { gap: 10, paddingRight: 10 },
  tile: { width: STEP - 10, justifyContent: "flex-end", gap: 4 },
  small: { fontSize: 11, lineHeight: 15, textAlign: "center" },
  hours: { fontSize: 11, lineHeight: 13, textAlign: "center" },
  arrow: { alignSelf: "center", width: 30, height: 54 },
});
