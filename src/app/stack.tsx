import { DarkTheme, DefaultTheme, type InitialState, NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { memo, Suspense, useEffect, useMemo, useState } from "react";
import { View } from "react-native";
import { type Navigation, useCurrentTheme } from "@/services/context";
import { catchDoubleTap } from "@/ui/button/double-tap";
import { closeMedia } from "@/ui/media";
import { closeMenus } from "@/ui/side-menu";
import { stackItems } from "./routes";
import { ScreenBoundary } from "./screen-boundary";

const { Navigator, Screen } = createStackNavigator();

interface NavigateAction {
  type: string;
  payload?: { pop?: boolean };
}

/**
 * Makes `navigate` return to a screen that is already in the stack, with the new parameters. By default it would open a
 * second one.
 */
const returnToOpenScreen = (action: NavigateAction): NavigateAction =>
  action.type === "NAVIGATE" ? { ...action, payload: { ...action.payload, pop: true } } : action;

/**
 * The menu is there again after the back button. A screen that `navigate` returns to was asked for, and must show itself:
 * "REJESTRACJA" on the login page may lead to the registration from whose menu that page was opened.
 */
const showReturned = {
  beforeRemove: ({ data }: { data: { action: { type: string } } }) => {
    if (data.action.type === "NAVIGATE") closeMenus();
  },
};

function onScreenChange() {
  closeMedia();
  catchDoubleTap();
}

interface Props {
  /** Gives the first screens, if there should be more than one. */
  onBegin: () => InitialState | undefined;
  onGone: () => void;
}

/** Memoised: only a new theme renders the stack again. */
export const Stack = memo(function Stack({ onBegin, onGone }: Props) {
  const { theme, themeStyles } = useCurrentTheme();
  const [initialState] = useState(onBegin);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the end of the stack counts
  useEffect(() => onGone, []);
  const navigatorTheme = useMemo(() => {
    const base = theme === "day" ? DefaultTheme : DarkTheme;
    return { ...base, colors: { ...base.colors, background: themeStyles.shapes.backgroundColor } };
  }, [theme, themeStyles]);
  return (
    <NavigationContainer initialState={initialState} theme={navigatorTheme} onStateChange={onScreenChange}>
      <Navigator
        initialRouteName={stackItems[0]?.[0]}
        screenListeners={showReturned}
        UNSTABLE_router={(router) => ({
          getStateForAction: (state, action, options) =>
            router.getStateForAction(state, returnToOpenScreen(action) as typeof action, options),
        })}
        screenLayout={({ children, navigation }) => (
          <ScreenBoundary navigation={navigation as Navigation}>
            <Suspense
              fallback={<View style={{ flex: 1, backgroundColor: themeStyles.shapes.backgroundColor }} />}
            >
              {children}
            </Suspense>
          </ScreenBoundary>
        )}
        screenOptions={({ navigation, route }) => ({
          headerShown: false,
          gestureEnabled: false,
          cardOverlayEnabled: true,
          // Otherwise, in a browser, the card grows with its content and nothing scrolls.
          cardStyle: { flex: 1 },
          // New screens slide in from the left. The first one replaces its own skeleton without a slide.
          animation: navigation.getState().routes[1]?.key === route.key ? "none" : "slide_from_right",
          gestureDirection: "horizontal-inverted",
        })}
      >
        {stackItems.map(([name, screen]) => (
          <Screen key={name} name={name} component={screen} />
        ))}
      </Navigator>
    </NavigationContainer>
  );
});
