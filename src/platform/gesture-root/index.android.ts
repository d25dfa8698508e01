/**
 * Everything that handles drags must be inside it. It stands outside the scaled canvas, so that drags are measured in
 * window units.
 */
export { GestureHandlerRootView as GestureRoot } from "react-native-gesture-handler";
