import { type Context, Hono } from "hono";
import { DateTime } from "luxon";
import type { Matter, Queue } from "@/visits/records";
import type { People } from "./people";

const points = {
  "1": { name: "Urząd Miasta, sala obsługi", address: "ul. Szkolna 3, 79-001 Morvik" },
  "2": { name: "Filia w centrum handlowym", address: "ul. Targowa 7, 79-012 Morvik" },
};

type InBoth<Entry> = Omit<Entry, "id"> & { title_ua: string };
type Kind = InBoth<Queue> & { matters: Record<string, InBoth<Matter>> };

const documents = (list: string[], fee: string) => ({
  "Niezbędne dokumenty": `<ul>${list.map((one) => `<li>${one}</li>`).join("")}</ul>`,
  Opłaty: `<p>${fee}</p>`,
});

const queues: Record<string, Kind> = {
  "1": {
    title: "Śluby i akta stanu cywilnego",
    title_ua: "Шлюби й акти цивільного стану",
    matters: {
      "21": {
        title: "Rejestracja ślubu",
        title_ua: "Реєстрація шлюбу",
        description: documents(["Dowody osobiste obojga"], "84 zł"),
        case_url: "https://www.morvik.example/sprawy/slub?a=1&b=2",
      },
    },
  },
  "11": {
    title: "Rejestracja pojazdów",
    title_ua: "Реєстрація транспортних засобів",
    matters: {
      "31": {
        title: "Pierwsza rejestracja",
        title_ua: "Перша реєстрація",
        description: documents(["Dowód własności", "Polisa OC"], "160 zł"),
        case_url: "https://www.morvik.example/sprawy/rejestracja",
      },
      "32": {
        title: "Wtórnik dowodu rejestracyjnego",
        title_ua: "Дублікат свідоцтва про реєстрацію",
        description: documents(["Oświadczenie o utracie"], "54 zł"),
        case_url: "https://www.morvik.example/sprawy/wtornik",
      },
    },
  },
  "96": {
    title: "Dowody osobiste i meldunek",
    title_ua: "Посвідчення особи й реєстрація місця проживання",
    matters: {
      "101": {
        title: "Wniosek o dowód osobisty",
        title_ua: "Заява на посвідчення особи",
        description: documents(["Aktualne zdjęcie", "Dotychczasowy dowód"], "Bez opłat"),
        case_url: "https://www.morvik.example/sprawy/dowod",
        cu_url: "https://www.morvik.example/e-uslugi/dowod",
      },
    },
  },
};

const byId = (entries: Record<string, { title_ua: string; title: string }>, lang: string | undefined) =>
  Object.fromEntries(
    Object.entries(entries).map(([id, { title_ua, ...entry }]) => [
      id,
      { ...entry, matters: undefined, title: lang === "ua" ? title_ua : entry.title },
    ]),
  );

const DAY = "dd.MM.yyyy";
const hours = ["08:00", "08:45", "09:30", "10:15", "11:00", "11:45", "12:30", "13:15", "14:00", "14:45"];

/** Booked visits at the city hall. Each time can be booked once. */
export function visits(people: People) {
  const api = new Hono();
  const booked: { matter: string; day: string; hour: string; name: string }[] = [];
  /** Some times are always taken. */
  const isTaken = (matter: string, day: string, hour: string) =>
    (Number(matter) + Number(day.slice(0, 2)) + hours.indexOf(hour)) % 3 === 0 ||
    booked.some((visit) => visit.matter === matter && visit.day === day && visit.hour === hour);

  api.get("/reservations/points", (c) => c.json({ status: 0, points }));
  api.get("/reservations/cats", (c) => c.json({ status: 0, categories: byId(queues, c.req.query("lang")) }));
  api.get("/reservations/subcats", (c) => {
    const matters = queues[c.req.query("category_id") ?? ""]?.matters;
    if (!matters) throw new Error("There is no such queue");
    return c.json({ status: 0, categories: byId(matters, c.req.query("lang")) });
  });

  api.get("/reservations/days", (c: Context) => {
    people.of(c);
    const matter = c.req.query("category_id") ?? "";
    const month = DateTime.local(Number(c.req.query("year")), Number(c.req.query("month")));
    const days = Array.from({ length: month.daysInMonth ?? 0 }, (_, place) => month.plus({ days: place }))
      .filter(({ weekday }) => weekday !== 7)
      .map((date) => {
        const day = date.toFormat(DAY);
        const entries = hours.map((hour) => [
          hour,
          { is_available: !isTaken(matter, day, hour), is_disabled: hour === "12:30" },
        ]);
        return [day, { day, time_table: Object.fromEntries(entries) }];
      });
    return c.json({ status: 0, days: Object.fromEntries(days) });
  });

  api.post("/reservations/make", async (c) => {
    people.of(c);
    const {
      category_id: matter = "",
      day = "",
      time_frame: hour = "",
      name = "",
    } = (await c.req.parseBody()) as Record<string, string>;
    const found = Object.values(queues).find(({ matters }) => matters[matter])?.matters[matter];
    if (!found || !hours.includes(hour) || !DateTime.fromFormat(day, DAY).isValid)
      throw new Error("A visit for nothing");
    if (isTaken(matter, day, hour)) return c.json({ status: -1, msg: "Wybrana godzina jest już zajęta." });
    booked.push({ matter, day, hour, name });
    return c.json({
      status: 0,
      address: points["1"].address,
      position: "Stanowisko 7",
      service: found.title,
      date: day,
      time: hour,
      number: `M${100 + booked.length}`,
    });
  });

  return api;
}
