/** Handles a press of the phone's back button; true when the press is used. */
export type BackHandler = () => boolean;
