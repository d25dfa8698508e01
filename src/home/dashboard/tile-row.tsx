import type { ReactElement } from "react";
import { FlatList, StyleSheet } from "react-native";

export const GAP = 12;
/** The distance of the tiles from both edges of the screen. */
export const MARGIN = 30;

interface Props<Item> {
  items: readonly Item[];
  width: number;
  keyOf: (item: Item, index: number) => string;
  draw: (item: Item, index: number) => ReactElement;
}

/** Tiles side by side. The edge of the next one shows, as a sign that there is more. */
export function TileRow<Item>({ items, width, keyOf, draw }: Props<Item>) {
  return (
    <FlatList
      horizontal
      data={items}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => draw(item, index)}
      getItemLayout={(_, index) => ({ length: width + GAP, offset: MARGIN + index * (width + GAP), index })}
      initialNumToRender={1}
      windowSize={5}
      showsHorizontalScrollIndicator={false}
      snapToInterval={width + GAP}
      decelerationRate="fast"
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  // The room above and below is for the tiles' shadows.
  content: { gap: GAP, paddingHorizontal: MARGIN, paddingTop: 4, paddingBottom: 10 },
});
