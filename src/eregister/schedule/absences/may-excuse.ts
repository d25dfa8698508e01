import { useProfile } from "@/services/context";
import { usePupil } from "../../pupil";

/** The register's accounts of parents and guardians. */
const PARENTS = [5, 9];

/** On the phone of a child who has a parent's account linked nobody may excuse. */
export function useMayExcuse(): boolean {
  const { profile } = useProfile();
  const { GroupId } = usePupil().profile;
  const isAdult = profile && profile.is_child !== undefined && Number(profile.is_child) === 0;
  return isAdult && PARENTS.includes(Number(GroupId));
}
