import type { wspiera as polish } from "../pl/wspiera";
import type { SameShape } from "../shape";

export const wspiera: SameShape<typeof polish> = {
  title: "Morvik підтримує",
};
