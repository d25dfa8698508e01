import type { InvalidateOptions } from "@tanstack/react-query";
import type { Translator } from "@/i18n";
import { answers } from "@/services/answers";
import { api } from "@/services/api";
import { deliver, isDone } from "@/services/ask";
import type { Reply } from "@/services/http";
import { from, list, number, record } from "@/services/replies";
import type { Id } from "@/services/values";
import { useAnswer } from "@/ui/answer/use-answer";
import { kindergartenEvent } from "./attendance";
import { isInKindergarten, person } from "./child";
import { type PickupPermission, permissions } from "./permission";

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

interface Change {
  act: "ADD" | "REMOVE";
  /** The person or the permission that it is about. */
  id: Id;
  send: () => Promise<Reply<unknown>>;
  /** If the reply is lost, the new list tells whether the kindergarten has done it. */
  isDoneIn: (permissions: PickupPermission[]) => boolean;
}

/** Adds or withdraws a permission, and loads the list again. */
export function changePermissions(t: Translator, childId: Id, { act, id, send, isDoneIn }: Change) {
  const queryKey = permissionsKey(childId);
  const renew = (options?: InvalidateOptions) =>
    answers.invalidateQueries({ queryKey, refetchType: "all" }, options);
  const alerts = `KINDERGARDEN_PERMISSIONS_${act}_NETWORK` as const;
  return deliver(t, {
    what: `${act} permission ${childId} ${id}`,
    send: () => send().finally(() => void renew()),
    alerts: [`${alerts}_FAILED_ERROR`, `${alerts}_UKNNOWN_ERROR`],
    read: from(record({}, { permission: record({}, { status: number }) }), ({ permission }) =>
      isDone(permission?.status),
    ),
    async find() {
      // The list may be on its way already.
      await renew({ cancelRefetch: false });
      const { data, isInvalidated } = answers.getQueryState<PickupPermission[]>(queryKey) ?? {};
      return isInvalidated ? undefined : data && (isDoneIn(data) || null);
    },
  });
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
