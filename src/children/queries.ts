import type { InvalidateOptions } from "@tanstack/react-query";
import { answers } from "@/services/answers";
import { api } from "@/services/api";
import { isDone } from "@/services/ask";
import type { Reply } from "@/services/http";
import { from, list, record } from "@/services/replies";
import type { Id } from "@/services/values";
import { useAnswer } from "@/ui/answer/use-answer";
import { kindergartenEvent } from "./attendance";
import { isInKindergarten, person } from "./child";
import { type PickupPermission, permissions, stateNumber } from "./permission";

export const useChildren = () =>
  useAnswer({
    queryKey: ["kindergarten", "children"],
    isPersonal: true,
    ask: (options) => api.cards.getFamilyMembers({}, options),
    read: from(record({}, { persons: list(person) }), ({ persons }) => persons.filter(isInKindergarten)),
    alerts: ["CARDS_FAMILY_MEMBERS_NETWORK_FAILED_ERROR", "CARDS_FAMILY_MEMBERS_NETWORK_UKNNOWN_ERROR"],
  });

const permissionsKey = (childId: Id) => ["kindergarten", "permissions", String(childId)];

/** The people who may fetch the child, including those the kindergarten hasn't confirmed. */
export const usePermissions = (childId: Id) =>
  useAnswer({
    queryKey: permissionsKey(childId),
    isPersonal: true,
    ask: (options) => api.children.getPermissions(childId, options),
    read: from({ permissions }, (reply) => reply.permissions),
    alerts: [
      "KINDERGARDEN_PERMISSIONS_NETWORK_FAILED_ERROR",
      "KINDERGARDEN_PERMISSIONS_NETWORK_UKNNOWN_ERROR",
    ],
    tellsWhy: true,
  });

const renewPermissions = (childId: Id, options?: InvalidateOptions) =>
  answers.invalidateQueries({ queryKey: permissionsKey(childId), refetchType: "all" }, options);

/** For `deliver()`: whether the new list shows what the kindergarten was asked for. */
export const findIn = (childId: Id, isDoneIn: (permissions: PickupPermission[]) => boolean) => async () => {
  // The list may be on its way already.
  await renewPermissions(childId, { cancelRefetch: false });
  const { data, isInvalidated } = answers.getQueryState<PickupPermission[]>(permissionsKey(childId)) ?? {};
  return isInvalidated ? undefined : data && (isDoneIn(data) || null);
};

/** For `deliver()`: adds or withdraws a permission, and loads the list again. */
export function permissionChange(childId: Id, act: "ADD" | "REMOVE", send: () => Promise<Reply<unknown>>) {
  const alerts = `KINDERGARDEN_PERMISSIONS_${act}_NETWORK` as const;
  return {
    send: () => send().finally(() => void renewPermissions(childId)),
    alerts: [`${alerts}_FAILED_ERROR`, `${alerts}_UKNNOWN_ERROR`] as const,
    read: from(record({}, { permission: record({}, { status: stateNumber }) }), ({ permission }) =>
      isDone(permission?.status),
    ),
  };
}

/** When the child was brought and fetched in the month of this day, and the fees. */
export function useEvents(childId: Id, day: string) {
  const [year = "", month = ""] = day.split("-");
  return useAnswer({
    queryKey: ["kindergarten", "events", String(childId), year, month],
    isPersonal: true,
    ask: (options) => api.children.getEvents({ childId, year, month }, options),
    read: from({ info: { events: list(kindergartenEvent) } }, ({ info }) => info.events),
    alerts: ["KINDERGARDEN_PAYMENTS_NETWORK_FAILED_ERROR", "KINDERGARDEN_PAYMENTS_NETWORK_UKNNOWN_ERROR"],
  });
}
