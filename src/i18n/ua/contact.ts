import type { contact as polish } from "../pl/contact";
import type { SameShape } from "../shape";

export const contact: SameShape<typeof polish> = { title: "Зв'яжіться з нами" };
