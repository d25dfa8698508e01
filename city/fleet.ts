import { Hono } from "hono";
import { compress } from "hono/compress";
import { keys } from "@/common/keys";
import { buildFleet, type Rentable, type Source, somewhere, stocked } from "./data/fleet";
import { fromDegrees } from "./morvik";
import { distance, type Point } from "./morvik/geometry";

type Delta = Partial<Rentable> & { providerVehicleId: string; delete?: 1 };

const sources: readonly Source[] = [
  "zeved",
  "tier",
  "blinkee",
  "mevo",
  "mevo_stations",
  "quick",
  "mobility4",
];
/** How many vehicles of each operator have moved by the next request. */
const RESTLESS = 6;

let built: ReturnType<typeof buildFleet> | undefined;

/** Bikes, scooters and cars to rent. Some of them move between two requests. */
export class Fleet {
  private all?: ReturnType<typeof buildFleet>;
  /** All changes since the start, in order. A key tells how many of them the app already has. */
  private readonly changes: { source: Source; delta: Delta }[] = [];
  private updates = 0;

  get sources() {
    built ??= buildFleet();
    this.all ??= structuredClone(built);
    return this.all;
  }

  routes() {
    const api = new Hono();
    api.use("/transport/cars/*", compress(), async (c, next) =>
      c.req.header("Authorization") === `Bearer ${keys.transportToken}`
        ? next()
        : c.json({ message: "Brak dostępu" }, 401),
    );
    api.get("/transport/cars/initial", (c) => {
      const feed = JSON.stringify({ key: this.key, ...this.sources });
      const { origin } = new URL(c.req.url);
      return c.body(feed.replaceAll('"/www/', `"${origin}/www/`), 200, {
        "Content-Type": "application/json",
      });
    });
    api.get("/transport/cars/update", (c) => {
      const [, known = ""] = /^v(\d+)$/.exec(c.req.query("key") ?? "") ?? [];
      if (!known || Number(known) > this.changes.length) return c.json({ message: "Nieznany klucz" });
      this.change();
      const news = this.changes.slice(Number(known));
      return c.json({
        key: this.key,
        ...Object.fromEntries(
          sources.map((name) => [
            name,
            news.filter(({ source }) => source === name).map(({ delta }) => delta),
          ]),
        ),
      });
    });
    return api;
  }

  /** The operators' apps in the store. */
  webSite() {
    const pages = new Hono();
    pages.get("/www/store", (c) => c.text(`Sklep z aplikacjami: ${c.req.query("id")}`));
    return pages;
  }

  /** The vehicle that is nearest on foot. */
  nearest(from: Point, fits: (vehicle: Rentable) => boolean): Rentable | undefined {
    const away = ({ latitude, longitude }: Rentable) => distance(fromDegrees(latitude, longitude), from);
    return sources
      .filter((name) => name !== "mevo_stations")
      .flatMap((name) => {
        const { vehicles, unified } = { unified: undefined, ...this.sources[name] };
        return vehicles.map((vehicle): Rentable => ({ ...vehicle, ...unified }));
      })
      .filter((vehicle) => fits(vehicle) && away(vehicle) < 1000)
      .sort((a, b) => away(a) - away(b))[0];
  }

  private get key() {
    return `v${this.changes.length}`;
  }

  private change() {
    for (const source of sources) {
      if (source === "mevo_stations") continue;
      const { vehicles } = this.sources[source];
      for (let i = 0; i < RESTLESS; i++) {
        const vehicle = vehicles[(this.updates * 31 + i * 17) % vehicles.length];
        if (!vehicle) continue;
        const power = Math.max(0, (vehicle.powerSourcePercentage ?? 0) - 9);
        this.tell(source, vehicle, {
          ...somewhere(),
          ...(vehicle.powerSourcePercentage !== undefined && { powerSourcePercentage: power }),
        });
      }
    }
    if (this.updates++ % 2 === 0) this.takeTheLast();
  }

  /** Rents out a scooter and the last bikes of a station. */
  private takeTheLast() {
    const [scooter] = this.sources.tier.vehicles.splice(0, 1);
    if (scooter)
      this.changes.push({
        source: "tier",
        delta: { providerVehicleId: scooter.providerVehicleId, delete: 1 },
      });
    const station = this.sources.mevo_stations.vehicles.find(({ cnt }) => cnt !== 0);
    if (station)
      this.tell("mevo_stations", station, stocked({ bycicle: 0, "bycicle-e": 0 }, Number(station.capacity)));
  }

  private tell(source: Source, vehicle: Rentable, changed: Partial<Rentable>) {
    Object.assign(vehicle, changed);
    const { providerVehicleId, providerId } = vehicle;
    this.changes.push({
      source,
      delta: { providerVehicleId, ...(source === "zeved" && { providerId }), ...changed },
    });
  }
}
