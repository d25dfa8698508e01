import { ScrollView, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { Awaited } from "@/ui/answer/awaited";
import { AppButton } from "@/ui/button/app-button";
import { MonthCalendar } from "@/ui/calendar";
import { useForm } from "@/ui/form";
import { NotSaved } from "@/ui/not-saved";
import { FocusOnChange } from "@/ui/screen/focus";
import { useScreen } from "@/ui/screen/use-screen";
import { Separator } from "@/ui/separator";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { type Absences, canChange, daysToChange, isAbsent, type Wishes, withTurned } from "./absence-days";
import { report, useAbsences } from "./absences-store";
import type { PageProps } from "./child";

/** The days on which a child is absent. The parent marks days, and then sends all of them together. */
export function KindergardenAbsences({ child }: PageProps) {
  const { t } = useLang("children");
  const form = useForm(`Absences ${child.id}`, { wishes: undefined as Wishes | undefined });
  const { wishes } = form.values;

  const save = async () => {
    const problem = await report(t, child.id, wishes ?? {});
    // Without permission to change absences, the parent can still see them.
    if (!problem || problem.isForbidden) form.end();
    // The message also shows if the parent has left the page, since the kindergarten wasn't informed.
    if (problem) Common.setAlert({ alert: problem.alert });
  };

  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <Text kind="heading" colour="light" style={styles.title}>
        {t.text("absences")}
      </Text>
      <Separator />
      <Awaited answer={useAbsences(child.id)}>
        {(absences) => (
          <Days
            absences={absences}
            wishes={wishes}
            onWishes={(wishes) => form.set({ wishes })}
            onSave={() => void form.send(save)}
            onGiveUp={() => form.end()}
          />
        )}
      </Awaited>
    </ScrollView>
  );
}

interface DaysProps {
  absences: Absences;
  /** Set while the parent is marking days. */
  wishes?: Wishes;
  onWishes: (wishes: Wishes) => void;
  onSave: () => void;
  onGiveUp: () => void;
}

function Days({ absences, wishes, onWishes, onSave, onGiveUp }: DaysProps) {
  const { t } = useLang("children");
  const { setAlert } = useScreen();
  const { shapes } = useCurrentTheme().themeStyles;
  const notSaved = t.text("not_saved", "common");
  const kinds = {
    judged: { fill: shapes.calendarBlueColor, label: t.text("absence_judged") },
    unjudged: { fill: shapes.calendarRedColor, label: t.text("absence_unjudged") },
    wanted: { fill: shapes.calendarWhiteColor, label: `${t.text("absences")}, ${notSaved}` },
    takenBack: { label: notSaved },
  };
  const kindOf = (day: string) => {
    const hasReason = absences.reported.get(day);
    if (!isAbsent(absences, wishes ?? {}, day)) return hasReason === undefined ? undefined : kinds.takenBack;
    return hasReason === undefined ? kinds.wanted : hasReason ? kinds.judged : kinds.unjudged;
  };
  const turn = (day: string) => wishes && onWishes(withTurned(absences, wishes, day));
  const askToSave = () =>
    setAlert({
      alertTitle: t.text("KINDERGARDEN_ABSENCE_SAVE_QUESTION_TITLE", "alerts"),
      question: t.text("KINDERGARDEN_ABSENCE_SAVE_QUESTION", "alerts"),
      questionMode: 1,
      onAlertOK: onSave,
    });
  return (
    <View style={[styles.days, LayoutStyles.get().fieldsContainer]}>
      <FocusOnChange of={Boolean(wishes)} />
      <NotSaved when={daysToChange(absences, wishes ?? {}).length > 0} />
      <MonthCalendar
        markOf={(day) => ({ ...kindOf(day), disabled: !canChange(absences, day) })}
        onDay={wishes && turn}
      />
      <View style={styles.legend}>
        {[kinds.judged, kinds.unjudged].map(({ fill, label }) => (
          <View key={label} style={styles.kind}>
            <View style={[styles.disc, { backgroundColor: fill }]} />
            <Text kind="small">{label}</Text>
          </View>
        ))}
      </View>
      {wishes ? (
        <View>
          <AppButton text={t.text("save1", "common")} onPress={askToSave} />
          <AppButton mode="framed" text={t.text("cancel", "common").toUpperCase()} onPress={onGiveUp} />
        </View>
      ) : (
        <AppButton
          key="edit"
          mode="framed"
          text={t.text("add_remove_absence")}
          onPress={() => onWishes({})}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { paddingVertical: 15, textAlign: "center" },
  days: { gap: 15, paddingVertical: 15 },
  legend: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", gap: 10 },
  kind: { flexDirection: "row", alignItems: "center", gap: 10 },
  disc: { width: 20, height: 20, borderRadius: 10 },
});
