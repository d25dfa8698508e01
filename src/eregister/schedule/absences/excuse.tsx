import { DateTime } from "luxon";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useLang } from "@/services/context";
import { capitalize, isSameText } from "@/services/text";
import type { Id } from "@/services/values";
import { AppButton } from "@/ui/button/app-button";
import { useForm } from "@/ui/form";
import { RestingForm } from "@/ui/form/resting-form";
import { useDelivery } from "@/ui/form/use-delivery";
import { FocusOnChange } from "@/ui/screen/focus";
import { useBack, useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";
import {
  type Absence,
  absences,
  askRegister,
  renewList,
  shownDate,
  usePupil,
  withTimeout,
} from "../../pupil";
import { AbsenceCard } from "./absence-card";
import { daysWith, isExcusable, stateOf, withExcuse } from "./attendance";
import { isAccepted, tryJustifyAbsences } from "./justifications";
import { LessonPicker } from "./lesson-picker";

const SHORTEST = 20;

/** The form of an excuse. Each lesson and each day has its own, which keeps the parent's text. */
function useExcuse(about: Id) {
  const { profile } = usePupil();
  return useForm(`Excuse ${profile.Id} ${about}`, { text: "", checked: [] as readonly Id[] });
}

interface FormProps {
  form: ReturnType<typeof useExcuse>;
  onClose: () => void;
  title: string;
  date: string;
  /** The lessons to excuse. */
  missed: readonly Absence[];
  /** What is being excused. */
  children: ReactNode;
}

function ExcuseForm({ title, date, missed, children, form, onClose }: FormProps) {
  const { t } = useLang("edziennik");
  const { setAlert } = useScreen();
  const pupil = usePupil();
  const { client } = pupil;
  const thanks = t.text("absence_judgement_sent");
  useBack(onClose);

  const lessons = missed.map(({ lessonNo }) => lessonNo);
  const hasText = ({ justifyComment }: Absence) =>
    justifyComment !== false && isSameText(form.values.text, justifyComment);
  /** `awaited` are the lessons that didn't have this text before. */
  const find = async (_: unknown, awaited: typeof lessons) => {
    const known = await withTimeout(askRegister(pupil, absences));
    const now = known?.filter((one) => one.date === date && awaited.includes(one.lessonNo));
    if (!now?.length) return;
    // Another parent or the school may have excused them meanwhile: then this one can't be seen.
    return now.every(hasText) || (now.some((one) => stateOf(one) === "unexcused") ? null : undefined);
  };
  const onDone = () => {
    const { text } = form.values;
    form.end(thanks);
    renewList(client, absences, (known) => withExcuse(known, { date, lessons }, text));
  };
  const deliver = useDelivery(form, { find, onDone });
  const send = async () => {
    if (lessons.length === 0) return setAlert({ alert: t.text("should_set_at_least_one_absence") });
    const { text } = form.values;
    const isShort = text.length < SHORTEST;
    if (form.showErrors({ text: isShort && t.text("absence_content_min_20_symbols") })) return;
    const problem = await deliver({
      clue: missed.filter((absence) => !hasText(absence)).map(({ lessonNo }) => lessonNo),
      send: () => tryJustifyAbsences(client, { date, lessons }, text),
      alerts: ["EDUCATION_JUSTIFICATION_SEND_ERROR"],
      read: isAccepted,
    });
    if (!problem) return;
    // An excuse may have arrived: then the absences show it.
    renewList(client, absences);
    Common.setAlert({ alert: problem.alert });
  };

  const back = <AppButton mode="framed" text={t.text("return")} onPress={onClose} style={styles.button} />;
  return (
    <View style={styles.form}>
      <Text kind="title">{title}</Text>
      <FocusOnChange of={form.hasEnded} />
      {form.hasEnded ? (
        <>
          <Text kind="entry" role="status" style={styles.sent}>
            {thanks}
          </Text>
          <View style={styles.buttons}>{back}</View>
        </>
      ) : (
        <RestingForm isInPage form={form}>
          {children}
          <TextField
            {...form.field("text")}
            placeholder={`${t.text("judgement_content")} *`}
            multiline
            multilineHeight={120}
          />
          <View style={styles.buttons}>
            {back}
            <AppButton
              text={t.text("send")}
              loading={form.isSending}
              onPress={() => form.send(send)}
              style={styles.button}
            />
          </View>
        </RestingForm>
      )}
    </View>
  );
}

/** Excuses one lesson. */
export function ExcuseLesson({ absence, onClose }: { absence: Absence; onClose: () => void }) {
  const { t } = useLang("edziennik");
  return (
    <ExcuseForm
      form={useExcuse(absence.id)}
      onClose={onClose}
      title={t.text("e_judgement")}
      date={absence.date}
      missed={[absence]}
    >
      <AbsenceCard absence={absence} />
    </ExcuseForm>
  );
}

interface DayProps {
  day: string;
  absences: readonly Absence[];
  onClose: () => void;
}

/** Excuses several lessons of a day. */
export function ExcuseDay({ day, absences, onClose }: DayProps) {
  const { t } = useLang("common");
  const form = useExcuse(day);
  const [missed] = daysWith(absences.filter(({ date }) => date === day));
  const ofDay = missed?.absences ?? [];
  const chosen = ofDay.filter((absence) => isExcusable(absence) && form.values.checked.includes(absence.id));
  const weekday = t("day_names_0")[DateTime.fromISO(day).weekday % 7];
  return (
    <ExcuseForm
      form={form}
      onClose={onClose}
      title={`${capitalize(weekday)}, ${shownDate(day)}`}
      date={day}
      missed={chosen}
    >
      <LessonPicker
        absences={ofDay}
        chosen={chosen}
        onChange={(lessons) => !form.isResting && form.set({ checked: lessons.map(({ id }) => id) })}
      />
    </ExcuseForm>
  );
}

const styles = StyleSheet.create({
  form: { gap: 10 },
  sent: { marginVertical: 40, textAlign: "center" },
  buttons: { flexDirection: "row", gap: 12 },
  button: { flex: 1, width: "auto" },
});
