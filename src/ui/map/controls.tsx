import { useState } from "react";
import { Common, cityRegion } from "@/common";
import type { Region } from "@/platform/map";
import { useLang } from "@/services/context";
import { ownLocation, type Tracking } from "@/services/location";
import { MapCamera } from "./camera";
import { MapButton } from "./map-button";
import { MapColumn } from "./map-column";
import { MapNightButton } from "./map-night-button";
import { type MapType, MapTypeButton } from "./map-type-button";
import { mapStyle } from "./night-style";
import { OwnLocationButton } from "./own-location-button";
import { ZoomButtons } from "./zoom-buttons";

/**
 * What the buttons of a map decide: where it looks, its kind, the own position and the night look. `map` and `nightStyle` go
 * to the map, all of it to `MapButtons`. It begins at a region, or with a camera that outlives the screen.
 */
export function useMapControls(start: Region | MapCamera = cityRegion) {
  const [camera] = useState(() => (start instanceof MapCamera ? start : new MapCamera(start)));
  const [mapType, setMapType] = useState<MapType>("standard");
  const [tracking, setTracking] = useState<Tracking>("off");
  const [isNight, setIsNight] = useState(Boolean(Common.is_map_night));
  return {
    camera,
    type: { mapType, onChange: setMapType },
    own: { tracking, onTracking: setTracking, onPosition: camera.showOwn },
    night: {
      isNight,
      /** The next map begins with the same choice. */
      toggle: () => {
        Common.is_map_night = !isNight;
        setIsNight(!isNight);
      },
    },
    map: { ...camera.map, ...ownLocation.getMapProperties(tracking), mapType },
    nightStyle: mapStyle(isNight),
  };
}

interface Props {
  controls: ReturnType<typeof useMapControls>;
  /** How much of the map's upper edge is covered. */
  top?: number;
  /** The same for its lower edge. */
  bottom?: number;
  openFilters?: () => void;
  /** Each press of the button for the own position leads there. Without it, every other press hides the position. */
  ownStaysOn?: boolean;
  /** Called if the phone's location service stays off, to say what can't be done without it. */
  onServiceOff: () => void;
}

/** The column of buttons at the right edge of a map that fills its screen. */
export function MapButtons({ controls, top = 0, bottom = 0, openFilters, ownStaysOn, onServiceOff }: Props) {
  const { t } = useLang("common");
  const { camera, type, own, night } = controls;
  return (
    <MapColumn top={top + 20} bottom={bottom + 5}>
      <MapTypeButton {...type} />
      {openFilters && <MapButton picture="map/filter" label={t.text("acc_filters")} onPress={openFilters} />}
      <MapNightButton {...night} />
      <OwnLocationButton {...own} staysOn={ownStaysOn} onServiceOff={onServiceOff} />
      <ZoomButtons zoom={camera.zoom} />
    </MapColumn>
  );
}
