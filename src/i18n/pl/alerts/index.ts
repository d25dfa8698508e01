import { account } from "./account";
import { app } from "./app";
import { cards } from "./cards";
import { news } from "./news";
import { transport } from "./transport";

/** Every message, question and title of the alert balloon. The keys are unique over all files. */
export const alerts = {
  ...app,
  ...account,
  ...news,
  ...cards,
  ...transport,
};
