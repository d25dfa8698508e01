import { readFileSync } from "node:fs";

export type Weight = "regular" | "bold" | "fill" | "duotone";

export type Group = {
  folder: string;
  /** Where residents see these pictures. */
  use: string;
  rows: Record<string, string>;
  /** In the app's layout units: one number for a square, or width and height. */
  size: number | [width: number, height: number];
  /** Pixels of the file for each layout unit; 3 unless the pictures are large. */
  scale?: number;
  /** White on a clear ground, coloured by the screen. */
  tinted?: boolean;
  weight?: Weight;
};

const icons = "node_modules/@phosphor-icons/core/assets";

/** The family's own lines, for use inside a drawing of 256 by 256 units. */
export function iconLines(name: string, weight: Weight = "duotone") {
  const file = weight === "regular" ? name : `${name}-${weight}`;
  return readFileSync(`${icons}/${weight}/${file}.svg`, "utf8").replace(/^<svg[^>]*>|<\/svg>\s*$/g, "");
}

export function svgOf(source: string, group: Group) {
  const [name = "", weight] = source.split(":") as [string, string?];
  if (name === "own") return readFileSync(`artwork/drawings/${weight}.svg`, "utf8");
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 256 256" fill="#ffffff">${iconLines(
    name,
    (weight as Weight) ?? group.weight,
  )}</svg>`;
}
