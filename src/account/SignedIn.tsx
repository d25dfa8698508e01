import { NavigationRouteContext } from "@react-navigation/native";
import { type ReactNode, useContext, useEffect, useLayoutEffect, useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang, useProfile } from "@/services/context";
import { type PersonRecord, useIsSignedIn } from "@/services/session";
import { NothingCame } from "@/ui/answer/nothing-came";
import { useScreen } from "@/ui/screen/use-screen";
import type { LoginLook } from "./login-form";
import { part } from "./part";

const LoginForm = part("LoginForm");

interface Props {
  /** What needs a session; as a function, what needs the person's record too. */
  children: ReactNode | ((person: PersonRecord) => ReactNode);
  /** How the login form looks that stands here for everybody else. */
  login?: LoginLook;
  /** What a guest sees in place of the login form. */
  guest?: ReactNode;
}

/**
 * For all that only somebody who is signed in can see. A guest finds the login form in its place.
 *
 *     <SignedIn>{(person) => <OwnCard person={person} />}</SignedIn>
 */
export function SignedIn({ children, login, guest }: Props) {
  const isSignedIn = useIsSignedIn();
  useLoginPlace(guest === undefined);
  if (!isSignedIn) return guest ?? <LoginForm {...login} />;
  return typeof children === "function" ? <Loaded>{children}</Loaded> : children;
}

/** The record may be missing, though she is signed in. It is loaded as soon as somebody sees that. */
function Loaded({ children }: { children: (person: PersonRecord) => ReactNode }) {
  const { profile, profileRefreshing, reloadProfile, loadProfileIfNeeded } = useProfile();
  const { isInFront } = useScreen();
  const { t } = useLang("alerts");
  const { activityColor } = useCurrentTheme().themeStyles.shapes;
  const isMissing = !profile && !profileRefreshing;
  /** Until she has been asked for, nobody can say that nothing came. */
  const [isAsked, setAsked] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each time that the person comes here
  useLayoutEffect(() => {
    if (!isInFront) return;
    loadProfileIfNeeded();
    setAsked(true);
  }, [isInFront]);

  if (profile) return children(profile);
  return (
    <View style={styles.middle}>
      {isMissing && isAsked ? (
        <NothingCame text={t.text("PROFILE_NETWORK_FAILED_ERROR")} onRetry={reloadProfile} />
      ) : (
        <ActivityIndicator size="large" color={activityColor} />
      )}
    </View>
  );
}

const loginPlaces = new Set<{ route: string }>();

/** Whether the route with this key shows the login form to guests, there where its person stands now. */
export const isLoginPlace = (route: string) => [...loginPlaces].some((place) => place.route === route);

function useLoginPlace(isOne: boolean) {
  const route = useContext(NavigationRouteContext)?.key;
  useEffect(() => {
    if (!isOne || !route) return;
    const place = { route };
    loginPlaces.add(place);
    return () => void loginPlaces.delete(place);
  }, [isOne, route]);
}

const styles = StyleSheet.create({ middle: { flex: 1, justifyContent: "center" } });
