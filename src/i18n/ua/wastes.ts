import type { wastes as polish } from "../pl/wastes";
import type { SameShape } from "../shape";

export const wastes: SameShape<typeof polish> = {};
