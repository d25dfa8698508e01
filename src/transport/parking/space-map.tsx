import { useState } from "react";
import { StyleSheet } from "react-native";
import { useLang } from "@/services/context";
import { minZoomLevel } from "@/transport/section";
import { type MapMarker, MapView, mapStyle, type Region } from "@/ui/map";
import { spacePicture } from "./pictures";
import { type ParkingPlace, placeOfSpace } from "./places";

/** The single spaces of a place, free or taken. */
export function SpaceMap({ place, isNight }: { place: ParkingPlace; isNight: boolean }) {
  const { t } = useLang("transport");
  const [region] = useState(() => regionOf(place));
  const markers = place.spaces.flatMap((space): MapMarker | [] => {
    const isFree = space.status === "free";
    const coordinate = placeOfSpace(space);
    return coordinate
      ? {
          id: `${space.id} ${isFree}`,
          coordinate,
          pictures: [{ source: spacePicture(isFree) }],
          anchor: { x: 0.5, y: 0.5 },
        }
      : [];
  });
  return (
    <MapView
      style={StyleSheet.absoluteFill}
      label={t.text("watch_parking_places")}
      initialRegion={region}
      minZoomLevel={minZoomLevel}
      maxZoomLevel={20}
      customMapStyle={mapStyle(isNight)}
      markers={markers}
    />
  );
}

const NARROWEST = 0.0001;

/** The region with all spaces; without spaces, the middle of the place. */
function regionOf({ spaces, location }: ParkingPlace): Region {
  const placed = spaces.flatMap((space) => placeOfSpace(space) ?? []);
  const points = placed.length > 0 ? placed : [location];
  const middle = (pick: (point: typeof location) => number) =>
    points.reduce((sum, point) => sum + pick(point), 0) / points.length;
  const latitude = middle((point) => point.latitude);
  const longitude = middle((point) => point.longitude);
  const reach = Math.max(
    NARROWEST,
    ...points.flatMap((point) => [
      Math.abs(point.latitude - latitude),
      Math.abs(point.longitude - longitude),
    ]),
  );
  return { latitude, longitude, latitudeDelta: 6 * reach, longitudeDelta: 6 * reach };
}
