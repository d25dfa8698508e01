import "./typeface";
import { mkdirSync, rmSync, writeFileSync } from "node:fs";
import sharp from "sharp";
import { fileOf } from "../assets/pictures/files";
import { type Made, makeSheet } from "./sheet";
import { svgOf } from "./sources";
import { table } from "./table";

/** Android's folders for a simple screen and for one that is three times as dense. The browser takes the first. */
const [simple, dense] = ["public/pictures/drawable-mdpi", "public/pictures/drawable-xxhdpi"];

// Few colours are enough for plain shapes, and halve their files.
const fewColours = { palette: true, effort: 7, colours: 16, dither: 0 };

const made: Made[] = [];
for (const group of table) {
  const [width, height] = typeof group.size === "number" ? [group.size, group.size] : group.size;
  const scale = group.scale ?? 3;
  for (const [row, source] of Object.entries(group.rows)) {
    const svg = Buffer.from(svgOf(source, group));
    const { width: drawn = width } = await sharp(svg).metadata();
    const png = await sharp(svg, { density: (72 * width * scale) / drawn })
      .resize(width * scale, height * scale, { fit: "contain", background: "#00000000" })
      .png(group.tinted || group.marker ? fewColours : { palette: true, effort: 7 })
      .toBuffer();
    made.push({ name: `${group.folder}/${row}`, png, width, height, scale, group });
  }
}

for (const folder of [simple, dense]) {
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
}
for (const { name, png, width, height, group } of made) {
  const file = `${fileOf(name)}.png`;
  if (group.outside) writeFileSync(`${group.outside}/${name.split("/")[1]}.png`, png);
  else if (group.marker) {
    writeFileSync(`${dense}/${file}`, png);
    writeFileSync(`${simple}/${file}`, await sharp(png).resize(width, height).png(fewColours).toBuffer());
  } else writeFileSync(`${simple}/${file}`, png);
}

/** The sizes of the files, each with the names of the pictures that have it. */
function sizesOf(apart?: string) {
  const sizes = new Map<string, string[]>();
  for (const { name, width, height, scale, group } of made) {
    if (group.outside || group.apart !== apart) continue;
    const times = group.marker ? 1 : scale;
    const size = `${width * times}, ${height * times}`;
    sizes.set(size, [...(sizes.get(size) ?? []), name]);
  }
  return [...sizes].map(([size, names]) => `[${size}, ${JSON.stringify(names)}]`);
}

for (const apart of new Set(table.map((group) => group.apart))) {
  // Pictures that few screens use are numerous, and often looked up by a number or a word.
  const byName = apart ? " & Record<string, ImageSourcePropType>" : "";
  writeFileSync(
    `assets/pictures/${apart ?? "index"}.ts`,
    `// Made by \`npm run pictures\` from artwork/table.ts.
import type { ImageSourcePropType } from "react-native";
import { picturesOf } from "./files";

const all = picturesOf([${sizesOf(apart)}]);

export type PictureName = keyof typeof all;

export const pictures: Record<PictureName, ImageSourcePropType>${byName} = all;
`,
  );
}

await makeSheet(made.filter(({ group }) => !group.apart));
const bytes = made.reduce((sum, { png }) => sum + png.length, 0);
console.log(`${made.length} pictures, ${Math.round(bytes / 1024)} KB; look at them on artwork/sheet.png`);
