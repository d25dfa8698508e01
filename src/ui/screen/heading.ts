import { createContext, type RefObject, useCallback, useContext } from "react";
import type { HostInstance } from "react-native";
import { focusableText } from "@/platform/focus";

type Place = RefObject<HostInstance | null>;

/** Where the first heading of a `<NewPage>` is noted. */
export const HeadingPlace = createContext<Place | undefined>(undefined);

/** Properties of a heading, so that keyboard and screen reader can begin at the first one of a `<NewPage>`. */
export function useHeading(isHeading = true) {
  const place = useContext(HeadingPlace);
  const ref = useCallback(
    (view: HostInstance | null) => {
      if (!place || place.current) return;
      place.current = view;
      return () => {
        place.current = null;
      };
    },
    [place],
  );
  return isHeading && place ? { ref, ...focusableText() } : undefined;
}
