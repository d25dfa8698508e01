export { ScreenLayout } from "./layout";
export { ScreenBase, screen, useOpenedAnew, useOpeningNumber } from "./screen";
