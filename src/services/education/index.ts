import { Common } from "@/common";
import { api } from "../api";
import { byKey, from, type Read, readReply, text } from "../replies";
import { safeTrim } from "../text";
import type { LectionBadge } from "./badges";
import { type ScoreSymbol, scoreSymbol, shortened } from "./grades";

export type { LectionBadge } from "./badges";
export type { ScoreSymbol } from "./grades";

declare module "@/common" {
  interface CommonRecord {
    /** The city's own looks for the subjects of the school register. */
    educationLectionNameFilter?: { filter: Read<typeof looks>; keys: string[] };
  }
}

/** The city's looks, by the name of the subject. One without a label or a colour is left out. */
export const looks = byKey(
  from(byKey(text), ({ 0: label, 1: color, 2: pale, ...icons }): LectionBadge | undefined =>
    label && color && pale ? [label, color, pale, ...Object.values(icons)] : undefined,
  ),
);

let badgeOf: (subject: string) => LectionBadge | undefined = () => undefined;

/** Loads the built-in looks. The table is large, and only the school register's screens need it. */
export async function loadSubjects() {
  ({ badgeOf } = await import("./badges"));
}

const unknown: LectionBadge = ["Unkn", "#ff0000", "rgba(255, 0, 0, .2)"];

/** Subjects and grades as the school register's screens show them. */
export class EducationTools {
  /** Runs in the background. Without the city's table the built-in one is used. */
  fetchEducationLectionNameFilter = async (retried = false): Promise<void> => {
    const reply = await api.education.getLectionNameFilter({ isQuiet: true }).catch(() => undefined);
    const filter =
      reply &&
      readReply(
        reply,
        from({ filter: looks }, (read) => read.filter),
      );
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
    const own = Object.hasOwn(filter, subject) ? filter[subject] : undefined;
    return own ?? badgeOf(subject) ?? unknown;
  };
}

export const educationTools = new EducationTools();
