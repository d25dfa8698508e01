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

/** One that arrives while the app is open shows like any other. */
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
    // Android asks the person only once the app has a channel.
    await setNotificationChannelAsync("default", { name, importance: AndroidImportance.HIGH });
    return (await getPermissionsAsync()).granted || (await requestPermissionsAsync()).granted;
  },
  token: async (projectId) => (await getExpoPushTokenAsync({ projectId })).data,
  onTouch(listener) {
    // The touch that started the app is kept for the app to fetch, and may be reported as well. Android tells of it again
    // whenever it restores the app that it has closed meanwhile.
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
