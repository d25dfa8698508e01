import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { IconButton } from "../button/icon-button";
import { CloseButton } from "../button/round-button";
import { DistanceText, showWayTo } from "../screen/way";
import { sharedStyles } from "../styles";
import {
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

/** Shows a house and its street. */
const ZOOM = 16;

interface Props {
  name: string;
  /** Where the way leads to. Without it, no way is offered. */
  address?: string;
  location: LatLng;
  /** Measured by the caller: it may show the distance elsewhere too, and a refusal to be located is answered only once. */
  distance: number | undefined;
  onClose: () => void;
  /** Called if the phone's location service stays off, to say what can't be done without it. */
  onServiceOff: () => void;
}

/** A map of one place that fills its screen, with the distance and the way there. */
export const PlaceMap = (props: Props) => (
  <PlaceOnMap {...props} controls={usePlaceControls(props.location)} />
);

export const usePlaceControls = (location: LatLng) => useMapControls(regionAt(location, ZOOM));

interface ControlledProps extends Props {
  controls: ReturnType<typeof useMapControls>;
}

/** The same for a screen that has more than one map of the place. */
export function PlaceOnMap({ name, address, location, controls, distance, ...props }: ControlledProps) {
  const { onClose, onServiceOff } = props;
  const { camera, map, type, own } = controls;
  const { t } = useLang("common");
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <View style={sharedStyles.container}>
      <View style={sharedStyles.container}>
        <MapView
          {...map}
          style={StyleSheet.absoluteFill}
          label={t.text("acc_location")}
          markers={[placeMarker(location, name)]}
        />
        <CloseButton onPress={onClose} />
        <MapColumn bottom={60}>
          <MapTypeButton {...type} />
          <OwnLocationButton {...own} onServiceOff={onServiceOff} />
          <ZoomButtons zoom={camera.zoom} />
        </MapColumn>
      </View>
      <View style={[styles.way, { backgroundColor: shapes.backgroundColor }]}>
        <DistanceText distance={distance} />
        <IconButton
          icon="common/external"
          label={t.text("acc_location")}
          disabled={!address}
          onPress={() => address && showWayTo(address)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  way: {
    minHeight: 50,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 16,
    paddingLeft: 16,
  },
});
