import { type ComponentProps, Suspense } from "react";
import { loadable } from "@/ui/loadable";
import type { Planner as LoadedPlanner } from "./parts";

/** One file, since what two files share would be in the one that every start loads. */
const load = () => import("./parts");

export const TransportCars = loadable(async () => ({ default: (await load()).TransportCars }));

const LazyPlanner = loadable<ComponentProps<typeof LoadedPlanner>>(async () => ({
  default: (await load()).Planner,
}));

/** Shows ways from one place to another; what lies under it stays while it loads. */
export const Planner = (props: ComponentProps<typeof LoadedPlanner>) => (
  <Suspense>
    <LazyPlanner {...props} />
  </Suspense>
);
