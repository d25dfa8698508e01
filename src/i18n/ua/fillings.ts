import type { fillings as polish } from "../pl/fillings";
import type { SameShape } from "../shape";

export const fillings: SameShape<typeof polish> = { title: "Помічник" };
