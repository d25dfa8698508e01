import { useContext, useEffect, useEffectEvent, useMemo, useRef } from "react";
import { Common } from "@/common";
import { ScreenName, useNavigation } from "@/services/context";
import type { AlertRequest } from "../balloon";
import { usePageShown } from "../pages/shown";
import { InLock, onBackIn } from "./back";
import { useIsInFront } from "./focus";
import { leave } from "./leave";

/** What a component needs of the screen that it stands in. */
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

/** Whether the person looks at the caller: its screen is in front, and nothing lies over its page. */
export function useIsInSight() {
  const { isInFront } = useScreen();
  const isShown = usePageShown();
  return isInFront && isShown;
}

/** Tells later whether the person still looks at what has begun something. */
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

/** Gives a signal for what is asked next. It is aborted when the caller leaves the screen: then nobody waits for it. */
export function useSignal(): () => AbortSignal {
  const asking = useRef<AbortController>(undefined);
  useEffect(() => () => asking.current?.abort(), []);
  return () => {
    asking.current = new AbortController();
    return asking.current.signal;
  };
}

/** For what is open in a screen: the back button closes it before it is the screen's turn. */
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

/** The same as an element: what stands after it closes first. */
export function Back({ onBack }: { onBack: () => void }) {
  useBack(onBack);
  return null;
}
