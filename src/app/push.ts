import { addDebugTextSpaced, Common, settings } from "@/common";
import { type AlertKey, getTranslateDirect } from "@/i18n";
import { ANNOUNCEMENTS } from "@/news";
import { device } from "@/platform/device";
import { type PushContent, pushService } from "@/platform/push";
import { secureStorage } from "@/platform/storage";
import { NotificationsTools } from "@/services/notifications";
import { id, type Read, record, text } from "@/services/replies";
import type { Destination } from "@/services/routes";
import { say } from "@/services/say";
import { unconfirmed } from "@/services/session";
import { getStartupInfoEx } from "@/services/startup-data";
import type { Opening } from "./opening";

/** In milliseconds: the app comes to the front first. */
const BEFORE_OPENING = 1000;
/** In milliseconds: an earlier message would be replaced by one of the first screen. */
const BEFORE_MESSAGE = 3000;

/** The data that the city sends with a notification. */
const notification = record({}, { type: text, id, category_id: id });
interface Data extends Read<typeof notification> {}

const onlySignedIn = (destination: Destination) => Boolean(Common.key) && destination;

/** The screen that a touched notification opens, by its type. */
const destinations = new Map<string | undefined, (data: Data) => Destination | false>([
  ["update", () => ["UpdateCheck"]],
  ["card", () => onlySignedIn(["Cards", { showOwnCardSetTime: Date.now(), showOwnCard: true }])],
  ["air", (airNotification) => ["WeatherAirNotification", { airNotification }]],
  ["article", ({ id = "", category_id }) => ["Article", { id, category_id }]],
  ["event", ({ id = "" }) => ["Event", { id }]],
  ["alert", ({ id = "" }) => ["Article", { id, mode: "alert", category_id: ANNOUNCEMENTS }]],
  ["filling", ({ id = "" }) => ["FillingsView", { id }]],
  ["education", ({ id }) => onlySignedIn(["StudentLibrusListFamily", { person_id: id }])],
]);

const note = (line: string) => addDebugTextSpaced(`PUSH: ${line}`);

/** Registers this phone for notifications, and opens the screen of a touched one. */
export class Push {
  private registration?: Promise<void>;
  /** The user has forbidden notifications, or the push service hasn't answered. */
  private hasFailed = false;

  constructor(private readonly opening: Opening) {}

  /** Called at the start: the touch of a notification may have started the app. */
  listen = () =>
    pushService.onTouch((content) => {
      if (Common.navigation) setTimeout(() => this.open(content), BEFORE_OPENING);
      else this.open(content);
    });

  /** Runs once after each start. */
  register = () => {
    this.registration ??= this.findToken()
      .then(async (token) => {
        Common.pushToken = token;
        if (token) secureStorage.set("NOTIFICATIONS.pushToken", token).catch(() => {});
        await new NotificationsTools().tryInitialize();
      })
      .catch((error) => note(`Registration failed: ${error}`));
  };

  /** Another try may succeed by now, or the user may have allowed the notifications in the phone's settings. */
  registerIfAllowed = async () => {
    if (!this.hasFailed || !(await pushService.isAllowed())) return;
    this.hasFailed = false;
    this.registration = undefined;
    this.register();
  };

  private async findToken(): Promise<string> {
    note("Registration started");
    if (!device.isPhysical) return this.fail("NOTIFICATIONS_EMULATOR_ERROR");
    try {
      const t = await getTranslateDirect("settings");
      const isAllowed = await pushService.askPermission(t.text("notifications"));
      note(`Permissions Status: ${isAllowed ? "granted" : "denied"}`);
      this.hasFailed = !isAllowed;
      if (!isAllowed)
        return this.fail("PERMISSIONS_NOTIFICATIONS_ERROR", "notifications-failed-to-get-permissions");
      const token = await pushService.token(settings.pushProject);
      return token || this.fail("NOTIFICATIONS_TOKEN_ERROR", "notifications-failed-to-get-token");
    } catch (error) {
      note(`Token Error: ${error}`);
      this.hasFailed = true;
      return "";
    }
  }

  private fail(message: AlertKey, alertTag?: string) {
    const options = { alertTag, alertDoNotShowAgain: Boolean(alertTag) };
    setTimeout(() => say(message, options), BEFORE_MESSAGE);
    return "";
  }

  /** Without a stack, the notification waits until there is one. By then the session is known. */
  private open({ data }: PushContent) {
    const sent = notification(!data?.type && data?.body ? data.body : data, []);
    if (!sent) return;
    if (Common.navigation) endRetryQuestion();
    // At the start they are loaded anyway.
    if (sent.type === "alert" && Common.navigation) renewAnnouncements();
    this.opening.open("notification", () => destinations.get(sent.type)?.(sent));
  }
}

/**
 * Whether to try again is asked about the page on show, and would lie over the one that opens now. If something is being sent,
 * only the user may give it up.
 */
async function endRetryQuestion() {
  const t = await getTranslateDirect("alerts");
  if (Common.isAlert() === t.text("NETWORK_RETRY") && unconfirmed().length === 0)
    Common.closeAlertOrExecute(() => {});
}

/** Loads the announcements for the dashboard again, in the background: the article itself is loaded by its screen. */
async function renewAnnouncements() {
  const data = await getStartupInfoEx(() => true);
  if (data) Common.startup_data = data;
}
