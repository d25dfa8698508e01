import { useMemo } from "react";
import { FlatList, Image, StyleSheet, View } from "react-native";
import { cityRegion } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { Distance, useOwnPlace } from "@/transport/section";
import { Pressable } from "@/ui/button/pressable";
import { kilometresBetween, nearestFirst } from "@/ui/map";
import { Separator } from "@/ui/separator";
import { Text } from "@/ui/text";
import { markerImageOf } from "./pictures";
import { labelOf } from "./vehicle-panel";
import { placeOf, type SharedVehicle } from "./vehicles";

interface Props {
  vehicles: readonly SharedVehicle[];
  onSelect: (vehicle: SharedVehicle) => void;
}

/** The vehicles on the map as a list, nearest first. */
export function RentalList({ vehicles, onSelect }: Props) {
  const { t } = useLang("transport");
  const { fontColors } = useCurrentTheme().themeStyles;
  const { own } = useOwnPlace("TRANSPORT_CARS_SERVICE_LOCATION_ERROR", "transport-cars-map-service-location");
  const sorted = useMemo(() => nearestFirst(vehicles, own ?? cityRegion, placeOf), [vehicles, own]);
  return (
    <FlatList
      data={sorted}
      keyExtractor={({ key }) => String(key)}
      contentContainerStyle={styles.list}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={
        <Text kind="body" style={styles.empty}>
          {t.text("empty")}
        </Text>
      }
      renderItem={({ item }) => (
        <Pressable role="button" onPress={() => onSelect(item)} style={styles.row}>
          <Image source={markerImageOf(item, false) ?? {}} style={styles.sign} resizeMode="contain" />
          <View style={styles.about}>
            <Text kind="body">{labelOf(item, t)}</Text>
            {own && <Distance kilometres={kilometresBetween(own, placeOf(item))} colour={fontColors.light} />}
          </View>
        </Pressable>
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 20, paddingBottom: 20 },
  empty: { padding: 40, textAlign: "center" },
  row: { minHeight: 64, flexDirection: "row", alignItems: "center", gap: 14, paddingVertical: 8 },
  sign: { width: 44, height: 48 },
  about: { flex: 1, gap: 2 },
});
