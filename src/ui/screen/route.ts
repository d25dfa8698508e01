import type { ComponentType } from "react";
import type { RouteName } from "@/services/routes";

/**
 * Routes by name: the screen of each, and the name under which the screen is reported. That is a text, or -1 when the
 * screen reports its own; without it the route's name serves.
 */
export type RouteTable = {
  // biome-ignore lint/suspicious/noExplicitAny: the stack hands every screen its navigation and route
  [Name in RouteName]?: readonly [screen: ComponentType<any>, screenName?: string | -1];
};
