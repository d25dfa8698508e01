import { useQuery } from "@tanstack/react-query";
import { secureStorage } from "@/platform/storage";
import { answers } from "@/services/answers";
import { isSameId } from "@/services/values";
import type { Id } from "../dataset/records";

const STORED = "EDUCATION.readAnnouncements";
const queryKey = ["register", "read announcements"];

async function readMarks(): Promise<Id[]> {
  try {
    const ids: unknown = JSON.parse((await secureStorage.get(STORED)) || "[]");
    return Array.isArray(ids) ? ids : [];
  } catch {
    return [];
  }
}

/** Whether an announcement has been opened on this phone. Until that is known all count as read. */
export function useReadMarks() {
  const { data } = useQuery({ queryKey, queryFn: readMarks });
  return (id: Id) => !data || data.some((read) => isSameId(read, id));
}

export async function markAsRead(id: Id) {
  const ids = await readMarks();
  if (ids.some((read) => isSameId(read, id))) return;
  await secureStorage.set(STORED, JSON.stringify([...ids, id]));
  answers.invalidateQueries({ queryKey });
}
