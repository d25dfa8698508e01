import pLimit from "p-limit";
import { Common, settings } from "@/common";
import { secureStorage } from "@/platform/storage";
import { api } from "./api";
import type { Reply } from "./http";
import { byKey, flag, from, number, readReply, record } from "./replies";

/** Converts a setting between the form stored on the phone and the city's. */
interface Kind {
  toCity: (stored: string | null) => string;
  fromCity: (field: unknown) => string;
}

const onOff: Kind = {
  toCity: (stored) => (stored === "true" ? "1" : "0"),
  fromCity: (field) => (flag(field) ? "true" : ""),
};
const textOr = (text: string): Kind => ({
  toCity: (stored) => stored || text,
  fromCity: (field) => String(field || text),
});
const since = textOr("10:00");
const until = textOr("18:00");
const wholeLevel = (value: unknown) => {
  const level = Number.parseInt(String(value), 10);
  return String(level > 0 ? level : 150);
};
const level: Kind = { toCity: wholeLevel, fromCity: wholeLevel };
const district = textOr("");

/** All settings: the name on the phone, the field at the city, the conversion, and the value on a new phone. */
const choices: [name: string, field: string, kind: Kind, first: string][] = [
  ["alerts", "alerts", onOff, "true"],
  ["events", "events", onOff, "true"],
  ["news", "news", onOff, "true"],
  ["fillings", "fillings", onOff, "true"],
  ["air", "air", onOff, "false"],
  ["alertsAtNight", "alerts_at_night", onOff, "false"],
  ["alertsAtWeekends", "alerts_at_weekends", onOff, "false"],
  ["eventsAtNight", "events_at_night", onOff, "false"],
  ["eventsAtWeekends", "events_at_weekends", onOff, "false"],
  ["eventsHoursFrom", "events_hours_from", since, "09:00"],
  ["eventsHoursTo", "events_hours_to", until, "17:00"],
  ["airAtNight", "air_at_night", onOff, "false"],
  ["airAtWeekends", "air_at_weekends", onOff, "false"],
  ["airLevel", "air_level", level, "150"],
  ["airRegion", "air_district", district, ""],
  ["newsAtNight", "news_at_night", onOff, "false"],
  ["newsAtWeekends", "news_at_weekends", onOff, "false"],
  ["newsHoursFrom", "news_hours_from", since, "09:00"],
  ["newsHoursTo", "news_hours_to", until, "17:00"],
  ["fillingsAtNight", "fillings_at_night", onOff, "false"],
  ["fillingsAtWeekends", "fillings_at_weekends", onOff, "false"],
  ["fillingsHoursFrom", "fillings_hours_from", since, "09:00"],
  ["fillingsHoursTo", "fillings_hours_to", until, "17:00"],
];

/** The city returns these fields under longer names. */
const returned: Record<string, string> = {
  alerts: "notify_communicates",
  events: "notify_events",
  news: "notify_news",
  fillings: "notify_fillings",
  air: "notify_air",
};

/** The settings of a new phone, as they are stored. */
export const firstChoices = Object.fromEntries(choices.map(([name, , , first]) => [name, first]));

const INITIALIZED = "NOTIFICATIONS.initialized";
/** Whether this phone has asked the city for notifications: "true" or "false". */
const SUBSCRIBED = "NOTIFICATIONS.subsribed";

/** "true" while the city doesn't have the phone's latest settings. */
const UNSENT = "NOTIFICATIONS.unsent";

/** The phone's settings and its push token, as the city expects them. */
async function pushSettings(): Promise<Record<string, string>> {
  const fields = choices.map(async ([name, field, { toCity }]) => [
    field,
    toCity(await secureStorage.get(`SETTINGS.${name}`)),
  ]);
  return {
    platform: settings.pushPlatform,
    registration_id: Common.pushToken ?? "",
    client_package_name: settings.androidPackage,
    ...Object.fromEntries(await Promise.all(fields)),
  };
}

/** The city's copy of the settings, if the reply holds one. An empty copy is ignored: it would turn everything off. */
const readCopy = from(
  { notifications: record({}, { settings: byKey((sent: unknown) => sent), status: number }) },
  ({ notifications: { status, settings } }) =>
    status === 0 && Object.keys(settings).length > 0 ? settings : undefined,
);

const oneAtATime = pLimit(1);
let lastSent: object | undefined;

/** Sends one request after the other, so that the latest settings reach the city last. Failures are only logged. */
const inTurn = (request: () => Promise<Reply>): Promise<Reply | undefined> =>
  oneAtATime(request).catch((error) => void Common.tools.logDebug(error));

/** Keeps the notification settings on the phone and at the city the same. */
export class NotificationsTools {
  /** Also stores the first settings on a new phone. */
  async tryInitialize() {
    if ((await secureStorage.get(INITIALIZED)) !== "true") {
      // The user may have changed a setting before the push service has answered.
      for (const [name, , , first] of choices)
        if ((await secureStorage.get(`SETTINGS.${name}`)) === null)
          await secureStorage.set(`SETTINGS.${name}`, first);
      await secureStorage.set(INITIALIZED, "true");
    }
    await this.trySubscribe();
  }

  async applyNotificationsToLocalStorage(fields: Record<string, unknown>, done?: (applied: true) => void) {
    await Promise.all(
      choices.map(([name, field, { fromCity }]) =>
        secureStorage.set(`SETTINGS.${name}`, fromCity(fields[returned[field] ?? field])),
      ),
    );
    done?.(true);
  }

  /**
   * Takes over the city's copy, once the city has the phone's latest settings, and if `isWanted` still says so when the
   * copy comes. `done` gets whether that has happened, and nothing when the phone has no push token.
   */
  async tryReload(done?: (applied?: boolean) => void, isWanted = () => true) {
    if (!Common.pushToken) return done?.();
    if (!(await this.sendUnsent())) return done?.(false);
    await secureStorage.set(SUBSCRIBED, "true");
    const reply = await inTurn(() => api.pushes.getSettings());
    const fields = reply && readReply(reply, readCopy);
    if (fields && isWanted()) await this.applyNotificationsToLocalStorage(fields, done);
    else done?.(false);
  }

  /** Sends the phone's settings if the city doesn't have the latest ones. Gives whether it has them now. */
  async sendUnsent(): Promise<boolean> {
    return (await secureStorage.get(UNSENT)) !== "true" || this.register();
  }

  async trySubscriptionUpdate(done?: () => void) {
    const subscribed = await secureStorage.get(SUBSCRIBED);
    if (!subscribed || subscribed === "false") return;
    if (await this.register()) done?.();
  }

  async trySyncOnLogin() {
    if (!Common.pushToken) return;
    await secureStorage.set(SUBSCRIBED, "true");
    const reply = await inTurn(async () => api.pushes.onLogin(await pushSettings()));
    const fields = reply && readReply(reply, readCopy);
    if (fields) await this.applyNotificationsToLocalStorage(fields);
  }

  async trySubscribe() {
    await this.register();
  }

  async tryUnsubscribe() {
    if ((await secureStorage.get(SUBSCRIBED)) === "false") return;
    await secureStorage.set(SUBSCRIBED, "false");
    await inTurn(async () => api.pushes.unregister(await pushSettings()));
  }

  /** Whether the city has the settings now. */
  private async register(): Promise<boolean> {
    if (!Common.pushToken) return false;
    const sending = {};
    lastSent = sending;
    await Promise.all([secureStorage.set(SUBSCRIBED, "true"), secureStorage.set(UNSENT, "true")]);
    const reply = await inTurn(async () => api.pushes.register(await pushSettings()));
    if (reply?.data && lastSent === sending) await secureStorage.remove(UNSENT);
    return Boolean(reply?.data);
  }
}
