import { createContext, type RefObject, useCallback, useContext } from "react";
import type { HostInstance } from "react-native";
import { focusableText } from "@/platform/focus";

/** Where the first heading of a `<FocusedPage>` is noted. */
export const HeadingContext = createContext<RefObject<HostInstance | null> | undefined>(undefined);

/** Properties of a heading. The first one of a `<FocusedPage>` gets the focus of keyboard and screen reader. */
export function useHeading(isHeading = true) {
  const first = useContext(HeadingContext);
  const ref = useCallback(
    (view: HostInstance | null) => {
      if (!first || first.current) return;
      first.current = view;
      return () => {
        first.current = null;
      };
    },
    [first],
  );
  return isHeading && first ? { ref, ...focusableText() } : undefined;
}
