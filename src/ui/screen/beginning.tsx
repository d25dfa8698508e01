import {
  createContext,
  type ReactNode,
  type RefObject,
  useCallback,
  useContext,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from "react";
import type { HostInstance } from "react-native";
import { focusableText, focusText, rememberFocus, rememberOpener } from "@/platform/focus";
import { ScreenName } from "@/services/context";
import { catchDoubleTap } from "../button/double-tap";
import { isInFront } from "./focus";
import { HeadingPlace } from "./heading";

type Title = RefObject<HostInstance | null>;

/** The title of the screen around. */
export const BeginningContext = createContext<Title | undefined>(undefined);

/** Properties of a screen's title. Keyboard and screen reader begin there when the screen opens. */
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
    focusText(title.current);
    return goBack;
  }, [title, isInside]);
  return { ref, ...focusableText() };
}

/**
 * Returns a function that leads keyboard and screen reader to the control it is given, or else to the heading of the
 * `<NewPage>` around, or to the screen's title, unless another screen is in front by now, where the user may be typing. It
 * also catches the second tap of a double tap.
 */
function useNewBeginning() {
  const title = useContext(BeginningContext);
  const heading = useContext(HeadingPlace);
  const name = useContext(ScreenName);
  return useCallback(
    (control?: HostInstance) => {
      if (isInFront(name)) focusText(control ?? heading?.current ?? title?.current ?? null);
      catchDoubleTap();
    },
    [title, heading, name],
  );
}

/** What is being drawn has begun by itself: a `<Beginning>` around it doesn't lead elsewhere. */
let hasBegun = false;

/** For a component that replaces all below the title: begins anew. */
export function useBeginAnew() {
  const begin = useNewBeginning();
  useEffect(() => {
    begin();
    hasBegun = true;
    queueMicrotask(() => {
      hasBegun = false;
    });
  }, [begin]);
}

/** The same for a page with a heading of its own, such as a form's next step: it begins at the first heading in it. */
export function NewPage({ children }: { children: ReactNode }) {
  const heading: Title = useRef(null);
  return (
    <HeadingPlace value={heading}>
      {children}
      <Begin />
    </HeadingPlace>
  );
}

function Begin() {
  useBeginAnew();
  return null;
}

/**
 * For a component that holds several pages: begins anew whenever `of` changes, as in `<Beginning of={page} />`. Back on an
 * earlier page, it leads to the control that was pressed there last.
 */
export function Beginning({ of: page }: { of: unknown }) {
  const begin = useNewBeginning();
  const shown = useRef(page);
  const [openers] = useState(() => new Map<unknown, ReturnType<typeof rememberOpener>>());
  // Before the next page leads away from the control.
  useLayoutEffect(() => () => void openers.set(page, rememberOpener()), [openers, page]);
  useEffect(() => {
    if (shown.current === page) return;
    shown.current = page;
    if (!hasBegun) begin(openers.get(page)?.());
  }, [begin, openers, page]);
  return null;
}

/** For what a press opens over a page: leads keyboard and screen reader to `place`, and back once it closes. */
export function LeadTo({ place }: { place: Title }) {
  const name = useContext(ScreenName);
  useEffect(() => {
    const goBack = rememberFocus();
    // A late answer may open it while the user is typing on another screen.
    if (isInFront(name)) focusText(place.current);
    return goBack;
  }, [place, name]);
  return null;
}
