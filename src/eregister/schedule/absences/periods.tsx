import type { ReactNode } from "react";
import { useLang } from "@/services/context";
import type { Id } from "@/services/values";
import { type Absence, EmptyList } from "../../pupil";
import type { DayChoice, WeekChoice } from "../choices";
import { FoldingCalendar } from "../folding-calendar";
import { WeekView } from "../week-view";
import { ON_COLOUR } from "./absence-card";
import { colourOf } from "./attendance";

interface Props {
  absences: readonly Absence[];
  choice: DayChoice;
  renderCard: (absence: Absence) => ReactNode;
}

const useMarks = (absences: readonly Absence[]) => ({
  marked: absences.map(({ date }) => date),
  meaning: useLang("edziennik").t.text("menu.absences"),
});

export function AbsencesOfDay({ absences, choice, renderCard }: Props) {
  const found = absences.filter(({ date }) => date === choice.day);
  return (
    <>
      <FoldingCalendar choice={choice} {...useMarks(absences)} />
      <Cards absences={found} renderCard={renderCard} />
    </>
  );
}

export function AbsencesOfMonth({ absences, choice, renderCard }: Props) {
  const month = choice.day.slice(0, 7);
  const found = absences.filter(({ date }) => date.startsWith(month));
  return (
    <>
      <FoldingCalendar choice={choice} {...useMarks(absences)} ofMonths onMonth={choice.choose} />
      <Cards absences={found} renderCard={renderCard} />
    </>
  );
}

function Cards({ absences, renderCard }: Pick<Props, "absences" | "renderCard">) {
  const { t } = useLang("edziennik");
  if (absences.length === 0) return <EmptyList text={t.text("no_absence_on_a_day")} />;
  return absences.map(renderCard);
}

interface WeekProps extends Pick<Props, "renderCard"> {
  choice: WeekChoice<Absence>;
  opened?: Id;
  onOpen: (id: Id) => void;
}

export function AbsencesOfWeek({ choice, opened, onOpen, renderCard }: WeekProps) {
  const { t } = useLang("edziennik");
  if (!choice.monday) return <EmptyList text={t.text("no_absence")} />;
  const entries = choice.rows.map((absence) => ({
    id: absence.id,
    day: absence.date,
    lesson: absence.lessonNo,
    subject: absence.subject,
    state: absence.type,
    style: { backgroundColor: colourOf(absence) },
    color: ON_COLOUR,
  }));
  return (
    <WeekView choice={choice} entries={entries} opened={opened} onOpen={onOpen}>
      {choice.rows.filter(({ id }) => id === opened).map(renderCard)}
    </WeekView>
  );
}
