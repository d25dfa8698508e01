import { mkdirSync, rmSync, writeFileSync } from "node:fs";
import sharp from "sharp";
import { type Made, makeSheet } from "./sheet";
import { svgOf } from "./sources";
import { table } from "./table";

const target = "assets/pictures";

const made: Made[] = [];
for (const group of table)
  for (const [row, source] of Object.entries(group.rows)) {
    const [width, height] = typeof group.size === "number" ? [group.size, group.size] : group.size;
    const scale = group.scale ?? 3;
    const svg = Buffer.from(svgOf(source, group));
    const { width: drawn = width } = await sharp(svg).metadata();
    const png = await sharp(svg, { density: Math.min(2400, (72 * width * scale) / drawn) })
      .resize(width * scale, height * scale, { fit: "contain", background: "#00000000" })
      .png({ palette: true, colours: group.tinted ? 32 : 256, effort: 10, compressionLevel: 9 })
      .toBuffer();
    made.push({ name: `${group.folder}/${row}`, png, width, height, scale, group });
  }

rmSync(target, { recursive: true, force: true });
for (const { name, png } of made) {
  mkdirSync(`${target}/${name.split("/")[0]}`, { recursive: true });
  writeFileSync(`${target}/${name}.png`, png);
}

writeFileSync(
  `${target}/index.ts`,
  `// Made by \`npm run pictures\` from artwork/table.ts.
import type { ImageSourcePropType } from "react-native";

const files = {
${made.map(({ name }) => `  "${name}": require("./${name}.png"),`).join("\n")}
};

export type PictureName = keyof typeof files;

export const pictures: Record<PictureName, ImageSourcePropType> = files;
`,
);

await makeSheet(made);
const bytes = made.reduce((sum, { png }) => sum + png.length, 0);
console.log(`${made.length} pictures, ${Math.round(bytes / 1024)} KB; look at them on artwork/sheet.png`);
