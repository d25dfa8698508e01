import sharp, { type OverlayOptions } from "sharp";
import type { Group } from "./sources";

export type Made = {
  name: string;
  png: Buffer;
  width: number;
  height: number;
  scale: number;
  group: Group;
};

const grounds = [
  { ground: "#f0f0f0", ink: "#283c5d" },
  { ground: "#0c203e", ink: "#45ddf3" },
];
const cell = { width: 200, height: 160 };
const columns = 6;

/** All pictures by day and by night, at their own size (at most a cell's) and at the smallest that people see. */
export async function makeSheet(made: Made[]) {
  const width = cell.width * columns;
  const layers: OverlayOptions[] = [];
  let top = 0;
  for (const { ground, ink } of grounds) {
    const from = top;
    const labels: string[] = [];
    for (const group of new Set(made.map((picture) => picture.group))) {
      labels.push(label(8, top + 24, `${group.folder}: ${group.use}`, ink, 16));
      top += 36;
      const pictures = made.filter((picture) => picture.group === group);
      for (const [index, picture] of pictures.entries()) {
        const x = (index % columns) * cell.width;
        const y = top + Math.floor(index / columns) * cell.height;
        const shown = await sized(picture, cell.width - 60, cell.height - 40, ink);
        layers.push({ input: shown, left: x + 8, top: y + 8 });
        layers.push({ input: await sized(picture, 24, 24, ink), left: x + cell.width - 40, top: y + 8 });
        labels.push(label(x + 8, y + cell.height - 12, picture.name.split("/")[1] ?? "", ink, 12));
      }
      top += Math.ceil(pictures.length / columns) * cell.height;
    }
    const page = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${top - from}"><rect width="100%" height="100%" fill="${ground}"/><g transform="translate(0 ${-from})">${labels.join("")}</g></svg>`;
    layers.unshift({ input: Buffer.from(page), left: 0, top: from });
  }
  await sharp({ create: { width, height: top, channels: 4, background: "#000000" } })
    .composite(layers)
    .png()
    .toFile("artwork/sheet.png");
}

const label = (x: number, y: number, text: string, ink: string, size: number) =>
  `<text x="${x}" y="${y}" fill="${ink}" font-family="sans-serif" font-size="${size}">${text}</text>`;

async function sized({ png, group, width, height }: Made, widest: number, highest: number, ink: string) {
  const shown = sharp(png).resize(Math.min(width, widest), Math.min(height, highest), { fit: "inside" });
  const { data, info } = await shown.png().toBuffer({ resolveWithObject: true });
  if (!group.tinted) return data;
  return sharp({ create: { width: info.width, height: info.height, channels: 4, background: ink } })
    .composite([{ input: data, blend: "dest-in" }])
    .png()
    .toBuffer();
}
