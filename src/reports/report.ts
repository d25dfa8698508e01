import type { ImageSourcePropType } from "react-native";
import type { getFillingsCategories } from "@/common";

/** A resident's report, as the city's server sends it. In a list, some of it is missing. */
export interface Report {
  id: number | string;
  /** To be shown as it is. */
  date?: string;
  status?: string;
  text?: string;
  /** A comment by the city's office. */
  comment?: string;
  address?: string;
  /** A shorter form of the address. */
  local_address?: string;
  lat?: number | string;
  lng?: number | string;
  /** Photos, as paths on the city's web site. */
  thumbs?: readonly string[] | null;
  category_id?: number | string;
  category_parent?: string;
  /** The kind of fault within the category. */
  category?: string;
  is_mine?: boolean;
  user_id?: number | string;
  institution?: string;
  /** Added by `applyFillingCategory`. */
  category_icon_png?: ImageSourcePropType;
}

export type ReportCategory = ReturnType<typeof getFillingsCategories>[number];

export const locationOf = ({ lat, lng }: Report) => ({
  latitude: Number.parseFloat(String(lat)),
  longitude: Number.parseFloat(String(lng)),
});

/** A report without a place can't be shown on a map. */
export const isPlaced = (report: Report) => {
  const { latitude, longitude } = locationOf(report);
  return Number.isFinite(latitude) && Number.isFinite(longitude);
};
