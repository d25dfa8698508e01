import type { children as polish } from "../pl/children";
import type { SameShape } from "../shape";

export const children: SameShape<typeof polish> = {};
