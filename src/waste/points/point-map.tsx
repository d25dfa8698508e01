import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { getClusterMarkerImages } from "@/services/markers";
import {
  MapCamera,
  MapColumn,
  type MapMarker,
  MapNightButton,
  type MapType,
  MapTypeButton,
  MapView,
  mapStyle,
  regionAt,
} from "@/ui/map";
import { Text } from "@/ui/text";
import type { PlacedPoint } from "./queries";

export interface MapLook {
  /** The point whose balloon is open. */
  selected?: number;
  mapType: MapType;
  isNight: boolean;
}

export const firstLook: MapLook = { mapType: "standard", isNight: false };

/** Shows the whole city. */
const ZOOM = 11;
const MARKER = { width: 31, height: 50 };

interface Props {
  points: readonly PlacedPoint[];
  look: MapLook;
  onLook: (more: Partial<MapLook>) => void;
}

export function PointMap({ points, look, onLook }: Props) {
  const { t } = useLang("common");
  const [camera] = useState(() => new MapCamera(regionAt(middleOf(points), ZOOM)));
  const { selected, mapType, isNight } = look;
  // A square. If the phone is on its side, it is lower, so that the page can still be scrolled past it.
  const height = Math.min(Common.scaleWidth - 40, Common.scaleHeight - 170);
  const select = (place: number, location: PlacedPoint["location"]) => {
    // The balloon opens over the upper half.
    camera.uncover(location);
    onLook({ selected: place });
  };
  const markers = points.map((point, place): MapMarker => {
    const size = place === selected ? 1.5 : 1;
    return {
      id: String(place),
      coordinate: point.location,
      pictures: [
        { source: getClusterMarkerImages(true), width: size * MARKER.width, height: size * MARKER.height },
      ],
      raised: place === selected,
      label: point.title,
      onPress: () => select(place, point.location),
    };
  });
  const open = selected === undefined ? undefined : points[selected];
  return (
    <View style={[styles.map, { height }]}>
      <MapView
        {...camera.map}
        style={StyleSheet.absoluteFill}
        label={t.text("menu.pszok", "wastes")}
        mapType={mapType}
        customMapStyle={mapStyle(isNight)}
        markers={markers}
      />
      {open ? (
        <Balloon point={open} onClose={() => onLook({ selected: undefined })} />
      ) : (
        <MapColumn top={20}>
          <MapTypeButton small mapType={mapType} onChange={(other) => onLook({ mapType: other })} />
          <MapNightButton small isNight={isNight} toggle={() => onLook({ isNight: !isNight })} />
        </MapColumn>
      )}
    </View>
  );
}

function middleOf(points: readonly PlacedPoint[]) {
  const places = points.map(({ location }) => location);
  const mean = (numbers: number[]) => numbers.reduce((sum, one) => sum + one, 0) / numbers.length;
  return {
    latitude: mean(places.map(({ latitude }) => latitude)),
    longitude: mean(places.map(({ longitude }) => longitude)),
  };
}

/** The address and the opening hours of a point. Pressing anywhere on the map closes it. */
function Balloon({ point, onClose }: { point: PlacedPoint; onClose: () => void }) {
  const { t } = useLang("common");
  const { shapes } = useCurrentTheme().themeStyles;
  const colours = {
    backgroundColor: shapes.backgroundColor,
    borderColor: shapes.lighterSemitransparentBorder,
  };
  return (
    <View style={styles.cover}>
      <Pressable
        role="button"
        aria-label={t.text("acc_close")}
        style={StyleSheet.absoluteFill}
        onPress={onClose}
      />
      <View style={[styles.balloon, colours]} role="status" aria-live="polite">
        <Text kind="small">{point.address}</Text>
        <View style={[styles.line, { backgroundColor: shapes.lighterSemitransparentBorder }]} />
        <Text kind="small">{point.hours}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  map: { borderRadius: 10, overflow: "hidden" },
  cover: { ...StyleSheet.absoluteFill, alignItems: "center", paddingTop: 10 },
  balloon: {
    width: 300,
    maxWidth: "95%",
    padding: 14,
    borderWidth: 1,
    borderRadius: 10,
    pointerEvents: "none",
  },
  line: { height: 1, marginVertical: 8 },
});
