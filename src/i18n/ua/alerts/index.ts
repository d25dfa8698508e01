import type { alerts as polish } from "../../pl/alerts";
import type { SameShape } from "../../shape";
import { account } from "./account";
import { app } from "./app";
import { cards } from "./cards";
import { children } from "./children";
import { community } from "./community";
import { edziennik } from "./edziennik";
import { news } from "./news";
import { transport } from "./transport";
import { wastes } from "./wastes";

export const alerts: SameShape<typeof polish> = {
  ...app,
  ...account,
  ...news,
  ...cards,
  ...transport,
  ...wastes,
  ...edziennik,
  ...children,
  ...community,
};
