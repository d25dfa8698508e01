import { useMemo, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { Room, sayLocationIsOff } from "@/transport/section";
import {
  type LatLng,
  MapColumn,
  MapNightButton,
  MapView,
  mapStyle,
  OwnLocationButton,
  regionAt,
  useMapControls,
} from "@/ui/map";
import { useScreen } from "@/ui/screen/use-screen";
import { Sheet, type SheetHandle } from "@/ui/sheet";
import { sharedStyles } from "@/ui/styles";
import type { SharedVehicle } from "../vehicles";
import { linesOf, markersOf, regionOf } from "./drawing";
import { PathDetails } from "./itinerary-details";
import type { Itinerary } from "./plan";

const FOLDED = 85;
/** At this height and above, the sheet stays where it is released. */
const HALF = 300;

interface Props {
  itinerary: Itinerary;
  /** The address where it begins, unless that is the phone's position. */
  start?: string;
  vehicles: readonly SharedVehicle[];
}

/** One trip on the map, with its steps in a sheet. */
export function PathOnMap({ itinerary, start, vehicles }: Props) {
  const { t } = useLang("transport");
  const { name } = useScreen();
  const { camera, map, own } = useMapControls(regionOf(itinerary));
  const [isNight, setNight] = useState(true);
  const sheet = useRef<SheetHandle>(null);
  const [lines, markers] = useMemo(() => [linesOf(itinerary), markersOf(itinerary)], [itinerary]);

  const showOnMap = (place: LatLng) => {
    camera.moveTo(regionAt(place, 18));
    sheet.current?.fold();
  };
  return (
    <View style={sharedStyles.container}>
      <MapView
        {...map}
        style={StyleSheet.absoluteFill}
        label={t.text("planner_title")}
        customMapStyle={mapStyle(isNight)}
        maxZoomLevel={20}
        lines={lines}
        markers={markers}
      />
      <MapColumn top={25}>
        <OwnLocationButton {...own} onServiceOff={() => sayLocationIsOff(name)} />
        <MapNightButton isNight={isNight} toggle={() => setNight(!isNight)} />
      </MapColumn>
      <Room>
        {(height) => (
          <Sheet
            ref={sheet}
            label={t.text("planner_title")}
            lowest={FOLDED}
            open={height}
            settle={({ from, at, lowest, open }) =>
              at > from + 10 ? Math.max(at, open) : at < from - 10 && at < HALF ? lowest : at
            }
          >
            <PathDetails {...{ itinerary, start, vehicles, showOnMap }} />
          </Sheet>
        )}
      </Room>
    </View>
  );
}
