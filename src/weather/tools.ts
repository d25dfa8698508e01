import { Common } from "@/common";

/** The forecast. It loads nothing until a screen asks. */
export class WeatherTools {
  readonly server = Common.proxyURL;
}
