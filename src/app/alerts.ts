import { Common } from "@/common";
import { type AlertRequest, canBeSeen } from "@/ui/balloon";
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
 * The one balloon of the app. A question stays until it is answered: messages that come meanwhile wait for their turn.
 * Whatever takes a balloon away takes its actions with it, so that no later one runs them.
 */
export class Alerts {
  /** The no-network message shows, and only the network or its own button takes it away. */
  private forced = false;
  private waiting: AlertRequest[] = [];
  /** Requests that asked what the showing question asks: its answer is theirs too. */
  private alsoAsked: AlertRequest[] = [];
  private pressed = false;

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

  setAlert = (request: AlertRequest, _noSetState = false, force = false) => {
    if (this.forced && !force) return settle([request], false);
    if (force && this.forced) this.clear();
    if (!request.alert && !request.question && !request.questionContent) return;
    // A question that nobody sees can't be answered, so it holds nothing up.
    const asked = this.showing && canBeSeen(this.showing) && this.showing.question;
    if (asked && asked === request.question) this.alsoAsked.push(request);
    else if (asked && !request.question && request.question !== false) this.waiting.push(request);
    else this.show(request);
  };

  isAlert = () => this.showing && (this.showing.alert || this.showing.question);

  closeAlertOrExecute = async <Value>(action: () => Value | Promise<Value>) => {
    // A press closes what the person sees, not what waits for another screen.
    if (!this.showing || !canBeSeen(this.showing)) return await action();
    if (!this.showing.alertDoNotClose) this.clear();
  };

  /** The message that there is no network: it replaces everything, and nothing replaces it. */
  showForced(request: AlertRequest) {
    this.waiting = [];
    this.forced = true;
    this.show({ ...request, whenFocused: "forced" });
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
    if (!balloon || this.pressed) return;
    this.pressed = true;
    setTimeout(
      () => {
        this.pressed = false;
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
    settle(ended, confirmed);
    // What the answer leads to may be the next message, and goes first.
    setTimeout(() => {
      const next = !this.showing && this.waiting.shift();
      if (next) this.show(next);
    });
  }

  private endOfShowing(): AlertRequest[] {
    const ended = this.showing ? [this.showing, ...this.alsoAsked] : [];
    this.alsoAsked = [];
    return ended;
  }
}
