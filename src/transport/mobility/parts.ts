export { TransportCars } from "./transport-cars";
