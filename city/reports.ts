import { type Context, Hono } from "hono";
import { DateTime } from "luxon";
import { pastReports, type Report } from "./data/past-reports";
import { BULKY_WASTE, categories } from "./data/reports";
import { districtAt, fromDegrees } from "./morvik";
import { inside } from "./morvik/geometry";
import { limits } from "./morvik/plan";
import { type People, refusal } from "./people";
import { plain } from "./plain";

const PAGE = 20;
const MOST_A_DAY = 5;
const MOST_PHOTOS = 6;

/** A report that isn't complete yet. */
interface Draft extends Report {
  photos: Buffer[];
}

/** Residents' reports. */
export class Reports {
  private kept?: Report[];
  /** Reports begun today, complete or not. */
  readonly drafts = new Map<number, Draft>();
  private lastId = 0;

  constructor(
    private readonly people: People,
    /** Photos on the city's web site, by their path. */
    private readonly uploads: Map<string, Buffer>,
  ) {}

  /** The oldest first. Created on first use, since most tests don't need them. */
  get all(): Report[] {
    if (!this.kept) {
      this.kept = pastReports();
      this.lastId = this.kept.at(-1)?.id ?? 0;
      // Gives the test accounts some reports of their own.
      const residents = this.people.residents.filter(({ person }) => person.person_id > 0);
      for (const [i, { person }] of residents.entries())
        for (const report of this.kept.filter(({ id }) => id % 500 === 7 * i))
          report.author = person.person_id;
    }
    return this.kept;
  }

  routes() {
    const api = new Hono();
    api.get("/fillings/subcategories", (c) =>
      c.json(
        categories.flatMap(({ id, kinds }) =>
          kinds.map((kind) => ({ id: kind.id, parent: id, title: kind.title })),
        ),
      ),
    );
    api.get("/fillings/list", (c) => {
      const found = this.find(c);
      const page =
        c.req.query("map") === "1"
          ? found
          : found.slice(PAGE * numberIn(c, "page"), PAGE * (numberIn(c, "page") + 1));
      return c.json({ fillings: page.map(briefly) });
    });
    api.get("/fillings/get", (c) => {
      const report = this.all.find(({ id }) => id === numberIn(c, "id"));
      return c.json(report ? { filling: inFull(report, this.reader(c)) } : {});
    });
    api.get("/fillings/delete", (c) => {
      const author = this.people.of(c).person.person_id;
      const index = this.all.findIndex(
        (report) => report.id === numberIn(c, "id") && report.author === author,
      );
      if (index < 0) return refusal(c, "Brak uprawnień.");
      this.all.splice(index, 1);
      return c.json({ success: 1 });
    });
    api.get("/fillings/left_to_submit", (c) =>
      c.json({ left_to_submit: this.leftFor(this.people.of(c).person.person_id) }),
    );
    api.post("/fillings/dopreadd", (c) => this.begin(c));
    api.post("/fillings/addpictures", (c) => this.addPhoto(c));
    api.post("/fillings/completewithpictures", (c) => this.complete(c));
    return api;
  }

  /** The person behind the request, if signed in: some replies then hold more. */
  private reader(c: Context): number | undefined {
    return c.req.header("Authorization") ? this.people.of(c).person.person_id : undefined;
  }

  private find(c: Context): Report[] {
    const { my, category, date_from: from, date_to: to, query = "", district } = c.req.query();
    const author = my === "1" ? this.people.of(c).person.person_id : undefined;
    const words = plain(query).split(/\s+/).filter(Boolean);
    const found = this.all.filter((report) => {
      const day = report.sent.toISODate() ?? "";
      return (
        (author === undefined || report.author === author) &&
        (!category || report.categoryId === category) &&
        (!district || report.district === Number(district)) &&
        (!from || day >= from) &&
        (!to || day <= to) &&
        (words.length === 0 || matches(report, words))
      );
    });
    const order = orders[c.req.query("filterType") ?? "date"] ?? orders.date;
    const direction = c.req.query("filterOrder") === "ASC" ? 1 : -1;
    return found.sort((a, b) => direction * (order?.(a, b) || a.id - b.id));
  }

  private leftFor(author: number) {
    const today = DateTime.now().startOf("day");
    return MOST_A_DAY - this.all.filter((report) => report.author === author && report.sent >= today).length;
  }

  private async begin(c: Context) {
    const author = this.people.of(c).person.person_id;
    const fields = (await c.req.parseBody()) as Record<string, string>;
    const [lat, lng] = [Number.parseFloat(fields.lat ?? ""), Number.parseFloat(fields.lng ?? "")];
    const category = categories.find(({ id }) => id === fields.category_id);
    const kind = category?.kinds.find(({ id }) => String(id) === fields.rodzaj_id);
    const refused = (error: string) => c.json({ info: { error } });
    if (!category || !kind || kind.id === BULKY_WASTE) return refused("Nieprawidłowa kategoria.");
    if (!fields.address) return refused("Adres nie może być pusty");
    if (!(Number.isFinite(lat) && Number.isFinite(lng)) || !inside(fromDegrees(lat, lng), limits))
      return refused("Wskazane miejsce leży poza miastem.");
    if (this.leftFor(author) <= 0) return refused("Osiągnięto dzienny limit zgłoszeń.");
    this.lastId += 1;
    const id = this.lastId;
    this.drafts.set(id, {
      id,
      author,
      sent: DateTime.now(),
      status: "oczekujące",
      text: "",
      comment: "",
      address: fields.address,
      district: districtAt(fromDegrees(lat, lng)).id,
      lat,
      lng,
      thumbs: [],
      categoryId: category.id,
      kindId: kind.id,
      photos: [],
    });
    return c.json({ info: { id } });
  }

  private async addPhoto(c: Context) {
    const fields = (await c.req.parseBody()) as Record<string, string>;
    const draft = this.draftOf(c, fields.id);
    const [name = "", photo = ""] =
      Object.entries(fields).find(([field]) => /^picture\d+$/.test(field)) ?? [];
    const number = Number(name.slice("picture".length));
    const picture = Buffer.from(photo, "base64");
    if (!draft) return refusal(c, "Nie udało się znaleźć Zgłoszenia");
    if (number < 1 || number > MOST_PHOTOS) return refusal(c, "Nie możesz dodać więcej zdjęć.");
    if (number > draft.photos.length + 1) return refusal(c, "Brakuje wcześniejszego zdjęcia.");
    if (picture.readUInt16BE(0) !== 0xffd8) return refusal(c, "Nieprawidłowy format zdjęcia.");
    // Sending the first photo again replaces all of them.
    draft.photos.splice(number - 1, MOST_PHOTOS, picture);
    return c.json({ info: { added: number } });
  }

  private async complete(c: Context) {
    const fields = (await c.req.parseBody()) as Record<string, string>;
    const draft = this.draftOf(c, fields.id);
    if (!draft) return refusal(c, "Nie udało się znaleźć Zgłoszenia");
    if (!fields.text) return refusal(c, "Opis nie może być pusty");
    if (draft.photos.length === 0) return refusal(c, "Zgłoszenie musi mieć przynajmniej jedno zdjęcie.");
    const { photos, ...report } = draft;
    const thumbs = photos.map((photo, i) => {
      const path = `/storage/reports/${report.id}/${i + 1}.jpg`;
      this.uploads.set(path, photo);
      return path;
    });
    // If the answer was lost, the app sends the report again; it still counts as one.
    const before = this.all.findIndex(({ id }) => id === report.id);
    const complete = { ...report, text: fields.text, thumbs, sent: DateTime.now() };
    this.all.splice(before < 0 ? this.all.length : before, 1, complete);
    return c.json({ info: { left_to_submit: this.leftFor(report.author) } });
  }

  private draftOf(c: Context, id = "") {
    const draft = this.drafts.get(Number(id));
    return draft?.author === this.people.of(c).person.person_id ? draft : undefined;
  }
}

const numberIn = (c: Context, name: string) => Number.parseInt(c.req.query(name) ?? "0", 10) || 0;

const titles = new Map(
  categories.flatMap(({ id, title, institution, kinds }) =>
    kinds.map((kind) => [kind.id, { category: id, parent: title, title: kind.title, institution }]),
  ),
);

const orders: Record<string, (a: Report, b: Report) => number> = {
  date: (a, b) => a.sent.toMillis() - b.sent.toMillis(),
  type: (a, b) => Number(a.categoryId) - Number(b.categoryId) || a.kindId - b.kindId,
  status: (a, b) => a.status.localeCompare(b.status, "pl"),
};

function matches(report: Report, words: readonly string[]) {
  const text = plain(`${report.id} ${report.text} ${report.address} ${titles.get(report.kindId)?.title}`);
  return words.every((word) => text.includes(word));
}

const briefly = ({ id, sent, status, address, categoryId, kindId, lat, lng }: Report) => ({
  id,
  date: sent.toFormat("dd.MM.yyyy HH:mm"),
  status,
  local_address: address,
  category_id: Number(categoryId),
  category_parent: titles.get(kindId)?.parent,
  category: titles.get(kindId)?.title,
  lat: lat.toFixed(6),
  lng: lng.toFixed(6),
});

const inFull = (report: Report, reader: number | undefined) => ({
  ...briefly(report),
  text: report.text,
  comment: report.comment,
  address: report.address,
  thumbs: report.thumbs,
  is_mine: report.author === reader,
  user_id: report.author,
  institution: titles.get(report.kindId)?.institution,
});
