import type { ComponentType } from "react";
import type { Navigation } from "@/services/context";
import { Buttons } from "./buttons";
import { Dropdowns, Filters } from "./choosing";
import { Fields } from "./fields";
import { Forms } from "./forms";
import { Lists } from "./lists";
import { Maps } from "./maps";
import { Pictures } from "./pictures";
import { Html, Questions, Texts } from "./reading";
import { Sheets } from "./sheets";

/** A group of widgets has a file here, and a line below. */
export const sections: Record<string, ComponentType<{ navigation: Navigation }>> = {
  Buttons,
  Fields,
  Forms,
  Lists,
  Pictures,
  Dropdowns,
  Filters,
  Sheets,
  Html,
  Texts,
  Questions,
  Maps,
};
