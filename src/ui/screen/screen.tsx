import { useRoute } from "@react-navigation/native";
import {
  type ComponentType,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from "react";
import { Common } from "@/common";
import { ScreenName } from "@/services/context";
import type { Navigation, RouteName, RouteParameters } from "@/services/routes";
import { InLock, onBackIn } from "./back";
import { Captions, CaptionsContext } from "./captions";
import { setClosed, setOpen } from "./in-front";
import { leave } from "./leave";

interface Props {
  /** The name of its route. */
  name: string;
  /** A lock has none, since it isn't in the stack. */
  navigation?: Navigation;
  /** It lies over the whole app until the user has proved who they are. */
  lock?: boolean;
  children: ReactNode;
}

/**
 * The base of every screen: it knows whether the screen is in front, reports its name, and lets the back button leave it
 * unless something in it uses that button.
 */
export function ScreenBase({ name, navigation, lock, children }: Props) {
  const [captions] = useState(() => new Captions());
  const caption = useSyncExternalStore(captions.subscribe, captions.name);
  const report = useEffectEvent(() => {
    const reported = Common.getScreenName(name) || caption;
    if (reported && (lock || navigation?.isFocused()))
      Common.setScreenName(Common.isSideMenuOpenedPerCompo[name] ? "Side Menu" : reported);
  });
  useEffect(() => {
    if (caption) report();
  }, [caption]);
  // Before the effects of its children, since the back button asks the latest listener first.
  useLayoutEffect(() => {
    const screen = { name, lock };
    const tell = () => {
      setOpen(screen, lock || Boolean(navigation?.isFocused()));
      report();
    };
    Common.isSideMenuOpenedPerCompo[name] = false;
    const ends = [
      navigation?.addListener("focus", tell),
      navigation?.addListener("blur", tell),
      onBackIn({ navigation, lock }, () => leave(navigation)),
      () => setClosed(screen),
    ];
    tell();
    return () => {
      for (const end of ends) end?.();
    };
  }, [name, navigation, lock]);
  return (
    <ScreenName value={name}>
      <InLock value={Boolean(lock)}>
        <CaptionsContext value={captions}>{children}</CaptionsContext>
      </InLock>
    </ScreenName>
  );
}

interface FromStack {
  navigation: Navigation;
  route: { params?: object };
}

/**
 * Makes a screen of a component, which gets the parameters of the route as its properties.
 *
 *     export default screen("Pool", ({ pool }) => pool && <SitePage site={pool} />);
 */
export const screen = <Name extends RouteName>(name: Name, Page: ComponentType<RouteParameters<Name>>) =>
  function Screen({ navigation, route }: FromStack) {
    return (
      <ScreenBase name={name} navigation={navigation}>
        <Page {...(route.params as RouteParameters<Name>)} />
      </ScreenBase>
    );
  };

/** Changes each time that the route is opened anew. As the `key` of a page, it makes that begin anew too. */
export function useOpeningNumber() {
  const { params } = useRoute();
  const [opening, setOpening] = useState({ params, number: 0 });
  if (opening.params !== params) setOpening({ params, number: opening.number + 1 });
  return opening.number;
}

/** Route parameters that select something come with a time stamp. This calls `take` once for each newer one. */
export function useOpenedAnew(stamp: number | undefined, take: () => void) {
  const taken = useRef(stamp ?? 0);
  const act = useEffectEvent(take);
  useEffect(() => {
    if (!(Number(stamp) > taken.current)) return;
    taken.current = Number(stamp);
    act();
  }, [stamp]);
}
