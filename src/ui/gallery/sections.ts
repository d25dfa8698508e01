import type { ComponentType } from "react";
import type { Navigation } from "@/services/context";
import { Buttons } from "./buttons";
import { Fields } from "./fields";
import { Pictures } from "./pictures";

/** A group of widgets has a file here, and a line below. */
export const sections: Record<string, ComponentType<{ navigation: Navigation }>> = {
  Buttons,
  Fields,
  Pictures,
};
