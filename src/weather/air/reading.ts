import { number, type Read, record, text } from "@/services/replies";
import { type AirBlock, airFields } from "../forecast";

/** The activities that the city advises for or against. */
export const activities = ["carriage", "rover", "run"] as const;

/** The data of a notification about the air, which contains the values. Missing ones don't show. */
export const airNotification = record(
  {},
  {
    ...airFields,
    PM10: number,
    PM25: number,
    station: text,
    /** When the values were measured, in seconds. */
    timestamp: number,
  },
);
export interface Reading extends Read<typeof airNotification> {}

const NO_DATA: Reading = { state: "Brak danych" };

export function readingOf({ stations }: AirBlock, name: string): Reading {
  const found = stations.find(({ station }) => station === name);
  return found ? { ...found, PM10: found["PM10.val"], PM25: found["PM25.val"] } : NO_DATA;
}

/** Shows only one decimal of a large value. */
export const shortened = (value: number) => (value >= 100 ? Math.floor(value * 10) / 10 : value);
