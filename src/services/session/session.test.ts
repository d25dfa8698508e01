import { beforeEach, expect, test, vi } from "vitest";
import { Common } from "@/common";
import { langDefault, makeTranslator } from "@/i18n";
import { api } from "../api";
import { type HttpRequest, httpRequest } from "../http";
import { setPin } from "../pin";
import { CommonTools } from "../tools";
import { getProfile } from "./profile";
import { sending } from "./sending";
import { beginSession, logout, onSession } from "./session";

let answer: () => Promise<Response>;
const fetched = vi.fn((_url: string, _request?: RequestInit) => answer());
const heard: string[] = [];
onSession("begins", () => heard.push(`begins ${Common.user_id}`));
onSession("ends", () => heard.push("ends"));
const said = vi.fn();

const signIn = (user_id: number) => beginSession({ key: `K${user_id}`, token: `T${user_id}`, user_id });

beforeEach(async () => {
  vi.stubGlobal("fetch", fetched);
  Object.assign(Common, {
    tools: new CommonTools(),
    checkConnectivity: (online: () => unknown) => online(),
    errorNetworkRetry: async () => false,
    setAlert: ({ alert }: { alert: string }) => said(alert),
  });
  answer = async () => Response.json({});
  await logout({ noOkMessage: true });
  signIn(1);
  heard.length = 0;
  fetched.mockClear();
  said.mockClear();
});

test("a sign-out is one request, and the session stays if the city can't be reached", async () => {
  answer = async () => Response.json({}, { status: 500 });
  expect(await Promise.all([logout(), logout()])).toEqual([false, false]);
  expect(fetched).toHaveBeenCalledTimes(Common.networkRetries);
  expect(Common.key).toBe("K1");
  answer = async () => Response.json({});
  expect(await logout()).toBe(true);
  expect(Common.key).toBeUndefined();
  expect(heard).toEqual(["ends"]);
});

test("a session that the city has ended ends here at once, even if signing out there fails", async () => {
  answer = async () => Response.json({ session_status: "-1" });
  const request = httpRequest({ url: "/cards/person", session: true }).catch(() => {});
  answer = () => new Promise(() => {});
  await request;
  expect(heard).toEqual(["ends"]);
  expect(fetched.mock.calls.flat()).toContainEqual(expect.stringContaining("/logout"));
  await vi.waitFor(() => expect(said.mock.calls).toEqual([["Wylogowano"]]));
});

test("who decides to stay is told if the city has ended the session meanwhile", async () => {
  const asked = new Promise<(isSure: boolean) => void>((ask) => {
    Common.setAlert = ({ alert, question, onSettled }) => {
      said(alert);
      if (question && onSettled) ask(onSettled);
    };
  });
  sending(Promise.resolve(), "Letter", () => false);
  const end = logout({ noOkMessage: true });
  const decide = await asked;
  Common.tools.endByCity();
  decide(false);
  expect(await end).toBe(true);
  await vi.waitFor(() =>
    expect(said).toHaveBeenLastCalledWith(expect.stringMatching(/^Wylogowano\s+Miasto.*wiadomość/)),
  );
});

test("a sign-out that the city answers with the end of the session is sent once", async () => {
  answer = async () => Response.json({ message: {}, token: "logout" }, { status: 401 });
  expect(await logout({ noOkMessage: true })).toBe(true);
  expect(fetched).toHaveBeenCalledTimes(1);
  expect(said).not.toHaveBeenCalled();
  expect(heard).toEqual(["ends"]);
});

test("the sign-in of another user ends the session", () => {
  signIn(2);
  expect(heard).toEqual(["ends", "begins 2"]);
  signIn(2);
  expect(heard.slice(2)).toEqual(["begins 2"]);
});

/** The city answers after another user has signed in, or the one given. */
const answersLate = (reply: object, status = 200, user = 2) => {
  answer = async () => {
    signIn(user);
    answer = async () => Response.json({});
    return Response.json(reply, { status });
  };
};
const tokens = () => fetched.mock.calls.map(([, sent]) => new Headers(sent?.headers).get("Authorization"));

test.each<[what: string, request: Partial<HttpRequest>, status: number]>([
  ["a consent isn't repeated", { changes: "again" }, 500],
  ["a record isn't given", {}, 200],
  ["a refusal isn't told", {}, 400],
  ["a letter to school isn't confirmed", { session: false, headers: { Authorization: "S" } }, 200],
])("to the next user, %s", async (_what, request, status) => {
  answersLate({ message: { content: "Nie" } }, status);
  const end = httpRequest({ url: "/x", session: true, changes: false, ...request });
  await expect(end).rejects.toMatchObject({ why: "signed out", response: undefined });
  expect(fetched).toHaveBeenCalledTimes(1);
});

test("keys that come after the end of their session are ended at the city", async () => {
  answersLate({ info: { key: "K9", token: "T9" } });
  const change = { personId: 1, email: "", oldPassword: "", newPassword: "" };
  await expect(api.cards.changePassword(change)).rejects.toMatchObject({ why: "signed out" });
  expect(Common).toMatchObject({ key: "K2", token: "T2" });
  expect(tokens()).toEqual(["Bearer T1", "Bearer T9"]);
});

test("what a guest has begun goes on as a guest's after a sign-in", async () => {
  await logout({ noOkMessage: true });
  fetched.mockClear();
  answersLate({}, 500);
  await httpRequest({ url: "/contents/poll", session: true });
  expect(tokens()).toEqual([null, null]);
});

test("a record that was asked for before the PIN changed doesn't bring the old one back", async () => {
  let arrive = (_reply: Response) => {};
  answer = () =>
    new Promise((arrives) => {
      arrive = arrives;
    });
  const late = getProfile();
  await vi.waitFor(() => expect(fetched).toHaveBeenCalled());
  answer = async () => Response.json({ status: "ok" });
  await setPin(makeTranslator("alerts", langDefault.text), "1357");
  arrive(Response.json({ person: { person_id: 1, firstname: "Anna", pin: "" } }));
  expect(await late).toMatchObject({ pin: "1357" });
  expect(Common.pin).toBe("1357");
});

test("the PIN is removed if the city holds none, but not if the reply has no such field", async () => {
  Common.pin = "2468";
  answer = async () => Response.json({ person: { firstname: "Anna" } });
  expect(await getProfile()).toMatchObject({ pin: "2468" });
  answer = async () => Response.json({ person: { firstname: "Anna", pin: "" } });
  await getProfile();
  expect(Common.pin).toBeFalsy();
});

test.each([
  ["numbers", { pin: 123, pesel: 4321500027 }, { pin: "0123", pesel: "04321500027" }],
  ["texts", { pin: "123", pesel: "4321500027" }, { pin: "0123", pesel: "04321500027" }],
  ["a PIN of nothing else", { pin: 0 }, { pin: "0000" }],
  ["those of a foreigner", { pin: "0000", pesel: "1234567" }, { pin: "0000", pesel: "1234567" }],
])("a PIN and a PESEL get back the zeros that they have lost: %s", async (_, sent, read) => {
  answer = async () => Response.json({ person: { firstname: "Anna", ...sent } });
  expect(await getProfile()).toMatchObject(read);
});

test.each([[null], [""], [[]], [{ person_id: {}, pin: "" }]])(
  "a person that comes as %j changes neither the PIN nor the session",
  async (person) => {
    Common.pin = "2468";
    answer = async () => Response.json({ person });
    expect(await getProfile()).toBeUndefined();
    expect([Common.pin, Common.key]).toEqual(["2468", "K1"]);
  },
);
