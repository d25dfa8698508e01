import { useState } from "react";
import { View } from "react-native";
import { useLang } from "@/services/context";
import { type Id, isSameId } from "@/services/values";
import { Awaited } from "@/ui/answer/awaited";
import { AppButton } from "@/ui/button/app-button";
import { Modes } from "@/ui/modes";
import { useOpened } from "@/ui/pages";
import { screen } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import { type Absence, absences, CardBones, PupilPage, StudentMenu, useRegister } from "../pupil";
import { AbsenceCard, ON_COLOUR } from "./absences/absence-card";
import { asShown, stateOf } from "./absences/attendance";
import { DayList } from "./absences/day-list";
import { ExcuseDay, ExcuseLesson } from "./absences/excuse";
import { useCanExcuse } from "./absences/may-excuse";
import { AbsencesOfDay, AbsencesOfMonth, AbsencesOfWeek } from "./absences/periods";
import { useDayChoice, useWeekChoice } from "./choices";

/** Absences and late arrivals, with the parents' excuses. */
export default screen("StudentAbsences", () => (
  <StudentMenu current="absences">
    <View style={sharedStyles.page}>
      <Absences />
    </View>
  </StudentMenu>
));

const Absences = () => (
  <Awaited answer={useRegister(absences)} waiting={<CardBones />}>
    {(all) => <Views absences={asShown(all)} />}
  </Awaited>
);

const modes = ["list", "day", "week", "month"] as const;

function Views({ absences }: { absences: Absence[] }) {
  const { t } = useLang("edziennik");
  const [mode, setMode] = useState<(typeof modes)[number]>("list");
  const day = useDayChoice();
  const week = useWeekChoice(absences, ({ date }) => date);
  const [opened, onOpen] = useState<Id>();
  const { open } = useOpened();
  const renderCard = (absence: Absence) => (
    <OwnCard key={absence.id} absence={absence} onExcuse={() => open(<Excuse lesson={absence} />)} />
  );
  return (
    <>
      <Modes modes={modes.map((key) => ({ key, title: t.text(key) }))} chosen={mode} onChoose={setMode} />
      {mode === "list" && (
        <DayList
          {...{ absences, opened, onOpen, renderCard }}
          onExcuse={(chosen) => open(<Excuse day={chosen} />)}
        />
      )}
      {mode === "day" && <AbsencesOfDay {...{ absences, renderCard }} choice={day} />}
      {mode === "week" && <AbsencesOfWeek {...{ opened, onOpen, renderCard }} choice={week} />}
      {mode === "month" && <AbsencesOfMonth {...{ absences, renderCard }} choice={day} />}
    </>
  );
}

/** The form that excuses a single lesson, or lessons of a day. */
function Excuse({ lesson, day = "" }: { lesson?: Absence; day?: string }) {
  const { back } = useOpened();
  const all = asShown(useRegister(absences).data ?? []);
  return (
    <PupilPage>
      <View style={sharedStyles.page}>
        {lesson ? (
          <ExcuseLesson absence={all.find(({ id }) => isSameId(id, lesson.id)) ?? lesson} onClose={back} />
        ) : (
          <ExcuseDay day={day} absences={all} onClose={back} />
        )}
      </View>
    </PupilPage>
  );
}

/** An absence, with a button to excuse it. */
function OwnCard({ absence, onExcuse }: { absence: Absence; onExcuse: () => void }) {
  const { t } = useLang("edziennik");
  const mayExcuse = useCanExcuse() && ["unexcused", "waiting"].includes(stateOf(absence));
  return (
    <AbsenceCard absence={absence}>
      {mayExcuse && (
        <AppButton
          mode="framed"
          text={t.text("to_judge")}
          innerStyle={{ borderColor: ON_COLOUR }}
          customTextStyle={{ color: ON_COLOUR }}
          onPress={onExcuse}
        />
      )}
    </AbsenceCard>
  );
}
