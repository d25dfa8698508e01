import { createContext, type Ref, type RefObject, useContext, useEffect, useRef } from "react";
import type { ScrollView as NativeScrollView, ScrollViewProps } from "react-native";
import { ScrollView } from "react-native-gesture-handler";

export type Scroller = RefObject<unknown>;

/** Tells the sheet of something that scrolls in it. Returns the function that takes this back. */
export const ScrollersContext = createContext((_: Scroller): (() => void) => () => {});

interface Props extends ScrollViewProps {
  ref?: Ref<NativeScrollView>;
}

/**
 * A scroll view in a sheet: a finger on it scrolls, and leaves the sheet where it is. For a list:
 * `renderScrollComponent={(props) => <SheetScroll {...props} />}`.
 */
export function SheetScroll({ ref, ...props }: Props) {
  const add = useContext(ScrollersContext);
  const own = useRef<NativeScrollView>(null);
  useEffect(() => add(own), [add]);
  const keep = (view: NativeScrollView | null) => {
    own.current = view;
    if (typeof ref === "function") return ref(view);
    if (ref) ref.current = view;
  };
  return <ScrollView {...props} ref={keep as never} />;
}
