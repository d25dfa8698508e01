export { AlertBalloon } from "./balloon";
export { useIsHeld } from "./hold";
export { isKnownSilent, isSilent, preloadBalloonFlags, tagOf } from "./suppression";
export type { AlertRequest } from "./types";
