import { cards } from "./cards";
import { getLangTitles, installationId, requests } from "./client";
import { contents } from "./contents";
import { education } from "./education";
import { weather } from "./weather";

declare module "@/common" {
  interface CommonRecord {
    API: ApiClient;
  }
}

/**
 * Every operation of the city's servers, in groups. An operation builds an address and a body and sends them; reading
 * the reply is the caller's business. The first argument is always the calling screen's name.
 */
export class ApiClient {
  installationId = installationId;
  getLangTitles = getLangTitles;
  getPure = requests.getPure;
  postPure = requests.postPure;
  get = requests.get;
  post = requests.post;

  cards = cards;
  contents = contents;
  education = education;
  weather = weather;
}
