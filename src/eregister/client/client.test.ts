import { beforeEach, expect, test, vi } from "vitest";
import { Common } from "@/common";
import { City } from "../../../city/city";
import { LibrusClient, LoggedOut, NoAnswer } from "./client";
import { tryGetDataset } from "./dataset";
import { type Profile, tryGetMe } from "./dataset/school";
import { lacksGrades } from "./merged-grades";

const showLoginPage = vi.hoisted(() => vi.fn());
vi.mock("@/platform/login-page", () => ({ redirectAddress: "app://auth", showLoginPage }));

let city: City;
/** What becomes of requests to paths that end like this. */
let lost: RegExp | undefined;

beforeEach(() => {
  city = new City("none");
  lost = undefined;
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

const datasetOf = async (client: LibrusClient) => tryGetDataset(client, (await tryGetMe(client)) as Profile);

/** Somebody logs in on the register's page. */
const logInAs = (name: string) =>
  showLoginPage.mockImplementation(async (page: string) => {
    const query = new URLSearchParams(page.split("?")[1]);
    query.set("account", String(city.register.find(name).Id));
    return (await city.app.request(`/register/OAuth/Login?${query}`)).headers.get("Location");
  });

test("all requests that meet an expired token share one new pair, and go on with it", async () => {
  const onRenewed = vi.fn();
  const client = open("Maja", onRenewed);
  city.register.expireTokens();
  const dataset = await datasetOf(client);
  expect(dataset.common.profile.FirstName).toBe("Maja");
  expect(dataset.announcements).not.toHaveLength(0);
  expect(city.received("/api/education/librus_oauth_refresh")).toHaveLength(1);
  expect(onRenewed).toHaveBeenCalledOnce();
  // The pair after that needs the newest refresh token.
  city.register.expireTokens();
  client.forgetReplies();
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
  logInAs("Antoni");
  await expect(tryGetMe(client)).rejects.toThrow(LoggedOut);
  logInAs("Maja");
  expect(await tryGetMe(client)).toMatchObject({ FirstName: "Maja" });
});

test("a city that doesn't answer costs nobody the login", async () => {
  const client = open("Maja");
  city.register.expireTokens();
  lost = /oauth_refresh/;
  const failure = await tryGetMe(client).catch((reason) => reason);
  expect(failure).toBeInstanceOf(NoAnswer);
  expect(failure).not.toBeInstanceOf(LoggedOut);
  expect(showLoginPage).not.toHaveBeenCalled();
});

test("what is asked for while there is no network comes once it is back", async () => {
  vi.useFakeTimers();
  const isOnline = vi.fn((on?: () => unknown): unknown => (on ? on() : true)).mockReturnValueOnce(false);
  Object.assign(Common, { checkConnectivity: isOnline });
  const me = tryGetMe(open("Maja"));
  await vi.advanceTimersByTimeAsync(1000);
  vi.useRealTimers();
  expect(await me).toMatchObject({ FirstName: "Maja" });
});

test("no more is asked at once than the phone sends: what waits there would be late on a slow network", async () => {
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
  expect((await datasetOf(open("Maja"))).exams).not.toHaveLength(0);
  expect(most).toBe(5);
});

test.each([
  ["its own request", /\/PlannedLessons/, "plannedLessons"],
  ["what its rows need", /\/Subjects/, "ocenyLibrus"],
])("a list without %s is absent, not empty", async (_what, path, list) => {
  lost = path;
  const dataset = await datasetOf(open("Maja"));
  expect(dataset[list as "ocenyLibrus"]).toBeUndefined();
  expect(dataset.announcements).not.toHaveLength(0);
});

test.each([
  ["/PointGrades", true],
  ["/DescriptiveGrades", false],
])("a pupil lacks grades when %s doesn't answer: %s", async (path, isLacking) => {
  lost = new RegExp(`${path}$`);
  expect(lacksGrades(await datasetOf(open("Maja")))).toBe(isLacking);
});

test("an empty entry of a list costs none of the others", async () => {
  const note = { Id: 1, Date: "2026-03-05", Text: "Pomaga młodszym" };
  city.faults = [{ path: "/register/2.0/Notes", status: 200, body: { Notes: [null, note] } }];
  expect((await datasetOf(open("Maja"))).uwagiLibrus).toMatchObject([note]);
});

test("what a school doesn't have is an empty list, and grades do without their comments", async () => {
  city.faults = [{ path: "/register/2.0/SchoolNotices", status: 403, body: { Status: "Error" } }];
  lost = /\/Grades\/Comments/;
  const { announcements, ocenyLibrus } = await datasetOf(open("Maja"));
  expect(announcements).toEqual([]);
  expect(ocenyLibrus).not.toHaveLength(0);
});

test("what refers to the school stays whole when that doesn't come again", async () => {
  const client = open("Maja");
  const { common, nieobecnosci, ocenyLibrus } = await datasetOf(client);
  client.forgetReplies();
  lost = /\/(Subjects|Users|Units)/;
  const again = await tryGetDataset(client, common.profile, common);
  expect(again).toMatchObject({ nieobecnosci, ocenyLibrus, common: { profile: common.profile } });
});
