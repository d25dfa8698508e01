/*
 * Fixed content for an animal shelter: the animals, its news, two lasting articles and the texts
 * of its help and contact pages. All of it is built once, when the module loads, and nothing here
 * changes it afterwards. Animals are compact tuples without ids, while articles and page texts are
 * objects with named fields. Animals and news are in Polish only; the articles pair Polish with
 * Ukrainian, and the page texts are split into `pl` and `ua`. The `ua` half has fewer keys than
 * `pl`, so a reader of it must cope with a missing agreement link and privacy section.
 */
import { centre } from "../morvik";
import type { Both } from "./news";

/** Name, age, breed and description. */
type Entry = readonly [name: string, age: number, race: string, story: string];

/**
 * Fields are told apart by position alone. Breed and story are both strings, so swapping them
 * would still compile and only show up as wrong text. The age is a plain number, from 1 to 11
 * here, without a unit or a birth date. An entry has no id: just its name or its place in the list
 * can identify it, so inserting a dog in the middle shifts the position of those after it.
 */
export const dogs: Entry[] = [
  [
    "Bursztyn",
    4,
    "mieszaniec",
    "Znaleziony na plaży po sztormie. Uwielbia aportować patyki i spać z głową na bucie.",
  ],
  [
    "Fala",
    2,
    "mieszaniec w typie teriera",
    "Mała iskra. Na spacerze wita każdego, w domu chodzi krok w krok za człowiekiem.",
  ],
  [
    "Kapitan",
    11,
    "owczarek niemiecki",
    "Spokojny senior. Szuka ogrodu bez schodów i kogoś, kto ma czas na powolne spacery.",
  ],
  [
    "Mgiełka",
    6,
    "husky",
    "Potrzebuje ruchu: dwie godziny dziennie to dla niej rozgrzewka. Śpiewa, gdy słyszy karetkę.",
  ],
  ["Sztorman", 7, "labrador", "Żyje dla jedzenia, więc uczy się błyskawicznie. Świetny z dziećmi."],
  ["Iskra", 1, "mieszaniec", "Szczenię z miotu spod lasu. Jeszcze gryzie wszystko, co leży na podłodze."],
  ["Bosman", 9, "sznaucer", "Ma swoje zasady i nie lubi pośpiechu. Gdy zaufa, kładzie łapę na kolanie."],
  [
    "Perła",
    3,
    "mieszaniec w typie wyżła",
    "Delikatna i czujna. Boi się fajerwerków, za to nie boi się kąpieli.",
  ],
  ["Reksio", 5, "jamnik", "Krótkie nogi, wielkie serce. Najlepiej czuje się pod kołdrą."],
  ["Kotwica", 8, "mieszaniec", "Przyjechała z zamkniętej fermy. Uczy się, że ręka może głaskać."],
];

/**
 * Same tuple order as for the dogs, kept in a separate list because an entry doesn't say which
 * species it is. No name occurs in both lists, which keeps a name unambiguous when they are put
 * together.
 */
export const cats: Entry[] = [
  ["Śledzik", 3, "dachowiec", "Mieszkał w porcie. Kradnie ryby z talerza i udaje, że nic się nie stało."],
  ["Pianka", 2, "dachowiec", "Biała jak pianka na kawie. Mruczy, zanim jeszcze ktoś ją dotknie."],
  ["Admirał", 12, "maine coon", "Dostojny senior. Chce własnego parapetu i ciszy po dwudziestej drugiej."],
  ["Muszelka", 1, "dachowiec", "Najmniejsza z miotu, najszybsza do zabawek."],
  ["Szkwał", 5, "dachowiec", "Niezależny. Przychodzi, gdy sam uzna, że pora."],
  ["Rumianka", 7, "brytyjski krótkowłosy", "Przytula się do grzejników i do gości."],
];

/**
 * Ready-made Polish phrases in the masculine form, with neither a code nor a translation. A phrase
 * is known just by its text or its index, so reordering them changes what an index means.
 */
export const characters = ["przyjazny", "ostrożny wobec obcych", "pełen energii", "opanowany"];
/**
 * Grades from very good down to unknown. The last one stands for missing knowledge rather than for
 * the worst attitude.
 */
export const attitudes = ["bardzo dobry", "dobry", "wymaga poznania", "nieznany"];

/**
 * The record type demands both keys, so dropping one is a compile error, while an empty list would
 * be accepted. `name` is plain text, but `text` is HTML with its own paragraphs and must be
 * inserted as markup, or the tags become visible. The first item is in single quotes because its
 * link needs double quotes inside. Items carry no id or date, so their order in the array is the
 * only order there is.
 */
export const news: Record<"news" | "arrived_today", { sign: string; name: string; text: string }[]> = {
  news: [
    {
      sign: "dog",
      name: "Zimowa zbiórka koców i karmy trwa do końca stycznia",
      text: '<p>Najbardziej potrzebujemy <strong>koców bez pierza</strong> i mokrej karmy dla seniorów. Dary przyjmujemy codziennie od 9 do 17.</p><p>Lista potrzeb: <a href="https://www.morvik.example/schronisko">strona schroniska</a>.</p>',
    },
    {
      sign: "cat",
      name: "Koci pokój po remoncie: drapaki, półki i ciepła podłoga",
      text: "<p>Dwadzieścia kotów przeprowadziło się w sobotę. Odwiedziny od wtorku do niedzieli.</p>",
    },
    {
      sign: "dog",
      name: "Spacer na próbę: zanim adoptujesz, poznajcie się",
      text: "<p>Zapisz się na trzy spacery z tym samym psem. Opiekun powie, na co zwrócić uwagę.</p>",
    },
  ],
  arrived_today: [
    {
      sign: "dog",
      name: "Pies znaleziony przy ul. Portowej",
      text: "<p>Czarna obroża bez adresu, około pięciu lat. Właściciela prosimy o telefon.</p>",
    },
    {
      sign: "cat",
      name: "Kotka z kartonu na przystanku Latarnia",
      text: "<p>Zdrowa, głodna i bardzo rozmowna.</p>",
    },
  ],
};

/**
 * Unlike a news item, an article has an id and exists in two languages.
 */
interface FixedArticle {
  /**
   * Written out by hand, so it stays the same when articles are added or reordered. It must be
   * unique within the list.
   */
  id: number;
  /**
   * Either `dog` or `cat` in the data, as for the news, but typed as any string, so the compiler
   * won't catch a misspelling.
   */
  sign: string;
  /**
   * Polish first, Ukrainian second. Both are plain text.
   */
  title: Both;
  /**
   * HTML in the same language order as the title. The two versions should keep the same structure
   * of paragraphs and lists.
   */
  content: Both;
}

/**
 * Listed with the higher id first: 564948, then 564947.
 */
export const fixedArticles: FixedArticle[] = [
  {
    id: 564948,
    sign: "dog",
    title: ["Zostań wolontariuszem", "Станьте волонтером"],
    content: [
      "<p>Spacery, pomoc przy karmieniu, robienie zdjęć. Wystarczą <strong>trzy godziny w tygodniu</strong> i skończone 16 lat.</p><ul><li>szkolenie w pierwszą sobotę miesiąca,</li><li>ubezpieczenie zapewnia schronisko.</li></ul>",
      "<p>Прогулянки, допомога з годуванням, фотографії. Досить <strong>трьох годин на тиждень</strong> і 16 років.</p><ul><li>навчання в першу суботу місяця,</li><li>страхування забезпечує притулок.</li></ul>",
    ],
  },
  {
    id: 564947,
    sign: "cat",
    title: ["Ci, którzy pomagają", "Ті, хто допомагає"],
    content: [
      "<p>Dziękujemy piekarni Pod Mewą, szkole nr 7 i wszystkim, którzy co miesiąc wpłacają choćby dziesięć złotych.</p>",
      "<p>Дякуємо пекарні «Під чайкою», школі № 7 і всім, хто щомісяця переказує хоча б десять злотих.</p>",
    ],
  },
];

/**
 * Gathers everything after the header into one array, so `text` is an array even for a single
 * sentence, and empty if only a header is given. A string is a paragraph and a nested array is a
 * list of points. The first adoption question thus gets `text` with two elements: a sentence, then
 * an array of the two things to bring.
 */
const question = (header: string, ...text: (string | string[])[]) => ({ header, text });

/**
 * The shelter's position, given as an offset from the city centre: 0.021 degrees north and 0.034
 * degrees west. Moving the centre therefore moves the shelter with it. The sums are converted to
 * strings without rounding, so they may show a long floating-point tail. The object is spread into
 * the contact data of both languages, which keeps the two maps on the same point.
 */
const place = { lat: String(centre.latitude + 0.021), lng: String(centre.longitude - 0.034) };

/** These are part of the city's fixed texts. */
export const shelterTexts = {
  pl: {
    animals_agreements_link: "https://www.morvik.example/adopcja.pdf",
    animals_faq: [
      {
        title: "Adopcja",
        questions: [
          question("Jak adoptować zwierzę?", "Przyjdź, poznaj je i wypełnij ankietę.", [
            "dowód osobisty",
            "smycz lub transporter",
          ]),
          question("Ile to kosztuje?", "Nic. Prosimy tylko o obrożę i dobre serce."),
        ],
      },
      {
        title: "Znalezione zwierzęta",
        questions: [question("Co zrobić, gdy znajdę psa?", "Zadzwoń do nas. Przyjedziemy o każdej porze.")],
      },
      {
        title: "Zasady adopcji wirtualnej",
        questions: [
          question(
            "Na czym polega?",
            "Co miesiąc wpłacasz na karmę i leczenie wybranego zwierzęcia. Ono zostaje u nas.",
          ),
          question("Jak długo trwa?", "Tak długo, jak chcesz. Możesz zrezygnować w każdej chwili."),
        ],
      },
    ],
    animals_privacy_faq: [
      {
        title: "Kto przetwarza dane",
        questions: [
          question(
            "Administrator",
            "Schronisko Merdalin. Danych używamy tylko do kontaktu w sprawie adopcji.",
          ),
        ],
      },
    ],
    animals_contact: {
      title: "Schronisko Merdalin",
      location: "Leśna 12, Morvik",
      phone: "555 010 040",
      email: "schronisko@morvik.example",
      adopt_title: "Chcesz adoptować?",
      adopt: [
        "Odwiedziny codziennie od 10 do 16, w środy do 18.",
        "Ostatnie wejście pół godziny przed zamknięciem.",
      ],
      map_title: "Jak do nas trafić",
      ...place,
    },
  },
  ua: {
    animals_faq: [
      {
        title: "Адопція",
        questions: [
          question("Як забрати тварину додому?", "Приходьте, познайомтеся і заповніть анкету.", [
            "документ",
            "повідець або переноска",
          ]),
          question("Скільки це коштує?", "Нічого. Просимо лише нашийник і добре серце."),
        ],
      },
      {
        title: "Знайдені тварини",
        questions: [question("Що робити, коли я знайду собаку?", "Зателефонуйте нам. Приїдемо будь-коли.")],
      },
      {
        title: "Правила віртуальної адопції",
        questions: [
          question(
            "У чому вона полягає?",
            "Щомісяця ви оплачуєте корм і лікування обраної тварини. Вона лишається в нас.",
          ),
          question("Як довго триває?", "Скільки забажаєте. Відмовитися можна будь-коли."),
        ],
      },
    ],
    // The policy hasn't been translated yet.
    animals_contact: {
      title: "Притулок «Merdalin»",
      location: "Leśna 12, Morvik",
      phone: "555 010 040",
      email: "schronisko@morvik.example",
      adopt_title: "Хочете забрати тварину?",
      adopt: ["Відвідини щодня з 10 до 16, у середу до 18.", "Останній вхід за пів години до закриття."],
      map_title: "Як нас знайти",
      ...place,
    },
  },
};
