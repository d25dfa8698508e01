import { useState } from "react";
import { useCurrentTheme } from "@/services/context";
import { type DayMark, MonthCalendar } from "../calendar";
import { DayChooser } from "../calendar/day-chooser";
import { State } from "./state";

export function Calendars() {
  const { shapes } = useCurrentTheme().themeStyles;
  const [chosen, setChosen] = useState("2026-02-12");
  const [inRow, setInRow] = useState("2026-06-12");
  const marks: Record<string, DayMark> = {
    "2026-02-03": { fill: shapes.calendarBlueColor, label: "Usprawiedliwiona" },
    "2026-02-04": { fill: shapes.calendarRedColor, label: "Nieusprawiedliwiona" },
    "2026-02-05": { fill: shapes.calendarWhiteColor },
    "2026-02-06": { disabled: true },
    "2026-02-07": { fill: shapes.calendarRedColor, disabled: true },
    "2026-02-20": { fill: "#eb60ff" },
  };
  return (
    <>
      <State name="with marks, and days that can't be chosen">
        <MonthCalendar start={chosen} chosen={chosen} markOf={(day) => marks[day]} onDay={setChosen} />
      </State>
      <State name="this month, to look at">
        <MonthCalendar />
      </State>
      <State name="a row of days, which unfolds to the month">
        <DayChooser chosen={inRow} onChoose={setInRow} />
      </State>
    </>
  );
}
