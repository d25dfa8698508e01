import { answers } from "@/services/answers";
import { api } from "@/services/api";
import { useIsSignedIn } from "@/services/session";
import { strip_tags } from "@/services/text";
import { type Flag, type Id, isYes } from "@/services/values";
import { useAnswer, usePages } from "@/ui/answer/use-answer";
import { type Proposal, placeOf } from "./proposal";

/** Whether the person is a pupil of the city's schools, and how many proposals she may still make. */
export const useAllowance = () =>
  useAnswer({
    queryKey: ["trees", "allowance"],
    // The page that it opens asks too.
    staleTime: 5000,
    isPersonal: true,
    ask: api.trees.getCan,
    read: ({ info }: { info?: { success?: Flag; plants_left?: Id } }) =>
      info && { isPupil: isYes(info.success), left: Number.parseInt(String(info.plants_left), 10) },
    alerts: [
      "PLANT_TREE_IS_STUDENT_AND_CAN_ADD_NETWORK_FAILED_ERROR",
      "PLANT_TREE_IS_STUDENT_AND_CAN_ADD_NETWORK_UNKNOWN_ERROR",
    ],
  });

type Proposals = { plants?: Proposal[] };

/** Anything but a list counts as an empty one. */
export const listed = ({ plants }: Proposals) => plants && (Array.isArray(plants) ? plants : []);

/** Whoever picks a place for a tree of her own does without them. */
export const useProposalsOnMap = ({ isQuiet }: { isQuiet?: boolean } = {}) =>
  useAnswer({
    isQuiet,
    queryKey: ["trees", "map"],
    ask: (options) => api.trees.get({ map: true }, options),
    read: (reply: Proposals) => listed(reply)?.filter((one) => Number.isFinite(placeOf(one).latitude)),
    alerts: ["PLANT_TREE_MAP_NETWORK_FAILED_ERROR", "PLANT_TREE_MAP_NETWORK_UNKNOWN_ERROR"],
  });

const PAGE = 4;

export const useOwnProposals = () =>
  usePages({
    queryKey: ["trees", "own"],
    isPersonal: true,
    ask: (page, options) => api.trees.get({ page, limit: PAGE }, options),
    read: listed,
    alerts: ["PLANT_TREE_LIST_NETWORK_FAILED_ERROR", "PLANT_TREE_LIST_NETWORK_UNKNOWN_ERROR"],
  });

export function useProposal(id: Id) {
  const isSignedIn = useIsSignedIn();
  return useAnswer({
    queryKey: ["trees", "one", String(id), isSignedIn],
    ask: (options) => api.trees.getTree({ id, withSession: isSignedIn }, options),
    read: ({ plant }: { plant?: Proposal }) => plant && { ...plant, text: strip_tags(plant.text) },
    alerts: ["PLANT_TREE_GET_NETWORK_FAILED_ERROR", "PLANT_TREE_GET_NETWORK_UKNOWN_ERROR"],
  });
}

/** A proposal was made or voted for. */
export const renewProposals = () => answers.invalidateQueries({ queryKey: ["trees"] });
