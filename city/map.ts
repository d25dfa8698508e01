import { Hono } from "hono";
import { addressAt, findPlaces } from "./morvik/addresses";
import { looks, mapStyle } from "./morvik/style";
import { tile } from "./morvik/tiles";

const isLook = (name: string): name is keyof typeof looks => Object.hasOwn(looks, name);

/** The map's style and tiles, and the geocoder with the answers that Nominatim gives. */
export function map() {
  const app = new Hono();

  app.get("/www/directions", (c) => c.text(`Do: ${c.req.query("daddr")}`));

  app.get("/tiles/style.json", (c) => {
    const look = c.req.query("look") ?? "day";
    return isLook(look) ? c.json(mapStyle(look, new URL(c.req.url).origin)) : c.notFound();
  });

  app.get("/tiles/:zoom{\\d+}/:x{\\d+}/:y{\\d+\\.pbf}", (c) => {
    const [zoom, x, y] = [c.req.param("zoom"), c.req.param("x"), c.req.param("y")].map((n) =>
      Number.parseInt(n, 10),
    );
    return c.body(new Uint8Array(tile(zoom ?? 0, x ?? 0, y ?? 0)), 200, {
      "Content-Type": "application/x-protobuf",
      "Cache-Control": "max-age=3600",
    });
  });

  app.get("/nominatim/search.php", (c) =>
    c.json(
      findPlaces(c.req.query("q") ?? "").map(({ latitude, longitude, address }) => ({
        lat: latitude.toFixed(7),
        lon: longitude.toFixed(7),
        display_name: address,
      })),
    ),
  );

  app.get("/nominatim/reverse.php", (c) => {
    const [lat, lon] = [Number(c.req.query("lat")), Number(c.req.query("lon"))];
    const address = Number.isFinite(lat) && Number.isFinite(lon) ? addressAt(lat, lon) : undefined;
    return c.json(address ? { display_name: address } : { error: "Unable to geocode" });
  });

  return app;
}
