import { settings } from "@/common";
import type { TextKey } from "@/i18n";
import { openLink } from "@/services/links";
import type { SectionPage } from "@/ui/section";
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

interface WastePage extends SectionPage {
  name: TextKey<"wastes", "menu">;
}

/** The pages, by the numbers under which other screens open them. */
export const pages: Readonly<Record<number, WastePage>> = {
  0: { name: "notif", picture: "waste/notifications", Page: WastesNotif },
  1: { name: "pickups", Page: NextPickups },
  2: {
    name: "calendar",
    picture: "waste/calendar",
    Page: WastesCalendar,
    open: () => openLink(settings.waste.schedule),
  },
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

/** The pages in the grid, three in a row. */
export const offered = [5, 0, 2, 10, 12, 4, 7, 11] as const;
