import { beforeEach, expect, test, vi } from "vitest";
import { Common } from "@/common";
import { answers } from "@/services/answers";
import { City } from "../../../city/city";
import * as lists from "../data/lists";
import { registerKey, type SchoolList, tryGetMe } from "../data/school";
import { askRegister, type RegisterList } from "../data/use-register";
import { LibrusClient, LoggedOut, NoAnswer } from "./client";

vi.mock("@/platform/network", () => ({ onNetworkChange: () => () => {} }));
const showLoginPage = vi.hoisted(() => vi.fn());
vi.mock("@/platform/login-page", () => ({ redirectAddress: "app://auth", showLoginPage }));

let city: City;
/** Requests to paths with this end get no answer. */
let lost: RegExp | undefined;

beforeEach(() => {
  city = new City("none");
  lost = undefined;
  answers.clear();
  showLoginPage.mockReset();
  Object.assign(Common, { checkConnectivity: (on: () => unknown) => on(), networkRetries: 1 });
  vi.stubGlobal("fetch", async (url: string, init: RequestInit) => {
    const answer = await city.app.fetch(new Request(url, init));
    if (lost?.test(url)) throw new TypeError("Failed to fetch");
    return answer;
  });
});

const open = (name: string, onRenewed = vi.fn()) => {
  const account = city.register.find(name);
  const { token_type, access_token, refresh_token } = city.register.grant(account);
  const tokens = { token: `${token_type} ${access_token}`, refreshToken: refresh_token };
  return new LibrusClient(tokens, account.Id, onRenewed);
};

const ask = <Answer, Named extends SchoolList>(client: LibrusClient, list: RegisterList<Answer, Named>) =>
  askRegister({ client, profile: { Id: client.accountId ?? 0 } }, list);

/** Logs in on the register's page. */
const logInAs = (name: string) =>
  showLoginPage.mockImplementation(async (page: string) => {
    const query = new URLSearchParams(page.split("?")[1]);
    query.set("account", String(city.register.find(name).Id));
    return (await city.app.request(`/register/OAuth/Login?${query}`)).headers.get("Location");
  });

const { marks, notes, absences, announcements, plannedLessons } = lists;

test("requests that fail with the same expired token share one renewal, and are repeated", async () => {
  const onRenewed = vi.fn();
  const client = open("Maja", onRenewed);
  city.register.expireTokens();
  const found = await Promise.all([ask(client, marks), ask(client, notes), ask(client, absences)]);
  expect(found.map(({ length }) => length > 0)).toEqual([true, true, true]);
  expect(city.received("/api/education/librus_oauth_refresh")).toHaveLength(1);
  expect(onRenewed).toHaveBeenCalledOnce();
  // The next pair of tokens needs the newest refresh token.
  city.register.expireTokens();
  expect(await tryGetMe(client)).toMatchObject({ FirstName: "Maja" });
  expect(showLoginPage).not.toHaveBeenCalled();
});

test.each([
  ["in a reply", []],
  ["by an error", [{ path: "/api/education/librus_oauth_refresh", status: 400 }]],
])("when renewing is refused %s, only a login as the same child helps", async (_how, faults) => {
  const client = open("Maja");
  city.register.expireTokens({ refreshTokensToo: true });
  city.faults = faults;
  await expect(tryGetMe(client)).rejects.toThrow(LoggedOut);
  expect(showLoginPage, "what loads by itself shows no login page").not.toHaveBeenCalled();
  logInAs("Antoni");
  expect(await client.renew()).toBe(false);
  logInAs("Maja");
  expect(await client.renew()).toBe(true);
  expect(await tryGetMe(client)).toMatchObject({ FirstName: "Maja" });
});

test.each([
  ["doesn't answer", /oauth_refresh/, []],
  [
    "is down",
    undefined,
    [{ path: "/api/education/librus_oauth_refresh", status: 503, body: "<p>Przerwa</p>" }],
  ],
])("the login is kept if the city %s", async (_what, silence, faults) => {
  const client = open("Maja");
  city.register.expireTokens();
  lost = silence;
  city.faults = faults;
  const failure = await tryGetMe(client).catch((reason) => reason);
  expect(failure).toBeInstanceOf(NoAnswer);
  expect(failure).not.toBeInstanceOf(LoggedOut);
  expect(showLoginPage).not.toHaveBeenCalled();
});

test("a request without a network is sent when the network is back", async () => {
  vi.useFakeTimers();
  const isOnline = vi.fn((on?: () => unknown): unknown => (on ? on() : true)).mockReturnValueOnce(false);
  Object.assign(Common, { checkConnectivity: isOnline });
  const me = tryGetMe(open("Maja"));
  await vi.advanceTimersByTimeAsync(1000);
  vi.useRealTimers();
  expect(await me).toMatchObject({ FirstName: "Maja" });
});

test("there are never more requests at once than the phone can send", async () => {
  const send = fetch;
  let underWay = 0;
  let most = 0;
  vi.stubGlobal("fetch", async (...request: Parameters<typeof fetch>) => {
    underWay += 1;
    most = Math.max(most, underWay);
    return send(...request).finally(() => {
      underWay -= 1;
    });
  });
  const client = open("Maja");
  await Promise.all([ask(client, marks), ask(client, notes), ask(client, absences)]);
  expect(most).toBe(5);
});

test("a list fails if it gets no answer, or if a list that it needs gets none", async () => {
  const client = open("Maja");
  lost = /\/(PlannedLessons|Subjects)/;
  await expect(ask(client, plannedLessons)).rejects.toThrow(plannedLessons.alert);
  await expect(ask(client, marks)).rejects.toThrow(marks.alert);
  expect(await ask(client, announcements)).not.toHaveLength(0);
  // A child opens with 30 requests at once.
  city.faults = [{ path: "/register/2.0/Notes", status: 429 }];
  await expect(ask(client, notes)).rejects.toThrow(notes.alert);
});

test("descriptive grades are requested only if the school uses them", async () => {
  lost = /\/DescriptiveGrades$/;
  expect(await ask(open("Maja"), lists.descriptiveGrades)).toEqual([]);
});

test("an empty entry in a list is left out", async () => {
  const note = { Id: 1, Date: "2026-03-05", Text: "Pomaga młodszym" };
  city.faults = [{ path: "/register/2.0/Notes", status: 200, body: { Notes: [null, note] } }];
  expect(await ask(open("Maja"), notes)).toMatchObject([note]);
});

test("a list that the school doesn't have is empty, and grades show without their comments", async () => {
  const client = open("Maja");
  city.faults = [{ path: "/register/2.0/SchoolNotices", status: 403, body: { Status: "Error" } }];
  lost = /\/Grades\/Comments/;
  expect(await ask(client, announcements)).toEqual([]);
  expect(await ask(client, marks)).not.toHaveLength(0);
});

test("rows keep their details if the school's lists fail to load again", async () => {
  const client = open("Maja");
  const known = await ask(client, marks);
  await answers.invalidateQueries({ queryKey: registerKey(client) });
  lost = /\/(Subjects|Users|Units)/;
  expect(await ask(client, marks)).toEqual(known);
});
