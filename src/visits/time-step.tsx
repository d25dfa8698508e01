import type { DateTime } from "luxon";
import { ScrollView, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { NothingCame } from "@/ui/answer/nothing-came";
import { SkeletonBones } from "@/ui/answer/skeleton";
import { Pressable } from "@/ui/button/pressable";
import { CHOSEN, DayFace } from "@/ui/calendar/day-face";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { dayText, type HourState, hasSaturdays, hoursOf } from "./choice";
import { useDays } from "./queries";
import type { VisitDay } from "./records";
import { StepPage, type StepProps } from "./step-page";
import { firstOffered, isBeforeOpening, openWeek } from "./week";

/** Chooses a day of the open week, and one of its free hours. */
export function TimeStep({ form, now }: StepProps) {
  const { t } = useLang("reservation");
  const { setAlert } = useScreen();
  const choice = form.values;
  const withSaturdays = hasSaturdays(choice);
  const week = openWeek(now, withSaturdays);
  const first = firstOffered(now, withSaturdays);
  // A day may be over, or the next week may open, while the page is on show.
  const isOffered = week.some(({ day, isOver }) => !isOver && choice.day && +day === +choice.day);
  const { day = first, hour: chosen } = isOffered ? choice : {};

  const { record, alert, refetch } = useDay(choice.matter?.id ?? "", first, day);
  const hours = record && hoursOf(record, isBeforeOpening(now));
  const goOn = () => {
    if (!hours) return refetch();
    const isFree = hours.some(({ hour, state }) => hour === chosen && state === "free");
    if (isFree) form.go("summary");
    else setAlert({ alert: t.text("RESERVATION_HOUR_ERROR", "alerts") });
  };
  return (
    <StepPage
      above={
        <Week days={week} chosen={day} onChoose={(other) => form.set({ day: other, hour: undefined })} />
      }
      onBack={form.back}
      onNext={goOn}
    >
      {hours?.length === 0 ? (
        <Text kind="body">{t.text("no_hours")}</Text>
      ) : hours ? (
        <Hours hours={hours} chosen={chosen} onChoose={(hour) => form.set({ day, hour })} />
      ) : alert ? (
        <NothingCame text={alert} onRetry={refetch} />
      ) : (
        <View style={styles.hours}>
          <SkeletonBones count={21} style={styles.bone} />
        </View>
      )}
      <Legend />
    </StepPage>
  );
}

/**
 * The record of a day. The city lists whole months, and the week may reach into the next one. A day that neither
 * month lists has no hours, since the office is closed.
 */
function useDay(matterId: string, first: DateTime, day: DateTime) {
  const ofWeek = useDays(matterId, first);
  const ofDay = useDays(matterId, day);
  const find = (days: VisitDay[] | undefined) => days?.find((one) => one.day === dayText(day));
  const none = ofWeek.data && ofDay.data && { day: dayText(day), time_table: {} };
  const record = find(ofWeek.data) ?? find(ofDay.data) ?? none;
  const refetch = () => Promise.all([ofWeek.refetch(), ofDay.refetch()]);
  return { record, alert: ofDay.alert ?? ofWeek.alert, refetch };
}

interface WeekProps {
  days: ReturnType<typeof openWeek>;
  chosen: DateTime;
  onChoose: (day: DateTime) => void;
}

function Week({ days, chosen, onChoose }: WeekProps) {
  const { t } = useLang("common");
  const width = Common.scaleWidth / days.length - 2;
  return (
    <View style={styles.week}>
      <Text kind="heading" colour="light" style={styles.month}>
        {`${t("month_names")[chosen.month - 1]?.toUpperCase()} ${chosen.year}`}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} role="radiogroup">
        {days.map(({ day, isOver }) => {
          const isChosen = +day === +chosen;
          return (
            <Pressable
              key={+day}
              role="radio"
              aria-checked={isChosen}
              disabled={isOver}
              onPress={() => onChoose(day)}
              style={[styles.day, { width }, isOver && styles.over]}
            >
              <DayFace weekday={day.weekday} day={day.day} isChosen={isChosen} />
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const colours = {
  free: "reservationGreenColor",
  taken: "reservationRedColor",
  unavailable: "reservationGrayColor",
} as const satisfies Record<HourState, string>;

interface HoursProps {
  hours: ReturnType<typeof hoursOf>;
  chosen?: string;
  onChoose: (hour: string) => void;
}

function Hours({ hours, chosen, onChoose }: HoursProps) {
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <View style={styles.hours} role="radiogroup">
      {hours.map(({ hour, state }) => {
        const isChosen = state === "free" && hour === chosen;
        const colour = isChosen ? CHOSEN.ground : shapes[colours[state]];
        return (
          <Pressable
            key={hour}
            role="radio"
            aria-checked={isChosen}
            disabled={state !== "free"}
            onPress={() => onChoose(hour)}
            style={[styles.hour, { borderColor: colour }, isChosen && { backgroundColor: colour }]}
          >
            <Text
              kind={state === "free" ? "strong" : "body"}
              style={isChosen ? styles.chosen : state !== "free" && [styles.gone, { color: colour }]}
            >
              {hour}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

/** What the colours mean. Screen readers say of each hour whether it can be chosen. */
function Legend() {
  const { t } = useLang("reservation");
  const { shapes } = useCurrentTheme().themeStyles;
  return (["taken", "free"] as const).map((state) => (
    <View key={state} style={styles.legend} aria-hidden>
      <View style={[styles.box, { borderColor: shapes[colours[state]] }]} />
      <Text kind="small">{t.text(state === "free" ? "time_available" : "time_unavailable")}</Text>
    </View>
  ));
}

const styles = StyleSheet.create({
  week: { paddingTop: 15 },
  month: { marginBottom: 10, textAlign: "center" },
  day: { marginHorizontal: 1 },
  over: { opacity: 0.25 },
  hours: { flexDirection: "row", flexWrap: "wrap", columnGap: "3.5%", rowGap: 10 },
  hour: {
    width: "31%",
    minHeight: 44,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 10,
  },
  chosen: { color: CHOSEN.text },
  gone: { textDecorationLine: "line-through" },
  bone: { width: "31%", height: 44, borderRadius: 10 },
  legend: { flexDirection: "row", alignItems: "center", gap: 10 },
  box: { width: 24, height: 16, borderWidth: 1, borderRadius: 4 },
});
