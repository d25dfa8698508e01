import { band, curve, type Point } from "./geometry";

/**
 * The parts of the map that are drawn by hand: sea, river, woods, railway and main roads, in kilometres east and north
 * of the market square.
 */

type RoadClass = "motorway" | "primary" | "secondary" | "street";

export interface Road {
  name: string;
  class: RoadClass;
  line: Point[];
}

export interface Area {
  name: string;
  kind: "park" | "wood" | "cemetery" | "beach" | "harbour" | "square" | "stadium" | "allotments";
  ring: Point[];
}

const straight = (points: readonly Point[]) => points.map(([x, y]): Point => [x * 1000, y * 1000]);

const westCoast = curve([
  [-60, -4],
  [-30, -1],
  [-14, 1.1],
  [-10, 1.95],
  [-7.5, 2.6],
  [-5.5, 2.9],
  [-3.8, 2.85],
  [-2.2, 2.55],
  [-0.9, 2.2],
  [0.25, 2.05],
]);
const quays = straight([
  [0.42, 2.3],
  [0.95, 2.3],
  [1.05, 2.42],
  [1.36, 2.46],
  [1.39, 1.8],
  [1.6, 1.81],
  [1.62, 2.5],
  [2, 2.55],
  [2.03, 1.9],
  [2.27, 1.92],
  [2.29, 2.6],
  [2.72, 2.66],
  [2.76, 2.1],
  [3.02, 2.12],
  [3.04, 2.6],
  [3.45, 2.62],
]);
const eastCoast = curve([
  [3.8, 2.72],
  [4.4, 3.1],
  [5, 3.75],
  [5.7, 4.35],
  [6.5, 4.6],
  [7.1, 4.35],
  [7.8, 3.7],
  [9.5, 3.3],
  [14, 3.7],
  [30, 6],
  [60, 8],
]);
export const sea: Point[] = [
  ...westCoast,
  ...quays,
  ...eastCoast,
  ...straight([
    [400, 60],
    [400, 500],
    [-400, 500],
    [-400, -60],
  ]),
];

export const river = curve([
  [4.5, -30],
  [2.2, -16],
  [2.9, -11],
  [2, -8.6],
  [2.5, -7],
  [1.7, -5.6],
  [0.4, -4.6],
  [0.1, -3.4],
  [0.85, -2.35],
  [1.05, -1.4],
  [0.55, -0.5],
  [0.4, 0.45],
  [0.7, 1.35],
  [0.68, 2.4],
]);
export const canal = curve([
  [1, -1.65],
  [1.5, -1],
  [1.6, -0.1],
  [1.35, 0.75],
  [0.7, 1.35],
]);
const lake = curve(
  [
    [-5.9, -2.2],
    [-5.2, -1.95],
    [-4.7, -2.2],
    [-4.85, -2.55],
    [-5.4, -2.6],
    [-5.6, -2.95],
    [-6.1, -2.8],
  ],
  { closed: true },
);
const pond = curve(
  [
    [-1.45, -2.5],
    [-1.2, -2.42],
    [-1.05, -2.55],
    [-1.25, -2.68],
  ],
  { closed: true, step: 10 },
);

export const waters: { name: string; ring: Point[] }[] = [
  { name: "", ring: sea },
  { name: "", ring: band(river, 60, 150) },
  { name: "", ring: band(canal, 42) },
  { name: "Jezioro Sarnie", ring: lake },
  { name: "", ring: pond },
];

export const breakwaters: Point[][] = [
  straight([
    [0.35, 2.1],
    [0.3, 2.75],
    [0.52, 3.1],
  ]),
  straight([
    [3.4, 2.55],
    [3.25, 3.05],
    [2.6, 3.35],
    [1.05, 3.22],
  ]),
];
export const pier = straight([
  [-2.75, 2.5],
  [-2.6, 3.12],
]);

const ring = (points: readonly Point[]) => curve(points, { closed: true, step: 60 });
const box = (x: number, y: number, width: number, height: number, turn = 0): Point[] =>
  [
    [-1, -1],
    [1, -1],
    [1, 1],
    [-1, 1],
    [-1, -1],
  ].map(([i = 0, j = 0]): Point => {
    const [dx, dy] = [(i * width) / 2, (j * height) / 2];
    const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
    return [(x + dx * cos - dy * sin) * 1000, (y + dx * sin + dy * cos) * 1000];
  });

const market: Point[] = [
  [-0.085, -0.055],
  [0, -0.057],
  [0.072, -0.05],
  [0.066, 0.058],
  [0, 0.054],
  [-0.09, 0.05],
];

export const areas: Area[] = [
  {
    name: "Plaża Miejska",
    kind: "beach",
    ring: band(
      westCoast.filter(([x]) => x > -9500 && x < -500),
      130,
    ),
  },
  {
    name: "Plaża Latarników",
    kind: "beach",
    ring: band(
      eastCoast.filter(([x]) => x < 5900),
      90,
    ),
  },
  {
    name: "",
    kind: "harbour",
    ring: straight([
      [0.95, 2.3],
      [1.05, 1.5],
      [1.5, 1.42],
      [3, 1.68],
      [3.7, 2.2],
      [3.8, 2.72],
      [3.45, 2.9],
      [0.95, 2.9],
      [0.95, 2.3],
    ]),
  },
  { name: "", kind: "park", ring: band(river.slice(-190, -30), 165, 215) },
  { name: "Rynek", kind: "square", ring: curve(market, { closed: true }) },
  {
    name: "Park Miejski",
    kind: "park",
    ring: ring([
      [-1.75, -2.25],
      [-1.2, -2.1],
      [-0.85, -2.3],
      [-0.95, -2.75],
      [-1.5, -2.9],
      [-1.85, -2.65],
    ]),
  },
  {
    name: "Park Zdrojowy",
    kind: "park",
    ring: ring([
      [-4.7, 2.5],
      [-3.8, 2.42],
      [-2.6, 2.2],
      [-1.5, 1.95],
      [-1.35, 2.15],
      [-2.3, 2.42],
      [-3.7, 2.7],
      [-4.7, 2.75],
    ]),
  },
  {
    name: "Planty",
    kind: "park",
    ring: ring([
      [-0.72, 0.62],
      [-0.95, 0.2],
      [-0.9, -0.35],
      [-0.5, -0.72],
      [-0.47, -0.62],
      [-0.8, -0.3],
      [-0.84, 0.18],
      [-0.64, 0.56],
    ]),
  },
  {
    name: "Ogród Botaniczny",
    kind: "park",
    ring: ring([
      [3.9, -0.65],
      [4.4, -0.55],
      [4.6, -1],
      [4.2, -1.35],
      [3.8, -1.1],
    ]),
  },
  {
    name: "Błonia Rybackie",
    kind: "park",
    ring: ring([
      [4.1, 1.35],
      [4.55, 1.55],
      [4.8, 1.2],
      [4.45, 0.85],
      [4.1, 0.95],
    ]),
  },
  {
    name: "Park nad Morwicą",
    kind: "park",
    ring: ring([
      [0.15, -4.3],
      [-0.25, -3.9],
      [-0.2, -3.2],
      [0.15, -2.85],
      [0.55, -2.55],
      [0.75, -2.2],
      [1, -2.35],
      [0.5, -3.1],
      [0.3, -3.7],
      [0.6, -4.3],
    ]),
  },
  { name: "Cmentarz Lipowy", kind: "cemetery", ring: box(-3.95, -1.15, 0.55, 0.42, 0.2) },
  { name: "Ogrody Działkowe Malwa", kind: "allotments", ring: box(3.1, -3.55, 0.6, 0.45, -0.2) },
  { name: "Ogrody Działkowe Mewa", kind: "allotments", ring: box(-5.35, 0.55, 0.45, 0.35, 0) },
  {
    name: "Stadion Morski",
    kind: "stadium",
    ring: ring([
      [-3.1, 1.02],
      [-2.97, 1.2],
      [-2.72, 1.2],
      [-2.6, 1.02],
      [-2.72, 0.86],
      [-2.97, 0.86],
    ]),
  },
  {
    name: "Las Sarni",
    kind: "wood",
    ring: ring([
      [-4.9, -3],
      [-6.1, -1.9],
      [-8, -2.2],
      [-10.5, -1.6],
      [-12, -4],
      [-10, -7.5],
      [-6.5, -7.5],
      [-4.6, -5.6],
    ]),
  },
  {
    name: "Las Bukowy",
    kind: "wood",
    ring: ring([
      [6, 1.3],
      [5.9, 2.2],
      [6.3, 3.3],
      [7.2, 3.9],
      [8.5, 3.2],
      [10.5, 2.9],
      [11, 1.6],
      [8.2, 0.9],
    ]),
  },
  {
    name: "Las Wydmowy",
    kind: "wood",
    ring: ring([
      [-7.6, 2.35],
      [-7.5, 1.9],
      [-9.5, 1.2],
      [-13, 0.4],
      [-14, 0.8],
      [-10, 1.75],
    ]),
  },
  {
    name: "Dębowy Bór",
    kind: "wood",
    ring: ring([
      [2.6, -5.4],
      [4.6, -4.8],
      [6.4, -4.9],
      [7.6, -7],
      [5.6, -9],
      [3.6, -8],
    ]),
  },
];

/** Where streets may grow: the built-up part of the city. */
export const builtUp = ring([
  [-7.6, 2.4],
  [-5.5, 2.65],
  [-3.8, 2.62],
  [-2.2, 2.35],
  [-0.9, 2.05],
  [0.4, 2.1],
  [1.2, 2.2],
  [2.6, 2.3],
  [3.9, 2.55],
  [5, 3.4],
  [5.8, 4],
  [6.2, 3.3],
  [5.8, 2.1],
  [6.4, 1.2],
  [7.6, 0.7],
  [7.3, -0.8],
  [6.9, -2.6],
  [6.6, -4],
  [5.2, -4.5],
  [3.4, -4.6],
  [2.2, -5.2],
  [0.6, -5.5],
  [-1.2, -5.5],
  [-2.8, -5],
  [-4, -4],
  [-4.5, -3],
  [-4.4, -2],
  [-6, -1.6],
  [-7.4, -0.9],
  [-7.9, 0.6],
]);

/** The city's limits: beyond them an address names a neighbouring village. */
export const limits = ring([
  [-9, 2.6],
  [-5.5, 3.6],
  [0, 3.6],
  [4, 3.9],
  [6.4, 5],
  [8, 3.7],
  [9, 1],
  [8.3, -3],
  [6.6, -5.6],
  [3, -6.6],
  [-2, -6.4],
  [-6, -5.5],
  [-8.8, -2],
]);

export const railways: Point[][] = [
  curve([
    [-40, -7],
    [-14, -3],
    [-8, -1.55],
    [-5.8, -1.45],
    [-4.2, -1.6],
    [-2.6, -1.35],
    [-1.2, -1.1],
    [0.2, -1.15],
    [1.2, -1.35],
    [2.6, -1.75],
    [4.2, -1.75],
    [6, -2.1],
    [9, -3.4],
    [16, -4.5],
    [40, -5],
  ]),
  curve([
    [2.6, -1.75],
    [3.1, -1.3],
    [2.95, 0],
    [2.85, 1],
    [2.5, 1.65],
    [1.75, 1.6],
  ]),
];

const road = (name: string, roadClass: RoadClass, points: readonly Point[], closed = false): Road => ({
  name,
  class: roadClass,
  line: curve(points, { closed }),
});

export const mainRoads: Road[] = [
  road("Obwodnica Morvika", "motorway", [
    [-40, -1],
    [-14, -0.6],
    [-9.6, 0.1],
    [-8.1, -0.6],
    [-7, -1.9],
    [-5.6, -3.6],
    [-3.4, -5.2],
    [-0.6, -5.9],
    [2.4, -5.6],
    [5, -4.7],
    [6.9, -3.5],
    [7.8, -1.5],
    [8.3, 0.4],
    [10.5, 1.4],
    [16, 1.6],
    [40, 2],
  ]),
  road(
    "Aleja Kapitańska",
    "primary",
    [
      [-0.1, 1.22],
      [-1, 1.08],
      [-1.55, 0.55],
      [-1.65, -0.2],
      [-1.35, -0.85],
      [-0.55, -1.5],
      [0.3, -1.75],
      [1.1, -1.9],
      [1.95, -1.5],
      [2.35, -0.7],
      [2.4, 0.15],
      [2, 0.9],
      [1.35, 1.2],
      [0.6, 1.25],
    ],
    true,
  ),
  road("Trasa Średnicowa", "primary", [
    [-6.9, 2.1],
    [-5.5, 1.5],
    [-4.75, 0.7],
    [-4.55, -0.5],
    [-4.3, -1.7],
    [-3.3, -2.45],
    [-2.1, -3.2],
    [-0.8, -3.55],
    [0.6, -3.45],
    [2.3, -3.2],
    [3.7, -2.6],
    [4.75, -1.7],
    [5, -0.5],
    [4.95, 0.6],
    [4.9, 1.6],
    [4.4, 2.35],
  ]),
  road("Wały Miejskie", "secondary", [
    [-0.1, 1.22],
    [-0.6, 0.9],
    [-0.97, 0.5],
    [-1.08, 0.08],
    [-1, -0.4],
    [-0.65, -0.78],
    [-0.37, -0.8],
    [0, -0.65],
  ]),
  road("Aleja Zachodnia", "primary", [
    [-1.08, 0.08],
    [-1.6, 0.15],
    [-3, 0.35],
    [-4.65, 0.3],
    [-6, -0.05],
    [-7.2, -0.6],
    [-8.1, -0.6],
    [-11, -1.9],
    [-20, -3],
  ]),
  road("Rynek", "street", market, true),
  road("Aleja Nadmorska", "secondary", [
    [-0.1, 1.22],
    [-0.75, 1.6],
    [-1.8, 1.85],
    [-3.2, 2.15],
    [-4.8, 2.35],
    [-6.9, 2.1],
    [-8.6, 1.5],
    [-12, 0.5],
    [-20, -0.2],
  ]),
  road("Aleja Lipowa", "secondary", [
    [-1.35, -0.85],
    [-2.2, -1.7],
    [-3.05, -2.6],
    [-3.7, -3.7],
    [-4.5, -4.5],
    [-5.6, -6.2],
    [-8, -9],
    [-14, -14],
  ]),
  road("Aleja Młyńska", "primary", [
    [-0.37, -0.8],
    [-0.5, -1.5],
    [-0.6, -2.5],
    [-0.8, -3.55],
    [-0.75, -4.6],
    [-0.6, -5.9],
    [-0.9, -8],
    [-0.4, -14],
    [-1, -25],
  ]),
  road("Aleja Solna", "primary", [
    [0, -0.65],
    [0.62, -0.62],
    [1.5, -0.75],
    [2.35, -0.85],
    [3.4, -1.45],
    [4.65, -1.95],
    [6, -2.75],
    [7.2, -3.2],
    [9.5, -5],
    [16, -8],
  ]),
  road("Aleja Wschodnia", "primary", [
    [0.06, 0.06],
    [0.42, 0.16],
    [1.55, 0.2],
    [2.4, 0.15],
    [3.6, 0.3],
    [4.95, 0.25],
    [6.5, 0.35],
    [8.3, 0.4],
    [11, -0.3],
    [18, -0.5],
  ]),
  road("Ulica Latarników", "secondary", [
    [2, 0.9],
    [2.9, 1.4],
    [3.75, 1.95],
    [4.4, 2.35],
    [5.2, 3],
    [5.9, 3.85],
    [6.45, 4.3],
  ]),
  road("Ulica Portowa", "secondary", [
    [1.35, 1.2],
    [1.9, 1.45],
    [2.7, 1.6],
    [3.3, 1.95],
    [3.75, 1.95],
  ]),
  road("Ulica Olszynowa", "secondary", [
    [-3.7, -3.7],
    [-2.4, -4.15],
    [-0.75, -4.3],
    [0.45, -4.35],
    [1.6, -4.2],
    [2.9, -4.1],
    [4.2, -3.6],
    [5.2, -3.3],
    [6, -2.75],
  ]),
  road("Ulica Wydmowa", "secondary", [
    [-3, 0.35],
    [-3.15, 1.3],
    [-3.2, 2.15],
  ]),
  road("Ulica Kolejowa", "secondary", [
    [-4.55, -0.5],
    [-3.2, -0.65],
    [-2.2, -0.7],
    [-1.6, -0.5],
  ]),
];

export interface Landmark {
  name: string;
  kind: "sight" | "station" | "hospital" | "culture" | "school" | "office";
  at: Point;
}

const landmark = (name: string, kind: Landmark["kind"], x: number, y: number): Landmark => ({
  name,
  kind,
  at: [x * 1000, y * 1000],
});

export const landmarks: Landmark[] = [
  landmark("Ratusz", "office", 0.005, 0.08),
  landmark("Katedra św. Mikołaja", "sight", -0.3, 0.28),
  landmark("Latarnia Morska", "sight", 6.5, 4.42),
  landmark("Molo", "sight", -2.62, 3.05),
  landmark("Morvik Główny", "station", -0.75, -1.08),
  landmark("Morvik Wschodni", "station", 4.2, -1.72),
  landmark("Teatr Morski", "culture", -0.55, 0.75),
  landmark("Muzeum Soli", "culture", 1, -0.3),
  landmark("Akwarium", "culture", 0.9, 1.05),
  landmark("Szpital Miejski", "hospital", -2.3, -0.95),
  landmark("Szpital Wojewódzki", "hospital", 3.6, -2.2),
  landmark("Uniwersytet Morvicki", "school", -2.1, 0.75),
  landmark("Terminal Promowy", "station", 2.5, 2.4),
  landmark("Urząd Miasta", "office", -0.95, -0.7),
];
