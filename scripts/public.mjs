// Files that the browser's map fetches at run time; without them it would draw no markers and no buttons.
import { copyFileSync, mkdirSync } from "node:fs";

mkdirSync("public/vendor", { recursive: true });
for (const file of ["maplibre-gl-worker.mjs", "maplibre-gl.css"])
  copyFileSync(`node_modules/maplibre-gl/dist/${file}`, `public/vendor/${file}`);
