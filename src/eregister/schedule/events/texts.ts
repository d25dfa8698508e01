import { useTranslations } from "@/ui/answer/use-translations";
import type { Month } from "./calendar";

/** The texts that the school has written itself, as far as they are shown. */
const writtenIn = (month: Month): string[] => [
  ...month.SchoolFreeDays.map(({ Name }) => Name),
  ...month.HomeWorks.map(({ Content }) => Content),
  ...month.ParentTeacherConferences.flatMap(({ Name, Topic }) => [Name, Topic]),
];

/** Reads these texts in the user's language. */
export const useEventTexts = (month: Month | null | undefined) =>
  useTranslations(month ? writtenIn(month) : []);
