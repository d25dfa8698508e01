import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { Card } from "@/ui/list/card";
import { Text } from "@/ui/text";
import { Fact, fullName, type Note, shownDate } from "../pupil";

/** A teacher's note, with praise or blame. */
export function NoteCard({ note }: { note: Note }) {
  const { t, tf } = useLang("edziennik");
  const { Positive } = note;
  const isPraise = Positive !== undefined && Positive > 0;
  const teacher = fullName(note.Teacher);
  const { CategoryName } = note.Category || {};
  return (
    <Card style={styles.card}>
      <View style={styles.line}>
        <Text kind="strong" colour={isPraise ? "green" : "red"}>
          {Positive === undefined ? "" : t.text(isPraise ? "warn_positive" : "warn_negative")}
        </Text>
        <Text kind="small">{shownDate(note.Date)}</Text>
      </View>
      <Fact label={t.text("contents")} text={tf(note, "Text") ?? ""} />
      <View style={styles.line}>
        {teacher && <Fact label={t.text("added_by")} text={teacher} />}
        <Fact label={t.text("category")} text={CategoryName || "-"} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, marginBottom: 12, padding: 14 },
  line: { flexDirection: "row", justifyContent: "space-between", gap: 16 },
});
