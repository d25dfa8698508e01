import { applicationId } from "expo-application";
import { ActivityAction, startActivityAsync } from "expo-intent-launcher";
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
import { Linking } from "react-native";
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

const isAllowed = async () => (await getPermissionsAsync()).granted;

export const pushService: PushService = {
  isAllowed,
  async askPermission(name) {
    // Android asks for permission only once the app has a channel.
    await setNotificationChannelAsync("default", { name, importance: AndroidImportance.HIGH });
    return (await isAllowed()) || (await requestPermissionsAsync()).granted;
  },
  openSettings() {
    const extra = { "android.provider.extra.APP_PACKAGE": applicationId };
    // Android 7 has no page for the notifications alone.
    startActivityAsync(ActivityAction.APP_NOTIFICATION_SETTINGS, { extra }).catch(Linking.openSettings);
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
