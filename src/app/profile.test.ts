import { beforeEach, expect, test, vi } from "vitest";
import { Common } from "@/common";
import { Alerts } from "./alerts";
import type { AppLock } from "./lock";
import { Profile } from "./profile";
import { Shell } from "./shell";

const logout = vi.fn();
let shell: Shell;
let alerts: Alerts;
let phoneHasNetwork: boolean;

beforeEach(() => {
  vi.useFakeTimers();
  logout.mockClear();
  shell = new Shell();
  alerts = new Alerts(shell);
  alerts.install();
  phoneHasNetwork = true;
  Object.assign(Common, {
    key: "K",
    connected: true,
    checkConnectivity: async () => {
      Common.connected = phoneHasNetwork;
      return phoneHasNetwork;
    },
    tools: { logout, getProfile: vi.fn((_onPerson, onFail) => onFail()) },
  });
  const lock = { open: vi.fn() } as unknown as AppLock;
  new Profile(shell, lock, (key) => key).reloadProfile();
});

const answer = async (button: "onClose" | "onConfirm") => {
  alerts[button]();
  await vi.runAllTimersAsync();
};

test("declining to load the person again signs out", async () => {
  await answer("onClose");
  expect(logout).toHaveBeenCalledOnce();
  expect(shell.state.profileRefreshing).toBe(false);
});

test("no gap in the network signs anybody out, or leaves them waiting", async () => {
  Common.connected = false;
  alerts.showForced({ alert: "Brak sieci" });
  await vi.runAllTimersAsync();
  expect(logout).not.toHaveBeenCalled();
  expect(shell.state.profileRefreshing).toBe(false);
});

test.each([
  [true, 2],
  [false, 1],
])("trying again asks the phone for its network (%s), whatever it told last", async (hasNetwork, loads) => {
  Common.connected = false;
  phoneHasNetwork = hasNetwork;
  await answer("onConfirm");
  expect(Common.tools.getProfile).toHaveBeenCalledTimes(loads);
  // A second failure asks again; without a network nobody waits for anything.
  expect(shell.state.profileRefreshing).toBe(hasNetwork);
});
