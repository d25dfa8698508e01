import { Common } from "@/common";
import { biometrics } from "@/platform/biometrics";
import { sinceBoot } from "@/platform/clock";
import { cover } from "@/platform/cover";
import { stopSpeaking } from "@/platform/speech";
import { isUnfinished, restoreBio, restorePin, setPinAttempts } from "@/services/session";
import { coverStack } from "@/ui/screen/in-front";
import type { Opening } from "./opening";
import type { Shell } from "./shell";

declare module "@/common" {
  interface CommonRecord {
    /**
     * When the app last went to the background unlocked, on the clock of `sinceBoot()`. Screens set it before they open
     * the camera or a picker (`doNotLockNow`).
     */
    needSkipLocalAuthentication?: number | false;
    /** When the last biometric prompt or unlock was. Set by `doNotLockNow` too. */
    lastTimeFingerprintAsked?: number | false;
    /** When the user last picked a picture. The return from the picker doesn't lock. */
    skipProtectionByImagePick?: number | false;
    onboarded?: string | null;
  }
}

const UNLOCKED_FOR = 600_000;
const PICKING_TAKES = 300_000;
const MOVE_AFTER_UNLOCK = 128;

/** Locks the app with the PIN or biometrics. */
export class AppLock {
  /** The next return to the foreground comes from a system prompt or a change of locks, and must not lock. */
  private skipStateChange = false;

  constructor(
    private readonly shell: Shell,
    private readonly opening: Opening,
  ) {}

  /** Decides at the start whether to lock. The stored session has been restored by then. */
  async localAuthentication() {
    await Promise.all([this.lookForSensor(), restorePin(), restoreBio()]);
    const needEnterBio = this.canAskForFinger();
    const needEnterPin = !needEnterBio && this.hasPin();
    if (needEnterBio || needEnterPin) {
      coverStack("lock", true);
      Common.needSkipLocalAuthentication = false;
    }
    if (needEnterBio) Common.lastTimeFingerprintAsked = sinceBoot();
    this.shell.setState({ needEnterBio, needEnterPin, allowRenderByLocalAuth: true });
  }

  private async lookForSensor() {
    try {
      const hasBiometrics = await biometrics.hasHardware();
      this.shell.setState({
        hasBiometrics,
        hasBiometricsSet: hasBiometrics && (await biometrics.isEnrolled()),
      });
    } catch {
      // Without an answer the sensor counts as missing; the PIN still locks.
    }
  }

  private canAskForFinger() {
    const { hasBiometrics, hasBiometricsSet } = this.shell.state;
    return Boolean(Common.bio && Common.key && hasBiometrics && hasBiometricsSet);
  }

  private hasPin = () => Boolean(Common.pin && Common.key);

  onAppState = (appState: string) => {
    const left = appState === "background" || appState === "inactive";
    if (left) {
      stopSpeaking();
      // Without a network since the start, the app shows the ticket and no stack: only the lock's decision counts here.
      if (this.shell.state.allowRenderByLocalAuth && !this.shell.isLocked) {
        Common.needSkipLocalAuthentication = sinceBoot();
        const { backgroundColor } = this.shell.state.themeStyles.shapes;
        if (this.canAskForFinger() || this.hasPin()) cover.comesAfter(UNLOCKED_FOR, backgroundColor);
      }
    }
    const isReturning =
      appState === "active" && this.shell.state.appState !== "active" && !this.skipStateChange;
    this.skipStateChange = false;
    this.shell.setState({ appState });
    if (isReturning) this.onReturn();
    else if (appState === "active") this.coverScreens();
  };

  private onReturn() {
    const { profile } = this.shell.state;
    const due = this.lockOnReturn();
    if (due && isRecent(Common.skipProtectionByImagePick, PICKING_TAKES - 1))
      Common.skipProtectionByImagePick = false;
    else if (due) this.shell.setState({ [due]: true });
    // Until the record is loaded, it isn't known whether the city holds a PIN, and it would refuse a new one. A user
    // who is still completing the account isn't interrupted.
    else if (!this.canAskForFinger() && !this.hasPin() && profile && !isUnfinished(profile))
      this.tryForceEnterPin();
    this.coverScreens();
  }

  /** The lock that is needed on a return to the foreground, if any. */
  private lockOnReturn(): "needEnterBio" | "needEnterPin" | false {
    const wasHereJustNow = isRecent(Common.needSkipLocalAuthentication, UNLOCKED_FOR);
    if (this.canAskForFinger())
      return !wasHereJustNow && !isRecent(Common.lastTimeFingerprintAsked, UNLOCKED_FOR) && "needEnterBio";
    return this.hasPin() && !wasHereJustNow && "needEnterPin";
  }

  private coverScreens() {
    coverStack("lock", this.shell.isLocked);
  }

  /** Changes between the biometric lock and the PIN. */
  private changeTo(lock: "needEnterBio" | "needEnterPin") {
    this.skipStateChange = true;
    coverStack("lock", true);
    this.shell.setState({ needEnterBio: lock === "needEnterBio", needEnterPin: lock === "needEnterPin" });
  }

  /** Unlocks, and resets the number of PIN attempts. */
  private unlock() {
    setPinAttempts("");
    this.open();
  }

  /** Removes the lock: after unlocking, and when the session has ended. */
  open() {
    coverStack("lock", false);
    this.shell.setState({ needEnterBio: false, needEnterPin: false });
    setTimeout(this.opening.openDashboard, MOVE_AFTER_UNLOCK);
  }

  /** Called by the lock screens. */
  readonly bioCallbacks = {
    unlock: () => {
      Common.lastTimeFingerprintAsked = sinceBoot();
      if (Number(Common.bioMode) === 2 && this.hasPin()) this.changeTo("needEnterPin");
      else this.unlock();
    },
    onToPin: () => this.changeTo("needEnterPin"),
    onFail: () => {
      Common.lastTimeFingerprintAsked = false;
      Common.needSkipLocalAuthentication = false;
      this.skipStateChange = true;
    },
  };

  readonly pinCallbacks = {
    unlock: () => this.unlock(),
    onToBio: () => this.changeTo("needEnterBio"),
  };

  /** Opens the screen that sets a PIN, for a signed-in user without one. */
  tryForceEnterPin() {
    this.opening.open("account", () => Boolean(Common.key) && !Common.pin && ["Pin"]);
  }

  async checkPinOnProfileLoad() {
    await restorePin();
    if (Common.key && !Common.pin) this.tryForceEnterPin();
  }
}

/** Whether the time is at most `within` milliseconds ago. With `fastLockHook`, locks come a hundred times sooner. */
function isRecent(time: number | false | undefined, within: number) {
  const age = sinceBoot() - Number(time);
  return Boolean(time) && age <= (Common.hooks.fastLockHook ? within / 100 : within);
}
