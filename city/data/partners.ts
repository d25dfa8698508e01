/**
 * Multiplies a table of trades by a list of names to get the partner businesses, 24 trades times
 * 10 names, 240 in all. Each trade names its opening hours by key, and the key is replaced by the
 * weekly table at the end. Offers are made by two small helpers or written out where neither fits.
 * Everything is computed once while the module loads, and the ten businesses of one trade share
 * the same hours and offers objects, so changing one in place changes all ten.
 */
type Hours = readonly [from: string, to: string];

/**
 * Spreads one weekday entry over Monday to Friday, giving seven slots. A day left out stays
 * undefined, which is how the office table marks Saturday and Sunday. A closing time may be
 * earlier than the opening one: the restaurant's Saturday, 12:00 to 02:00, runs past midnight, so
 * do not compare the two strings directly.
 */
const week = (weekdays?: Hours, saturday?: Hours, sunday?: Hours) =>
  [weekdays, weekdays, weekdays, weekdays, weekdays, saturday, sunday] as const;

/** Opening hours, Monday first. */
const hours = {
  office: week(["08:00", "16:00"]),
  shop: week(["10:00", "18:00"], ["10:00", "14:00"]),
  mall: week(["09:00", "21:00"], ["09:00", "21:00"], ["10:00", "18:00"]),
  restaurant: week(["12:00", "00:00"], ["12:00", "02:00"], ["12:00", "22:00"]),
  sights: [undefined, ...week(["10:00", "17:00"], ["10:00", "18:00"], ["10:00", "18:00"]).slice(1)],
  gym: week(["06:00", "22:30"], ["08:00", "20:00"], ["08:00", "20:00"]),
};

interface Offer {
  name: string;
  /** A percentage, or a text. */
  discount: string;
  /**
   * A full sentence for the resident. It may repeat the discount, so change both together.
   */
  text: string;
  /**
   * Left out for the museum and gallery offers, which are written without a helper; treat it as
   * possibly undefined.
   */
  rules?: string;
  /**
   * Set only by the coupon helper. Elsewhere it is undefined, not false, so test for truth instead
   * of comparing with false.
   */
  hasCoupon?: boolean;
}

interface Trade {
  /**
   * Runs from 6 to 13, with three trades in each, listed side by side.
   */
  category: number;
  /**
   * Becomes the first part of the business name and is then dropped: "Kino" and "Mewa" give "Kino
   * Mewa", and the result has no kind field.
   */
  kind: string;
  /** An icon for the trade. */
  sign: string;
  /**
   * A key of the table above, so a misspelt one does not compile. "always" is not in the table and
   * turns into undefined hours for the whole business, which differs from a single undefined day
   * inside a week.
   */
  hours: keyof typeof hours | "always";
  about: string;
  offers: readonly Offer[];
}

/**
 * The discount is set into the sentence after "niższy o", so it has to be a percentage: "15%"
 * reads well there, while "Za darmo" would not. Offers of that sort go through coupon or are
 * written out.
 */
const whole = (discount: string): Offer => ({
  name: "Zniżka dla mieszkańca",
  discount,
  text: `Pokaż kartę przed zapłatą, a rachunek będzie niższy o ${discount}.`,
  rules: "Zniżki nie łączą się z innymi promocjami.",
});

/**
 * The discount stands apart from the text here, so it can be words such as "2 za 1".
 */
const coupon = (name: string, discount: string, text: string): Offer => ({
  name,
  discount,
  text,
  rules: "Jeden kupon dla jednej karty.",
  hasCoupon: true,
});

/**
 * The order shows in the result: with the first name come all 24 trades, then all 24 again with
 * the second. "Restauracja Bursztyn" is at index 0 and "Restauracja Pod Latarnią" at index 24, so
 * inserting a trade shifts almost every later position.
 */
const trades: readonly Trade[] = [
  {
    category: 6,
    kind: "Restauracja",
    sign: "fork-knife",
    hours: "restaurant",
    about: "Kuchnia z ryb z miejscowego portu i warzyw od rolników spod Morviku.",
    offers: [whole("15%"), coupon("Deser do obiadu", "Za darmo", "Do każdego obiadu dostaniesz deser dnia.")],
  },
  {
    category: 6,
    kind: "Kawiarnia",
    sign: "coffee",
    hours: "mall",
    about: "Kawa palona na miejscu, ciasta pieczone rano i kącik dla dzieci.",
    offers: [coupon("Druga kawa gratis", "2 za 1", "Zamów kawę, a drugą wypijesz za darmo.")],
  },
  {
    category: 6,
    kind: "Piekarnia",
    sign: "bread",
    hours: "shop",
    about: "Chleb na zakwasie i drożdżówki, codziennie od rana.",
    offers: [whole("10%")],
  },
  {
    category: 7,
    kind: "Apteka",
    sign: "first-aid-kit",
    hours: "mall",
    about: "Leki, opatrunki i pomiar ciśnienia bez kolejki.",
    offers: [whole("5%")],
  },
  {
    category: 7,
    kind: "Gabinet stomatologiczny",
    sign: "tooth",
    hours: "office",
    about: "Leczenie zębów dorosłych i dzieci. Rejestracja także przez telefon.",
    offers: [coupon("Przegląd zębów", "Za darmo", "Pierwszy przegląd zębów nic nie kosztuje."), whole("10%")],
  },
  {
    category: 7,
    kind: "Optyk",
    sign: "eyeglasses",
    hours: "shop",
    about: "Badanie wzroku i okulary gotowe w dwa dni.",
    offers: [whole("20%")],
  },
  {
    category: 8,
    kind: "Muzeum",
    sign: "bank",
    hours: "sights",
    about: "Wystawy o morzu, ludziach i mieście. W środy oprowadza kustosz.",
    offers: [{ name: "Bilet rodzinny", discount: "50%", text: "Bilet rodzinny za połowę ceny." }],
  },
  {
    category: 8,
    kind: "Galeria",
    sign: "palette",
    hours: "sights",
    about: "Malarstwo, fotografia i warsztaty dla dzieci w każdą sobotę.",
    offers: [
      { name: "Wstęp wolny", discount: "Za darmo", text: "Z kartą wejdziesz na każdą wystawę bez biletu." },
    ],
  },
  {
    category: 8,
    kind: "Teatr",
    sign: "mask-happy",
    hours: "restaurant",
    about: "Sceny duża i mała, spektakle dla dorosłych i dla dzieci.",
    offers: [whole("25%")],
  },
  {
    category: 9,
    kind: "Kino",
    sign: "film-slate",
    hours: "restaurant",
    about: "Cztery sale, filmy z napisami i poranki dla najmłodszych.",
    offers: [
      whole("20%"),
      coupon("Popcorn do biletu", "Za darmo", "Do biletu dostaniesz małą porcję popcornu."),
    ],
  },
  {
    category: 9,
    kind: "Kręgielnia",
    sign: "bowling-ball",
    hours: "restaurant",
    about: "Osiem torów, buty w cenie.",
    offers: [whole("30%")],
  },
  {
    category: 9,
    kind: "Sala zabaw",
    sign: "balloon",
    hours: "mall",
    about: "Zjeżdżalnie, trampoliny i urodziny na zamówienie.",
    offers: [whole("15%")],
  },
  {
    category: 10,
    kind: "Klub fitness",
    sign: "barbell",
    hours: "gym",
    about: "Siłownia, zajęcia w grupach i sauna.",
    offers: [
      whole("15%"),
      coupon("Pierwszy trening", "Za darmo", "Pierwszy trening z instruktorem za darmo."),
    ],
  },
  {
    category: 10,
    kind: "Pływalnia",
    sign: "swimming-pool",
    hours: "gym",
    about: "Sześć torów, brodzik i nauka pływania.",
    offers: [whole("20%")],
  },
  {
    category: 10,
    kind: "Wypożyczalnia rowerów",
    sign: "bicycle",
    hours: "shop",
    about: "Rowery miejskie, górskie i z fotelikiem.",
    offers: [whole("10%")],
  },
  {
    category: 11,
    kind: "Salon fryzjerski",
    sign: "scissors",
    hours: "shop",
    about: "Strzyżenie bez zapisów, dzieci i dorośli.",
    offers: [whole("15%")],
  },
  {
    category: 11,
    kind: "Warsztat samochodowy",
    sign: "wrench",
    hours: "office",
    about: "Naprawy, opony i przeglądy.",
    offers: [coupon("Przegląd przed zimą", "Za darmo", "Sprawdzimy hamulce, światła i akumulator.")],
  },
  {
    category: 11,
    kind: "Pralnia",
    sign: "washing-machine",
    hours: "shop",
    about: "Pranie i prasowanie w jeden dzień.",
    offers: [whole("10%")],
  },
  {
    category: 12,
    kind: "Szkoła językowa",
    sign: "translate",
    hours: "office",
    about: "Angielski, niemiecki, ukraiński i polski dla obcokrajowców.",
    offers: [whole("10%"), coupon("Lekcja próbna", "Za darmo", "Pierwsza lekcja nic nie kosztuje.")],
  },
  {
    category: 12,
    kind: "Szkoła muzyczna",
    sign: "guitar",
    hours: "office",
    about: "Gitara, fortepian, śpiew. Instrument można wypożyczyć.",
    offers: [whole("15%")],
  },
  {
    category: 12,
    kind: "Ośrodek nauki jazdy",
    sign: "steering-wheel",
    hours: "office",
    about: "Kursy na prawo jazdy, także w weekendy.",
    offers: [whole("5%")],
  },
  {
    category: 13,
    kind: "Księgarnia",
    sign: "books",
    hours: "shop",
    about: "Książki nowe i używane, zamówienia w dwa dni.",
    offers: [whole("10%")],
  },
  {
    category: 13,
    kind: "Kwiaciarnia",
    sign: "flower-tulip",
    hours: "shop",
    about: "Bukiety, rośliny do domu i dostawa w Morviku.",
    offers: [whole("15%")],
  },
  {
    category: 13,
    kind: "Sklep internetowy",
    sign: "package",
    hours: "always",
    about: "Pamiątki i rękodzieło z Morviku z dostawą do domu.",
    offers: [whole("35%")],
  },
];

/**
 * Each name is joined to every trade, so it has to read well after all of them, and one more name
 * adds 24 businesses.
 */
const names = [
  "Bursztyn",
  "Pod Latarnią",
  "Mewa",
  "Trzy Fale",
  "Złota Kotwica",
  "Na Grobli",
  "Sosna",
  "Stary Żagiel",
  "Łabędź",
  "Przy Rynku",
];

/** Mixes the trades, so that neighbours in the list differ. */
export const businesses = names.flatMap((name) =>
  trades.map(({ kind, hours: times, ...trade }) => ({
    ...trade,
    name: `${kind} ${name}`,
    hours: times === "always" ? undefined : hours[times],
  })),
);
