// Screens that are still a class stand on this one. After the last of them, the component of this name in `./screen` stays.
export { ScreenBase, type ScreenProps } from "./base";
export { ScreenLayout } from "./layout";
export { screen, useOpenedAnew, useOpeningNumber } from "./screen";
