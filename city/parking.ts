import { Hono } from "hono";
import { decode } from "js-base64";
import sharp from "sharp";
import { postcard } from "../artwork/drawings/postcard";
import { streets } from "./data/bus-network";
import { awayFrom, type ParkingPlace, parkingPlaces, sentPlace, sentSpace } from "./data/parking-places";
import { fromDegrees, toDegrees } from "./morvik";
import { distance, type Point } from "./morvik/geometry";
import { encodePolyline } from "./polyline";

const wayBetween = (from: Point, to: Point) => [from, ...streets().between(from, to), to];

/** Places for disabled drivers, with a sensor in each space, and the way there by car. */
export class Parking {
  private all?: ParkingPlace[];
  /** The places that have changed, in order. A key tells how many of these changes the app already has. */
  private readonly changed: ParkingPlace[] = [];
  private target?: ParkingPlace;
  /** Some places change with each request. */
  isBusy = true;

  get places() {
    this.all ??= parkingPlaces();
    return this.all;
  }

  /** Fills or empties all spaces of a place. */
  fill(place: ParkingPlace | undefined, isFree = false) {
    if (!place) return;
    for (const space of place.spaces) space.isFree = isFree;
    this.changed.push(place);
  }

  /** Takes the place that the user is driving to. */
  fillTarget = () => this.fill(this.target);

  private letTrafficPass() {
    const place = this.places[Math.floor(Math.random() * this.places.length)];
    const space = place?.spaces[0];
    if (!this.isBusy || !place || !space || place === this.target) return;
    space.isFree = !space.isFree;
    this.changed.push(place);
  }

  routes() {
    const api = new Hono();
    api.get("/transport/parkings/initial", (c) => {
      const { origin } = new URL(c.req.url);
      return c.json({
        key: this.changed.length,
        thingsboard: {
          parkings: this.places.map((place) => sentPlace(place, origin)),
          unified: { city: "Morvik" },
        },
      });
    });
    api.get("/transport/parkings/update", (c) => {
      const known = Number(c.req.query("key"));
      if (!(known <= this.changed.length)) return c.json({ message: "Nieznany klucz" });
      this.letTrafficPass();
      const news = [...new Set(this.changed.slice(known))];
      return c.json({
        key: this.changed.length,
        thingsboard: news.map(({ id, spaces }) => ({
          id,
          free: spaces.filter(({ isFree }) => isFree).length,
          parkings: spaces.map(sentSpace),
        })),
      });
    });
    api.post("/transport/cars/planner", async (c, next) => {
      const { params = "" } = (await c.req.parseBody()) as { params?: string };
      const query = new URLSearchParams(decode(params));
      if (!query.has("taxi")) return next();
      const [from = [], to = []] = ["fromPlace", "toPlace"].map((end) =>
        (query.get(end) ?? "").split(",").map(Number),
      );
      this.target = [...this.places].sort((a, b) => awayFrom(a, to) - awayFrom(b, to))[0];
      const [start, end] = [from, to].map(([latitude = 0, longitude = 0]) =>
        fromDegrees(latitude, longitude),
      );
      if (!start || !end) return c.json({});
      const way = wayBetween(start, end);
      const metres = way.reduce((sum, at, i) => sum + distance(way[i - 1] ?? at, at), 0);
      const points = encodePolyline(way.map(toDegrees));
      return c.json({
        itineraries: [{ legs: [{ mode: "CAR", distance: metres, legGeometry: { points } }] }],
      });
    });
    api.post("/transport/buses/log_planner", (c) => c.json({}));
    return api;
  }

  /** A panorama of the street, twice as wide as high. */
  webSite() {
    const site = new Hono();
    site.get("/www/street-view/:file{\\d+\\.png}", async (c) => {
      const drawing = postcard("car", Number.parseInt(c.req.param("file"), 10));
      const png = await sharp(Buffer.from(drawing)).resize(1600, 800, { fit: "fill" }).png().toBuffer();
      return c.body(new Uint8Array(png), 200, { "Content-Type": "image/png" });
    });
    return site;
  }
}
