import { Common } from "@/common";
import { type AlertRequest, canBeSeen } from "@/ui/balloon";
import { catchDoubleTap } from "@/ui/double-tap";
import type { Shell } from "./shell";

declare module "@/common" {
  interface CommonRecord {
    /** Shows a message or a question; with `force` also over the no-network message. */
    setAlert: (request: AlertRequest, noSetState?: boolean, force?: boolean) => void;
    isAlert: () => string | false | undefined;
    /** What the hardware back button does: it closes a balloon, and only without one runs the screen's action. */
    closeAlertOrExecute: <Value>(action: () => Value | Promise<Value>) => Promise<Value | undefined>;
    emitDebugAlert: (text: string) => void;
  }
}

/** The pause between a press and what it does, in which the press can be seen. */
const AFTER_PRESS = 64;

const settle = (requests: readonly AlertRequest[], confirmed: boolean) => {
  for (const request of requests) request.onSettled?.(confirmed);
};

/**
 * The one balloon of the app. A question stays until it is answered: what comes meanwhile waits for its turn, unless it
 * is a message that means to end the question. Whatever takes a balloon away takes its actions with it, so that no later
 * one runs them.
 */
export class Alerts {
  /** The no-network message shows, and only the network or its own button takes it away. */
  private forced = false;
  private waiting: AlertRequest[] = [];
  /** Requests that asked what the showing question asks: its answer is theirs too. */
  private alsoAsked: AlertRequest[] = [];

  constructor(private readonly shell: Shell) {}

  install() {
    Common.setAlert = this.setAlert;
    Common.isAlert = this.isAlert;
    Common.closeAlertOrExecute = this.closeAlertOrExecute;
    Common.emitDebugAlert = () => {};
  }

  private get showing() {
    return this.shell.state.balloon;
  }

  /** Nobody can answer, and nothing should wait for, what belongs to a screen that isn't in front. */
  private get seen(): AlertRequest | undefined {
    return this.showing && canBeSeen(this.showing) ? this.showing : undefined;
  }

  setAlert = (request: AlertRequest, _noSetState = false, force = false) => {
    if (this.forced && !force) return settle([request], false);
    if (force && this.forced) this.clear();
    if (!request.alert && !request.question && !request.questionContent) return settle([request], false);
    const asked = this.seen?.question;
    if (asked && asked === request.question) this.alsoAsked.push(request);
    else if (asked && request.question !== false) this.waiting.push(request);
    else if (this.seen && !canBeSeen(request)) this.waiting.push(request);
    else this.show(request);
  };

  isAlert = () => this.seen?.alert || this.seen?.question;

  closeAlertOrExecute = async <Value>(action: () => Value | Promise<Value>) => {
    if (!this.seen) return await action();
    if (!this.seen.alertDoNotClose) this.clear();
  };

  /** The message that there is no network: it replaces everything, and nothing replaces it. */
  showForced(request: AlertRequest) {
    this.forced = true;
    this.show({ ...request, whenFocused: "forced" });
    settle(this.waiting.splice(0), false);
  }

  withdrawForced() {
    if (this.forced) this.clear();
  }

  isForced = () => this.forced;

  /** OK of a message, X of a question. */
  onClose = () =>
    this.afterPress((balloon) => {
      if (!balloon.alertDoNotClose) this.clear();
      if (balloon.onAlertClose) balloon.onAlertClose();
    });

  onConfirm = () =>
    this.afterPress((balloon) => {
      this.clear(true);
      if (balloon.onAlertOK) balloon.onAlertOK();
    });

  private afterPress(act: (balloon: AlertRequest) => void) {
    const balloon = this.showing;
    if (!balloon) return;
    setTimeout(
      () => {
        // Something more urgent may have taken its place.
        if (this.showing === balloon) act(balloon);
      },
      this.shell.state.ready ? AFTER_PRESS : 0,
    );
  }

  private show(request: AlertRequest) {
    const replaced = this.endOfShowing();
    this.shell.setState({ balloon: request });
    settle(replaced, false);
  }

  private clear(confirmed = false) {
    const ended = this.endOfShowing();
    this.forced = false;
    this.shell.setState({ balloon: false });
    catchDoubleTap();
    settle(ended, confirmed);
    // What the answer leads to may be the next message, and goes first.
    setTimeout(() => {
      if (!this.showing) this.showNext();
    });
  }

  /** What belongs to a screen that isn't in front lets the others pass. */
  private showNext() {
    const [next] = this.waiting.splice(Math.max(0, this.waiting.findIndex(canBeSeen)), 1);
    if (!next) return;
    this.show(next);
    const asksTheSame = ({ question }: AlertRequest) => Boolean(question) && question === next.question;
    this.alsoAsked = this.waiting.filter(asksTheSame);
    this.waiting = this.waiting.filter((request) => !asksTheSame(request));
  }

  private endOfShowing(): AlertRequest[] {
    const ended = this.showing ? [this.showing, ...this.alsoAsked] : [];
    this.alsoAsked = [];
    return ended;
  }
}
