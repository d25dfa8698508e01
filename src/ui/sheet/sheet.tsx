import {
  type ReactNode,
  type Ref,
  useCallback,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from "react";
import { Animated, type FocusEvent, Pressable, StyleSheet, View } from "react-native";
import {
  PanGestureHandler,
  type PanGestureHandlerStateChangeEvent,
  State,
} from "react-native-gesture-handler";
import { Common } from "@/common";
import { useCurrentTheme } from "@/services/context";
import { catchDoubleTap } from "../button/double-tap";
import { glide, useNativeDriver } from "../motion";
import { FocusOn } from "../screen/focus";
import { outOfReach } from "../screen/out-of-reach";
import { Back } from "../screen/use-screen";
import { sharedStyles } from "../styles";
import { HeadContext } from "./head";
import { type Scroller, ScrollersContext } from "./scroll";
import { type Settle, stay } from "./settling";

export interface SheetHandle {
  open(): void;
  /** Back to where it stood at first. */
  fold(options?: { atOnce: boolean }): void;
}

interface Props {
  ref?: Ref<SheetHandle>;
  /** What it holds, as the name of its handle for screen readers. */
  label: string;
  /**
   * The lowest height to which it can be pushed; at 0 or less, it can be pushed away. All heights are measured from the
   * lower edge of what the sheet lies over. A `SheetHead` in it always shows.
   */
  lowest: number;
  /** Its height at first, if not `lowest`. */
  start?: number;
  /** Something was pressed to open it: keyboard and screen reader are led to it, and back once it closes. */
  isAnswer?: boolean;
  /** The height to which it opens. A longer one can be pulled higher. Without it, all of it shows. */
  open?: number;
  /** Decides where it moves when it is let go: `byQuarter` or `byDirection`. Without it, the sheet stays. */
  settle?: Settle;
  locked?: boolean;
  /** Called with the height at which the user has left it. */
  onRest?: (height: number, isOpen: boolean) => void;
  children: ReactNode;
}

const DURATION = 150;
/** Below this height its contents can't be used: a press anywhere on it pulls it up. */
const HINT = 120;
const HANDLE = 24;

/** See `./index`. It can be dragged by everything in it that doesn't scroll, and is as long as its contents. */
export function Sheet(props: Props) {
  const { ref, label, isAnswer, settle = stay, onRest, children } = props;
  const [head, setHead] = useState(0);
  const lowest = props.lowest > 0 ? Math.max(props.lowest, head) : props.lowest;
  const start = Math.max(props.start ?? lowest, head);
  const { shapes } = useCurrentTheme().themeStyles;
  const [length, setLength] = useState(2 * Common.scaleHeight);
  const top = Math.max(length, lowest + 1);
  const open = Math.min(props.open ?? top, top);
  const [rest, setRest] = useState(start);
  const isOpen = rest > start;
  const isHint = rest < HINT;
  const { translateY, base, drag, onGestureEvent } = useHeight({ start, lowest, top, scale: Common.scale });
  const { scrollers, add } = useScrollers();
  const handle = useRef<View>(null);

  const move = (to: number, duration = DURATION) => {
    setRest(to);
    return glide(base, to, { duration });
  };
  /** If contents that come late make an open sheet longer, it opens further. */
  const opened = useRef(open);
  const follow = useEffectEvent((before: number) => isOpen && rest === before && move(open).start());
  useEffect(() => {
    const before = opened.current;
    opened.current = open;
    if (before !== open) follow(before);
  }, [open]);
  const started = useRef(start);
  const showHead = useEffectEvent((before: number) => rest === before && move(start).start());
  useEffect(() => {
    const before = started.current;
    started.current = start;
    if (before !== start) showHead(before);
  }, [start]);
  const isMoving = useRef(false);
  const leaveAt = (to: number) => {
    isMoving.current = true;
    move(to).start(({ finished }) => {
      isMoving.current = false;
      if (finished) onRest?.(to, to > start);
    });
  };
  /** A mouse that has dragged the handle also presses it in the end. */
  const toggle = () => {
    if (isMoving.current) return;
    leaveAt(isOpen ? start : open);
    catchDoubleTap();
  };
  useImperativeHandle(ref, () => ({
    open: () => move(open).start(),
    fold: ({ atOnce } = { atOnce: false }) => move(start, atOnce ? 0 : DURATION).start(),
  }));

  const onHandlerStateChange = ({ nativeEvent }: PanGestureHandlerStateChangeEvent) => {
    if (nativeEvent.oldState !== State.ACTIVE) return;
    const from = Math.min(rest, top);
    const at = Math.min(Math.max(from - nativeEvent.translationY / Common.scale, lowest), top);
    base.setValue(at);
    drag.setValue(0);
    // A list in it may take over a drag that has just begun.
    leaveAt(nativeEvent.state === State.END ? settle({ from, at, lowest, open }) : from);
  };

  /** The keyboard also reaches what is still below the edge: then the sheet opens. */
  const onFocus = ({ target }: FocusEvent) => {
    const { matches } = target as unknown as Partial<Element>;
    const isTouched = matches && !matches.call(target, ":focus-visible");
    if (!isTouched && rest < open) leaveAt(open);
  };

  return (
    <View style={[styles.area, sharedStyles.clipped]}>
      {isOpen && <Back onBack={() => leaveAt(start)} />}
      {isAnswer && <FocusOn target={handle} />}
      <PanGestureHandler
        enabled={!props.locked}
        activeOffsetY={[-4, 4]}
        failOffsetX={[-10, 10]}
        waitFor={scrollers}
        onGestureEvent={onGestureEvent}
        onHandlerStateChange={onHandlerStateChange}
      >
        <Animated.View style={[styles.sheet, { transform: [{ translateY }] }]}>
          <View onLayout={({ nativeEvent }) => setLength(Math.floor(nativeEvent.layout.height))}>
            <Pressable
              ref={handle}
              role="button"
              aria-label={label}
              aria-expanded={isOpen}
              onPress={toggle}
              hitSlop={{ top: 16, bottom: 4 }}
              style={[
                styles.handle,
                { backgroundColor: shapes.backgroundColor, borderColor: shapes.dingBorderColor },
              ]}
            >
              <View style={[sharedStyles.ding, styles.bar, { backgroundColor: shapes.dingColor }]} />
            </Pressable>
            <View
              style={{ backgroundColor: shapes.backgroundColor }}
              onFocus={onFocus}
              {...outOfReach(isHint)}
            >
              <HeadContext value={(height) => setHead(HANDLE + Math.ceil(height))}>
                <ScrollersContext value={add}>{children}</ScrollersContext>
              </HeadContext>
            </View>
            {isHint && <Pressable accessible={false} tabIndex={-1} onPress={toggle} style={styles.hint} />}
          </View>
        </Animated.View>
      </PanGestureHandler>
    </View>
  );
}

/** Native code moves the sheet with the finger, even if the app is busy. */
function useHeight({ start, lowest, top, scale }: Record<"start" | "lowest" | "top" | "scale", number>) {
  const [base] = useState(() => new Animated.Value(start));
  const [drag] = useState(() => new Animated.Value(0));
  const [onGestureEvent] = useState(() =>
    Animated.event([{ nativeEvent: { translationY: drag } }], { useNativeDriver }),
  );
  const translateY = useMemo(
    () =>
      // Drags are measured in the window, the sheet in the canvas that the root scales to it.
      Animated.subtract(base, Animated.multiply(drag, 1 / scale)).interpolate({
        inputRange: [lowest, top],
        outputRange: [-lowest, -top],
        extrapolate: "clamp",
      }),
    [base, drag, scale, lowest, top],
  );
  return { translateY, base, drag, onGestureEvent };
}

function useScrollers() {
  const [scrollers, setScrollers] = useState<Scroller[]>([]);
  const add = useCallback((scroller: Scroller) => {
    setScrollers((before) => [...before, scroller]);
    return () => setScrollers((before) => before.filter((other) => other !== scroller));
  }, []);
  return { scrollers, add };
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, pointerEvents: "box-none" },
  sheet: { position: "absolute", top: "100%", left: 0, right: 0 },
  handle: {
    height: HANDLE,
    alignItems: "center",
    justifyContent: "center",
    borderTopWidth: 1,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
  bar: { borderRadius: 2 },
  hint: { ...StyleSheet.absoluteFill, top: HANDLE },
});
