import { safeTrim } from "@/services/text";
import type { FamilyMember } from "./queries";

interface Names {
  firstname?: string;
  lastname?: string;
}

export const nameOfMember = ({ firstname, lastname }: Names) =>
  `${safeTrim(firstname)} ${safeTrim(lastname)}`.trim();

export const isNamesake = (one: Names, other: Names) =>
  nameOfMember(one).toLowerCase() === nameOfMember(other).toLowerCase();

/** Those who have a row of their own in the list of pupils. */
export const pupilsIn = (family: readonly FamilyMember[]) =>
  family.filter(({ is_student_librus }) => is_student_librus);

export const isChild = ({ is_child }: FamilyMember) => is_child ?? false;

/**
 * Finds the member to whom an account belongs. It has the pupil's names, so of a father and a son with the same name
 * it is the son.
 */
export function memberOf(family: readonly FamilyMember[], account: Names): FamilyMember | undefined {
  const namesakes = family.filter((member) => isNamesake(member, account));
  return namesakes.find(isChild) ?? namesakes[0];
}
