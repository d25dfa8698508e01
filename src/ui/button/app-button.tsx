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
import { Common, type ThemeStyles } from "@/common";
import { useCurrentTheme, useNavigation } from "@/services/context";
import { SkeletonBone } from "../answer/skeleton";
import { useStop } from "../form/keyboard-way";
import { usePageShown } from "../pages/shown";
import { Text } from "../text";
import { actAfter, useLastTap } from "./double-tap";
import { marked } from "./marked";
import { Ripple } from "./ripple";

/** Lets the ripple play before the screen changes. */
const ACTION_AFTER = 1000;

const backgrounds: Record<string, keyof typeof pictures> = {
  red: "button/red",
  purple: "button/purple",
  green: "button/green",
  "blue.red": "button/blue-red",
  gray: "button/gray",
  disabled: "button/gray",
  grayed: "button/gray",
};

export type ButtonMode =
  | "blue"
  | "blue.little"
  | "red"
  | "red.little"
  | "purple"
  | "green"
  | "green.little"
  | "blue.red"
  | "gray"
  | "disabled"
  | "grayed.little"
  | "dark"
  | "framed"
  | "framed.small"
  | "framed.little"
  | "framed.wide_little"
  | "framed.short";

interface Props {
  text?: string;
  /**
   * Called a second after the tap, as the property is then. Until it has run, and the promise that it may return has
   * ended, the button looks pressed and takes no other tap.
   */
  onPress?: () => unknown;
  /** Calls `onPress` without that second. */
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
  /** Ignores taps, and shows that something is on its way. */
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
  // The height stays when the mode changes, so that what is below doesn't move.
  const [height] = useState(() => (mode.endsWith("little") ? 30 : 52));
  const [pressed, setPressed] = useState(false);
  const { isActing, act } = useAction(props);
  const isResting = Boolean(disabled || loading);
  const isDown = pressed || isActing;
  const view = useRef<View>(null);
  const press = () => !isResting && act();
  useStop(view, "go", mode === "blue", press);
  const { isFramed, face, label } = look(mode, height, themeStyles);
  return (
    <View style={[styles.outer, props.style]}>
      <Pressable
        ref={view}
        style={[styles.face, face, !pictureOf(mode) && props.innerStyle]}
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
        <Background mode={mode} />
        {isFramed && theme === "day" && isDown && <View style={styles.tint} />}
        {props.highlighted && (
          <View
            style={[StyleSheet.absoluteFill, { backgroundColor: themeStyles.shapes.semitransparentBorder }]}
          />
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

/** From a tap until its action has ended, further taps are ignored. If the button is removed before, nothing happens. */
function useAction({ text, onPress: action, onPressInstant: isInstant }: Props) {
  const tapped = useLastTap(text);
  const navigation = useNavigation();
  const isPageShown = usePageShown();
  const [isActing, setActing] = useState(false);
  const run = useEffectEvent(async () => {
    // The tap wasn't meant for another screen, or for one behind the lock. The lock's own buttons have no navigation.
    const isInFront = isPageShown && (!navigation || (navigation.isFocused() && !Common.isAppLocked));
    tapped(true);
    try {
      if (isInFront) await action?.();
    } finally {
      tapped();
      setActing(false);
    }
  });
  useEffect(() => {
    if (!isActing) return;
    return actAfter(
      isInstant ? 0 : ACTION_AFTER,
      () => run(),
      () => setActing(false),
    );
  }, [isActing, isInstant]);
  return { isActing, act: () => setActing(true) };
}

function pictureOf(mode: string) {
  if (mode === "dark" || (mode.startsWith("framed") && mode !== "framed.short")) return undefined;
  return pictures[backgrounds[mode.replace(".little", "")] ?? "button/blue"];
}

function Background({ mode }: { mode: string }) {
  const picture = pictureOf(mode);
  return picture && <Image source={picture} style={styles.background} resizeMode="stretch" />;
}

function look(mode: string, height: number, { shapes, fontColors }: ThemeStyles) {
  const isFramed = !pictureOf(mode) && mode !== "dark";
  const face: ViewStyle = { minHeight: height, borderRadius: 15 };
  if (isFramed) Object.assign(face, { borderWidth: 1, borderColor: shapes.blueBorderColor });
  if (mode === "red.little") Object.assign(face, { width: 150, minHeight: 30 });
  if (mode === "grayed.little") Object.assign(face, { width: 200, minHeight: 30 });
  if (mode === "framed.small") Object.assign(face, { width: "67%", borderRadius: height / 2 });
  if (mode === "framed.little") Object.assign(face, { width: "67%" });
  const label = {
    fontSize: mode.endsWith(".little") ? 14 : 16,
    color: isFramed ? fontColors.light : "#FFFFFF",
  };
  return { isFramed, face, label };
}

const styles = StyleSheet.create({
  outer: { width: "100%", alignItems: "center", justifyContent: "center", marginVertical: 10 },
  face: {
    // Buttons in a row are as high as the highest of them.
    flexGrow: 1,
    width: "100%",
    maxWidth: "100%",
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
  loading: { ...StyleSheet.absoluteFill, borderRadius: 15, overflow: "hidden", opacity: 0.5 },
  bone: { flex: 1 },
});
