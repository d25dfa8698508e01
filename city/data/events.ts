/*
 * Lists the town's events with times relative to today, so the list stays current without edits. A
 * reader has to add `day`, `hour` and `lasts` to the present date to get real moments. `category`
 * points to an entry of `eventCategories` by its id, but its type is just a number, so a wrong id
 * still compiles. Titles and leads come in two languages, while places and category names are in
 * Polish only.
 */
import type { Both } from "./news";

/**
 * An event with day 4, hour 17 and lasts 2 begins at 17:00 four days from now and ends at 19:00. A
 * negative `day` lies in the past.
 */
export interface Happening {
  /** Days from today, the hour at which it begins, and how many hours it lasts. */
  day: number;
  /**
   * A whole hour on the 24-hour clock; the entries range from 9 to 20.
   */
  hour: number;
  /**
   * This may go past midnight, so the end has to be counted from the start in hours and not
   * assumed to fall on the same day. The exhibition lasts 240 hours, which is ten days: it began
   * yesterday at 10:00 and ends at 10:00 nine days from today. The other events end on the day
   * they begin.
   */
  lasts: number;
  /** The icon that its picture shows. */
  sign: string;
  /**
   * Polish first, Ukrainian second, as in `lead`.
   */
  title: Both;
  lead: Both;
  /**
   * One text serves both languages, unlike the title and the lead.
   */
  place: string;
  /** An id from `eventCategories`. */
  category: number;
  /**
   * Required, so an event with paid entry has to say `false` outright.
   */
  free: boolean;
}

/**
 * Events refer to the id and not to the position, so the entries can be reordered freely. Changing
 * or removing an id means changing the events too, as each of the seven is in use: 8457, for
 * instance, belongs to both the basketball match and the regatta.
 */
export const eventCategories = [
  { id: 8453, name: "Konsultacje społeczne" },
  { id: 8454, name: "Spektakle / Filmy" },
  { id: 8455, name: "Wydarzenia inne" },
  { id: 8456, name: "Wydarzenia muzyczne" },
  { id: 8457, name: "Wydarzenia sportowe" },
  { id: 8458, name: "Wystawy" },
  { id: 8459, name: "Zdrowie" },
];

/** In the order of their beginning. The first began yesterday and goes on. */
export const events: Happening[] = [
  {
    day: -1,
    hour: 10,
    lasts: 240,
    sign: "camera",
    title: ["Port dawniej. Fotografie morviczan", "Порт колись. Фотографії мешканців Морвіка"],
    lead: ["Dwieście zdjęć z rodzinnych albumów.", "Двісті світлин із родинних альбомів."],
    place: "Muzeum Miasta, Rynek 3",
    category: 8458,
    free: false,
  },
  {
    day: 0,
    hour: 19,
    lasts: 2,
    sign: "music-notes",
    title: ["Jazz w Spichlerzu", "Джаз у Шпихлері"],
    lead: [
      "Trio Marii Solnej gra standardy i własne utwory.",
      "Тріо Марії Сольної грає стандарти й власні твори.",
    ],
    place: "Spichlerz, Stary Port 8",
    category: 8456,
    free: false,
  },
  {
    day: 1,
    hour: 11,
    lasts: 2,
    sign: "book-open",
    title: ["Bajki po polsku i po ukraińsku", "Казки польською та українською"],
    lead: [
      "Czytamy na głos dzieciom od trzech lat. Rodzice mile widziani.",
      "Читаємо вголос дітям від трьох років. Раді батькам.",
    ],
    place: "Biblioteka na Rybakach",
    category: 8455,
    free: true,
  },
  {
    day: 2,
    hour: 18,
    lasts: 3,
    sign: "film-slate",
    title: ["Kino sąsiedzkie: film wybierzecie Wy", "Сусідське кіно: фільм оберете ви"],
    lead: [
      "Zagłosuj przed seansem i zostań na rozmowę.",
      "Проголосуйте перед сеансом і залишайтеся на розмову.",
    ],
    place: "Dom Kultury na Zdroju",
    category: 8454,
    free: true,
  },
  {
    day: 3,
    hour: 9,
    lasts: 5,
    sign: "carrot",
    title: ["Targ Śniadaniowy nad kanałem", "Сніданковий базар над каналом"],
    lead: ["Chleb, sery i warzywa od gospodarzy z okolicy.", "Хліб, сири й овочі від господарів з околиць."],
    place: "Bulwar Solny",
    category: 8455,
    free: true,
  },
  {
    day: 4,
    hour: 17,
    lasts: 2,
    sign: "basketball",
    title: ["Latarnicy Morvik grają o awans", "«Ліхтарники» Морвік грають за підвищення"],
    lead: ["Ostatni mecz sezonu zasadniczego.", "Останній матч регулярного сезону."],
    place: "Hala Sportowa, Młyńce",
    category: 8457,
    free: false,
  },
  {
    day: 6,
    hour: 17,
    lasts: 2,
    sign: "chats-circle",
    title: ["Porozmawiajmy o parku nad kanałem", "Поговорімо про парк над каналом"],
    lead: [
      "Projektanci pokażą plany i zbiorą uwagi mieszkańców.",
      "Проєктанти покажуть плани й зберуть зауваження мешканців.",
    ],
    place: "Urząd Miasta, sala 12",
    category: 8453,
    free: true,
  },
  {
    day: 8,
    hour: 19,
    lasts: 2,
    sign: "mask-happy",
    title: ["Premiera: „Dom na wydmie”", "Прем'єра: «Дім на дюні»"],
    lead: [
      "Rodzinna historia z morzem w tle. Napisy po ukraińsku.",
      "Родинна історія на тлі моря. Субтитри українською.",
    ],
    place: "Teatr Latarnia",
    category: 8454,
    free: false,
  },
  {
    day: 11,
    hour: 10,
    lasts: 4,
    sign: "heartbeat",
    title: ["Dzień zdrowia w Nowej Grobli", "День здоров'я в Новій Гроблі"],
    lead: [
      "Zmierzymy ciśnienie i cukier, doradzimy, gdzie się zbadać.",
      "Виміряємо тиск і цукор, порадимо, де обстежитися.",
    ],
    place: "Przychodnia Nowa Grobla",
    category: 8459,
    free: true,
  },
  {
    day: 15,
    hour: 12,
    lasts: 6,
    sign: "sailboat",
    title: ["Regaty o Puchar Latarni", "Регата на Кубок маяка"],
    lead: [
      "Czterdzieści załóg na zatoce. Najlepszy widok jest z mola.",
      "Сорок екіпажів у затоці. Найкраще видно з молу.",
    ],
    place: "Molo Wschodnie",
    category: 8457,
    free: true,
  },
  {
    day: 22,
    hour: 20,
    lasts: 3,
    sign: "microphone-stage",
    title: ["Koncert na Rynku", "Концерт на Ринку"],
    lead: ["Miejska orkiestra i goście ze Lwowa.", "Міський оркестр і гості зі Львова."],
    place: "Rynek",
    category: 8456,
    free: true,
  },
];
