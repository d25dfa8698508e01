import { type ComponentProps, Suspense } from "react";
import { partsOf } from "@/ui/screen/loadable";

const part = partsOf(() => import("./parts"));

export const TransportCars = part("TransportCars");

const LoadedPlanner = part("Planner");

/** Shows ways from one place to another; what lies under it stays while it loads. */
export const Planner = (props: ComponentProps<typeof LoadedPlanner>) => (
  <Suspense>
    <LoadedPlanner {...props} />
  </Suspense>
);
