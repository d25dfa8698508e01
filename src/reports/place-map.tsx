import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { getClusterMarkerImages } from "@/services/markers";
import { MapTypeButton, MapView, OwnLocationButton, regionAt, useMapControls, ZoomButtons } from "@/ui/map";
import { useScreen } from "@/ui/screen/use-screen";
import { type Filling, locationOf } from "./filling";
import { sayLocationIsOff } from "./messages";

/** Shows a house and its neighbours. */
const ZOOM = 18;

/** Where a report's fault is. */
export function PlaceMap({ filling }: { filling: Filling }) {
  const { t } = useLang("common");
  const { name } = useScreen();
  const { camera, map, type, own } = useMapControls(regionAt(locationOf(filling), ZOOM));
  const marker = {
    id: "place",
    coordinate: locationOf(filling),
    pictures: [{ source: getClusterMarkerImages(true) }],
    label: filling.address,
  };
  return (
    <View style={styles.map}>
      <MapView {...map} style={StyleSheet.absoluteFill} label={t.text("acc_location")} markers={[marker]} />
      <MapTypeButton small {...type} style={{ top: 20 }} />
      <OwnLocationButton small {...own} onServiceOff={() => sayLocationIsOff(name)} style={{ bottom: 100 }} />
      <ZoomButtons small zoom={camera.zoom} bottom={20} />
    </View>
  );
}

const styles = StyleSheet.create({ map: { height: 200, marginTop: 20 } });
