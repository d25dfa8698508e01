import { type Context, Hono } from "hono";
import { DateTime } from "luxon";
import { attitudes, cats, characters, dogs, fixedArticles, news } from "./data/shelter";
import { both, type Post } from "./news";
import { picture } from "./pictures";

const ANIMALS = 64;
const SENIOR = 9;
/** How many news of each kind there are. */
const POSTS = 23;

const pick = <Value>(values: readonly Value[], number: number) => values[number % values.length] as Value;

/** The animals' homes, taken in turn. */
const fates = [
  [],
  ["Czeka na wirtualną adopcję"],
  [],
  ["Ma dom"],
  ["Dom tymczasowy", "Merdalin Tomplaki"],
  ["Wirtualnie zaadoptowany"],
];

function animalAt(number: number, origin: string) {
  const isCat = number % 3 === 2;
  const kin = isCat ? cats : dogs;
  /** The position among animals of its kind. */
  const place = isCat ? (number - 2) / 3 : number - Math.floor((number + 1) / 3);
  const [name, age, race, story] = pick(kin, place);
  const fate = pick(fates, place);
  const group = age >= SENIOR ? "Seniorzy do adopcji" : isCat ? "Koty do adopcji" : "Psy do adopcji";
  const hasLeft = fate.includes("Ma dom") || fate.includes("Dom tymczasowy");
  const portrait = (more: number) => `${origin}/www${picture(isCat ? "cat" : "dog", number + more)}`;
  const isFemale = name.endsWith("a");
  return {
    id: 4000 + number,
    name: name + pick(["", " II", " III", " IV", " V"], Math.floor(place / kin.length)),
    image: portrait(0),
    // One animal has only one picture.
    gallery: number % 5 === 4 ? [] : [portrait(0), portrait(6), portrait(12)],
    categories: hasLeft ? [...fate] : [group, ...fate],
    published_at: DateTime.now().minus({ days: number }).toISODate(),
    meta: {
      type: isCat ? "kot" : "pies",
      sex: isFemale ? "zenska" : "meska ",
      reference_number: `${number + 101}/26`,
      age,
      size: pick(["małe", "średnie", "duże"], number),
      race,
      chip: "tak",
      deworming: "tak",
      flea: "tak",
      vaccination: pick(["tak", "w trakcie"], number),
      castration: age > 1 ? "tak" : "nie",
      health: "dobre",
      adoption: number % 4 === 1 ? ["Tylko do domu z ogrodem"] : [],
      character: pick(characters, number),
      adults_attitude: pick(attitudes, number),
      children_attitude: pick(attitudes, number + 1),
      cats_attitude: pick(attitudes, number + 2),
      location_info: fate.includes("Dom tymczasowy") ? "U opiekunów w Morviku" : `Boks ${number + 1}`,
      additional_info: `${story}\nWięcej opowie opiekun.`,
    },
    activity: number % 2 ? "aktywny" : "stateczny",
  };
}

/** The fixed articles of the shelter's section. */
export const shelterArticle = (id: string, origin: string): Post | undefined => {
  const article = fixedArticles.find((one) => String(one.id) === id);
  return (
    article && {
      id: article.id,
      ...both("title", article.title),
      ...both("content", article.content),
      image: `${origin}/www${picture(article.sign)}`,
      publication_date: "2026-03-02 09:00",
      author: "Schronisko Merdalin",
      update_date: "",
    }
  );
};

function postsOf(category: "news" | "arrived_today", origin: string) {
  return Array.from({ length: POSTS }, (_, number) => {
    const { sign, name, text } = pick(news[category], number);
    const image = `${origin}/www${picture(sign, number)}`;
    return {
      id: (category === "news" ? 6000 : 7000) + number,
      name,
      title: name,
      published_at: DateTime.now()
        .minus({ days: 2 * number })
        .toFormat("yyyy-MM-dd 09:30:00"),
      image,
      gallery: number % 2 ? [] : [image, `${origin}/www${picture(sign, number + 4)}`],
      content: text,
    };
  });
}

const originOf = (c: Context) => new URL(c.req.url).origin;

/** The animal shelter. */
export class Shelter {
  /** Requests for virtual adoption. */
  readonly adoptions: Record<string, string>[] = [];

  routes() {
    const api = new Hono();
    api.post("/pets", async (c) => {
      const body = (await c.req.parseBody()) as Record<string, string>;
      const listed = (name: string) =>
        Object.keys(body).flatMap((field) => (field.startsWith(`${name}[`) ? [body[field] as string] : []));
      const [wanted, allowed] = [listed("categories"), listed("categories_allowed")];
      if (wanted.length === 0) throw new Error("Animals of no group");
      const all = Array.from({ length: ANIMALS }, (_, number) => animalAt(number, originOf(c)));
      const found = all.filter(({ categories }) => {
        const isAllowed = allowed.length === 0 || categories.every((one) => allowed.includes(one));
        return isAllowed && categories.some((one) => wanted.includes(one));
      });
      const { offset, limit } = c.req.query();
      const asked = found.filter((animal) => isAskedFor(animal, c));
      return c.json({ data: asked.slice(Number(offset), Number(offset) + Number(limit)) });
    });
    api.get("/pets/pages", (c) => {
      const { offset, limit, category } = c.req.query();
      const posts = postsOf(category === "news" ? "news" : "arrived_today", originOf(c));
      return c.json({ posts: posts.slice(Number(offset), Number(offset) + Number(limit)) });
    });
    api.post("/pets/:id/sendAdoptionForm", async (c) => {
      const form = (await c.req.parseBody()) as Record<string, string>;
      if (!form.guardian_name || !["Osoba prywatna", "Firma"].includes(form.person_type ?? ""))
        throw new Error("An adoption without a name");
      this.adoptions.push({ ...form, id: c.req.param("id") });
      return c.json({ status: 0 });
    });
    return api;
  }
}

/** Whether an animal fits the filters. */
function isAskedFor({ meta, categories, activity }: ReturnType<typeof animalAt>, c: Context) {
  const isOneOf = (name: string, value: unknown) => {
    const wanted = c.req.queries(name) ?? [];
    return wanted.length === 0 || wanted.includes(String(value).trim());
  };
  const { age_from = "0", age_to = "99", "categories_type[]": type } = c.req.query();
  return (
    isOneOf("type[]", meta.type) &&
    isOneOf("sex[]", meta.sex) &&
    isOneOf("size[]", meta.size) &&
    isOneOf("activity[]", activity) &&
    (!type || categories.includes(type)) &&
    Number(meta.age) >= Number(age_from) &&
    Number(meta.age) <= Number(age_to)
  );
}
