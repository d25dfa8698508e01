import type { pictures } from "@assets/pictures";
import { type Ref, useImperativeHandle, useState } from "react";
import {
  Animated,
  Easing,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from "react-native";
import { Common, isLoggedIn } from "@/common";
import type { TextKey } from "@/i18n";
import { useCurrentTheme, useLang } from "@/services/context";
import type { Destination } from "@/services/routes";
import { marked } from "../button/marked";
import { Pressable } from "../button/pressable";
import { Icon } from "../icon";
import { glide } from "../motion";
import { Text } from "../text";
import { Underline } from "../underline";
import { useScreen } from "./use-screen";

export interface FooterHandle {
  /** Takes the scroll events of a list: the bar hides while the user reads on. */
  animate(event: Pick<NativeSyntheticEvent<NativeScrollEvent>, "nativeEvent">): void;
}

/** The bar at the bottom of long lists, with the way to five other screens. */
export function Footer({ ref }: { ref?: Ref<FooterHandle> }) {
  const { theme, themeStyles } = useCurrentTheme();
  const { shapes } = themeStyles;
  const { t } = useLang("main");
  const [shift] = useState(() => new Animated.Value(0));
  const [handle] = useState(() => slide(shift));
  useImperativeHandle(ref, () => handle, [handle]);
  const border = theme === "day" && { borderTopWidth: 1, borderColor: shapes.borderBottomColor };
  const { name, navigation } = useScreen();
  return (
    <Animated.View
      style={[
        styles.bar,
        border,
        { backgroundColor: shapes.backgroundColor, transform: [{ translateY: shift }] },
      ]}
    >
      <Underline above />
      {shortcuts.map(({ label, icon, to }) => (
        <Shortcut
          key={label}
          label={label === "whatisnew" ? `${t.text(label)}?` : t.text(label)}
          icon={icon}
          isHere={to()[0] === name}
          onFocus={handle.show}
          onPress={() => navigation?.navigate(...to())}
        />
      ))}
    </Animated.View>
  );
}

/** Out of sight by this much; the bar's upper edge stays. */
const HIDDEN = 60;
/** Near the top of a list the bar is always there, also after a jump. */
const FROM = 60;

function slide(shift: Animated.Value) {
  let offset = 0;
  let isDown = false;
  const move = (down: boolean) => {
    if (down === isDown) return;
    isDown = down;
    glide(shift, isDown ? HIDDEN : 0, { duration: 500, easing: Easing.linear }).start();
  };
  return {
    /** For a keyboard, which goes on from the list to the bar. */
    show: () => move(false),
    animate({ nativeEvent }: Parameters<FooterHandle["animate"]>[0]) {
      const { y } = nativeEvent.contentOffset;
      // A browser repeats the last offset when the scrolling ends.
      if (y === offset) return;
      move(y >= FROM && y > offset);
      offset = y;
    },
  };
}

const shortcuts: { label: TextKey<"main">; icon: keyof typeof pictures; to: () => Destination }[] = [
  {
    label: "whatisnew",
    icon: "menu/news",
    to: () => {
      const [first] = Common.startup_data.contents_categories ?? [];
      const category = first && { category_id: first.id };
      return ["Articles", { mode: "news", ...category, category_set_time: Date.now() }];
    },
  },
  { label: "edziennik", icon: "menu/education", to: () => ["StudentLibrusListFamily"] },
  { label: "main", icon: "menu/home", to: () => ["Main"] },
  { label: "assistant", icon: "menu/reports", to: () => [isLoggedIn() ? "FillingsAdd" : "Login"] },
  { label: "alerts", icon: "menu/announcements", to: () => ["Alerts"] },
];

interface ShortcutProps {
  label: string;
  icon: keyof typeof pictures;
  isHere: boolean;
  onFocus: () => void;
  onPress: () => void;
}

function Shortcut({ label, icon, isHere, onFocus, onPress }: ShortcutProps) {
  const { fontColors, shapes } = useCurrentTheme().themeStyles;
  const color = fontColors.pinkBlueSelectable;
  return (
    <Pressable
      role="button"
      aria-label={label}
      {...marked("aria-current", isHere)}
      onFocus={onFocus}
      onPress={onPress}
      style={styles.shortcut}
    >
      <View style={[styles.ground, isHere && { backgroundColor: shapes.blueBorderColorSemitransparent }]}>
        <Icon picture={icon} style={styles.icon} tintColor={color} />
      </View>
      <Text weight="semibold" style={[styles.label, { color }]} numberOfLines={1}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: { position: "absolute", bottom: 0, left: 0, right: 0, height: 62, flexDirection: "row" },
  // A long word has more room than a short one.
  shortcut: { flexGrow: 1, height: 60, alignItems: "center", justifyContent: "center", gap: 3 },
  ground: { paddingHorizontal: 12, paddingVertical: 2, borderRadius: 15 },
  icon: { width: 25, height: 25 },
  label: { fontSize: 10, lineHeight: 13 },
});
