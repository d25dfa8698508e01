import { pictures } from "@assets/pictures";
import type { ImageSourcePropType } from "react-native";
import { getFillingsCategories } from "@/common";

/** The keys are the words that the city's map of reports uses. */
export const getMarkerFillingsImages = () => ({
  awaria: pictures["marker/report-failure"],
  drogi: pictures["marker/report-roads"],
  latarnie: pictures["marker/report-street-lamps"],
  plaza: pictures["marker/report-beach"],
  siec: pictures["marker/report-other"],
  smieci: pictures["marker/report-waste"],
  sygnalizacja: pictures["marker/report-traffic-lights"],
  transport: pictures["marker/report-transport"],
  uszkodzenia: pictures["marker/report-damage"],
  zielen: pictures["marker/report-greenery"],
  zwierzeta: pictures["marker/report-animals"],
});

export const getMarkerImages = () => ({
  culture: pictures["marker/partner-culture"],
  education: pictures["marker/partner-education"],
  food: pictures["marker/partner-food"],
  medical: pictures["marker/partner-health"],
  services: pictures["marker/partner-services"],
  shopping: pictures["marker/partner-shopping"],
  sport: pictures["marker/partner-sport"],
  top: pictures["marker/partner-entertainment"],
  book: pictures["marker/partner-book"],
  medalgold: pictures["marker/partner-medal"],
});

type Counted = Record<number, ImageSourcePropType>;

const MOST = 400;

/** Maps each count up to 400 to its own picture, or to that of the next count that has one. */
function counted(set: "cluster" | "cluster-blue"): Counted {
  const all: Partial<Record<string, ImageSourcePropType>> = pictures;
  const table: Counted = {};
  let picture = pictures["marker/place"];
  for (let count = MOST; count > 0; count--) {
    picture = all[`${set}/${count}`] ?? picture;
    table[count] = picture;
  }
  return table;
}

/** The pictures of a cluster by its count, in one of two colours; or, for `true`, the marker of a single place. */
export function getClusterMarkerImages(kind?: false | "blue"): Counted;
export function getClusterMarkerImages(kind: true): ImageSourcePropType;
export function getClusterMarkerImages(kind: boolean | "blue" = false) {
  if (kind === true) return pictures["marker/place"];
  return counted(kind ? "cluster-blue" : "cluster");
}

/** Puts the picture of a report's category on the report. */
export function applyFillingCategory<Report extends { category_id?: string | number }>(
  report: Report,
): Report & { category_icon_png?: ImageSourcePropType } {
  const category = getFillingsCategories().find(({ id }) => id === String(report.category_id));
  return category ? Object.assign(report, { category_icon_png: category.iconPng }) : report;
}

const discounts = {
  6: ["gastro", "food"],
  7: ["zdrowie", "health"],
  8: ["kultura", "culture"],
  9: ["rozrywka", "entertainment"],
  10: ["sport", "sport"],
  11: ["uslugi", "services"],
  12: ["edukacja", "education"],
  13: ["zakupy", "shopping"],
} as const;

/** A partner is shown with its first category. */
export function decodeCategoryFromList(categories?: readonly (number | string)[] | null) {
  const categoryId = Number(categories?.[0] || 6);
  const [categoryName, picture] = discounts[categoryId as keyof typeof discounts] ?? [""];
  return {
    categoryId,
    categoryName,
    discountBg: picture ? pictures[`partner-panel/${picture}`] : (false as const),
    categoryPng: picture ? pictures[`partner/${picture}`] : (false as const),
  };
}
