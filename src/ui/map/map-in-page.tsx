import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { getClusterMarkerImages } from "@/services/markers";
import {
  type LatLng,
  MapTypeButton,
  MapView,
  OwnLocationButton,
  regionAt,
  useMapControls,
  ZoomButtons,
} from ".";

/** Shows a house and its neighbours. */
const ZOOM = 18;

interface Props {
  place: LatLng;
  /** What is there. */
  name?: string;
  height: number;
  /** Those of another map of the place, which then looks alike. */
  controls?: ReturnType<typeof useMapControls>;
  /** The phone's location service stays off: the screen says what can't be done without it. */
  onServiceOff: () => void;
}

/** Where one place is, on a page that says more about it. A map without a place would end the app. */
export function MapInPage(props: Props) {
  const { latitude, longitude } = props.place;
  return Number.isFinite(latitude) && Number.isFinite(longitude) ? <PlacedMap {...props} /> : null;
}

function PlacedMap({ place, name, height, controls, onServiceOff }: Props) {
  const { t } = useLang("common");
  const alone = useMapControls(regionAt(place, ZOOM));
  const { camera, map, type, own } = controls ?? alone;
  const marker = {
    id: "place",
    coordinate: place,
    pictures: [{ source: getClusterMarkerImages(true) }],
    label: name,
  };
  return (
    <View style={{ height }}>
      <MapView {...map} style={StyleSheet.absoluteFill} label={t.text("acc_location")} markers={[marker]} />
      <MapTypeButton small {...type} style={{ top: 20 }} />
      <OwnLocationButton small {...own} onServiceOff={onServiceOff} style={{ bottom: 100 }} />
      <ZoomButtons small zoom={camera.zoom} bottom={20} />
    </View>
  );
}
