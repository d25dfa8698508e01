import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { useBack, useScreen } from "@/ui/screen/use-screen";
import { SectionGrid as Grid } from "@/ui/section";
import { Text } from "@/ui/text";
import { unreadMessages } from "../data/lists";
import { useRegister } from "../data/use-register";
import { type Section, type SectionKey, sections } from "./sections";

interface Props {
  current?: SectionKey;
  onClose: () => void;
}

/** The buttons of all sections, over the open one. */
export function SectionGrid({ current, onClose }: Props) {
  const { t } = useLang("edziennik");
  const { navigation } = useScreen();
  useBack(onClose);
  const open = ({ route }: Section) => {
    onClose();
    navigation?.navigate(route);
  };
  const cells = sections.map((section) => ({
    name: t.text(section.label),
    picture: section.picture,
    isCurrent: section.key === current,
    isLink: true,
    onPress: () => open(section),
    badge: section.key === "messages" && <Unread />,
  }));
  return <Grid cells={cells} />;
}

function Unread() {
  const { data: count = 0 } = useRegister(unreadMessages);
  if (count <= 0) return null;
  return (
    <View style={styles.badge}>
      <Text style={styles.count}>{count}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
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
    backgroundColor: "#C23A3A",
  },
  count: { color: "#FFFFFF", fontSize: 12, lineHeight: 16 },
});
