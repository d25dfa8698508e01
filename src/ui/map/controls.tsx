import { useState } from "react";
import { Common, cityRegion } from "@/common";
import type { Region } from "@/platform/map";
import { useLang } from "@/services/context";
import { ownLocation, type Tracking } from "@/services/location";
import { MapCamera } from "./camera";
import { MapButton } from "./map-button";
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

/** Where the lowest buttons begin, and how much height they need. */
const LOWEST = 260;
const LOWEST_HEIGHT = 95;
/** With less distance between them, the buttons would touch. */
const CLOSEST = 0.78;

interface Props {
  controls: ReturnType<typeof useMapControls>;
  /** How much of the map's upper edge is covered. */
  top?: number;
  /** The height that is left for the buttons: on a small phone they move closer together. */
  room?: number;
  openFilters?: () => void;
  /** Each press of the button for the own position leads there. Without it, every other press hides the position. */
  ownStaysOn?: boolean;
  /** Called if the phone's location service stays off, to say what can't be done without it. */
  onServiceOff: () => void;
}

/** The column of buttons at the right edge of a map that fills its screen. */
export function MapButtons({ controls, top = 0, room, openFilters, ownStaysOn, onServiceOff }: Props) {
  const { t } = useLang("common");
  const { camera, type, own, night } = controls;
  const pace = room ? Math.min(1, Math.max(CLOSEST, (room - LOWEST_HEIGHT) / LOWEST)) : 1;
  const at = (place: number) => top + place * pace;
  return (
    <>
      <MapTypeButton {...type} style={{ top: at(20) }} />
      {openFilters && (
        <MapButton
          picture="map/filter"
          label={t.text("acc_filters")}
          onPress={openFilters}
          style={{ top: at(80) }}
        />
      )}
      <MapNightButton {...night} style={{ top: at(140) }} />
      <OwnLocationButton {...own} staysOn={ownStaysOn} onServiceOff={onServiceOff} style={{ top: at(200) }} />
      <ZoomButtons zoom={camera.zoom} top={at(LOWEST)} />
    </>
  );
}
