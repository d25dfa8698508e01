import type { PictureName } from "@assets/pictures";
import type { ComponentType } from "react";
import type { TextKey } from "@/i18n";
import { WastesClothes } from "./clothes";
import { WastesContact } from "./contact";
import { WastesNews } from "./news";
import { WastesSubmit } from "./pickup/submit";
import { WastesPszok } from "./points/pszok";
import { WastesNotif } from "./reminders/notif";
import { WastesCalendar } from "./schedule/calendar";
import { NextPickups } from "./schedule/next-pickups";
import { WastesSort } from "./sorting/sort";
import { WastesStatus } from "./status";

interface SectionPage {
  name: TextKey<"wastes", "menu">;
  picture?: PictureName;
  Page?: ComponentType;
}

/** The grid opens it on the web, in place of its page here. */
export const SCHEDULE = 2;

/** By the numbers under which other screens open them. */
export const pages: Readonly<Record<number, SectionPage>> = {
  0: { name: "notif", picture: "waste/notifications", Page: WastesNotif },
  1: { name: "pickups", Page: NextPickups },
  [SCHEDULE]: { name: "calendar", picture: "waste/calendar", Page: WastesCalendar },
  3: { name: "payments" },
  4: { name: "sort", picture: "waste/sorting", Page: WastesSort },
  5: { name: "news", picture: "waste/news", Page: WastesNews },
  6: { name: "dangerous" },
  7: { name: "pszok", picture: "waste/points", Page: WastesPszok },
  8: { name: "travelling" },
  9: { name: "alerts" },
  10: { name: "request", picture: "waste/request", Page: WastesSubmit },
  11: { name: "contact", picture: "waste/contact", Page: WastesContact },
  12: { name: "status", picture: "waste/status", Page: WastesStatus },
  13: { name: "clothes", Page: WastesClothes },
};

/** What the grid offers, three in a row. */
export const offered = [5, 0, SCHEDULE, 10, 12, 4, 7, 11] as const;
