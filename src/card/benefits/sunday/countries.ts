/** By the sign on their number plates. Other countries can't be chosen. */
const countries: Record<string, Record<string, string> | undefined> = {
  A: { pl: "Austria", ua: "Австрія" },
  B: { pl: "Belgia", ua: "Бельгія" },
  BG: { pl: "Bułgaria", ua: "Болгарія" },
  CDN: { pl: "Kanada", ua: "Канада" },
  CZ: { pl: "Czechy", ua: "Чехія" },
  DK: { pl: "Dania", ua: "Данія" },
  EST: { pl: "Estonia", ua: "Естонія" },
  F: { pl: "Francja", ua: "Франція" },
  D: { pl: "Niemcy", ua: "Німеччина" },
  GR: { pl: "Grecja", ua: "Греція" },
  H: { pl: "Węgry", ua: "Угорщина" },
  IRL: { pl: "Irlandia", ua: "Ірландія" },
  I: { pl: "Włochy", ua: "Італія" },
  LV: { pl: "Łotwa", ua: "Латвія" },
  LT: { pl: "Litwa", ua: "Литва" },
  NL: { pl: "Holandia", ua: "Нідерланди" },
  N: { pl: "Norwegia", ua: "Норвегія" },
  PL: { pl: "Polska", ua: "Польща" },
  P: { pl: "Portugalia", ua: "Португалія" },
  RO: { pl: "Rumunia", ua: "Румунія" },
  SK: { pl: "Słowacja", ua: "Словаччина" },
  E: { pl: "Hiszpania", ua: "Іспанія" },
  S: { pl: "Szwecja", ua: "Швеція" },
  CH: { pl: "Szwajcaria", ua: "Швейцарія" },
  TR: { pl: "Turcja", ua: "Туреччина" },
  UA: { pl: "Ukraina", ua: "Україна" },
  UK: { pl: "Wielka Brytania", ua: "Великобританія" },
  USA: { pl: "Stany Zjednoczone Ameryki", ua: "Сполучені Штати Америки" },
};

/** A country as the form offers it: "Polska (PL)". */
export function countryName(sign: string, language: string): string | undefined {
  const name = Object.hasOwn(countries, sign) && countries[sign]?.[language];
  return name ? `${name} (${sign})` : undefined;
}
