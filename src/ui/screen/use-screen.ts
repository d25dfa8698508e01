import { useCallback, useContext, useEffect, useEffectEvent, useMemo, useRef } from "react";
import { Common, useCommon } from "@/common";
import { ScreenName, useNavigation } from "@/services/context";
import type { AlertRequest } from "../balloon";
import { usePageShown } from "../pages/shown";
import { InLock, onBackIn } from "./back";
import { isStackCovered } from "./in-front";
import { leave } from "./leave";

/** What a component needs to know of the screen around it. */
export function useScreen() {
  const name = useContext(ScreenName);
  const navigation = useNavigation();
  return useMemo(
    () => ({
      name,
      navigation,
      /** Goes back in the stack. */
      leave: () => leave(navigation),
      /** Shows a message or a question that belongs to the screen. */
      setAlert: (request: AlertRequest) => Common.setAlert({ whenFocused: name, ...request }),
    }),
    [name, navigation],
  );
}

/** For what the whole screen does, whichever page is open: whether it is in front. It is so from its first drawing on. */
export function useIsInFront() {
  const name = useContext(ScreenName);
  const navigation = useNavigation();
  const isOnTop = () => !navigation || (navigation.isFocused() && !isStackCovered());
  return useCommon(({ isComponentFocused }) => !name || (isComponentFocused?.[name] ?? isOnTop()));
}

/** For all else: whether the user can see the caller. Its screen is in front, and nothing lies over its page. */
export function useIsInSight() {
  const isInFront = useIsInFront();
  return usePageShown() && isInFront;
}

/** For effects, timers and what follows an `await`: returns a function that tells then whether the user can see the caller. */
export function useIsThere(): () => boolean {
  const name = useContext(ScreenName);
  const isShown = usePageShown();
  const isThere = useRef(isShown);
  useEffect(() => {
    isThere.current = isShown;
    return () => {
      isThere.current = false;
    };
  }, [isShown]);
  return useCallback(() => isThere.current && (!name || Boolean(Common.isComponentFocused?.[name])), [name]);
}

/**
 * Returns a function that gives a signal for the next request. It is aborted by the request after that, and when the caller
 * leaves the screen.
 */
export function useSignal(): () => AbortSignal {
  const asking = useRef<AbortController>(undefined);
  useEffect(() => () => asking.current?.abort(), []);
  return useCallback(() => {
    asking.current?.abort();
    asking.current = new AbortController();
    return asking.current.signal;
  }, []);
}

/**
 * For something that is open in a screen: the back button closes it before it leaves the screen. `isOpen` is a function if
 * that may have changed since the last rendering.
 */
export function useBack(close: () => void, isOpen: boolean | (() => boolean) = true) {
  const navigation = useNavigation();
  const lock = useContext(InLock);
  const isShown = usePageShown();
  const onBack = useEffectEvent(close);
  const isThere = useEffectEvent(() => isShown && (typeof isOpen === "function" ? isOpen() : isOpen));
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
export function Back({ onBack, isOpen }: { onBack: () => void; isOpen?: boolean }) {
  useBack(onBack, isOpen);
  return null;
}
