import type { auth as polish } from "../pl/auth";
import type { SameShape } from "../shape";

export const auth: SameShape<typeof polish> = {};
