import type { Ref } from "react";
import type { ImageSourcePropType, StyleProp, ViewStyle } from "react-native";

export interface LatLng {
  latitude: number;
  longitude: number;
}

/** A part of the map: its middle, and how many degrees it spans. Zoom level z spans 360 / 2^z. */
export interface Region extends LatLng {
  latitudeDelta: number;
  longitudeDelta: number;
}

/** One of the pictures that a marker is made of. */
export interface MarkerPicture {
  source: ImageSourcePropType;
  /** Left out, the picture has its own size; one from the network has none and needs it. */
  width?: number;
  height?: number;
  /** From the top left corner of the marker's first picture; left out, in its middle. */
  left?: number;
  top?: number;
}

export interface MapMarker {
  /** Unlike any other on the same map. */
  id: string;
  coordinate: LatLng;
  /** Laid over each other, the lowest first: it gives the marker its size. None: a plain pin. */
  pictures?: readonly MarkerPicture[];
  /** Stands on the coordinate, over the pictures. It doesn't turn with them: the number on a vehicle can be read. */
  sign?: ImageSourcePropType;
  /** Words on a dark plate, over the marker's right side. */
  tag?: string;
  /** The point of the marker that stands on the coordinate, as parts of its width and height; else its foot. */
  anchor?: { x: number; y: number };
  /** In degrees, clockwise. */
  rotation?: number;
  /** Lies over the other markers. */
  raised?: boolean;
  /** What a screen reader says; a marker without it can't be found by those who don't see it. */
  label?: string;
  onPress?: () => void;
}

export interface MapLine {
  id: string;
  points: readonly LatLng[];
  color: string;
  width: number;
  dotted?: boolean;
}

export interface MapArea {
  id: string;
  /** The outer border, then the holes in it. */
  rings: readonly (readonly LatLng[])[];
  fill: string;
  stroke: string;
  strokeWidth: number;
  onPress?: () => void;
}

/** Pictures that lie over the whole map, under everything else. */
export interface MapTiles {
  /** An address with {z}, {x} and {y}, rows counted from the north. */
  template: string;
  tileSize: number;
  maxZoom: number;
}

/** A rule of the map library's style format, as Google's maps take it. */
export interface MapStyleRule {
  featureType?: string;
  elementType?: string;
  stylers: readonly { color: string }[];
}

/** What the own-location button decides: spread it into the map's properties. */
export interface OwnPositionProps {
  showsUserLocation?: boolean;
  /** In milliseconds. */
  userLocationUpdateInterval?: number;
}

export interface MapViewHandle {
  animateToRegion(region: Region, milliseconds?: number): void;
}

export interface MapViewProps extends OwnPositionProps {
  ref?: Ref<MapViewHandle>;
  /** What the map shows, for a screen reader. */
  label: string;
  style?: StyleProp<ViewStyle>;
  /** Only the first one counts; later moves go through `animateToRegion`. The whole of it is in view. */
  initialRegion: Region;
  mapType?: "standard" | "satellite";
  /** The rules of the night look; without any it is day. A browser has a night look of its own. */
  customMapStyle?: readonly MapStyleRule[];
  /** By the level that spans 360 / 2^z degrees on a phone's width. */
  minZoomLevel?: number;
  maxZoomLevel?: number;
  /** Off: the map is a picture that fingers don't move. Markers can still be pressed. */
  gestures?: boolean;
  markers?: readonly MapMarker[];
  /** The later ones lie over the earlier ones. */
  lines?: readonly MapLine[];
  areas?: readonly MapArea[];
  tiles?: MapTiles;
  /** A press on the map itself, not on a marker or an area that can be pressed. */
  onPress?: (coordinate: LatLng) => void;
  /** While the map moves, many times a second. */
  onRegionChange?: (region: Region) => void;
  /** When it rests, and once at the start. */
  onRegionChangeComplete?: (region: Region) => void;
}
