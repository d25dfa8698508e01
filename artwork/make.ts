import "./typeface";
import { mkdirSync, rmSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import sharp from "sharp";
import { type Made, makeSheet } from "./sheet";
import { svgOf } from "./sources";
import { table } from "./table";

const target = "assets/pictures";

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
    made.push({ name: `${group.folder}/${row}`, png, width, height, group });
  }
}

rmSync(target, { recursive: true, force: true });
for (const { name, png, width, height, group } of made) {
  const file = group.outside ? `${group.outside}/${name.split("/")[1]}` : `${target}/${name}`;
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(`${file}${group.marker ? `@${group.scale ?? 3}x` : ""}.png`, png);
  if (group.marker)
    writeFileSync(`${file}.png`, await sharp(png).resize(width, height).png(fewColours).toBuffer());
}

const rowsOf = (apart?: string) =>
  made
    .filter(({ group }) => !group.outside && group.apart === apart)
    .map(({ name }) => `  get "${name}"() {\n    return require("./${name}.png");\n  },`)
    .join("\n");

for (const apart of new Set(table.map((group) => group.apart))) {
  // Pictures that few screens use are numerous, and often looked up by a number or a word.
  const byName = apart ? " & Record<string, ImageSourcePropType>" : "";
  writeFileSync(
    `${target}/${apart ?? "index"}.ts`,
    `// Made by \`npm run pictures\` from artwork/table.ts.
import type { ImageSourcePropType } from "react-native";

/** Loaded on first use: a start needs few of them. */
const files = {
${rowsOf(apart)}
};

export type PictureName = keyof typeof files;

export const pictures: Record<PictureName, ImageSourcePropType>${byName} = files;
`,
  );
}

await makeSheet(made.filter(({ group }) => !group.apart));
const bytes = made.reduce((sum, { png }) => sum + png.length, 0);
console.log(`${made.length} pictures, ${Math.round(bytes / 1024)} KB; look at them on artwork/sheet.png`);
