import { account } from "./account";
import { app } from "./app";
import { cards } from "./cards";
import { children } from "./children";
import { community } from "./community";
import { edziennik } from "./edziennik";
import { news } from "./news";
import { transport } from "./transport";
import { wastes } from "./wastes";

/** Every message, question and title of the alert balloon. The keys are unique over all files. */
export const alerts = {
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
