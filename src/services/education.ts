import { Common } from "@/common";
import { replyData } from "./http";

declare module "@/common" {
  interface CommonRecord {
    /** The city's labels, colours and icons for the school register's subjects. */
    educationLectionNameFilter?: { filter: Record<string, unknown>; keys: string[] };
  }
}

/** Names of subjects and grades as the school register's screens show them. */
export class EducationTools {
  /** Nobody waits for it: without the map the built-in names serve. */
  fetchEducationLectionNameFilter = async (retried = false): Promise<void> => {
    const result = await Common.API.education.getLectionNameFilter(false).catch(() => false as const);
    const filter = replyData(result)?.filter;
    if (filter) Common.educationLectionNameFilter = { filter, keys: Object.keys(filter) };
    else if (!retried) await this.fetchEducationLectionNameFilter(true);
  };
}
