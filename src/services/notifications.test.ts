/*
 * Checks how the notification settings travel between the phone's storage and the city. Each
 * operation of `api.pushes` is replaced by one that notes its name and fields in `sent` and
 * returns the current `answer`. Tests put settings into `secureStorage`, call one of the tools,
 * then look at `sent` or at what is stored. The order in `sent` matters, since unsent settings
 * must go out before the city's copy is fetched.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { Common } from "@/common";
import { type StoredName, secureStorage } from "@/platform/storage";
import { api } from "./api";
import { NotificationsTools } from "./notifications";

const tools = new NotificationsTools();
const stored = (name: StoredName) => secureStorage.get(name);

/** What the city has received, and its reply. */
let sent: [operation: string, fields: Record<string, string>][];
/**
 * Untyped, so that tests can also give replies of the wrong shape. It is read at each call, so a
 * test can change it between two calls.
 */
let answer: unknown;

beforeEach(() => {
  localStorage.clear();
  sent = [];
  answer = { data: { notifications: { status: 0 } } };
  const operation = (name: string) => async (fields: Record<string, string>) => {
    sent.push([name, fields]);
    return answer;
  };
  Object.assign(Common, {
    pushToken: "phone",
    tools: { logDebug() {} },
  });
  // Goes through the keys of `api.pushes`, so an operation added there is replaced as well.
  for (const name of Object.keys(api.pushes)) Object.assign(api.pushes, { [name]: operation(name) });
});

// The hours are 09:00 and 17:00 because the first choices are stored before sending. The fallbacks
// 10:00 and 18:00 apply only to a setting that is empty or missing.
test("a new phone gets its first settings, and sends them to the city", async () => {
  await tools.tryInitialize();
  expect(sent).toEqual([
    [
      "register",
      {
        platform: "expo",
        registration_id: "phone",
        client_package_name: "org.example.morvik",
        alerts: "1",
        events: "1",
        news: "1",
        fillings: "1",
        air: "0",
        alerts_at_night: "0",
        alerts_at_weekends: "0",
        events_at_night: "0",
        events_at_weekends: "0",
        events_hours_from: "09:00",
        events_hours_to: "17:00",
        air_at_night: "0",
        air_at_weekends: "0",
        air_level: "150",
        air_district: "",
        news_at_night: "0",
        news_at_weekends: "0",
        news_hours_from: "09:00",
        news_hours_to: "17:00",
        fillings_at_night: "0",
        fillings_at_weekends: "0",
        fillings_hours_from: "09:00",
        fillings_hours_to: "17:00",
      },
    ],
  ]);
  await secureStorage.set("SETTINGS.news", "false");
  // The phone is marked as initialized by now, so this start only sends what is stored.
  await tools.tryInitialize();
  expect(sent[1]?.[1].news).toBe("0");
});

// First values go only where nothing is stored: news keeps its "false" and is sent as "0", while
// events gets "true" and is sent as "1".
test("settings from before the phone's registration stay", async () => {
  await secureStorage.set("SETTINGS.news", "false");
  await tools.tryInitialize();
  expect(sent[0]?.[1]).toMatchObject({ news: "0", events: "1" });
});

// A level must be above 0, so -5 becomes 150. An empty hour gets its fallback, and the district
// passes through with its special characters unchanged.
test.each<[StoredName, ...string[]]>([
  ["SETTINGS.airLevel", "-5", "air_level", "150"],
  ["SETTINGS.airLevel", "80", "air_level", "80"],
  ["SETTINGS.newsHoursTo", "", "news_hours_to", "18:00"],
  ["SETTINGS.airRegion", "Rybaki & Port=1", "air_district", "Rybaki & Port=1"],
])("%s %j is sent as %s %j", async (key, value, field, text) => {
  await secureStorage.set(key, value);
  await tools.trySubscribe();
  expect(sent[0]?.[1][field]).toBe(text);
});

test("the phone takes over the city's copy", async () => {
  // Switches come back with the prefix `notify_`, as numbers or texts. An absent one, like alerts
  // here, is stored as off, which is an empty text. The level "x" isn't a number and becomes 150.
  const settings = {
    notify_news: 1,
    notify_air: "1",
    notify_events: "0",
    air_level: "x",
    news_hours_from: "",
  };
  answer = { data: { notifications: { status: 0, settings } } };
  const done = vi.fn();
  await tools.tryReload(done);
  expect(done).toHaveBeenCalledWith(true);
  const keys = ["news", "air", "events", "alerts", "airLevel", "newsHoursFrom"];
  expect(await Promise.all(keys.map((key) => stored(`SETTINGS.${key}`)))).toEqual([
    "true",
    "true",
    "",
    "",
    "150",
    "10:00",
  ]);
});

// Two replies without data, one with a status other than 0, and one with an empty copy, which
// would otherwise turn all switches off.
test.each([
  [false],
  ["timeout"],
  [{ data: { notifications: { status: 1 } } }],
  [{ data: { notifications: { status: 0, settings: [] } } }],
])("after %j the phone's settings stay", async (given) => {
  await secureStorage.set("SETTINGS.news", "true");
  answer = given;
  const done = vi.fn();
  await tools.tryReload(done);
  expect(done).toHaveBeenCalledWith(false);
  expect(await stored("SETTINGS.news")).toBe("true");
});

// The failed `trySubscribe` leaves the unsent mark. The first reload registers again, fails and
// stops before `getSettings`; the second registers with success, which removes the mark, and then
// fetches the copy.
test("a setting that didn't reach the city stays, and is sent again first", async () => {
  await secureStorage.set("SETTINGS.news", "true");
  answer = false;
  await tools.trySubscribe();
  const done = vi.fn();
  await tools.tryReload(done);
  expect(done).toHaveBeenCalledWith(false);
  answer = { data: { notifications: { status: 0, settings: { notify_news: 1 } } } };
  await tools.tryReload(done);
  expect(done).toHaveBeenLastCalledWith(true);
  expect(sent.map(([name]) => name)).toEqual(["register", "register", "register", "getSettings"]);
});

describe("a phone", () => {
  const operations = () => sent.map(([name]) => name);

  test("without notifications sends nothing until they are turned on again", async () => {
    await tools.trySubscribe();
    await tools.trySubscriptionUpdate(() => tools.tryUnsubscribe());
    // `trySubscriptionUpdate` doesn't wait for the promise that its callback returns, so the test
    // has to wait for "unregister" itself.
    await vi.waitFor(() => expect(operations()).toEqual(["register", "register", "unregister"]));
    await tools.trySubscriptionUpdate();
    expect(sent).toHaveLength(3);
    // Logging in marks the phone as subscribed again, so the next update is sent; the one before
    // it stopped at the stored "false".
    await tools.trySyncOnLogin();
    await tools.trySubscriptionUpdate();
    expect(operations().slice(3)).toEqual(["onLogin", "register"]);
  });

  test("without a push token sends nothing", async () => {
    Common.pushToken = "";
    const done = vi.fn();
    await tools.trySubscribe();
    await tools.trySyncOnLogin();
    await tools.tryReload(done);
    // Called without an argument, which tells a missing token apart from a failed reload, where
    // `done` gets false.
    expect(done).toHaveBeenCalledWith();
    expect(sent).toEqual([]);
  });
});
