import { type ReactNode, useEffect, useRef, useState } from "react";
import { Animated, Easing, type GestureResponderEvent, Pressable, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { PIN_LENGTH } from "@/services/session";
import { Spinner } from "@/ui/answer/busy";
import { useLastTap } from "@/ui/button/double-tap";
import { Icon } from "@/ui/icon";
import { glide } from "@/ui/motion";
import { Private } from "@/ui/private";
import { Text } from "@/ui/text";

/** Small enough for a short phone to show the whole pad, and still as wide as a thumb. */
const keySize = () => (Common.scaleHeight < 640 ? 50 : 62);

/** The time for one movement to and fro, in milliseconds. */
const SHAKE = 140;
const SHAKES = 3;

/**
 * The state of a `PinPad`. `isRight` is called once all digits are typed. It may give a promise for what a right code does.
 * Then the cells are emptied, and after a wrong code they shake before.
 *
 *     const code = useCode((typed) => typed === pin);
 *     <PinPad {...code} />
 */
export function useCode(isRight: (typed: string) => boolean | Promise<unknown>, isOpen = true) {
  const [typed, setTyped] = useState("");
  const [state, setState] = useState<"open" | "asking" | "wrong">("open");
  /** How many wrong codes came since the last right one. */
  const [mistakes, setMistakes] = useState(0);
  // Two keys may be released before anything is drawn anew.
  const latest = useRef("");
  const set = (digits: string) => {
    latest.current = digits;
    setTyped(digits);
  };
  const empty = () => {
    set("");
    setState("open");
  };
  const clear = () => {
    empty();
    setMistakes(0);
  };
  return {
    typed,
    state,
    mistakes,
    empty,
    clear,
    type(digit: string) {
      if (!isOpen || latest.current.length === PIN_LENGTH) return;
      set(latest.current + digit);
      if (latest.current.length < PIN_LENGTH) return;
      const answer = isRight(latest.current);
      if (answer === true) return clear();
      if (answer) {
        setState("asking");
        answer.then(clear);
      } else {
        setState("wrong");
        setMistakes(mistakes + 1);
      }
    },
    erase() {
      if (state === "open") set(latest.current.slice(0, -1));
    },
  };
}

interface Props extends ReturnType<typeof useCode> {
  /** What is said after a wrong code, if not that it is wrong. */
  mistake?: string;
  /** No tries are left. */
  faded?: boolean;
}

/** Four cells and the digits that fill them. Recordings of the session leave it out. */
export function PinPad({ typed, state, mistakes, empty, type, erase, mistake, faded }: Props) {
  const { t } = useLang("auth");
  return (
    <Private style={faded && styles.faded}>
      <Cells typed={typed} isWrong={state === "wrong"} onShaken={empty} />
      <View style={styles.mistake}>
        {mistakes > 0 && !faded && (
          // Another one each time, so that screen readers say it again.
          <Text key={mistakes} kind="small" role="alert" colour="red" style={styles.mistakeText}>
            {mistake ?? t.text("pin.wrong")}
          </Text>
        )}
      </View>
      <View style={[styles.pad, faded && styles.faded]}>
        {["123", "456", "789"].map((row) => (
          <View key={row} style={styles.row}>
            {[...row].map((digit) => (
              <Key key={digit} digit={digit} onPress={type} />
            ))}
          </View>
        ))}
        <View style={styles.row}>
          <KeyStub />
          <Key digit="0" onPress={type} />
          <KeyBackspace onPress={erase} />
        </View>
      </View>
      {state === "asking" && <Spinner size="small" style={styles.asking} />}
    </Private>
  );
}

function Cells({ typed, isWrong, onShaken }: { typed: string; isWrong: boolean; onShaken: () => void }) {
  const { shapes, fontColors } = useCurrentTheme().themeStyles;
  const [shake] = useState(() => new Animated.Value(0));
  // biome-ignore lint/correctness/useExhaustiveDependencies: one shake for each wrong code
  useEffect(() => {
    if (!isWrong) return;
    Animated.loop(glide(shake, 1, { duration: SHAKE, easing: Easing.linear }), {
      iterations: SHAKES,
    }).start();
    const end = setTimeout(onShaken, SHAKE * SHAKES);
    return () => clearTimeout(end);
  }, [isWrong]);
  const translateX = shake.interpolate({ inputRange: [0, 0.25, 0.75, 1], outputRange: [0, -8, 8, 0] });
  const borderColor = isWrong ? fontColors.red : shapes.blueBorderColor;
  return (
    <Animated.View
      style={[styles.cells, { transform: [{ translateX }] }]}
      accessible
      role="status"
      aria-live="polite"
      aria-label={`PIN: ${typed.length} / ${PIN_LENGTH}`}
    >
      {Array.from({ length: PIN_LENGTH }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
        <View key={index} style={[styles.cell, { borderColor }]}>
          <Text colour="light" style={styles.dot}>
            {index < typed.length && "●"}
          </Text>
        </View>
      ))}
    </Animated.View>
  );
}

interface KeyProps {
  label: string;
  onPress: () => void;
  children: ReactNode;
}

/** After a touch, Android may still report the press that belongs to it. */
const PRESS_FOLLOWS_WITHIN = 500;

/**
 * With two thumbs, a key is touched before the last one is released, and Android reports no press then. So a key counts the
 * touches itself, unless the finger slides off, and counts a press only if it comes from a keyboard or a screen reader.
 */
function useTouches(act: () => void, reach: number) {
  const finger = useRef<{ pageX: number; pageY: number }>(undefined);
  const touchedUntil = useRef(0);
  const tapped = useLastTap();
  const count = () => {
    tapped();
    act();
  };
  const lift = () => {
    finger.current = undefined;
    touchedUntil.current = Date.now() + PRESS_FOLLOWS_WITHIN;
  };
  return {
    onTouchStart({ nativeEvent }: GestureResponderEvent) {
      finger.current = nativeEvent.changedTouches[0];
    },
    onTouchEnd({ nativeEvent }: GestureResponderEvent) {
      const [from, to] = [finger.current, nativeEvent.changedTouches[0]];
      lift();
      if (from && to && Math.hypot(to.pageX - from.pageX, to.pageY - from.pageY) < reach) count();
    },
    onTouchCancel: lift,
    onPress() {
      if (!finger.current && Date.now() > touchedUntil.current) count();
    },
  };
}

function RoundKey({ label, onPress, children }: KeyProps) {
  const { shapes } = useCurrentTheme().themeStyles;
  const size = keySize();
  const touches = useTouches(onPress, size / 2);
  return (
    <Pressable
      role="button"
      aria-label={label}
      {...touches}
      style={({ pressed }) => [
        styles.key,
        { width: size, height: size, borderRadius: size / 2 },
        { borderColor: shapes.pinKeyboardBorder },
        pressed && { backgroundColor: shapes.bioOptionBackground },
      ]}
    >
      {children}
    </Pressable>
  );
}

function Key({ digit, onPress }: { digit: string; onPress: (digit: string) => void }) {
  return (
    <RoundKey label={digit} onPress={() => onPress(digit)}>
      <Text weight="light" colour="light" style={styles.digit}>
        {digit}
      </Text>
    </RoundKey>
  );
}

const KeyStub = () => <View style={{ width: keySize() }} />;

function KeyBackspace({ onPress }: { onPress: () => void }) {
  const { t } = useLang("common");
  const { buttonColors } = useCurrentTheme().themeStyles;
  return (
    <RoundKey label={t.text("acc_delete")} onPress={onPress}>
      <Icon picture="common/backspace" style={styles.backspace} tintColor={buttonColors.iconsSafeWhite} />
    </RoundKey>
  );
}

const styles = StyleSheet.create({
  faded: { opacity: 0.5 },
  asking: { position: "absolute", alignSelf: "center", top: 0 },
  cells: { flexDirection: "row", justifyContent: "center", gap: 14 },
  // The keys stay where they are when it comes.
  mistake: { minHeight: 44, justifyContent: "center" },
  mistakeText: { textAlign: "center" },
  cell: {
    width: 46,
    height: 50,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 12,
  },
  dot: { fontSize: 20, lineHeight: 24 },
  pad: { alignSelf: "center", gap: 8 },
  row: { flexDirection: "row", gap: 22 },
  key: { alignItems: "center", justifyContent: "center", borderWidth: 1 },
  digit: { fontSize: 28, lineHeight: 36 },
  backspace: { width: 26, height: 26 },
});
