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

/** The people who may fetch the child, including those the kindergarten hasn't confirmed. */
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

/** Also loads the list again if it isn't on show. */
export const renewPermissions = (childId: Id) =>
  answers.invalidateQueries({ queryKey: permissionsKey(childId), refetchType: "all" });

/** The list as it is now; `undefined` if the kindergarten doesn't answer. */
export async function latestPermissions(childId: Id): Promise<PickupPermission[] | undefined> {
  await renewPermissions(childId);
  const state = answers.getQueryState<PickupPermission[]>(permissionsKey(childId));
  return state?.isInvalidated ? undefined : state?.data;
}

/** When the child was brought and fetched in the month of this day, and the fees. */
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

/** Whether the kindergarten has accepted the request. */
export const isTaken = ({ permission }: { permission?: { status?: Id } }) => isDone(permission?.status);
