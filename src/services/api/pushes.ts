import { Common, settings } from "@/common";
import { type Fields, requests, type WhenFocused } from "./client";

/** Which notifications the city sends to this phone, also while nobody is signed in. */
export const pushes = {
  getSettings: (whenFocused: WhenFocused) =>
    requests.post(whenFocused, "/contents/notifications/get_push_settings", {
      force_key: 1,
      platform: settings.pushPlatform,
      registration_id: Common.pushToken,
    }),
  register: (whenFocused: WhenFocused, wishes: Fields) =>
    requests.post(whenFocused, "/contents/notifications/register", { force_key: 1, ...wishes }),
  onLogin: (whenFocused: WhenFocused, wishes: Fields) =>
    requests.post(whenFocused, "/contents/notifications/onlogin", { force_key: 1, ...wishes }),
  unregister: (whenFocused: WhenFocused, wishes: Fields) =>
    requests.post(whenFocused, "/contents/notifications/unregister", { force_key: 1, ...wishes }),
};

declare module "@/common" {
  interface CommonRecord {
    /** Where the push service finds this phone; empty until it has said so. */
    pushToken?: string;
  }
}
