import { useTranslations } from "@/ui/answer/use-translations";
import type { Month } from "./calendar";

/** The texts that the school has written itself, as far as they are shown. */
const writtenIn = ({ SchoolFreeDays, HomeWorks, ParentTeacherConferences }: Month): string[] =>
  [...SchoolFreeDays, ...HomeWorks, ...ParentTeacherConferences]
    .flatMap(({ Name, Content, Topic }) => [Name, Content, Topic])
    .filter((text) => text !== undefined);

/** Reads these texts in the user's language. */
export const useEventTexts = (month: Month | null | undefined) =>
  useTranslations(month ? writtenIn(month) : []);
