import { Common, settings } from "@/common";
import type { RequestOptions } from "../http";
import { type Fields, post } from "./client";

/** Asks no question after a failure: the phone's own settings hold, and are sent again later. */
const send = (operation: string, wishes: Fields, options?: RequestOptions) =>
  post(`/contents/notifications/${operation}`, {
    session: true,
    body: wishes,
    changes: false,
    isQuiet: true,
    ...options,
  });

/** The notifications that the city sends to this phone, also to guests. */
export const pushes = {
  getSettings: (options?: RequestOptions) =>
    send(
      "get_push_settings",
      { platform: settings.pushPlatform, registration_id: Common.pushToken },
      options,
    ),
  register: (wishes: Fields, options?: RequestOptions) => send("register", wishes, options),
  onLogin: (wishes: Fields, options?: RequestOptions) => send("onlogin", wishes, options),
  unregister: (wishes: Fields, options?: RequestOptions) => send("unregister", wishes, options),
};

declare module "@/common" {
  interface CommonRecord {
    /** The phone's push token; empty until the push service has given one. */
    pushToken?: string;
  }
}
