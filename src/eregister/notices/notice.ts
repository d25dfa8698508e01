import type { Langs } from "@/services/context";
import type { Announcement } from "../data/notes";

/** An announcement in the user's language. */
export const noticeIn = (tf: Langs["tf"], { addedBy, date, ...row }: Announcement) => ({
  id: row.id,
  date,
  title: tf(row, "title") ?? "",
  text: tf(row, "text") ?? "",
  addedBy,
});

export type Notice = ReturnType<typeof noticeIn>;
