import { useMemo } from "react";
import { FlatList, Image, type ImageSourcePropType, StyleSheet, View } from "react-native";
import { cityRegion } from "@/common";
import type { LatLng } from "@/platform/map";
import { useCurrentTheme, useLang } from "@/services/context";
import { Pressable } from "../button/pressable";
import { Separator } from "../separator";
import { Text } from "../text";
import { Distance } from "./distance";
import { kilometresBetween, nearestFirst } from "./haversine";

interface Props<Item> {
  items: readonly Item[];
  placeOf: (item: Item) => LatLng;
  /** Where the person is, once that is known. */
  own?: LatLng;
  about: (item: Item) => { id: string; picture?: ImageSourcePropType; name: string };
  onOpen: (item: Item) => void;
}

/** Lists what a map shows, the nearest first, for users who can't see or touch the map. */
export function NearestList<Item>({ items, placeOf, own, about, onOpen }: Props<Item>) {
  const { t } = useLang("transport");
  const { fontColors } = useCurrentTheme().themeStyles;
  const sorted = useMemo(() => nearestFirst(items, own ?? cityRegion, placeOf), [items, own, placeOf]);
  return (
    <FlatList
      data={sorted}
      keyExtractor={(item) => about(item).id}
      contentContainerStyle={styles.list}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={
        <Text kind="body" style={styles.empty}>
          {t.text("empty")}
        </Text>
      }
      renderItem={({ item }) => {
        const { picture, name } = about(item);
        return (
          <Pressable role="button" onPress={() => onOpen(item)} style={styles.row}>
            <Image source={picture ?? {}} style={styles.sign} resizeMode="contain" />
            <View style={styles.about}>
              <Text kind="body">{name}</Text>
              {own && (
                <Distance kilometres={kilometresBetween(own, placeOf(item))} colour={fontColors.light} />
              )}
            </View>
          </Pressable>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 20, paddingBottom: 120 },
  empty: { padding: 40, textAlign: "center" },
  row: { minHeight: 64, flexDirection: "row", alignItems: "center", gap: 14, paddingVertical: 8 },
  sign: { width: 44, height: 48 },
  about: { flex: 1, gap: 2 },
});
