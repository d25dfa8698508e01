import type { settings as polish } from "../pl/settings";
import type { SameShape } from "../shape";

export const settings: SameShape<typeof polish> = { title: "Налаштування" };
