import { type District, districts } from "@/common/districts";
import { fromDegrees, morvik, toDegrees } from ".";
import { distance, inside, Nearby, type Point } from "./geometry";
import type { House } from "./houses";
import { areas, landmarks, limits, sea } from "./plan";
import { districtAt } from "./streets";

/** The city's address book: a place's address, and the places that match typed words. */

interface Place {
  latitude: number;
  longitude: number;
  address: string;
}

const villages = ["Brzezinki Morwickie", "Kamionna", "Gać Leśna", "Sołtysówka", "Żurawie Pole"];

/** How far from the centre addresses are known, in metres. */
const SURROUNDINGS = 30_000;
/** One address in another town, for tests of places that are too far away. */
const elsewhere = {
  latitude: 54.2004,
  longitude: 17.9012,
  address: "Rynek, Stara Huta, województwo leśne, 77-300, Polska",
};

const inCity = (name: string, district: District) =>
  [
    name,
    district.name === name ? "" : district.name,
    "Morvik",
    "województwo nadmorskie",
    `79-0${String(district.id).padStart(2, "0")}`,
    "Polska",
  ]
    .filter(Boolean)
    .join(", ");

let book: ReturnType<typeof write> | undefined;

function write() {
  const houses = new Nearby<House>(200);
  const streets = new Map<string, House[]>();
  for (const house of morvik().houses) {
    if (!house.street) continue;
    houses.add(house.at, house);
    const street = streets.get(house.street);
    if (street) street.push(house);
    else streets.set(house.street, [house]);
  }
  return { houses, streets };
}

const addressBook = () => {
  book ??= write();
  return book;
};

/** The address of a place: the nearest house's, a village's outside the city, none in the sea. */
export function addressAt(latitude: number, longitude: number): string | undefined {
  const at = fromDegrees(latitude, longitude);
  const house = addressBook().houses.nearest(at, 250)?.thing;
  if (house) return inCity(`${house.number}, ${house.street}`, house.district);
  if (inside(at, sea)) return undefined;
  if (inside(at, limits)) {
    const area = areas.find(({ name, ring }) => name && inside(at, ring));
    return inCity(area?.name ?? districtAt(at).name, districtAt(at));
  }
  if (distance(at, [0, 0]) > SURROUNDINGS) return elsewhere.address;
  const village = villages[Math.abs(Math.round(Math.atan2(at[1], at[0]) * 2)) % villages.length];
  return `${village}, województwo nadmorskie, 79-100, Polska`;
}

/** Lower case, without accents, and without the words that people add or leave out. */
const words = (text: string) =>
  text
    .toLowerCase()
    .normalize("NFD")
    .replace(/\p{M}/gu, "")
    .replaceAll("ł", "l")
    .replace(/\b\d\d-\d{3}\b|\b(ulica|ul|aleja|al|morvik|polska|poland|wojewodztwo nadmorskie)\b/g, " ")
    .split(/[^a-z0-9]+/)
    .filter(Boolean);

/** How well typed words fit a name: 0 is not at all, and whole words count more than beginnings. */
function fit(typed: readonly string[], name: string): number {
  const own = words(name);
  let points = 0;
  for (const word of typed) {
    const found = own.includes(word) ? 2 : own.some((other) => other.startsWith(word)) ? 1 : 0;
    if (!found) return 0;
    points += found;
  }
  return points / own.length;
}

/** Streets, houses, districts and sights whose names have the typed words, the best ones first. */
export function findPlaces(text: string, atMost = 10): Place[] {
  const all = words(text);
  const number = Number.parseInt(all.findLast((word) => /^\d+[a-z]?$/.test(word)) ?? "", 10);
  const districtOf = districts.find(({ name }) => words(name).every((word) => all.includes(word)));
  const typed = all.filter((word) => !/^\d/.test(word));
  if (!typed.length) return [];
  // "Bursztynowa 5, Zdrój" names the district too; as a name of its own it is searched like any other.
  const withoutDistrict = typed.filter((word) => !districtOf || !words(districtOf.name).includes(word));

  const found: { points: number; at: Point; address: string }[] = [];
  const add = (points: number, at: Point, address: string) => points && found.push({ points, at, address });
  for (const [street, houses] of addressBook().streets) {
    const points = Math.max(
      fit(typed, street),
      withoutDistrict.length ? 0.9 * fit(withoutDistrict, street) : 0,
    );
    if (!points) continue;
    const house = houses.find((one) => one.number === number);
    const { at, district } = house ?? (houses[Math.floor(houses.length / 2)] as House);
    add(points, at, inCity(house ? `${number}, ${street}` : street, district));
  }
  for (const district of districts) {
    const at: Point = [district.at[0] * 1000, district.at[1] * 1000];
    add(fit(typed, district.name), at, inCity(district.name, district));
  }
  for (const { name, at } of landmarks) add(fit(typed, name), at, inCity(name, districtAt(at)));
  if (fit(typed, "Stara Huta")) return [elsewhere];
  return found
    .sort((a, b) => b.points - a.points)
    .slice(0, atMost)
    .map(({ at, address }) => ({ ...toDegrees(at), address }));
}
