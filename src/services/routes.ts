import type { NavigationProp, RouteProp } from "@react-navigation/native";

/**
 * The app's routes with what each takes, or `undefined` for nothing. A feature adds its own in its `index.ts`:
 *
 *     declare module "@/services/routes" {
 *       interface Routes { FillingsView: { id: Id } }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface Routes {}

export type RouteName = keyof Routes;

/** Nothing has to be given where nothing is required. */
type Given = {
  [Name in RouteName]: Partial<Routes[Name]> extends Routes[Name] ? Routes[Name] | undefined : Routes[Name];
};

/** Where to go: `navigation.navigate(...destination)`. */
export type Destination = {
  [Name in RouteName]: undefined extends Given[Name]
    ? [route: Name, parameters?: Given[Name]]
    : [route: Name, parameters: Given[Name]];
}[RouteName];

export interface Navigation extends Omit<NavigationProp<Given>, "navigate"> {
  navigate(...to: Destination): void;
}

export type Route = RouteProp<Given>;

/** What a screen finds: any of it may be missing, for instance behind an old notification. */
export type RouteParameters<Name extends RouteName> = Partial<NonNullable<Routes[Name]>>;
