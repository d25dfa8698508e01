import { account } from "./account";
import { app } from "./app";
import { cards } from "./cards";
import { community } from "./community";
import { edziennik } from "./edziennik";
import { kindergartenAndBooking } from "./kindergarten-and-booking";
import { newsAndReports } from "./news-and-reports";
import { transportAndWeather } from "./transport-and-weather";
import { wastes } from "./wastes";

/** Every message, question and title of the alert balloon. The keys are unique over all files. */
export const alerts = {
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
