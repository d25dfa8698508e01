import { DateTime } from "luxon";

interface Announcement {
  id: number | string;
  publication_date?: string | null;
}

const DAYS = 31;

/** How many of the last 31 days' announcements aren't among the ids in `read`. */
export function countUnread(
  announcements: readonly Announcement[],
  read: readonly string[],
  now = Date.now(),
) {
  const since = now - DAYS * 86_400_000;
  const isRecent = ({ publication_date: date }: Announcement) =>
    DateTime.fromISO((date ?? "").slice(0, 10), { zone: "utc" }).toMillis() > since;
  return announcements.filter((one) => isRecent(one) && !read.includes(String(one.id))).length;
}
