import { useProfile } from "@/services/context";
import { usePupil } from "../../pupil";

/** The groups of parents' and guardians' accounts. */
const PARENTS = [5, 9];

/** False if a parent's account is linked on a child's phone. */
export function useCanExcuse(): boolean {
  const { profile } = useProfile();
  const { GroupId } = usePupil().profile;
  const isAdult = profile && profile.is_child !== undefined && Number(profile.is_child) === 0;
  return isAdult && GroupId !== undefined && PARENTS.includes(GroupId);
}
