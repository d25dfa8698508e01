import { useContext, useEffect, useEffectEvent, useMemo, useRef } from "react";
import { Common } from "@/common";
import { ScreenName, useNavigation } from "@/services/context";
import type { AlertRequest } from "../balloon";
import { usePageShown } from "../pages/shown";
import { InLock, onBackIn } from "./back";
import { useIsInFront } from "./focus";
import { leave } from "./leave";

/** What a component needs to know of the screen around it. */
export function useScreen() {
  const name = useContext(ScreenName);
  const navigation = useNavigation();
  const isInFront = useIsInFront(name);
  return useMemo(
    () => ({
      name,
      navigation,
      isInFront,
      /** Goes back in the stack. */
      leave: () => leave(navigation),
      /** Shows a message or a question that belongs to the screen. */
      setAlert: (request: AlertRequest) => Common.setAlert({ whenFocused: name, ...request }),
    }),
    [name, navigation, isInFront],
  );
}

/** Whether the user can see the caller: its screen is in front, and nothing lies over its page. */
export function useIsInSight() {
  const { isInFront } = useScreen();
  const isShown = usePageShown();
  return isInFront && isShown;
}

/** Returns a function that tells later, such as after an `await`, whether the user can still see the caller. */
export function useIsThere(): () => boolean {
  const isInSight = useIsInSight();
  const isThere = useRef(isInSight);
  useEffect(() => {
    isThere.current = isInSight;
    return () => {
      isThere.current = false;
    };
  }, [isInSight]);
  return () => isThere.current;
}

/** Returns a function that gives a signal for the next request. It is aborted when the caller leaves the screen. */
export function useSignal(): () => AbortSignal {
  const asking = useRef<AbortController>(undefined);
  useEffect(() => () => asking.current?.abort(), []);
  return () => {
    asking.current = new AbortController();
    return asking.current.signal;
  };
}

/** For something that is open in a screen: the back button closes it before it leaves the screen. */
export function useBack(close: () => void, isOpen = true) {
  const navigation = useNavigation();
  const lock = useContext(InLock);
  const isShown = usePageShown();
  const onBack = useEffectEvent(close);
  const isThere = useEffectEvent(() => isShown && isOpen);
  useEffect(
    () =>
      onBackIn(
        { navigation, lock },
        () => onBack(),
        () => isThere(),
      ),
    [navigation, lock],
  );
}

/** `useBack` as an element. Of several, the one that stands last closes first. */
export function Back({ onBack }: { onBack: () => void }) {
  useBack(onBack);
  return null;
}
