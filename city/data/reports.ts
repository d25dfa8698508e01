/** A kind of fault: its number and name at the city, an icon for its photos, and what residents write about it. */
interface Kind {
  /**
   * Made of the category's id and two more digits: category "5" has 501 to 506 and category "39"
   * has 3901 to 3904. BULKY_WASTE, 900, breaks this pattern inside category "70", so do not work
   * out the category from the number. Past reports store the two separately, as kindId and
   * categoryId.
   */
  id: number;
  /**
   * The Polish label of the kind. Past reports do not copy it; they keep only the number, so a
   * changed title needs no change there.
   */
  title: string;
  /**
   * Given to picture for every photo of a past report, together with a number that grows from
   * photo to photo. Kinds may share an icon, as three of the waste kinds share "trash", so it does
   * not identify a kind.
   */
  sign: string;
  /**
   * One of these is drawn for each past report, with equal chances, so a kind with a single text
   * repeats it in all its reports. The list may be empty only for a kind that is left out of the
   * draw: picking from an empty list would give undefined where a report's text is expected. That
   * is why BULKY_WASTE, which has no texts, is filtered out first.
   */
  texts: readonly string[];
  /** On the sand, where there are no houses. */
  isOnBeach?: boolean;
}

/**
 * Past reports are drawn in two steps, first a category by its share and then one of its kinds
 * with equal chances. "Latarnie" has a share of 8 and two kinds, so each kind makes up about 4 per
 * cent of the reports. Adding a kind therefore makes its neighbours rarer and leaves other
 * categories as they were.
 */
interface Category {
  /**
   * A string, while the ids of kinds are numbers, so a strict comparison between the two is false
   * even for equal digits. The list is not in numeric order: it starts "5", "39", "1".
   */
  id: string;
  /**
   * The department is no substitute for this or the id, since Zarząd Dróg handles both "Drogi" and
   * "Sygnalizacja".
   */
  title: string;
  /** The department that handles it. */
  institution: string;
  /** The share of reports about it, in per cent. */
  share: number;
  /**
   * At least one kind has to remain once BULKY_WASTE is taken out; otherwise the draw for past
   * reports gives undefined and reading its isOnBeach throws. "Odpady" keeps four of its five
   * kinds, so each gets about 3.5 of its 14 per cent.
   */
  kinds: readonly Kind[];
}

/**
 * The texts are gathered from all the remaining arguments, so a call without them gives an empty
 * list and not undefined. The result has no isOnBeach, which counts as false; the two beach kinds
 * spread the result into a new object and add the flag there. Those reports then get a point on
 * the sand instead of one on a street.
 */
const kind = (id: number, title: string, sign: string, ...texts: string[]): Kind => ({
  id,
  title,
  sign,
  texts,
});

/** Bulky waste. It is ordered in the waste section, not reported as a fault. */
export const BULKY_WASTE = 900;

/**
 * The shares add up to 100. Past reports build a list in which each category appears as many times
 * as its share and then draw from it: "Drogi" fills 24 of 100 slots, which gives about 1008 of
 * 4200 reports. Shares must be whole numbers and not negative, because they are used as array
 * lengths and others would throw a RangeError. When one share changes, adjust another, or the
 * numbers stop being percentages.
 */
export const categories: readonly Category[] = [
  {
    id: "5",
    title: "Drogi",
    institution: "Zarząd Dróg",
    share: 24,
    kinds: [
      kind(
        501,
        "Uszkodzona jezdnia",
        "road-horizon",
        "Głęboka dziura na prawym pasie, samochody zjeżdżają na lewy, żeby ją ominąć.",
        "Po zimie asfalt się wykruszył. Wczoraj ktoś stracił tu oponę.",
        "Jezdnia zapadła się wzdłuż świeżo zasypanego wykopu.",
      ),
      kind(
        502,
        "Uszkodzona nawierzchnia",
        "barricade",
        "Płyty chodnikowe są podniesione przez korzenie, moja mama się tu przewróciła.",
        "Brakuje kilku kostek w chodniku, po deszczu stoi tam woda.",
      ),
      kind(
        503,
        "Przekręcone lub uszkodzone znaki drogowe",
        "traffic-cone",
        "Znak ustąp pierwszeństwa jest obrócony i widać go tylko z bocznej ulicy.",
        "Znak zakazu postoju leży na trawniku.",
      ),
      kind(
        504,
        "Niedrożne studzienki burzowe",
        "drop",
        "Po każdym deszczu zbiera się tu kałuża na całą szerokość ulicy, studzienka jest pełna piasku.",
      ),
      kind(
        505,
        "Nieodśnieżone chodniki",
        "snowflake",
        "Od trzech dni nikt nie odśnieżył chodnika, z wózkiem trzeba iść jezdnią.",
      ),
      kind(
        506,
        "Źle zaparkowany samochód",
        "letter-circle-p",
        "Samochód stoi na chodniku od tygodnia i nie da się przejść z wózkiem.",
        "Auto zastawia wyjazd z podwórka, tędy wjeżdża też karetka.",
      ),
    ],
  },
  {
    id: "39",
    title: "Transport",
    institution: "Zarząd Transportu Miejskiego",
    share: 8,
    kinds: [
      kind(
        3901,
        "Zniszczony przystanek",
        "bus",
        "Wybita szyba w wiacie, szkło leży na ławce i na chodniku.",
        "Dach wiaty przecieka, a ławka jest złamana.",
      ),
      kind(
        3902,
        "Zniszczony lub nieczytelny rozkład jazdy",
        "bus",
        "Rozkład wypłowiał i nie da się odczytać godzin wieczornych.",
      ),
      kind(3903, "Brudny przystanek", "broom", "Na przystanku leżą butelki i resztki jedzenia."),
      kind(
        3904,
        "Uszkodzony/niedziałający parkomat",
        "letter-circle-p",
        "Parkomat nie przyjmuje monet ani karty, ekran jest ciemny.",
      ),
    ],
  },
  {
    id: "1",
    title: "Uszkodzenia",
    institution: "Zarząd Mienia Miejskiego",
    share: 11,
    kinds: [
      kind(
        101,
        "Uszkodzona ławka, kosz na śmieci",
        "hammer",
        "W ławce brakuje dwóch desek, wystają z niej śruby.",
        "Kosz jest wyrwany i leży w krzakach.",
      ),
      kind(
        102,
        "Uszkodzony plac zabaw, siłownia plenerowa",
        "beach-ball",
        "Łańcuch huśtawki jest prawie przetarty, dzieci nadal się na niej bujają.",
        "Zjeżdżalnia jest pęknięta i ma ostre krawędzie.",
      ),
      kind(103, "Wulgarne napisy, graffiti", "spray-bottle", "Wulgarny napis na ścianie naprzeciwko szkoły."),
      kind(104, "Wandalizm", "hammer", "Ktoś powyrywał w nocy słupki przy ścieżce rowerowej."),
    ],
  },
  {
    id: "50",
    title: "Zieleń",
    institution: "Zarząd Zieleni",
    share: 12,
    kinds: [
      kind(
        5001,
        "Powalone drzewo",
        "tree",
        "Po nocnej wichurze drzewo leży w poprzek chodnika.",
        "Duży konar wisi nad ścieżką i w każdej chwili może spaść.",
      ),
      kind(
        5002,
        "Zniszczona zieleń",
        "plant",
        "Trawnik jest rozjechany przez samochody, zostało samo błoto.",
        "Ktoś połamał świeżo posadzone drzewka.",
      ),
      kind(5003, "Zalegające liście", "leaf", "Mokre liście leżą na schodach i jest bardzo ślisko."),
    ],
  },
  {
    id: "60",
    title: "Zwierzęta",
    institution: "Straż Miejska",
    share: 6,
    kinds: [
      kind(
        6001,
        "Chore/ranne zwierzęta",
        "bird",
        "Mewa ze złamanym skrzydłem siedzi pod blokiem od rana.",
        "Ranny jeż przy śmietniku, nie ucieka przed ludźmi.",
      ),
      kind(
        6002,
        "Dzikie/bezpańskie zwierzęta",
        "dog",
        "Duży pies bez obroży biega przy przedszkolu.",
        "Dziki ryją trawnik między blokami, wieczorem strach wyjść z psem.",
      ),
      kind(6003, "Martwe zwierzęta", "paw-print", "Na poboczu leży potrącony lis."),
    ],
  },
  {
    id: "90",
    title: "Pozostałe",
    institution: "Centrum Kontaktu",
    share: 5,
    kinds: [
      kind(
        9001,
        "Niedziałający hot-spot",
        "wifi-high",
        "Sieć miejska jest widoczna, ale nie da się z nią połączyć.",
      ),
      kind(9002, "Niedziałający infokiosk", "plug", "Ekran infokiosku zawiesił się na stronie startowej."),
      kind(
        9003,
        "Bezpieczeństwo i porządek",
        "warning",
        "Opuszczony budynek jest otwarty, bawią się w nim dzieci.",
      ),
    ],
  },
  {
    id: "70",
    title: "Odpady",
    institution: "Zakład Oczyszczania",
    share: 14,
    kinds: [
      kind(
        7001,
        "Przepełnione kontenery",
        "trash",
        "Kontenery na plastik są pełne od piątku, worki leżą dookoła.",
        "Wiatr roznosi śmieci z przepełnionych kontenerów po całym osiedlu.",
      ),
      kind(
        7002,
        "Dzikie wysypisko",
        "trash",
        "Ktoś wyrzucił opony i gruz na skraju lasu.",
        "Za garażami leżą stare okna i worki z budowy.",
      ),
      kind(7003, "Nieodebrane śmieci", "trash", "Śmieci miały być odebrane we wtorek, nikt nie przyjechał."),
      kind(7004, "Spalanie odpadów", "fire", "Co wieczór z komina leci czarny dym i czuć palony plastik."),
      kind(BULKY_WASTE, "Odpady wielkogabarytowe", "couch"),
    ],
  },
  {
    id: "110",
    title: "Plaża",
    institution: "Zarząd Plaż",
    share: 4,
    kinds: [
      {
        ...kind(
          11001,
          "Zanieczyszczenia na plaży",
          "waves",
          "Morze wyrzuciło kawałki sieci i plastiku, leżą wzdłuż całego zejścia.",
          "Przy wydmie leży potłuczone szkło.",
        ),
        isOnBeach: true,
      },
      {
        ...kind(11002, "Kosze pełne odpadów na plaży", "umbrella", "Kosze są pełne, mewy rozwlekają śmieci."),
        isOnBeach: true,
      },
    ],
  },
  {
    id: "140",
    title: "Awaria",
    institution: "Wodociągi Morvik",
    share: 5,
    kinds: [
      kind(14001, "Awaria wodociągu", "pipe", "Woda wybija spod asfaltu i płynie całą ulicą."),
      kind(
        14002,
        "Brak prądu w kilku lub kilkunastu budynkach",
        "lightning",
        "Od godziny nie ma prądu w całym kwartale, windy stoją.",
      ),
      kind(14003, "Wycieki bądź awarie hydrantów", "drop", "Z hydrantu kapie woda, zrobiła się już kałuża."),
    ],
  },
  {
    id: "150",
    title: "Sygnalizacja",
    institution: "Zarząd Dróg",
    share: 3,
    kinds: [
      kind(
        15001,
        "Źle działająca sygnalizacja świetlna",
        "traffic-signal",
        "Zielone dla pieszych trwa cztery sekundy, starsi ludzie nie zdążą przejść.",
        "Przycisk dla pieszych nie działa, czerwone świeci bez końca.",
      ),
      kind(
        15002,
        "Brak świateł sygnalizacyjnych",
        "traffic-signal",
        "Światła na całym skrzyżowaniu są ciemne.",
      ),
    ],
  },
  {
    id: "160",
    title: "Latarnie",
    institution: "Oświetlenie Miejskie",
    share: 8,
    kinds: [
      kind(
        16001,
        "Uszkodzone latarnie oświetlenia ulic i placów",
        "lamp",
        "Latarnia nie świeci od kilku dni, przejście dla pieszych jest całkiem ciemne.",
        "Trzy latarnie z rzędu nie świecą, dzieci wracają tędy ze szkoły.",
        "Latarnia miga całą noc prosto w okna sypialni.",
      ),
      kind(16002, "Święcąca w dzień latarnia", "lightbulb", "Latarnia świeci także w dzień."),
    ],
  },
];

/** The official answer, by the state of the report. */
export const comments: Record<string, readonly string[]> = {
  oczekujące: [""],
  otwarte: [
    "",
    "Zgłoszenie przekazano do właściwej jednostki.",
    "Dziękujemy, sprawdzimy to w najbliższych dniach.",
  ],
  "w trakcie naprawiania": [
    "Ekipa jest na miejscu.",
    "Naprawę zaplanowano na ten tydzień.",
    "Czekamy na część zamienną. Miejsce zostało zabezpieczone.",
  ],
  naprawione: [
    "Usterka została usunięta. Dziękujemy za zgłoszenie!",
    "Naprawione, dziękujemy za czujność.",
    "Prace zakończono. Gdyby problem wrócił, prosimy o nowe zgłoszenie.",
  ],
  zamknięte: [
    "Na miejscu nie stwierdzono usterki.",
    "Teren nie należy do miasta, sprawę przekazano właścicielowi.",
  ],
  usunięte: ["Zgłoszenie powtarza wcześniejsze."],
};
