import { useRef } from "react";
import { StyleSheet, View } from "react-native";

import { Pressable } from "@/ui/button/pressable";
import { Distance, kilometresBetween, type LatLng } from "@/ui/map";
import { FocusOn } from "@/ui/screen/focus";
import { Text } from "@/ui/text";
import { FreeCount, signal } from "./free-count";
import type { Drive } from "./guide";
import { type ParkingPlace, streetOf } from "./places";

interface Props {
  place: ParkingPlace;
  own?: LatLng;
  drive?: Drive;
  onPress: () => void;
}

/** A bar over the map with the chosen place. A tap opens its details. */
export function PlaceBar({ place, own, drive, onPress }: Props) {
  const bar = useRef<View>(null);
  const { ground, ink } = signal(place);
  const road = drive?.way && drive.way.metres / 1000;
  const kilometres = road ?? (own && kilometresBetween(own, place.location));
  return (
    <Pressable ref={bar} role="button" onPress={onPress} style={[styles.bar, { backgroundColor: ground }]}>
      <FocusOn key={place.id} target={bar} />
      <FreeCount place={place} />
      <View style={styles.about}>
        <Text kind="entry" numberOfLines={2} style={{ color: ink }}>
          {streetOf(place)}
        </Text>
        {kilometres !== undefined && (
          <Distance kilometres={kilometres} isRoad={road !== undefined} colour={ink} />
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    left: 20,
    right: 20,
    bottom: 20,
    minHeight: 84,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingVertical: 6,
    paddingRight: 12,
    borderRadius: 10,
    boxShadow: "0 2px 10px rgba(0, 0, 0, 0.4)",
  },
  about: { flex: 1, gap: 2 },
});
