import type { pictures } from "@assets/pictures";
import { type ComponentProps, useEffect, useEffectEvent } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Common, useCommon } from "@/common";
import { type Navigation, useCurrentTheme, useLang, useProfile } from "@/services/context";
import type { Destination } from "@/services/routes";
import { onSession } from "@/services/session";
import { useStoredIds } from "@/services/stored-ids";
import { Pressable } from "../button/pressable";
import { Icon } from "../icon";
import { useBack } from "../screen/use-screen";
import { Separator } from "../separator";
import { LayoutStyles } from "../styles";
import { Text } from "../text";
import { menuEntries } from "./entries";
import { Person } from "./person";
import { Row } from "./row";
import { countUnread } from "./unread";

interface Props {
  navigation: Navigation | undefined;
  hideMenu: () => void;
  /** Closes the menu at once, before another screen opens. */
  hideMenuHard: () => void;
}

/** The app's main menu. Each opening makes a new one, with all its sections closed. */
export function SideMenuPanel({ navigation, hideMenu, hideMenuHard }: Props) {
  const { t } = useLang("sidemenu");
  const { profile } = useProfile();
  useBack(hideMenu);
  useEffect(
    () =>
      navigation?.addListener("focus", () => {
        Common.unknownAvatarTick = !Common.unknownAvatarTick;
      }),
    [navigation],
  );
  // After signing in from here, the user comes back to the screen beneath.
  const closeAtSignIn = useEffectEvent(hideMenuHard);
  useEffect(() => onSession("begins", () => closeAtSignIn()), []);

  const open = (...to: Destination) => {
    hideMenuHard();
    navigation?.navigate(...to);
  };
  /** The menu is there again when the user comes back. */
  const openOver = (...to: Destination) => {
    const { routes, index } = navigation?.getState() ?? { routes: [], index: 0 };
    // The screen beneath is the one that was asked for.
    if (routes[index]?.name === to[0]) hideMenuHard();
    else navigation?.navigate(...to);
  };
  const { is_student_librus: isPupil = false } = profile || {};
  return (
    <View style={styles.panel}>
      <Person open={open} openOver={openOver} />
      <ScrollView
        bounces={false}
        style={[styles.scroll, LayoutStyles.get().landscapeWidth66]}
        contentContainerStyle={styles.list}
      >
        {menuEntries(t, isPupil).map((entry) => {
          const Entry = entry.counts ? CountingRow : Row;
          return <Entry key={entry.label} entry={entry} open={open} />;
        })}
        <Separator />
        <View style={styles.last}>
          <Half icon="menu/settings" label={t.text("settings")} onPress={() => openOver("Settings")} />
          <Half icon="menu/contact" label={t.text("contact")} onPress={() => openOver("Contact")} second />
        </View>
      </ScrollView>
    </View>
  );
}

/** A component of its own, so that the number draws only this row anew. */
function CountingRow(props: ComponentProps<typeof Row>) {
  const announcements = useCommon(({ startup_data }) => startup_data.alerts);
  const read = useStoredIds("READ");
  return <Row {...props} unread={read ? countUnread(announcements ?? [], read) : 0} />;
}

interface HalfProps {
  icon: keyof typeof pictures;
  label: string;
  onPress: () => void;
  second?: boolean;
}

function Half({ icon, label, onPress, second }: HalfProps) {
  const { fontColors } = useCurrentTheme().themeStyles;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={[styles.half, second && [styles.second, { borderColor: fontColors.blueLight }]]}
    >
      <Icon picture={icon} style={styles.icon} />
      <Text colour="blueLight" style={styles.label}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1 },
  scroll: { flex: 1, marginTop: 12 },
  list: { paddingHorizontal: 20, paddingBottom: 60 },
  last: { flexDirection: "row", paddingVertical: 12 },
  half: {
    flex: 1,
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
  },
  second: { borderLeftWidth: 1 },
  icon: { width: 24, height: 24 },
  label: { flexShrink: 1, fontSize: 14 },
});
