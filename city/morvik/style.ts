import type {
  DataDrivenPropertyValueSpecification,
  ExpressionSpecification,
  LayerSpecification,
  StyleSpecification,
} from "@maplibre/maplibre-gl-style-spec";
import { DEEPEST_ZOOM } from "./tiles";

/** How the map looks: by day, by night, and from the air. */

const day = {
  land: "#f1efe4",
  town: "#eeebe5",
  house: "#dfd8cd",
  houseEdge: "#cfc6b8",
  water: "#a5d2ee",
  park: "#c3e6b4",
  lawn: "#dfecd0",
  wood: "#add19e",
  sand: "#f9ecc0",
  harbour: "#e2dfe6",
  square: "#f6f3ee",
  mole: "#cfcbc4",
  rail: "#a9a5a0",
  street: "#ffffff",
  streetEdge: "#dcd5ca",
  secondary: "#fff3b8",
  primary: "#ffdf8f",
  motorway: "#f5ab6b",
  roadEdge: "#e2b860",
  text: "#4b4a47",
  halo: "#ffffff",
  waterText: "#3d7fa8",
  greenText: "#3f7a3a",
  place: "#a2572c",
};
type Palette = typeof day;

const night: Palette = {
  land: "#1f2937",
  town: "#242f3e",
  house: "#2b3748",
  houseEdge: "#334154",
  water: "#17263c",
  park: "#263c3f",
  lawn: "#253540",
  wood: "#223638",
  sand: "#3a3f45",
  harbour: "#2a3345",
  square: "#2f3b4c",
  mole: "#3a4656",
  rail: "#46546a",
  street: "#47546a",
  streetEdge: "#1f2835",
  secondary: "#566074",
  primary: "#736c60",
  motorway: "#8a7a60",
  roadEdge: "#1f2835",
  text: "#b3bccb",
  halo: "#242f3e",
  waterText: "#6f8fb3",
  greenText: "#7fae8b",
  place: "#d59563",
};

const air: Palette = {
  ...day,
  land: "#6f7a4d",
  town: "#7b7d6a",
  house: "#b0a193",
  houseEdge: "#5d5b4f",
  water: "#1f4a63",
  park: "#55703f",
  lawn: "#6a7a50",
  wood: "#33502f",
  sand: "#d8c79c",
  harbour: "#8b8a86",
  square: "#a8a294",
  mole: "#8f8c84",
  rail: "#5b5650",
  street: "#98968c",
  streetEdge: "#6a6b5a",
  secondary: "#9d9b92",
  primary: "#a3a198",
  motorway: "#a9a79e",
  roadEdge: "#666656",
};

export const looks = { day, night, air };

/** A size that doubles with each zoom level, as the ground does, from `pixels` at zoom 16. */
const ground = (pixels: number, least: number): ExpressionSpecification => [
  "interpolate",
  ["exponential", 2],
  ["zoom"],
  10,
  least,
  13,
  Math.max(least, pixels / 8),
  16,
  pixels,
  20,
  pixels * 16,
];

const only = (field: string, ...values: string[]): ExpressionSpecification => [
  "in",
  ["get", field],
  ["literal", values],
];

export function mapStyle(look: keyof typeof looks, origin: string): StyleSpecification {
  const color = looks[look];
  const shared = { source: "city" };

  const fill = (
    id: string,
    layer: string,
    paint: string,
    filter?: ExpressionSpecification,
  ): LayerSpecification => ({
    id,
    type: "fill",
    ...shared,
    "source-layer": layer,
    ...(filter && { filter }),
    paint: { "fill-color": paint },
  });
  const road = (
    id: string,
    kind: string,
    paint: string,
    width: number,
    least: number,
    minzoom = 0,
  ): LayerSpecification => ({
    id,
    type: "line",
    ...shared,
    "source-layer": "road",
    filter: only("class", kind),
    minzoom,
    layout: { "line-cap": "round", "line-join": "round" },
    paint: { "line-color": paint, "line-width": ground(width, least) },
  });
  const text = (
    id: string,
    layer: string,
    size: DataDrivenPropertyValueSpecification<number>,
    paint: DataDrivenPropertyValueSpecification<string>,
    more: {
      minzoom?: number;
      maxzoom?: number;
      filter?: ExpressionSpecification;
      bold?: true;
      layout?: object;
    },
  ): LayerSpecification => ({
    id,
    type: "symbol",
    ...shared,
    "source-layer": layer,
    ...(more.filter && { filter: more.filter }),
    minzoom: more.minzoom ?? 0,
    maxzoom: more.maxzoom ?? 24,
    layout: {
      "text-field": ["get", "name"],
      // Fonts of the page: the map would load its own ones again for each map, and keep them.
      "text-font": [more.bold ? "overpassbold" : "overpassregular"],
      "text-size": size,
      "text-max-width": 8,
      ...more.layout,
    },
    paint: { "text-color": paint, "text-halo-color": color.halo, "text-halo-width": 1.4 },
  });

  const labels: LayerSpecification[] = [
    text("street-name", "road", ["interpolate", ["linear"], ["zoom"], 13, 10, 18, 14], color.text, {
      minzoom: 13,
      filter: ["any", [">=", ["zoom"], 14], ["!", only("class", "street")]],
      layout: { "symbol-placement": "line", "symbol-spacing": 320, "text-padding": 12 },
    }),
    text("house-number", "number", 10, color.text, { minzoom: 16 }),
    text(
      "place",
      "place",
      11,
      [
        "match",
        ["get", "kind"],
        "water",
        color.waterText,
        ["park", "wood", "cemetery", "allotments", "stadium"],
        color.greenText,
        color.place,
      ],
      { minzoom: 13.5, layout: { "text-padding": 8 } },
    ),
    text("district", "district", ["interpolate", ["linear"], ["zoom"], 10, 10, 15, 16], color.text, {
      minzoom: 10.5,
      maxzoom: 15.5,
      bold: true,
      layout: { "text-padding": 6, "text-letter-spacing": 0.04 },
    }),
    {
      ...text("city", "district", 20, color.text, { maxzoom: 10.5, bold: true }),
      filter: ["==", ["get", "name"], "Stare Miasto"],
    } as LayerSpecification,
  ];
  const cityName = labels.at(-1) as Extract<LayerSpecification, { type: "symbol" }>;
  cityName.layout = { ...cityName.layout, "text-field": "Morvik" };

  return {
    version: 8,
    name: `Morvik ${look}`,
    sources: {
      city: { type: "vector", tiles: [`${origin}/tiles/{z}/{x}/{y}.pbf`], minzoom: 5, maxzoom: DEEPEST_ZOOM },
    },
    layers: [
      { id: "land", type: "background", paint: { "background-color": color.land } },
      fill("town", "town", color.town),
      fill("lawn", "lawn", color.lawn),
      fill("green", "area", color.park, only("kind", "park", "cemetery", "allotments", "stadium")),
      fill("wood", "area", color.wood, only("kind", "wood")),
      fill("harbour", "area", color.harbour, only("kind", "harbour")),
      fill("square", "area", color.square, only("kind", "square")),
      fill("sand", "area", color.sand, only("kind", "beach")),
      fill("water", "water", color.water),
      {
        id: "mole",
        type: "line",
        ...shared,
        "source-layer": "mole",
        paint: { "line-color": color.mole, "line-width": ground(7, 0.7) },
      },
      road("street-edge", "street", color.streetEdge, 11, 0.4, 13.5),
      road("secondary-edge", "secondary", color.roadEdge, 15, 1, 12),
      road("primary-edge", "primary", color.roadEdge, 18, 1.6, 12),
      road("motorway-edge", "motorway", color.roadEdge, 22, 2, 11),
      road("street", "street", color.street, 9, 0.5, 11),
      {
        ...fill("house", "house", color.house),
        minzoom: 14,
        paint: { "fill-color": color.house, "fill-outline-color": color.houseEdge },
      } as LayerSpecification,
      {
        id: "rail",
        type: "line",
        ...shared,
        "source-layer": "rail",
        paint: { "line-color": color.rail, "line-width": ground(4, 0.8) },
      },
      {
        id: "sleepers",
        type: "line",
        ...shared,
        "source-layer": "rail",
        minzoom: 13,
        paint: { "line-color": color.land, "line-width": ground(2.4, 0.4), "line-dasharray": [4, 4] },
      },
      road("secondary", "secondary", color.secondary, 13, 0.8),
      road("primary", "primary", color.primary, 15.5, 1.2),
      road("motorway", "motorway", color.motorway, 19, 1.6),
      ...(look === "air" ? [] : labels),
    ],
  };
}
