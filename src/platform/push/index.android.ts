import {
  AndroidImportance,
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  getExpoPushTokenAsync,
  getLastNotificationResponse,
  getPermissionsAsync,
  type NotificationResponse,
  requestPermissionsAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from "expo-notifications";
import { plainStorage } from "../storage";
import type { PushService } from "./types";

export type { PushContent } from "./types";

const TOUCHED = "NOTIFICATIONS.touched";
const REMEMBERED = 20;

/** Notifications also show while the app is open. */
setNotificationHandler({
  handleNotification: async () => ({
    shouldShowBanner: true,
    shouldShowList: true,
    shouldPlaySound: true,
    shouldSetBadge: true,
  }),
});

export const pushService: PushService = {
  async askPermission(name) {
    // Android asks for permission only once the app has a channel.
    await setNotificationChannelAsync("default", { name, importance: AndroidImportance.HIGH });
    return (await getPermissionsAsync()).granted || (await requestPermissionsAsync()).granted;
  },
  token: async (projectId) => (await getExpoPushTokenAsync({ projectId })).data,
  onTouch(listener) {
    // The touch that started the app has to be fetched, and may be reported as well. Android also reports it again each
    // time it restores the app. So the ids of touched notifications are stored.
    const take = async ({ notification: { request } }: NotificationResponse) => {
      clearLastNotificationResponse();
      let isNew = true;
      const remember = (stored: string | null) => {
        const touched = new Set(stored?.split(" "));
        isNew = !touched.has(request.identifier);
        return [...touched.add(request.identifier)].slice(-REMEMBERED).join(" ");
      };
      await plainStorage.change(TOUCHED, remember).catch(() => {});
      if (isNew) listener(request.content);
    };
    const subscription = addNotificationResponseReceivedListener(take);
    const first = getLastNotificationResponse();
    if (first) take(first);
    return () => subscription.remove();
  },
};
