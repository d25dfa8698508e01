import type { main as polish } from "../pl/main";
import type { SameShape } from "../shape";

export const main: SameShape<typeof polish> = { main: "Головна", whatisnew: "Що нового" };
