import { pictures } from "@assets/pictures";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { CachedSvgImage } from "@/ui/icon";
import { useBack, useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { useUnreadMessages } from "../pupil";
import { type Section, type SectionKey, sections } from "./sections";

interface Props {
  current: SectionKey;
  onClose: () => void;
}

/** The ways to all sections, over the one that is open. */
export function SectionGrid({ current, onClose }: Props) {
  const { navigation } = useScreen();
  useBack(onClose);
  const open = ({ route }: Section) => {
    onClose();
    navigation?.navigate(route, undefined, { pop: true });
  };
  return (
    <ScrollView contentContainerStyle={styles.grid}>
      {sections.map((section) => (
        <Cell
          key={section.key}
          section={section}
          isCurrent={section.key === current}
          onPress={() => open(section)}
        />
      ))}
    </ScrollView>
  );
}

function Cell({
  section,
  isCurrent,
  onPress,
}: {
  section: Section;
  isCurrent: boolean;
  onPress: () => void;
}) {
  const { t } = useLang("edziennik");
  const { shapes, buttonColors, fontColors } = useCurrentTheme().themeStyles;
  const margin = (Common.scaleWidth - 180) / 8;
  return (
    <Pressable
      role="link"
      aria-current={isCurrent ? "page" : undefined}
      onPress={onPress}
      style={({ pressed }) => [styles.cell, { width: 60 + 2 * margin }, pressed && styles.pressed]}
    >
      <View style={[styles.ring, { borderColor: shapes.blueBorderColor }]}>
        <CachedSvgImage
          pngSource={pictures[section.picture]}
          style={styles.picture}
          tintColor={buttonColors.iconsSafeWhite}
        />
        {section.key === "messages" && <Unread />}
      </View>
      <Text style={[styles.label, { color: isCurrent ? fontColors.blueLight : fontColors.light }]}>
        {t.text(section.label)}
      </Text>
    </Pressable>
  );
}

function Unread() {
  const count = useUnreadMessages();
  if (count <= 0) return null;
  return (
    <View style={styles.badge}>
      <Text style={styles.count}>{count}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", paddingBottom: 30 },
  cell: { alignItems: "center", marginTop: 15 },
  ring: {
    width: 60,
    height: 60,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 30,
  },
  picture: { width: 35, height: 35 },
  label: { width: 110, marginTop: 4, fontSize: 13, lineHeight: 16, textAlign: "center" },
  badge: {
    position: "absolute",
    top: -2,
    right: -4,
    minWidth: 20,
    height: 20,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 4,
    borderRadius: 10,
    backgroundColor: "#D44242",
  },
  count: { color: "#FFFFFF", fontSize: 12, lineHeight: 16 },
  pressed: { opacity: 0.6 },
});
