// Files that web packages fetch at run time; without this they would come from a public CDN or not at all.
import { copyFileSync, mkdirSync } from "node:fs";

mkdirSync("public/vendor", { recursive: true });
for (const file of [
  "maplibre-gl/dist/maplibre-gl-worker.mjs",
  "@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm",
])
  copyFileSync(`node_modules/${file}`, `public/vendor/${file.split("/").at(-1)}`);
