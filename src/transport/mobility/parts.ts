export { Planner } from "./planner/planner";
export { TransportCars } from "./transport-cars";
