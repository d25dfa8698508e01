import { useState } from "react";
import { StyleSheet } from "react-native";
import { useLang, withCommonContext } from "@/services/context";
import { Modes } from "@/ui/modes";
import { ScreenBase } from "@/ui/screen";
import {
  compareTimes,
  EmptyList,
  type Homework,
  MissingList,
  PupilList,
  StudentMenu,
  usePupil,
} from "../pupil";
import { useDayChoice, useUnfolded } from "./choices";
import { FoldingCalendar } from "./folding-calendar";
import { HomeworkCard } from "./homework-card";

/** What the pupil has to do at home, and until when. */
class StudentHomework extends ScreenBase {
  static componentName = "StudentHomework";
  backPress = this.leave;

  render() {
    return (
      <StudentMenu current="homework" scrollsItself>
        <Homeworks />
      </StudentMenu>
    );
  }
}

function Homeworks() {
  const { praceDomowe: list } = usePupil().dataset;
  if (Array.isArray(list)) return <Views homeworks={list} />;
  return (
    <MissingList alert="EDUCATION_STUDENT_HOMEWORKS_NETWORK_UKNNOWN_ERROR" refusal={list?.errorMessage} />
  );
}

function Views({ homeworks }: { homeworks: readonly Homework[] }) {
  const { t } = useLang("edziennik");
  const [mode, setMode] = useState<"list" | "calendar">("list");
  const choice = useDayChoice();
  const { isOpen, toggle } = useUnfolded();
  const inOrder = [...homeworks].sort((one, other) => compareTimes(one.termin, other.termin));
  const shown = mode === "list" ? inOrder : inOrder.filter(({ termin }) => termin === choice.day);
  return (
    <PupilList
      data={shown}
      keyExtractor={({ id }) => String(id)}
      extraData={isOpen}
      renderItem={({ item }) => (
        <HomeworkCard homework={item} isOpen={isOpen(item.id)} onToggle={() => toggle(item.id)} />
      )}
      contentContainerStyle={styles.page}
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
              marked={homeworks.map(({ termin }) => termin)}
              meaning={t.text("menu.homework")}
            />
          )}
        </>
      }
      ListEmptyComponent={<EmptyList text={t.text(mode === "list" ? "no_tasks" : "no_tasks_on_a_day")} />}
    />
  );
}

const styles = StyleSheet.create({ page: { paddingTop: 12, paddingBottom: 40, paddingHorizontal: 16 } });

export default withCommonContext(StudentHomework);
