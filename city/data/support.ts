/** An offer in the catalogue of support. Unknown fields are left out. */
interface Offer {
  /**
   * Plain text. An offer has no id of its own, so it is found through the node that holds it.
   */
  name: string;
  /**
   * The `id` of an entry in `institutions`. For example, 1 leads to the job centre and 5 to the
   * helpline. The type is just a number, so an id without a matching entry would still compile.
   */
  institution: number;
  /**
   * What the help consists of, such as money, a talk or a paid course.
   */
  form: string;
  /**
   * Describes who may use the offer, not a task. It is prose, so eligibility can't be computed
   * from it.
   */
  taskFor: string;
  /**
   * How long the help lasts, as free text such as `180 lub 365 dni`.
   */
  period?: string;
  /**
   * Free text too: some offers give days and hours, the helpline says it is open around the clock.
   */
  daysAndHours?: string;
  /**
   * Required even where nothing is asked of the person; the helpline uses it to say that no
   * surname is needed.
   */
  termsOfUse: string;
  /**
   * Prose that may hold two values, as in two weeks but two days in urgent cases, so it can't be
   * sorted or compared as a number.
   */
  waitingTime?: string;
  /**
   * May contain HTML: bold text, line breaks and links occur here. Other tips are plain sentences,
   * which are valid markup as well.
   */
  tips: string;
}

/** A node of the catalogue's tree: it holds other nodes, offers or a page, or refers to another node. */
export interface Branch {
  /**
   * Unique in the whole tree, not just among siblings, because `alias` refers to it. Ids don't
   * follow the order of display, and they are separate from the ids of institutions: 1 is a node
   * here and also an institution.
   */
  id: number;
  /**
   * A name can contain `//`, as in `Praca // i utrzymanie`. It is part of the string, and page
   * titles can have it too.
   */
  name: string;
  /**
   * The type allows any depth; the catalogue below uses two levels.
   */
  children?: Branch[];
  /**
   * An empty array is not the same as a missing field. Node 603 has `[]`, so it is a place for
   * offers that has none now, and a check for truthiness still passes.
   */
  offers?: Offer[];
  /**
   * An article shown in place of offers. Its content may contain HTML.
   */
  page?: { title: string; content: string };
  /**
   * The id of the node to show instead. A target can lie under another top-level node, so it has
   * to be looked up in the whole tree: 602, under work, leads to 520, under housing. Change a
   * target's id together with its aliases.
   */
  alias?: number;
}

export const institutions = [
  {
    id: 1,
    name: "Urząd Pracy w Morviku",
    street: "Targowa 7",
    phone: "(58) 620-49-54",
    email: "praca@morvik.example",
    webSite: "praca.morvik.example",
  },
  {
    id: 2,
    name: "Miejski Ośrodek Pomocy Społecznej",
    street: "Klonowa 14",
    phone: "58%20625%2093%2001",
    email: "mops@morvik.example",
    webSite: "https://mops.morvik.example",
  },
  {
    id: 3,
    name: "Poradnia Zdrowia Psychicznego „Przystań”",
    street: "Morska 21",
    phone: "58 622 11 40",
    email: "przystan@morvik.example",
    webSite: "przystan.morvik.example",
  },
  {
    id: 4,
    name: "Centrum Mieszkaniowe",
    street: "Szkolna 3",
    phone: "58 621 20 66",
    email: "mieszkania@morvik.example",
    webSite: "mieszkania.morvik.example",
  },
  // The address is missing in the catalogue.
  {
    id: 5,
    name: "Telefon Zaufania „Latarnia”",
    street: "Rybacka 2 (wejście od podwórza)",
    phone: "800 120 226",
    email: "latarnia@morvik.example",
    webSite: "",
    isUnplaced: true,
  },
];

/**
 * The one offer with every optional field filled in. It is used once, as the first offer of node
 * 600.
 */
const benefit: Offer = {
  name: "Zasiłek dla bezrobotnych",
  institution: 1,
  form: "Świadczenie pieniężne, wypłacane co miesiąc na konto lub w kasie urzędu",
  taskFor: "Osoby, które straciły pracę i przepracowały co najmniej 365 dni w ostatnich 18 miesiącach",
  period: "180 lub 365 dni",
  daysAndHours: "Poniedziałek–piątek, 8:00–15:00, w środy do 17:00",
  termsOfUse: "Rejestracja w urzędzie pracy jako osoba bezrobotna",
  waitingTime: "7 dni",
  tips: 'Weź ze sobą <strong>dowód osobisty</strong>, świadectwa pracy i dyplomy.<br>Zarejestrujesz się też <a href="https://praca.morvik.example/rejestracja">przez internet</a>.',
};

/**
 * The order of the array is the order of the catalogue; ids play no part in it. Each second-level
 * node has exactly one of offers, a page or an alias. Both aliases point at nodes that hold offers
 * themselves, so one lookup is enough: 701 leads to 600 and its three offers, without a further
 * hop.
 */
export const catalogue: Branch[] = [
  {
    id: 594,
    name: "Praca // i utrzymanie",
    children: [
      {
        id: 600,
        name: "Straciłem lub straciłam pracę",
        offers: [
          benefit,
          {
            name: "Doradca zawodowy",
            institution: 1,
            form: "Rozmowa, test predyspozycji, pomoc w napisaniu CV",
            taskFor: "Wszyscy, którzy szukają pracy lub chcą ją zmienić",
            daysAndHours: "Poniedziałek–piątek, 8:00–15:00",
            termsOfUse: "Umówienie się telefonicznie",
            waitingTime: "3 dni",
            tips: "Przynieś swoje CV, jeśli je masz.",
          },
          {
            name: "Zasiłek celowy na żywność i leki",
            institution: 2,
            form: "Jednorazowe świadczenie pieniężne albo bony",
            taskFor: "Osoby i rodziny o niskich dochodach",
            termsOfUse: "Wniosek i rozmowa z pracownikiem socjalnym w domu",
            waitingTime: "14 dni",
            tips: "Potrzebne będą zaświadczenia o dochodach wszystkich domowników.",
          },
        ],
      },
      {
        id: 601,
        name: "Kursy i szkolenia",
        offers: [
          {
            name: "Bon szkoleniowy",
            institution: 1,
            form: "Opłacony kurs zawodowy wraz z dojazdem",
            taskFor: "Zarejestrowani bezrobotni do 30. roku życia",
            period: "Do 6 miesięcy",
            termsOfUse: "Wskazanie pracodawcy, który zatrudni po kursie",
            tips: "Listę kursów znajdziesz w urzędzie, pokój 12.",
          },
        ],
      },
      { id: 602, name: "Nie mam z czego zapłacić czynszu", alias: 520 },
      { id: 603, name: "Praktyki dla studentów", offers: [] },
    ],
  },
  {
    id: 8,
    name: "Zdrowie",
    children: [
      {
        id: 9,
        name: "Ktoś, z kim można porozmawiać",
        offers: [
          {
            name: "Pomoc psychologa bez skierowania",
            institution: 3,
            form: "Do 10 bezpłatnych spotkań",
            taskFor: "Dorośli mieszkańcy Morvika",
            daysAndHours: "Poniedziałek–sobota, 9:00–20:00",
            termsOfUse: "Zapisy telefoniczne",
            waitingTime: "2 tygodnie, w nagłych sprawach 2 dni",
            tips: "Na pierwsze spotkanie możesz przyjść z bliską osobą.",
          },
          {
            name: "Telefon zaufania, całą dobę",
            institution: 5,
            form: "Rozmowa telefoniczna",
            taskFor: "Każdy, kto jej potrzebuje",
            daysAndHours: "Codziennie, całą dobę",
            termsOfUse: "Nie trzeba podawać nazwiska",
            tips: "Jeśli zagrożone jest życie, dzwoń pod <strong>112</strong>.",
          },
        ],
      },
      {
        id: 10,
        name: "Gdzie iść po pomoc w nocy",
        page: {
          title: "Pomoc w nocy // i w święta",
          content:
            "Nocna i świąteczna opieka zdrowotna działa od 18:00 do 8:00 oraz całą dobę w dni wolne.<br><br><strong>Morska 21, parter</strong><br>Rejestracja nie jest potrzebna.",
        },
      },
    ],
  },
  {
    id: 519,
    name: "Mieszkanie",
    children: [
      {
        id: 520,
        name: "Czynsz i rachunki",
        offers: [
          {
            name: "Dodatek mieszkaniowy",
            institution: 4,
            form: "Miesięczna dopłata do czynszu",
            taskFor: "Osoby, u których mieszkanie pochłania dużą część dochodu",
            period: "6 miesięcy, z możliwością przedłużenia",
            termsOfUse: "Wniosek potwierdzony przez zarządcę budynku",
            waitingTime: "30 dni",
            tips: "Wniosek dostaniesz też w każdej filii biblioteki.",
          },
        ],
      },
    ],
  },
  {
    id: 1,
    name: "Rodzina // i dzieci",
    children: [
      {
        id: 2,
        name: "Opieka nad dzieckiem",
        page: {
          title: "Żłobki i kluby dziecięce",
          content: "Miejsca w żłobkach miejskich przydziela komisja w kwietniu i wrześniu.",
        },
      },
    ],
  },
  { id: 700, name: "Seniorzy", children: [{ id: 701, name: "Obiady z dowozem", alias: 600 }] },
];
