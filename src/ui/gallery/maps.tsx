import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { cityRegion } from "@/common";
import { useCurrentTheme } from "@/services/context";
import { ownLocation, type Tracking } from "@/services/location";
import { getMarkerFillingsImages } from "@/services/markers";
import { AppButton } from "../button/app-button";
import {
  ClusteredMap,
  groupMarker,
  MapButton,
  MapCamera,
  MapColumn,
  MapView,
  type MapViewHandle,
  MarkersPreload,
  mapStyle,
  OwnLocationButton,
} from "../map";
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
    <>
      <State name={`own position ${tracking}`}>
        <View style={styles.map}>
          <MapView
            ref={map}
            label="Morvik"
            style={StyleSheet.absoluteFill}
            initialRegion={cityRegion}
            customMapStyle={mapStyle(theme === "night")}
            {...ownLocation.getMapProperties(tracking)}
          />
          <MapColumn top={20}>
            <OwnLocationButton {...own} />
            <OwnLocationButton {...own} small />
            <MapButton
              picture="map/plus"
              label="Zoom in"
              onPress={() => map.current?.animateToRegion(cityRegion)}
            />
          </MapColumn>
        </View>
      </State>
      <Groups />
    </>
  );
}

const lamps = Array.from({ length: 200 }, (_, i) => ({
  id: String(i),
  latitude: cityRegion.latitude + 0.02 * Math.sin(i * i),
  longitude: cityRegion.longitude + 0.03 * Math.cos(i * i * i),
}));
const grouping = { locate: (lamp: (typeof lamps)[number]) => lamp };
const lampPicture = getMarkerFillingsImages().latarnie;

function Groups() {
  const [camera] = useState(() => new MapCamera(cityRegion, { staysWhereLeft: true }));
  const [isShown, setShown] = useState(true);
  return (
    <State name="groups; the next map begins where a finger left this one">
      <AppButton
        mode="framed.little"
        text={isShown ? "Leave" : "Come back"}
        onPressInstant
        onPress={() => setShown(!isShown)}
      />
      <View style={styles.map}>
        {isShown && (
          <ClusteredMap
            {...camera.map}
            label="Lamps"
            style={StyleSheet.absoluteFill}
            items={lamps}
            grouping={grouping}
            renderMarker={(lamp) => ({ id: lamp.id, coordinate: lamp, pictures: [{ source: lampPicture }] })}
            renderCluster={(group) => groupMarker(group, camera.closeUpTo, "Miejsca")}
          />
        )}
        <MarkersPreload pictures={[lampPicture]} />
      </View>
    </State>
  );
}

const styles = StyleSheet.create({ map: { height: 480, marginTop: 10 } });
