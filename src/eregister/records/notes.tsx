import { useLang } from "@/services/context";
import { EmptyList, MissingList, newestFirst, usePupil } from "../pupil";
import { NoteCard } from "./note-card";

/** All notes about the pupil, the newest first. */
export function Notes() {
  const { t } = useLang("edziennik");
  const { uwagiLibrus } = usePupil().dataset;
  if (!uwagiLibrus) return <MissingList alert="EDUCATION_STUDENT_WARNS_NETWORK_UKNNOWN_ERROR" />;
  if (uwagiLibrus.length === 0) return <EmptyList text={t.text("no_recent_warns")} />;
  return newestFirst(uwagiLibrus, ({ Date: date }) => date).map((note) => (
    <NoteCard key={note.Id} note={note} />
  ));
}
