import type { reservation as polish } from "../pl/reservation";
import type { SameShape } from "../shape";

export const reservation: SameShape<typeof polish> = {};
