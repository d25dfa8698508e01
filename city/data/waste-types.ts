import type { Kind as WasteKind } from "@/waste/sorting/kinds";
import type { Loose } from "../sent";

interface Kind {
  id: number;
  name: string;
  img: string;
  titles?: [allowed: string, disallowed: string, throwTo: string];
  allowed: string[];
  disallowed: string[];
  throwTo: string | string[];
}

const usual: NonNullable<Kind["titles"]> = ["Wrzucaj", "Nie wrzucaj", "Gdzie"];
const handedIn: Kind["titles"] = ["Możesz oddać", "Nie przyjmujemy", "Gdzie"];

const kinds: Kind[] = [
  {
    id: 2,
    name: "SZKŁO",
    img: "glass",
    allowed: ["puste butelki szklane", "puste słoiki", "szklane opakowania po kosmetykach"],
    disallowed: [
      "ceramika, porcelana i fajans → odpady zmieszane",
      "szkło żaroodporne i kryształy → odpady zmieszane",
      "szyby okienne i samochodowe → PSZOK",
      "świetlówki i termometry rtęciowe → odpady niebezpieczne",
      "nakrętki i kapsle → metale i tworzywa sztuczne",
    ],
    throwTo: "Zielony worek lub pojemnik",
  },
  {
    id: 3,
    name: "METALE I TWORZYWA SZTUCZNE",
    img: "plastic",
    allowed: [
      "zgniecione butelki plastikowe",
      "plastikowe opakowania po żywności",
      "kartony po mleku i sokach",
      "opakowania po chemii domowej i kosmetykach",
      "torby foliowe i folia",
      "puszki i folia aluminiowa",
      "metalowe nakrętki i kapsle",
    ],
    disallowed: [
      "opakowania z zawartością → najpierw je opróżnij",
      "opakowania po olejach, farbach i lakierach → odpady niebezpieczne",
      "duże zabawki i meble z plastiku → odpady wielkogabarytowe",
      "pieluchy jednorazowe → odpady zmieszane",
    ],
    throwTo: "Żółty worek lub pojemnik",
  },
  {
    id: 4,
    name: "PAPIER",
    img: "paper",
    allowed: [
      "gazety, czasopisma i książki",
      "kartony i papierowe opakowania",
      "zeszyty, koperty i papier biurowy",
    ],
    disallowed: [
      "brudny lub tłusty papier → odpady zmieszane",
      "zużyte ręczniki papierowe i chusteczki → odpady zmieszane",
      "kartony po mleku i sokach → metale i tworzywa sztuczne",
      "paragony i tapety → odpady zmieszane",
    ],
    throwTo: "Niebieski worek lub pojemnik",
  },
  {
    id: 10,
    name: "BIO",
    img: "bio",
    allowed: [
      "obierki warzyw i owoców",
      "resztki jedzenia pochodzenia roślinnego",
      "fusy po kawie i herbacie",
      "skorupki jaj",
      "zwiędłe kwiaty i rośliny doniczkowe",
    ],
    disallowed: [
      "kości i resztki mięsa → odpady zmieszane",
      "olej i tłuszcz → PSZOK",
      "odchody zwierząt i żwirek → odpady zmieszane",
      "torby foliowe → metale i tworzywa sztuczne",
    ],
    throwTo: "Brązowy pojemnik lub kompostownik",
  },
  {
    id: 5,
    name: "ODPADY ZMIESZANE",
    img: "residues",
    allowed: [
      "brudny lub tłusty papier",
      "zużyte ręczniki papierowe i chusteczki",
      "pieluchy i środki higieniczne",
      "żwirek dla kota",
      "kości i resztki mięsa",
      "zbita porcelana, lustra i zwykłe żarówki",
      "gąbki, szczoteczki do zębów i maszynki do golenia",
    ],
    disallowed: [
      "wszystko, co da się posegregować → właściwe pojemniki",
      "elektrośmieci → małe lub duże elektroodpady",
      "meble → odpady wielkogabarytowe",
      "gruz → odpady budowlane",
    ],
    throwTo: "Pojemnik w innym kolorze niż pojemniki do segregacji",
  },
  {
    id: 6,
    name: "ZIELONE",
    img: "green",
    allowed: ["skoszona trawa", "liście", "drobne gałęzie", "kwiaty i chwasty"],
    disallowed: ["ziemia i kamienie → PSZOK"],
    throwTo: "Brązowy worek wystawiony w dniu odbioru lub kompostownik",
  },
  {
    id: 7,
    name: "POPIÓŁ",
    img: "ash",
    titles: ["Odbieramy", "Pamiętaj", "Gdzie"],
    allowed: ["zimny popiół z domowych pieców i kominków"],
    disallowed: ["gorący popiół może wywołać pożar", "nie mieszaj popiołu z innymi odpadami"],
    throwTo: "Metalowy pojemnik",
  },
  {
    id: 9,
    name: "ODPADY WIELKOGABARYTOWE",
    img: "bulky",
    allowed: [
      "kanapy, fotele, łóżka i materace",
      "szafy, komody, stoły i krzesła",
      "dywany i wykładziny",
      "wózki i foteliki dziecięce",
      "rowery, narty i sanki",
      "walizki i suszarki na pranie",
    ],
    disallowed: [
      "sprzęt AGD i RTV → duże elektroodpady",
      "drzwi, okna i armatura → odpady budowlane",
      "opony i części samochodowe → PSZOK",
    ],
    throwTo: "Zamów odbiór w aplikacji i wystaw odpady w umówionym dniu",
  },
  {
    id: 11,
    name: "ODPADY BUDOWLANE",
    img: "construction",
    titles: ["Wrzucaj", "Uwaga", "Zawozimy"],
    allowed: [
      "beton, cegła i dachówka",
      "płytki, tynk i płyty gipsowe",
      "drzwi i okna",
      "umywalki, wanny i rury",
    ],
    disallowed: [
      "przyjmujemy tylko odpady z drobnych remontów wykonanych samodzielnie",
      "azbest i papę oddaje się osobno, tel. 555 010 030",
    ],
    throwTo: "Mieszkańcy zawożą sami do regionalnego zakładu, Zelmowo, ul. Składowa 1",
  },
  {
    id: 13,
    name: "TEKSTYLIA",
    img: "textiles",
    allowed: ["ubrania", "buty związane w pary", "torebki i paski", "pościel, ręczniki, zasłony i obrusy"],
    disallowed: [
      "mokre lub brudne tekstylia → odpady zmieszane",
      "dywany i materace → odpady wielkogabarytowe",
    ],
    throwTo: [
      "Ubraniomat, ul. Ratuszowa 1",
      "Skrzynki na używaną odzież:",
      "",
      "- Biblioteka nr 1, ul. Lipowa 4",
      "- Biblioteka nr 2, ul. Morska 17",
      "- Dom Kultury, ul. Parkowa 2",
      "PSZOK, ul. Zielona 40",
    ],
  },
  {
    id: 8,
    name: "DUŻE ELEKTROODPADY",
    img: "electrical",
    titles: ["Możesz oddać", "Nie przyjmujemy", "Odbiór na telefon"],
    allowed: [
      "lodówki i zamrażarki",
      "pralki, suszarki i zmywarki",
      "kuchenki i piekarniki",
      "telewizory i monitory",
    ],
    disallowed: ["drobny sprzęt → małe elektroodpady", "baterie i świetlówki → odpady niebezpieczne"],
    throwTo: "Odbierzemy z domu po zgłoszeniu, tel. 555 010 020",
  },
  {
    id: 12,
    name: "MAŁE ELEKTROODPADY",
    img: "electrical",
    titles: ["Możesz oddać", "Uwaga", "Gdzie"],
    allowed: [
      "telefony, laptopy i tablety",
      "żelazka, suszarki do włosów i czajniki",
      "odkurzacze i elektronarzędzia",
      "kable, ładowarki i przedłużacze",
    ],
    disallowed: ["zanim oddasz urządzenie, wyjmij baterie"],
    throwTo: "Punkt zbiórki odpadów niebezpiecznych lub zbiórka objazdowa",
  },
  {
    id: 1,
    name: "ODPADY NIEBEZPIECZNE",
    img: "hazardous",
    titles: handedIn,
    allowed: [
      "baterie i akumulatory",
      "przeterminowane leki",
      "termometry rtęciowe",
      "świetlówki i żarówki energooszczędne",
      "farby, lakiery, kleje i rozpuszczalniki",
      "oleje silnikowe i środki ochrony roślin",
    ],
    disallowed: ["zwykłe żarówki → odpady zmieszane", "opony → PSZOK"],
    throwTo: "Punkt zbiórki odpadów niebezpiecznych lub zbiórka objazdowa",
  },
];

/** The kinds of waste in the order in which the city lists them; their lists travel as texts. */
export const wasteTypes = kinds.map(
  (
    { id, name, img, titles = usual, allowed, disallowed, throwTo },
    sort,
  ): Loose<WasteKind, "allowed" | "disallowed" | "throw_to"> => ({
    id,
    name,
    img: `img/waste/${img}.png`,
    allowed: JSON.stringify(allowed),
    disallowed: JSON.stringify(disallowed),
    sort,
    allowed_title: titles[0],
    disallowed_title: titles[1],
    throw_to: JSON.stringify(throwTo),
    throw_to_title: titles[2],
  }),
);
