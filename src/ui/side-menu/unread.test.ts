import { expect, test } from "vitest";
import { countUnread } from "./unread";

test("announcements of the last 31 days count until they are read", () => {
  const now = Date.parse("2026-03-15T12:00:00Z");
  const announcements = [
    { id: 1, publication_date: "2026-03-14 09:00:00" },
    { id: "2", publication_date: "2026-03-14 09:00:00" },
    { id: 3, publication_date: "2026-02-13 09:00:00" },
    { id: 4, publication_date: "2026-02-12 23:00:00" },
    { id: 5, publication_date: null },
  ];
  expect(countUnread(announcements, [], now)).toBe(3);
  expect(countUnread(announcements, ["1", "2", "99"], now)).toBe(1);
});
