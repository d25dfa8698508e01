import type { animals as polish } from "../pl/animals";
import type { SameShape } from "../shape";

export const animals: SameShape<typeof polish> = {};
