import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { safeTrim, truncate } from "@/services/text";
import { Pressable } from "@/ui/button/pressable";
import { Card } from "@/ui/list/card";
import {
  Fact,
  fullName,
  type Homework,
  markupOf,
  SchoolText,
  SubjectBadge,
  shownDate,
  useFileOpener,
} from "../pupil";
import { LinkButton } from "./link-button";

interface Props {
  homework: Homework;
  isOpen: boolean;
  onToggle: () => void;
}

/** Homework. Unfolded, it shows the full text and the files. */
export function HomeworkCard({ homework, isOpen, onToggle }: Props) {
  const { t, tf } = useLang("edziennik");
  const openFile = useFileOpener();
  const { category, subject, due, date, completedAt, className, files } = homework;
  const contents = safeTrim(tf(homework, "text"));
  const topic = safeTrim(tf(homework, "topic"));
  const teacher = fullName(homework.teacher);
  return (
    <Card style={styles.card}>
      <Pressable role="button" aria-expanded={isOpen} onPress={onToggle} style={styles.texts}>
        <View style={styles.line}>
          <SubjectBadge subject={subject} />
          <View style={styles.facts}>
            {category !== "-" && <Fact label={t.text("category")} text={category} />}
            <View style={styles.columns}>
              <View style={styles.column}>
                <Fact label={t.text("to_do_before")} text={shownDate(due)} />
                <Fact label={t.text("execution_date")} text={shownDate(completedAt)} />
              </View>
              <View style={styles.column}>
                <Fact label={t.text("date_add")} text={shownDate(date)} />
                <Fact label={t.text("group1")} text={className} />
              </View>
            </View>
          </View>
        </View>
        {topic !== "" && <Fact label={t.text("topic")} text={topic} />}
      </Pressable>
      {isOpen && (
        // Outside the button, since teachers write links here.
        <View style={styles.contents}>
          <Fact label={t.text("task_contents")}>
            <SchoolText html={markupOf(contents || "-")} />
          </Fact>
          {teacher !== "" && <Fact label={t.text("added_by1")} text={teacher} />}
        </View>
      )}
      {isOpen &&
        files.map(({ Name, Url }) => (
          <LinkButton
            key={Url}
            icon="common/attachment"
            text={shortName(Name || "-")}
            onPress={() => openFile(Url)}
          />
        ))}
    </Card>
  );
}

const LONGEST_NAME = 20;

/** Shortens a name in the middle, so that the file's extension stays. */
function shortName(name: string): string {
  const dot = name.lastIndexOf(".");
  return dot < 0 ? name : `${truncate(name.slice(0, dot), LONGEST_NAME)} ${name.slice(dot)}`;
}

const styles = StyleSheet.create({
  card: { marginBottom: 10, padding: 12 },
  texts: { gap: 8 },
  contents: { gap: 8, marginTop: 8 },
  line: { flexDirection: "row", gap: 12 },
  facts: { flex: 1, gap: 8 },
  columns: { flexDirection: "row", flexWrap: "wrap", gap: 12 },
  // As wide as a date: on a narrow screen, the columns stand below each other.
  column: { flex: 1, minWidth: 92, gap: 8 },
});
