import { type ComponentType, createElement, lazy, useState } from "react";
import { Placeholder } from "./placeholder";

/**
 * A row of the route table: the route's name, its screen, and the name under which the screen is reported. That is a
 * text, or -1 when the screen reports its own; without it the route's name serves.
 */
export type RouteRow = readonly [name: string, screen: RouteScreen, screenName?: string | -1];

// biome-ignore lint/suspicious/noExplicitAny: the stack hands every screen its navigation and route
export type RouteScreen = ComponentType<any> & { preload?: () => Promise<unknown> };

/** A screen that loads when it is first opened. Once it is loaded, it shows at once. */
// biome-ignore lint/suspicious/noExplicitAny: as above
export function screen(load: () => Promise<{ default: ComponentType<any> }>): RouteScreen {
  // biome-ignore lint/suspicious/noExplicitAny: as above
  let loaded: ComponentType<any> | undefined;
  const preload = async () => {
    const module = await load();
    loaded = module.default;
    return module;
  };
  const Lazy = lazy(preload);
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each route, when the table is built
  function Screen(props: object) {
    const [Now] = useState(() => loaded ?? Lazy);
    return createElement(Now, props);
  }
  return Object.assign(Screen, { preload });
}

/** Stands in for every screen that isn't built yet. */
export const placeholder: RouteScreen = Placeholder;
