import { animals } from "./animals";
import { auth } from "./auth";
import { cards } from "./cards";
import { children, reservations } from "./children";
import { getLangTitles, installationId } from "./client";
import { contact, poll, quiz, wspiera } from "./community";
import { contents, eto, events } from "./contents";
import { education } from "./education";
import { fillings } from "./fillings";
import { geocode } from "./geocode";
import { pit } from "./pit";
import { pushes } from "./pushes";
import { sundaySubscr } from "./sunday-parking";
import { translations } from "./translations";
import { transport } from "./transport";
import { trees } from "./trees";
import { wastes } from "./wastes";
import { pools, weather } from "./weather";

declare module "@/common" {
  interface CommonRecord {
    API: ApiClient;
  }
}

/**
 * All operations of the city's servers, in groups. An operation takes one value or a record of values, then the
 * `RequestOptions`. The caller reads the reply.
 */
class ApiClient {
  installationId = installationId;
  getLangTitles = getLangTitles;

  auth = auth;
  cards = cards;
  pit = pit;
  sundaySubscr = sundaySubscr;

  contents = contents;
  events = events;
  eto = eto;
  pushes = pushes;
  contact = contact;
  poll = poll;
  quiz = quiz;
  wspiera = wspiera;

  fillings = fillings;
  children = children;
  reservations = reservations;
  animals = animals;
  trees = trees;
  wastes = wastes;
  transport = transport;

  weather = weather;
  pools = pools;
  education = education;
  translations = translations;
  geocode = geocode;
}

export const api = new ApiClient();
