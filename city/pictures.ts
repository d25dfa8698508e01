import "../artwork/typeface";
import { existsSync } from "node:fs";
import { serveStatic } from "@hono/node-server/serve-static";
import { type Context, Hono } from "hono";
import sharp from "sharp";
import { banners } from "../artwork/drawings/banners";
import { type Landscape, landscape } from "../artwork/drawings/landscape";
import { postcard } from "../artwork/drawings/postcard";

/**
 * The path of a picture on the city's web site, for a record that has one. `sign` is an icon of the artwork's
 * family that says what the picture is of; another number gives another light.
 */
export const picture = (sign: string, number = 0) => `/storage/pictures/${sign}/${number}.png`;

const widths: Record<string, number> = { 1: 480, 2: 750, 3: 1080 };

const seasons: Record<string, Landscape["season"]> = {
  WIOSNA: "spring",
  LATO: "summer",
  JESIEN: "autumn",
  ZIMA: "winter",
};

const sights: Record<string, keyof Landscape> = {
  czesciowe: "clouds",
  duze: "clouds2",
  deszcz: "rain",
  ulewa: "rain2",
  mgla: "mist",
  burza: "storm",
  wietrznie: "wind",
  huragan: "wind2",
};

/** The name of a landscape describes it, such as "8_NOC_LATO_burza_deszcz.png". */
function landscapeNamed(file: string) {
  const words = file.replace(/\.png$/, "").split("_");
  const season = words.map((word) => seasons[word]).find(Boolean);
  const weather = words.flatMap((word) => (sights[word] ? [[sights[word], true]] : []));
  return season && landscape({ season, day: !words.includes("NOC"), ...Object.fromEntries(weather) });
}

function drawingAt(path: string) {
  const [, banner = ""] = /^\/storage\/banners\/([a-z]+)\.png$/.exec(path) ?? [];
  if (Object.hasOwn(banners, banner)) return banners[banner]?.();
  const [, sign = "", number = ""] = /^\/storage\/pictures\/([a-z-]+)\/(\d{1,6})\.png$/.exec(path) ?? [];
  const known = existsSync(`node_modules/@phosphor-icons/core/assets/duotone/${sign}-duotone.svg`);
  return known ? postcard(sign, Number(number)) : undefined;
}

const drawn = new Map<string, Promise<Buffer>>();

/** Fits a whole picture into the requested size, on a background made from the picture. */
async function onBlurredGround(drawing: string | Buffer, width: number, height: number) {
  const picture = Buffer.from(drawing);
  const whole = await sharp(picture).resize({ width, height, fit: "inside" }).toBuffer();
  const ground = await sharp(picture).resize({ width, height }).blur(20).toBuffer();
  return sharp(ground)
    .composite([{ input: whole }])
    .jpeg()
    .toBuffer();
}

async function send(c: Context, drawing: string | Buffer | undefined, width: number) {
  if (!drawing) return c.notFound();
  const [blurWidth, blurHeight] = [Number(c.req.query("blurWidth")), Number(c.req.query("blurHeight"))];
  if (blurWidth && blurHeight) {
    const { pathname, search } = new URL(c.req.url);
    const sent = drawn.get(pathname + search) ?? onBlurredGround(drawing, blurWidth, blurHeight);
    drawn.set(pathname + search, sent);
    return c.body(new Uint8Array(await sent), 200, {
      "Content-Type": "image/jpeg",
      "Cache-Control": "max-age=86400",
    });
  }
  if (drawing instanceof Buffer) {
    const photo = await sharp(drawing).resize({ width, withoutEnlargement: true }).jpeg().toBuffer();
    return c.body(new Uint8Array(photo), 200, { "Content-Type": "image/jpeg" });
  }
  const png =
    drawn.get(c.req.path) ?? sharp(Buffer.from(drawing)).resize({ width }).png({ palette: true }).toBuffer();
  drawn.set(c.req.path, png);
  return c.body(new Uint8Array(await png), 200, {
    "Content-Type": "image/png",
    "Cache-Control": "max-age=86400",
  });
}

/**
 * The city's pictures, on its web site and through the server that scales them down. They are drawn on request, or come
 * from `uploads`, the residents' photos by path.
 */
export function pictures(uploads: ReadonlyMap<string, Buffer> = new Map()) {
  const app = new Hono();
  const at = (path: string) => uploads.get(path) ?? drawingAt(path);

  for (const folder of ["pictures", "banners", "reports"])
    app.get(`/www/storage/${folder}/*`, (c) => send(c, at(c.req.path.slice("/www".length)), 1024));

  app.get("/api/contents/image/:quality/:address", (c) => {
    const address = decodeURI(Buffer.from(c.req.param("address"), "base64").toString());
    const path = URL.canParse(address) ? new URL(address).pathname.replace(/^\/www/, "") : address;
    return send(c, at(path), widths[c.req.param("quality")] ?? 750);
  });

  app.get("/www/storage/films/*", serveStatic({ path: "city/data/film.webm" }));

  // The video site's picture of each of its videos.
  app.get("/stills/vi/:video/0.jpg", (c) =>
    send(c, postcard("film-slate", c.req.param("video").length), 480),
  );

  app.get("/api/weather-fs/:season/:file", (c) => send(c, landscapeNamed(c.req.param("file")), 720));

  // A bathing site's picture has the name of what it shows.
  app.get("/api/weather/poolpic/:file", (c) =>
    send(c, postcard(c.req.param("file").replace(/\.jpg$/, ""), 0), 1024),
  );

  return app;
}
