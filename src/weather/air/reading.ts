import { type Flag, isYes } from "@/services/values";
import type { AirBlock } from "../forecast";

/** What the air is fit for. */
export const activities = ["carriage", "rover", "run"] as const;

type Measured = number | string | null;

/** What a station measures. A value that it lacks doesn't show. */
export interface Reading extends Partial<Record<(typeof activities)[number], Flag>> {
  /** In Polish. */
  state?: string;
  /** Of the state's name, by night and by day. */
  color?: string;
  color_day?: string;
  /** Of the norm. */
  percent?: Measured;
  PM10?: Measured;
  PM25?: Measured;
}

/** What a notification about the air tells: it comes with the measurement. */
export interface AirNotification extends Reading {
  type?: unknown;
  station?: string;
  /** When it was measured, in seconds. */
  timestamp?: number | string;
}

const NO_DATA: Reading = { state: "Brak danych" };

export function readingOf({ stations }: AirBlock, name: string): Reading {
  const found = Object.values(stations ?? []).find(({ station }) => station === name);
  return found ? { ...found, PM10: found["PM10.val"], PM25: found["PM25.val"] } : NO_DATA;
}

/** A large value loses its hundredths. */
export const shortened = (value: number | string) =>
  Number(value) >= 100 ? Math.floor(Number(value) * 10) / 10 : value;

export const isAdvised = (reading: Reading, activity: (typeof activities)[number]) =>
  isYes(reading[activity]);
