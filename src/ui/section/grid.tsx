// biome-ignore-all lint/suspicious/noArrayIndexKey: the places of the grid don't move
import type { PictureName } from "@assets/pictures";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme } from "@/services/context";
import { marked } from "../button/marked";
import { Pressable } from "../button/pressable";
import { Icon } from "../icon";
import { Text } from "../text";

interface SectionCell {
  name: string;
  picture: PictureName;
  isCurrent: boolean;
  onPress: () => void;
  /** It leads to another screen. */
  isLink?: boolean;
  /** Drawn over the picture, such as a number. */
  badge?: ReactNode;
}

interface Props {
  /** From left to right, three in a row. Undefined leaves a place free. */
  cells: readonly (SectionCell | undefined)[];
}

/** All pages of a section at a glance. */
export function SectionGrid({ cells }: Props) {
  const width = cellWidth();
  return (
    <ScrollView contentContainerStyle={[styles.grid, { width: 3 * width }]}>
      {cells.map((cell, place) =>
        cell ? <Cell key={place} {...cell} width={width} /> : <View key={place} style={{ width }} />,
      )}
    </ScrollView>
  );
}

const RING = 60;
const NARROWEST = 106;

/** Three stand side by side, with as much room at the edges as half of that between them. */
const cellWidth = () => Math.max(NARROWEST, RING + (Common.scaleWidth - 3 * RING) / 4);

function Cell({ name, picture, isCurrent, onPress, isLink, badge, width }: SectionCell & { width: number }) {
  const { shapes, buttonColors } = useCurrentTheme().themeStyles;
  return (
    <Pressable
      role={isLink ? "link" : "button"}
      {...marked("aria-current", isCurrent)}
      onPress={onPress}
      style={[styles.cell, { width }]}
    >
      <View style={[styles.ring, { borderColor: shapes.blueBorderColor }]}>
        <Icon picture={picture} style={styles.picture} tintColor={buttonColors.iconsSafeWhite} />
        {badge}
      </View>
      <Text kind="small" colour={isCurrent ? "blueLight" : "light"} style={styles.name}>
        {name}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", alignSelf: "center", paddingVertical: 30 },
  cell: { alignItems: "center", paddingTop: 15, gap: 8 },
  ring: {
    width: RING,
    height: RING,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: RING / 2,
  },
  picture: { width: 35, height: 35 },
  name: { width: "100%", paddingHorizontal: 2, lineHeight: 18, textAlign: "center" },
});
