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
  /** Default: the picture's own size. A picture from the network needs both. */
  width?: number;
  height?: number;
  /** Measured from the top left corner of the first picture. Default: centred. */
  left?: number;
  top?: number;
}

export interface MapMarker {
  /** Unique on the map. */
  id: string;
  coordinate: LatLng;
  /** Drawn over each other, the lowest first; that one gives the marker its size. Default: a plain pin. */
  pictures?: readonly MarkerPicture[];
  /** Drawn over the pictures. It doesn't rotate with them, so that the number on a vehicle can be read. */
  sign?: ImageSourcePropType;
  /** A text on a dark plate, over the marker's right side. */
  tag?: string;
  /**
   * The point of the marker that is on the coordinate, as fractions of its width and height. Default: the middle of its
   * lower edge.
   */
  anchor?: { x: number; y: number };
  /** In degrees, clockwise. */
  rotation?: number;
  /** Drawn over the other markers. */
  raised?: boolean;
  /** For screen readers, which can't find a marker without it. */
  label?: string;
  /** Without it, a press goes to what lies under the marker. */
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

/** Tiles over the city's map, under everything else. */
export interface MapTiles {
  /** An address with {z}, {x} and {y}; rows are counted from the north. */
  template: string;
  tileSize: number;
  maxZoom: number;
}

/** A style rule in the format of Google's maps. */
export interface MapStyleRule {
  featureType?: string;
  elementType?: string;
  stylers: readonly { color: string }[];
}

/** Given by the own-location button; spread it into the map's properties. */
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
  /** Only the first value counts; move the map with `animateToRegion` later. All of the region is visible. */
  initialRegion: Region;
  mapType?: "standard" | "satellite";
  /** The style of the night map; without rules the day map shows. A browser has its own night map. */
  customMapStyle?: readonly MapStyleRule[];
  /** Level z shows 360 / 2^z degrees on a phone's width. */
  minZoomLevel?: number;
  maxZoomLevel?: number;
  /** False: the map can't be moved. Markers can still be pressed. */
  gestures?: boolean;
  markers?: readonly MapMarker[];
  /** Later lines are drawn over earlier ones. */
  lines?: readonly MapLine[];
  areas?: readonly MapArea[];
  tiles?: MapTiles;
  /** A press on the map, not on a marker or area with its own `onPress`. */
  onPress?: (coordinate: LatLng) => void;
  /** Called many times a second while the map moves. */
  onRegionChange?: (region: Region) => void;
  /** Called when the map stops moving, and once at the start. */
  onRegionChangeComplete?: (region: Region) => void;
}
