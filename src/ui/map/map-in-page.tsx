import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import {
  Below,
  type LatLng,
  MapColumn,
  MapTypeButton,
  MapView,
  OwnLocationButton,
  placeMarker,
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
  /** Those of another map of the same place, so that both look alike. */
  controls?: ReturnType<typeof useMapControls>;
  /** Called if the phone's location service stays off, to say what can't be done without it. */
  onServiceOff: () => void;
}

/** A map of one place, for the middle of a page. Without valid coordinates it draws nothing: Android's map would crash. */
export function MapInPage(props: Props) {
  const { latitude, longitude } = props.place;
  return Number.isFinite(latitude) && Number.isFinite(longitude) ? <PlacedMap {...props} /> : null;
}

function PlacedMap({ place, name, height, controls, onServiceOff }: Props) {
  const { t } = useLang("common");
  const alone = useMapControls(regionAt(place, ZOOM));
  const { camera, map, type, own } = controls ?? alone;
  return (
    <View style={{ height }}>
      <MapView
        {...map}
        style={StyleSheet.absoluteFill}
        label={t.text("acc_location")}
        markers={[placeMarker(place, name)]}
      />
      <MapColumn top={20} bottom={20}>
        <MapTypeButton small {...type} />
        <Below />
        <OwnLocationButton small {...own} onServiceOff={onServiceOff} />
        <ZoomButtons small zoom={camera.zoom} />
      </MapColumn>
    </View>
  );
}
