import { routes as account } from "@/account";
import { routes as animals } from "@/animals";
import { routes as cardBenefits } from "@/card/benefits";
import { routes as cardHolders } from "@/card/holders";
import { routes as children } from "@/children";
import { Common } from "@/common";
import { routes as community } from "@/community";
import { routes as register } from "@/eregister";
import { routes as home } from "@/home";
import { routes as news } from "@/news";
import { routes as reports } from "@/reports";
import type { RouteName, RouteTable } from "@/services/routes";
import { routes as transportMap } from "@/transport/map";
import { routes as parking } from "@/transport/parking";
import { routes as trees } from "@/trees";
import { routes as ui } from "@/ui/screen/routes";
import { routes as visits } from "@/visits";
import { routes as waste } from "@/waste";
import { routes as weather } from "@/weather";

declare module "@/common" {
  interface CommonRecord {
    /** All routes of the app. */
    stackItems: typeof stackItems;
  }
}

/** The stack begins with the first one. */
const routes: Required<RouteTable> = {
  ...home,
  ...account,
  ...reports,
  ...news,
  ...cardHolders,
  ...cardBenefits,
  ...transportMap,
  ...parking,
  ...waste,
  ...register,
  ...weather,
  ...visits,
  ...children,
  ...animals,
  ...trees,
  ...community,
  ...ui,
};

export const stackItems = (Object.keys(routes) as RouteName[]).map(
  (name) => [name, ...routes[name]] as const,
);

Common.stackItems = stackItems;
