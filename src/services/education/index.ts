import { Common } from "@/common";
import { api } from "../api";
import { replyData } from "../http";
import { safeTrim } from "../text";
import { laidOut, type ScoreSymbol, scoreSymbol } from "./grades";
import { subjects } from "./subjects";

export type { ScoreSymbol } from "./grades";

/** How a subject looks: its label, its colour, the colour at 20 %, and the names of two icons. */
export type LectionBadge = readonly [label: string, color: string, pale: string, ...icons: string[]];

declare module "@/common" {
  interface CommonRecord {
    /** How the city wants the school register's subjects to look. */
    educationLectionNameFilter?: { filter: Record<string, LectionBadge>; keys: string[] };
  }
}

/** By the number of the group, from 1. */
const colors = [
  [255, 116, 72],
  [72, 178, 255],
  [98, 255, 142],
  [125, 117, 182],
  [255, 113, 113],
  [169, 169, 169],
  [235, 127, 0],
  [56, 184, 212],
  [186, 65, 215],
  [121, 65, 45],
  [69, 103, 87],
  [187, 169, 96],
] as const;

function badge(group: number, label: string): LectionBadge {
  const color = colors[group - 1] ?? [0, 0, 0];
  const digits = color.map((part) => part.toString(16).padStart(2, "0").toUpperCase());
  const icons = [1, 2].map((number) => `icon${group}_${number}.svg`);
  return [label, `#${digits.join("")}`, `rgba(${color.join(", ")}, 0.2)`, ...icons];
}

const badges = new Map(
  subjects.flatMap(([group, label, ...names]) => {
    const shared = badge(group, label);
    return names.map((name) => [name, shared] as const);
  }),
);

const unknown: LectionBadge = ["Unkn", "#ff0000", "rgba(255, 0, 0, .2)"];

/** Subjects and grades as the school register's screens show them. */
export class EducationTools {
  /** Nobody waits for it: without the city's map the built-in one serves. */
  fetchEducationLectionNameFilter = async (retried = false): Promise<void> => {
    const result = await api.education.getLectionNameFilter().catch(() => false as const);
    const filter = replyData(result)?.filter;
    if (filter) Common.educationLectionNameFilter = { filter, keys: Object.keys(filter) };
    else if (!retried) await this.fetchEducationLectionNameFilter(true);
  };

  filterEducationScoreSymbol = (grade: unknown): ScoreSymbol => scoreSymbol(safeTrim(String(grade ?? "")));
  filterEducationScoreSymbolPure = laidOut;

  /** A substitute lesson is one of the same subject. */
  filterEducationLectionName = (name: unknown) => safeTrim(name).replace(" - zastępstwo", "");

  decodeEducationLectionName = (name: unknown): LectionBadge => {
    const subject = this.filterEducationLectionName(name);
    const { filter = {} } = Common.educationLectionNameFilter ?? {};
    const own: unknown = Object.hasOwn(filter, subject) && filter[subject];
    return Array.isArray(own) ? (own as unknown as LectionBadge) : (badges.get(subject) ?? unknown);
  };
}

export const educationTools = new EducationTools();
