import { type Context, Hono } from "hono";
import { DateTime } from "luxon";
import sharp from "sharp";
import { isInGeoJSONLayer } from "@/trees/planting-areas";
import { plantingAreas } from "@/trees/planting-layer";
import type { Proposal } from "@/trees/proposal";
import { svg } from "../artwork/drawings/kit";
import { morvik, toDegrees } from "./morvik";
import { type People, refusal } from "./people";
import { picture } from "./pictures";
import type { Loose } from "./sent";

const PROPOSALS = 2400;
const MOST_PICTURES = 6;
/** How many proposals a pupil may make in a year. */
const MOST = 50;

interface Tree extends Loose<Proposal, "lat" | "lng" | "is_voted_by_me"> {
  id: number;
  lat: number | string;
  lng: number | string;
  author: number;
  votes: number;
  thumbs: string[];
}

const reasons = [
  "Latem na przystanku nie ma skrawka cienia.",
  "Rosło tu drzewo, złamała je wichura. Został sam pień.",
  "Droga do szkoły byłaby przyjemniejsza z lipami.",
  "Na placu zabaw zjeżdżalnia parzy od słońca.",
  "Tu zawsze stoi woda po deszczu, a drzewo by ją wypiło.",
];

/** Pupils' proposals for trees, and the votes for them. */
export class Trees {
  private kept?: Tree[];
  /** The votes of each person, by the number of the tree. */
  private readonly voters = new Set<string>();

  constructor(
    private readonly people: People,
    /** Photos on the city's web site, by their path. */
    private readonly uploads: Map<string, Buffer>,
  ) {}

  /** Created on first use, since most tests don't need them. */
  get all(): Tree[] {
    this.kept ??= this.draw();
    return this.kept;
  }

  private draw(): Tree[] {
    const houses = morvik().houses.filter(({ street }) => street);
    const pupils = this.people.residents.filter(({ person }) => Number(person.is_student_librus) > 0);
    return Array.from({ length: PROPOSALS }, (_, number) => {
      const house = houses[(number * 7919) % houses.length] as (typeof houses)[0];
      const { latitude, longitude } = toDegrees(house.at);
      const owner = pupils[number % 400];
      return {
        id: number + 1,
        author: owner?.person.person_id ?? 0,
        // The service sends them sometimes as numbers, sometimes as texts.
        lat: number % 2 ? latitude : String(latitude),
        lng: number % 2 ? longitude : String(longitude),
        date: DateTime.now()
          .minus({ days: number % 300 })
          .toFormat("dd.MM.yyyy 12:00"),
        votes: (number * 31) % 47,
        address: `${house.street} ${house.number}`,
        text: `<p>${reasons[number % reasons.length]}</p>`,
        thumbs: number % 3 ? [picture("tree", number % 6)] : [],
      };
    });
  }

  routes() {
    const api = new Hono();
    api.get("/plants/can", (c) => {
      const { person } = this.people.of(c);
      const isPupil = Number(person.is_student_librus) > 0;
      return c.json({
        info: { success: isPupil ? 1 : 0, plants_left: String(this.leftFor(person.person_id)) },
      });
    });
    api.get("/plants/list", (c) => {
      const { map, page = "0", limit = "4" } = c.req.query();
      if (map) return c.json({ plants: this.all.map(({ id, lat, lng }) => ({ id, lat, lng })) });
      const author = this.people.of(c).person.person_id;
      const own = this.all.filter((tree) => tree.author === author).reverse();
      const from = Number(page) * Number(limit);
      return c.json({
        plants: own.slice(from, from + Number(limit)).map((tree) => this.inFull(tree, author)),
      });
    });
    api.get("/plants/:id", (c) => {
      const reader = c.req.header("Authorization") ? this.people.of(c).person.person_id : undefined;
      const tree = this.all.find(({ id }) => id === Number(c.req.param("id")));
      return c.json(tree ? { plant: this.inFull(tree, reader) } : {});
    });
    api.post("/plants/vote/:id", (c) => {
      const voter = this.people.of(c).person.person_id;
      const tree = this.all.find(({ id }) => id === Number(c.req.param("id")));
      if (!tree) return refusal(c, "Plant not found");
      if (tree.author === voter || this.voters.has(`${voter} ${tree.id}`))
        return refusal(c, "You can't vote for this tree.");
      this.voters.add(`${voter} ${tree.id}`);
      tree.votes += 1;
      return c.json({ info: { success: 1 } });
    });
    api.post("/plants/make", (c) => this.make(c));
    api.post("/plants/add_picture/:id", async (c) => {
      const author = this.people.of(c).person.person_id;
      const tree = this.all.find((one) => one.id === Number(c.req.param("id")) && one.author === author);
      const { picture1 } = (await c.req.parseBody()) as Record<string, string>;
      if (!tree || !picture1) throw new Error("A picture of no tree");
      if (tree.thumbs.length >= MOST_PICTURES)
        return c.json({ info: { status: -1, error: "Za dużo zdjęć" } });
      this.keepPicture(tree, picture1);
      return c.json({ info: { status: 0 } });
    });
    return api;
  }

  private async make(c: Context) {
    const { person } = this.people.of(c);
    const { description, lat, lng, address, picture1 } = (await c.req.parseBody()) as Record<string, string>;
    const refused = (error: string) => c.json({ info: { status: -1, error } });
    if (this.leftFor(person.person_id) <= 0) return refused("Wykorzystano limit propozycji.");
    if (!description || !address) throw new Error("A tree without a place or a reason");
    if (!isInGeoJSONLayer({ latitude: Number(lat), longitude: Number(lng) }))
      return refused("To miejsce leży poza strefą nasadzeń.");
    const tree: Tree = {
      id: this.all.length + 1,
      author: person.person_id,
      lat: Number(lat),
      lng: Number(lng),
      date: DateTime.now().toFormat("dd.MM.yyyy HH:mm"),
      votes: 0,
      address,
      text: description,
      thumbs: [],
    };
    if (picture1) this.keepPicture(tree, picture1);
    this.all.push(tree);
    return c.json({ info: { status: 0, id: tree.id } });
  }

  private keepPicture(tree: Tree, photo: string) {
    const path = `/storage/reports/tree-${tree.id}-${tree.thumbs.length}.jpg`;
    this.uploads.set(path, Buffer.from(photo, "base64"));
    tree.thumbs.push(path);
  }

  private leftFor(author: number) {
    return MOST - this.all.filter((tree) => tree.author === author).length;
  }

  private inFull({ author, votes, ...tree }: Tree, reader?: number) {
    return {
      ...tree,
      total_votes: votes,
      is_mine: author === reader,
      is_voted_by_me: this.voters.has(`${reader} ${tree.id}`) ? "1" : "0",
    };
  }
}

const TILE = 512;

/** The planting areas as map tiles. */
export function plantingTiles() {
  const site = new Hono();
  site.get("/www/storage/trees-v230130/:z/:x/:file", async (c) => {
    const { z, x, file } = c.req.param();
    const size = TILE * 2 ** Number(z);
    const at = ([longitude, latitude]: [number, number]) => {
      const sine = Math.sin((latitude * Math.PI) / 180);
      const east = (longitude / 360 + 0.5) * size - TILE * Number(x);
      const south = (0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)) * size;
      return `${(east).toFixed(1)} ${(south - TILE * Number.parseInt(file, 10)).toFixed(1)}`;
    };
    const outline = plantingAreas.features
      .flatMap(({ geometry }) => geometry.coordinates)
      .map((ring) => `M${ring.map(at).join("L")}Z`)
      .join("");
    const drawing = svg(
      TILE,
      TILE,
      `<path fill-rule="evenodd" fill="#2f8463" fill-opacity=".22" stroke="#2f8463" stroke-width="3" d="${outline}"/>`,
    );
    return c.body(new Uint8Array(await sharp(Buffer.from(drawing)).png().toBuffer()), 200, {
      "Content-Type": "image/png",
    });
  });
  return site;
}
