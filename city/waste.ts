import { type Context, Hono } from "hono";
import { DateTime } from "luxon";
import { aboutPoints, collectionPoints } from "./data/collection-points";
import { wasteItems } from "./data/waste-items";
import { wasteTypes } from "./data/waste-types";
import { districts, morvik } from "./morvik";
import { findPlaces } from "./morvik/addresses";
import { type People, refusal } from "./people";
import { plain } from "./plain";

const buildingTypes = [
  { id: 1, name: "jednorodzinna" },
  { id: 2, name: "wielorodzinna" },
];

/**
 * The kinds of waste in the order of their collection, the days between two collections, and the houses where it
 * starts.
 */
const rounds = [
  { id: 2, name: "Szkło", img: "glass", every: 28 },
  { id: 4, name: "Papier", img: "paper", every: 14 },
  { id: 7, name: "Popiół", img: "ash", every: 28 },
  { id: 3, name: "Metale i tworzywa sztuczne", img: "plastic", every: 14 },
  { id: 6, name: "Zielone", img: "green", every: 7 },
];

const MONTHS_AHEAD = 3;
const OUT_OF_SERVICE = "Podany adres nie jest obsługiwany w systemie";

/** The names of streets as people say them, without "Ulica". */
const streetOf = (name = "") => name.replace(/^Ulica /, "");

/** The streets that have the typed word. */
export function streetsLike(typed = "") {
  const wanted = plain(typed.trim().replace(/^(ulica|ul\.?) /i, ""));
  const names = new Set(morvik().houses.map(({ street }) => streetOf(street)));
  return [...names]
    .filter((name) => name && plain(name).includes(wanted))
    .sort((a, b) => a.localeCompare(b, "pl"));
}

interface Subscriber {
  id: number;
  email: string;
  phone: string;
  schedule_type_id: number;
}

/** The waste service: sorting, schedule and reminders. */
export class Waste {
  subscribers: Subscriber[] = [];
  /** The addresses stored with the accounts. */
  private readonly homes = new Map<string, { area?: number; buildingType?: number }>();

  constructor(private readonly people: People) {}

  routes() {
    const api = new Hono();
    api.get("/wastes/types", (c) => c.json({ data: wasteTypes }));
    api.get("/wastes/search", (c) => {
      const [page, size] = [Number(c.req.query("page") ?? 1), Number(c.req.query("per_page") ?? 15)];
      const wanted = plain(c.req.query("query") ?? "").split(/\s+/);
      const found = wasteItems.filter(({ name }) => wanted.every((word) => plain(name).includes(word)));
      return c.json({ data: found.slice((page - 1) * size, page * size), current_page: page });
    });
    api.get("/wastes/pszok", (c) => {
      const locations = collectionPoints.map((point) => {
        const [place] = findPlaces(point.address, 1);
        return { ...point, coords: place ? [place.latitude.toFixed(6), place.longitude.toFixed(6)] : null };
      });
      return c.json({ pszok: { ...aboutPoints, locations } });
    });
    api.get("/wastes/clothes-qr", (c) => c.json({ tag: `UBRANIOMAT-${Date.now()}` }));
    api.post("/wastes/contact", async (c) => {
      const { name, email = "", text = "" } = (await c.req.parseBody()) as Record<string, string>;
      if (!name || !/^\S+@\S+\.\S+$/.test(email) || text.length < 10)
        throw new Error("A letter that can't be answered");
      return c.body("");
    });
    this.addReminders(api);
    this.addSchedule(api);
    return api;
  }

  private addReminders(api: Hono) {
    api.get("/wastes/subscribers/building-types", (c) => c.json(buildingTypes));
    api.get("/wastes/subscribers/schedule-types", (c) =>
      c.json(rounds.map(({ id, name, img }) => ({ id, name, img: `img/${img}.png` }))),
    );
    api.get("/wastes/subscribers/streets", (c) => c.json(streetsLike(c.req.query("street_name"))));
    api.post("/wastes/subscribers/subscribe-by-address", async (c) => {
      const fields = (await c.req.parseBody()) as Record<string, string>;
      const { street, building_number, email = "", phone = "" } = fields;
      const types = Object.keys(fields).filter((name) => name.startsWith("schedule_type_id["));
      if (!buildingTypes.some(({ id }) => String(id) === fields.building_type_id) || !types.length)
        throw new Error("A reminder of nothing");
      const isServed = morvik().houses.some(
        (house) =>
          streetOf(house.street) === street && house.number === Number.parseInt(building_number ?? "", 10),
      );
      if (!isServed) return refusal(c, [OUT_OF_SERVICE]);
      if (this.subscribers.some((one) => one.email === email && one.phone === phone))
        return c.json({ subscribers: [], email: ["Te dane są już zapisane."] });
      const subscribers = types.map((name, index) => ({
        id: this.subscribers.length + index + 1,
        email,
        phone,
        schedule_type_id: Number(fields[name]),
      }));
      this.subscribers.push(...subscribers);
      return c.json({ subscribers });
    });
    api.post("/wastes/subscribers/unsubscribe", async (c) => {
      const { email, phone } = (await c.req.parseBody()) as Record<string, string>;
      const isMeant = (one: Subscriber) => (email && one.email === email) || (phone && one.phone === phone);
      const subscribers = this.subscribers.filter(isMeant);
      this.subscribers = this.subscribers.filter((one) => !isMeant(one));
      return c.json({ subscribers });
    });
  }

  private addSchedule(api: Hono) {
    const areas = districts.map(({ id, name }) => ({ id, name }));
    const homeOf = (c: Context) => {
      const { email } = this.people.of(c);
      const home = this.homes.get(email) ?? {};
      this.homes.set(email, home);
      return home;
    };
    const named = <Entry extends { id: number }>(entries: readonly Entry[], id?: number) =>
      entries.find((entry) => entry.id === id) ?? null;

    api.get("/wastes/areas", (c) => c.json({ data: areas }));
    api.get("/wastes/schedule/types", (c) => c.json({ data: rounds.map(({ id, name }) => ({ id, name })) }));
    api.get("/wastes/schedule/building-types", (c) => c.json({ data: buildingTypes }));
    api.get("/wastes/area", (c) => c.json({ area: named(areas, homeOf(c).area) }));
    api.post("/wastes/area", async (c) => {
      const home = homeOf(c);
      home.area = Number((await c.req.parseBody()).area_id);
      return c.json({ area: named(areas, home.area) });
    });
    api.get("/wastes/building-type", (c) =>
      c.json({ building_type: named(buildingTypes, homeOf(c).buildingType) }),
    );
    api.post("/wastes/building-type", async (c) => {
      const home = homeOf(c);
      home.buildingType = Number((await c.req.parseBody()).building_type_id);
      return c.json({ building_type: named(buildingTypes, home.buildingType) });
    });
    api.get("/wastes/schedule", (c) => {
      const area = Number(c.req.query("area_id") ?? 1);
      const today = DateTime.now().startOf("day");
      const days = Math.round(today.plus({ months: MONTHS_AHEAD }).diff(today, "days").days);
      const data = Array.from({ length: days }, (_, day) => today.plus({ days: day })).flatMap((date) =>
        buildingTypes.flatMap((building) =>
          rounds
            .filter(({ id, every }) => (date.ordinal + area + id + building.id) % every === 0)
            .map(({ id }) => ({
              date_of_collect: date.toISODate(),
              type_id: id,
              building_type_id: building.id,
            })),
        ),
      );
      return c.json({ data });
    });
  }

  /** The web pages that the app links to. */
  webSite() {
    const site = new Hono();
    const pages = {
      "/www/harmonogram-odpadow": "Harmonogram odbioru odpadów",
      "/www/klauzula-odpady.pdf": "Klauzula informacyjna",
      "/www/tekstylia": "#MorvikOddajeUbrania",
      "/www/zwiazek-odpadowy/*": "Formularz bezpłatnego odbioru dużych elektroodpadów",
    };
    for (const [path, title] of Object.entries(pages))
      site.get(path, (c) => c.html(`<!doctype html><title>${title}</title><h1>${title}</h1>`));
    return site;
  }
}
