import { DateTime } from "luxon";
import { useCallback, useEffect, useState } from "react";
import { useCommon } from "@/common";
import { secureStorage } from "@/platform/storage";

interface Announcement {
  id: number | string;
  publication_date?: string | null;
}

const DAYS = 31;

/** How many of the last 31 days' announcements aren't among those read; `read` is the stored list of their ids. */
export function countUnread(announcements: readonly Announcement[], read: string | null, now = Date.now()) {
  const known = new Set((read ?? "").split(","));
  const since = now - DAYS * 86_400_000;
  const isRecent = ({ publication_date: date }: Announcement) =>
    DateTime.fromISO((date ?? "").slice(0, 10), { zone: "utc" }).toMillis() > since;
  return announcements.filter((one) => isRecent(one) && !known.has(String(one.id))).length;
}

/** How many announcements are unread, and a function that counts them anew. */
export function useUnread(): [number, () => void] {
  const [unread, setUnread] = useState(0);
  const announcements = useCommon(({ startup_data }) => startup_data.alerts);
  const count = useCallback(async () => {
    const read = await secureStorage.get("READ");
    setUnread(countUnread(announcements ?? [], read));
  }, [announcements]);
  useEffect(() => {
    count();
  }, [count]);
  return [unread, count];
}
