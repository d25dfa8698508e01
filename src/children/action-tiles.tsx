import type { PictureName } from "@assets/pictures";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { Spinner } from "@/ui/answer/busy";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { Text } from "@/ui/text";

interface Tile {
  icon: PictureName;
  label: string;
  /** If it returns a promise, the tile takes no other tap until that ends. */
  onPress: () => unknown;
}

/** The actions for a person, two tiles in a row. */
export function ActionTiles({ tiles }: { tiles: readonly Tile[] }) {
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <View style={[styles.tiles, { borderColor: shapes.semitransparentBorder }]}>
      {tiles.map((tile) => (
        <ActionTile key={tile.label} {...tile} />
      ))}
    </View>
  );
}

function ActionTile({ icon, label, onPress }: Tile) {
  const { shapes } = useCurrentTheme().themeStyles;
  const [isActing, setActing] = useState(false);
  const act = async () => {
    setActing(true);
    try {
      await onPress();
    } finally {
      setActing(false);
    }
  };
  const picture = (name: PictureName) => <Icon picture={name} style={styles.icon} />;
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={isActing}
      aria-busy={isActing}
      onPress={act}
      style={[styles.tile, { borderColor: shapes.semitransparentBorder }]}
    >
      {picture(icon)}
      <Text kind="small" style={styles.label}>
        {label}
      </Text>
      {isActing ? <Spinner size="small" /> : picture("common/arrow-right")}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: "row", flexWrap: "wrap", borderTopWidth: 1 },
  tile: {
    width: "50%",
    minHeight: 52,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingHorizontal: 8,
    borderBottomWidth: 1,
    borderRightWidth: 1,
  },
  icon: { width: 20, height: 20 },
  label: { flex: 1 },
});
