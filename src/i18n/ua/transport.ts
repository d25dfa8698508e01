import type { transport as polish } from "../pl/transport";
import type { SameShape } from "../shape";

export const transport: SameShape<typeof polish> = {};
