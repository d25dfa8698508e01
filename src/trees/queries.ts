import { answers } from "@/services/answers";
import { api } from "@/services/api";
import { flag, from, list, number, record } from "@/services/replies";
import { useIsSignedIn } from "@/services/session";
import { strip_tags } from "@/services/text";
import type { Id } from "@/services/values";
import { useAnswer, usePages } from "@/ui/answer/use-answer";
import { isPlaced, proposal } from "./proposal";

/** Whether the resident is a pupil of a city school, and how many proposals are left. */
export const useAllowance = () =>
  useAnswer({
    queryKey: ["trees", "allowance"],
    // Pages that open together share one request.
    staleTime: 5000,
    isPersonal: true,
    ask: api.trees.getCan,
    read: from({ info: record({}, { success: flag, plants_left: number }) }, ({ info }) => ({
      isPupil: Boolean(info.success),
      left: info.plants_left,
    })),
    alerts: [
      "PLANT_TREE_IS_STUDENT_AND_CAN_ADD_NETWORK_FAILED_ERROR",
      "PLANT_TREE_IS_STUDENT_AND_CAN_ADD_NETWORK_UNKNOWN_ERROR",
    ],
  });

export const proposalsIn = from({ plants: list(proposal) }, ({ plants }) => plants);
export const proposalIn = from({ plant: proposal }, ({ plant }) => plant);

const MAP = ["trees", "map"];

/** `isQuiet`: a failure isn't reported, since a place can be chosen without seeing the proposals. */
export const useProposalsOnMap = ({ isQuiet }: { isQuiet?: boolean } = {}) =>
  useAnswer({
    isQuiet,
    queryKey: MAP,
    ask: (options) => api.trees.get({ map: true }, options),
    read: from(proposalsIn, (proposals) => proposals.filter(isPlaced)),
    alerts: ["PLANT_TREE_MAP_NETWORK_FAILED_ERROR", "PLANT_TREE_MAP_NETWORK_UNKNOWN_ERROR"],
  });

const PAGE = 4;

export const useOwnProposals = () =>
  usePages({
    queryKey: ["trees", "own"],
    isPersonal: true,
    ask: (page, options) => api.trees.get({ page, limit: PAGE }, options),
    read: proposalsIn,
    alerts: ["PLANT_TREE_LIST_NETWORK_FAILED_ERROR", "PLANT_TREE_LIST_NETWORK_UNKNOWN_ERROR"],
  });

export function useProposal(id: Id) {
  const isSignedIn = useIsSignedIn();
  return useAnswer({
    queryKey: ["trees", "one", String(id), isSignedIn],
    ask: (options) => api.trees.getTree({ id, withSession: isSignedIn }, options),
    read: from(proposalIn, (found) => ({ ...found, text: strip_tags(found.text) })),
    alerts: ["PLANT_TREE_GET_NETWORK_FAILED_ERROR", "PLANT_TREE_GET_NETWORK_UKNOWN_ERROR"],
  });
}

/** Call it after a proposal was made or voted for. */
export const renewProposals = () => answers.invalidateQueries({ queryKey: ["trees"] });
