import { useQuery } from "@tanstack/react-query";
import { secureStorage } from "@/platform/storage";
import { answers } from "@/services/answers";
import { id, list } from "@/services/replies";
import { type Id, isSameId, listIn } from "@/services/values";

const STORED = "EDUCATION.readAnnouncements";
const queryKey = ["register", "read announcements"];

const readMarks = async () => list(id)(listIn(await secureStorage.get(STORED)), []);

/** Whether an announcement was opened on this phone. While that is loading, all count as read. */
export function useReadMarks() {
  const { data } = useQuery({ queryKey, queryFn: readMarks });
  return (id: Id) => !data || data.some((read) => isSameId(read, id));
}

export async function markAsRead(id: Id) {
  if ((await readMarks()).some((read) => isSameId(read, id))) return;
  await secureStorage.change(STORED, (stored) => JSON.stringify([...listIn(stored), id]));
  answers.invalidateQueries({ queryKey });
}
