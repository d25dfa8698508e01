import type { Id } from "@/services/values";
import type { Form } from "@/ui/form";
import type { Deliver } from "@/ui/form/use-delivery";
import type { LatLng, useMapControls } from "@/ui/map";
import type { ReportCategory } from "../report";

export interface Entered {
  way: readonly ("category" | "type" | "place" | "pictures" | "description")[];
  category: ReportCategory | null;
  type: Id | null;
  place: LatLng | null;
  /** The address of the place, once it is known. */
  address: string;
  /** The report's number at the city. */
  id: Id;
  /** JPEG in Base64. */
  pictures: readonly string[];
  description: string;
  isTicked: boolean;
}

export const untouched: Entered = {
  way: ["category"],
  category: null,
  type: null,
  place: null,
  address: "",
  id: "",
  pictures: [],
  description: "",
  isTicked: false,
};

/** The city has the report, and may say how many more the user can send. */
export interface Received {
  left_to_submit?: number;
}

/** What the wizard gives to each step. */
export interface StepProps {
  form: Form<Entered>;
  /** Those of the map, which looks the same when the user comes back to it. */
  controls: ReturnType<typeof useMapControls>;
  deliver: Deliver<Received>;
}
