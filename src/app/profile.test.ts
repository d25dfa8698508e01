import { beforeEach, expect, test, vi } from "vitest";
import { Common } from "@/common";
import type { PersonRecord } from "@/services/session";
import type { AppLock } from "./lock";
import { Profile } from "./profile";
import { Shell } from "./shell";

const anna = { person_id: 1, firstname: "Anna" } as PersonRecord;
const getProfile = vi.fn<() => Promise<PersonRecord | undefined>>();
const lock = { checkPinOnProfileLoad: vi.fn() };
let shell: Shell;
let profile: Profile;

beforeEach(() => {
  getProfile.mockReset();
  shell = new Shell();
  profile = new Profile(shell, lock as unknown as AppLock);
  Object.assign(Common, { key: "K", user_id: "1", connected: true, tools: { getProfile } });
});

test("who can't be had is loaded later, and nobody waits for her meanwhile", async () => {
  getProfile.mockResolvedValueOnce(undefined).mockResolvedValue(anna);
  await profile.reloadProfile();
  expect(shell.state).toMatchObject({ profile: false, profileRefreshing: false });
  profile.loadIfMissing();
  expect(shell.state.profileRefreshing).toBe(true);
  await vi.waitFor(() => expect(shell.state.profile).toEqual(anna));
  // Whoever is there stays while she is loaded anew, and when that fails.
  getProfile.mockResolvedValue(undefined);
  await profile.reloadProfile();
  expect(shell.state.profile).toEqual(anna);
});

test("no gap in the network leaves anybody waiting", async () => {
  Object.assign(Common, { connected: false, checkConnectivity: async () => false });
  await profile.reloadProfile();
  expect(getProfile).not.toHaveBeenCalled();
  expect(shell.state.profileRefreshing).toBe(false);
});

test("what comes for somebody who has signed out isn't shown to the next", async () => {
  getProfile.mockImplementation(async () => {
    Common.user_id = "2";
    return anna;
  });
  await profile.reloadProfile();
  expect(shell.state.profile).toBe(false);
});
