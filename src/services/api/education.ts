import type { LectionBadge } from "../education";
import type { RequestOptions } from "../http";
import { requests } from "./client";

export const education = {
  getLectionNameFilter: (options?: RequestOptions) =>
    requests.get<{ filter?: Record<string, LectionBadge> }>("/education/filter", options),
};
