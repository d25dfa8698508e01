/** Answers a press of the phone's back button: true when the press is used up. */
export type BackHandler = () => boolean;
