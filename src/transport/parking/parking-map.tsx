import { memo, useCallback, useMemo } from "react";
import { StyleSheet } from "react-native";
import { useLang } from "@/services/context";
import { ownLocation, sayServiceIsOff } from "@/services/location";
import { getClusterMarkerImages } from "@/services/markers";
import {
  Below,
  ClusteredMap,
  type Group,
  groupMarker,
  type LatLng,
  type MapCamera,
  MapColumn,
  type MapMarker,
  MapNightButton,
  MapRefreshButton,
  MapTypeButton,
  MarkersPreload,
  mapStyle,
  OwnLocationButton,
  useMapControls,
  ZoomButtons,
} from "@/ui/map";
import { useScreen } from "@/ui/screen/use-screen";
import type { Drive } from "./guide";
import { placePicture, placePictures } from "./pictures";
import { type ParkingPlace, streetOf } from "./places";
import type { FoundAddress } from "./use-search";

const grouping = { locate: ({ location }: ParkingPlace) => location, maxZoom: 16 };
/** The height of the bar over the map. */
const BAR = 110;

const addressMarker = ({ address, location }: FoundAddress): MapMarker => ({
  id: "address",
  coordinate: location,
  pictures: [{ source: getClusterMarkerImages(true) }],
  raised: true,
  label: address,
});

interface Props {
  places: readonly ParkingPlace[];
  chosen?: ParkingPlace;
  onChoose: (place?: ParkingPlace) => void;
  /** The address that was searched for. */
  address?: FoundAddress;
  /** Called when the phone has found the driver. */
  onOwn: (place: LatLng) => void;
  /** During a drive, the map shows only the way and its target. */
  drive?: Drive;
  camera: MapCamera;
  night: { isNight: boolean; toggle: () => void };
  refresh: () => void;
  isRefreshing: boolean;
}

/** Memoized, since the page around it is drawn anew with each letter of a search. */
export const ParkingMap = memo(function ParkingMap(props: Props) {
  const { places, chosen, onChoose, address, onOwn, drive, camera, night, refresh, isRefreshing } = props;
  const { t } = useLang("transport");
  const { name } = useScreen();
  const { map, type, own } = useMapControls(camera);
  const target = drive?.target;
  const items = useMemo(() => (target ? [target] : places), [target, places]);
  const chosenId = chosen?.id;
  const isDriving = Boolean(drive);

  const renderMarker = useCallback(
    (place: ParkingPlace): MapMarker => {
      const isChosen = place.id === chosenId;
      return {
        id: String(place.id),
        coordinate: place.location,
        pictures: [{ source: placePicture(place, isChosen) }],
        label: `${streetOf(place)}, ${place.free}/${place.spaces.length}`,
        onPress: isDriving ? undefined : () => onChoose(isChosen ? undefined : place),
      };
    },
    [chosenId, isDriving, onChoose],
  );
  const renderCluster = useCallback(
    (group: Group) => groupMarker(group, camera.closeUpTo, t.text("acc_group.parking", "common")),
    [camera, t],
  );
  const lines = drive?.way?.legs.map((points, i) => ({
    id: `leg ${i}`,
    points,
    color: "#2a84de",
    width: 6,
  }));
  const markers = address && !isDriving ? [addressMarker(address)] : undefined;
  return (
    <>
      <ClusteredMap
        {...map}
        {...(isDriving && ownLocation.getMapProperties("on"))}
        style={StyleSheet.absoluteFill}
        label={t("menu")[4] ?? ""}
        customMapStyle={mapStyle(night.isNight)}
        maxZoomLevel={20}
        items={items}
        grouping={grouping}
        clustering={!isDriving}
        renderMarker={renderMarker}
        renderCluster={renderCluster}
        lines={lines}
        markers={markers}
      />
      <MarkersPreload pictures={placePictures} />
      <MapColumn top={15} bottom={20 + (chosen ? BAR : 0)}>
        <MapTypeButton {...type} />
        <MapNightButton {...night} />
        <Below />
        <ZoomButtons zoom={camera.zoom} />
        {!isDriving && (
          <OwnLocationButton
            {...own}
            onPosition={(place) => {
              onOwn(place);
              own.onPosition(place);
            }}
            onServiceOff={() =>
              sayServiceIsOff(
                "PARKING_PLACES_SERVICE_LOCATION_ERROR",
                "transport-cars-service-location",
                name,
              )
            }
          />
        )}
        <MapRefreshButton busy={isRefreshing} onPress={refresh} />
      </MapColumn>
    </>
  );
});
