import { useTranslations } from "../../pupil";
import type { Month } from "./calendar";

/** What the school has written itself, as far as it is shown. */
const writtenIn = (month: Month): string[] =>
  [
    ...month.SchoolFreeDays.map(({ Name }) => Name),
    ...month.HomeWorks.map(({ Content }) => Content),
    ...month.ParentTeacherConferences.flatMap(({ Name, Topic }) => [Name, Topic]),
  ].filter(Boolean);

/** Gives the school's texts in the person's language once they are translated, and until then as they are. */
export function useEventTexts(month: Month | null | undefined): (text: string) => string {
  const translations = useTranslations(month ? writtenIn(month) : []);
  return (text) => translations.get(text) ?? text;
}
