/** The messages in a pupil's mailbox of the school register. */
export interface Letter {
  /** The sender: the teacher of the subject at this position, or the office. */
  from: number | "office";
  /** Days. */
  ago: number;
  /**
   * A reply is marked only by "Re: " in this text; no field ties it to the letter it answers.
   */
  subject: string;
  /** Plain text, or HTML. */
  text: string;
  /**
   * A letter that has been read leaves this out, as the type doesn't accept `false`.
   */
  isUnread?: true;
  /**
   * Names with their extensions only; the contents are not part of the letter.
   */
  files?: string[];
  /**
   * Values of `Id` from `labels`, not positions: `[1, 3]` stands for "Ważne" and "Do podpisu".
   * Letters without labels have no list at all.
   */
  labels?: number[];
}

/**
 * Ids start at 1, so look an entry up by `Id`; `labels[1]` is the one with `Id` 2. The colours are
 * six hex digits without the leading `#`, which CSS would need.
 */
export const labels = [
  { Id: 1, Name: "Ważne", Color: "A83766" },
  { Id: 2, Name: "Wycieczki", Color: "2E9E6B" },
  { Id: 3, Name: "Do podpisu", Color: "E2A21B" },
];

/**
 * The name of the office in Polish. Letters hold the marker "office" in `from` instead of this
 * text.
 */
export const OFFICE = "Sekretariat";

/**
 * A function, because some texts name the pupil. Each call builds new letters, so changing one
 * result leaves the others alone. The letters run from newest to oldest, with `ago` rising from 0
 * to 55, and a new one belongs at the place of its age. `pupil` is the subject of every sentence
 * it appears in, so it has to be in the nominative. Senders go up to position 6 here and
 * recipients up to 7 in `sent`, so there must be at least eight subjects.
 */
export const received = (pupil: string): Letter[] => [
  {
    from: 0,
    ago: 0,
    isUnread: true,
    labels: [1],
    subject: "Zebranie z rodzicami",
    text:
      "Szanowni Państwo,\n\nzapraszam na zebranie w najbliższy czwartek o 18:00.\n" +
      "Porządek spotkania: https://www.morvik.example/szkola?zebranie=1 (prosimy przeczytać wcześniej).\n\n" +
      `Będzie też czas na rozmowę o tym, jak radzi sobie ${pupil}.\n\nPozdrawiam`,
    files: ["Porządek zebrania.pdf", "Kalendarz roku.xlsx"],
  },
  {
    from: 1,
    ago: 1,
    isUnread: true,
    subject: "Konkurs recytatorski",
    text: `<p>${pupil} świetnie czyta wiersze. Może <b>konkurs recytatorski</b>?</p><p>Regulamin jest <a href="https://www.morvik.example/konkurs">na stronie szkoły</a>.</p>`,
  },
  {
    from: 2,
    ago: 3,
    subject: "Materiały z angielskiego",
    text: "Dzień dobry, w załączniku są słówka z ostatniego działu. Warto je powtórzyć przed sprawdzianem.",
    files: ["Unit 5.docx"],
  },
  {
    from: "office",
    ago: 6,
    labels: [3],
    subject: "Zgoda na zdjęcia klasowe",
    text: "Prosimy o podpisanie zgody i oddanie jej w sekretariacie do końca tygodnia.",
    files: ["zgoda.odt"],
  },
  {
    from: 3,
    ago: 9,
    labels: [2],
    subject: "Wycieczka do muzeum latarnictwa",
    text: "Wyjeżdżamy w przyszły wtorek o 8:15 sprzed szkoły. Proszę pamiętać o wygodnych butach i drugim śniadaniu.",
  },
  {
    from: 0,
    ago: 13,
    subject: "Poprawa sprawdzianu",
    text: `${pupil} może poprawić sprawdzian w środę po lekcjach. Proszę o krótką odpowiedź, czy ten termin pasuje.`,
  },
  {
    from: 4,
    ago: 17,
    subject: "Zielnik",
    text: "Na oddanie zielnika mamy jeszcze trzy tygodnie. Wystarczy dziesięć roślin z opisem.",
  },
  {
    from: 5,
    ago: 22,
    subject: "Strój na przedstawienie",
    text: "Potrzebna będzie biała koszula i ciemne spodnie albo spódnica.",
  },
  {
    from: 1,
    ago: 31,
    subject: "Lektura na przyszły miesiąc",
    text: "Czytamy „Latarnika”. Szkolna biblioteka ma dwadzieścia egzemplarzy, więc wystarczy dla wszystkich.",
  },
  {
    from: 0,
    ago: 34,
    labels: [1, 3],
    subject: "Ubezpieczenie uczniów",
    text: "Do końca miesiąca można przystąpić do ubezpieczenia grupowego. Składka wynosi 48 zł za rok.",
  },
  {
    from: 6,
    ago: 41,
    subject: "Dyżur przy rowerach",
    text: "Szukamy rodziców, którzy pomogą przy przeglądzie rowerów w sobotę rano.",
  },
  {
    from: "office",
    ago: 55,
    subject: "Nowe godziny sekretariatu",
    text: "Od poniedziałku sekretariat jest czynny od 7:30 do 15:30.",
  },
];

/**
 * A constant, since its text doesn't name the pupil. Unlike the results of `received` and `sent`,
 * this array is shared by everyone who imports it, so a change made to it shows everywhere.
 */
export const trashed: Letter[] = [
  {
    from: 2,
    ago: 60,
    subject: "Zmiana sali",
    text: "Jutro język angielski jest wyjątkowo w sali 3.",
  },
];

/** Messages from the parent; here `from` is the recipient. */
export const sent = (pupil: string): Letter[] => [
  {
    from: 0,
    ago: 12,
    subject: "Re: Poprawa sprawdzianu",
    text: `Dzień dobry, środa nam pasuje. ${pupil} będzie po lekcjach. Dziękuję!`,
  },
  {
    from: 7,
    ago: 28,
    subject: "Zwolnienie z ćwiczeń",
    text: `Dzień dobry, ${pupil} ma skręcony nadgarstek i przez tydzień nie może ćwiczyć.`,
  },
];
