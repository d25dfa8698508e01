import { sign, svg } from "./drawings/kit";
import type { Weight } from "./family";

export type Group = {
  folder: string;
  /** Where residents see these pictures. */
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
  /** The name of a file of its own for these, which only those load who draw them: they are many. */
  apart?: string;
  /** Where the files go when it's the system that shows them, not a screen. */
  outside?: string;
  weight?: Weight;
};

export function svgOf(source: string, group: Group) {
  if (source.startsWith("<svg")) return source;
  const [name = "", weight = group.weight] = source.split(":") as [string, Weight?];
  return svg(256, 256, sign(name, 0, 0, 256, "#ffffff", weight));
}
