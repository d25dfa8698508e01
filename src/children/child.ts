import type { PictureName } from "@assets/pictures";
import { flag, id, maybe, number, type Read, record, text } from "@/services/replies";

/** The part of a person's record that the kindergarten pages need. */
export const person = record(
  { id },
  {
    firstname: text,
    lastname: text,
    /** 0 for an adult. Not everybody has it. */
    is_child: number,
    /** Empty for a person outside any kindergarten. */
    kindergarten_group_name: maybe((sent, faults) => text(sent, faults) ?? ""),
    /** The kindergarten isn't run by the city, so permissions are handled there. */
    external_account: flag,
    card_info: record({}, { first_name: text, last_name: text }),
  },
);
export interface KindergartenChild extends Read<typeof person> {}

export const isInKindergarten = ({ is_child, kindergarten_group_name }: KindergartenChild) =>
  is_child !== 0 && kindergarten_group_name !== "";

type Names = Pick<KindergartenChild, "firstname" | "lastname" | "card_info">;

/** The name on the child's card, if it has one. */
export const nameOf = ({ firstname = "", lastname = "", card_info }: Names) =>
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

/** What each of them takes. */
export interface PageProps {
  child: Pick<KindergartenChild, "id"> & Names;
}

export const pagesOf = ({ external_account }: { external_account?: boolean }): PageName[] =>
  external_account ? ["absences", "payments"] : ["absences", "permissions", "payments"];
