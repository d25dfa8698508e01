/*
 * Builds 48 parking places beside tenement houses and shapes them for sending. Houses are drawn at
 * random, those too close to an accepted place are dropped, and each remaining one is moved to the
 * nearest point of its own street. Places keep plan points internally; degrees appear only on the
 * way out, as strings with six decimals, and on the way in, when a distance from given coordinates
 * is measured. Each call builds a new list.
 */
import { fromDegrees, morvik, toDegrees } from "../morvik";
import { dice, distance, type Point, towards } from "../morvik/geometry";
import type { House } from "../morvik/houses";
import { picture } from "../pictures";

export interface ParkingSpace {
  id: string;
  at: Point;
  isFree: boolean;
}

export interface ParkingPlace {
  id: number;
  at: Point;
  street: string;
  hours: string;
  about: string;
  hasStreetView: boolean;
  spaces: ParkingSpace[];
}

const kerbs = ["krawężnik obniżony", "krawężnik obniżony na całej długości", "krawężnik wysoki na 4 cm"];
/**
 * The repeated entry is a weight: round-the-clock opening comes up in two draws of three.
 */
const hours = ["Całodobowo", "Całodobowo", "Pon.-pt. 6:00-22:00"];
const MOST = 48;
const APART = 450;

/** The street in front of a house. */
const kerbBy = ({ at, street }: House): Point =>
  morvik()
    .roads.filter(({ name }) => name === street)
    .flatMap(({ line }) => line)
    .reduce((nearest, point) => (distance(at, point) < distance(at, nearest) ? point : nearest));

/** Parking spaces for disabled drivers, on busy streets. */
export function parkingPlaces(): ParkingPlace[] {
  const random = dice(22);
  const pick = <Item>(list: readonly Item[]) => list[Math.floor(random() * list.length)] as Item;
  const places: ParkingPlace[] = [];
  const busy = morvik().houses.filter(({ street, fabric }) => street && fabric === "tenements");
  // The loop ends only at the full count, so raising MOST or APART needs enough tenement houses
  // that lie far enough apart.
  while (places.length < MOST) {
    const house = pick(busy);
    if (places.some(({ at }) => distance(at, house.at) < APART)) continue;
    const kerb = kerbBy(house);
    // The sixth place gets no spaces, so its sent form has free 0 and an empty parkings list.
    // Others get one to five: a draw of 0.5 gives 1 + 2 = 3.
    const count = places.length === 5 ? 0 : 1 + Math.floor(random() * 5);
    places.push({
      id: places.length + 1,
      at: kerb,
      street: `${house.street} ${house.number}`,
      hours: pick(hours),
      about: `Stanowiska ${pick(["prostopadłe", "równoległe", "skośne"])}, szerokość ${pick(["3,6", "3,8", "4,0"])} m, ${pick(kerbs)}. Nawierzchnia: ${pick(["kostka", "asfalt", "płyty"])}.`,
      hasStreetView: places.length % 6 === 0,
      spaces: Array.from({ length: count }, (_, i) => ({
        id: `${places.length + 1}-${i + 1}`,
        at: towards(kerb, 0.6, 4 * i),
        isFree: random() < 0.45,
      })),
    });
  }
  return places;
}

/** The first space describes the whole place. */
export function sentPlace(place: ParkingPlace, origin: string) {
  const { latitude, longitude } = toDegrees(place.at);
  return {
    id: place.id,
    lat: latitude.toFixed(6),
    lon: longitude.toFixed(6),
    free: place.spaces.filter(({ isFree }) => isFree).length,
    parkings: place.spaces.map((space, i) => ({
      ...sentSpace(space),
      ...(i === 0 && {
        Ulica: place.street,
        "Godziny otwarcia": place.hours,
        "Opis Parkingu": place.about,
        Galeria: ["wheelchair", "car"].map((sign) => `${origin}/www${picture(sign, place.id)}`).join(", "),
        ...(place.hasStreetView && { SV: `${origin}/www/street-view/${place.id}.png` }),
      }),
    })),
  };
}

export const sentSpace = ({ id, at, isFree }: ParkingSpace) => {
  const { latitude, longitude } = toDegrees(at);
  return {
    id,
    lat: latitude.toFixed(6),
    lon: longitude.toFixed(6),
    status: isFree ? "free" : "occupied",
    active: true,
    device_name: `sensor-${id}`,
  };
};

/**
 * Takes latitude first. A missing coordinate counts as 0, so an empty list measures from 0, 0.
 */
export const awayFrom = (place: ParkingPlace, [latitude = 0, longitude = 0]: readonly number[]) =>
  distance(place.at, fromDegrees(latitude, longitude));
