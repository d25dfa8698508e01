import { phone } from "../phone";
import type { PushService } from "./types";

export type { PushContent } from "./types";

/** A browser gets no notifications; `phone.touch` simulates a touched one. */
export const pushService: PushService = {
  askPermission: async () => phone.notifications.allowed,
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
