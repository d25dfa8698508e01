import type { NavigationProp, RouteProp } from "@react-navigation/native";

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
