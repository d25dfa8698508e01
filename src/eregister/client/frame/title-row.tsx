import { pictures } from "@assets/pictures";
import { Pressable, StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { CachedSvgImage } from "@/ui/icon";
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
  const { buttonColors, fontColors } = useCurrentTheme().themeStyles;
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
          style={({ pressed }) => [styles.side, styles.menu, pressed && styles.pressed]}
        >
          <CachedSvgImage
            pngSource={pictures["school/menu"]}
            style={styles.icon}
            tintColor={isGridOpen ? buttonColors.iconsSafeBlue : buttonColors.iconsSafeWhite}
          />
          <Text style={[styles.label, { color: fontColors.light }]}>{label}</Text>
        </Pressable>
        <Pressable
          role="link"
          aria-label={`${FirstName} ${LastName}, ${t.text("list_family")}`}
          onPress={() => navigation?.navigate("StudentLibrusListFamily")}
          style={({ pressed }) => [styles.side, pressed && styles.pressed]}
        >
          <Text style={[styles.name, { color: fontColors.light }]} numberOfLines={1}>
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
  label: { flexShrink: 1, fontSize: 18, lineHeight: 24 },
  name: { maxWidth: 120, fontSize: 14 },
  pressed: { opacity: 0.6 },
});
