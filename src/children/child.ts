import type { PictureName } from "@assets/pictures";
import { type Flag, type Id, isSameId, isYes } from "@/services/values";

/** Somebody in the household, as far as a kindergarten needs to know. */
export interface KindergartenChild {
  id: Id;
  firstname: string;
  lastname: string;
  is_child?: Flag;
  kindergarten_group_name?: string;
  /** The kindergarten isn't one of the city's: who may fetch the child is settled there. */
  external_account?: Flag;
  card_info?: { first_name?: string; last_name?: string };
}

export const isInKindergarten = ({ is_child, kindergarten_group_name }: KindergartenChild) =>
  !isSameId(String(is_child), "0") && kindergarten_group_name !== "";

/** As on the child's card, if there is one. */
export const nameOf = ({ firstname, lastname, card_info }: KindergartenChild) =>
  card_info?.first_name && card_info.last_name
    ? [card_info.first_name, card_info.last_name]
    : [firstname, lastname];

/** The pages on a child, under the names of the texts that say so. */
export const pageIcons = {
  absences: "common/calendar",
  permissions: "school/add",
  payments: "common/calendar",
} as const satisfies Record<string, PictureName>;

export type PageName = keyof typeof pageIcons;

export const pagesOf = ({ external_account }: Pick<KindergartenChild, "external_account">): PageName[] =>
  isYes(external_account) ? ["absences", "payments"] : ["absences", "permissions", "payments"];
