import type { MapStyleRule } from "@/platform/map";

declare module "@/common" {
  interface CommonRecord {
    /** The last day or night choice, for the next map. Only the buttons of the maps that share it write it. */
    is_map_night?: boolean;
  }
}

const rule = (featureType: string | undefined, elementType: string, color: string): MapStyleRule => ({
  ...(featureType && { featureType }),
  elementType,
  stylers: [{ color }],
});

/** How a map looks at night, in the style format of Google's maps. By day a map takes an empty list. */
export const NightMapStyle: readonly MapStyleRule[] = [
  rule(undefined, "geometry", "#242f3e"),
  rule(undefined, "labels.text.fill", "#746855"),
  rule(undefined, "labels.text.stroke", "#242f3e"),
  rule("administrative.locality", "labels.text.fill", "#d59563"),
  rule("poi", "labels.text.fill", "#d59563"),
  rule("poi.park", "geometry", "#263c3f"),
  rule("poi.park", "labels.text.fill", "#6b9a76"),
  rule("road", "geometry", "#38414e"),
  rule("road", "geometry.stroke", "#212a37"),
  rule("road", "labels.text.fill", "#9ca5b3"),
  rule("road.highway", "geometry", "#746855"),
  rule("road.highway", "geometry.stroke", "#1f2835"),
  rule("road.highway", "labels.text.fill", "#f3d19c"),
  rule("transit", "geometry", "#2f3948"),
  rule("transit.station", "labels.text.fill", "#d59563"),
  rule("water", "geometry", "#17263c"),
  rule("water", "labels.text.fill", "#515c6d"),
  rule("water", "labels.text.stroke", "#17263c"),
];

/** An empty list, since without any style Android's map would keep its night look. */
const day: typeof NightMapStyle = [];

export const mapStyle = (isNight: boolean) => (isNight ? NightMapStyle : day);
