import { about } from "./about";
import { alerts } from "./alerts";
import { animals } from "./animals";
import { articles } from "./articles";
import { auth } from "./auth";
import { cards } from "./cards";
import { children } from "./children";
import { common } from "./common";
import { contact } from "./contact";
import { edziennik } from "./edziennik";
import { eto } from "./eto";
import { events } from "./events";
import { fillings } from "./fillings";
import { langs } from "./langs";
import { main } from "./main";
import { onboarding } from "./onboarding";
import { reservation } from "./reservation";
import { settings } from "./settings";
import { sidemenu } from "./sidemenu";
import { transport } from "./transport";
import { trees } from "./trees";
import { wastes } from "./wastes";
import { weather } from "./weather";
import { wspiera } from "./wspiera";

export const text = {
  test: "Witam",
  /** Made when the first message shows. */
  get alerts() {
    return alerts;
  },
  common,
  sidemenu,
  main,
  wastes,
  about,
  onboarding,
  trees,
  auth,
  settings,
  contact,
  articles,
  fillings,
  cards,
  transport,
  weather,
  children,
  events,
  animals,
  eto,
  wspiera,
  reservation,
  edziennik,
  langs,
};
