/** Whatever takes drags must stand in it. Outside of all that is scaled, it measures them on the window. */
export { GestureHandlerRootView as GestureRoot } from "react-native-gesture-handler";
