import { DarkTheme, DefaultTheme, type InitialState, NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { memo, Suspense, useEffect, useMemo, useState } from "react";
import { View } from "react-native";
import { Common } from "@/common";
import { type Navigation, useCurrentTheme } from "@/services/context";
import { catchDoubleTap } from "@/ui/button/double-tap";
import { closeMedia } from "@/ui/media";
import { isBackTaken } from "@/ui/screen/stack-cover";
import { stackItems } from "./routes";
import { ScreenBoundary } from "./screen-boundary";

const { Navigator, Screen } = createStackNavigator();

interface NavigateAction {
  type: string;
  payload?: { pop?: boolean };
}

/**
 * Opening a route that is in the stack already returns to its screen and hands it the new parameters. The navigator
 * would put a second screen on top unless each caller said so.
 */
const returning = (action: NavigateAction): NavigateAction =>
  action.type === "NAVIGATE" ? { ...action, payload: { ...action.payload, pop: true } } : action;

function onAnotherScreen() {
  closeMedia();
  catchDoubleTap();
}

/** What the phone's back button does on a screen that can't be drawn, or isn't loaded yet. */
export function goBack() {
  if (isBackTaken() || !Common.navigation?.canGoBack()) return false;
  Common.closeAlertOrExecute(() => Common.navigation?.goBack());
  return true;
}

interface Props {
  /** Says with which screens, unless it is only the first. */
  onBegin: () => InitialState | undefined;
  onGone: () => void;
}

/** The screens draw themselves anew; the stack only when the theme changes. */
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
    <NavigationContainer initialState={initialState} theme={navigatorTheme} onStateChange={onAnotherScreen}>
      <Navigator
        initialRouteName={stackItems[0]?.[0]}
        UNSTABLE_router={(router) => ({
          getStateForAction: (state, action, options) =>
            router.getStateForAction(state, returning(action) as typeof action, options),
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
          // In a browser the card would grow with its screen, and nothing in it would scroll.
          cardStyle: { flex: 1 },
          // New screens come in from the left. The first one takes the place of its own picture.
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
