// A file that the browser's map fetches at run time; without this it would draw no markers.
import { copyFileSync, mkdirSync } from "node:fs";

mkdirSync("public/vendor", { recursive: true });
const file = "maplibre-gl-worker.mjs";
copyFileSync(`node_modules/maplibre-gl/dist/${file}`, `public/vendor/${file}`);
