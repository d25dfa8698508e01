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
  /** The period for which a new plate is good. */
  possible_start_date: string;
  max_end_date: string;
  /** Nobody may change the plate every Sunday. */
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

/** What the city asks of whoever wants to park for free. */
export function conditionsOf({ card_info }: PersonRecord, { tax }: Parking) {
  const hasCard = isIssued(card_info);
  return { hasCard, paysTaxes: hasCard && tax.status === "verified" };
}

/** Who has a plate, or has had one and must wait, needs no introduction. */
export const knowsParking = (person: PersonRecord, parking: Parking) =>
  (!isYes(parking.info.can_add_plate) && conditionsOf(person, parking).paysTaxes) ||
  isYes(parking.plates[0]?.is_active);

export const activePlate = ({ plates }: Parking) => plates.findLast(({ is_active }) => isYes(is_active));

/** Whether this car parks for free. */
export const isActive = (plates: Parking["plates"], country: string, number: string) =>
  plates.some(
    (plate) =>
      isYes(plate.is_active) &&
      plate.country_code?.toUpperCase() === country &&
      plate.plate_number?.toUpperCase() === number,
  );

/** From when to when a plate is good. The days are the city's, whatever the phone's clock says. */
export const periodOf = ({ start_date, end_date }: VehiclePlate) =>
  [start_date, end_date].map(dayOf).join(" - ");

function dayOf(text: string | null | undefined) {
  const day = DateTime.fromISO((text ?? "").trim().replace(" ", "T"), { zone: "utc" });
  return day.isValid ? day.toFormat("dd.MM.yyyy") : text || "---";
}

const SHORTEST = 3;

export const isPlateNumber = (number: string) => number.trim().length >= SHORTEST;
