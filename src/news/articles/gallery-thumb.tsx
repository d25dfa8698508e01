import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { usePictureSource } from "@/services/display";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import type { GalleryItem } from "@/ui/media";
import { PlaceholderImage } from "@/ui/picture/remote-image";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";

/** The first of several pictures with their number. Pressing it opens them all. */
export function GalleryThumbButton({ gallery }: { gallery?: readonly GalleryItem[] | null }) {
  const { t } = useLang("common");
  const { shapes, fontColors } = useCurrentTheme().themeStyles;
  const { navigation } = useScreen();
  const sourceOf = usePictureSource();
  const withAddress = gallery?.filter(({ name }) => name) ?? [];
  const [first] = withAddress;
  if (!first) return null;
  return (
    <Pressable
      role="button"
      aria-label={`${t.text("acc_picture")}: ${withAddress.length}`}
      onPress={() => navigation?.navigate("GalleryList", { gallery: withAddress })}
      style={styles.thumb}
    >
      <PlaceholderImage source={sourceOf(first.name)} style={styles.picture} />
      <View style={[styles.count, { backgroundColor: shapes.exitCircleColor }]}>
        <Icon picture="common/image" style={styles.icon} tintColor={fontColors.galleryCross} />
        <Text colour="galleryCross">{withAddress.length}</Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  thumb: { marginTop: 30 },
  picture: { width: "100%", height: 200, borderRadius: 14 },
  count: {
    position: "absolute",
    left: 12,
    bottom: 12,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 14,
  },
  icon: { width: 18, height: 18 },
});
