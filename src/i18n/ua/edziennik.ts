import type { edziennik as polish } from "../pl/edziennik";
import type { SameShape } from "../shape";

export const edziennik: SameShape<typeof polish> = {};
