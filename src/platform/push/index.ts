import { phone } from "../phone";
import type { PushService } from "./types";

export type { PushContent } from "./types";

/** A browser gets no notifications; `phone.touch` simulates a touched one. */
export const pushService: PushService = {
  isAllowed: async () => phone.notifications.allowed,
  askPermission: async () => phone.notifications.allowed,
  /** As if the user turned the notifications on or off there. */
  openSettings() {
    phone.notifications.allowed = !phone.notifications.allowed;
  },
  token: async () => phone.notifications.token,
  onTouch(listener) {
    phone.touch = (data) => listener({ data });
    const { touchedAtStart } = phone.notifications;
    if (touchedAtStart) listener({ data: touchedAtStart });
    return () => {
      phone.touch = undefined;
    };
  },
};
