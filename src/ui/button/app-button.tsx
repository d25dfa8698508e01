import { pictures } from "@assets/pictures";
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from "react";
import {
  Image,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { Common } from "@/common";
import { useCurrentTheme, useNavigation } from "@/services/context";
import { SkeletonBone } from "../answer/skeleton";
import { useStop } from "../form/keyboard-way";
import { usePageShown } from "../pages/shown";
import { Text } from "../text";
import { onDropWaitingTaps, useLastTap } from "./double-tap";
import { marked } from "./marked";
import { Ripple } from "./ripple";

/** Lets the ripple play before the screen changes. */
const ACTION_AFTER = 1000;

interface Look extends Pick<ViewStyle, "width" | "borderRadius"> {
  /** The background. */
  picture?: keyof typeof pictures;
  isFramed?: boolean;
  minHeight?: number;
  fontSize?: number;
}

const little = { minHeight: 30, fontSize: 14 };

const looks = {
  blue: { picture: "button/blue" },
  "blue.little": { picture: "button/blue", ...little },
  red: { picture: "button/red" },
  "red.little": { picture: "button/red", ...little, width: 150 },
  purple: { picture: "button/purple" },
  green: { picture: "button/green" },
  "green.little": { picture: "button/green", ...little },
  "blue.red": { picture: "button/blue-red" },
  gray: { picture: "button/gray" },
  disabled: { picture: "button/gray" },
  "grayed.little": { picture: "button/gray", ...little, width: 200 },
  dark: {},
  framed: { isFramed: true },
  "framed.small": { isFramed: true, width: "67%", borderRadius: 26 },
  "framed.little": { isFramed: true, ...little, width: "67%" },
  "framed.wide_little": { isFramed: true, minHeight: 30 },
  "framed.short": { picture: "button/blue" },
} satisfies Record<string, Look>;

export type ButtonMode = keyof typeof looks;

interface Props {
  text?: string;
  /**
   * Called a second after the tap, as the property is then. Until it has run, and the promise that it may return has
   * ended, the button looks pressed and takes no other tap.
   */
  onPress?: () => unknown;
  /** Calls `onPress` without that second, so that what a tap sends isn't lost if the user leaves at once. */
  onPressInstant?: boolean;
  mode?: ButtonMode;
  leftIcon?: ReactNode;
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Only for the modes without a background picture. */
  innerStyle?: StyleProp<ViewStyle>;
  customTextStyle?: StyleProp<TextStyle>;
  /** The icons stand at the button's ends, not beside the label. */
  spacedBetween?: boolean;
  /** Marks the chosen one of several framed buttons. */
  highlighted?: boolean;
  /** Ignores taps, and shows that something is on its way. A button that has this sends something: it acts at once. */
  loading?: boolean;
  /** Ignores taps. The look stays: a button that is to look inactive takes the mode "disabled" or "dark" too. */
  disabled?: boolean;
}

/**
 * The app's push button. It takes one tap at a time, and does nothing if another screen or page has come in front, or a
 * question has come up, before it acts. A button that stays while the step around it changes needs the step as its `key`.
 */
export function AppButton(props: Props) {
  const { text = "", mode = "blue", disabled, loading } = props;
  const { theme, themeStyles } = useCurrentTheme();
  const { shapes, fontColors } = themeStyles;
  const { picture, isFramed, minHeight = 52, fontSize = 16, ...shape }: Look = looks[mode];
  // The height stays when the mode changes, so that what is below doesn't move.
  const [height] = useState(minHeight);
  const label = { fontSize, color: isFramed ? fontColors.light : "#FFFFFF" };
  const [pressed, setPressed] = useState(false);
  const { isActing, act } = useAction(props);
  const isResting = Boolean(disabled || loading);
  const isDown = pressed || isActing;
  const view = useRef<View>(null);
  const press = () => !isResting && act();
  useStop(view, "go", mode === "blue", press);
  return (
    <View style={[styles.outer, props.style]}>
      <Pressable
        ref={view}
        style={[
          styles.face,
          { minHeight: height, ...shape },
          isFramed && { borderWidth: 1, borderColor: shapes.blueBorderColor },
          !picture && props.innerStyle,
        ]}
        hitSlop={height < 44 ? (44 - height) / 2 : undefined}
        role={mode === "disabled" ? undefined : "button"}
        tabIndex={mode === "disabled" ? -1 : undefined}
        aria-label={text}
        aria-disabled={isResting}
        aria-busy={loading || isActing}
        {...marked("aria-pressed", props.highlighted)}
        onPress={press}
        onPressIn={() => !isResting && setPressed(true)}
        onPressOut={() => setPressed(false)}
      >
        {picture && <Image source={pictures[picture]} style={styles.background} resizeMode="stretch" />}
        {isFramed && theme === "day" && isDown && <View style={styles.tint} />}
        {props.highlighted && (
          <View style={[StyleSheet.absoluteFill, { backgroundColor: shapes.semitransparentBorder }]} />
        )}
        <View style={[styles.content, props.spacedBetween && styles.spaced]}>
          {props.leftIcon}
          <Text style={[styles.label, label, props.customTextStyle]}>{text}</Text>
          {props.icon}
        </View>
        <Ripple pressed={isDown} />
      </Pressable>
      {loading && (
        <View style={styles.loading}>
          <SkeletonBone containerStyle={styles.bone} />
        </View>
      )}
    </View>
  );
}

/**
 * From a tap until its action has ended, further taps are ignored. If the button is removed before it has begun, nothing
 * happens.
 */
function useAction({ text, onPress: action, loading, onPressInstant = loading !== undefined }: Props) {
  const tapped = useLastTap(text);
  const navigation = useNavigation();
  const isPageShown = usePageShown();
  const [acting, setActing] = useState<"now" | "later">();
  const run = useEffectEvent(async () => {
    // The tap wasn't meant for another screen, or for one behind the lock. The lock's own buttons have no navigation.
    const isInFront = isPageShown && (!navigation || (navigation.isFocused() && !Common.isAppLocked));
    tapped(true);
    try {
      if (isInFront) await action?.();
    } finally {
      tapped();
      setActing(undefined);
    }
  });
  useEffect(() => {
    if (acting === "now") run();
    if (acting !== "later") return;
    const timer = setTimeout(() => {
      stop();
      run();
    }, ACTION_AFTER);
    const stop = onDropWaitingTaps(() => {
      end();
      setActing(undefined);
    });
    const end = () => {
      clearTimeout(timer);
      stop();
    };
    return end;
  }, [acting]);
  const act = () => setActing((begun) => begun ?? (onPressInstant ? "now" : "later"));
  return { isActing: acting !== undefined, act };
}

const styles = StyleSheet.create({
  outer: { width: "100%", alignItems: "center", justifyContent: "center", marginVertical: 10 },
  face: {
    // Buttons in a row are as high as the highest of them.
    flexGrow: 1,
    width: "100%",
    maxWidth: "100%",
    borderRadius: 15,
    justifyContent: "center",
    alignItems: "center",
    overflow: "hidden",
  },
  // By day, the white ripple alone wouldn't be seen on the light ground.
  tint: { ...StyleSheet.absoluteFill, backgroundColor: "#0a3a5a40" },
  background: { position: "absolute", width: "100%", height: "100%" },
  content: {
    maxWidth: "100%",
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 10,
    paddingVertical: 4,
    gap: 8,
  },
  spaced: { width: "100%", justifyContent: "space-between", paddingHorizontal: 15 },
  label: { flexShrink: 1, textAlign: "center" },
  // The button still takes the touches, or what lies around it would get them.
  loading: {
    ...StyleSheet.absoluteFill,
    borderRadius: 15,
    overflow: "hidden",
    opacity: 0.5,
    pointerEvents: "none",
  },
  bone: { flex: 1 },
});
