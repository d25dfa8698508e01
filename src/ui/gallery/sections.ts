import type { ComponentType } from "react";
import type { Navigation } from "@/services/context";
import { Buttons } from "./buttons";
import { Calendars } from "./calendars";
import { Dropdowns, Filters, Tabs } from "./choosing";
import { Fields } from "./fields";
import { Forms } from "./forms";
import { Lists } from "./lists";
import { Maps } from "./maps";
import { Pagers } from "./pagers";
import { Pictures } from "./pictures";
import { Html, Questions, Texts } from "./reading";
import { Sheets } from "./sheets";

/** Each group of widgets has a file in this folder, and a line here. */
export const sections: Record<string, ComponentType<{ navigation: Navigation }>> = {
  Buttons,
  Fields,
  Forms,
  Lists,
  Pagers,
  Pictures,
  Tabs,
  Dropdowns,
  Filters,
  Sheets,
  Calendars,
  Html,
  Texts,
  Questions,
  Maps,
};
