import type { common as polish } from "../pl/common";
import type { SameShape } from "../shape";

export const common: SameShape<typeof polish> = {};
