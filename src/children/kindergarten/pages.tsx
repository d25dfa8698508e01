import type { PictureName } from "@assets/pictures";
import type { ComponentType } from "react";
import { KindergardenAbsences } from "./absences";
import { hasPermissions, type KindergartenChild } from "./child";
import { KindergardenPayments } from "./payments";
import { KindergardenPermissions } from "./permissions";

export interface PageProps {
  child: KindergartenChild;
  onClose: () => void;
}

/** What a parent finds of a child in kindergarten, under the names of the texts that say so. */
export const pages = {
  absences: { icon: "common/calendar", Page: KindergardenAbsences },
  permissions: { icon: "school/add", Page: KindergardenPermissions },
  payments: { icon: "common/calendar", Page: KindergardenPayments },
} as const satisfies Record<string, { icon: PictureName; Page: ComponentType<PageProps> }>;

export type PageName = keyof typeof pages;

export const pagesOf = (child: KindergartenChild): PageName[] =>
  hasPermissions(child) ? ["absences", "permissions", "payments"] : ["absences", "payments"];
