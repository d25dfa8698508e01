import { Common } from "@/common";
import { followDrafts } from "@/services/stored-drafts";
import { type AlertRequest, isKnownSilent, isSilent, tagOf } from "@/ui/balloon";
import { catchDoubleTap, dropWaitingTaps } from "@/ui/button/double-tap";
import { isStackCovered, onFrontChange } from "@/ui/screen/in-front";
import type { Shell } from "./shell";

declare module "@/common" {
  interface CommonRecord {
    /** Shows a message or a question. */
    setAlert: (request: AlertRequest) => void;
    isAlert: () => string | false | undefined;
    /** Whether the message that there is no network is showing. */
    isNoNetworkAlert: () => boolean;
    /** Closes the balloon that is showing. If there is none, runs the action. Used by the back button. */
    closeAlertOrExecute: <Value>(action: () => Value | Promise<Value>) => Promise<Value | undefined>;
  }
}

/** The pause between a press and its effect, so that the press can be seen. */
const AFTER_PRESS = 64;

const isQuestion = ({ question, questionContent }: AlertRequest) => Boolean(question || questionContent);

/** Questions, results of what the user has sent, and messages of the app itself stay until they are answered or read. */
const mustBeRead = (request: AlertRequest) =>
  isQuestion(request) || !request.whenFocused || request.whenFocused === "forced";

/** Several requests that fail together show the same message or question. One answer settles all of them. */
const isSame = (one: AlertRequest, other: AlertRequest) =>
  one.whenFocused === other.whenFocused && one.question === other.question && one.alert === other.alert;

/** The request belongs to a screen that isn't open any more. */
const isOrphaned = ({ whenFocused }: AlertRequest) =>
  Boolean(whenFocused) &&
  whenFocused !== "forced" &&
  !(String(whenFocused) in (Common.isComponentFocused ?? {}));

/**
 * A message of a screen shows only while that screen is in front, unless it has a tag. Over the lock, only the lock's
 * own messages and those marked "forced" show.
 */
function canBeSeen(request: AlertRequest) {
  const { whenFocused } = request;
  if (whenFocused === "forced" || (whenFocused && Common.isComponentFocused?.[whenFocused])) return true;
  return !isStackCovered() && (!whenFocused || Boolean(tagOf(request)));
}

/**
 * Shows one balloon at a time. A message of a screen is replaced by the next one. Questions, and messages that show on
 * any screen, stay until they are answered or read, and later ones wait; only a message with `question: false` ends a
 * question. A message that can't be seen now shows when it can, and is dropped when its screen closes. An action
 * belongs to its own balloon and never runs for a later one.
 */
export class Alerts {
  /** Requests that aren't read or answered yet, in the order in which they came. */
  private requests: AlertRequest[] = [];
  /** The user who was signed in when the request came. The next user must not read it. */
  private readonly readers = new WeakMap<AlertRequest, typeof Common.user_id>();
  /** The request that is showing. */
  private current?: AlertRequest;
  /** The message that there is no network. It covers the others, and only the network or its own button closes it. */
  private noNetwork?: AlertRequest;

  constructor(private readonly shell: Shell) {}

  /** Gives the function that ends it. */
  install() {
    Common.setAlert = this.setAlert;
    Common.isAlert = () => this.showing?.alert || this.showing?.question;
    Common.unreadResults = () =>
      this.requests
        .filter((one) => !one.whenFocused && !isQuestion(one) && !tagOf(one) && this.isForCurrentUser(one))
        .map(({ alertTitle, alert }) => ({ alertTitle, alert }));
    Common.isNoNetworkAlert = () => Boolean(this.noNetwork);
    Common.closeAlertOrExecute = this.closeAlertOrExecute;
    return onFrontChange(this.onFocusChange);
  }

  private get showing() {
    return this.noNetwork ?? this.current;
  }

  setAlert = (request: AlertRequest) => {
    this.readers.set(request, Common.user_id);
    const tag = tagOf(request);
    if (!tag) return this.add(request);
    // Looked up first: a message that the user has silenced must not remove the one on show.
    isSilent(tag).then((silent) => {
      if (!silent) return this.add(request);
      if (request.onAlertClose) request.onAlertClose();
      request.onSettled?.(false);
    });
  };

  private add(request: AlertRequest) {
    // The screen of the message has closed.
    if ((!request.alert && !isQuestion(request)) || isOrphaned(request)) return request.onSettled?.(false);
    const { current } = this;
    this.requests.push(request);
    followDrafts();
    if (this.noNetwork || !canBeSeen(request)) return;
    if (current && mustBeRead(current) && request.question !== false) return;
    this.current = request;
    if (current) this.end(current, false);
    this.draw();
  }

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
        // Another balloon may have replaced it.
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
    // The action may show a message itself, which goes first.
    setTimeout(this.showNext);
  }

  private end(request: AlertRequest, isConfirmed: boolean) {
    const ended = this.requests.filter(
      (one) => one !== this.current && (isSame(one, request) || isKnownSilent(tagOf(one))),
    );
    this.requests = this.requests.filter((one) => !ended.includes(one));
    for (const { onSettled } of ended) onSettled?.(isConfirmed);
  }

  private onFocusChange = () => {
    for (const request of this.requests.filter(isOrphaned)) {
      if (request === this.current) this.current = undefined;
      this.end(request, false);
    }
    this.showNext();
  };

  private showNext = () => {
    if (!this.current || !canBeSeen(this.current))
      this.current = this.requests.find((request) => canBeSeen(request) && this.isForCurrentUser(request));
    this.draw();
  };

  private isForCurrentUser(request: AlertRequest) {
    const reader = this.readers.get(request);
    return !reader || reader === Common.user_id || request.whenFocused === "forced";
  }

  private draw() {
    if (this.showing && isQuestion(this.showing)) dropWaitingTaps();
    this.shell.setState({ balloon: this.showing ?? false });
  }
}
