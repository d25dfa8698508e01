/*
 * Vehicles that can be rented, and the trip planner.
 *
 * Each answer of the city makes a new `Fleet` (`feed.ts`) from the one before. `<Planner rented={…}>` plans with rented
 * vehicles, `<Planner />` with public transport. Its `Plan` (`planner/store.ts`) decides when a search begins, whichever
 * place comes first.
 */

import { type ComponentProps, Suspense } from "react";
import { partsOf } from "@/ui/screen/parts-of";

const part = partsOf(() => import("./parts"));

export const TransportCars = part("TransportCars");

const LoadedPlanner = part("Planner");

/** Plans a trip from one place to another. The page below stays visible while the code loads. */
export const Planner = (props: ComponentProps<typeof LoadedPlanner>) => (
  <Suspense>
    <LoadedPlanner {...props} />
  </Suspense>
);
