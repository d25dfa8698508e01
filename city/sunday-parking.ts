import { Hono } from "hono";
import { DateTime } from "luxon";
import type { VehiclePlate } from "@/card/benefits/sunday/parking";
import type { People, Resident } from "./people";

/** How many days a plate is fixed before it can be changed. */
const DAYS_BETWEEN = 14;
const ISSUED = 4;

const countries = [
  { plate_code: "PL", name: "Polska" },
  { plate_code: "UA", name: "Ukraina" },
  { plate_code: "D", name: "Niemcy" },
  { plate_code: "cz", name: "Czechy" },
  { plate_code: "LT", name: "Litwa" },
  { plate_code: "FL", name: "Liechtenstein" },
  { plate_code: null, name: "Inny kraj" },
];

/** The registration of a plate: days without a time. */
type Plate = Record<keyof Omit<VehiclePlate, "is_active">, string>;

const today = () => DateTime.now().startOf("day");

/** The plate of a car that was sold, and that of the new one. */
const platesOfAnna = (): Plate[] => [
  plate("GD 7214K", -DAYS_BETWEEN + 5, 356),
  plate("GD 31F07", -380, -DAYS_BETWEEN + 4),
];

const plate = (plate_number: string, from: number, to: number): Plate => ({
  country_code: "PL",
  plate_number,
  start_date: today().plus({ days: from }).toISODate(),
  end_date: today().plus({ days: to }).toISODate(),
});

/** Free parking on Sundays: one car for each card holder who pays taxes in the city. */
export function sundayParking(people: People) {
  const registered = new Map<number, Plate[]>([[1001, platesOfAnna()]]);
  const platesOf = ({ person }: Resident) => registered.get(person.person_id) ?? [];

  const infoOf = (resident: Resident) => {
    const [last] = platesOf(resident);
    const next = last && DateTime.fromISO(last.start_date).plus({ days: DAYS_BETWEEN });
    const days = next ? Math.max(0, Math.ceil(next.diff(today(), "days").days)) : 0;
    return {
      possible_start_date: today().toISODate(),
      max_end_date: today().plus({ years: 1 }).toISODate(),
      can_add_plate: days === 0 && reasonsAgainst(resident).length === 0 ? "1" : "0",
      days_to_next_submissions: days,
    };
  };

  const api = new Hono();
  api.get("/parking-zones/vehicle-countries", (c) => {
    people.of(c);
    return c.json({ data: countries });
  });
  api.get("/parking-zones/get-vehicle-plates/info", (c) =>
    c.json({ data: infoOf(people.member(c, c.req.query("person_id"))) }),
  );
  api.get("/parking-zones/get-vehicle-plates", (c) => {
    const plates = platesOf(people.member(c, c.req.query("person_id")));
    const isActive = ({ end_date }: Plate) => DateTime.fromISO(end_date) >= today();
    return c.json({ data: plates.map((one) => ({ ...one, is_active: isActive(one) ? "1" : "0" })) });
  });
  api.post("/parking-zones/save-vehicle-plates", async (c) => {
    const sent = (await c.req.parseBody()) as Record<string, string>;
    const { person_id, plate_number = "", country_code = "", start_date = "", end_date = "" } = sent;
    const resident = people.member(c, person_id);
    const info = infoOf(resident);
    if (start_date !== info.possible_start_date || end_date !== info.max_end_date)
      throw new Error(`The app must not offer ${start_date} - ${end_date}`);
    const eligibility = reasonsAgainst(resident);
    if (eligibility.length > 0) return c.json({ message: { content: { eligibility } } });
    if (info.can_add_plate === "0") return c.json({ message: "Numeru nie można jeszcze zmienić" });
    if (!/^[A-Z\d][A-Z\d ]{2,7}$/.test(plate_number))
      return c.json({ message: "Nieprawidłowy numer rejestracyjny" });
    const earlier = platesOf(resident).map((one) => ({ ...one, end_date: yesterday(one.end_date) }));
    const now = { country_code, plate_number, start_date, end_date };
    registered.set(resident.person.person_id, [now, ...earlier]);
    return c.json({ data: { id: earlier.length + 1 } });
  });
  return api;
}

/** A new plate ends the registration of the previous one. */
const yesterday = (end: string) => {
  const last = today().minus({ days: 1 }).toISODate();
  return end < last ? end : last;
};

const reasonsAgainst = ({ person, taxes }: Resident) => [
  ...(person.card_info?.card_state === ISSUED ? [] : ["Brak ważnej Karty Mieszkańca"]),
  ...(taxes?.status === "verified" ? [] : ["Brak potwierdzenia rozliczania podatku PIT w Morvik"]),
];
