import { pictures } from "@assets/pictures";
import { ScrollView, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { CachedSvgImage } from "@/ui/icon";
import { marked } from "@/ui/marked";
import { Pressable } from "@/ui/pressable";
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
    navigation?.navigate(route);
  };
  return (
    <ScrollView contentContainerStyle={[styles.grid, { width: 3 * cellWidth() }]}>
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

const RING = 60;

/** Three stand side by side, with as much room at the edges as half a cell's. */
const cellWidth = () => RING + (Common.scaleWidth - 3 * RING) / 4;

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
  const { shapes, buttonColors } = useCurrentTheme().themeStyles;
  return (
    <Pressable
      role="link"
      {...marked("aria-current", isCurrent)}
      onPress={onPress}
      style={[styles.cell, { width: cellWidth() }]}
    >
      <View style={[styles.ring, { borderColor: shapes.blueBorderColor }]}>
        <CachedSvgImage
          pngSource={pictures[section.picture]}
          style={styles.picture}
          tintColor={buttonColors.iconsSafeWhite}
        />
        {section.key === "messages" && <Unread />}
      </View>
      <Text kind="small" colour={isCurrent ? "blueLight" : "light"} style={styles.label}>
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
  grid: { flexDirection: "row", flexWrap: "wrap", alignSelf: "center", paddingBottom: 30 },
  cell: { alignItems: "center", marginTop: 15 },
  ring: {
    width: RING,
    height: RING,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: RING / 2,
  },
  picture: { width: 35, height: 35 },
  label: {
    width: "100%",
    paddingHorizontal: 2,
    marginTop: 4,
    fontSize: 13,
    lineHeight: 16,
    textAlign: "center",
  },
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
});
