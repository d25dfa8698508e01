import type { LibrusDataset } from "@/services/context";
import type { Grade } from "./dataset/grades";

/** All grades of a pupil, the newest first; nothing when nobody knows them. Schools choose whether descriptive ones count. */
export function mergedGrades(dataset: LibrusDataset): Grade[] | undefined {
  if (!dataset.ocenyLibrus) return;
  const { GradesSettings } = (dataset.common.units || [])[0] ?? {};
  const descriptive = GradesSettings?.DescriptiveGradesEnabled
    ? [dataset.ocenyDescriptiveLibrus, dataset.ocenyDescriptiveTextLibrus]
    : [];
  return [dataset.ocenyLibrus, ...descriptive, dataset.ocenyPointLibrus, dataset.ocenyTextLibrus]
    .flatMap((grades) => grades ?? [])
    .sort((one, other) => dayOf(other).localeCompare(dayOf(one)));
}

export const dayOf = ({ AddDate }: Grade) => AddDate.slice(0, 10);
