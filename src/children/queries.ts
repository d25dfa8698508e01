import type { AlertKey } from "@/i18n";
import { answers, fetchAnswer } from "@/services/answers";
import { api } from "@/services/api";
import { isDone } from "@/services/ask";
import type { Reply, RequestOptions } from "@/services/http";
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

const permissionsOf = (childId: Id) => ({
  queryKey: ["kindergarten", "permissions", String(childId)],
  ask: (options: RequestOptions) => api.children.getPermissions(childId, options),
  read: from({ permissions }, (reply) => reply.permissions),
  alerts: [
    "KINDERGARDEN_PERMISSIONS_NETWORK_FAILED_ERROR",
    "KINDERGARDEN_PERMISSIONS_NETWORK_UKNNOWN_ERROR",
  ] satisfies [AlertKey, AlertKey],
  tellsWhy: true,
});

/** The people who may fetch the child, including those the kindergarten hasn't confirmed. */
export const usePermissions = (childId: Id, isQuiet?: boolean) =>
  useAnswer({ ...permissionsOf(childId), isPersonal: true, isQuiet });

/** For `deliver()`: whether the list, as it is now, shows what the kindergarten was asked for, if `isDoneIn` can tell. */
export const findIn =
  <Clue>(childId: Id, isDoneIn: (permissions: PickupPermission[], clue: Clue) => boolean | undefined) =>
  async (_: unknown, clue: Clue) => {
    const now = await fetchAnswer({ ...permissionsOf(childId), isQuiet: true }).catch(() => undefined);
    const isThere = now && isDoneIn(now, clue);
    return isThere === false ? null : isThere;
  };

/** For `deliver()`: adds or withdraws a permission, and loads the list again. */
export function permissionChange(childId: Id, act: "ADD" | "REMOVE", send: () => Promise<Reply<unknown>>) {
  const alerts = `KINDERGARDEN_PERMISSIONS_${act}_NETWORK` as const;
  const { queryKey } = permissionsOf(childId);
  const renew = () => void answers.invalidateQueries({ queryKey, refetchType: "all" });
  return {
    send: () => send().finally(renew),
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
