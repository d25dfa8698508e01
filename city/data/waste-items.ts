import type { WasteItem } from "@/waste/sorting/queries";

/** Items by the number of their kind of waste; after the dash, a hint. */
const items: Record<number, { bin: string; names: string }> = {
  1: {
    bin: "PUNKT ZBIÓRKI ODPADÓW NIEBEZPIECZNYCH",
    names: `akumulator samochodowy - Przyjmą go też sklepy, które sprzedają nowe.
      bateria - Pojemniki stoją w szkołach, urzędach i większych sklepach.
      farba w puszce - Pustą i suchą puszkę wrzuć do metali.
      klej
      lampa energooszczędna - Zawiera rtęć: nie stłucz jej.
      lekarstwa przeterminowane - Przyjmują je apteki. Pudełko i ulotkę wrzuć do papieru.
      lakier do paznokci
      olej silnikowy
      strzykawka
      świetlówka - Zawiera rtęć: nie stłucz jej.
      termometr rtęciowy`,
  },
  2: {
    bin: "SZKŁO",
    names: `butelka szklana - Opróżnij ją i odkręć nakrętkę.
      butelka po oleju szklana
      butelka po perfumach
      słoik - Nie musisz go myć, wystarczy opróżnić.
      słoik po kremie`,
  },
  3: {
    bin: "METALE I TWORZYWA SZTUCZNE",
    names: `butelka plastikowa - Odkręć i zgnieć.
      folia aluminiowa
      folia bąbelkowa
      kapsel
      karton po mleku - Opróżnij i zgnieć.
      karton po soku - Opróżnij i zgnieć.
      kubek po jogurcie - Wystarczy opróżnić.
      nakrętka od słoika
      opakowanie po szamponie
      plastikowa torba
      puszka po konserwie
      puszka po napoju - Zgnieć ją.
      styropian opakowaniowy
      tubka po paście do zębów`,
  },
  4: {
    bin: "PAPIER",
    names: `gazeta
      karton - Złóż go, żeby zajmował mniej miejsca.
      katalog
      koperta - Z okienkiem też.
      książka - W dobrym stanie przyjmie ją biblioteka.
      papier do pakowania - Bez folii i brokatu.
      pudełko po butach
      rolka po papierze toaletowym
      ulotka
      zeszyt`,
  },
  5: {
    bin: "ODPADY ZMIESZANE",
    names: `chusteczka higieniczna
      długopis
      gąbka do naczyń
      guma do żucia
      kość
      kubek porcelanowy
      lustro
      maszynka do golenia
      niedopałek
      paragon - Papier termiczny nie nadaje się do przetworzenia.
      pielucha
      pudełko po pizzy tłuste - Czystą pokrywkę wrzuć do papieru.
      szczoteczka do zębów
      talerz porcelanowy
      worek z odkurzacza
      żarówka zwykła
      żwirek dla kota`,
  },
  6: { bin: "ZIELONE", names: "chwasty\ngałęzie drobne\nliście\ntrawa skoszona" },
  7: { bin: "POPIÓŁ", names: "popiół z kominka - Musi być zimny.\npopiół z pieca - Musi być zimny." },
  8: {
    bin: "ODBIÓR NA TELEFON",
    names: "kuchenka elektryczna\nlodówka\nmonitor\npralka\ntelewizor\nzamrażarka\nzmywarka",
  },
  9: {
    bin: "ODPADY WIELKOGABARYTOWE",
    names: `biurko
      choinka sztuczna
      dywan
      fotel
      kanapa
      krzesło
      lampa stojąca - Najpierw wykręć żarówkę. Bez kabla, inaczej to elektroodpad.
      materac
      rower
      szafa
      wózek dziecięcy`,
  },
  10: {
    bin: "BIO",
    names: `chleb - Bez worka.
      fusy po kawie - Z papierowym filtrem.
      kwiaty cięte
      obierki
      owoce
      skorupki jaj
      torebka po herbacie - Bez metalowej zszywki.
      warzywa`,
  },
  11: {
    bin: "ODPADY BUDOWLANE",
    names: "cegła\ndeska podłogowa\ndrzwi\ngruz\nokno\npłytki ceramiczne\numywalka",
  },
  12: {
    bin: "PUNKT ZBIÓRKI ELEKTROODPADÓW",
    names: `czajnik elektryczny
      drukarka - Tusz i toner oddaj osobno.
      ładowarka
      lampa biurkowa - Żarówkę oddaj osobno.
      lampki choinkowe
      odkurzacz
      słuchawki
      telefon - Najpierw wyjmij kartę i usuń swoje dane.
      żelazko`,
  },
  13: {
    bin: "TEKSTYLIA",
    names: "bluza\nbuty - Zwiąż je w pary.\nfirana\nkoc\nkoszula\npościel\nręcznik\nspodnie",
  },
};

export const wasteItems = Object.entries(items)
  .flatMap(([type, { bin, names }]) =>
    names.split("\n").map((line): WasteItem => {
      const [name = "", description = ""] = line.trim().split(" - ");
      return { name, description, type_id: Number(type), bin: { name: bin } };
    }),
  )
  .sort((a, b) => a.name.localeCompare(b.name, "pl"));
