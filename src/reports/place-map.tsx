import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useLang } from "@/services/context";
import type { Tracking } from "@/services/location";
import {
  MapCamera,
  type MapType,
  MapTypeButton,
  MapView,
  OwnLocationButton,
  regionAt,
  ZoomButtons,
} from "@/ui/map";
import { type Filling, locationOf } from "./filling";
import { sayLocationIsOff } from "./messages";

/** Shows a house and its neighbours. */
const ZOOM = 18;

/** Where a report's fault is. */
export function PlaceMap({ filling }: { filling: Filling }) {
  const { t } = useLang("common");
  const [camera] = useState(() => new MapCamera(regionAt(locationOf(filling), ZOOM)));
  const [mapType, setMapType] = useState<MapType>("standard");
  const [tracking, setTracking] = useState<Tracking>("off");
  const marker = {
    id: "place",
    coordinate: locationOf(filling),
    pictures: [{ source: Common.tools.getClusterMarkerImages(true) }],
    label: filling.address,
  };
  return (
    <View style={styles.map}>
      <MapView
        {...camera.map}
        {...Common.ownLocation.getMapProperties(tracking)}
        style={StyleSheet.absoluteFill}
        label={t.text("acc_location")}
        mapType={mapType}
        markers={[marker]}
      />
      <MapTypeButton small mapType={mapType} onChange={setMapType} style={{ top: 20 }} />
      <OwnLocationButton
        small
        tracking={tracking}
        onTracking={setTracking}
        onPosition={camera.showOwn}
        onServiceOff={() => sayLocationIsOff("FillingDetails")}
        style={{ bottom: 100 }}
      />
      <ZoomButtons small zoom={camera.zoom} bottom={20} />
    </View>
  );
}

const styles = StyleSheet.create({ map: { height: 200, marginTop: 20 } });
