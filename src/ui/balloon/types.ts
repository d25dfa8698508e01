import type { ReactNode } from "react";

/** What `Common.setAlert` shows: a message with one button, or a question with two. */
export interface AlertRequest {
  alert?: string | false;
  /** Wins over `alert`. */
  question?: string | false;
  /** Shown in place of the text. */
  questionContent?: ReactNode;
  alertTitle?: string | false;
  /** 1: the question's buttons are labelled and stacked; else two pictures side by side. */
  questionMode?: number;
  alertOK?: string | false;
  alertCancel?: string | false;
  onAlertOK?: (() => void) | false;
  onAlertClose?: (() => void) | false;
  /** Names this kind of message, so that the user can silence it for good. */
  alertTag?: string | false;
  alertDoNotShowAgain?: boolean;
  /** The screen on which the balloon may show; on any screen when it is empty. "forced": over the lock too. */
  whenFocused?: string | false;
  /** Closing runs the callback, but the balloon stays. */
  alertDoNotClose?: boolean;
  /** Runs once, however the request ends: true when it was confirmed, else false. */
  onSettled?: (confirmed: boolean) => void;
}
