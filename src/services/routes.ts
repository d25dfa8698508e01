import type { NavigationProp, RouteProp } from "@react-navigation/native";
import type { ComponentType } from "react";

/**
 * The app's routes and their parameters; `undefined` for none. Each feature adds its own in its `index.ts`:
 *
 *     declare module "@/services/routes" {
 *       interface Routes { FillingsView: { id: Id } }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface Routes {}

export type RouteName = keyof Routes;

/**
 * Routes by name: the screen of each, and the name under which the screen is reported. That is a text, or -1 when the
 * screen reports its own; without it the route's name serves.
 */
export type RouteTable = {
  // biome-ignore lint/suspicious/noExplicitAny: the stack hands every screen its navigation and route
  [Name in RouteName]?: readonly [screen: ComponentType<any>, screenName?: string | -1];
};

/** Routes without required parameters can be opened without any. */
type Given = {
  [Name in RouteName]: Partial<Routes[Name]> extends Routes[Name] ? Routes[Name] | undefined : Routes[Name];
};

/** For `navigation.navigate(...destination)`. */
export type Destination = {
  [Name in RouteName]: undefined extends Given[Name]
    ? [route: Name, parameters?: Given[Name]]
    : [route: Name, parameters: Given[Name]];
}[RouteName];

export interface Navigation extends Omit<NavigationProp<Given>, "navigate"> {
  navigate(...to: Destination): void;
}

export type Route = RouteProp<Given>;

/** The parameters as a screen gets them. Any may be missing, for instance behind an old notification. */
export type RouteParameters<Name extends RouteName> = Partial<NonNullable<Routes[Name]>>;
