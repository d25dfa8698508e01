import type { weather as polish } from "../pl/weather";
import type { SameShape } from "../shape";

export const weather: SameShape<typeof polish> = {
  title: "Погода",
};
