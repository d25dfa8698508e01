import { DateTime } from "luxon";
import type { PitRequestStatus } from "@/card/holders";
import { filled, flag, number, type Read, record, text } from "@/services/replies";
import type { PersonRecord } from "@/services/session";
import { isSameText } from "@/services/text";
import { isIssued } from "../own-card/situation";

export const country = record({}, { plate_code: text });

export const platesInfo = record(
  {
    /** The period in which a new plate would be valid. */
    possible_start_date: filled,
    max_end_date: filled,
  },
  {
    /** The plate can't be changed every Sunday. */
    can_add_plate: flag,
    days_to_next_submissions: number,
  },
);
export interface VehiclePlatesInfo extends Read<typeof platesInfo> {}

export const plate = record(
  {},
  { country_code: text, plate_number: text, start_date: text, end_date: text, is_active: flag },
);
export interface VehiclePlate extends Read<typeof plate> {}

export interface Parking {
  countries: readonly Read<typeof country>[];
  info: VehiclePlatesInfo;
  plates: readonly VehiclePlate[];
  tax: PitRequestStatus;
}

/** The conditions for free parking, and whether they are met. */
export function conditionsOf({ card_info }: PersonRecord, { tax }: Parking) {
  const hasCard = isIssued(card_info);
  return { hasCard, paysTaxes: hasCard && tax.status === "verified" };
}

/** Residents who have or had a plate skip the introduction. */
export const canSkipIntro = (person: PersonRecord, parking: Parking) =>
  (!parking.info.can_add_plate && conditionsOf(person, parking).paysTaxes) ||
  Boolean(parking.plates[0]?.is_active);

export const activePlate = ({ plates }: Parking) => plates.findLast(({ is_active }) => is_active);

/** From when to when a plate is valid, in the city's time. */
export const periodOf = ({ start_date, end_date }: VehiclePlate) =>
  [start_date, end_date].map(dayOf).join(" - ");

/** The period of each time that this car was registered. */
export const periodsOf = (plates: Parking["plates"], country: string, number: string) =>
  plates
    .filter(
      (plate) => plate.country_code?.toUpperCase() === country && isSameText(number, plate.plate_number),
    )
    .map(periodOf);

function dayOf(text = "") {
  const day = DateTime.fromISO(text.trim().replace(" ", "T"), { zone: "utc" });
  return day.isValid ? day.toFormat("dd.MM.yyyy") : text || "---";
}

const SHORTEST = 3;

export const isPlateNumber = (number: string) => number.trim().length >= SHORTEST;
