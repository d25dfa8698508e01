import type { Point } from "../morvik/geometry";

interface BathingSite {
  title: string;
  address: string;
  /** In kilometres east and north of the market square. */
  at: Point;
  hours: string;
  /** In days from today. */
  season: [first: number, last: number];
  flag: string;
  /** Metres of shore. */
  length: number;
  area: string;
  /** How clean the water was in the last years, the newest first; 1 is the best. */
  classes: number[];
  facilities: (keyof typeof facilities)[];
  /** Air, water, and kilometres of wind an hour. */
  measured: [air: number, water: number, wind: number];
}

/** By the numbers of the pictures that the service for bathing waters has of them. */
export const facilities = {
  toalety: 2,
  prysznice: 3,
  "stanowisko ratowników": 4,
  "punkt pierwszej pomocy": 5,
  "zejście dla wózków": 6,
  parking: 7,
  "stojaki na rowery": 8,
  gastronomia: 9,
  "boisko do siatkówki": 11,
  "plac zabaw": 12,
  "wypożyczalnia sprzętu": 13,
  przebieralnie: 15,
  "przystanek autobusowy": 20,
  "kosze na odpady": 21,
};

/** Classes of the water, as the service words them. */
export const classes = ["", "doskonała", "dobra", "dostateczna", "niedostateczna"];

export const bathingSites: Record<string, BathingSite> = {
  98: {
    title: "Kąpielisko Zdrój przy Molo",
    address: "ul. Nadmorska 1, Morvik",
    at: [-2.2, 2.53],
    hours: "00:00 - 23:59",
    season: [-40, 30],
    flag: "Biała",
    length: 400,
    area: "Morze Bałtyckie",
    classes: [1, 1, 2, 1],
    facilities: [
      "toalety",
      "prysznice",
      "stanowisko ratowników",
      "punkt pierwszej pomocy",
      "zejście dla wózków",
      "gastronomia",
      "przebieralnie",
      "kosze na odpady",
    ],
    measured: [24, 19, 0],
  },
  97: {
    title: "Kąpielisko Bursztynowo",
    address: "ul. Wydmowa 14, Morvik",
    at: [-5.5, 2.85],
    hours: "00:00 - 23:59",
    season: [-60, 0],
    flag: "Biała",
    length: 250,
    area: "Morze Bałtyckie",
    classes: [2, 2, 1, 3],
    facilities: ["toalety", "stanowisko ratowników", "parking", "stojaki na rowery", "boisko do siatkówki"],
    measured: [23, 18, 12],
  },
  96: {
    title: "Kąpielisko Latarnia",
    address: "ul. Latarników 30, Morvik",
    at: [5, 3.68],
    hours: "10:00 - 18:00",
    season: [40, 130],
    flag: "Czerwona",
    length: 180,
    area: "Morze Bałtyckie",
    classes: [3, 4, 2, 2],
    facilities: ["toalety", "wypożyczalnia sprzętu", "plac zabaw", "przystanek autobusowy"],
    measured: [21, 16, 26],
  },
};
