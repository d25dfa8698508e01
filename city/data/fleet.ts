/*
 * Makes up the town's rental fleet: cars, scooters, bikes and bike stations, grouped by source.
 * `buildFleet` puts it together; `many` gives each vehicle a place from `somewhere` and adds the
 * details that its callback returns. All draws come from the one `random` generator, so the order
 * of calls decides which value lands where, and one extra draw shifts those after it. What the
 * vehicles of a source have in common stands once in `unified`, which is not merged into them
 * here.
 */
import type { Path } from "@/transport/section/path";
import { morvik, toDegrees } from "../morvik";
import { dice, distance, type Point } from "../morvik/geometry";
import { areas, limits } from "../morvik/plan";
import { picture } from "../pictures";

/** The vehicles that can be rented in Morvik, and their operators. */

export type Source = "zeved" | "tier" | "blinkee" | "mevo" | "mevo_stations" | "quick" | "mobility4";

/**
 * Only the id and the place are required, because the sources give different details. Further
 * fields, such as `plates` or `range`, pass through the index signature and are read as `unknown`.
 */
export interface Rentable {
  providerVehicleId: string;
  /**
   * Absent where `unified` gives it for the whole source. In `zeved` it is needed to tell vehicles
   * apart, since the ids 20000 to 20209 occur under both provider 1 and provider 2.
   */
  providerId?: number;
  latitude: number;
  longitude: number;
  powerSourcePercentage?: number;
  has?: Record<string, number>;
  type?: string;
  model?: string;
  provider?: { name: string };
  fuelType?: string;
  gearbox?: string;
  [more: string]: unknown;
}

/**
 * The exported `somewhere` draws from this too, so calls to it before `buildFleet` change the
 * fleet.
 */
const random = dice(13);
/**
 * The list must not be empty: the result would be `undefined`, and the cast would hide that from
 * the type checker.
 */
const among = <Thing>(things: readonly Thing[]) => things[Math.floor(random() * things.length)] as Thing;
/**
 * Both ends are included thanks to the `+ 1`: `whole(0, 6)` gives seven values, and without it 6
 * would never come up.
 */
const whole = (least: number, most: number) => Math.floor(least + random() * (most - least + 1));

/** A random place at the edge of a street, more often in busy places. */
export function somewhere() {
  const { roads } = morvik();
  for (;;) {
    // The road is drawn first and then one of its points, so a road with few points is picked as
    // often as one with many.
    const at = among(among(roads).line);
    // The chance of keeping a point falls with its distance from the origin; a rejected point
    // leads to a new draw. Up to 750 it is always kept, at 3750 the chance is 0.6, and from 8250
    // on it is never kept. The loop therefore ends only if some road has a point nearer than that.
    if (random() < 1.1 - distance(at, [0, 0]) / 7500) return placeAt(at);
  }
}

const placeAt = (at: Point) => {
  const { latitude, longitude } = toDegrees(at);
  // Six decimals are about a tenth of a metre. `toFixed` returns text, hence the `Number`.
  return { latitude: Number(latitude.toFixed(6)), longitude: Number(longitude.toFixed(6)) };
};

const storeLink = (name: string) => `/www/store?id=org.example.${name}`;
const provider = (name: string) => ({ name, appAndroidLink: storeLink(name.toLowerCase()) });

/**
 * Each place is drawn before `make` runs for that vehicle. Numbers start at 0, so callers add
 * their own offset.
 */
const many = (count: number, make: (number: number) => Omit<Rentable, "latitude" | "longitude">) =>
  Array.from({ length: count }, (_, i): Rentable => ({ ...somewhere(), ...make(i) }) as Rentable);

const photo = (sign: string) => `/www${picture(sign, whole(0, 6))}`;
const plates = () => `NM ${whole(10_000, 99_999)}`;
const power = () => whole(12, 100);

const cars = {
  clio: { model: "Clio V", gearbox: "manualna", fuelType: "spalinowy" },
  dokker: { model: "Dokker", gearbox: "manualna", fuelType: "spalinowy" },
  spring: { model: "Spring", gearbox: "automatyczna", fuelType: "elektryczny" },
  corolla: { model: "Corolla", gearbox: "automatyczna", fuelType: "hybrydowy" },
  yaris: { model: "Yaris", gearbox: "automatyczna", fuelType: "hybrydowy" },
  arona: { model: "Arona", gearbox: "manualna", fuelType: "spalinowy" },
  q2: { model: "Audi Q2", gearbox: "automatyczna", fuelType: "spalinowy" },
  master: { model: "Master", gearbox: "manualna", fuelType: "spalinowy" },
};

const car = (id: string, models: readonly (keyof typeof cars)[]) => {
  const { model, gearbox, fuelType } = cars[among(models)];
  // Kept in a variable because the charge and the range must agree, and a second call would draw
  // another number. With 50 left, an electric car gets a range of 110 and any other 300.
  const left = power();
  return {
    providerVehicleId: id,
    type: "car",
    model,
    image: photo("car"),
    gearbox,
    fuelType,
    plates: plates(),
    powerSourcePercentage: left,
    range: Math.round(left * (fuelType === "elektryczny" ? 2.2 : 6)),
  };
};

/**
 * Puts longitude first, the reverse of the order in which `placeAt` names them.
 */
const pathOf = (ring: readonly Point[]): Path =>
  ring.map((at) => {
    const { latitude, longitude } = placeAt(at);
    return [longitude, latitude];
  });

/**
 * An unknown name gives an empty ring and no error, so the names have to match those in the plan
 * exactly.
 */
const ringOf = (name: string) => areas.find((area) => area.name === name)?.ring ?? [];

const blinkeeZones = () => [
  { type: 0, name: "Morvik", path: pathOf(limits), initialFee: 0, finalFee: 0 },
  { type: 2, name: "Plaża Miejska", path: pathOf(ringOf("Plaża Miejska")), initialFee: 0, finalFee: 0 },
  {
    type: 1,
    name: "Plaża Latarników",
    path: pathOf(ringOf("Plaża Latarników")),
    initialFee: 0,
    finalFee: 15,
  },
];

function stations() {
  // The address is made of street and number, so houses without a street are left out.
  const houses = morvik().houses.filter(({ street }) => street);
  return Array.from({ length: 190 }, (_, i): Rentable => {
    const { at, street, number } = among(houses);
    const capacity = whole(8, 36);
    // Ordinary bikes take at most 60% of the docks, and electric ones at most 70% of what remains,
    // so a station is never overfull. With a capacity of 20 and the largest draw of 12 bikes, up
    // to 5 electric ones fit, which leaves 3 docks.
    const bikes = whole(0, Math.floor(capacity * 0.6));
    const eBikes = whole(0, Math.floor((capacity - bikes) * 0.7));
    return {
      ...placeAt(at),
      providerVehicleId: String(1100 + i),
      types: ["bycicle", "bycicle-e"],
      name: `MVK${String(i + 1).padStart(3, "0")}`,
      address: `${street} ${number}`,
      capacity,
      ...stocked({ bycicle: bikes, "bycicle-e": eBikes }, capacity),
      is_renting: true,
      is_returning: true,
    };
  });
}

/** The bikes at a station. */
export function stocked(has: Record<string, number>, capacity: number) {
  // Starting from 0 makes an empty station count as 0 bikes.
  const cnt = Object.values(has).reduce((sum, count) => sum + count, 0);
  // `docks` stops at 0 when there are more bikes than places: 22 bikes at a capacity of 20 give
  // `cnt` 22 and `docks` 0. `has` is handed back as the same object, not a copy.
  return { has, cnt, docks: Math.max(0, capacity - cnt) };
}

/** All vehicles at the start, and the data that those of one source share. */
export function buildFleet() {
  // Used both for single vehicles in `zeved` and for `unified` in `tier`, so a price changed here
  // changes in both.
  const scooter = { startPrice: 2.5, drivingPrice: 0.69, type: "un-pedal-scooter" };
  return {
    zeved: {
      vehicles: [
        ...many(340, (i) => ({
          ...car(String(20_000 + i), ["clio", "dokker", "spring", "master", "arona"]),
          providerId: 1,
          provider: provider("Traficar"),
          movementPrice: 0.5,
          delayPrice: 0.1,
          kmPrice: 0.9,
        })),
        ...many(210, (i) => ({
          ...car(String(20_000 + i), ["corolla", "yaris", "q2"]),
          providerId: 2,
          provider: provider("Panek"),
          movementPrice: 0.6,
          delayPrice: 0.2,
          kmPrice: 0.85,
        })),
        ...many(70, (i) => ({
          providerVehicleId: String(i + 1),
          providerId: 11,
          provider: provider("Ecoshare"),
          type: "scooter",
          model: "Skuter",
          image: photo("moped"),
          fuelType: "elektryczny",
          plates: plates(),
          powerSourcePercentage: power(),
          drivingPrice: 0.79,
        })),
        ...many(620, (i) => ({
          providerVehicleId: `d${i}`,
          providerId: 24,
          provider: provider("Dott"),
          displayIdentifier: `D${1000 + i}`,
          image: photo("scooter"),
          ...scooter,
          powerSourcePercentage: power(),
        })),
      ],
    },
    tier: {
      unified: { providerId: 2052, provider: provider("Tier"), model: "Tier", ...scooter },
      vehicles: many(480, (i) => ({ providerVehicleId: `t${i}`, powerSourcePercentage: power() })),
    },
    blinkee: {
      unified: {
        providerId: 2051,
        provider: provider("Blinkee"),
        model: "Hulajnoga blinkee",
        image: photo("scooter"),
        type: "un-pedal-scooter",
        startPrice: 0,
        drivingPrice: 0.75,
        stopPrice: 0.2,
      },
      zones: blinkeeZones(),
      vehicles: many(160, (i) => ({ providerVehicleId: String(i + 1), powerSourcePercentage: power() })),
    },
    mevo: {
      unified: {
        providerId: 111,
        provider: { name: "Mevo", appAndroidLink: `${storeLink("mevo")}&bike=` },
      },
      vehicles: many(560, (i) => {
        const isElectric = random() < 0.7;
        // Drawn for ordinary bikes as well, though only electric ones use it, so every bike takes
        // the same number of draws.
        const left = power();
        // Spreading `false` adds nothing, so an ordinary bike has no charge or range at all. An
        // electric one with 50 left gets a range of 30.
        return {
          providerVehicleId: String(300_000 + i),
          type: isElectric ? "bycicle-e" : "bycicle",
          startPrice: 1,
          drivingPrice: isElectric ? 0.25 : 0.1,
          ...(isElectric && { powerSourcePercentage: left, range: Math.round(left * 0.6) }),
        };
      }),
    },
    mevo_stations: {
      unified: {
        providerId: 112,
        provider: { name: "Mevo", appAndroidLink: `${storeLink("mevo")}&station=` },
      },
      vehicles: stations(),
    },
    quick: {
      unified: { providerId: 2048, provider: provider("Quick"), type: "car", fuelType: "elektryczny" },
      vehicles: many(60, (i) => ({
        providerVehicleId: `Q ${100 + i}`,
        image: photo("car"),
        gearbox: "automatyczna",
        powerSourcePercentage: power(),
        drivingPrice: 0.99,
        locationName: among(morvik().houses.filter(({ street }) => street)).street,
      })),
    },
    mobility4: {
      unified: { providerId: 2050, provider: provider("4Mobility") },
      vehicles: many(90, (i) => ({
        ...car(String(i + 1), ["q2", "corolla", "arona"]),
        movementPrice: 0.55,
        delayPrice: 0.55,
      })),
    },
  } satisfies Record<Source, { vehicles: Rentable[]; unified?: object; zones?: object }>;
}
