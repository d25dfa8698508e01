import type { PictureName } from "@assets/pictures";

export const ALL_CATEGORIES = 0;

/** In the order in which they show, and in which the city is asked for all of them. */
export const eventCategories = [
  { id: ALL_CATEGORIES, icon: "event/all" },
  { id: 8452, icon: "event/online" },
  { id: 8451, icon: "event/business" },
  { id: 8453, icon: "event/consultations" },
  { id: 8454, icon: "event/shows" },
  { id: 8455, icon: "event/others" },
  { id: 8456, icon: "event/music" },
  { id: 8457, icon: "event/sport" },
  { id: 8458, icon: "event/exhibitions" },
  { id: 8459, icon: "event/health" },
] as const satisfies { id: number; icon: PictureName }[];
