import type { sidemenu as polish } from "../pl/sidemenu";
import type { SameShape } from "../shape";

export const sidemenu: SameShape<typeof polish> = {};
