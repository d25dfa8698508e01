import type { FillingSubcategory } from "@/services/api/fillings";
import type { Id } from "@/services/values";
import type { LatLng } from "@/ui/map";
import type { FillingCategory } from "../filling";

/** Each step with the name of its title, and the step before it. */
export const steps = {
  category: { title: "select_category", before: undefined },
  type: { title: "select_subcategory", before: "category" },
  location: { title: "select_location", before: "type" },
  pictures: { title: "add_pics", before: "location" },
  description: { title: "descr", before: "pictures" },
} as const;

export type Step = keyof typeof steps;

/** What the person has entered, and where she is. */
export interface Report {
  step: Step;
  category: FillingCategory | null;
  type: FillingSubcategory["id"] | null;
  point: LatLng | null;
  /** The point's, once it is known. */
  address: string;
  /** What the server calls this report. */
  id: Id;
  /** JPEG in Base64. */
  pictures: readonly string[];
  description: string;
  isTicked: boolean;
}

export const untouched: Report = {
  step: "category",
  category: null,
  type: null,
  point: null,
  address: "",
  id: "",
  pictures: [],
  description: "",
  isTicked: false,
};
