import { createContext, type RefObject, useCallback, useContext, useEffect, useRef } from "react";
import type { HostInstance } from "react-native";
import { leadTo, ledTo, rememberFocus } from "@/platform/focus";
import { ScreenName } from "@/services/context";
import { catchDoubleTap } from "../button/double-tap";
import { isInFront } from "./focus";

type Title = RefObject<HostInstance | null>;

/** The title of the screen around. */
export const BeginningContext = createContext<Title | undefined>(undefined);

/** Properties of a screen's title: there keyboard and screen reader begin when the screen opens. */
export function useBeginning(isInside = false) {
  const own: Title = useRef(null);
  const title = useContext(BeginningContext) ?? own;
  const ref = useCallback(
    (view: HostInstance | null) => {
      if (!isInside) title.current = view;
    },
    [title, isInside],
  );
  useEffect(() => {
    if (isInside) return;
    const goBack = rememberFocus();
    leadTo(title.current);
    return goBack;
  }, [title, isInside]);
  return { ref, ...ledTo() };
}

/**
 * Leads them there again, unless the person is at another screen by now, where she may be typing. The second tap of a
 * double tap falls on nothing.
 */
export function useNewBeginning() {
  const title = useContext(BeginningContext);
  const name = useContext(ScreenName);
  return useCallback(() => {
    if (isInFront(name)) leadTo(title?.current ?? null);
    catchDoubleTap();
  }, [title, name]);
}

/** For what comes in place of all that was below the title, such as a form's next step. */
export function useBeginAnew() {
  const begin = useNewBeginning();
  useEffect(begin, [begin]);
}

/** For whoever holds several such pages: the same whenever another one shows. */
export function Beginning({ of: page }: { of: unknown }) {
  const begin = useNewBeginning();
  const shown = useRef(page);
  useEffect(() => {
    if (shown.current === page) return;
    shown.current = page;
    begin();
  }, [begin, page]);
  return null;
}

/** For what a touch opens over a page: they are led there, and back once it closes. It stands after that place. */
export function LeadTo({ place }: { place: Title }) {
  const name = useContext(ScreenName);
  useEffect(() => {
    const goBack = rememberFocus();
    // A late answer opens it also while the person types at another screen.
    if (isInFront(name)) leadTo(place.current);
    return goBack;
  }, [place, name]);
  return null;
}
