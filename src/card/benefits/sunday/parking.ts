import { DateTime } from "luxon";
import type { PitRequestStatus } from "@/card/holders";
import type { PersonRecord } from "@/services/session";
import { type Flag, isYes } from "@/services/values";
import { isIssued } from "../own-card/situation";

export interface VehicleCountry {
  plate_code: string | null;
  name: string;
}

export interface VehiclePlatesInfo {
  /** The period in which a new plate would be valid. */
  possible_start_date: string;
  max_end_date: string;
  /** The plate can't be changed every Sunday. */
  can_add_plate: Flag;
  days_to_next_submissions?: number | string;
}

export interface VehiclePlate {
  country_code?: string;
  plate_number?: string;
  start_date?: string | null;
  end_date?: string | null;
  is_active: Flag;
}

export interface Parking {
  countries: readonly VehicleCountry[];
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
  (!isYes(parking.info.can_add_plate) && conditionsOf(person, parking).paysTaxes) ||
  isYes(parking.plates[0]?.is_active);

export const activePlate = ({ plates }: Parking) => plates.findLast(({ is_active }) => isYes(is_active));

/** Whether this car parks for free now. */
export const isActive = (plates: Parking["plates"], country: string, number: string) =>
  plates.some(
    (plate) =>
      isYes(plate.is_active) &&
      plate.country_code?.toUpperCase() === country &&
      plate.plate_number?.toUpperCase() === number,
  );

/** From when to when a plate is valid, in the city's time. */
export const periodOf = ({ start_date, end_date }: VehiclePlate) =>
  [start_date, end_date].map(dayOf).join(" - ");

function dayOf(text: string | null | undefined) {
  const day = DateTime.fromISO((text ?? "").trim().replace(" ", "T"), { zone: "utc" });
  return day.isValid ? day.toFormat("dd.MM.yyyy") : text || "---";
}

const SHORTEST = 3;

export const isPlateNumber = (number: string) => number.trim().length >= SHORTEST;
