import { Common } from "@/common";
import { type AlertRequest, tagOf } from "@/ui/balloon";
import { catchDoubleTap } from "@/ui/button/double-tap";
import { onFocusChange } from "@/ui/screen/focus";
import { isStackCovered } from "@/ui/screen/stack-cover";
import type { Shell } from "./shell";

declare module "@/common" {
  interface CommonRecord {
    /** Shows a message or a question. */
    setAlert: (request: AlertRequest) => void;
    isAlert: () => string | false | undefined;
    /** The message that there is no network shows. */
    isNoNetworkAlert: () => boolean;
    /** What the hardware back button does: it closes a balloon, and only without one runs the screen's action. */
    closeAlertOrExecute: <Value>(action: () => Value | Promise<Value>) => Promise<Value | undefined>;
    emitDebugAlert: (text: string) => void;
  }
}

/** The pause between a press and what it does, in which the press can be seen. */
const AFTER_PRESS = 64;

const isQuestion = ({ question, questionContent }: AlertRequest) => Boolean(question || questionContent);

/** What became of something that the person has sent is said wherever she is, and what the app itself says too. */
const mustBeRead = (request: AlertRequest) =>
  isQuestion(request) || !request.whenFocused || request.whenFocused === "forced";

/** Several requests that fail together say the same, or ask whether to try again: one answer is for all. */
const isSame = (one: AlertRequest, other: AlertRequest) =>
  one.whenFocused === other.whenFocused && one.question === other.question && one.alert === other.alert;

/** The request belongs to a screen, and that is no longer open. */
const isOrphaned = ({ whenFocused }: AlertRequest) =>
  Boolean(whenFocused) &&
  whenFocused !== "forced" &&
  !(String(whenFocused) in (Common.isComponentFocused ?? {}));

/**
 * What belongs to a screen shows only while that is in front, unless it can be silenced. Over the lock lies only what the
 * lock itself says, and what is marked for it.
 */
function canBeSeen(request: AlertRequest) {
  const { whenFocused } = request;
  if (whenFocused === "forced" || (whenFocused && Common.isComponentFocused?.[whenFocused])) return true;
  return !isStackCovered() && (!whenFocused || Boolean(tagOf(request)));
}

/**
 * The one balloon of the app. A message of a screen gives way to the next one. A question stays until it is answered, and
 * a message that shows on any screen until it is read: what comes meanwhile waits for its turn, unless it is a message
 * that means to end the question. What can't be seen now shows when
 * it can, and ends with its screen. Whatever takes a balloon away takes its actions with it, so that no later one runs
 * them.
 */
export class Alerts {
  /** All that nobody has read or answered yet, in the order in which it came. */
  private requests: AlertRequest[] = [];
  /** For whom each was meant: whoever signs somebody out at the lock doesn't read what waited behind it. */
  private readonly readers = new WeakMap<AlertRequest, typeof Common.user_id>();
  /** The one of them whose turn it is. */
  private current?: AlertRequest;
  /** The message that there is no network lies over the others, and only the network or its own button takes it away. */
  private noNetwork?: AlertRequest;

  constructor(private readonly shell: Shell) {}

  install() {
    Common.setAlert = this.setAlert;
    Common.isAlert = () => this.showing?.alert || this.showing?.question;
    Common.isNoNetworkAlert = () => Boolean(this.noNetwork);
    Common.closeAlertOrExecute = this.closeAlertOrExecute;
    Common.emitDebugAlert = () => {};
    onFocusChange(this.onFocusChange);
  }

  private get showing() {
    return this.noNetwork ?? this.current;
  }

  setAlert = (request: AlertRequest) => {
    // Whoever has left a screen waits for nothing there any more.
    if ((!request.alert && !isQuestion(request)) || isOrphaned(request)) return request.onSettled?.(false);
    const { current } = this;
    this.requests.push(request);
    this.readers.set(request, Common.user_id);
    if (this.noNetwork || !canBeSeen(request)) return;
    if (current && mustBeRead(current) && request.question !== false) return;
    this.current = request;
    if (current) this.end(current, false);
    this.draw();
  };

  closeAlertOrExecute = async <Value>(action: () => Value | Promise<Value>) => {
    if (!this.showing) return await action();
    if (!this.showing.alertDoNotClose) this.clear();
  };

  showNoNetwork(request: AlertRequest) {
    this.noNetwork = request;
    this.draw();
  }

  withdrawNoNetwork() {
    if (this.noNetwork) this.clear();
  }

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

  private clear(isConfirmed = false) {
    const { noNetwork, current } = this;
    this.noNetwork = undefined;
    if (!noNetwork) this.current = undefined;
    this.draw();
    catchDoubleTap();
    if (!noNetwork && current) this.end(current, isConfirmed);
    // What the answer leads to may be the next message, and goes first.
    setTimeout(this.choose);
  }

  private end(request: AlertRequest, isConfirmed: boolean) {
    const ended = this.requests.filter((one) => one !== this.current && isSame(one, request));
    this.requests = this.requests.filter((one) => !ended.includes(one));
    for (const { onSettled } of ended) onSettled?.(isConfirmed);
  }

  private onFocusChange = () => {
    for (const request of this.requests.filter(isOrphaned)) {
      if (request === this.current) this.current = undefined;
      this.end(request, false);
    }
    this.choose();
  };

  private choose = () => {
    if (!this.current || !canBeSeen(this.current))
      this.current = this.requests.find((request) => canBeSeen(request) && this.isForWhoIsHere(request));
    this.draw();
  };

  private isForWhoIsHere(request: AlertRequest) {
    const reader = this.readers.get(request);
    return !reader || reader === Common.user_id || request.whenFocused === "forced";
  }

  private draw() {
    this.shell.setState({ balloon: this.showing ?? false });
  }
}
