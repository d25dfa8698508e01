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
import type { PushService } from "./types";

export type { PushContent } from "./types";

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
    let last: string | undefined;
    // The touch that started the app is kept for the app to fetch, and may be reported as well.
    const take = ({ notification: { request } }: NotificationResponse) => {
      if (request.identifier === last) return;
      last = request.identifier;
      clearLastNotificationResponse();
      listener(request.content);
    };
    const subscription = addNotificationResponseReceivedListener(take);
    const first = getLastNotificationResponse();
    if (first) take(first);
    return () => subscription.remove();
  },
};
