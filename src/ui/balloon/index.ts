export { AlertBalloon } from "./balloon";
export { useIsHeld } from "./hold";
export { preloadBalloonFlags, tagOf } from "./suppression";
export type { AlertRequest } from "./types";
