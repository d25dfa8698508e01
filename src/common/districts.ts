/** The middle of the market square, in degrees. */
export const centre = { latitude: 54.612, longitude: 17.018 };

/** The city's time zone. */
export const timeZone = "Europe/Warsaw";
/** Its minutes ahead of UTC, in January and in July. */
export const minutesAhead = { winter: 60, summer: 120 };

/** How a district is built: it decides how close its streets and houses stand. */
type Fabric = "tenements" | "flats" | "houses" | "halls";

export interface District {
  id: number;
  name: string;
  /** Its middle, in kilometres east and north of the market square. */
  at: readonly [number, number];
  fabric: Fabric;
}

/** In alphabetical order. A place belongs to the district whose middle is nearest. */
export const districts: readonly District[] = [
  { id: 19, name: "Bukowinka", at: [6.4, 0.3], fabric: "houses" },
  { id: 6, name: "Bursztynowo", at: [-6.4, 1.3], fabric: "houses" },
  { id: 12, name: "Dębogaj", at: [-1.5, -4.6], fabric: "houses" },
  { id: 21, name: "Kępa Łabędzia", at: [6.1, -3.2], fabric: "houses" },
  { id: 8, name: "Kolejarki", at: [-1.6, -1.6], fabric: "tenements" },
  { id: 14, name: "Krzewno", at: [1.3, -4.5], fabric: "houses" },
  { id: 20, name: "Latarnia", at: [5.2, 2.6], fabric: "houses" },
  { id: 7, name: "Lipowe Wzgórze", at: [-2.9, -0.5], fabric: "flats" },
  { id: 5, name: "Mewin", at: [-4.1, 1.7], fabric: "flats" },
  { id: 10, name: "Młyńce", at: [-0.6, -2.9], fabric: "flats" },
  { id: 13, name: "Nowa Grobla", at: [1.9, -2.6], fabric: "flats" },
  { id: 11, name: "Olszynki", at: [-3.4, -3.1], fabric: "houses" },
  { id: 16, name: "Piaskowice", at: [4.3, -3.4], fabric: "halls" },
  { id: 17, name: "Rybaczówka", at: [3.6, 1.1], fabric: "flats" },
  { id: 9, name: "Sarnie Łąki", at: [-5.7, -0.7], fabric: "houses" },
  { id: 1, name: "Stare Miasto", at: [-0.35, 0.1], fabric: "tenements" },
  { id: 3, name: "Stary Port", at: [2.1, 1.75], fabric: "halls" },
  { id: 18, name: "Wrzosowisko", at: [5.5, -1.3], fabric: "flats" },
  { id: 2, name: "Wyspa Solna", at: [1, -0.15], fabric: "tenements" },
  { id: 15, name: "Zarzecze Górne", at: [3.2, -0.6], fabric: "tenements" },
  { id: 4, name: "Zdrój", at: [-1.9, 1.5], fabric: "tenements" },
];

/** The districts in which a station measures the air. */
export const airStations: readonly string[] = [
  "Stare Miasto",
  "Bukowinka",
  "Dębogaj",
  "Kolejarki",
  "Latarnia",
  "Lipowe Wzgórze",
  "Mewin",
  "Młyńce",
  "Nowa Grobla",
  "Rybaczówka",
  "Stary Port",
  "Zarzecze Górne",
  "Zdrój",
];
