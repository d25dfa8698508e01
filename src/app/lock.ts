import { Common } from "@/common";
import { biometrics } from "@/platform/biometrics";
import { sinceBoot } from "@/platform/clock";
import { openAtStart } from "@/platform/environment";
import { stopSpeaking } from "@/platform/speech";
import type { Navigation } from "@/services/context";
import type { Place } from "@/services/kept-drafts";
import type { Destination } from "@/services/routes";
import { isUnfinished, onSession, restoreBio, restorePin, setPinAttempts } from "@/services/session";
import { coverStack } from "@/ui/screen/stack-cover";
import type { Shell } from "./shell";

declare module "@/common" {
  interface CommonRecord {
    /** These times are those of `sinceBoot()`. When the app last went to the background unlocked. Screens set it before they open the camera or a picker. */
    needSkipLocalAuthentication?: number | false;
    /** When the last biometric prompt or unlock was. Screens set it before they open the camera or a picker. */
    lastTimeFingerprintAsked?: number | false;
    /** When the person last picked a picture: coming back from the picker doesn't lock. */
    skipProtectionByImagePick?: number | false;
    lastAppState?: string;
    /** Where a touched notification leads, while there is no stack to open it in. */
    unlockNotificationAction?: (() => void) | false;
    onboarded?: string | null;
  }
}

const UNLOCKED_FOR = 600_000;
const PICKING_TAKES = 300_000;
const MOVE_AFTER_UNLOCK = 128;

/** Who may see the app, and where a person goes once they may. */
export class AppLock {
  /** True until the app has gone to the dashboard once, or a notification has taken the person elsewhere. */
  needNavigateToMain = true;
  /** The next return to the foreground comes from a prompt or a change of locks, not from outside. */
  private skipStateChange = false;
  private hasOpened = false;
  private readonly waitingForStack = new Map<string, (navigation: Navigation) => void>();

  constructor(private readonly shell: Shell) {
    onSession("ends", () => this.open());
  }

  /** The decision at the start; the stored session has been restored by now. */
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
      // A sensor that can't be asked is none; the PIN still locks.
    }
  }

  private canAskForFinger() {
    const { hasBiometrics, hasBiometricsSet } = this.shell.state;
    return Boolean(Common.bio && Common.key && hasBiometrics && hasBiometricsSet);
  }

  private hasPin = () => Boolean(Common.pin && Common.key);

  private get isLocked() {
    return this.shell.state.needEnterPin || this.shell.state.needEnterBio;
  }

  onAppState = (appState: string) => {
    const left = appState === "background" || appState === "inactive";
    setTimeout(
      () => {
        Common.lastAppState = appState;
      },
      left ? 1 : 1000,
    );
    if (left) {
      stopSpeaking();
      // Whoever was let in may be looking at the ticket, on a phone that has had no network since the start.
      if (this.shell.state.allowRenderByLocalAuth && !this.isLocked)
        Common.needSkipLocalAuthentication = sinceBoot();
    }
    const isReturning =
      appState === "active" && this.shell.state.appState !== "active" && !this.skipStateChange;
    this.skipStateChange = false;
    this.shell.setState({ appState });
    if (isReturning) this.onReturn();
    else if (appState === "active") this.mirror();
  };

  private onReturn() {
    const { profile } = this.shell.state;
    const due = this.isDue();
    if (due && isRecent(Common.skipProtectionByImagePick, PICKING_TAKES - 1))
      Common.skipProtectionByImagePick = false;
    else if (due) this.shell.setState({ [due]: true });
    // Before the person is loaded nobody knows whether the city holds a PIN, and would refuse a new one. Whoever is still
    // completing her account may have looked up a number elsewhere, and goes on with that.
    else if (!this.canAskForFinger() && !this.hasPin() && profile && !isUnfinished(profile))
      this.tryForceEnterPin();
    this.mirror();
  }

  /** Which lock a return to the foreground calls for, if any. */
  private isDue(): "needEnterBio" | "needEnterPin" | false {
    const wasHereJustNow = isRecent(Common.needSkipLocalAuthentication, UNLOCKED_FOR);
    if (this.canAskForFinger())
      return !wasHereJustNow && !isRecent(Common.lastTimeFingerprintAsked, UNLOCKED_FOR) && "needEnterBio";
    return this.hasPin() && !wasHereJustNow && "needEnterPin";
  }

  private mirror() {
    coverStack("lock", this.isLocked);
  }

  /** Leaves the biometric lock for the PIN's, or the other way round. */
  private changeTo(lock: "needEnterBio" | "needEnterPin") {
    this.skipStateChange = true;
    coverStack("lock", true);
    this.shell.setState({ needEnterBio: lock === "needEnterBio", needEnterPin: lock === "needEnterPin" });
  }

  /** The person has proved who they are: wrong codes of earlier count no more. */
  private unlock() {
    setPinAttempts("");
    this.open();
  }

  /** Takes the lock away: after unlocking, and when the session that it guards has ended. */
  open() {
    coverStack("lock", false);
    this.shell.setState({ needEnterBio: false, needEnterPin: false });
    this.tryNavigateOnUnlock();
  }

  /** What the lock screens report. */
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

  /** Sends a signed-in person without a PIN to set one. */
  tryForceEnterPin() {
    this.whenStackStands("Pin", (navigation) => {
      if (Common.key && !Common.pin) navigation.navigate("Pin");
    });
  }

  async checkPinOnProfileLoad() {
    await restorePin();
    if (Common.key && !Common.pin) this.tryForceEnterPin();
  }

  tryNavigateOnUnlock() {
    setTimeout(() => {
      if (!this.needNavigateToMain || !Common.navigation || this.isLocked) return;
      this.needNavigateToMain = false;
      Common.navigation.navigate(Common.onboarded ? "Main" : "Onboarding");
    }, MOVE_AFTER_UNLOCK);
  }

  /** Runs the action in the stack that stands, or in the next one. Of several with one name the last counts. */
  whenStackStands(name: string, action: (navigation: Navigation) => void) {
    if (this.shell.state.navigation) action(this.shell.state.navigation);
    else this.waitingForStack.set(name, action);
  }

  /** Where the person was when Android ended the app. */
  goOnAt({ name, params }: Place) {
    this.needNavigateToMain = false;
    this.whenStackStands("form", (navigation) => navigation.navigate(...([name, params] as Destination)));
  }

  /**
   * What a new stack begins with: mostly the dashboard lies over the first screen from the start, and for newcomers the
   * introduction over both.
   */
  firstScreens = () => {
    if (!this.needNavigateToMain || this.isLocked || Common.unlockNotificationAction) return;
    const names = ["Entry", "Main", ...(Common.onboarded ? [] : ["Onboarding"])];
    return { index: names.length - 1, routes: names.map((name) => ({ name })) };
  };

  /** The first screen of a stack hands its navigation over; what later ones of the same stack hand over is the same. */
  setNavigation = (navigation: Navigation) => {
    if (this.shell.state.navigation) return;
    Common.navigation = navigation;
    this.shell.setState({ navigation });
    if (Common.unlockNotificationAction) Common.unlockNotificationAction();
    if (this.needNavigateToMain && !this.isLocked) {
      this.needNavigateToMain = false;
      if (navigation.isFocused()) navigation.navigate("Main");
    }
    if (openAtStart && !this.hasOpened)
      navigation.navigate(...([openAtStart.route, openAtStart.parameters] as Destination));
    this.hasOpened = true;
    const actions = [...this.waitingForStack.values()];
    this.waitingForStack.clear();
    for (const action of actions) action(navigation);
  };

  onStackGone = () => {
    // Android may take the app's old window away once the new one is there.
    if (Common.navigation === this.shell.state.navigation) Common.navigation = undefined;
    this.shell.setState({ navigation: undefined });
  };
}

/** Not longer ago than this; for developers in a hurry a hundredth of it. */
function isRecent(time: number | false | undefined, within: number) {
  const age = sinceBoot() - Number(time);
  return Boolean(time) && age <= (Common.hooks.fastLockHook ? within / 100 : within);
}
