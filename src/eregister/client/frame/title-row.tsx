import { pictures } from "@assets/pictures";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { CachedSvgImage } from "@/ui/icon";
import { Pressable } from "@/ui/pressable";
import { useScreen } from "@/ui/screen/use-screen";
import { Separator } from "@/ui/separator";
import { Text } from "@/ui/text";
import { PupilPhoto } from "../photo";
import { usePupil } from "../pupil";

interface Props {
  label: string;
  isGridOpen: boolean;
  onToggle: () => void;
}

/** Which section this is, and whose: the way to the others, and to another pupil. */
export function TitleRow({ label, isGridOpen, onToggle }: Props) {
  const { t } = useLang("edziennik");
  const { buttonColors } = useCurrentTheme().themeStyles;
  const { navigation } = useScreen();
  const { photo, FirstName, LastName } = usePupil().dataset.common.profile;
  return (
    <>
      <Separator />
      <View style={styles.row}>
        <Pressable
          role="button"
          aria-expanded={isGridOpen}
          onPress={onToggle}
          style={[styles.side, styles.menu]}
        >
          <CachedSvgImage
            pngSource={pictures["school/menu"]}
            style={styles.icon}
            tintColor={isGridOpen ? buttonColors.iconsSafeBlue : buttonColors.iconsSafeWhite}
          />
          <Text kind="entry" style={styles.label}>
            {label}
          </Text>
        </Pressable>
        <Pressable
          role="link"
          aria-label={`${FirstName} ${LastName}, ${t.text("list_family")}`}
          onPress={() => navigation?.navigate("StudentLibrusListFamily")}
          style={styles.side}
        >
          <Text kind="small" style={styles.name} numberOfLines={1}>
            {FirstName}
          </Text>
          <PupilPhoto photo={photo} size={30} />
        </Pressable>
      </View>
      <Separator />
    </>
  );
}

const styles = StyleSheet.create({
  row: { height: 50, flexDirection: "row", justifyContent: "space-between", paddingHorizontal: 16, gap: 10 },
  side: { minWidth: 44, flexDirection: "row", alignItems: "center", gap: 10 },
  menu: { flexShrink: 1 },
  icon: { width: 25, height: 25 },
  label: { flexShrink: 1 },
  name: { maxWidth: 120 },
});
