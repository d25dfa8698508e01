import type { trees as polish } from "../pl/trees";
import type { SameShape } from "../shape";

export const trees: SameShape<typeof polish> = {
  title: "Посади дерево",
};
