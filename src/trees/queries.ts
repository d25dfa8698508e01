import { answers } from "@/services/answers";
import { api } from "@/services/api";
import { useIsSignedIn } from "@/services/session";
import { strip_tags } from "@/services/text";
import { type Flag, type Id, isYes } from "@/services/values";
import { useAnswer, usePages } from "@/ui/answer/use-answer";
import { type Proposal, placeOf } from "./proposal";

/** Whether the resident is a pupil of a city school, and how many proposals are left. */
export const useAllowance = () =>
  useAnswer({
    queryKey: ["trees", "allowance"],
    // Pages that open together share one request.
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

/** Any other value counts as an empty list. */
export const listed = ({ plants }: Proposals) => plants && (Array.isArray(plants) ? plants : []);

/** `isQuiet`: a failure isn't reported, since a place can be chosen without seeing the proposals. */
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

/** Call it after a proposal was made or voted for. */
export const renewProposals = () => answers.invalidateQueries({ queryKey: ["trees"] });
