import { type Context, Hono, type Next } from "hono";
import { DateTime } from "luxon";
import type { Notice } from "@/community/notices/notice";

const YEAR = DateTime.now().year;

const byYear = (ids: readonly number[]) =>
  Object.fromEntries(
    ids.map((id, place) => [id, { name: String(YEAR - place), icon: 4, subcategories: {} }]),
  );

const categories = {
  "7481": { name: "Oferty pracy w urzędzie", icon: 3, subcategories: {} },
  "7485": { name: "Przetargi na nieruchomości", icon: 1, subcategories: byYear([7512, 7498, 7490]) },
  "7600": { name: "Warunki zabudowy", icon: 8 },
  "7601": { name: "Środowisko i wycinka drzew", icon: 11, subcategories: {} },
  "7602": { name: "Ogłoszenia sądu", icon: 7, subcategories: {} },
};

interface Kind {
  count: number;
  title: (number: number) => string;
  text: string;
  files: [name: string, title: string][];
}

const kinds: Record<string, Kind> = {
  "7481": {
    count: 24,
    title: (number) =>
      ["Inspektor ds. zieleni", "Księgowa lub księgowy", "Strażnik miejski"][number % 3] ?? "",
    text: '<p>Urząd Miasta Morvik ogłasza nabór na wolne stanowisko. <strong>Dokumenty</strong> można złożyć w kancelarii, ul. Targowa 7, albo przez <a href="https://www.morvik.example/nabor">stronę urzędu</a>.</p>',
    files: [
      ["nabór & wymagania #1.pdf", "Opis stanowiska"],
      ["oświadczenie.docx", "Oświadczenie kandydata"],
    ],
  },
  "7512": {
    count: 14,
    title: (number) => `Sprzedaż działki nr ${200 + number}, ul. Wrzosowa`,
    text: "<p>Przetarg ustny nieograniczony. Wadium wynosi 10% ceny wywoławczej.</p>",
    files: [["mapa.pdf", "Mapa działki"]],
  },
  "7498": {
    count: 2,
    title: (number) => `Dzierżawa garażu ${number}`,
    text: "<p>Umowa na trzy lata.</p>",
    files: [],
  },
  "7600": {
    count: 9,
    title: (number) => `Decyzja o warunkach zabudowy ${number}/${YEAR}`,
    text: "<p>Z aktami sprawy można zapoznać się w pokoju 214.</p>",
    files: [["decyzja.pdf", "Treść decyzji"]],
  },
  "7601": {
    count: 1,
    title: () => "Wycinka topoli przy ul. Morskiej",
    text: "<p>Drzewo zagraża przechodniom.</p>",
    files: [],
  },
};

/** All notices of a category, the newest first. */
function noticesOf(category: string): Notice[] {
  const kind = kinds[category];
  if (!kind) return [];
  const idOf = (place: number) => Number(category) * 100 + kind.count - place;
  const published = (place: number) => DateTime.now().minus({ days: 3 + 5 * place });
  return Array.from({ length: kind.count }, (_, place) => ({
    id: idOf(place),
    title: kind.title(kind.count - place),
    title_ua: place % 4 ? kind.title(kind.count - place) : undefined,
    content: kind.text,
    publication_date: published(place).toFormat("yyyy-MM-dd HH:mm:ss"),
    publication_date_to: place % 3 ? published(place).plus({ days: 30 }).toFormat("yyyy-MM-dd HH:mm:ss") : "",
    addInfo: place % 2 ? "" : "Szczegóły pod numerem 58 620 10 10.",
    attachments: kind.files.map(([name, title]) => ({
      name: `https://www.morvik.example/pliki/${name}`,
      title,
    })),
    author: "Alicja Wrona",
    update_date: published(place).plus({ days: 1 }).toFormat("yyyy-MM-dd HH:mm:ss"),
    next_id: place > 0 ? idOf(place - 1) : 0,
    prev_id: place < kind.count - 1 ? idOf(place + 1) : 0,
    changes_history: {
      summary: {
        responsible_person: "Marek Sowa",
        date_of_manufacture: published(place).minus({ days: 1 }).toUnixInteger(),
        published_date: published(place).toUnixInteger(),
      },
      last_change: { create_author: "Alicja Wrona" },
      changes: [
        {
          created_at: published(place).plus({ days: 1 }).toUnixInteger(),
          action: "Zmiana treści",
          author: "Alicja Wrona",
        },
        { created_at: published(place).toUnixInteger(), action: "Publikacja", author: "Marek Sowa" },
      ],
    },
  }));
}

const VIEWER = (name: string) => `<!doctype html><html lang="pl"><title>${name}</title>
  <body style="margin:2rem;font:20px sans-serif;background:#fff"><h1>${name}</h1><p>Dokument miasta Morvik</p></body></html>`;
const escaped = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** The city's notice board. Articles of the news come from the same addresses, and have other numbers. */
export function notices() {
  const api = new Hono();
  const all = () => Object.keys(kinds).flatMap(noticesOf);

  api.get("/api/contents/eto_categories", (c) => c.json({ eto_categories: { status: 0, categories } }));

  api.get("/api/contents/posts/category/:id", (c: Context, next: Next) => {
    const id = c.req.param("id") ?? "";
    const isOurs = id in kinds || id in categories || ["7490"].includes(id);
    if (!isOurs) return next();
    const [page, limit] = [Number(c.req.query("page")), Number(c.req.query("limit"))];
    const contents = noticesOf(id).slice(page * limit, (page + 1) * limit);
    return Promise.resolve(c.json({ posts: { contents } }));
  });

  api.get("/api/contents/posts", (c: Context, next: Next) => {
    const found = all().filter(({ id }) => String(id) === c.req.query("ids"));
    return found.length > 0 ? Promise.resolve(c.json({ posts: found })) : next();
  });

  api.post("/api/contents/send_eto_link", async (c) => {
    const { email, content_id } = (await c.req.parseBody()) as Record<string, string>;
    if (!email || !all().some(({ id }) => id === Number(content_id))) throw new Error("A link to nothing");
    return c.json({ result: "unknown_assumed_ok" });
  });

  api.get("/viewer", (c) => {
    const file = c.req.query("url") ?? "";
    return c.html(VIEWER(escaped(file.slice(file.lastIndexOf("/") + 1))));
  });

  return api;
}
