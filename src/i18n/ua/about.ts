import type { about as polish } from "../pl/about";
import type { SameShape } from "../shape";

export const about: SameShape<typeof polish> = {};
