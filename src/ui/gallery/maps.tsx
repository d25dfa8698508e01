import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { cityRegion } from "@/common";
import { useCurrentTheme } from "@/services/context";
import type { Tracking } from "@/services/location";
import { ownLocation } from "@/services/location";
import { MapButton, MapView, type MapViewHandle, NightMapStyle, OwnLocationButton } from "../map";
import { State } from "./state";

export function Maps() {
  const { theme } = useCurrentTheme();
  const map = useRef<MapViewHandle>(null);
  const [tracking, setTracking] = useState<Tracking>("off");
  const own = {
    tracking,
    onTracking: setTracking,
    onPosition: ({ latitude, longitude }: { latitude: number; longitude: number }) =>
      ownLocation.panMapToDot(latitude, longitude, map.current),
    onServiceOff: () => {},
  };
  return (
    <State name={`own position ${tracking}`}>
      <View style={styles.map}>
        <MapView
          ref={map}
          label="Morvik"
          style={StyleSheet.absoluteFill}
          initialRegion={cityRegion}
          customMapStyle={theme === "night" ? NightMapStyle : undefined}
          {...ownLocation.getMapProperties(tracking)}
        />
        <OwnLocationButton {...own} style={{ top: 20 }} />
        <OwnLocationButton {...own} small style={{ top: 80 }} />
        <MapButton
          picture="map/plus"
          label="Zoom in"
          onPress={() => map.current?.animateToRegion(cityRegion)}
          style={{ bottom: 40 }}
        />
      </View>
    </State>
  );
}

const styles = StyleSheet.create({ map: { height: 480, marginTop: 10 } });
