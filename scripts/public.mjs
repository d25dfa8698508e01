// Copies the files that the browser's map loads at run time. Without them it shows no markers and no buttons.
import { copyFileSync, mkdirSync } from "node:fs";

mkdirSync("public/vendor", { recursive: true });
for (const file of ["maplibre-gl-worker.mjs", "maplibre-gl.css"])
  copyFileSync(`node_modules/maplibre-gl/dist/${file}`, `public/vendor/${file}`);
