import { addDebugTextSpaced, Common, settings } from "@/common";
import { type AlertKey, getTranslateDirect } from "@/i18n";
import { ANNOUNCEMENTS } from "@/news";
import { device } from "@/platform/device";
import { type PushContent, pushService } from "@/platform/push";
import { secureStorage } from "@/platform/storage";
import { NotificationsTools } from "@/services/notifications";
import type { Destination } from "@/services/routes";
import { say } from "@/services/say";
import { getStartupInfoEx } from "@/services/startup-data";
import type { Id } from "@/services/values";
import type { AppLock } from "./lock";

/** The app comes to the front first. */
const BEFORE_OPENING = 1000;
/** A message at once would be gone with the first screen's own. */
const BEFORE_MESSAGE = 3000;

/** What the city sends along. */
interface Data {
  type?: unknown;
  id: Id;
  category_id?: Id;
}

const onlySignedIn = (destination: Destination) => Boolean(Common.key) && destination;

/** By the notification's type. */
const destinations = new Map<unknown, (data: Data) => Destination | false>([
  ["update", () => ["UpdateCheck"]],
  ["card", () => onlySignedIn(["Cards", { showOwnCardSetTime: Date.now(), showOwnCard: true }])],
  ["air", (airNotification) => ["WeatherAirNotification", { airNotification }]],
  ["article", ({ id, category_id }) => ["Article", { id, category_id }]],
  ["event", ({ id }) => ["Event", { id }]],
  ["alert", ({ id }) => ["Article", { id, mode: "alert", category_id: ANNOUNCEMENTS }]],
  ["filling", ({ id }) => ["FillingsView", { id }]],
  ["education", ({ id }) => onlySignedIn(["StudentLibrusListFamily", { person_id: id }])],
]);

const note = (line: string) => addDebugTextSpaced(`PUSH: ${line}`);

/** Notifications: the way from the city to this phone, and from a touched one to its screen. */
export class Push {
  private registration?: Promise<void>;

  constructor(private readonly lock: AppLock) {}

  /** From the start, since a touch may be what has started the app. */
  listen = () =>
    pushService.onTouch((content) => {
      if (Common.navigation) setTimeout(() => this.open(content), BEFORE_OPENING);
      else this.open(content);
    });

  /** Once a start. */
  register = () => {
    this.registration ??= this.findToken().then(async (token) => {
      Common.pushToken = token;
      if (token) secureStorage.set("NOTIFICATIONS.pushToken", token);
      await new NotificationsTools().tryInitialize();
    });
  };

  private async findToken(): Promise<string> {
    note("Registration started");
    if (!device.isPhysical) return this.fail("NOTIFICATIONS_EMULATOR_ERROR");
    try {
      const t = await getTranslateDirect("settings");
      const isAllowed = await pushService.askPermission(t.text("notifications"));
      note(`Permissions Status: ${isAllowed ? "granted" : "denied"}`);
      if (!isAllowed)
        return this.fail("PERMISSIONS_NOTIFICATIONS_ERROR", "notifications-failed-to-get-permissions");
      const token = await pushService.token(settings.pushProject);
      return token || this.fail("NOTIFICATIONS_TOKEN_ERROR", "notifications-failed-to-get-token");
    } catch (error) {
      note(`Token Error: ${error}`);
      return "";
    }
  }

  private fail(message: AlertKey, alertTag?: string) {
    const options = { alertTag, alertDoNotShowAgain: Boolean(alertTag) };
    setTimeout(() => say(message, options), BEFORE_MESSAGE);
    return "";
  }

  /** Without a stack the notification waits for the next one. By then it is known who is signed in. */
  private open({ data }: PushContent) {
    if (!data) return;
    const record = (!data.type && data.body ? data.body : data) as Data;
    const isStarting = !Common.navigation;
    const go = () => {
      Common.unlockNotificationAction = false;
      const destination = destinations.get(record.type)?.(record);
      if (!destination) return;
      // The dashboard would cover the screen.
      this.lock.needNavigateToMain = false;
      Common.navigation?.navigate(...destination);
      // The start asks for them itself.
      if (record.type === "alert" && !isStarting) renewAnnouncements();
    };
    if (isStarting) Common.unlockNotificationAction = go;
    else go();
  }
}

/** The dashboard doesn't know yet what the notification is about. Its reader waits for the article only. */
async function renewAnnouncements() {
  const data = await getStartupInfoEx(() => true);
  if (data) Common.startup_data = data;
}
