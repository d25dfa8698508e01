import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme } from "@/services/context";
import type { Tracking } from "@/services/location";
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
      Common.ownLocation.panMapToDot(latitude, longitude, map.current),
    onServiceOff: () => {},
  };
  return (
    <State name={`own position ${tracking}`}>
      <View style={styles.map}>
        <MapView
          ref={map}
          label="Morvik"
          style={StyleSheet.absoluteFill}
          initialRegion={Common.region}
          customMapStyle={theme === "night" ? NightMapStyle : undefined}
          {...Common.ownLocation.getMapProperties(tracking)}
        />
        <OwnLocationButton {...own} style={{ top: 20 }} />
        <OwnLocationButton {...own} small style={{ top: 80 }} />
        <MapButton
          picture="map/plus"
          label="Zoom in"
          onPress={() => map.current?.animateToRegion(Common.region)}
          style={{ bottom: 40 }}
        />
      </View>
    </State>
  );
}

const styles = StyleSheet.create({ map: { height: 480, marginTop: 10 } });
