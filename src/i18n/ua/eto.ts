import type { eto as polish } from "../pl/eto";
import type { SameShape } from "../shape";

export const eto: SameShape<typeof polish> = {
  title: "VUV",
};
