import type { PictureName } from "@assets/pictures";
import { type Flag, type Id, isSameId, isYes } from "@/services/values";

/** The part of a person's record that the kindergarten pages need. */
export interface KindergartenChild {
  id: Id;
  firstname: string;
  lastname: string;
  is_child?: Flag;
  kindergarten_group_name?: string;
  /** The kindergarten isn't run by the city, so permissions are handled there. */
  external_account?: Flag;
  card_info?: { first_name?: string; last_name?: string };
}

export const isInKindergarten = ({ is_child, kindergarten_group_name }: KindergartenChild) =>
  !isSameId(String(is_child), "0") && kindergarten_group_name !== "";

/** The name on the child's card, if it has one. */
export const nameOf = ({ firstname, lastname, card_info }: KindergartenChild) =>
  card_info?.first_name && card_info.last_name
    ? [card_info.first_name, card_info.last_name]
    : [firstname, lastname];

/** The pages about a child, by the key of their title. */
export const pageIcons = {
  absences: "common/calendar",
  permissions: "school/add",
  payments: "common/calendar",
} as const satisfies Record<string, PictureName>;

export type PageName = keyof typeof pageIcons;

export const pagesOf = ({ external_account }: Pick<KindergartenChild, "external_account">): PageName[] =>
  isYes(external_account) ? ["absences", "payments"] : ["absences", "permissions", "payments"];
