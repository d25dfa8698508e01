import type { events as polish } from "../pl/events";
import type { SameShape } from "../shape";

export const events: SameShape<typeof polish> = { title: "Події" };
