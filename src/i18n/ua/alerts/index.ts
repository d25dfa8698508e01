import type { alerts as polish } from "../../pl/alerts";
import type { SameShape } from "../../shape";

export const alerts: SameShape<typeof polish> = {};
