import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import type { Tracking } from "@/services/location";
import { ownLocation } from "@/services/location";
import { getClusterMarkerImages } from "@/services/markers";
import {
  type LatLng,
  type MapCamera,
  type MapType,
  MapTypeButton,
  MapView,
  OwnLocationButton,
  ZoomButtons,
} from "@/ui/map";
import { PickedAddress } from "@/ui/picked-address";
import { NextButton } from "@/ui/step-page";
import { LayoutStyles } from "@/ui/styles";
import { sayLocationIsOff } from "../messages";

interface Props {
  screen: string;
  camera: MapCamera;
  point: LatLng | null;
  address: string;
  isLookingUp: boolean;
  mapType: MapType;
  tracking: Tracking;
  isRegistering: boolean;
  onPoint: (point: LatLng) => void;
  onMapType: (mapType: MapType) => void;
  onTracking: (tracking: Tracking) => void;
  onNext: () => void;
}

export function PlaceStep(props: Props) {
  const { screen, camera, point, mapType, tracking } = props;
  const { t } = useLang("fillings");
  const goThere = (position: LatLng) => {
    camera.showOwn(position);
    props.onPoint(position);
  };
  return (
    <>
      <MapView
        {...camera.map}
        {...ownLocation.getMapProperties(tracking)}
        style={StyleSheet.absoluteFill}
        label={t.text("select_location")}
        mapType={mapType}
        markers={point ? [markerAt(point, props.address)] : []}
        onPress={props.onPoint}
      />
      <PickedAddress address={props.address} isLookingUp={props.isLookingUp} />
      <MapTypeButton mapType={mapType} onChange={props.onMapType} style={{ bottom: 295 }} />
      <OwnLocationButton
        tracking={tracking}
        onTracking={props.onTracking}
        onPosition={goThere}
        onServiceOff={() => sayLocationIsOff(screen)}
        style={{ bottom: 235 }}
      />
      <ZoomButtons zoom={camera.zoom} bottom={130} />
      <View style={[styles.foot, LayoutStyles.get().fieldsContainer]}>
        <NextButton
          key={point && `${point.latitude} ${point.longitude}`}
          onNext={props.onNext}
          isBusy={props.isRegistering || props.isLookingUp}
        />
      </View>
    </>
  );
}

const markerAt = (coordinate: LatLng, label: string) => ({
  id: "place",
  coordinate,
  pictures: [{ source: getClusterMarkerImages(true) }],
  label,
});

const styles = StyleSheet.create({
  foot: { position: "absolute", bottom: 16 },
});
