import { answers, Refusal } from "@/services/answers";
import { api } from "@/services/api";
import type { PickupPermission } from "@/services/api/children";
import { isDone } from "@/services/ask";
import type { Id } from "@/services/values";
import { useAnswer } from "@/ui/answer/use-answer";
import { isInKindergarten, type KindergartenChild } from "./child";

export const useChildren = () =>
  useAnswer({
    queryKey: ["kindergarten", "children"],
    isPersonal: true,
    ask: (options) => api.cards.getFamilyMembers({}, options),
    read: ({ persons = [] }: { persons?: KindergartenChild[] }) => persons.filter(isInKindergarten),
    alerts: ["CARDS_FAMILY_MEMBERS_NETWORK_FAILED_ERROR", "CARDS_FAMILY_MEMBERS_NETWORK_UKNNOWN_ERROR"],
  });

const permissionsKey = (childId: Id) => ["kindergarten", "permissions", String(childId)];

/** Who may fetch the child, or is to. */
export const usePermissions = (childId: Id) =>
  useAnswer({
    queryKey: permissionsKey(childId),
    isPersonal: true,
    ask: (options) => api.children.getPermissions(childId, options),
    read: ({ permissions }): PickupPermission[] | undefined => {
      if (!permissions || Array.isArray(permissions)) return permissions;
      if (permissions.error) throw new Refusal(permissions.error);
      if (Number(permissions.status) === -1) throw new Error("KINDERGARDEN_PERMISSIONS_NO_PERMISSIONS");
    },
    alerts: [
      "KINDERGARDEN_PERMISSIONS_NETWORK_FAILED_ERROR",
      "KINDERGARDEN_PERMISSIONS_NETWORK_UKNNOWN_ERROR",
    ],
    tellsWhy: true,
  });

/** Also while their list isn't on show. */
export const renewPermissions = (childId: Id) =>
  answers.invalidateQueries({ queryKey: permissionsKey(childId), refetchType: "all" });

/** What the kindergarten lists by now; nothing if it doesn't say. */
export async function latestPermissions(childId: Id): Promise<PickupPermission[] | undefined> {
  await renewPermissions(childId);
  const state = answers.getQueryState<PickupPermission[]>(permissionsKey(childId));
  return state?.isInvalidated ? undefined : state?.data;
}

/** When the child was brought and fetched in a month, and what that costs. `month` is any of its days. */
export function useEvents(childId: Id, day: string) {
  const [year = "", month = ""] = day.split("-");
  return useAnswer({
    queryKey: ["kindergarten", "events", String(childId), year, month],
    isPersonal: true,
    ask: (options) => api.children.getEvents({ childId, year, month }, options),
    read: ({ info }) => info?.events,
    alerts: ["KINDERGARDEN_PAYMENTS_NETWORK_FAILED_ERROR", "KINDERGARDEN_PAYMENTS_NETWORK_UKNNOWN_ERROR"],
  });
}

/** The kindergarten has done what it was asked for. */
export const isTaken = ({ permission }: { permission?: { status?: Id } }) => isDone(permission?.status);
