import type { alerts as polish } from "../../pl/alerts";
import type { SameShape } from "../../shape";
import { app } from "./app";

export const alerts: SameShape<typeof polish> = {
  ...app,
};
