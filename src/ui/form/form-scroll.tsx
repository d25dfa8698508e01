import {
  createContext,
  type ReactNode,
  type RefObject,
  useContext,
  useEffect,
  useRef,
  useState,
} from "react";
import { ScrollView, type StyleProp, StyleSheet, type TextInput, View, type ViewStyle } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { KeyboardWay } from "./keyboard-way";
import { Resting } from "./resting";

type Part = Pick<View, "measureLayout"> | null;

interface Sight {
  /** Scrolls to a part of the page. If several ask at once, the topmost one counts. */
  show: (part: Part) => void;
  /** The field that has the keyboard. */
  typed: RefObject<Part>;
}

const SightContext = createContext<Sight>({ show: () => {}, typed: { current: null } });

/** Room above a field, for its label and a little more. */
const AIR = 40;
/** Empty space at the end of the page: nothing is missed while only that is out of sight. */
const LAST = 16;
/** Room below a field, for its error. */
const ERROR = 36;

interface Props {
  style?: StyleProp<ViewStyle>;
  /** For the page inside, which fills at least the whole scroll view. */
  pageStyle?: StyleProp<ViewStyle>;
  /** There are buttons below: a line shows that the page goes on beneath them. */
  hasFoot?: boolean;
  /** The form is being sent: nothing in it can be changed. */
  isResting?: boolean;
  children: ReactNode;
}

/**
 * The scrolling page of a form. It scrolls to an error that is out of sight, and to the field being typed into when the
 * keyboard leaves less room. The keyboard's own key leads from field to field and then presses the blue button.
 */
export function FormScroll({ style, pageStyle, hasFoot, isResting, children }: Props) {
  const scroll = useRef<ScrollView>(null);
  const page = useRef<View>(null);
  const top = useRef(0);
  const height = useRef(Number.POSITIVE_INFINITY);
  const length = useRef(0);
  const { shapes } = useCurrentTheme().themeStyles;
  const [goesOn, setGoesOn] = useState(false);
  const look = () => setGoesOn(top.current + height.current + LAST < length.current);
  const [sight] = useState<Sight>(() => {
    const none = { from: Number.POSITIVE_INFINITY, to: 0 };
    let first = none;
    const goThere = () => {
      const { from, to } = first;
      const isInSight = from >= top.current && to <= top.current + height.current;
      if (!isInSight) scroll.current?.scrollTo({ y: Math.max(0, from - AIR) });
      first = none;
    };
    const show: Sight["show"] = (field) => {
      if (!field || !page.current) return;
      field.measureLayout(page.current, (_left, from, _width, size) => {
        if (first === none) setTimeout(goThere);
        if (from < first.from) first = { from, to: from + size + ERROR };
      });
    };
    return { show, typed: { current: null } };
  });
  return (
    <KeyboardWay>
      <SightContext value={sight}>
        <ScrollView
          ref={scroll}
          style={style}
          contentContainerStyle={styles.page}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          // Android drops throttled events, also the last one, which says where the page is.
          scrollEventThrottle={1}
          onContentSizeChange={(_width, pageLength) => {
            length.current = pageLength;
            look();
          }}
          onLayout={({ nativeEvent }) => {
            const hasLessRoom = nativeEvent.layout.height < height.current;
            height.current = nativeEvent.layout.height;
            if (hasLessRoom) sight.show(sight.typed.current);
            look();
          }}
          onScroll={({ nativeEvent }) => {
            top.current = nativeEvent.contentOffset.y;
            look();
          }}
        >
          <Resting ref={page} when={isResting} style={[styles.page, pageStyle]}>
            {children}
          </Resting>
        </ScrollView>
        {hasFoot && (
          <View style={[styles.edge, { backgroundColor: goesOn ? shapes.blueBorderColor : "transparent" }]} />
        )}
      </SightContext>
    </KeyboardWay>
  );
}

/** Scrolls to a field, or to another part of a form, when its error appears. */
export function useErrorInSight(field: RefObject<TextInput | View | null>, error: unknown) {
  const { show } = useContext(SightContext);
  useEffect(() => {
    if (error) show(field.current);
  }, [error, field, show]);
}

/** Keeps a field in sight while it is being typed into. */
export function useTypedInSight(field: RefObject<TextInput | null>, isTyped: boolean) {
  const { typed } = useContext(SightContext);
  useEffect(() => {
    if (!isTyped) return;
    typed.current = field.current;
    return () => {
      typed.current = null;
    };
  }, [isTyped, field, typed]);
}

const styles = StyleSheet.create({ page: { flexGrow: 1 }, edge: { height: 1 } });
