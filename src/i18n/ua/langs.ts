import type { langs as polish } from "../pl/langs";
import type { SameShape } from "../shape";

export const langs: SameShape<typeof polish> = {
  title: "Мова інтерфейсу",
};
