/*
 * Builds a complete map style from the city's style and the app's data. Markers, lines and areas
 * become GeoJSON features whose properties carry their look, and the layers read these back by
 * name, so a property and its layer must change together. The same holds for the source ids, which
 * `withOverlay` defines and the layers name. GeoJSON puts the longitude first, so coordinates go
 * through `position`.
 */
import type { Feature, FeatureCollection, Position } from "geojson";
import type { LayerSpecification, SourceSpecification, StyleSpecification } from "maplibre-gl";
import { drawingOf } from "./drawing";
import type { LatLng, MapArea, MapLine, MapMarker, MapViewProps } from "./types";

/** The app's markers, lines and areas as sources and layers of the map library's style. */

const position = ({ latitude, longitude }: LatLng): Position => [longitude, latitude];
const collection = (features: Feature[]): FeatureCollection => ({ type: "FeatureCollection", features });

function drawn(marker: MapMarker): Feature {
  const drawing = drawingOf(marker);
  return {
    type: "Feature",
    geometry: { type: "Point", coordinates: position(marker.coordinate) },
    properties: {
      id: marker.id,
      raised: marker.raised === true,
      // The name of the picture holds its drawing. It is drawn when the library first asks for it.
      picture: JSON.stringify(drawing),
      anchor: drawing.anchor,
      rotation: marker.rotation ?? 0,
    },
  };
}

/**
 * The sign becomes a feature of its own, without a rotation, so it stays upright while the marker
 * turns. It shares the marker's id and `raised`, which puts it in the same layer.
 */
const signOf = ({ id, coordinate, raised, sign: source }: MapMarker) =>
  source ? [drawn({ id, coordinate, raised, pictures: [{ source }], anchor: { x: 0.5, y: 0.5 } })] : [];

export const overlay = {
  markers: (markers: readonly MapMarker[] = []) =>
    // Of two markers in one place, the map library draws the later one first.
    collection(markers.flatMap((marker) => [...signOf(marker), drawn(marker)])),
  // All but the points become properties; `lineLayer` reads `color`, `width` and `dotted` from
  // them.
  lines: (lines: readonly MapLine[] = []) =>
    collection(
      lines.map(({ points, ...properties }) => ({
        type: "Feature",
        geometry: { type: "LineString", coordinates: points.map(position) },
        properties,
      })),
    ),
  // GeoJSON wants closed rings, so the first point is repeated: A, B, C becomes A, B, C, A. An
  // empty ring stays empty.
  areas: (areas: readonly MapArea[] = []) =>
    collection(
      areas.map(({ rings, id, fill, stroke, strokeWidth }) => ({
        type: "Feature",
        geometry: {
          type: "Polygon",
          coordinates: rings.map((ring) => [...ring, ...ring.slice(0, 1)].map(position)),
        },
        properties: { id, fill, stroke, strokeWidth },
      })),
    ),
};

/**
 * Two layers share one source, and the filter splits it. `drawn` makes `raised` a real boolean, so
 * a marker matches exactly one of them. Without the overlap settings the library would hide icons
 * that collide.
 */
const markerLayer = (id: string, raised: boolean): LayerSpecification => ({
  id,
  type: "symbol",
  source: "app-markers",
  filter: ["==", ["get", "raised"], raised],
  layout: {
    "icon-image": ["get", "picture"],
    "icon-anchor": ["get", "anchor"],
    "icon-rotate": ["get", "rotation"],
    "icon-allow-overlap": true,
    "icon-ignore-placement": true,
  },
});

/**
 * `to-boolean` turns a missing `dotted` into false, so such a line counts as solid. Dashes are
 * measured in line widths: one of length 0 with round caps is a dot, and at width 4 the dots are 8
 * pixels apart.
 */
const lineLayer = (id: string, dotted: boolean): LayerSpecification => ({
  id,
  type: "line",
  source: "app-lines",
  filter: ["==", ["to-boolean", ["get", "dotted"]], dotted],
  layout: { "line-cap": "round", "line-join": "round" },
  paint: {
    "line-color": ["get", "color"],
    "line-width": ["get", "width"],
    ...(dotted && { "line-dasharray": [0, 2] }),
  },
});

/**
 * These ids must match those given to `markerLayer` below. The upper layer comes first.
 */
export const markerLayers = ["app-markers-raised", "app-markers"];

/**
 * Later layers are drawn over earlier ones: areas lie lowest, the user's own position is above the
 * lines, and raised markers are on top.
 */
const layers: LayerSpecification[] = [
  { id: "app-areas", type: "fill", source: "app-areas", paint: { "fill-color": ["get", "fill"] } },
  {
    id: "app-borders",
    type: "line",
    source: "app-areas",
    paint: { "line-color": ["get", "stroke"], "line-width": ["get", "strokeWidth"] },
  },
  lineLayer("app-lines", false),
  lineLayer("app-lines-dotted", true),
  {
    id: "app-own",
    type: "circle",
    source: "app-own",
    paint: {
      "circle-color": "#3760f2",
      "circle-radius": 8,
      "circle-stroke-color": "#ffffff",
      "circle-stroke-width": 3,
    },
  },
  markerLayer("app-markers", false),
  markerLayer("app-markers-raised", true),
];

/** The style of the city's map with the app's layers over it. */
export function withOverlay(
  city: StyleSpecification,
  { markers, lines, areas, tiles }: MapViewProps,
  own: LatLng | undefined,
): StyleSpecification {
  const data = (features: FeatureCollection): SourceSpecification => ({ type: "geojson", data: features });
  // The tiles come after the city's layers and so cover them, but stay under the app's. The city's
  // style is copied, not changed.
  const ground: StyleSpecification = tiles
    ? {
        ...city,
        sources: {
          ...city.sources,
          "app-tiles": {
            type: "raster",
            tiles: [tiles.template],
            tileSize: tiles.tileSize,
            maxzoom: tiles.maxZoom,
          },
        },
        layers: [...city.layers, { id: "app-tiles", type: "raster", source: "app-tiles" }],
      }
    : city;
  // A missing list gives an empty source, not none, because the layers name all four.
  return {
    ...ground,
    sources: {
      ...ground.sources,
      "app-markers": data(overlay.markers(markers)),
      "app-lines": data(overlay.lines(lines)),
      "app-areas": data(overlay.areas(areas)),
      "app-own": data(ownPosition(own)),
    },
    layers: [...ground.layers, ...layers],
  };
}

/**
 * Without a position the collection is empty, and no circle is drawn.
 */
export const ownPosition = (own: LatLng | undefined) =>
  collection(
    own ? [{ type: "Feature", geometry: { type: "Point", coordinates: position(own) }, properties: {} }] : [],
  );
