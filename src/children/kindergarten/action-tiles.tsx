import { type PictureName, pictures } from "@assets/pictures";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { CachedSvgImage } from "@/ui/icon";
import { Pressable } from "@/ui/pressable";
import { Text } from "@/ui/text";

interface Tile {
  icon: PictureName;
  label: string;
  onPress: () => unknown;
}

/** What can be done about somebody, two tiles in a row. */
export function ActionTiles({ tiles }: { tiles: readonly Tile[] }) {
  const { shapes, buttonColors } = useCurrentTheme().themeStyles;
  const border = { borderColor: shapes.semitransparentBorder };
  const picture = (name: PictureName) => (
    <CachedSvgImage pngSource={pictures[name]} style={styles.icon} tintColor={buttonColors.icons} />
  );
  return (
    <View style={[styles.tiles, border]}>
      {tiles.map(({ icon, label, onPress }) => (
        <Pressable key={label} role="button" onPress={() => onPress()} style={[styles.tile, border]}>
          {picture(icon)}
          <Text kind="small" style={styles.label}>
            {label}
          </Text>
          {picture("common/arrow-right")}
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: "row", flexWrap: "wrap", borderTopWidth: 1 },
  tile: {
    width: "50%",
    minHeight: 52,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingHorizontal: 12,
    borderBottomWidth: 1,
    borderRightWidth: 1,
  },
  icon: { width: 20, height: 20 },
  label: { flex: 1 },
});
