import { type Flag, isYes } from "@/services/values";
import type { AirBlock } from "../forecast";

/** The activities that the city advises for or against. */
export const activities = ["carriage", "rover", "run"] as const;

type Measured = number | string | null;

/** The values of a station. Missing ones don't show. */
export interface Reading extends Partial<Record<(typeof activities)[number], Flag>> {
  /** In Polish. */
  state?: string;
  /** The colour of the state's name, by night and by day. */
  color?: string;
  color_day?: string;
  /** In percent of the norm. */
  percent?: Measured;
  PM10?: Measured;
  PM25?: Measured;
}

/** The data of a notification about the air, which contains the values. */
export interface AirNotification extends Reading {
  type?: unknown;
  station?: string;
  /** When the values were measured, in seconds. */
  timestamp?: number | string;
}

const NO_DATA: Reading = { state: "Brak danych" };

export function readingOf({ stations }: AirBlock, name: string): Reading {
  const found = Object.values(stations ?? []).find(({ station }) => station === name);
  return found ? { ...found, PM10: found["PM10.val"], PM25: found["PM25.val"] } : NO_DATA;
}

/** Shows only one decimal of a large value. */
export const shortened = (value: number | string) =>
  Number(value) >= 100 ? Math.floor(Number(value) * 10) / 10 : value;

export const isAdvised = (reading: Reading, activity: (typeof activities)[number]) =>
  isYes(reading[activity]);
