import type { Flag, Id } from "@/services/values";
import { isSameId, isYes } from "@/services/values";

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

export const hasPermissions = ({ external_account }: KindergartenChild) => !isYes(external_account);
