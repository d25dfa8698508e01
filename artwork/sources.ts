import { sign, svg } from "./drawings/kit";
import type { Weight } from "./family";

export type Group = {
  folder: string;
  /** The place in the app where the pictures show. */
  use: string;
  /** Name of the picture: name of an icon, or an SVG drawing. */
  rows: Record<string, string>;
  /** In the app's layout units: one number for a square, or width and height. */
  size: number | [width: number, height: number];
  /** Pixels of the file for each layout unit; 3 unless the pictures are large. */
  scale?: number;
  /** White on a clear ground, coloured by the screen. */
  tinted?: boolean;
  /** Android draws a map's markers as large as the names of their files say. */
  marker?: boolean;
  /** Puts these pictures into a separate file of this name, so that only the screens that use them load it. */
  apart?: string;
  /** The folder for pictures that the system shows, not a screen. */
  outside?: string;
  weight?: Weight;
};

export function svgOf(source: string, group: Group) {
  if (source.startsWith("<svg")) return source;
  const [name = "", weight = group.weight] = source.split(":") as [string, Weight?];
  return svg(256, 256, sign(name, 0, 0, 256, "#ffffff", weight));
}
