import { useCallback, useMemo } from "react";
import { StyleSheet } from "react-native";
import { cityRegion } from "@/common";
import { useLang } from "@/services/context";
import { sayServiceIsOff } from "@/services/location";
import { countPicture, minZoomLevel } from "@/transport/section";
import {
  Below,
  ClusteredMap,
  type Group,
  type MapArea,
  MapCamera,
  MapColumn,
  type MapMarker,
  MapNightButton,
  MapRefreshButton,
  MapTypeButton,
  MarkersPreload,
  OwnLocationButton,
  useMapControls,
  ZoomButtons,
} from "@/ui/map";
import { useScreen } from "@/ui/screen/use-screen";
import { getMarkerImage, markerImageOf, markerPictures } from "./pictures";
import { labelOf } from "./vehicle-panel";
import { placeOf, type SharedVehicle, type VehicleZone } from "./vehicles";

const grouping = {
  locate: placeOf,
  /** Vehicles of different operators never share a group. */
  layerOf: ({ providerId }: SharedVehicle) => providerId ?? "",
  maxZoom: 15,
  radius: 220,
  apart: 63,
};

/** The tip of the pictures is on the place. */
const FOOT = { x: 0.5, y: 0.9 };

/** The map reopens where it was left. */
const camera = new MapCamera(cityRegion, { staysWhereLeft: true });

/** The map looks at this vehicle, also if it opens later. */
export const showOnMap = (vehicle: SharedVehicle) => camera.show(placeOf(vehicle));

interface Props {
  vehicles: readonly SharedVehicle[];
  selected?: SharedVehicle;
  zones?: readonly VehicleZone[];
  onSelect: (vehicle?: SharedVehicle) => void;
  onZone: (zone: VehicleZone) => void;
  isUpdating: boolean;
  onUpdate: () => void;
}

/** The vehicles that can be rented. Around the chosen one also the zones in which it may be left. */
export function TransportCarsMap({
  vehicles,
  selected,
  zones,
  onSelect,
  onZone,
  isUpdating,
  onUpdate,
}: Props) {
  const { t } = useLang("transport");
  const { name } = useScreen();
  const controls = useMapControls(camera);
  const renderMarker = useCallback(
    (vehicle: SharedVehicle): MapMarker => {
      const isSelected = vehicle.key === selected?.key;
      const source = markerImageOf(vehicle, isSelected);
      return {
        id: `m${vehicle.providerId}-${vehicle.key}`,
        coordinate: grouping.locate(vehicle),
        pictures: source ? [{ source }] : [],
        anchor: FOOT,
        raised: isSelected,
        label: labelOf(vehicle, t),
        onPress: () => onSelect(isSelected ? undefined : vehicle),
      };
    },
    [t, selected, onSelect],
  );
  const renderCluster = useCallback(
    ({ id, count, coordinate, member, layer }: Group): MapMarker => {
      const source = getMarkerImage(layer);
      return {
        id,
        coordinate,
        // The operator's logo sits in a corner, so that it doesn't hide the vehicle's picture.
        pictures: [
          ...(source ? [{ source }] : []),
          { source: countPicture(count), width: 25, height: 25, left: 27, top: 0 },
        ],
        anchor: FOOT,
        label: `${t.text("acc_group.vehicles", "common")}: ${count}`,
        onPress: () => camera.closeUpTo(member),
      };
    },
    [t],
  );
  const areas = useMemo(() => zones?.map((zone, i) => areaOf(zone, i, () => onZone(zone))), [zones, onZone]);
  const onServiceOff = () =>
    sayServiceIsOff("TRANSPORT_CARS_SERVICE_LOCATION_ERROR", "transport-cars-map-service-location", name);
  return (
    <>
      <ClusteredMap
        {...controls.map}
        style={StyleSheet.absoluteFill}
        label={t("menu")[3]}
        customMapStyle={controls.nightStyle}
        minZoomLevel={minZoomLevel}
        items={vehicles}
        grouping={grouping}
        renderMarker={renderMarker}
        renderCluster={renderCluster}
        areas={areas}
      />
      <MarkersPreload pictures={markerPictures} groups={[]} />
      {!selected && (
        <MapColumn top={25} bottom={100}>
          <MapTypeButton {...controls.type} />
          <MapNightButton {...controls.night} />
          <Below />
          <ZoomButtons zoom={camera.zoom} />
          <OwnLocationButton {...controls.own} onServiceOff={onServiceOff} />
          <MapRefreshButton busy={isUpdating} onPress={onUpdate} />
        </MapColumn>
      )}
    </>
  );
}

const open = { fill: "rgba(0, 186, 63, 0.2)", stroke: "rgba(0, 165, 16, 0.75)" };
const limited = { fill: "rgba(223, 137, 8, 0.2)", stroke: "rgba(223, 137, 8, 0.75)" };

/** Zones where a rental may end are green. A tap on a zone explains its rules. */
function areaOf({ type, path }: VehicleZone, number: number, onPress: () => void): MapArea {
  const isOpen = type === 0;
  return {
    id: `zone ${number}`,
    rings: [path],
    strokeWidth: 2,
    ...(isOpen ? open : { ...limited, onPress }),
  };
}
