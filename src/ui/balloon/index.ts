export { AlertBalloon } from "./balloon";
export { preloadBalloonFlags, tagOf } from "./suppression";
export type { AlertRequest } from "./types";
