import { useLang } from "@/services/context";
import { notes, Rows, useRegister } from "../pupil";
import { NoteCard } from "./note-card";

export function Notes() {
  const { t } = useLang("edziennik");
  return (
    <Rows answer={useRegister(notes)} empty={t.text("no_recent_warns")}>
      {(note) => <NoteCard key={note.Id} note={note} />}
    </Rows>
  );
}
