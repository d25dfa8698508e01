import type { TextKey } from "@/i18n";
import type { WeatherSlot } from "../forecast";

/** Millimetres that fall in a slot. */
export const fallsIn = ({ rain }: WeatherSlot) => rain?.["3h"] ?? 0;

export const fallsInAll = (slots: readonly WeatherSlot[]) =>
  Math.round(100 * slots.reduce((sum, slot) => sum + fallsIn(slot), 0)) / 100;

const percent = (share: number) => Math.round(100 * Math.max(0, Math.min(1, share)));

/** Two millimetres in a day count as certain rain, and so does half a millimetre in a slot. */
export const rainChance = (millimetres: number) => percent(millimetres / 2);
export const rainChanceInSlot = (millimetres: number) => percent(millimetres / 0.5);

/** The weakest and the strongest wind of the slots. */
export function windRange(slots: readonly WeatherSlot[]): [least: number, most: number] | undefined {
  const speeds = slots.flatMap(({ wind }) => wind?.speed ?? []);
  return speeds.length ? [Math.min(...speeds), Math.max(...speeds)] : undefined;
}

const bands: [below: number, name: TextKey<"weather">][] = [
  [10, "wind_light"],
  [30, "wind_med"],
  [40, "wind_pow"],
  [Number.POSITIVE_INFINITY, "wind_hur"],
];

/** The name of a wind of so many km/h. */
export const windBand = (speed = -1) =>
  speed >= 0 ? bands.find(([below]) => speed < below)?.[1] : undefined;

/** The position of the level's name in `uv_levels`. */
export const uvLevel = (index: number) => [3, 6, 8, 10].filter((from) => index >= from).length;

export type Advice = "need_raincoat" | "need_parasol";

/** What to take along, if anything. */
export function adviceFor(temperature: number | undefined, chanceOfRain: number): Advice | undefined {
  if (chanceOfRain >= 25) return "need_parasol";
  return temperature !== undefined && temperature <= 10 ? "need_raincoat" : undefined;
}
