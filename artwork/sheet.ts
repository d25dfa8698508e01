/*
 * Draws one PNG that shows the made pictures group by group, on a light half and a dark half. The
 * loop walks the groups from the top down and gathers image layers and text labels, while `top`
 * grows to the height of the whole sheet; the grounds are drawn as SVG after it, since they need
 * that height. Each image passes through `shown`, which scales it and colours it where its group
 * is tinted.
 */
import sharp, { type OverlayOptions } from "sharp";
import type { Group } from "./sources";

export interface Made {
  name: string;
  png: Buffer;
  width: number;
  height: number;
  scale: number;
  group: Group;
}

const grounds = [
  { ground: "#f0f0f0", ink: "#283c5d" },
  { ground: "#0c203e", ink: "#45ddf3" },
];

/** Pixels for each layout unit, as on a simple phone. */
const dense = 2;
const page = 1200;
const small = 24 * dense;

/**
 * All pictures by day (left) and by night (right): as large as they show, and beside that at the size of a
 * small icon, where a picture must still say what it stands for.
 */
export async function makeSheet(made: Made[]) {
  const layers: OverlayOptions[] = [];
  const labels: string[] = [];
  let top = 0;
  for (const group of new Set(made.map((picture) => picture.group))) {
    const pictures = made.filter((picture) => picture.group === group);
    const { width: own = 1, height: high = 1 } = pictures[0] ?? {};
    // The first picture's size counts for the whole group. It is held within 200 units each way:
    // 400 by 100 gives min(400, 200, 800) = 200 units, so 400 by 100 pixels.
    const width = Math.round(Math.min(own, 200, (200 * own) / high) * dense);
    const height = Math.max(1, Math.round((width * high) / own));
    const cell = { width: Math.max(width + small + 28, 120), height: Math.max(height, small) + 44 };
    const columns = Math.max(1, Math.floor(page / cell.width));
    labels.push(label(12, top + 34, `${group.folder}: ${group.use}`, 22));
    top += 52;
    for (const [index, picture] of pictures.entries()) {
      const x = (index % columns) * cell.width + 12;
      const y = top + Math.floor(index / columns) * cell.height;
      labels.push(label(x, y + cell.height - 18, picture.name.split("/")[1] ?? "", 15));
      for (const [side, { ink }] of grounds.entries()) {
        const left = x + side * page;
        layers.push({ input: await shown(picture, width, height, ink), left, top: y });
        layers.push({ input: await shown(picture, small, small, ink), left: left + width + 8, top: y });
      }
    }
    // Ten pictures in nine columns take two rows.
    top += Math.ceil(pictures.length / columns) * cell.height;
  }
  const sides = grounds.map(
    ({ ground, ink }, side) =>
      `<g transform="translate(${side * page})"><rect width="${page}" height="${top}" fill="${ground}"/><g fill="${ink}">${labels.join("")}</g></g>`,
  );
  const sheet = `<svg xmlns="http://www.w3.org/2000/svg" width="${page * 2}" height="${top}">${sides.join("")}</svg>`;
  await sharp(Buffer.from(sheet)).composite(layers).png({ palette: true }).toFile("artwork/sheet.png");
}

const label = (x: number, y: number, text: string, size: number) =>
  `<text x="${x}" y="${y}" font-family="Overpass" font-size="${size}">${text}</text>`;

async function shown({ png, group }: Made, width: number, height: number, ink: string) {
  const { data, info } = await sharp(png)
    .resize(width, height, { fit: "inside" })
    .png()
    .toBuffer({ resolveWithObject: true });
  if (!group.tinted) return data;
  // Keeps the ink where the picture is opaque. The ground takes its size from `info`, since
  // "inside" may give less than the box asked for.
  return sharp({ create: { width: info.width, height: info.height, channels: 4, background: ink } })
    .composite([{ input: data, blend: "dest-in" }])
    .png()
    .toBuffer();
}
