export { ScreenBase, type ScreenProps } from "./base";
export { ScreenLayout } from "./layout";
