import { beforeEach, expect, test, vi } from "vitest";
import { Common } from "@/common";
import type { AppLock } from "./lock";
import { Opening } from "./opening";
import { Profile } from "./profile";
import { Shell } from "./shell";

const anna = { person_id: 1, firstname: "Anna", is_student: false, pin: "" };
const lock = { checkPinOnProfileLoad: () => {} } as unknown as AppLock;
const city = vi.fn();
let shell: Shell;
let profile: Profile;

beforeEach(() => {
  shell = new Shell();
  profile = new Profile(shell, lock, new Opening(shell));
  city.mockReset().mockResolvedValue({ person: anna });
  vi.stubGlobal("fetch", async (url: string) => Response.json(await city(url)));
  Object.assign(Common, {
    key: "K",
    user_id: "1",
    connected: true,
    checkConnectivity: async (online?: () => unknown) => (online ? online() : Common.connected),
  });
});

test("a record that couldn't be loaded is loaded later, and no spinner shows meanwhile", async () => {
  city.mockResolvedValueOnce("The city is being repaired.");
  await profile.reloadProfile();
  expect(shell.state).toMatchObject({ profile: false, profileRefreshing: false });
  profile.loadIfNeeded();
  expect(shell.state.profileRefreshing).toBe(true);
  await vi.waitFor(() => expect(shell.state.profile).toEqual(anna));
  // A loaded record stays while it is loaded again, and if that fails.
  city.mockResolvedValue({});
  await profile.reloadProfile();
  expect(shell.state).toMatchObject({ profile: anna, profileRefreshing: false });
  const moved = { ...anna, address_street: "Rybacka" };
  city.mockResolvedValue({ person: moved });
  profile.loadIfNeeded();
  await vi.waitFor(() => expect(shell.state.profile).toEqual(moved));
  profile.loadIfNeeded();
  expect(shell.state.profileRefreshing).toBe(false);
});

test("without a network no spinner shows", async () => {
  Common.connected = false;
  await profile.reloadProfile();
  expect(city).not.toHaveBeenCalled();
  expect(shell.state.profileRefreshing).toBe(false);
});

test("a record that comes after a sign-out isn't shown to the next user", async () => {
  city.mockImplementation(async () => {
    Common.user_id = "2";
    return { person: anna };
  });
  await profile.reloadProfile();
  expect(shell.state.profile).toBe(false);
});

test("the answer to an earlier load doesn't replace that to a later one", async () => {
  let answer = (_reply: object) => {};
  city.mockReturnValueOnce(
    new Promise((done) => {
      answer = done;
    }),
  );
  const slow = profile.reloadProfile();
  const moved = { ...anna, address_street: "Rybacka" };
  city.mockResolvedValue({ person: moved });
  await profile.reloadProfile();
  answer({ person: anna });
  await slow;
  expect(shell.state).toMatchObject({ profile: moved, profileRefreshing: false });
});

test("a PIN that the city sends as a number opens the lock too", async () => {
  city.mockResolvedValue({ person: { ...anna, pin: 468 } });
  await profile.reloadProfile();
  expect(Common.pin).toBe("0468");
});

test("a missing last name isn't shown as null", async () => {
  city.mockResolvedValue({ person: { ...anna, lastname: null } });
  await profile.reloadProfile();
  expect(shell.state.profile).toEqual(anna);
});

test("an app that is kept for days loads the record and the ticket again on the next day, once", async () => {
  const ticketIsAskedFor = (times: number) =>
    vi.waitFor(() =>
      expect(
        city.mock.calls.filter(([url]) => url.includes("jtr_ticket")),
        "tickets",
      ).toHaveLength(times),
    );
  city.mockResolvedValueOnce("The city is being repaired.");
  await profile.load();
  // A screen has asked for the record alone.
  await profile.reloadProfile();
  profile.loadIfNeeded();
  await ticketIsAskedFor(1);
  profile.loadIfNeeded();
  expect(shell.state.profileRefreshing).toBe(false);
  vi.useFakeTimers({ toFake: ["Date"], now: Date.now() + 86_400_000 });
  profile.loadIfNeeded();
  expect(shell.state.profileRefreshing).toBe(true);
  await ticketIsAskedFor(2);
  profile.loadIfNeeded();
  expect(shell.state.profileRefreshing).toBe(false);
  vi.useRealTimers();
});
