import type { alerts as polish } from "../../pl/alerts";
import type { SameShape } from "../../shape";
import { account } from "./account";
import { app } from "./app";
import { cards } from "./cards";
import { news } from "./news";
import { transport } from "./transport";

export const alerts: SameShape<typeof polish> = {
  ...app,
  ...account,
  ...news,
  ...cards,
  ...transport,
};
