import type { alerts as polish } from "../../pl/alerts";
import type { SameShape } from "../../shape";
import { account } from "./account";
import { app } from "./app";
import { cards } from "./cards";
import { community } from "./community";
import { edziennik } from "./edziennik";
import { kindergartenAndBooking } from "./kindergarten-and-booking";
import { newsAndReports } from "./news-and-reports";
import { transportAndWeather } from "./transport-and-weather";
import { wastes } from "./wastes";

export const alerts: SameShape<typeof polish> = {
  ...app,
  ...account,
  ...newsAndReports,
  ...cards,
  ...transportAndWeather,
  ...wastes,
  ...edziennik,
  ...kindergartenAndBooking,
  ...community,
};
