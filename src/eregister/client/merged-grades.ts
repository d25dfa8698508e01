import type { LibrusDataset } from "@/services/context";
import type { Grade } from "./dataset/grades";
import { newestFirst } from "./dates";

/** The lists that count: schools choose whether descriptive grades do. */
function listsOf(dataset: LibrusDataset) {
  const { units } = dataset.common;
  const isDescriptive = (units || [])[0]?.GradesSettings?.DescriptiveGradesEnabled;
  const descriptive = [dataset.ocenyDescriptiveLibrus, dataset.ocenyDescriptiveTextLibrus];
  return [
    dataset.ocenyLibrus,
    ...(isDescriptive ? descriptive : []),
    dataset.ocenyPointLibrus,
    dataset.ocenyTextLibrus,
    ...(units === undefined ? [undefined] : []),
  ];
}

/** All grades of a pupil that have come, the newest first. */
export const mergedGrades = (dataset: LibrusDataset): Grade[] =>
  newestFirst(
    listsOf(dataset).flatMap((grades) => grades ?? []),
    ({ AddDate }) => AddDate.slice(0, 10),
  );

/** Some grades haven't come, and nobody knows how many. */
export const lacksGrades = (dataset: LibrusDataset): boolean => listsOf(dataset).includes(undefined);
