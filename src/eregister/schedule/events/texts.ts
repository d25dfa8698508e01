import { useTranslations } from "@/ui/answer/use-translations";
import type { Month } from "./calendar";

/** What the school has written itself, as far as it is shown. */
const writtenIn = (month: Month): string[] => [
  ...month.SchoolFreeDays.map(({ Name }) => Name),
  ...month.HomeWorks.map(({ Content }) => Content),
  ...month.ParentTeacherConferences.flatMap(({ Name, Topic }) => [Name, Topic]),
];

/** Reads the school's texts in the person's language. */
export const useEventTexts = (month: Month | null | undefined) =>
  useTranslations(month ? writtenIn(month) : []);
