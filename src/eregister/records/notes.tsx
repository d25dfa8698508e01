import { StyleSheet } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { Text } from "@/ui/text";
import { MissingList, newestFirst, usePupil } from "../pupil";
import { NoteCard } from "./note-card";

/** All notes about the pupil, the newest first. */
export function Notes() {
  const { t } = useLang("edziennik");
  const { fontColors } = useCurrentTheme().themeStyles;
  const { uwagiLibrus } = usePupil().dataset;
  if (!uwagiLibrus) return <MissingList alert="EDUCATION_STUDENT_WARNS_NETWORK_UKNNOWN_ERROR" />;
  if (uwagiLibrus.length === 0)
    return <Text style={[styles.empty, { color: fontColors.light }]}>{t.text("no_recent_warns")}</Text>;
  return newestFirst(uwagiLibrus, ({ Date: date }) => date).map((note) => (
    <NoteCard key={note.Id} note={note} />
  ));
}

const styles = StyleSheet.create({ empty: { marginVertical: 30, fontSize: 18, textAlign: "center" } });
