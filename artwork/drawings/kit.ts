import { iconLines, type Weight } from "../family";

/** The colours of all drawings, so that they match by day and by night. */
export const colours = {
  night: "#0c203e",
  ink: "#283c5d",
  deep: "#1f4e6b",
  river: "#2b7a99",
  sky: "#8fd3e4",
  mist: "#d6eff4",
  plum: "#a83766",
  rose: "#e58a9b",
  amber: "#ffc46b",
  cream: "#fff3e0",
  leaf: "#4f9d7c",
  moss: "#2f7264",
  white: "#ffffff",
};

export const svg = (width: number, height: number, ...body: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${body.join("")}</svg>`;

/** A gradient from the top to the bottom, or from the upper left to the lower right; fill with `url(#id)`. */
export function gradient(id: string, stops: string[], direction: "down" | "across" = "down") {
  const end = direction === "down" ? `x2="0" y2="1"` : `x2="1" y2="1"`;
  const colour = (stop: string, index: number) =>
    `<stop offset="${index / (stops.length - 1)}" stop-color="${stop}"/>`;
  return `<linearGradient id="${id}" x1="0" y1="0" ${end}>${stops.map(colour).join("")}</linearGradient>`;
}

export const circle = (x: number, y: number, radius: number, fill: string, more = "") =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" ${more}/>`;

export const box = (x: number, y: number, width: number, height: number, fill: string, round = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${round}" fill="${fill}"/>`;

export const path = (d: string, fill: string, more = "") => `<path d="${d}" fill="${fill}" ${more}/>`;

export const line = (d: string, stroke: string, width: number, more = "") =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

export const at = (x: number, y: number, scale: number, ...body: string[]) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${body.join("")}</g>`;

/** An icon of the family inside a drawing: a square whose upper left corner is at x and y. */
export const sign = (name: string, x: number, y: number, size: number, fill: string, weight?: Weight) =>
  `<g fill="${fill}" color="${fill}">${at(x, y, size / 256, iconLines(name, weight))}</g>`;

/** A few letters around a point. The more there are, the smaller they are: `sizes` says how small. */
export const label = (text: string | number, x: number, y: number, sizes: number[], fill: string) => {
  const size = sizes[String(text).length - 1] ?? sizes.at(-1) ?? 10;
  return `<text x="${x}" y="${y + size * 0.36}" text-anchor="middle" font-family="Overpass" font-weight="700" font-size="${size}" fill="${fill}">${text}</text>`;
};
