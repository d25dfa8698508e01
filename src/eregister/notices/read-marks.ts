import { useQuery } from "@tanstack/react-query";
import { secureStorage } from "@/platform/storage";
import { answers } from "@/services/answers";
import { type Id, isSameId } from "@/services/values";

const STORED = "EDUCATION.readAnnouncements";
const queryKey = ["register", "read announcements"];

function marksIn(stored: string | null): Id[] {
  try {
    const ids: unknown = JSON.parse(stored || "[]");
    return Array.isArray(ids) ? ids : [];
  } catch {
    return [];
  }
}

const readMarks = async () => marksIn(await secureStorage.get(STORED));

/** Whether an announcement was opened on this phone. While that is loading, all count as read. */
export function useReadMarks() {
  const { data } = useQuery({ queryKey, queryFn: readMarks });
  return (id: Id) => !data || data.some((read) => isSameId(read, id));
}

export async function markAsRead(id: Id) {
  if ((await readMarks()).some((read) => isSameId(read, id))) return;
  await secureStorage.change(STORED, (stored) => JSON.stringify([...marksIn(stored), id]));
  answers.invalidateQueries({ queryKey });
}
