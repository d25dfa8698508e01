import { useState } from "react";
import { StyleSheet } from "react-native";
import { useLang } from "@/services/context";
import { compareTexts } from "@/services/values";
import { Awaited } from "@/ui/answer/awaited";
import { NothingCame } from "@/ui/answer/nothing-came";
import { today } from "@/ui/calendar";
import { Modes } from "@/ui/modes";
import { screen } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import {
  EmptyList,
  type Homework,
  homework,
  newestFirst,
  PupilList,
  StudentMenu,
  useRegister,
} from "../pupil";
import { useDayChoice, useUnfolded } from "./choices";
import { FoldingCalendar } from "./folding-calendar";
import { HomeworkCard } from "./homework-card";

/** The pupil's homework by its due date. */
export default screen("StudentHomework", () => (
  <StudentMenu current="homework" scrollsItself>
    <Homeworks />
  </StudentMenu>
));

function Homeworks() {
  const answer = useRegister(homework);
  return (
    <Awaited answer={answer}>
      {(all) =>
        Array.isArray(all) ? (
          <Views homeworks={all} />
        ) : (
          <NothingCame text={all.errorMessage} onRetry={answer.refetch} />
        )
      }
    </Awaited>
  );
}

function Views({ homeworks }: { homeworks: readonly Homework[] }) {
  const { t } = useLang("edziennik");
  const [mode, setMode] = useState<"list" | "calendar">("list");
  const choice = useDayChoice();
  const { isOpen, toggle } = useUnfolded();
  const now = today();
  // What comes next is at the top: by spring, what is past fills many screens.
  const ahead = homeworks
    .filter(({ due }) => due >= now)
    .sort((one, other) => compareTexts(one.due, other.due));
  const past = newestFirst(
    homeworks.filter(({ due }) => due < now),
    ({ due }) => due,
  );
  const shown = mode === "list" ? [...ahead, ...past] : homeworks.filter(({ due }) => due === choice.day);
  return (
    <PupilList
      data={shown}
      keyExtractor={({ id }) => String(id)}
      extraData={isOpen}
      renderItem={({ item }) => (
        <HomeworkCard homework={item} isOpen={isOpen(item.id)} onToggle={() => toggle(item.id)} />
      )}
      contentContainerStyle={[sharedStyles.page, styles.page]}
      ListHeaderComponent={
        <>
          <Modes
            modes={[
              { key: "list", title: t.text("list") },
              { key: "calendar", title: t.text("calendar") },
            ]}
            chosen={mode}
            onChoose={setMode}
          />
          {mode === "calendar" && (
            <FoldingCalendar
              choice={choice}
              marked={homeworks.map(({ due }) => due)}
              meaning={t.text("menu.homework")}
            />
          )}
        </>
      }
      ListEmptyComponent={<EmptyList text={t.text(mode === "list" ? "no_tasks" : "no_tasks_on_a_day")} />}
    />
  );
}

const styles = StyleSheet.create({ page: { paddingBottom: 40 } });
