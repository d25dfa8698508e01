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
import { catchDoubleTap } from "../button/double-tap";
import { HeadingContext } from "./heading";
import { useIsThere } from "./use-screen";

type ViewRef = RefObject<HostInstance | null>;

/** The title of the screen around. */
export const TitleContext = createContext<ViewRef | undefined>(undefined);

/** Properties of a screen's title. It gets the focus of keyboard and screen reader when the screen opens. */
export function useTitleFocus(isInside = false) {
  const own: ViewRef = useRef(null);
  const title = useContext(TitleContext) ?? own;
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
 * Returns a function that moves the focus to the control it is given, or else to the heading of the `<FocusedPage>` around,
 * or to the screen's title, unless another screen is in front by now, where the user may be typing. It also catches the
 * second tap of a double tap.
 */
function useMoveFocus() {
  const title = useContext(TitleContext);
  const heading = useContext(HeadingContext);
  const isThere = useIsThere();
  return useCallback(
    (control?: HostInstance) => {
      if (isThere()) focusText(control ?? heading?.current ?? title?.current ?? null);
      catchDoubleTap();
    },
    [title, heading, isThere],
  );
}

/** The page that is drawn now has moved the focus by itself: the `<FocusOnChange>` around it doesn't move it elsewhere. */
let hasMoved = false;

/** For a component that replaces all below the title: moves the focus there when it is drawn first. */
export function useFocusOnMount() {
  const moveFocus = useMoveFocus();
  useEffect(() => {
    moveFocus();
    hasMoved = true;
  }, [moveFocus]);
}

/** The same for a page with a heading of its own, such as a form's next step: its first heading gets the focus. */
export function FocusedPage({ children }: { children: ReactNode }) {
  const heading: ViewRef = useRef(null);
  return (
    <HeadingContext value={heading}>
      {children}
      <FocusOnMount />
    </HeadingContext>
  );
}

function FocusOnMount() {
  useFocusOnMount();
  return null;
}

/**
 * For a component that holds several pages: moves the focus to the title whenever `of` changes, as in
 * `<FocusOnChange of={page} />`. Back on an earlier page, the control that was pressed there last gets it.
 */
export function FocusOnChange({ of: page }: { of: unknown }) {
  const moveFocus = useMoveFocus();
  const shown = useRef(page);
  const [openers] = useState(() => new Map<unknown, ReturnType<typeof rememberOpener>>());
  // Both before the next page moves the focus, which takes it from the control.
  useLayoutEffect(() => {
    hasMoved = false;
    return () => void openers.set(page, rememberOpener());
  }, [openers, page]);
  useEffect(() => {
    if (shown.current === page) return;
    shown.current = page;
    if (!hasMoved) moveFocus(openers.get(page)?.());
  }, [moveFocus, openers, page]);
  return null;
}

/** For what a press opens over a page: moves the focus to `target`, and back once it closes. */
export function FocusOn({ target }: { target: ViewRef }) {
  const isThere = useIsThere();
  useEffect(() => {
    const goBack = rememberFocus();
    // A late answer may open it while the user is typing on another screen.
    if (isThere()) focusText(target.current);
    return goBack;
  }, [target, isThere]);
  return null;
}
