import type { ComponentType } from "react";
import type { RouteName } from "@/services/routes";

/**
 * A row of the route table: the route's name, its screen, and the name under which the screen is reported. That is a
 * text, or -1 when the screen reports its own; without it the route's name serves.
 */
// biome-ignore lint/suspicious/noExplicitAny: the stack hands every screen its navigation and route
export type RouteRow = readonly [name: RouteName, screen: ComponentType<any>, screenName?: string | -1];
