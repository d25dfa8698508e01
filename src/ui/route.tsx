import type { ComponentType } from "react";
import type { RouteName } from "@/services/routes";
import { loadable } from "./loadable";

/**
 * A row of the route table: the route's name, its screen, and the name under which the screen is reported. That is a
 * text, or -1 when the screen reports its own; without it the route's name serves.
 */
export type RouteRow = readonly [name: RouteName, screen: RouteScreen, screenName?: string | -1];

// biome-ignore lint/suspicious/noExplicitAny: the stack hands every screen its navigation and route
export type RouteScreen = ComponentType<any> & { preload?: () => Promise<unknown> };

/** A screen that loads when it is first opened. */
// biome-ignore lint/suspicious/noExplicitAny: as above
export const screen = (load: () => Promise<{ default: ComponentType<any> }>): RouteScreen => loadable(load);
