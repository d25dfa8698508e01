import { Common } from "@/common";
import { api } from "../api";
import { safeTrim } from "../text";
import type { LectionBadge } from "./badges";
import { type ScoreSymbol, scoreSymbol, shortened } from "./grades";

export type { LectionBadge } from "./badges";
export type { ScoreSymbol } from "./grades";

declare module "@/common" {
  interface CommonRecord {
    /** The city's own looks for the subjects of the school register. */
    educationLectionNameFilter?: { filter: Record<string, LectionBadge>; keys: string[] };
  }
}

let badges: ReadonlyMap<string, LectionBadge> = new Map();

/** Loads the built-in looks. The table is large, and only the school register's screens need it. */
export async function loadSubjects() {
  ({ badges } = await import("./badges"));
}

const unknown: LectionBadge = ["Unkn", "#ff0000", "rgba(255, 0, 0, .2)"];

/** Subjects and grades as the school register's screens show them. */
export class EducationTools {
  /** Runs in the background. Without the city's table the built-in one is used. */
  fetchEducationLectionNameFilter = async (retried = false): Promise<void> => {
    const reply = await api.education.getLectionNameFilter({ isQuiet: true }).catch(() => undefined);
    const filter = reply?.data?.filter;
    if (filter) Common.educationLectionNameFilter = { filter, keys: Object.keys(filter) };
    else if (!retried) await this.fetchEducationLectionNameFilter(true);
  };

  filterEducationScoreSymbol = (grade: unknown): ScoreSymbol => scoreSymbol(safeTrim(String(grade ?? "")));
  filterEducationScoreSymbolPure = shortened;

  /** The name of a substitute lesson without its ending, so that it finds its subject. */
  filterEducationLectionName = (name: unknown) => safeTrim(name).replace(" - zastępstwo", "");

  decodeEducationLectionName = (name: unknown): LectionBadge => {
    const subject = this.filterEducationLectionName(name);
    const { filter = {} } = Common.educationLectionNameFilter ?? {};
    const own: unknown = Object.hasOwn(filter, subject) && filter[subject];
    return Array.isArray(own) ? (own as unknown as LectionBadge) : (badges.get(subject) ?? unknown);
  };
}

export const educationTools = new EducationTools();
