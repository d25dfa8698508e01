import { Common, settings } from "@/common";
import type { RequestOptions } from "../http";
import { type Fields, post } from "./client";

/** The city's copy of the phone's wishes; status 0 when there is one. */
export interface WishesReply {
  notifications?: { status: number | string; settings?: Fields };
}

/** The phone's own wishes hold meanwhile, and are sent again later: nobody is asked whether to try again. */
const send = (operation: string, wishes: Fields, options?: RequestOptions) =>
  post<WishesReply>(`/contents/notifications/${operation}`, {
    session: true,
    body: wishes,
    isQuiet: true,
    ...options,
  });

/** Which notifications the city sends to this phone, also while nobody is signed in. */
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
    /** Where the push service finds this phone; empty until it has said so. */
    pushToken?: string;
  }
}
