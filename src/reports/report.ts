import type { ImageSourcePropType } from "react-native";
import type { getFillingsCategories } from "@/common";

/** A resident's report, as the city's server sends it. A list has less of it than the report by itself. */
export interface Report {
  id: number | string;
  /** To be shown as it is. */
  date?: string;
  status?: string;
  text?: string;
  /** The official's. */
  comment?: string;
  address?: string;
  /** The same place in fewer words. */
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
  /** Put on it by `applyFillingCategory`. */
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
