import { NavigationRouteContext } from "@react-navigation/native";
import { type ReactNode, useContext, useEffect, useLayoutEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useLang, useProfile } from "@/services/context";
import { type PersonRecord, useIsSignedIn } from "@/services/session";
import { Spinner } from "@/ui/answer/busy";
import { NothingCame } from "@/ui/answer/nothing-came";
import { Private } from "@/ui/private";
import { useIsInFront } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";
import type { LoginLook } from "./login-form";
import { part } from "./part";

const LoginForm = part("LoginForm");

interface Props {
  /** What needs a session, or as a function, what needs the person's record too. */
  children: ReactNode | ((person: PersonRecord) => ReactNode);
  /** How the login form looks that a guest sees here. */
  login?: LoginLook;
  /** What a guest sees in place of the login form. */
  guest?: ReactNode;
}

/**
 * For what only a signed-in person can see: it loads that person's record, waits, or says that nothing came. A guest finds
 * the login form in its place. Recordings of the session leave all of it out.
 *
 *     <SignedIn>{(person) => <OwnCard person={person} />}</SignedIn>
 *     <SignedIn login={{ extraBottomSpace: true }}><Pupils /></SignedIn> // needs a session, not the record
 */
export function SignedIn({ children, login, guest }: Props) {
  const isSignedIn = useIsSignedIn();
  useLoginPlace(guest === undefined);
  if (!isSignedIn) return guest ?? <LoginForm {...login} />;
  return (
    <Private style={sharedStyles.container}>
      {typeof children === "function" ? <Loaded>{children}</Loaded> : children}
    </Private>
  );
}

/** After signing in, the record may still be missing. It is loaded as soon as a screen in front needs it. */
function Loaded({ children }: { children: (person: PersonRecord) => ReactNode }) {
  const { profile, profileRefreshing, reloadProfile, loadProfileIfNeeded } = useProfile();
  const isInFront = useIsInFront();
  const { t } = useLang("alerts");
  const isMissing = !profile && !profileRefreshing;
  /** Before the record has been asked for, its absence is no failure. */
  const [isAsked, setAsked] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once each time that the screen comes to the front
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
        <Spinner />
      )}
    </View>
  );
}

const loginPlaces = new Set<{ route: string }>();

/** Whether the route with this key shows the login form in place of its own content. */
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
