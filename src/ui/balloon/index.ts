export { AlertBalloon, canBeSeen } from "./balloon";
export { preloadBalloonFlags } from "./suppression";
export type { AlertRequest } from "./types";
